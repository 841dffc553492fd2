/*
 * Lays out themegift as a single page list of pack rows.
 */
import { prefab } from '../../engine/layout';
import { pageList } from '../pieces/parts';
import type { themegift } from './shelves';

export default prefab<themegift>('prefab/activity/themegift', { lv_cell: pageList('prefab/activity/packrow') });
