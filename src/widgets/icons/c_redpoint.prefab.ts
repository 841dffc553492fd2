/*
 * Lays out the red point: one dot, centred on a 28 by 28 node.
 */
import { prefab } from '../../engine/layout';
import { redDot } from '../kit';
import type { c_redpoint } from './c_redpoint';

export default prefab<c_redpoint>('prefab/common/c_redpoint', { img_red: redDot({}) }, { size: [28, 28] });
