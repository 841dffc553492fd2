/*
 * Lays out the level-up message: a node for the light, and a plate with a caption and the level's
 * name. Both lines belong to node_level, so the class scales them together with their plate.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { plate, text } from '../kit';
import type { leveluptip } from './leveluptip';

const size = [460, 120] as const;

export default prefab<leveluptip>(
  'prefab/tips/leveluptip',
  {
    node_spine: node({ scale: 1.3 }),
    node_level: node({ size, inner: { ground: plate({ size }), caption: text('gain', { at: [0, 36], size: [400, 30], text: 'realmLevelUp' }) } }),
    text_level: text('title', { in: 'node_level', at: [0, -14], size: [420, 76], font: 58 }),
  },
  { size },
);
