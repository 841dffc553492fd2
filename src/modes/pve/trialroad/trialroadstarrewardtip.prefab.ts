/*
 * Lays out the pop-up of star boxes: a titled frame, a well, and a list inset by 10 at the sides
 * and 8 above and below.
 */
import { prefab } from '../../../engine/layout';
import { popup, well } from '../../../widgets/kit';
import { list } from '../../../widgets/pieces';
import type { trialroadstarrewardtip } from './trialroadstarrewardtip';

export default prefab<trialroadstarrewardtip>('prefab/trialroad/trialroadstarrewardtip', {
  ...popup({ box: [20, 360, 680, 552], title: 'trialStarRewards' }),
  field: well({ box: [34, 416, 652, 476] }),
  lv_item: list('prefab/trialroad/trialroadstarrewardcell', { box: [44, 424, 632, 460], gap: 6 }),
});
