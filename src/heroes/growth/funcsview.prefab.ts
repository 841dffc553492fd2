/*
 * Lays out the close-up of one hero: his figure with ring, name and power above, and the panel for
 * the growth pages below. node_content starts empty; funcsview puts the layout of the chosen tab's
 * page into it.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { arrow, inkPlate, mark, panel, picture, scene, text } from '../../widgets/kit';
import { titleBar, viewTabs } from '../../widgets/pieces';
import { heroEntry, teamSlots } from '../pieces/parts';
import type { funcsview } from './funcsview';

/**
 * The arrows mirror each other on a screen 720 wide: the left one starts at x 28, the right one
 * ends at 692. The tabs end at y 796, overlapping the panel's top by 2.
 */
export default prefab<funcsview>(
  'prefab/team/funcsview',
  {
    scenery: scene('dusk'),
    topview: titleBar(),
    slots: teamSlots({ at: [0, 490] }),
    img_ring: picture('', { box: [160, 236, 400, 400] }),
    shadow: mark('shadow', { box: [250, 606, 220, 46] }),
    node_spine: node({ at: [0, 14] }),
    btn_left: arrow({ box: [28, 396, 64, 64], left: true }),
    btn_right: arrow({ box: [628, 396, 64, 64] }),
    btn_shenbing: heroEntry('shenbing', { at: [288, 76], width: 92 }),
    btn_heartlaw: heroEntry('heartlaw', { at: [-288, 76], width: 92 }),
    ink: inkPlate({ box: [110, 656, 500, 62] }),
    img_camp: picture('', { box: [140, 662, 48, 48] }),
    label_name: text('proper', { box: [198, 662, 190, 48], align: 'left' }),
    label_power: text('name', { box: [392, 668, 190, 38], align: 'left' }),
    panel: panel({ box: [14, 794, 692, 472] }),
    tabs: viewTabs({ box: [34, 734, 652, 62] }),
    node_content: node(),
  },
  { seam: 1000 },
);
