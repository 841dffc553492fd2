/*
 * Lays out the pop-up that lists the sets, with the list 8 units inside its well on every side and
 * exactly as wide as the 644-unit strip it repeats.
 */
import { prefab } from '../../../engine/layout';
import { popup, text, well } from '../../../widgets/kit';
import { list } from '../../../widgets/pieces';
import type { tip_mining_itematlas } from './tip_mining_itematlas';

export default prefab<tip_mining_itematlas>('prefab/mining/tip_mining_itematlas', {
  ...popup({ box: [14, 150, 692, 1010], title: 'mineFinds' }),
  text_tip: text('soft', { box: [40, 200, 640, 36], text: 'completeSetOfFinds' }),
  well: well({ box: [30, 244, 660, 894] }),
  sv_cell: list('prefab/mining/cell_mining_itematlas', { box: [38, 252, 644, 878], gap: 6 }),
});
