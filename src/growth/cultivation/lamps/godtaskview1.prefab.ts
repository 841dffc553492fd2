import { prefab } from '../../../engine/layout';
import type { godtaskview } from './godtaskview';
import { lampParts, seam } from './lampparts';

/** For the builds with other pictures. */
export default prefab<godtaskview>('prefab/godtask/godtaskview1', lampParts('dusk'), { seam, name: 'godtaskview' });
