/*
 * Sets up the backdrop, tabs and title bar around a content node that starts empty, as the pages
 * themselves are laid out elsewhere.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { backdrop } from '../../widgets/kit';
import { titleBar, viewTabs } from '../../widgets/pieces';
import type { view_mining_main } from './view_mining_main';

export default prefab<view_mining_main>(
  'prefab/mining/view_mining_main',
  {
    scenery: backdrop('ui/mining/gallery'),
    node_content: node(),
    tabs: viewTabs({ box: [160, 104, 400, 62] }),
    node_top: titleBar(),
  },
  { seam: [170, 850] },
);
