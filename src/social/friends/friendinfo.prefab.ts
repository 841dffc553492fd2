/*
 * Lays out the popup about one person: a paper with face, name, power and presence, and below it
 * two rows of two buttons. btn_add and btn_delete have the same box, as friendinfo shows one or
 * the other, depending on friendship. The right column ends at 366 + 300 = 666, level with the
 * paper.
 */
import { prefab } from '../../engine/layout';
import { C } from '../../rules/colours';
import { button, paper, popup, text } from '../../widgets/kit';
import { face } from '../../widgets/pieces';
import type { friendinfo } from './friendinfo';

export default prefab<friendinfo>('prefab/friend/friendinfo', {
  ...popup({ box: [30, 380, 660, 484], title: 'playerInfo' }),
  paper: paper({ box: [54, 440, 612, 190], hill: true }),
  head: face({ box: [74, 464, 142, 142] }),
  text_name: text('paper', { box: [240, 458, 406, 50], align: 'left', font: 33 }),
  text_power: text('paper', { box: [240, 514, 406, 38], align: 'left', color: C.shortInk, font: 27 }),
  text_online: text('paperSoft', { box: [240, 562, 406, 34], align: 'left' }),
  btn_add: button('secondary', { box: [54, 654, 300, 76], text: 'addFriend' }),
  btn_delete: button('secondary', { box: [54, 654, 300, 76], text: 'unfriend' }),
  btn_block: button('secondary', { box: [366, 654, 300, 76], text: 'blockPlayer' }),
  btn_lineup: button('secondary', { box: [54, 750, 300, 76], text: 'viewLineUp' }),
  btn_fight: button('hot', { box: [366, 750, 300, 76], text: 'spar' }),
});
