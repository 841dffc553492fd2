/*
 * Lays out the pop-up for sending out a cart, from top to bottom: the job, the heroes who hold it,
 * the player's party, the horses, and two buttons. Whatever concerns the holders hangs in
 * node_enemy, so that bountydispatchtip can hide it at one stroke. The hero icons have x 0 here
 * because centreRow places them for the number needed.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { C } from '../../../rules/colours';
import { button, numbered, paper, picture, popup, sign, step, text, type Words, well } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import { cartWindow } from '../parts';
import type { bountydispatchtip } from './bountydispatchtip';

/**
 * The y counts from the same origin with or without a holder: the opposing team's heading at 426
 * lies 2 below the top of node_enemy at 424.
 */
const head = (y: number, words: Words, holder?: string) => text('head', { in: holder, box: [52, y, 330, 42], align: 'left', text: words, font: 30 });

/**
 * text_chosen ends at x 396, aligned right, and text_have begins at 398, aligned left, so the two
 * read as one figure such as 2/5 while the second can change colour alone. img_lock lies on the
 * left end of btn_onekey.
 */
export default prefab<bountydispatchtip>('prefab/bounty/bountydispatchtip', {
  ...popup({ box: [20, 80, 680, 1140], title: 'dispatchHeroes' }),
  sheet: paper({ box: [38, 134, 644, 282] }),
  ...cartWindow(52, 148),
  the_job: text('paperSoft', { box: [200, 146, 460, 28], align: 'left', text: 'escortJob', font: 20 }),
  text_name: text('paper', { box: [200, 172, 460, 42], align: 'left', font: 31 }),
  text_desc: text('paperSoft', { box: [200, 214, 464, 66], align: 'left', wrap: 'fit' }),
  pay: text('paper', { box: [52, 328, 132, 36], text: 'escortRewards' }),
  reward: icon({ box: [200, 296, 100, 100] }),
  text_exp: text('paper', { box: [318, 312, 346, 34], align: 'left', color: C.gainInk }),
  text_share: text('paper', { box: [318, 348, 346, 34], align: 'left', font: 22, color: C.shortInk }),
  node_enemy: node({ box: [38, 424, 644, 210] }),
  head_enemy: head(426, 'opposingTeam', 'node_enemy'),
  field_enemy: well({ in: 'node_enemy', box: [38, 470, 644, 158] }),
  enemy: numbered(3, () => icon({ in: 'node_enemy', box: [0, 482, 104, 104] })),
  head_party: head(638, 'yourEscortHeroes'),
  field_party: well({ box: [38, 682, 644, 140] }),
  slot: numbered(3, () => icon({ box: [0, 696, 112, 112] })),
  head_horses: head(832, 'horses'),
  text_most: text('soft', { box: [384, 838, 280, 32], align: 'right' }),
  sheet_horses: paper({ box: [38, 876, 644, 206] }),
  btn_sub: step({ box: [170, 896, 68, 68], text: '-1' }),
  img_horse: picture('', { box: [266, 898, 64, 64] }),
  text_chosen: text('paper', { box: [326, 908, 70, 44], align: 'right', font: 34 }),
  text_have: text('paper', { box: [398, 908, 50, 44], align: 'left', font: 34 }),
  btn_add: step({ box: [482, 896, 68, 68], text: '+1' }),
  text_time: text('paper', { box: [60, 982, 600, 40], font: 28 }),
  note: text('paperSoft', { box: [60, 1026, 600, 32], text: 'moreHorsesLessTime' }),
  btn_onekey: button('secondary', { box: [62, 1104, 260, 84], text: 'fillAllHeroes' }),
  img_lock: sign('padlock_steel', { box: [70, 1120, 44, 44] }),
  btn_dispatch: button('primary', { box: [342, 1104, 316, 84], text: 'startEscort' }),
});
