import { prefab } from '../../engine/layout';
import { bar, text } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { costfund } from './costfund';

export default prefab<costfund>('prefab/activity/costfund', {
  label_tip: text('name', { box: [60, 454, 600, 40] }),
  bar: bar('gold', { box: [110, 498, 500, 34] }),
  text_bar: text('num', { box: [120, 500, 480, 30], font: 22 }),
  lv_cell: list('prefab/activity/claimrow', { box: [42, 546, 636, 688], gap: 4 }),
});
