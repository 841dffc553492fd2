/*
 * Lays out the merging page: the result on top, three places below it, then the grid of stones and
 * the two buttons. The names inside a place are the ones that showStone looks up.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { button, mark, numbered, plate, text, well } from '../../../widgets/kit';
import { icon, nothing } from '../../../widgets/pieces';
import { thingGrid } from '../../pieces/parts';
import type { layer_compose_stone } from './layer_compose_stone';

/** A tile with its middle at x, y, and the stone's name and attributes below it. */
const place = (x: number, y: number) =>
  node({
    box: [x - 56, y - 56, 112, 112],
    inner: {
      icon: icon({ size: [104, 104] }),
      text_name: text('name', { at: [0, -72], size: [200, 32], font: 22 }),
      text_attr: text('gain', { at: [0, -114], size: [200, 52], font: 20, lineHeight: 24, wrap: 'fit' }),
    },
  });

export default prefab<layer_compose_stone>(
  'prefab/compose/layer_compose_stone',
  {
    ring: mark('ring', { box: [240, 100, 240, 240] }),
    glow: mark('glow', { box: [230, 90, 260, 260] }),
    shelf: plate({ box: [40, 376, 640, 222] }),
    slot: numbered(3, i => place(150 + 210 * i, 446)),
    node_result: place(360, 220),
    text_tip: text('soft', { box: [40, 684, 640, 36], text: 'aboutMergingStones' }),
    well: well({ box: [30, 726, 660, 414], hills: true }),
    grid: thingGrid({ box: [40, 734, 640, 398] }),
    node_none: nothing('noStonesToMerge', { box: [110, 800, 500, 240] }),
    btn_onekey: button('secondary', { box: [60, 1158, 270, 88], text: 'mergeAllStones' }),
    btn_compose: button('primary', { box: [368, 1158, 292, 88], text: 'mergeChosenStones' }),
  },
  { seam: 900 },
);
