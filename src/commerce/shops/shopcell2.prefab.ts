/*
 * Builds the taller goods cell, which carries the component shopcell2.
 */
import { goodsCell } from './cellparts';

export default goodsCell('shopcell2', true);
