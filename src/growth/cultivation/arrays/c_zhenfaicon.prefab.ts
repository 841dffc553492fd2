/*
 * Lays out a Formation's icon: picture, stars, level, name, lock and red point. Lock, level and
 * name start hidden and the button takes no touches, so a bare icon stays plain until the
 * component's methods turn these on.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { inkPlate, picture, sign, text } from '../../../widgets/kit';
import { redPoint } from '../../../widgets/pieces';
import { starRow } from '../../pieces/parts';
import type { c_zhenfaicon } from './c_zhenfaicon';

/**
 * The lock and the light share the picture's centre, 20 above the middle, and must move with it.
 */
export default prefab<c_zhenfaicon>(
  'prefab/common/c_zhenfaicon',
  {
    img_bg: picture('', { at: [0, 20], size: [112, 112] }),
    img_lock: sign('padlock', { at: [0, 20], active: false }),
    node_eft: node({ at: [0, 20], scale: 0.95 }),
    img_star: starRow({ at: [0, -26] }, 20),
    text_lv: text('tiny', { at: [-50, 62], align: 'left', active: false }),
    img_namebg: inkPlate({ at: [0, -60], size: [140, 44], active: false }),
    text_name: text('name', { at: [0, -60], size: [136, 44], font: 21, active: false }),
    point: redPoint({ at: [50, 66] }),
  },
  { size: [140, 168], components: { Button: { interactable: false, grays: false } } },
);
