/*
 * Lays out confirmtip without a close button; its title is filled in by setData. The paper is 40
 * higher than the text, 20 above and below, which has to agree with EDGE in the class.
 */
import { prefab } from '../../engine/layout';
import { button, paper, popup, rich } from '../kit';
import type { confirmtip } from './confirmtip';

export default prefab<confirmtip>('prefab/tips/confirmtip', {
  ...popup({ box: [80, 460, 560, 360], titleName: 'text_title', close: false }),
  ground: paper({ box: [104, 506, 512, 186] }),
  text_content: rich('paper', { box: [128, 526, 464, 146] }),
  btn_1: button('secondary', { box: [118, 712, 224, 80] }),
  btn_2: button('primary', { box: [368, 712, 244, 80] }),
});
