/*
 * Lays out the preview pop-up with two lists in one frame, one for score boxes and one for rank
 * rewards.
 */
import { prefab } from '../../engine/layout';
import { popup } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { tokenlotteryscoretip } from './tokenlotteryscoretip';

/**
 * Both lists take this box, as just one of them is active at a time.
 */
const LIST = [42, 290, 636, 760] as const;

export default prefab<tokenlotteryscoretip>('prefab/activity/tokenlotteryscoretip', {
  ...popup({ box: [22, 230, 676, 844], title: 'rewardPreview' }),
  lv_score: list('prefab/activity/tokenlotteryscorecell', { box: LIST, gap: 4 }),
  lv_reward: list('prefab/common/prizerow', { box: LIST, gap: 6 }),
});
