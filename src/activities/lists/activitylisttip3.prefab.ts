/*
 * Lays out the pop-up with a horizontal, centred row of card cells.
 */
import { prefab } from '../../engine/layout';
import { popup, well } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { activitylisttip3 } from './activitylisttip';

/**
 * The list is inset by 4 in the well, so its height is 456 - 8 = 448, the same as a card cell's.
 */
export default prefab<activitylisttip3>('prefab/activity/activitylisttip3', {
  ...popup({ box: [20, 360, 680, 530], title: 'eventsScreen' }),
  field: well({ box: [34, 418, 652, 456], hills: true }),
  lv_groups: list('prefab/activity/listcard', { box: [38, 422, 644, 448], horizontal: true, isCentred: true }),
});
