import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { panel, scene, text } from '../../widgets/kit';
import { tabs, titleBar } from '../../widgets/pieces';
import { seam } from './parts';
import type { specialequipview } from './specialequipview';

export default prefab<specialequipview>(
  'prefab/specialequip/specialequipview',
  {
    node_alone: node({ active: false, hold: 'both' }),
    scenery: scene('dusk', { in: 'node_alone' }),
    panel: panel({ in: 'node_alone', box: [14, 794, 692, 472] }),
    node_top: { ...titleBar(), place: { ...titleBar().place, in: 'node_alone' } },
    tabs: tabs({ box: [110, 806, 500, 62] }),
    panel_content: node(),
    img_specialEquipTip: text('soft', { box: [392, 1208, 264, 46], text: 400331, font: 20, lineHeight: 22, wrap: 'fit' }),
  },
  { seam },
);
