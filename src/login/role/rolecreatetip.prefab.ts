/*
 * Builds the naming pop-up from the shared roleParts, giving only its ground picture.
 */
import { prefab } from '../../engine/layout';
import type { rolecreatetip } from './rolecreatetip';
import { roleParts } from './roleparts';

export default prefab<rolecreatetip>('prefab/rolecreatetip/rolecreatetip', roleParts('ui/loginbg/startup_005'));
