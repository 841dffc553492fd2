/*
 * Stacks the wedge screen from the top down: the hint on its ink strip, the two-column ore list
 * inside a panel, and the advert button beneath. The list ends at 1120, within the panel's edge at
 * 1124, and the button starts at 1150.
 */
import { prefab } from '../../../engine/layout';
import { ADVERT } from '../../../rules/adverts';
import { inkPlate, panel, scene, text } from '../../../widgets/kit';
import { advertButton, list, titleBar } from '../../../widgets/pieces';
import type { view_openiron_main } from './view_openiron_main';

export default prefab<view_openiron_main>(
  'prefab/mining/view_openiron_main',
  {
    scenery: scene('ember'),
    ground: panel({ box: [52, 182, 616, 942] }),
    ink: inkPlate({ box: [20, 116, 680, 60] }),
    text_tip: text('name', { box: [70, 124, 580, 44], text: 'oneWedgeCracksOne', font: 22 }),
    sv_cell: list('prefab/mining/cell_openiron_icon', { box: [70, 200, 580, 920], columns: 2, gap: 12 }),
    btn_ad: advertButton(ADVERT.WEDGE, { box: [250, 1150, 220, 84] }),
    node_topview: titleBar(),
  },
  { seam: [190, 1130] },
);
