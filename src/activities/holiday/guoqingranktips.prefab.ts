/*
 * Builds the ranking's layout entirely from the parts in fair/parts.ts.
 */
import { prefab } from '../../engine/layout';
import { rankTipParts } from '../fair/parts';
import type { guoqingranktips } from './guoqingranktips';

export default prefab<guoqingranktips>('prefab/activity/guoqingranktips', rankTipParts);
