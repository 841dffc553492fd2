/*
 * Lays out the frame of the merging screen: scenery, panel, tabs and title bar around an empty
 * node_content. Its seam of 900 is the same as that of layer_compose_stone.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { panel, scene } from '../../../widgets/kit';
import { titleBar, viewTabs } from '../../../widgets/pieces';
import type { view_compose_main } from './view_compose_main';

export default prefab<view_compose_main>(
  'prefab/compose/view_compose_main',
  {
    scenery: scene('night'),
    panel: panel({ box: [14, 668, 692, 598] }),
    tabs: viewTabs({ box: [34, 608, 260, 62] }),
    node_content: node(),
    node_top: titleBar(),
  },
  { seam: 900 },
);
