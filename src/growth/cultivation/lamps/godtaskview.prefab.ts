/*
 * Builds the lamps' screen from the shared part list, over the 'night' scenery.
 */
import { prefab } from '../../../engine/layout';
import type { godtaskview } from './godtaskview';
import { lampParts, seam } from './lampparts';

export default prefab<godtaskview>('prefab/godtask/godtaskview', lampParts('night'), { seam });
