/*
 * Stacks two looks of one icon: a plain disc with its caption, and a glowing disc with a slightly
 * larger golden one, hidden at first. Both discs and the picture share the centre 78, 42.
 */
import { prefab } from '../../engine/layout';
import { mark, picture, text, touchArea } from '../kit';
import type { c_activityicon } from './c_activityicon';

export default prefab<c_activityicon>(
  'prefab/common/c_activityicon',
  {
    btn_activity: touchArea({ box: [0, 0, 156, 124] }),
    img_select: { ...mark('glow', { box: [23, -13, 110, 110], active: false }), inner: { disc: picture('ui/kit/disc', { size: [80, 80] }) } },
    img_nor: picture('ui/kit/disc', { box: [42, 6, 72, 72] }),
    img_icon: picture('', { box: [48, 12, 60, 60] }),
    text_nor: text('tiny', { box: [0, 84, 156, 34], font: 20 }),
    text_select: text('name', { box: [0, 84, 156, 34], font: 21, color: '#ffe3a0', active: false }),
  },
  { size: [156, 124] },
);
