/*
 * Lays out one row of the mastery list, 640 by 100, with the icon on the left and name and level
 * on the top line. The count's box lies over the bar's box, so both share one strip.
 */
import { prefab } from '../../engine/layout';
import { bar, paper, text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { equipmastercell } from './equipmastercell';

export default prefab<equipmastercell>(
  'prefab/tips/equipmastercell',
  {
    ground: paper({ box: [0, 0, 640, 100] }),
    icon: icon({ box: [12, 9, 82, 82] }),
    text_name: text('paper', { box: [110, 10, 240, 38], align: 'left' }),
    text_level: text('paperSoft', { box: [356, 10, 268, 38], align: 'right' }),
    bar: bar('gold', { box: [110, 56, 514, 28], onPaper: true }),
    text_count: text('num', { box: [110, 54, 514, 32], font: 21 }),
  },
  { size: [640, 100] },
);
