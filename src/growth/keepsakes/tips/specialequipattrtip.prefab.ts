/*
 * Lays out the pop-up of a keepsake's attribute bonuses, with a heading and the lines on one sheet
 * of paper.
 */
import { prefab } from '../../../engine/layout';
import { paper, popup, text } from '../../../widgets/kit';
import { attrLines } from '../../pieces/parts';
import type { specialequipattrtip } from './specialequipattrtip';

/**
 * Ten lines share a height of 430, or 43 each, and end at 882, 20 above the sheet's lower edge.
 */
export default prefab<specialequipattrtip>('prefab/specialequip/specialequipattrtip', {
  ...popup({ box: [80, 340, 560, 590], title: 'keepsakeAttributeBonuses' }),
  sheet: paper({ box: [106, 400, 508, 502], hill: true }),
  head: text('paperSoft', { box: [134, 412, 400, 36], align: 'left', text: 'baseAttributes' }),
  attrs: attrLines({ box: [134, 452, 452, 430], count: 10 }),
});
