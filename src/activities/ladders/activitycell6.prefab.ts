/*
 * Lays out the rows of activity6 and activity133 from the shared claim row parts.
 */
import { prefab } from '../../engine/layout';
import { claimRowParts, ROW } from '../pieces/parts';
import type { activitycell6 } from './taskladders';

export default prefab<activitycell6>('prefab/activity/activitycell6', claimRowParts, { size: ROW });
