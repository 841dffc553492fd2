/*
 * Lays out one numbered line, 632 wide like the lists that hold it; at 48 high with gaps of 8,
 * three fit into 170.
 */
import { prefab } from '../../engine/layout';
import { picture, text } from '../../widgets/kit';
import type { privilegeline } from './privilegeline';

export default prefab<privilegeline>(
  'prefab/privilege/privilegeline',
  {
    disc: picture('ui/kit/disc', { box: [4, 3, 42, 42] }),
    text_number: text('num', { box: [8, 8, 34, 30], font: 22 }),
    text_line: text('paper', { box: [60, 2, 566, 44], align: 'left' }),
  },
  { size: [632, 48] },
);
