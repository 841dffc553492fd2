/*
 * Lays out a one-line message, centred on its plate. Plate and root share a starting size, which
 * receive replaces.
 */
import { prefab } from '../../engine/layout';
import { plate, rich } from '../kit';
import type { flytip } from './flytip';

const size = [500, 60] as const;

export default prefab<flytip>(
  'prefab/common/flytip',
  { img_bg: plate({ size }), text_msg: rich('name', { at: [0, 0], anchor: [0.5, 0.5], align: 'center', font: 26 }) },
  { size },
);
