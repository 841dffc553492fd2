/*
 * Lays out the exchange pop-up: the shared goods parts with a count picker added.
 */
import { prefab } from '../../engine/layout';
import { counter } from '../../widgets/pieces';
import { goodsParts } from './buyparts';
import type { buyshoptip3 } from './buyshoptip3';

export default prefab<buyshoptip3>('prefab/shop/buyshoptip3', { ...goodsParts, count: counter({ box: [140, 590, 440, 68] }) });
