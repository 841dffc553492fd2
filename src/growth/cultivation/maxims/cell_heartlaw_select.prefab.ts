/*
 * Lays out one Maxim as a strip of 628 by 190: the icon, the name above its bonuses, and at the
 * right the action with the owner's line below. Both buttons have the same box and the stamp
 * nearly the same, since cell_heartlaw_select shows them in different cases. The bonus text has
 * room for five lines of 25.
 */
import { prefab } from '../../../engine/layout';
import { button, paper, stamp, text } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import type { cell_heartlaw_select } from './cell_heartlaw_select';

export default prefab<cell_heartlaw_select>(
  'prefab/heartlaw/cell_heartlaw_select',
  {
    ground: paper({ box: [0, 0, 628, 190] }),
    icon: icon({ box: [22, 42, 106, 106] }),
    text_name: text('paper', { box: [148, 10, 290, 38], align: 'left' }),
    text_attrs: text('paperSoft', { box: [148, 48, 270, 130], align: 'left', font: 20, lineHeight: 25, wrap: 'fit' }),
    btn_wear: button('primary', { box: [450, 56, 156, 62], text: 'equipMaxim' }),
    btn_exchange: button('secondary', { box: [450, 56, 156, 62], text: 'swapInThisMaxim' }),
    img_equiped: stamp({ box: [452, 54, 152, 62], text: 'equipped' }),
    text_owner: text('paperSoft', { box: [436, 124, 182, 54], font: 20, lineHeight: 22, wrap: 'fit' }),
  },
  { size: [628, 190] },
);
