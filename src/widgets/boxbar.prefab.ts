/*
 * Lays out the bar and one hidden chest, btn_box, which is only a pattern: the script clones it
 * for each box and finds the parts inside by name, so light, chest, item, text and redPoint must
 * keep theirs.
 */
import { prefab } from '../engine/layout';
import type { boxbar } from './boxbar';
import { bar, mark, picture, text, touchArea } from './kit';
import { icon, redPoint } from './pieces';

export default prefab<boxbar>(
  'prefab/common/boxbar',
  {
    bar_score: bar('gold', { box: [0, 50, 580, 24] }),
    btn_box: {
      ...touchArea({ box: [0, 0, 96, 106], active: false }),
      inner: {
        light: mark('glow', { at: [0, 14], size: [130, 110], active: false }),
        chest: picture('ui/sign/locked_chest_wood', { at: [0, 16], size: [66, 66] }),
        item: icon({ at: [0, 16], size: [70, 70], active: false }),
        text: text('num', { at: [0, -38], size: [80, 28], font: 21 }),
        redPoint: redPoint({ at: [28, 38] }),
      },
    },
  },
  { size: [628, 106] },
);
