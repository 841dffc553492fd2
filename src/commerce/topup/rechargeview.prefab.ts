import { prefab } from '../../engine/layout';
import { pagedParts } from '../parts';
import type { rechargeview } from './rechargeview';

export default prefab<rechargeview>('prefab/recharge/rechargeview', pagedParts, { seam: 700 });
