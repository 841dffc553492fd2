/*
 * Lays out the list of carts under way, with a line for when it is empty and the stable bar below.
 */
import { prefab } from '../../../engine/layout';
import { listParts, stableBar } from '../parts';
import type { bountydetailtip } from './bountydetailtip';

export default prefab<bountydetailtip>('prefab/bounty/bountydetailtip', {
  ...listParts({ title: 'escortsOnTheRoad', cell: 'prefab/bounty/bountydetailcell', whenEmpty: 'noEscortOnTheRoad', hasFoot: true }),
  stable: stableBar({ box: [140, 1046, 440, 76] }),
});
