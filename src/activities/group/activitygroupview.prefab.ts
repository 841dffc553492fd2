import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { scene } from '../../widgets/kit';
import { list, titleBar } from '../../widgets/pieces';
import { nothing } from '../pieces/parts';
import type { activitygroupview } from './activitygroupview';

/** The events' pages have the screen below y 220. */
export default prefab<activitygroupview>(
  'prefab/activity/activitygroupview',
  {
    img_bg: scene('night'),
    node_content: node({ box: [0, 0, 720, 1280] }),
    node_over: nothing('eventNotRunning', { box: [110, 400, 500, 240] }),
    lv_icons: list('prefab/common/c_activityicon', { box: [20, 96, 680, 124], horizontal: true }),
    node_top: titleBar(),
  },
  { seam: [220, 900] },
);
