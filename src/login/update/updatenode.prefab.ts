import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { bar, inkPlate, text } from '../../widgets/kit';
import type { updatenode } from './updatenode';

/** The update panel. The login scene puts it 200 lower, at the wanderer's feet. */
export default prefab<updatenode>('updatenode', {
  stroke: inkPlate({ box: [30, 800, 660, 76] }),
  text_tip: text('name', { box: [70, 806, 580, 64], wrap: 'fit' }),
  update_node: node({ box: [0, 886, 720, 80] }),
  update_bar: bar('gold', { in: 'update_node', box: [56, 890, 608, 26] }),
  text_filesize: text('num', { in: 'update_node', box: [160, 924, 400, 36] }),
  text_filenum: text('num', { in: 'update_node', box: [56, 924, 104, 36], align: 'left' }),
});
