/*
 * Lays out one row of the log: the face, the name, a flag with words on it, date and time on two
 * lines, and the button to the agency.
 */
import { prefab } from '../../../engine/layout';
import { button, paper, picture, text } from '../../../widgets/kit';
import { face } from '../../../widgets/pieces';
import type { bountyrecordcell } from './bountyrecordcell';

const size = [628, 130] as const;

/**
 * text_state is inside img_state, yet its box is counted from the row's corner: 124, 70 is 4 in
 * from the picture's 120, 66.
 */
export default prefab<bountyrecordcell>(
  'prefab/bounty/bountyrecordcell',
  {
    ground: paper({ size }),
    head: face({ box: [16, 20, 90, 90] }),
    text_name: text('paper', { box: [120, 14, 360, 36], align: 'left' }),
    img_state: picture('', { box: [120, 66, 150, 38] }),
    text_state: text('tiny', { in: 'img_state', box: [124, 70, 132, 30] }),
    text_date: text('paperSoft', { box: [296, 56, 170, 28], align: 'left' }),
    text_time: text('paperSoft', { box: [296, 84, 170, 28], align: 'left' }),
    btn_go: button('secondary', { box: [492, 35, 122, 60], text: 'goToAgency' }),
  },
  { size },
);
