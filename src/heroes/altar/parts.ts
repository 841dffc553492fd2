import { node } from '../../engine/specs';
import { backdrop, panel } from '../../widgets/kit';
import { titleBar, viewTabs } from '../../widgets/pieces';

/** Lies under each page, which draws from y 176 on and may end it below its last part; its seam is 640. */
export const altarPanel = () => panel({ box: [14, 170, 692, 1096] });

/** A screen of tabs whose pages bring their panel. */
export const altarParts = {
  scenery: backdrop('ui/altar/river'),
  node_content: node(),
  tabs: viewTabs({ box: [34, 110, 652, 62] }),
  node_top: titleBar(),
};
