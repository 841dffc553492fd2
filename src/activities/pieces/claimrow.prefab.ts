/*
 * Builds the plain claim row from the shared parts and size.
 */
import { prefab } from '../../engine/layout';
import type { claimrow } from './claimrow';
import { claimRowParts, ROW } from './parts';

export default prefab<claimrow>('prefab/activity/claimrow', claimRowParts, { size: ROW });
