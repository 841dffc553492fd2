/*
 * Lays out the popup for choosing a spare Chi: a well with the list, the words for an empty list
 * over the same place, and below them a note and the button for getting more.
 */
import { prefab } from '../../engine/layout';
import { button, popup, text, well } from '../../widgets/kit';
import { list, nothing } from '../../widgets/pieces';
import type { selectholyview } from './selectholyview';

/**
 * The list is 628 wide, exactly the width of a selectholycell.
 */
export default prefab<selectholyview>('prefab/holy/selectholyview', {
  ...popup({ box: [20, 200, 680, 890], title: 'chooseChi' }),
  field: well({ box: [34, 256, 652, 724] }),
  lv_holy: list('prefab/holy/selectholycell', { box: [46, 266, 628, 704], gap: 8 }),
  node_none: nothing('noSpareChi', { box: [110, 490, 500, 240] }),
  note: text('soft', { box: [52, 1004, 380, 60], align: 'left', text: 'onlyUnusedChiListed' }),
  btn_get: button('secondary', { box: [446, 1000, 226, 68], text: 'getMore' }),
});
