/*
 * Lays out the row of one difficulty, 628 by 112. btn_fight and btn_sweep share one box and
 * text_lock covers it, since zhenfacopycell shows just one of the three at a time. The padlock is
 * a child of text_lock and comes and goes with it.
 */
import { prefab } from '../../../engine/layout';
import { button, paper, sign, text } from '../../../widgets/kit';
import { icons } from '../../../widgets/pieces';
import type { zhenfacopycell } from './zhenfacopycell';

export default prefab<zhenfacopycell>(
  'prefab/zhenfacopy/zhenfacopycell',
  {
    ground: paper({ box: [0, 0, 628, 112] }),
    text_title: text('paper', { box: [26, 34, 140, 44], align: 'left', font: 28 }),
    rewards: icons({ box: [176, 14, 220, 84] }),
    btn_fight: button('hot', { box: [444, 24, 164, 64], text: 'challenge' }),
    btn_sweep: button('secondary', { box: [444, 24, 164, 64], text: 'sweep' }),
    text_lock: text('paperSoft', { box: [408, 24, 206, 64], wrap: 'fit' }),
    lock: sign('padlock_ink', { in: 'text_lock', box: [374, 40, 32, 32] }),
  },
  { size: [628, 112] },
);
