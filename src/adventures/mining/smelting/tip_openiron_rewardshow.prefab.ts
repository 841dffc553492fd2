/*
 * Lays out a pop-up with a centred reward grid, four to a row, that sits 20 units inside the
 * panel's left and right edges.
 */
import { prefab } from '../../../engine/layout';
import { popup } from '../../../widgets/kit';
import { rewards } from '../../../widgets/pieces';
import type { tip_openiron_rewardshow } from './tip_openiron_rewardshow';

export default prefab<tip_openiron_rewardshow>('prefab/mining/tip_openiron_rewardshow', {
  ...popup({ box: [60, 500, 600, 260], title: 'possibleOreRewards' }),
  sv_reward: rewards({ box: [80, 572, 560, 160], columns: 4, gap: 14, isCentred: true }),
});
