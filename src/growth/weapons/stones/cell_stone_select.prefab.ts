/*
 * Lays out one row of the stone chooser, 604 by 128. The button and the stamp share one box,
 * because cell_stone_select shows just one of them: the stamp for the kind already set, the button
 * for others.
 */
import { prefab } from '../../../engine/layout';
import { C } from '../../../rules/colours';
import { button, paper, stamp, text } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import type { cell_stone_select } from './cell_stone_select';

export default prefab<cell_stone_select>(
  'prefab/shenbing/cell_stone_select',
  {
    sheet: paper({ box: [0, 0, 604, 128] }),
    icon: icon({ box: [18, 14, 100, 100] }),
    text_name: text('paper', { box: [136, 14, 280, 36], align: 'left' }),
    text_attr: text('paper', { box: [136, 52, 280, 60], align: 'left', font: 22, color: C.gainInk, wrap: true }),
    btn_use: button('primary', { box: [434, 32, 150, 64], text: 'inlayStone' }),
    img_used: stamp({ box: [434, 32, 150, 64], text: 'stoneEquipped' }),
  },
  { size: [604, 128] },
);
