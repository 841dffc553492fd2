// The gate of Recruit: gold light behind open doors, in which heroes on offer stand as silhouettes.
import { C } from '../../../src/rules/colours';
import { at, glow, linear, mix, path } from '../draw/shape';
import { rays } from '../effects/strokes';
import { centred, pictures } from '../family';
import { roof } from '../land/buildings';
import { lantern } from '../land/landmarks';
import { numbered, spinePath } from '../paths';

const RED = '#8f3026';
const STONE = '#7f9c92';
const SIZE = { w: 680, h: 620 };
/**
 * Made once and shared. The gate has to include its def, or the fill that refers to the url finds
 * nothing.
 */
const GOLD_LIGHT = linear([
  [0, '#ffe9b0'],
  [0.55, '#ffc668'],
  [1, '#f0a24a'],
]);
const edge = (width: number) => ({ stroke: C.line, 'stroke-width': width, 'stroke-linejoin': 'round' });

/** One half of the door with its nails; s: -1 left, 1 right. */
function door(s: number): string {
  // Multiplying x and the width by s mirrors the nails with the door. The outer row sits 28
  // further out and 8 lower, to go with the slanting door.
  const nails = [-300, -230, -160, -90].flatMap(y => [0, 1].map(i => path(`M${s * (214 + i * 28)} ${y + i * 8}h${s * 9}v9h${-s * 9}Z`, C.gold)));
  return path(`M${s * 196} -376L${s * 264} -350V22L${s * 196} 0Z`, RED, edge(6)) + nails.join('');
}
/**
 * The post is 30 wide around the hinge line at 196. Its dark strip is not multiplied by s, so it
 * is on the left side of both posts.
 */
const post = (s: number) => path(`M${s * 196 - 15} 4V-390h30V4Z`, RED, edge(5)) + path(`M${s * 196 - 12} 0V-388h8V0Z`, mix(RED, '#12283f', 0.4));

/** The gate, with the middle of its sill at (0, 0). */
const gate = () =>
  path('M-210 4L-256 36H256L210 4Z', STONE, edge(5)) +
  path('M-260 36H260V56H-260Z', '#4f7070', edge(5)) +
  glow(0, -190, 330, 300, '#ffcf78', 0.7) +
  GOLD_LIGHT.def +
  path('M-196 0V-380H196V0Z', GOLD_LIGHT.url, edge(6)) +
  rays(0, -170, 190, '#fff6d8', 16, 0.8) +
  [-1, 1].map(s => post(s) + door(s)).join('') +
  path('M-250 -396h500v34h-500Z', '#5f1c20', edge(5)) +
  path('M-250 -392h500v6h-500Z', C.gold, { opacity: 0.8 }) +
  at(0, -400, roof(640, 0, 104)) +
  lantern(-164, -322, 30, { cord: 60 }) +
  lantern(164, -322, 30, { cord: 60 });

/**
 * The gate is drawn upwards from its sill, so it is moved down by 240. In a picture 620 high and
 * centred, the lowest step then ends at 296, just inside the edge at 310.
 */
export default pictures({
  draws: [[/^ui\/summon\/gate$/, () => centred('summon', SIZE.w, SIZE.h, at(0, 240, gate()))]],
  paths: [spinePath('chouka001'), ...numbered('chouka002_0', 1, 8).map(spinePath), ...numbered('jian_0', 1, 8).map(spinePath)],
});
