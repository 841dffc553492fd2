/*
 * Lays out the three teams below one another, 244 apart, with a hint on dragging. The rows have a
 * parent of their own, so that raising one of them changes the order among the teams alone.
 */
import { prefab } from '../../../engine/layout';
import { node, use } from '../../../engine/specs';
import { numbered, popup, text, well } from '../../../widgets/kit';
import type { onlinebattleteamcell } from './onlinebattleteamcell';
import type { onlinebattleteamtip } from './onlinebattleteamtip';

export default prefab<onlinebattleteamtip>('prefab/onlinebattle/onlinebattleteamtip', {
  ...popup({ box: [20, 200, 680, 880], title: 'grandMeetTeams' }),
  field: well({ box: [30, 256, 660, 744] }),
  node_teams: node(),
  team: numbered(3, i => use<onlinebattleteamcell>('prefab/onlinebattle/onlinebattleteamcell', { in: 'node_teams', box: [36, 264 + 244 * i, 648, 240] })),
  text_hint: text('soft', { box: [40, 1016, 640, 34], text: 'dragHeroesToExchange' }),
});
