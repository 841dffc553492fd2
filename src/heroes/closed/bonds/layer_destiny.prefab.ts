/*
 * Lays out the bonds page, whose lower part is shared by two sets of controls. The overview's
 * cells and the list start at the same height, 326, and the unlock button overlaps both buttons of
 * node_appraise, so layer_destiny must show one set at a time.
 */
import { prefab } from '../../../engine/layout';
import { node, use } from '../../../engine/specs';
import { button, cost, numbered, text } from '../../../widgets/kit';
import { list, tabs } from '../../../widgets/pieces';
import type { cell_jiban } from './cell_jiban';
import type { layer_destiny } from './layer_destiny';

/**
 * The four cells start at 326, 526, 726 and 926; the last ends at 1110, within the overview's
 * 1116.
 */
export default prefab<layer_destiny>(
  'prefab/team/layer_destiny',
  {
    tabs_bonds: tabs({ box: [60, 196, 600, 62] }),
    text_title: text('soft', { box: [40, 272, 640, 44] }),
    node_overview: node({ box: [38, 326, 644, 790], hold: 'top' }),
    cell: numbered(4, i => use<cell_jiban>('prefab/team/cell_jiban', { in: 'node_overview', box: [38, 326 + 200 * i, 644, 184] })),
    lv_bonds: list('prefab/team/cell_jiban2', { box: [38, 326, 644, 760], gap: 16 }),
    btn_unlock: button('primary', { box: [214, 1146, 292, 92], text: 'unlock' }),
    node_appraise: node({ box: [30, 1090, 660, 160] }),
    text_cost: cost({ in: 'node_appraise', box: [446, 1094, 180, 44] }),
    btn_save: button('secondary', { in: 'node_appraise', box: [60, 1146, 280, 92], text: 'saveSetUp' }),
    btn_appraise: button('primary', { in: 'node_appraise', box: [380, 1146, 280, 92], text: 'appraiseBonds' }),
  },
  { seam: 640 },
);
