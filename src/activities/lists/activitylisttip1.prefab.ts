/*
 * Lays out the tall pop-up with a column of door cells. The title picture starts empty, and
 * activitylisttip1 fills it in start if the first record names one.
 */
import { prefab } from '../../engine/layout';
import { picture, popup, well } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { activitylisttip1 } from './activitylisttip';

/**
 * The list lies 8 inside the well on every side: 34 + 8 = 42 across, and 652 - 16 = 636 wide.
 */
export default prefab<activitylisttip1>('prefab/activity/activitylisttip1', {
  ...popup({ box: [20, 110, 680, 1110], title: 'eventsScreen' }),
  // one can see through the abacus
  ground: picture('ui/kit/disc', { box: [60, 62, 92, 92] }),
  img_title: picture('', { box: [77, 79, 58, 58] }),
  field: well({ box: [34, 168, 652, 1036] }),
  lv_groups: list('prefab/activity/listdoor', { box: [42, 176, 636, 1020], gap: 8 }),
});
