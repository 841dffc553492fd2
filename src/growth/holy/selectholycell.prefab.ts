/*
 * Lays out one row of the list of spare Chi: the icon at the left, name, description and effects
 * beside it, and the button at the upper right.
 */
import { prefab } from '../../engine/layout';
import { C } from '../../rules/colours';
import { button, paper, text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { selectholycell } from './selectholycell';

/**
 * Apart from ground, each part bears the name of a field that selectholycell fills or listens to,
 * so the names must change together.
 */
export default prefab<selectholycell>(
  'prefab/holy/selectholycell',
  {
    ground: paper({ box: [0, 0, 628, 146] }),
    icon: icon({ box: [16, 22, 100, 100] }),
    text_name: text('paper', { box: [132, 12, 320, 38], align: 'left' }),
    text_about: text('paperSoft', { box: [132, 50, 320, 50], align: 'left', wrap: 'fit', font: 20, lineHeight: 23 }),
    text_attrs: text('paper', { box: [132, 102, 484, 32], align: 'left', font: 21, color: C.gainInk }),
    btn_wear: button('secondary', { box: [464, 26, 148, 62] }),
  },
  { size: [628, 146] },
);
