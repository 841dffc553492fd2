/*
 * Builds the packrow prefab from packRowParts at the shared row size.
 */
import { prefab } from '../../engine/layout';
import type { packrow } from './packrow';
import { packRowParts, ROW } from './parts';

export default prefab<packrow>('prefab/activity/packrow', packRowParts, { size: ROW });
