/*
 * Lays out the page of daily tasks: the score line and the reset hint side by side, the bar of
 * chests below them, and a well framing the scrolling list of task cells.
 */
import { prefab } from '../../engine/layout';
import { text, well } from '../../widgets/kit';
import { boxBar, list } from '../../widgets/pieces';
import type { dailytask } from './dailytask';

export default prefab<dailytask>(
  'prefab/task/dailytask',
  {
    text_score: text('name', { box: [46, 182, 380, 36], align: 'left' }),
    text_hint: text('soft', { box: [300, 184, 374, 32], align: 'right', font: 18, text: 'taskPointsResetAtMidnight' }),
    boxes: boxBar({ box: [60, 216, 628, 106] }),
    field: well({ box: [28, 334, 664, 910] }),
    lv_task: list('prefab/task/dailycell', { box: [38, 342, 644, 894], gap: 6 }),
  },
  { seam: 640 },
);
