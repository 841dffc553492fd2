/*
 * Lays out a wing's popup from top to bottom: the boss with its texts, the first-clear rewards
 * beside the fight button, and the exploration field. Several parts share the same space, such as
 * node_pay and text_done, or btn_explore and node_away, so artifactbattletip must switch between
 * them.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { bar, button, mark, paper, pictureButton, popup, text, well } from '../../../widgets/kit';
import { redPoint, rewards } from '../../../widgets/pieces';
import type { artifactbattletip } from './artifactbattletip';

/**
 * Puts a part under node_away while its box stays in the popup's coordinates: node_away starts at
 * 38, 944 and the chest at 68, 976. node_ready's point 124, 1032 is the centre of that 112 by 112
 * chest, 68 + 56 and 976 + 56, so the two must move together.
 */
const away = (x: number, y: number, w: number, h: number) => ({ in: 'node_away', box: [x, y, w, h] as const });
/**
 * Shared by btn_speed and btn_claim, which lie exactly on top of each other; the tip shows one of
 * them at a time.
 */
const BESIDE_BOX = [486, 1030, 180, 72] as const;

/**
 * The title is empty because the tip writes the wing's name into it.
 */
export default prefab<artifactbattletip>('prefab/artifact/artifactbattletip', {
  ...popup({ box: [20, 150, 680, 1000], title: '' }),
  window: well({ box: [38, 204, 644, 340] }),
  ring: mark('ring', { box: [46, 214, 310, 310] }),
  shadow: mark('shadow', { box: [116, 484, 170, 36] }),
  node_boss: node({ box: [200, 500, 0, 0] }),
  text_floor: text('name', { box: [372, 230, 292, 40], align: 'left', font: 28 }),
  text_boss: text('proper', { box: [372, 274, 292, 52], align: 'left' }),
  text_power: text('num', { box: [372, 330, 292, 40], align: 'left' }),
  text_about: text('soft', { box: [372, 378, 292, 146], align: 'left', wrap: 'fit' }),
  sheet: paper({ box: [38, 554, 644, 84] }),
  text_wing: text('paperSoft', { box: [60, 562, 600, 68], wrap: 'fit' }),

  node_pay: node({ box: [38, 650, 320, 220] }),
  head_pay: text('head', { in: 'node_pay', box: [56, 656, 290, 44], align: 'left', text: 'libraryFirstClear', font: 30 }),
  lv_pay: rewards({ in: 'node_pay', box: [50, 712, 256, 144], columns: 2 }),
  text_done: text('body', { box: [56, 700, 290, 120], text: 'everyLibraryFloorCleared', wrap: 'fit' }),
  text_state: text('name', { box: [366, 690, 304, 60], font: 22 }),
  btn_fight: button('hot', { box: [366, 756, 304, 96], text: 'challenge' }),

  field: well({ box: [38, 884, 644, 244] }),
  head_explore: text('head', { box: [56, 896, 260, 44], align: 'left', text: 'exploreLibrary', font: 30 }),
  text_count: text('body', { box: [340, 900, 324, 36], align: 'right' }),
  btn_explore: button('primary', { box: [210, 984, 300, 88], text: 'exploreLibrary' }),
  node_away: node({ box: [38, 944, 644, 184] }),
  node_ready: node({ ...away(124, 1032, 0, 0), inner: { rays: mark('rays', { size: [220, 220] }), point: redPoint({ at: [58, 54], active: true }) } }),
  btn_box: pictureButton('ui/sign/open_treasure_chest', away(68, 976, 112, 112)),
  text_explored: text('name', { ...away(206, 972, 140, 40), align: 'left' }),
  text_time: text('num', { ...away(346, 972, 318, 40), align: 'right' }),
  bar_time: bar('exp', away(206, 1050, 262, 30)),
  text_percent: text('tiny', away(206, 1050, 262, 30)),
  btn_speed: button('secondary', { ...away(...BESIDE_BOX), text: 'speedUp' }),
  btn_claim: button('primary', { ...away(...BESIDE_BOX), text: 'claim' }),
});
