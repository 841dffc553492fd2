/*
 * Lays out the lottery's ranking from the parts shared by event rank tips.
 */
import { prefab } from '../../engine/layout';
import { rankTipParts } from '../fair/parts';
import type { tokenlotteryranktip } from './tokenlotteryranktip';

export default prefab<tokenlotteryranktip>('prefab/activity/tokenlotteryranktip', rankTipParts);
