import { prefab } from '../../engine/layout';
import type { rolecreatetip } from './rolecreatetip';
import { roleParts } from './roleparts';

/** For the builds with other pictures. */
export default prefab<rolecreatetip>('prefab/rolecreatetip/rolecreatetip1', roleParts('ui/startup/startup_201'), { name: 'rolecreatetip' });
