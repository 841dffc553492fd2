import { prefab } from '../../../engine/layout';
import { listParts, stableBar } from '../parts';
import type { bountydetailtip } from './bountydetailtip';

export default prefab<bountydetailtip>('prefab/bounty/bountydetailtip', {
  ...listParts({ title: 500087, cell: 'prefab/bounty/bountydetailcell', whenEmpty: 500088, hasFoot: true }),
  stable: stableBar({ box: [140, 1046, 440, 76] }),
});
