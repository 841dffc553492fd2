/*
 * Lays out one section of a help page: a title and a text on paper. The heights are only starting
 * values, since setData measures the words and sets them anew; the widths stay.
 */
import { prefab } from '../../engine/layout';
import { C } from '../../rules/colours';
import { paper, rich, text } from '../kit';
import type { helpcell } from './helpcell';

export default prefab<helpcell>(
  'prefab/tips/helpcell',
  {
    img_bg: paper({ box: [0, 0, 596, 200] }),
    text_title: text('paper', { box: [24, 16, 548, 40], align: 'left', font: 27, color: C.shortInk }),
    text_content: rich('paper', { box: [24, 60, 548, 100], font: 23 }),
  },
  { size: [596, 210] },
);
