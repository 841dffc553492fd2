/*
 * Lays out the grid draw's pop-up on the parts shared with the fair: the pane, and below it the
 * count of full lines, the bar of boxes and the draw buttons. The class shows either the buttons
 * or node_done.
 */
import { prefab } from '../../engine/layout';
import { node, use } from '../../engine/specs';
import { text } from '../../widgets/kit';
import { boxBar } from '../../widgets/pieces';
import { fairParts, stallDraws } from '../fair/parts';
import type { activitytip121 } from './activitytip121';
import type { gridpane } from './gridpane';

export default prefab<activitytip121>(
  'prefab/activity/activitytip121',
  fairParts('ui/fair/ground_pane', {
    pane: use<gridpane>('prefab/activity/gridpane', { box: [120, 290, 480, 480] }),
    text_lines: text('name', { box: [62, 906, 400, 36], align: 'left' }),
    boxes: boxBar({ box: [54, 940, 628, 106] }),
    draws: stallDraws,
    node_done: node({ box: [60, 1110, 600, 80], inner: { words: text('name', { size: [600, 80], text: 'allDrawnComeBack' }) } }),
  }),
);
