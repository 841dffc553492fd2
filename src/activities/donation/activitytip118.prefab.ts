/*
 * Lays out the roadwork page: the shared donation parts around its view, three entries to other
 * views and four item cards. The cards start at x 39, 201, 363 and 525, each 6 apart from the
 * next.
 */
import { prefab } from '../../engine/layout';
import { node, spine, use } from '../../engine/specs';
import { numbered, picture } from '../../widgets/kit';
import { entry } from '../fair/parts';
import type { activitycell118 } from './activitycell118';
import type { activitytip118 } from './activitytip118';
import { donationParts, SEAM, WINDOW } from './parts';

/**
 * The four road pictures lie in the same box, and the page switches on the one for the current
 * stage. The worker stands in node_crew, so his places are relative to that node.
 */
const view = {
  img_bg: numbered(4, i => picture(`ui/fair/road_${i + 1}`, { box: WINDOW })),
  node_crew: node({ box: WINDOW }),
  role_spnie: node({ in: 'node_crew', inner: { figure: spine('spine/pet_10018/pet_10018', { animation: 'wait' }) } }),
};

export default prefab<activitytip118>(
  'prefab/activity/activitytip118',
  {
    ...donationParts(view, { desc: 'allKeepersFillBar', tip: 'tapToGiveOne', bar: 'gold' }),
    btn_rank: entry(596, 250, 'podium_winner', 'rankings'),
    btn_mission: entry(40, 376, 'cooking_pot', 'donationTasks'),
    btn_gift: entry(40, 506, 'bread', 'donationPacks'),
    cell: numbered(4, i => use<activitycell118>('prefab/activity/activitycell118', { box: [39 + 162 * i, 1002, 156, 236] })),
  },
  SEAM,
);
