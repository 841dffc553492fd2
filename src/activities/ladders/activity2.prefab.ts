/*
 * Lays out activity2 as one list, whose row prefab matches the activitycell2 its class shows.
 */
import { prefab } from '../../engine/layout';
import { pageList } from '../pieces/parts';
import type { activity2 } from './activity2';

export default prefab<activity2>('prefab/activity/activity2', { lv_cell: pageList('prefab/activity/activitycell2') });
