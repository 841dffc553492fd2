/*
 * Lays out the pop-up of a defeat: the heading, a panel with two lines of text, three round
 * buttons in a row and a wide one below them. The names and icons of the round buttons are filled
 * in by failtip.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { button, disc, panel, text } from '../../widgets/kit';
import type { failtip } from './failtip';
import { defeat, waysOn } from './pieces';

/**
 * Steps of 190 put the left edges at 112, 302 and 492.
 */
const way = (i: number) => disc({ in: 'node_contnet', box: [112 + i * 190, 772, 116, 116], text: '' });

export default prefab<failtip>('prefab/battle/failtip', {
  ...defeat('defeat'),
  node_contnet: node(),
  panel: panel({ in: 'node_contnet', box: [24, 640, 672, 372], curls: 'top' }),
  text_1: text('head', { in: 'node_contnet', box: [70, 660, 580, 48] }),
  text_2: text('soft', { in: 'node_contnet', box: [70, 712, 580, 34] }),
  btn_obtainWay_1: way(0),
  btn_obtainWay_2: way(1),
  btn_obtainWay_3: way(2),
  btn_strong: button('secondary', { in: 'node_contnet', box: [220, 932, 280, 64], text: 'getStronger' }),
  ...waysOn(),
});
