import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { ADVERT } from '../../rules/adverts';
import { button, mark, panel, text, titlePlate } from '../kit';
import { advertButton, rewards, tapToContinue } from '../pieces';
import type { getrewardtip } from './getrewardtip';

// laid out for one row; the class makes room for more
export default prefab<getrewardtip>('prefab/common/getrewardtip', {
  img_rays: mark('rays', { box: [-40, 60, 800, 800] }),
  panel: panel({ box: [20, 460, 680, 260], curls: true }),
  node_title: node({ box: [150, 418, 420, 84] }),
  plate: titlePlate({ in: 'node_title', at: [0, 0], size: [420, 84], text: 'rewardsReceived' }),
  node_holy: node({ box: [60, 512, 600, 36], active: false }),
  text_success: text('gain', { in: 'node_holy', at: [-150, 0], size: [280, 34], font: 24 }),
  text_fail: text('soft', { in: 'node_holy', at: [150, 0], size: [280, 34], font: 24 }),
  lv_item: rewards({ box: [40, 540, 640, 140], isCentred: true }),
  node_continue: tapToContinue(734),
  node_ad: node({ box: [60, 748, 600, 90], active: false }),
  btn_cancel: button('secondary', { in: 'node_ad', at: [-150, 0], size: [260, 80], text: 'noThanks' }),
  btn_ad: advertButton(ADVERT.CHECK_IN_AGAIN, { in: 'node_ad', at: [150, 0], size: [260, 80] }),
});
