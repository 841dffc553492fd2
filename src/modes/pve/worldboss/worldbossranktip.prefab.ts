/*
 * Lays out the rankings pop-up: tabs, a well with the list and the words for an empty ranking, and
 * a strip at the bottom. That strip holds the unranked words and, in the same place, the player's
 * own row, which starts inactive until there is a rank to show.
 */
import { prefab } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { popup, text, well } from '../../../widgets/kit';
import { list, nothing, tabs } from '../../../widgets/pieces';
import type { worldbossrankcell } from './worldbossrankcell';
import type { worldbossranktip } from './worldbossranktip';

export default prefab<worldbossranktip>('prefab/worldboss/worldbossranktip', {
  ...popup({ box: [20, 124, 680, 1060], title: 'rankings' }),
  node_tab: tabs({ box: [40, 176, 640, 62] }),
  field: well({ box: [34, 238, 652, 798] }),
  lv_item: list('prefab/worldboss/worldbossrankcell', { box: [44, 246, 632, 782], gap: 6 }),
  text_null: nothing('nobodyRankedYet', { box: [110, 500, 500, 240] }),
  text_unranked: text('soft', { box: [160, 1084, 400, 40], text: 'unrankedInRankings' }),
  node_bottom: use<worldbossrankcell>('prefab/worldboss/worldbossrankcell', { box: [46, 1046, 628, 116], active: false }),
});
