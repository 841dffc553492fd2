/*
 * Lays out the log's pop-up: a field with a single-column list, and a notice for when it is empty.
 */
import { prefab } from '../../../engine/layout';
import { popup, well } from '../../../widgets/kit';
import { list, nothing } from '../../../widgets/pieces';
import type { tip_tanbao_log } from './tip_tanbao_log';

/**
 * The list sits 10 units inside the field on every side.
 */
export default prefab<tip_tanbao_log>('prefab/tanbao/tip_tanbao_log', {
  ...popup({ box: [20, 190, 680, 920], title: 'huntLog' }),
  field: well({ box: [34, 244, 652, 846] }),
  lv_log: list('prefab/tanbao/cell_tanbao_log', { box: [44, 254, 632, 826], gap: 6 }),
  node_none: nothing('huntLogEmpty', { box: [110, 530, 500, 240] }),
});
