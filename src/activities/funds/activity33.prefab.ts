/*
 * Lays out a two-track fund with its column heads at 454, so the list starts at 494.
 */
import { prefab } from '../../engine/layout';
import { trackParts } from './parts';
import type { activity33 } from './trackpages';

export default prefab<activity33>('prefab/activity/activity33', trackParts(454));
