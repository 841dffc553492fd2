/*
 * Lays out one note about a keepsake, with heading and stars at the left and the words beside
 * them.
 */
import { prefab } from '../../../engine/layout';
import { paper, rich, text } from '../../../widgets/kit';
import { starRow } from '../../pieces/parts';
import type { keepsakenote } from './keepsakenote';

/**
 * The words hang by the middle of their left edge, so further lines spread evenly up and down.
 */
export default prefab<keepsakenote>(
  'prefab/specialequip/keepsakenote',
  {
    sheet: paper({ box: [0, 0, 652, 88] }),
    stars: starRow({ box: [66, 60, 0, 0] }, 19),
    text_head: text('paperSoft', { box: [14, 12, 104, 34] }),
    text_desc: rich('paper', { at: [-200, 0], anchor: [0, 0.5], size: [512, 72], font: 20, lineHeight: 23 }),
  },
  { size: [652, 88] },
);
