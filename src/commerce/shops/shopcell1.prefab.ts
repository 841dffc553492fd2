/*
 * Builds the taller goods cell, which carries the component shopcell1.
 */
import { goodsCell } from './cellparts';

export default goodsCell('shopcell1', true);
