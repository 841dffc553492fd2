/*
 * Lays out one food card, 200 by 236. All other parts are children of btn_give, whose touch area
 * covers the whole card, so they belong to one large button: name on top, icon in the middle, step
 * and count below.
 */
import { prefab } from '../../engine/layout';
import { paper, picture, text, touchArea } from '../../widgets/kit';
import type { activitycell117 } from './activitycell117';

const CARD = [0, 0, 200, 236] as const;

export default prefab<activitycell117>(
  'prefab/activity/activitycell117',
  {
    btn_give: touchArea({ box: CARD }),
    ground: paper({ in: 'btn_give', box: CARD }),
    text_name: text('paper', { in: 'btn_give', box: [10, 10, 180, 36] }),
    img_icon: picture('', { in: 'btn_give', box: [42, 44, 116, 116] }),
    text_step: text('paperSoft', { in: 'btn_give', box: [10, 158, 180, 30] }),
    text_count: text('paper', { in: 'btn_give', box: [10, 190, 180, 34] }),
  },
  { size: [200, 236] },
);
