/*
 * Builds the pop-up that hurries the Card Box from hurryParts alone.
 */
import { prefab } from '../../engine/layout';
import { hurryParts } from '../../widgets/popups/parts';
import type { recruitupgradespeedtip } from './recruitupgradespeedtip';

export default prefab<recruitupgradespeedtip>('prefab/petbox/recruitupgradespeedtip', hurryParts);
