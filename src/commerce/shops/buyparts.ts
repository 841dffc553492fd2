// What the layouts of the buy pop-ups share. The line from y 590 to 658 is left for choosing the count.
import { layout } from '../../engine/specs';
import { C } from '../../rules/colours';
import { button, numbered, paper, popup, text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import { priceTag } from '../parts';

/**
 * Keys such as icon, price and btn_buy have to match the fields that buytipbase declares.
 * node_cost starts with width 0 at x 360, the middle of a box that runs from 60 to 660, and
 * btn_buy has its middle there too.
 */
export const buyParts = {
  ...popup({ box: [60, 390, 600, 500], title: 'buyItems' }),
  icon: icon({ box: [96, 452, 112, 112] }),
  text_name: text('proper', { box: [228, 450, 400, 48], align: 'left' }),
  ground: paper({ box: [96, 680, 528, 72] }),
  node_cost: layout({ box: [360, 696, 0, 40], type: 'horizontal', resize: 'container', spacingX: 18 }),
  caption: text('paperSoft', { in: 'node_cost', text: 'cost' }),
  price: numbered(2, () => priceTag({ in: 'node_cost', style: 'paper', font: 28 })),
  btn_buy: button('primary', { box: [230, 774, 260, 84], text: 'buy' }),
};

/**
 * Adds the two lines that goodstip fills; buyshoptip4 takes buyParts alone.
 */
export const goodsParts = {
  ...buyParts,
  text_tip1: text('soft', { box: [228, 500, 400, 32], align: 'left' }),
  text_tip2: text('soft', { box: [228, 532, 400, 32], align: 'left', color: C.short }),
};
