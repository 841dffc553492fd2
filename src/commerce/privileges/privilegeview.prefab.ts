/*
 * Builds the privilege screen from the shared pagedParts, adding no parts.
 */
import { prefab } from '../../engine/layout';
import { pagedParts } from '../parts';
import type { privilegeview } from './privilegeview';

export default prefab<privilegeview>('prefab/privilege/privilegeview', pagedParts, { seam: 700 });
