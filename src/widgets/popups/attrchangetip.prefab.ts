/*
 * Lays out the passing message about power: a plate, a line with swords, power and gain, and a
 * rich text for the changed attributes, which attrchangetip arranges anew for each message.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { plate, rich, sign, text } from '../kit';
import type { attrchangetip } from './attrchangetip';

/**
 * Shared by the plate and the root, which have to stay equally high; showAttributes later sets
 * both heights together.
 */
const size = [566, 112] as const;

export default prefab<attrchangetip>(
  'prefab/tips/attrchangetip',
  {
    img_bg: plate({ size }),
    node_power: node({ size: [500, 44] }),
    swords: sign('crossed_swords', { in: 'node_power', at: [-180, 0], size: [38, 38] }),
    lablePower: text('power', { in: 'node_power', at: [-150, 0], size: [190, 44], align: 'left', anchor: [0, 0.5] }),
    lableAdd: text('gain', { in: 'node_power', at: [50, 0], size: [190, 44], align: 'left', anchor: [0, 0.5], font: 30 }),
    text_attr: rich('body', { at: [0, 0], anchor: [0.5, 0.5], align: 'center', font: 20, lineHeight: 26 }),
  },
  { size },
);
