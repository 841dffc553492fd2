/*
 * Builds the taller goods cell, which carries the component shopcell3.
 */
import { goodsCell } from './cellparts';

export default goodsCell('shopcell3', true);
