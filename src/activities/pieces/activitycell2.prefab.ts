/*
 * Gives activitycell2 the same parts and size as claimrow, whose show fills them.
 */
import { prefab } from '../../engine/layout';
import type { activitycell2 } from './activitycell2';
import { claimRowParts, ROW } from './parts';

export default prefab<activitycell2>('prefab/activity/activitycell2', claimRowParts, { size: ROW });
