/*
 * Lays out the result of a new star: three rows of changes, and under them the old stars and skill
 * on the left and the new ones on the right.
 */
import { prefab } from '../../../engine/layout';
import { panel, picture } from '../../../widgets/kit';
import { starRow } from '../../pieces/parts';
import { changeRows } from '../../pieces/steps';
import { limelight, skillSheet } from '../parts';
import type { tip_shenbing_starsuccess } from './tip_shenbing_starsuccess';

/**
 * Each row of stars stands at the middle of its skill sheet: 46 + 296 / 2 = 194 and 378 + 296 / 2
 * = 526. The arrow, from 345 to 375, fits the gap between the sheets, from 342 to 378.
 */
export default prefab<tip_shenbing_starsuccess>('prefab/shenbing/tip_shenbing_starsuccess', {
  ...limelight('weaponGainedStar'),
  panel: panel({ box: [24, 780, 672, 430], curls: 'top' }),
  changes: changeRows({ box: [80, 804, 560, 150], count: 3 }),
  stars_cur: starRow({ box: [194, 990, 0, 0] }),
  stars_next: starRow({ box: [526, 990, 0, 0] }),
  node_cur: skillSheet(46, 1016, 296, 170),
  node_next: skillSheet(378, 1016, 296, 170),
  arrow: picture('ui/common/common_1012', { box: [345, 1086, 30, 30], angle: 90 }),
});
