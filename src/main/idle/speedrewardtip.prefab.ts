/*
 * Lays out the quick battle window: a row with a bar for the idle time and one for the travel
 * chest, a paper with three lines, the attempts left, the button and its cost. speedrewardtip
 * fills the values, the bars and the first two lines of the paper; the third is fixed here.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { bar, button, paper, picture, popup, rich, sign, text } from '../../widgets/kit';
import type { speedrewardtip } from './speedrewardtip';

/**
 * Left edge of the paper's texts, from which both rows are measured: icons start at 72, names and
 * bars at 128. The bars end at 630, as do the values above them.
 */
const LEFT = 96;
const INGOT = 'icon/item/item_43501';

/**
 * The cost's caption, picture and number hang under node_cost, so one switch hides them all when a
 * battle is free.
 */
export default prefab<speedrewardtip>('prefab/onhook/speedrewardtip', {
  ...popup({ box: [40, 330, 640, 634], title: 'quickBattle' }),
  img_idle: sign('campfire', { box: [LEFT - 24, 398, 44, 44] }),
  name_idle: text('body', { box: [LEFT + 32, 386, 300, 32], align: 'left', text: 'idleTime' }),
  text_idle: text('num', { box: [480, 386, 150, 32], align: 'right' }),
  bar_idle: bar('gold', { box: [LEFT + 32, 424, 502, 20] }),
  img_box: sign('chest', { box: [LEFT - 24, 470, 44, 44] }),
  name_box: text('body', { box: [LEFT + 32, 458, 300, 32], align: 'left', text: 'travelChest' }),
  text_box: text('num', { box: [480, 458, 150, 32], align: 'right' }),
  bar_box: bar('gold', { box: [LEFT + 32, 496, 502, 20] }),
  paper: paper({ box: [64, 544, 592, 196], hill: true }),
  text_1: rich('paper', { box: [LEFT, 564, 528, 40] }),
  text_2: rich('paper', { box: [LEFT, 610, 528, 76] }),
  text_3: rich('paper', { box: [LEFT, 690, 528, 40], text: 'raisePrestigeToBuyMore' }),
  text_count: text('body', { box: [110, 758, 500, 34] }),
  btn_ok: button('primary', { box: [210, 806, 300, 92], text: 'goAhead' }),
  node_cost: node({ box: [304, 904, 160, 34] }),
  cost_caption: text('soft', { in: 'node_cost', at: [-104, 0], size: [84, 32], align: 'right', text: 'quickBattleCost' }),
  img_cost: picture(INGOT, { in: 'node_cost', at: [-36, 0], size: [40, 40] }),
  text_cost: text('num', { in: 'node_cost', at: [24, 0], size: [76, 32], align: 'left' }),
});
