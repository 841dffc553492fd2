/*
 * Lays out a page with one part, a list of packrow cells.
 */
import { prefab } from '../../engine/layout';
import { pageList } from '../pieces/parts';
import type { activity27 } from './shelves';

export default prefab<activity27>('prefab/activity/activity27', { lv_cell: pageList('prefab/activity/packrow') });
