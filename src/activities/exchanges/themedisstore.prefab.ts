/*
 * Lays out a page that consists of one list of packrow cells, named lv_cell.
 */
import { prefab } from '../../engine/layout';
import { pageList } from '../pieces/parts';
import type { themedisstore } from './exchangepages';

export default prefab<themedisstore>('prefab/activity/themedisstore', { lv_cell: pageList('prefab/activity/packrow') });
