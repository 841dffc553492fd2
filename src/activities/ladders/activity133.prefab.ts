/*
 * Lays out activity133 as one list, whose row prefab matches the activitycell6 its class shows.
 */
import { prefab } from '../../engine/layout';
import { pageList } from '../pieces/parts';
import type { activity133 } from './taskladders';

export default prefab<activity133>('prefab/activity/activity133', { lv_cell: pageList('prefab/activity/activitycell6') });
