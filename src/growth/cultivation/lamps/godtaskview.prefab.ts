import { prefab } from '../../../engine/layout';
import type { godtaskview } from './godtaskview';
import { lampParts } from './lampparts';

export default prefab<godtaskview>('prefab/godtask/godtaskview', lampParts('night'));
