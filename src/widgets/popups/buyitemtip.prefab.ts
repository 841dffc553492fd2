/*
 * Lays out the purchase pop-up: the thing with name and description, a count picker, the total
 * cost and the buy button; img_cost stays without a picture until buyitemtip knows what is paid
 * with.
 */
import { prefab } from '../../engine/layout';
import { button, picture, popup, text } from '../kit';
import { counter, icon } from '../pieces';
import type { buyitemtip } from './buyitemtip';

export default prefab<buyitemtip>('prefab/tips/buyitemtip', {
  ...popup({ box: [60, 400, 600, 480], title: 'buyItems' }),
  icon: icon({ box: [92, 462, 108, 108] }),
  text_name: text('proper', { box: [220, 462, 400, 48], align: 'left' }),
  text_desc: text('soft', { box: [220, 514, 400, 56], align: 'left', wrap: 'fit' }),
  count: counter({ box: [140, 600, 440, 68] }),
  img_cost: picture('', { box: [290, 688, 48, 48] }),
  text_cost: text('num', { box: [346, 692, 120, 40], align: 'left', font: 28 }),
  btn_buy: button('primary', { box: [230, 762, 260, 84], text: 'buy' }),
});
