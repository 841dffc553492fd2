/*
 * Lays out one place on the battle grid. Everything that belongs to the hero hangs under
 * node_hero, so switching that node off empties the cell, while the ground and the target frame,
 * which starts hidden, stay outside it.
 */
import { prefab } from '../../engine/layout';
import { node, sprite } from '../../engine/specs';
import { mark, picture, text, well } from '../../widgets/kit';
import type { formationcell } from './formationcell';

export default prefab<formationcell>(
  'prefab/team/formationcell',
  {
    ground: well({ size: [200, 236] }),
    img_target: sprite('ui/kit/chosen', { size: [206, 242], type: 'sliced', active: false }),
    node_hero: node({}),
    shadow: mark('shadow', { in: 'node_hero', at: [0, -76], size: [120, 30] }),
    node_spine: node({ in: 'node_hero', at: [0, -76] }),
    img_camp: picture('', { in: 'node_hero', at: [-80, 96], size: [34, 34] }),
    label_name: text('name', { in: 'node_hero', at: [0, -98], size: [190, 32] }),
  },
  { size: [200, 236] },
);
