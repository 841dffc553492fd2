/*
 * Lays out one row around its centre, with stars on the left and a wrapping text beside them, all
 * on paper.
 */
import { prefab } from '../../../engine/layout';
import { paper, text } from '../../../widgets/kit';
import { awakeStars } from '../parts';
import type { cell_juexing } from './cell_juexing';

export default prefab<cell_juexing>(
  'prefab/team/cell_juexing',
  {
    img_bg: paper({ size: [586, 64] }),
    stars: awakeStars({ at: [-192, 0] }),
    text_desc: text('paperSoft', { at: [92, 0], size: [366, 32], align: 'left', wrap: true }),
  },
  { size: [586, 64] },
);
