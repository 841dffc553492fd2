/*
 * Lays out one tier line: a tick box, the stars needed or a text in their place, and the
 * attributes.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { paper, picture, text } from '../../widgets/kit';
import { starRow } from '../pieces/parts';
import type { treasuretier } from './treasuretier';

/**
 * The tick has a node of its own, so hiding it leaves the empty box. Stars and text_whole occupy
 * the same spot.
 */
export default prefab<treasuretier>(
  'prefab/treasure/treasuretier',
  {
    ground: paper({ box: [0, 0, 620, 60] }),
    tick_box: picture('ui/kit/tick_box', { at: [-278, 0] }),
    node_tick: node({ at: [-278, 0], inner: { tick: picture('ui/kit/tick') } }),
    stars: starRow({ box: [56, 18, 124, 24] }, 24),
    text_whole: text('paperSoft', { box: [56, 12, 124, 36], text: 'fullTreasureSet', font: 21 }),
    text_attrs: text('paper', { box: [190, 8, 414, 44], align: 'left', font: 22 }),
  },
  { size: [620, 60] },
);
