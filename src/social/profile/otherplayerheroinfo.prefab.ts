/*
 * Lays out the page of a single hero: the figure on its ring with gear to the left and Chi to the
 * right, the name plates below, and the attributes in the panel at the bottom. Ring, quality, camp
 * and deviation start as empty pictures, whose paths otherplayerheroinfo sets for each hero.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { heroPage } from '../../heroes/pieces/parts';
import { inkPlate, mark, numbered, panel, picture, scene, text } from '../../widgets/kit';
import { icon, titleBar } from '../../widgets/pieces';
import type { otherplayerheroinfo } from './otherplayerheroinfo';

/**
 * The four gear icons stand 118 apart, at 130, 248, 366 and 484, so the last is level with the Chi
 * icon across the screen. Their order matters: the component puts gear of type 1 on the first and
 * type 4 on the last.
 */
export default prefab<otherplayerheroinfo>(
  'prefab/tips/otherplayerheroinfo',
  {
    scenery: scene('dusk'),
    topview: titleBar(),
    img_ring: picture('', { box: [150, 140, 420, 420] }),
    shadow: mark('shadow', { box: [250, 536, 220, 46] }),
    node_spine: node({ at: [0, 84] }),
    equip: numbered(4, i => icon({ box: [30, 130 + 118 * i, 104, 104] })),
    holy: icon({ box: [586, 484, 104, 104] }),
    img_quality: picture('', { box: [598, 140, 80, 80] }),
    ink: inkPlate({ box: [110, 630, 500, 62] }),
    img_camp: picture('', { box: [140, 636, 48, 48] }),
    label_name: text('proper', { box: [198, 636, 190, 48], align: 'left' }),
    label_stage: text('name', { box: [392, 642, 190, 38], align: 'left' }),
    ink_job: inkPlate({ box: [220, 706, 280, 54] }),
    img_deviation: picture('', { box: [256, 714, 38, 38] }),
    label_job: text('name', { box: [304, 714, 170, 38], align: 'left' }),
    panel: panel({ box: [14, 794, 692, 472] }),
    page: heroPage(),
  },
  { seam: 1000 },
);
