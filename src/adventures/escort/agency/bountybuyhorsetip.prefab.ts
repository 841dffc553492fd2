/*
 * Lays out the purchase of a horse, with the offer and the sentence that replaces it. The frame
 * has no close button of its own, so btn_cancel is the way out.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { button, cost, house, paper, popup, text } from '../../../widgets/kit';
import type { bountybuyhorsetip } from './bountybuyhorsetip';

/**
 * A line of text as left, top, width and height; line(572) gives [306, 572, 290, 38].
 */
const line = (y: number, width = 290) => [306, y, width, 38] as const;

/**
 * node_offer and text_limit fill the same box, so only one of them may be shown at a time.
 */
export default prefab<bountybuyhorsetip>('prefab/bounty/bountybuyhorsetip', {
  ...popup({ box: [80, 440, 560, 390], title: 'horses', close: false }),
  sheet: paper({ box: [108, 496, 504, 206] }),
  stable: house('stable', { box: [120, 490, 176, 196] }),
  node_offer: node({ box: [306, 530, 290, 80] }),
  spend: text('paper', { in: 'node_offer', box: line(530, 84), align: 'left', text: 'spendOnHorse' }),
  text_price: cost({ in: 'node_offer', box: [386, 530, 130, 38], icon: 'icon/item/item_43501', onPaper: true }),
  on_one: text('paper', { in: 'node_offer', box: line(572), align: 'left', text: 'onOneHorse' }),
  text_limit: text('paper', { box: [306, 530, 290, 80], align: 'left', text: 'noMoreHorsesForSale', wrap: 'fit' }),
  text_count: text('paperSoft', { box: line(630), align: 'left' }),
  btn_cancel: button('secondary', { box: [112, 724, 236, 78], text: 'cancelHorse' }),
  btn_buy: button('primary', { box: [372, 724, 236, 78], text: 'buyHorse' }),
});
