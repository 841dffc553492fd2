/*
 * Lays out the ranking tip from the parts that fair tips share.
 */
import { prefab } from '../../engine/layout';
import { rankTipParts } from '../fair/parts';
import type { activity118ranktip } from './activity118ranktip';

export default prefab<activity118ranktip>('prefab/activity/activity118ranktip', rankTipParts);
