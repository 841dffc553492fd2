/*
 * Lays out the pop-up for rising prices: the shared goods parts, with a count picker and a button
 * for the maximum.
 */
import { prefab } from '../../engine/layout';
import { button } from '../../widgets/kit';
import { counter } from '../../widgets/pieces';
import { goodsParts } from './buyparts';
import type { buyshoptip } from './buyshoptip';

export default prefab<buyshoptip>('prefab/shop/buyshoptip', {
  ...goodsParts,
  count: counter({ box: [140, 590, 440, 68], big: false }),
  btn_max: button('secondary', { box: [516, 594, 108, 60], text: 'buyMax' }),
});
