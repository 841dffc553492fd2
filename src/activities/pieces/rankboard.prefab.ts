import { prefab } from '../../engine/layout';
import { use } from '../../engine/specs';
import { list } from '../../widgets/pieces';
import { nothing } from './parts';
import type { rankboard } from './rankboard';
import type { rankrow } from './rankrow';

/** As large as the list of a group's page. */
export default prefab<rankboard>(
  'prefab/activity/rankboard',
  {
    lv_rank: list('prefab/activity/rankrow', { box: [0, 0, 636, 660], gap: 6 }),
    node_none: nothing('nobodyRankedInEvent', { box: [68, 210, 500, 240] }),
    row_mine: use<rankrow>('prefab/activity/rankrow', { box: [4, 668, 628, 116] }),
  },
  { size: [636, 784] },
);
