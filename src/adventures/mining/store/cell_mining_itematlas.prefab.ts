/*
 * Draws one set of finds as a strip, with name and effects on the left and three pieces side by
 * side on the right. The pieces start at x = 250 and stand 128 apart, so the third covers 506 to
 * 630 of the 644 available.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { numbered, paper, text } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import type { cell_mining_itematlas } from './cell_mining_itematlas';

export default prefab<cell_mining_itematlas>(
  'prefab/mining/cell_mining_itematlas',
  {
    sheet: paper({ box: [0, 0, 644, 176] }),
    text_name: text('paper', { box: [22, 16, 226, 44], align: 'left' }),
    text_attr: text('paperSoft', { box: [22, 68, 226, 70], align: 'left', wrap: true }),
    piece: numbered(3, i =>
      node({
        box: [250 + 128 * i, 16, 124, 150],
        inner: {
          icon: icon({ at: [0, 27], size: [96, 96] }),
          text_name: text('paper', { at: [0, -48], size: [124, 46], font: 20, lineHeight: 22, wrap: 'fit' }),
        },
      }),
    ),
  },
  { size: [644, 176] },
);
