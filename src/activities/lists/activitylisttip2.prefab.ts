/*
 * Lays out the pop-up with a row of lantern cells in front of a street picture.
 */
import { prefab } from '../../engine/layout';
import { frame, picture, popup } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { activitylisttip2 } from './activitylisttip';

/**
 * Shared by the street and its rim, so that they coincide. The list is inset by 4, which leaves
 * 516 - 8 = 508, the height of a lantern cell.
 */
const WINDOW = [34, 388, 652, 516] as const;

export default prefab<activitylisttip2>('prefab/activity/activitylisttip2', {
  ...popup({ box: [20, 330, 680, 590], title: 'eventsScreen' }),
  street: picture('ui/event/street', { box: WINDOW }),
  lv_groups: list('prefab/activity/listlantern', { box: [38, 392, 644, 508], horizontal: true, isCentred: true }),
  rim: frame({ box: WINDOW }),
});
