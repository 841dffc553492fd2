/*
 * Lays out the puzzle's page: the stacked strips with their frame in node_card, the figure with
 * its rays in node_show, and the rules and buttons below. node_show starts inactive, and the
 * page's code swaps it with node_card once the puzzle is solved.
 */
import { prefab } from '../../engine/layout';
import { node, spine, use } from '../../engine/specs';
import type { drawbutton } from '../../recruit/summon/drawbutton';
import { PUZZLE_STRIPS } from '../../rules/fair';
import { button, frame, numbered, text } from '../../widgets/kit';
import { fairParts } from '../fair/parts';
import { STRIP } from './reel';
import type { rotatingcardcell } from './rotatingcardcell';
import type { rotatingcardtip } from './rotatingcardtip';

/**
 * Top of the first strip. The frame starts 6 above it and is 12 larger both ways, so it must move
 * along with the strips.
 */
const TOP = 290;
const strip = (i: number) =>
  use<rotatingcardcell>('prefab/activity/rotatingcardcell', { in: 'node_card', box: [50, TOP + STRIP.height * i, 628, STRIP.height] });

/**
 * The two buttons overlap and end at the same height (1070 + 136 = 1118 + 88 = 1206); showGame
 * never activates both.
 */
export default prefab<rotatingcardtip>(
  'prefab/activity/rotatingcardtip',
  fairParts('ui/fair/ground_faces', {
    node_card: node({ box: [0, 0, 720, 1280] }),
    strip: numbered(PUZZLE_STRIPS, strip),
    edge: frame({ in: 'node_card', box: [44, TOP - 6, STRIP.width + 12, PUZZLE_STRIPS * STRIP.height + 12] }),
    node_show: node({
      box: [360, 860, 0, 0],
      active: false,
      inner: { rays: spine('spine/ui_backlight/ui_backlight', { animation: 'wait', at: [0, 220], scale: 2.6 }) },
    }),
    node_pet: node({ in: 'node_show' }),
    text_desc: text('tiny', { box: [70, 930, 580, 110], wrap: 'fit', font: 23, text: 'sixPiecesRules' }),
    btn_turn: use<drawbutton>('prefab/summon/drawten', { name: 'drawbutton', box: [200, 1070, 320, 136] }),
    btn_exchange: button('primary', { box: [200, 1118, 320, 88], text: 'claim' }),
  }),
);
