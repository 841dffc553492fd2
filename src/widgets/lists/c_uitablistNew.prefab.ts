/*
 * Lays out a tab bar of 720 by 62: a list node and one tab template.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import type { c_uitablistNew } from './c_uitablistNew';
import { tabCell } from './tabs';

export default prefab<c_uitablistNew>('prefab/common/c_uitablistNew', { tab_list: node(), tab_cell: tabCell() }, { size: [720, 62] });
