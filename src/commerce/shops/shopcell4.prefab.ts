/*
 * Builds the taller goods cell, which carries the component shopcell4.
 */
import { goodsCell } from './cellparts';

export default goodsCell('shopcell4', true);
