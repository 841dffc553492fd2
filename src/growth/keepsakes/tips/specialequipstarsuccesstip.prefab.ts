/*
 * Builds the layout of the star result from the shared stepResult parts and its own text key.
 */
import { prefab } from '../../../engine/layout';
import { stepResult } from '../parts';
import type { specialequipstarsuccesstip } from './specialequipstarsuccesstip';

export default prefab<specialequipstarsuccesstip>('prefab/specialequip/specialequipstarsuccesstip', stepResult('keepsakeGainedStar'));
