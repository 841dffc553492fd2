/*
 * Lays out the pop-up of rank rewards: tabs, a well around a list of shared prize rows, and a
 * fixed line of text at the foot.
 */
import { prefab } from '../../../engine/layout';
import { popup, text, well } from '../../../widgets/kit';
import { list, tabs } from '../../../widgets/pieces';
import type { worldbossrewardtip } from './worldbossrewardtip';

export default prefab<worldbossrewardtip>('prefab/worldboss/worldbossrewardtip', {
  ...popup({ box: [20, 400, 680, 460], title: 'bossRankRewards' }),
  node_tab: tabs({ box: [40, 452, 640, 62] }),
  field: well({ box: [34, 514, 652, 258] }),
  lv_cell: list('prefab/common/prizerow', { box: [44, 522, 632, 242], gap: 6 }),
  text_1: text('soft', { box: [44, 788, 632, 44], text: 'finalRankDecides' }),
});
