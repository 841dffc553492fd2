/*
 * Lays out a row of 648 by 148: the bout's number in the middle, a verdict picture for each side
 * below it, and six icons to the left and right. boutrow swaps the pictures and hides the icons it
 * has no fighter for.
 */
import { prefab } from '../../../engine/layout';
import { numbered, paper, picture, text, touchArea } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import type { boutrow } from './boutrow';

export default prefab<boutrow>(
  'prefab/onlinebattle/boutrow',
  {
    ground: paper({ box: [0, 0, 648, 148] }),
    text_bout: text('paper', { box: [254, 14, 140, 40], font: 27 }),
    img_verdict: numbered(2, i => picture('ui/arena/arena_017', { box: [256 + 72 * i, 62, 64, 64] })),
    // two rows of three, from the middle outwards
    ours: numbered(6, i => icon({ box: [168 - 70 * (i % 3), 10 + 66 * Math.floor(i / 3), 62, 62] })),
    theirs: numbered(6, i => icon({ box: [418 + 70 * (i % 3), 10 + 66 * Math.floor(i / 3), 62, 62] })),
    btn_detail: touchArea({ box: [0, 0, 648, 148] }),
  },
  { size: [648, 148] },
);
