/*
 * Lays out the rows of activity2 from the shared claim row parts, at the shared row size.
 */
import { prefab } from '../../engine/layout';
import { claimRowParts, ROW } from '../pieces/parts';
import type { activitycell2 } from './activitycell2';

export default prefab<activitycell2>('prefab/activity/activitycell2', claimRowParts, { size: ROW });
