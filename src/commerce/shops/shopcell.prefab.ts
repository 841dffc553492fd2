/*
 * Builds the lower goods cell, with its price inside the button.
 */
import { goodsCell } from './cellparts';

export default goodsCell('shopcell', false);
