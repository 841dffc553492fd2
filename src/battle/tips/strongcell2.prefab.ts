/*
 * Lays out a question with its answer on paper; the heights are only a start, as strongcell2 sets
 * them from the text.
 */
import { prefab } from '../../engine/layout';
import { paper, rich } from '../../widgets/kit';
import type { strongcell2 } from './strongcell2';

export default prefab<strongcell2>(
  'prefab/onhook/strongcell2',
  { img_bg: paper({ size: [600, 160] }), text: rich('paper', { at: [-276, 50], size: [552, 100], font: 23, lineHeight: 30 }) },
  { size: [600, 160] },
);
