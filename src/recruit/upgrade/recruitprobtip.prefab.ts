/*
 * Lays out the pop-up of chances: two column heads, the list and a note.
 */
import { prefab } from '../../engine/layout';
import { popup, text, well } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { recruitprobtip } from './recruitprobtip';

/**
 * The list is as wide as a probcell, 588, and lies 8 inside the field on every side: 58 + 8 = 66,
 * 604 - 16 = 588.
 */
export default prefab<recruitprobtip>('prefab/petbox/recruitprobtip', {
  ...popup({ box: [40, 230, 640, 720], title: 'recruitChances' }),
  head_now: text('soft', { box: [270, 290, 180, 36], text: 'chancesThisLevel' }),
  head_next: text('soft', { box: [466, 290, 180, 36], text: 'chancesNextLevel' }),
  field: well({ box: [58, 334, 604, 508] }),
  lv_prob: list('prefab/petbox/probcell', { box: [66, 342, 588, 492], gap: 6 }),
  note: text('soft', { box: [76, 858, 568, 64], wrap: 'fit', text: 'everyVisitorIsRolled' }),
});
