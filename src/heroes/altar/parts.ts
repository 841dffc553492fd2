import { node } from '../../engine/specs';
import { panel, scene } from '../../widgets/kit';
import { titleBar, viewTabs } from '../../widgets/pieces';

/** A screen of tabs whose pages are drawn from y 176 on; its seam is 640. */
export const altarParts = {
  scenery: scene('ember'),
  panel: panel({ box: [14, 170, 692, 1096] }),
  tabs: viewTabs({ box: [34, 110, 652, 62] }),
  node_content: node(),
  node_top: titleBar(),
};
