/*
 * Lays out one row of 600 by 104: icon, name and description, then the button. text_closed takes
 * the button's place on the right, since setWay shows just one of the two.
 */
import { prefab } from '../../engine/layout';
import { button, paper, picture, text } from '../kit';
import type { obtaincell } from './obtaincell';

export default prefab<obtaincell>(
  'prefab/obtain/obtaincell',
  {
    ground: paper({ box: [0, 0, 600, 104] }),
    img_icon: picture('', { box: [16, 10, 84, 84] }),
    text_name: text('paper', { box: [116, 12, 290, 36], align: 'left' }),
    text_desc: text('paperSoft', { box: [116, 48, 290, 46], align: 'left' }),
    btn_go: button('secondary', { box: [420, 20, 160, 64], text: 'go' }),
    text_closed: text('paperSoft', { box: [420, 34, 160, 36], text: 'wayLocked' }),
  },
  { size: [600, 104] },
);
