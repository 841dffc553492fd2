/*
 * Lays out one row of the reward list. The button and the label for a box not yet open share the
 * place at the right, as levelrewardcell shows one or the other.
 */
import { prefab } from '../../engine/layout';
import { button, paper, text } from '../../widgets/kit';
import { icons } from '../../widgets/pieces';
import type { levelrewardcell } from './levelrewardcell';

export default prefab<levelrewardcell>(
  'prefab/onhook/levelrewardcell',
  {
    ground: paper({ box: [0, 0, 628, 148] }),
    label_condition: text('paper', { box: [22, 12, 584, 32], align: 'left', font: 24 }),
    content: icons({ box: [22, 50, 400, 84] }),
    btn_get: button('primary', { box: [444, 62, 160, 62], text: 'claimStageReward' }),
    label_unreward: text('paperSoft', { box: [444, 74, 160, 36], text: 'notYet' }),
  },
  { size: [628, 148] },
);
