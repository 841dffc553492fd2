import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { panel, picture } from '../../widgets/kit';
import { titleBar } from '../../widgets/pieces';
import { tabRow } from '../parts';
import type { privilegeview } from './privilegeview';

/** The packs' pages have the screen below y 180. */
export default prefab<privilegeview>(
  'prefab/privilege/privilegeview',
  {
    street: picture('ui/shop/street', { box: [0, -280, 720, 560] }),
    node_top: titleBar(),
    lv_tabs: tabRow({ box: [8, 96, 704, 70] }),
    panel: panel({ box: [-30, 162, 780, 1206] }),
    node_content: node({ box: [0, 0, 720, 1280] }),
  },
  { seam: 700 },
);
