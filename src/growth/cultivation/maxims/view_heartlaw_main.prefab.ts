/*
 * Lays out the main view of Maxims: a strip of them with an arrow on either side, tabs, and the
 * two pages.
 */
import { prefab } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { arrow, panel, scene, well } from '../../../widgets/kit';
import { list, nothing, titleBar, viewTabs } from '../../../widgets/pieces';
import type { layer_heartlaw_info } from './layer_heartlaw_info';
import type { layer_heartlaw_insight } from './layer_heartlaw_insight';
import { seam } from './parts';
import type { view_heartlaw_main } from './view_heartlaw_main';

/**
 * Both pages start inactive; view_heartlaw_main switches on the one that fits the open tab, and
 * neither while no Maxim is chosen, when node_none is shown instead. The strip ends at 84 + 552 =
 * 636, just before the right arrow at 638.
 */
export default prefab<view_heartlaw_main>(
  'prefab/heartlaw/view_heartlaw_main',
  {
    scenery: scene('jade'),
    node_top: titleBar(),
    well: well({ box: [14, 100, 692, 172] }),
    strip: list('prefab/common/thingcell', { box: [84, 104, 552, 166], horizontal: true, isCentred: true, gap: 13 }),
    btn_left: arrow({ box: [18, 138, 64, 64], left: true }),
    btn_right: arrow({ box: [638, 138, 64, 64] }),
    panel: panel({ box: [14, 794, 692, 472] }),
    tabs: viewTabs({ box: [26, 734, 668, 62] }),
    node_none: nothing('noMaximsYet', { box: [60, 920, 600, 220] }),
    info: use<layer_heartlaw_info>('prefab/heartlaw/layer_heartlaw_info', { active: false }),
    insight: use<layer_heartlaw_insight>('prefab/heartlaw/layer_heartlaw_insight', { active: false }),
  },
  { seam },
);
