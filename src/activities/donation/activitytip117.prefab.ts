/*
 * Lays out the beast's page: the shared donation parts around its view, three item cards and the
 * hidden template for damage numbers.
 */
import { prefab } from '../../engine/layout';
import { node, spine, use } from '../../engine/specs';
import { numbered, picture, text } from '../../widgets/kit';
import type { activitycell117 } from './activitycell117';
import type { activitytip117 } from './activitytip117';
import { donationParts, SEAM, WINDOW } from './parts';

/**
 * The page finds the child by the name "figure", so that key must match the lookup in
 * activitytip117.
 */
const view = {
  img_bg: picture('ui/fair/road_beast', { box: WINDOW }),
  node_boss: node({ box: [360, 750, 0, 0], inner: { figure: spine('spine/boss_08_large/boss_08_large', { animation: 'wait', scale: 1.7 }) } }),
};

/**
 * The cards start at x 46, 260 and 474. A fourth kind of item would have no card to show it.
 */
export default prefab<activitytip117>(
  'prefab/activity/activitytip117',
  {
    ...donationParts(view, { desc: 'allKeepersPersuade', tip: 'tapFoodToGive', bar: 'foe' }),
    cell: numbered(3, i => use<activitycell117>('prefab/activity/activitycell117', { box: [46 + 214 * i, 1002, 200, 236] })),
    text_dmg: text('power', { font: 44, active: false }),
  },
  SEAM,
);
