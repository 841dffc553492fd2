/*
 * Lays out the altar's reset page from the shared refund parts, adding only its words and seam.
 */
import { prefab } from '../../../engine/layout';
import { refundParts } from '../../pieces/steps';
import type { layer_shenbing_reset } from './layer_shenbing_reset';

export default prefab<layer_shenbing_reset>('prefab/altar/layer_shenbing_reset', refundParts('aboutWeaponReset', 'noWeaponToReset', 'resetWeapon'), {
  seam: 640,
});
