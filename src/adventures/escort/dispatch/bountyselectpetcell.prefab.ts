/*
 * Lays out one row of the hero chooser: a paper sheet, the hero's summary and, near the right
 * edge, the button that picks him.
 */
import { prefab } from '../../../engine/layout';
import { heroSummary } from '../../../heroes/pieces/parts';
import { button, paper } from '../../../widgets/kit';
import type { bountyselectpetcell } from './bountyselectpetcell';

const size = [628, 184] as const;

export default prefab<bountyselectpetcell>(
  'prefab/bounty/bountyselectpetcell',
  { ground: paper({ size }), summary: heroSummary({}), btn_choose: button('secondary', { box: [486, 24, 126, 60] }) },
  { size },
);
