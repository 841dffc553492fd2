/*
 * Lays out the treasure list with tabs above one panel. Sets and single treasures have separate
 * lists over the same area; five treasurecells of 128 fill the 640 width exactly, without gaps.
 */
import { prefab } from '../../engine/layout';
import { panel } from '../../widgets/kit';
import { list, tabs } from '../../widgets/pieces';
import { SEAM } from '../itemdraws/parts';
import type { treasurelistpage } from './treasurelistpage';

export default prefab<treasurelistpage>(
  'prefab/treasure/treasurelistpage',
  {
    panel: panel({ box: [14, 246, 692, 1020] }),
    kinds: tabs({ box: [130, 186, 460, 62] }),
    lv_suits: list('prefab/treasure/treasuresuitcell', { box: [34, 264, 652, 984], gap: 10 }),
    lv_singles: list('prefab/treasure/treasurecell', { box: [40, 264, 640, 984], columns: 5 }),
  },
  { seam: SEAM },
);
