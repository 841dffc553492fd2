/*
 * Lays out one road item card, 156 by 236, with the progress towards the item's own goal at the
 * foot. node_click covers the whole card and is the node on which the cell listens for touches.
 * The bar ends at x 116 and the reward picture starts at 102, so they overlap by 14.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { bar, paper, picture, text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { activitycell118 } from './activitycell118';

const CARD = [0, 0, 156, 236] as const;

export default prefab<activitycell118>(
  'prefab/activity/activitycell118',
  {
    ground: paper({ box: CARD }),
    text_name: text('paper', { box: [6, 10, 144, 34], font: 22 }),
    icon: icon({ box: [28, 46, 100, 100] }),
    text_step: text('paperSoft', { box: [6, 150, 144, 30] }),
    bar_goal: bar('gold', { box: [10, 190, 106, 28] }),
    text_goal: text('num', { box: [10, 190, 100, 28], font: 20 }),
    img_reward: picture('', { box: [102, 178, 52, 52] }),
    node_click: node({ box: CARD }),
  },
  { size: [156, 236] },
);
