/*
 * Lays out activity6 as one list, whose row prefab matches the activitycell6 its class shows.
 */
import { prefab } from '../../engine/layout';
import { pageList } from '../pieces/parts';
import type { activity6 } from './taskladders';

export default prefab<activity6>('prefab/activity/activity6', { lv_cell: pageList('prefab/activity/activitycell6') });
