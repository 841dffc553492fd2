/*
 * Lays out a group as an upright card for activitylisttip3, with its picture, rim, name and red
 * point inside the button.
 */
import { prefab } from '../../engine/layout';
import { frame, picture, text, touchArea } from '../../widgets/kit';
import { redPoint } from '../../widgets/pieces';
import type { activitylistcell } from './activitylistcell';

/**
 * One box for the touch area, picture and rim. It ends at 24 + 340 = 364, so a card lowered by 60
 * ends at 424, within the cell's 448.
 */
const box = [5, 24, 176, 340] as const;

export default prefab<activitylistcell>(
  'prefab/activity/listcard',
  {
    btn_group: touchArea({ box }),
    img_frame: picture('', { in: 'btn_group', box }),
    rim: frame({ in: 'btn_group', box }),
    text_name: text('name', { in: 'btn_group', box: [13, 276, 160, 76], wrap: 'fit', lineHeight: 30 }),
    point: redPoint({ in: 'btn_group', box: [172, 32, 0, 0] }),
  },
  { name: 'activitylistcell', size: [186, 448] },
);
