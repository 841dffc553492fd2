/*
 * Lays out a pop-up holding a scrolling list and a single row; changeurltip hides that row, clones
 * it for each channel it lists and finds the clone's parts by the names given here.
 */
import type { Button } from '../engine';
import { prefab } from '../engine/layout';
import { comp, scroll } from '../engine/specs';
import { paper, picture, popup, text } from '../widgets/kit';
import type { changeurltip } from './changeurltip';

/**
 * Rows are placed 94 apart, so the cell's height of 84 leaves a gap of 10. text_msg lies inside
 * frame_msg and disappears with it when a channel has no note.
 */
export default prefab<changeurltip>('prefab/login/changeurltip', {
  ...popup({ box: [40, 170, 640, 940], title: 'chooseChannel' }),
  list: scroll({ box: [66, 226, 588, 858] }),
  cell: comp<Button>('Button', {}, paper({ in: 'list', box: [66, 226, 588, 84] })),
  state: picture('ui/kit/tick_box', { in: 'cell', box: [84, 250, 36, 36] }),
  mark: picture('ui/kit/tick', { in: 'cell', box: [84, 250, 36, 36] }),
  text_name: text('paper', { in: 'cell', box: [140, 236, 490, 36], align: 'left' }),
  frame_msg: picture('ui/kit/tag', { in: 'cell', box: [140, 272, 490, 30] }),
  text_msg: text('soft', { in: 'frame_msg', box: [150, 272, 470, 30], align: 'left' }),
});
