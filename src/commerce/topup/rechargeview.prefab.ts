/*
 * Lays out the top-up view from the shared paged parts, with the market below.
 */
import { prefab } from '../../engine/layout';
import { marketBelow, pagedParts } from '../parts';
import type { rechargeview } from './rechargeview';

export default prefab<rechargeview>('prefab/recharge/rechargeview', { market: marketBelow(), ...pagedParts }, { seam: 700 });
