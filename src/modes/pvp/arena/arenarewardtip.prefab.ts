/*
 * Lays out two brackets of prizes, which arenarewardtip fills with labels and rewards.
 */
import { prefab } from '../../../engine/layout';
import { twoPrizesParts } from '../parts';
import type { arenarewardtip } from './arenarewardtip';

export default prefab<arenarewardtip>('prefab/arena/arenarewardtip', twoPrizesParts('', 0));
