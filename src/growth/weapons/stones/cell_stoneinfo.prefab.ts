/*
 * Lays out one row for a stone slot, with a touch area over the whole of it. The hint lies across
 * the name and the attributes, so cell_stoneinfo must leave either the hint or those two texts
 * empty.
 */
import { prefab } from '../../../engine/layout';
import { C } from '../../../rules/colours';
import { paper, rich, text, touchArea } from '../../../widgets/kit';
import { icon, redPoint } from '../../../widgets/pieces';
import type { cell_stoneinfo } from './cell_stoneinfo';

export default prefab<cell_stoneinfo>(
  'prefab/shenbing/cell_stoneinfo',
  {
    sheet: paper({ box: [0, 0, 644, 112] }),
    text_pos: text('paperSoft', { box: [14, 36, 40, 40], font: 28 }),
    icon: icon({ box: [60, 12, 88, 88] }),
    text_name: text('paper', { box: [170, 36, 220, 40], align: 'left' }),
    text_attr: text('paper', { box: [396, 20, 224, 72], align: 'right', font: 22, color: C.gainInk, wrap: 'fit' }),
    text_hint: rich('paperSoft', { box: [170, 38, 440, 36], font: 24 }),
    point: redPoint({ box: [144, 16, 0, 0] }),
    btn_slot: touchArea({ box: [0, 0, 644, 112] }),
  },
  { size: [644, 112] },
);
