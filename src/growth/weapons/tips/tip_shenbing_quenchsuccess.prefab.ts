/*
 * Lays out the result of a tempering: the limelight parts, the line of levels at y 766 and a panel
 * with three rows of changes.
 */
import { prefab } from '../../../engine/layout';
import { panel } from '../../../widgets/kit';
import { changeRows } from '../../pieces/steps';
import { levelLine, limelight } from '../parts';
import type { tip_shenbing_quenchsuccess } from './tip_shenbing_quenchsuccess';

/**
 * The rows keep 24 from the panel's top and bottom: 854 - 830, and 1040 - 1016.
 */
export default prefab<tip_shenbing_quenchsuccess>('prefab/shenbing/tip_shenbing_quenchsuccess', {
  ...limelight('weaponTempered'),
  ...levelLine(766),
  panel: panel({ box: [50, 830, 620, 210], curls: true }),
  changes: changeRows({ box: [80, 854, 560, 162], count: 3 }),
});
