/*
 * Lays out the upright gauge: a bar turned by 90 degrees, a mark that holds disc and number, and
 * the name and help sign beneath. Because of the turn, the bar's width of 380 is its height on
 * screen.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { bar, picture, text } from '../../../widgets/kit';
import type { coregauge } from './coregauge';

export default prefab<coregauge>(
  'prefab/dantian/coregauge',
  {
    bar: bar('gold', { at: [0, 24], size: [380, 24], angle: 90 }),
    node_mark: node(),
    disc: picture('ui/kit/disc', { in: 'node_mark', at: [0, 0], size: [46, 46] }),
    text_value: text('num', { in: 'node_mark', at: [0, 0], font: 22 }),
    text_name: text('tiny', { at: [0, -188], size: [64, 28] }),
    help: picture('ui/kit/help', { at: [0, -220], size: [34, 34] }),
  },
  { size: [64, 480] },
);
