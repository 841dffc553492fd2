/*
 * Lays out the bag screen: a hint bubble beside the figure, and below them a list of cells on a
 * panel. Five cells of 134 make 670, which fits the list's width of 674. node_none starts hidden;
 * bagview shows it when there is no item to list.
 */
import { prefab } from '../engine/layout';
import { node } from '../engine/specs';
import { bubble, mark, panel, scene, text, well } from '../widgets/kit';
import { list, titleBar } from '../widgets/pieces';
import type { bagview } from './bagview';

export default prefab<bagview>('prefab/bag/bagview', {
  scenery: scene('dusk'),
  node_top: titleBar(),
  shadow: mark('shadow', { box: [50, 276, 110, 26] }),
  node_spine: node({ at: [-256, 348] }),
  img_tipBg: node({ box: [196, 112, 500, 104], anchor: [0, 0.5] }),
  bubble: bubble({ in: 'img_tipBg', box: [196, 112, 500, 104] }),
  text_tip: text('paper', { in: 'img_tipBg', box: [240, 120, 436, 88], align: 'left', wrap: 'fit' }),
  text_sel: text('name', { box: [200, 238, 494, 36], align: 'right', font: 21, text: 'tapItemForDetails' }),
  panel: panel({ box: [14, 286, 692, 978] }),
  field: well({ box: [26, 298, 668, 952], hills: true }),
  lv_content: list('prefab/bag/bagcell', { box: [23, 306, 674, 938], columns: 5 }),
  node_none: node({ box: [285, 640, 150, 150], active: false, inner: { lamp: mark('nothing') } }),
});
