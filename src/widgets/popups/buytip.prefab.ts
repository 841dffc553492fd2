/*
 * Lays out a pop-up that asks before buying: two texts on a paper ground, and below them cancel
 * and go-ahead buttons of equal size, 20 apart and centred on the panel.
 */
import { prefab } from '../../engine/layout';
import { button, paper, popup, text } from '../kit';
import type { buytip } from './buytip';

export default prefab<buytip>('prefab/tips/buytip', {
  ...popup({ box: [80, 460, 560, 340], title: 'buy' }),
  ground: paper({ box: [104, 516, 512, 156] }),
  text_1: text('paper', { box: [124, 530, 472, 76], wrap: 'fit' }),
  text_2: text('paperSoft', { box: [124, 612, 472, 44], wrap: 'fit' }),
  btn_cancel: button('secondary', { box: [114, 694, 236, 80], text: 'cancel' }),
  btn_buy: button('primary', { box: [370, 694, 236, 80], text: 'goAhead' }),
});
