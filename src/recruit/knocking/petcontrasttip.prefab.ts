/*
 * Lays out the comparison of a current hero with a visitor: the picture with facts at both sides,
 * two narrow sheets below it, then the ticks and the answers. Parts with A belong to the current
 * hero at the left, parts with B to the visitor at the right.
 */
import { prefab } from '../../engine/layout';
import { node, use } from '../../engine/specs';
import { button, inkPlate, panel, stamp, text, tick } from '../../widgets/kit';
import type { herosheet } from './herosheet';
import type { petcontrasttip } from './petcontrasttip';
import type { visitorpicture } from './visitorpicture';

/**
 * Kept in a constant because the panel entry below spreads it and its components: adding Button
 * without the inner spread would replace the components that the panel brings.
 */
const ground = panel({ box: [20, 132, 680, 1020], curls: 'top' });
/** The words beside the figure, left and right. */
const fact = (x: number, y: number, o: Parameters<typeof text>[1]) => text('name', { box: [x - 84, y, 168, 36], ...o });
/**
 * The middles of the two columns of facts. A fact is 168 wide and starts 84 before its middle, so
 * the left column runs from 50 to 218 and the right one from 502 to 670.
 */
const [LEFT, RIGHT] = [134, 586];

/**
 * The sheets of 316 start at 38 and 366, which leaves 12 between them and ends at 682, flush with
 * the picture above. label_gain stands on the visitor's side and label_loss on the current hero's.
 */
export default prefab<petcontrasttip>('prefab/petbox/petcontrasttip', {
  panel: { ...ground, components: { ...ground.components, Button: { zoom: 1 } } },
  view_pet: use<visitorpicture>('prefab/petbox/visitorpicture', { box: [38, 150, 644, 286] }),
  title_a: fact(LEFT, 190, { text: 'currentHero' }),
  title_b: fact(RIGHT, 190, { text: 'visitor' }),
  power_a: fact(LEFT, 236, { text: 'powerLabel', font: 21 }),
  power_b: fact(RIGHT, 236, { text: 'powerLabel', font: 21 }),
  label_powerA: fact(LEFT, 268, { font: 30, color: '#ffe3a0' }),
  label_powerB: fact(RIGHT, 268, { font: 30, color: '#ffe3a0' }),
  ink_gain: inkPlate({ box: [RIGHT - 82, 308, 164, 48] }),
  label_gain: fact(RIGHT, 310, { font: 34 }),
  label_loss: text('name', { box: [LEFT - 84, 306, 168, 64], wrap: 'fit', font: 22 }),
  img_new: node({ at: [300, 232], inner: { seal: stamp({ size: [76, 56], text: 'newHeroStamp' }) } }),
  sheetA: use<herosheet>('prefab/petbox/herosheet', { box: [38, 452, 316, 498] }),
  sheetB: use<herosheet>('prefab/petbox/herosheet', { box: [366, 452, 316, 498] }),
  btn_autosale: tick({ box: [56, 968, 280, 64], text: 'autoDismiss' }),
  btn_autojoin: tick({ box: [56, 1054, 280, 64], text: 'autoJoin' }),
  // both answers stand below the one whom they are about
  btn_save: button('primary', { box: [371, 960, 306, 80], text: 'keepVisitor', font: 36 }),
  btn_sell: button('secondary', { box: [371, 1048, 306, 80], text: 'decline', font: 36 }),
});
