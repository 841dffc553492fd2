/*
 * Lays out the exchange pop-up, with the offer, the gift and the owned points on a sheet and the
 * button below it. The boxes are centred on x = 360, as the icon shows: 304 + 56.
 */
import { prefab } from '../../engine/layout';
import { button, paper, popup, text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { callrewardtips } from './callrewardtips';

export default prefab<callrewardtips>('prefab/tips/callrewardtips', {
  ...popup({ box: [70, 380, 580, 520], title: 'recruitPoints', close: 'Btn_close' }),
  sheet: paper({ box: [96, 440, 528, 300], hill: true }),
  text_msg: text('paper', { box: [116, 454, 488, 66], wrap: 'fit' }),
  c_icon: icon({ box: [304, 532, 112, 112] }),
  text_num: text('paper', { box: [116, 654, 488, 38] }),
  text_needVip: text('paperSoft', { box: [116, 694, 488, 32] }),
  btn_get: button('primary', { box: [210, 772, 300, 88], text: 'exchange' }),
});
