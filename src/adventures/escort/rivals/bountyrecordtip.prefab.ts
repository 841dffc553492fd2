import { prefab } from '../../../engine/layout';
import { listParts } from '../parts';
import type { bountyrecordtip } from './bountyrecordtip';

export default prefab<bountyrecordtip>(
  'prefab/bounty/bountyrecordtip',
  listParts({ title: 500117, cell: 'prefab/bounty/bountyrecordcell', whenEmpty: 500118 }),
);
