/*
 * Lays out a 692 by 496 cell: a picture with a frame of the same box, and a title, score and hint
 * below it. The Button sits on the cell itself, where the class looks it up.
 */
import { prefab } from '../engine/layout';
import { frame, panel, picture, text } from '../widgets/kit';
import type { cell_minigame_select } from './cell_minigame_select';

const window = [12, 12, 668, 356] as const;

export default prefab<cell_minigame_select>(
  'prefab/minigame/cell_minigame_select',
  {
    ground: panel({ box: [0, 0, 692, 496] }),
    img_bg: picture('', { box: window }),
    rim: frame({ box: window }),
    text_name: text('title', { box: [30, 378, 340, 60], align: 'left' }),
    text_score: text('num', { box: [380, 390, 282, 40], align: 'right', font: 28 }),
    text_hint: text('soft', { box: [30, 440, 632, 34], align: 'left', font: 23 }),
  },
  { size: [692, 496], components: { Button: { zoom: 0.98 } } },
);
