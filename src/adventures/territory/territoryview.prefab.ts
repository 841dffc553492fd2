/*
 * Lays out the Homestead screen: a backdrop, nine places in three columns, and a foot panel with
 * two counts and two buttons, each with its red point. The collect-all button starts inactive, and
 * the view turns it on by VIP level.
 */
import { prefab } from '../../engine/layout';
import { use } from '../../engine/specs';
import { backdrop, button, numbered, panel, text } from '../../widgets/kit';
import { redPoint, titleBar } from '../../widgets/pieces';
import type { territoryitem } from './territoryitem';
import type { territoryview } from './territoryview';

export default prefab<territoryview>(
  'prefab/territory/territoryview',
  {
    scenery: backdrop('ui/territory/land'),
    place: numbered(9, i => {
      // For i = 5 this gives column 2 and row 1, so the box starts at 9 + 472 = 481 and 190 + 300
      // = 490.
      const [column, row] = [i % 3, Math.floor(i / 3)];
      // Lower rows get a longer hold: 0.5, 0.62 and 0.74.
      return use<territoryitem>('prefab/territory/territoryitem', {
        box: [9 + 236 * column, 190 + 300 * row, 230, 300],
        hold: 0.5 + 0.12 * row,
        active: false,
      });
    }),
    foot: panel({ box: [20, 1104, 680, 160] }),
    text_count: text('body', { box: [50, 1118, 300, 36] }),
    text_free: text('body', { box: [370, 1118, 300, 36] }),
    btn_list: button('secondary', { box: [70, 1162, 260, 82], text: 'buildingList' }),
    point_list: redPoint({ in: 'btn_list', at: [118, 32] }),
    btn_all: button('primary', { box: [390, 1162, 260, 82], text: 'collectAllHarvests', active: false }),
    point_all: redPoint({ in: 'btn_all', at: [118, 32] }),
    node_top: titleBar(),
  },
  { seam: [170, 1100] },
);
