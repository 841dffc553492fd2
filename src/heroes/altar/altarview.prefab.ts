import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { panel, scene } from '../../widgets/kit';
import { titleBar, viewTabs } from '../../widgets/pieces';
import type { altarview } from './altarview';

export default prefab<altarview>(
  'prefab/altar/altarview',
  {
    scenery: scene('ember'),
    panel: panel({ box: [14, 170, 692, 1096] }),
    tabs: viewTabs({ box: [34, 110, 652, 62] }),
    node_content: node(),
    node_top: titleBar(),
  },
  { seam: 640 },
);
