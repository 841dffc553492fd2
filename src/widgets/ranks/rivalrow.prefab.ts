/*
 * Without a button the texts may be 410 wide, ending at 612 of 628.
 */
import { prefab } from '../../engine/layout';
import { RIVAL_ROW, rivalParts } from './parts';
import type { rivalrow } from './rivalrow';

export default prefab<rivalrow>('prefab/common/rivalrow', rivalParts(410), { size: RIVAL_ROW });
