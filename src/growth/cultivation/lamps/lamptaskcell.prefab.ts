/*
 * Lays out one task as a strip of 640 by 112: the icon, two lines of text, and at the right one
 * place for the claim button, the go button and the claimed stamp. These have the same box because
 * lamptaskcell shows them for different statuses.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { button, paper, stamp, text } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import type { lamptaskcell } from './lamptaskcell';

export default prefab<lamptaskcell>(
  'prefab/godtask/lamptaskcell',
  {
    ground: paper({ box: [0, 0, 640, 112] }),
    node_icon: icon({ box: [16, 13, 86, 86] }),
    text_1: text('paper', { box: [120, 18, 330, 36], align: 'left' }),
    text_2: text('paper', { box: [120, 58, 330, 34], align: 'left', font: 23 }),
    btn_get: button('primary', { box: [464, 26, 156, 60], text: 'claim' }),
    btn_goto: button('secondary', { box: [464, 26, 156, 60], text: 'go' }),
    img_done: node({ box: [464, 26, 156, 60] }),
    stamp: stamp({ in: 'img_done', at: [0, 0], text: 'lampTaskClaimed' }),
  },
  { size: [640, 112] },
);
