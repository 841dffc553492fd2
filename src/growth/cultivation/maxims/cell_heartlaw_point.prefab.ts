/*
 * Lays out one Point: its picture and the node for the selection light share a centre, and so do
 * the bar and the level text below. The picture has no path here, since setPointIdx sets it by
 * index.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { bar, picture, text } from '../../../widgets/kit';
import { redPoint } from '../../../widgets/pieces';
import type { cell_heartlaw_point } from './cell_heartlaw_point';

export default prefab<cell_heartlaw_point>(
  'prefab/heartlaw/cell_heartlaw_point',
  {
    img_point: picture('', { at: [0, 14], size: [100, 100] }),
    node_eft: node({ at: [0, 14], scale: 0.82 }),
    bar: bar('gold', { at: [0, -52], size: [116, 26] }),
    text_level: text('tiny', { at: [0, -52], size: [108, 26] }),
    point: redPoint({ at: [38, 50] }),
  },
  { size: [120, 132], components: { Button: {} } },
);
