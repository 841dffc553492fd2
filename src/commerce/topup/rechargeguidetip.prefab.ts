/*
 * Lays out the pop-up for payment trouble: a sheet of paper with two texts, and a copy button
 * below it. The contact line has no words here; rechargeguidetip sets them when it loads.
 */
import { prefab } from '../../engine/layout';
import { button, paper, popup, text } from '../../widgets/kit';
import type { rechargeguidetip } from './rechargeguidetip';

export default prefab<rechargeguidetip>('prefab/recharge/rechargeguidetip', {
  ...popup({ box: [80, 450, 560, 380], title: 'topUp' }),
  ground: paper({ box: [108, 510, 504, 180] }),
  text_top: text('paper', { box: [132, 524, 456, 92], wrap: 'fit', text: 'troubleWithPayment' }),
  text_contact: text('paper', { box: [132, 624, 456, 44], font: 28 }),
  btn_copy: button('primary', { box: [242, 716, 236, 78], text: 'copySupportNumber' }),
});
