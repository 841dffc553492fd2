/*
 * Lays out one row of the list from which a Current is chosen: icon and cells on the left, name
 * and attributes in the middle, the action on the right.
 */
import { prefab } from '../../../engine/layout';
import { C } from '../../../rules/colours';
import { button, paper, text } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import type { selectgangqicell } from './selectgangqicell';

/**
 * The parts on the right overlap on purpose of their use: selectgangqicell shows either the note
 * with Remove, or Use, or the lack of room.
 */
export default prefab<selectgangqicell>(
  'prefab/dantian/selectgangqicell',
  {
    ground: paper({ box: [0, 0, 628, 172] }),
    icon: icon({ box: [24, 18, 100, 100] }),
    text_cells: text('paperSoft', { box: [10, 124, 128, 32], font: 20 }),
    text_name: text('paper', { box: [148, 10, 290, 38], align: 'left' }),
    text_attrs: text('paperSoft', { box: [148, 48, 290, 112], align: 'left', font: 21, lineHeight: 27, wrap: 'fit' }),
    text_used: text('paper', { box: [450, 28, 156, 32], text: 'currentInUse', font: 22, color: C.gainInk }),
    btn_remove: button('secondary', { box: [450, 66, 156, 62], text: 'remove' }),
    btn_use: button('primary', { box: [450, 55, 156, 62], text: 'useCurrent' }),
    text_noRoom: text('paperSoft', { box: [446, 52, 164, 68], text: 'notEnoughCoreCells', color: C.shortInk, wrap: 'fit' }),
  },
  { size: [628, 172] },
);
