/*
 * Lays out one row of the weapon chooser, 644 by 188. There are three attribute lines because
 * effectsOf gives three at most. The button and the stamp share a box, since cell_shenbing_select
 * shows one or the other.
 */
import { prefab } from '../../../engine/layout';
import { button, paper, stamp, text } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import { attrLines } from '../../pieces/parts';
import type { cell_shenbing_select } from './cell_shenbing_select';

export default prefab<cell_shenbing_select>(
  'prefab/shenbing/cell_shenbing_select',
  {
    sheet: paper({ box: [0, 0, 644, 188] }),
    icon: icon({ box: [20, 20, 112, 112] }),
    text_name: text('paper', { box: [150, 12, 250, 36], align: 'left' }),
    text_owner: text('paperSoft', { box: [400, 14, 224, 32], align: 'right', font: 20 }),
    attrs: attrLines({ box: [150, 50, 270, 87], count: 3 }),
    text_skill: text('paperSoft', { box: [22, 142, 602, 34], align: 'left', font: 20 }),
    btn_wear: button('primary', { box: [474, 60, 150, 64], text: 'equipWeapon' }),
    img_worn: stamp({ box: [474, 60, 150, 64], text: 'equipped' }),
  },
  { size: [644, 188] },
);
