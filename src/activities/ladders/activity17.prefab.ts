/*
 * Lays out activity17 as one list, whose row prefab matches the claimrow its class shows.
 */
import { prefab } from '../../engine/layout';
import { pageList } from '../pieces/parts';
import type { activity17 } from './taskladders';

export default prefab<activity17>('prefab/activity/activity17', { lv_cell: pageList('prefab/activity/claimrow') });
