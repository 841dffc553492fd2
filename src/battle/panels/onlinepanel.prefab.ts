/*
 * Lays out the two players of a meet, ours on the left and the rival on the right, each with a
 * face, a name and three marks. The marks of both sides run from left to right in the order of the
 * matches, so the offsets count down for ours: img_obround_11 is outermost at x -218, while
 * img_obround_21 is innermost at 150.
 */
import { prefab } from '../../engine/layout';
import { picture, text } from '../../widgets/kit';
import { face } from '../../widgets/pieces';
import type { onlinepanel } from './onlinepanel';

/** Beside the round counter; side: -1 ours, 1 the rival's. */
const mark = (side: number, i: number) => picture('ui/battle/battle_060', { at: [side * (150 + i * 34), 558], size: [30, 30] });
const name = (side: number) => text('name', { at: [side * 186, 598], size: [140, 44], font: 22 });

export default prefab<onlinepanel>(
  'prefab/battle/onlinepanel',
  {
    node_obicon1: face({ box: [12, 14, 86, 86] }),
    node_obicon2: face({ box: [622, 14, 86, 86] }),
    text_ob_1: name(-1),
    text_ob_2: name(1),
    img_obround_11: mark(-1, 2),
    img_obround_12: mark(-1, 1),
    img_obround_13: mark(-1, 0),
    img_obround_21: mark(1, 0),
    img_obround_22: mark(1, 1),
    img_obround_23: mark(1, 2),
  },
  { hold: 'top' },
);
