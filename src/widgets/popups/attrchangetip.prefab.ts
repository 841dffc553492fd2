import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { inkPlate, sign, text } from '../kit';
import type { attrchangetip } from './attrchangetip';

/** High enough to leave the lower half to whoever speaks there. */
const TOP = 246;

export default prefab<attrchangetip>('prefab/tips/attrchangetip', {
  node_power: node({ box: [110, TOP, 500, 76] }),
  ink: inkPlate({ in: 'node_power', at: [0, 0], size: [500, 76] }),
  swords: sign('crossed_swords', { in: 'node_power', at: [-170, 0], size: [48, 48] }),
  lablePower: text('power', { in: 'node_power', at: [-134, 0], size: [170, 56], align: 'left', anchor: [0, 0.5] }),
  lableAdd: text('gain', { in: 'node_power', at: [46, 0], size: [170, 44], align: 'left', anchor: [0, 0.5], font: 28 }),
  panel_attr: node({ box: [210, TOP + 84, 300, 36] }),
  node_attr: node({
    box: [210, TOP + 84, 300, 36],
    active: false,
    inner: {
      ink: inkPlate({ size: [300, 36] }),
      text_title: text('name', { at: [-16, 0], size: [120, 32], align: 'right', anchor: [1, 0.5], font: 22 }),
      text_value: text('gain', { at: [4, 0], size: [130, 32], align: 'left', anchor: [0, 0.5] }),
    },
  }),
});
