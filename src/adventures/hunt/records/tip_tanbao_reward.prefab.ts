/*
 * Lays out the pop-up of rank rewards: a hint, two tabs and a list.
 */
import { prefab } from '../../../engine/layout';
import { popup, text, well } from '../../../widgets/kit';
import { list, tabs } from '../../../widgets/pieces';
import type { tip_tanbao_reward } from './tip_tanbao_reward';

/**
 * The list uses the shared prizerow prefab, the same row that the pop-up's class fills.
 */
export default prefab<tip_tanbao_reward>('prefab/tanbao/tip_tanbao_reward', {
  ...popup({ box: [20, 350, 680, 580], title: 'huntRankRewards' }),
  text_hint: text('soft', { box: [50, 404, 620, 36], text: 'finalRankDecides' }),
  node_tab: tabs({ box: [40, 456, 640, 62] }),
  field: well({ box: [34, 518, 652, 388] }),
  lv_reward: list('prefab/common/prizerow', { box: [44, 530, 632, 368], gap: 6 }),
});
