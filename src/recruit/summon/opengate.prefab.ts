import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { panel, picture, text } from '../../widgets/kit';
import type { opengate } from './opengate';

/** The layout's origin is the middle of the gate's sill. */
export default prefab<opengate>('prefab/summon/opengate', {
  gate: picture('ui/summon/gate', { at: [0, 240], size: [680, 620] }),
  node_guest1: node({ at: [-128, 6], scale: 0.8 }),
  node_guest2: node({ at: [130, 6], scale: [-0.8, 0.8] }),
  node_guest3: node({ at: [2, 2], scale: 0.9 }),
  sign: panel({ at: [0, 384], size: [200, 70] }),
  name: text('title', { at: [0, 386], size: [180, 54], text: 'lateLamp', font: 42 }),
});
