/*
 * Lays out a page that is nothing but a list of packs.
 */
import { prefab } from '../../engine/layout';
import { pageList } from '../pieces/parts';
import type { activity16 } from './shelves';

export default prefab<activity16>('prefab/activity/activity16', { lv_cell: pageList('prefab/activity/packrow') });
