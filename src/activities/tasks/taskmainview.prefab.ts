/*
 * Lays out the task screen: background, tabs, panel, title bar and an empty full-size node that
 * receives the pages at run time. The layouts of both pages are handed to the taskmainview
 * component as its prefab fields.
 */
import { layoutAt, prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { panel, scene } from '../../widgets/kit';
import { titleBar, viewTabs } from '../../widgets/pieces';
import type { taskmainview } from './taskmainview';

const whole = { box: [0, 0, 720, 1280] } as const;
const pages = { dailyTaskView: layoutAt('prefab/task/dailytask'), achieveTaskView: layoutAt('prefab/task/achievetask') };

export default prefab<taskmainview>(
  'prefab/task/taskmainview',
  {
    img_bg: scene('dawn'),
    node_tab: viewTabs({ box: [28, 100, 664, 62] }),
    panel: panel({ box: [14, 160, 692, 1106] }),
    node_show: node(whole),
    node_top: titleBar(),
  },
  { seam: 640, components: { taskmainview: pages } },
);
