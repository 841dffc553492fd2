/*
 * Lays out the sharing event's page: a gift sheet, the list of claimable rows and a share button
 * below it.
 */
import { prefab } from '../../engine/layout';
import { button } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import { giftSheet } from '../pieces/parts';
import type { activity600 } from './sharepages';

export default prefab<activity600>('prefab/activity/activity600', {
  sheet: giftSheet(244),
  lv_cell: list('prefab/activity/claimrow', { box: [42, 656, 636, 476], gap: 4 }),
  btn_share: button('secondary', { box: [210, 1146, 300, 84], text: 'share' }),
});
