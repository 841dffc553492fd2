/*
 * The row is a plain claim row, with the shared parts and size unchanged.
 */
import { claimRowParts, ROW } from '../../../activities/pieces/parts';
import { prefab } from '../../../engine/layout';
import type { towerrewardcell } from './towerrewardcell';

export default prefab<towerrewardcell>('prefab/tower/towerrewardcell', claimRowParts, { size: ROW });
