/*
 * Lays out the pop-up for choosing a face or a frame: tabs on top, a list of four columns, and a
 * foot where tip and button share one place. They overlap, so changehead hides the button whenever
 * the tip has something to say.
 */
import { prefab } from '../../engine/layout';
import { button, popup, text, well } from '../../widgets/kit';
import { list, tabs } from '../../widgets/pieces';
import type { changehead } from './changehead';

export default prefab<changehead>('prefab/playerinfo/changehead', {
  ...popup({ box: [20, 150, 680, 980], title: 'changeLook' }),
  tabList: tabs({ box: [36, 204, 648, 62] }),
  field: well({ box: [36, 264, 648, 708] }),
  lv_item: list('prefab/playerinfo/headcell', { box: [48, 272, 624, 692], columns: 4 }),
  text_tip: text('body', { box: [60, 1010, 600, 44], wrap: 'fit' }),
  btn_use: button('primary', { box: [220, 992, 280, 84], text: 'use' }),
});
