/*
 * Builds the layout of the breakthrough result from the shared stepResult parts, with its own text
 * key.
 */
import { prefab } from '../../../engine/layout';
import { stepResult } from '../parts';
import type { specialequipsurmountsuccesstip } from './specialequipsurmountsuccesstip';

export default prefab<specialequipsurmountsuccesstip>('prefab/specialequip/specialequipsurmountsuccesstip', stepResult('keepsakeBreakthroughDone'));
