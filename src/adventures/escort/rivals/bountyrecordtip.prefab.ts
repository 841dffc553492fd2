/*
 * Builds the log's pop-up on the shared list layout, without a foot and so with the taller list.
 */
import { prefab } from '../../../engine/layout';
import { listParts } from '../parts';
import type { bountyrecordtip } from './bountyrecordtip';

export default prefab<bountyrecordtip>(
  'prefab/bounty/bountyrecordtip',
  listParts({ title: 'escortLog', cell: 'prefab/bounty/bountyrecordcell', whenEmpty: 'escortLogEmpty' }),
);
