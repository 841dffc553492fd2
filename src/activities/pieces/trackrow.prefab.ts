/*
 * Builds the trackrow prefab from trackRowParts at the shared row size.
 */
import { prefab } from '../../engine/layout';
import { ROW, trackRowParts } from './parts';
import type { trackrow } from './trackrow';

export default prefab<trackrow>('prefab/activity/trackrow', trackRowParts, { size: ROW });
