/*
 * Lays out activity4 as one list with claimrow rows, as its class shows them.
 */
import { prefab } from '../../engine/layout';
import { pageList } from '../pieces/parts';
import type { activity4 } from './topupladders';

export default prefab<activity4>('prefab/activity/activity4', { lv_cell: pageList('prefab/activity/claimrow') });
