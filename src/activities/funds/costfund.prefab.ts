/*
 * Lays out the spending fund: how it opens, what is still to be spent, a bar with its figures on
 * top, and the list of days.
 */
import { prefab } from '../../engine/layout';
import { bar, text } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { costfund } from './costfund';

export default prefab<costfund>('prefab/activity/costfund', {
  text_how: text('soft', { box: [60, 448, 600, 30], text: 'spendingOpensFund' }),
  label_tip: text('name', { box: [60, 478, 600, 38] }),
  bar: bar('gold', { box: [110, 520, 500, 34] }),
  text_bar: text('num', { box: [120, 522, 480, 30], font: 22 }),
  lv_cell: list('prefab/activity/claimrow', { box: [42, 568, 636, 666], gap: 4 }),
});
