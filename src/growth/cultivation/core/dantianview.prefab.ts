/*
 * Lays out the Core screen: scenery, title bar, panel, tabs and the two pages. Both pages start
 * inactive, because dantianview turns on the one whose tab is chosen; otherwise they would show
 * together.
 */
import { prefab } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { panel, scene } from '../../../widgets/kit';
import { titleBar, viewTabs } from '../../../widgets/pieces';
import type { dantianview } from './dantianview';
import type { layer_tiaoqi } from './layer_tiaoqi';
import type { layer_yungong } from './layer_yungong';
import { seam } from './parts';

export default prefab<dantianview>(
  'prefab/dantian/dantianview',
  {
    scenery: scene('night'),
    node_top: titleBar(),
    panel: panel({ box: [14, 918, 692, 348] }),
    tabs: viewTabs({ box: [26, 858, 668, 62] }),
    yungong: use<layer_yungong>('prefab/dantian/layer_yungong', { active: false }),
    tiaoqi: use<layer_tiaoqi>('prefab/dantian/layer_tiaoqi', { active: false }),
  },
  { seam },
);
