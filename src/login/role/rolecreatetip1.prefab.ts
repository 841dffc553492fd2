import { prefab } from '../../engine/layout';
import type { rolecreatetip } from './rolecreatetip';
import { roleParts } from './roleparts';

/** The naming pop-up for the builds with alternate pictures. */
export default prefab<rolecreatetip>('prefab/rolecreatetip/rolecreatetip1', roleParts('ui/startup/startup_201'), { name: 'rolecreatetip' });
