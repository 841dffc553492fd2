/*
 * Lays out a holiday task with the shared parts and size of claim rows.
 */
import { prefab } from '../../engine/layout';
import { claimRowParts, ROW } from '../pieces/parts';
import type { guoqingtaskcell } from './guoqingtaskcell';

export default prefab<guoqingtaskcell>('prefab/activity/guoqingtaskcell', claimRowParts, { size: ROW });
