/*
 * Lays out one row of the hunt log: the outcome on a flag with the times beside it, then a face
 * with name and guild, and the gain at the right.
 */
import { prefab } from '../../../engine/layout';
import { cost, paper, picture, text } from '../../../widgets/kit';
import { face } from '../../../widgets/pieces';
import type { cell_tanbao_log } from './cell_tanbao_log';

/**
 * The flag has no picture of its own here; setData chooses it by how the stay ended. The size
 * matches the ground, so both change together.
 */
export default prefab<cell_tanbao_log>(
  'prefab/tanbao/cell_tanbao_log',
  {
    ground: paper({ box: [0, 0, 628, 160] }),
    img_state: picture('', { box: [18, 10, 150, 38] }),
    text_state: text('tiny', { in: 'img_state', box: [22, 14, 132, 30] }),
    text_time: text('paperSoft', { box: [250, 14, 358, 30], align: 'right', font: 21 }),
    head: face({ box: [20, 58, 84, 84] }),
    text_name: text('paper', { box: [116, 66, 340, 32], align: 'left', font: 23 }),
    text_guild: text('paperSoft', { box: [116, 102, 340, 30], align: 'left', font: 21 }),
    label_gain: text('paperSoft', { box: [470, 64, 140, 30], align: 'left', text: 'huntGains', font: 21 }),
    text_gain: cost({ box: [470, 98, 146, 36], onPaper: true }),
  },
  { size: [628, 160] },
);
