/*
 * Fills the page of theme tasks with one list of activitycell2 cells.
 */
import { prefab } from '../../engine/layout';
import { pageList } from '../pieces/parts';
import type { themereward } from './themereward';

export default prefab<themereward>('prefab/activity/themereward', { lv_cell: pageList('prefab/activity/activitycell2') });
