/*
 * Lays out one set in the list, 652 by 312: name and details button on top, four member cells in
 * the middle and one tier line at the bottom. The part names must match the fields that
 * treasuresuitcell fills.
 */
import { prefab } from '../../engine/layout';
import { use } from '../../engine/specs';
import { button, numbered, text, well } from '../../widgets/kit';
import type { treasurecell } from './treasurecell';
import type { treasuresuitcell } from './treasuresuitcell';
import type { treasuretier } from './treasuretier';

/**
 * The four members are all given the same box, unlike lists whose boxes are worked out from the
 * index.
 */
export default prefab<treasuresuitcell>(
  'prefab/treasure/treasuresuitcell',
  {
    ground: well({ box: [0, 0, 652, 312] }),
    text_name: text('proper', { box: [24, 12, 440, 48], align: 'left', font: 30 }),
    btn_suit: button('secondary', { box: [496, 10, 140, 56], text: 'treasureSetDetails' }),
    member: numbered(4, () => use<treasurecell>('prefab/treasure/treasurecell', { box: [0, 64, 128, 170] })),
    tier: use<treasuretier>('prefab/treasure/treasuretier', { box: [16, 238, 620, 60] }),
  },
  { size: [652, 312] },
);
