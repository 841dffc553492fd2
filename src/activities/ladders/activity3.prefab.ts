/*
 * Lays out activity3 as one list with claimrow rows, as its class shows them.
 */
import { prefab } from '../../engine/layout';
import { pageList } from '../pieces/parts';
import type { activity3 } from './topupladders';

export default prefab<activity3>('prefab/activity/activity3', { lv_cell: pageList('prefab/activity/claimrow') });
