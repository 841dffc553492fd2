/*
 * Gives activity5 a single page list with packrow cells.
 */
import { prefab } from '../../engine/layout';
import { pageList } from '../pieces/parts';
import type { activity5 } from './exchangepages';

export default prefab<activity5>('prefab/activity/activity5', { lv_cell: pageList('prefab/activity/packrow') });
