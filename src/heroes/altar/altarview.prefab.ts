/*
 * Builds the altar's frame from altarParts, with the same seam of 640 that its pages use.
 */
import { prefab } from '../../engine/layout';
import type { altarview } from './altarview';
import { altarParts } from './parts';

export default prefab<altarview>('prefab/altar/altarview', altarParts, { seam: 640 });
