/*
 * Lays out the frame of the hero list: scenery, page tabs, a panel and an empty node_show, into
 * which petlist puts one page at a time.
 */
import { layoutAt, prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { panel, scene } from '../../widgets/kit';
import { titleBar, viewTabs } from '../../widgets/pieces';
import type { petlist } from './petlist';

/**
 * The keys must match the heroPage and shardPage fields of petlist, which instantiates these
 * layouts.
 */
const pages = { heroPage: layoutAt('prefab/genius/petherolist'), shardPage: layoutAt('prefab/genius/petchiplist') };

export default prefab<petlist>(
  'prefab/genius/petlist',
  {
    scenery: scene('dusk'),
    node_tab: viewTabs({ box: [28, 100, 664, 62] }),
    panel: panel({ box: [14, 160, 692, 1106] }),
    node_show: node({ box: [0, 0, 720, 1280] }),
    topview: titleBar(),
  },
  { seam: 640, components: { petlist: pages } },
);
