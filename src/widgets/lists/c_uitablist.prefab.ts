/*
 * Lays out a tab bar, 640 by 62, with two template cells.
 */
import { part, prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import type { c_uitablist } from './c_uitablist';
import { tabCell } from './tabs';

/**
 * The order of tab_cellList matters: setTabTitleList picks by index, 0 for tab_cell, 1 for
 * tab_cell_large.
 */
export default prefab<c_uitablist>(
  'prefab/common/c_uitablist',
  { tab_list: node(), tab_cell: tabCell(), tab_cell_large: tabCell() },
  { size: [640, 62], components: { c_uitablist: { tab_cellList: [part('tab_cell'), part('tab_cell_large')] } } },
);
