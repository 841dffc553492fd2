// Maxims: each a hanging scroll with its sign; and the five Points with their bars.
import { C, QUALITIES } from '../../../src/rules/colours';
import xinfaconfig from '../../tables/xinfaconfig';
import { maxims, qualityOf, type Saying } from '../../world/maxims';
import { at, box, circle, glow, mix, path, pts, stroke } from '../draw/shape';
import { centred, pictures } from '../family';
import { KIT } from '../interface/kit';
import { below, iconPath, named, numbered } from '../paths';
import { emblem } from '../things/emblems';
import { inColour, plainIcon } from '../things/icon';

const EDGE = { stroke: C.line, 'stroke-width': 2.6, 'stroke-linejoin': 'round' };

function scroll(maxim: Saying): string {
  const { main, lo } = QUALITIES[qualityOf(maxim)];
  // The gold bar is 78 wide and the brown one over it 66, so 6 of gold stays visible at each end
  // as a knob.
  const rod = (y: number) => path(box(-39, y, 78, 7), C.gold, EDGE) + path(box(-33, y, 66, 7), '#7a4a2c', EDGE);
  // Later pieces cover earlier ones. The cloth runs from y -36 to 40, and the rods come last, at
  // -42 to -35 and 38 to 45, so that they hide its upper and lower edges.
  return (
    path('M-18 -40L0 -49L18 -40', 'none', { stroke: C.red, 'stroke-width': 2.4 }) +
    path(box(-32, -36, 64, 76), mix(main, lo, 0.3), EDGE) +
    path(box(-27, -30, 54, 64), C.paperHi) +
    path(stroke(pts('-22,27 -6,24 10,26'), 4, 0.5, 0.1), C.textSoft, { opacity: 0.5 }) +
    at(0, -4, plainIcon(maxim.sign, 46, mix(lo, C.night, 0.35))) +
    path(box(15, 22, 8, 8), C.red) +
    rod(-42) +
    rod(38)
  );
}
/**
 * Number drops leading zeros, so "07" finds the maxim with id 7. The id must exist in maxims: the
 * `!` checks nothing at run time.
 */
const drawnOf = (id: string) => scroll(maxims.find(maxim => maxim.id === Number(id))!);

/** The five Points: Attack, HP, the two Defences, Damage Bonus. */
const POINTS = [
  { sign: 'broadsword', colour: '#e2b565', bar: 'gold' },
  { sign: 'hearts', colour: '#7cc47f', bar: 'hp' },
  { sign: 'scale-mail', colour: '#6fb2d6', bar: 'exp' },
  { sign: 'yin-yang', colour: '#e0664e', bar: 'foe' },
  { sign: 'lantern-flame', colour: '#f0a24a', bar: 'energy' },
];
/**
 * The dark disc of 50 under the coloured one of 46 leaves a rim. The `bar` of the entry is not
 * used here, only by the draws below.
 */
function point({ sign, colour }: (typeof POINTS)[number]) {
  const ground = path(circle(0, 0, 50), C.line) + path(circle(0, 0, 46), mix(colour, C.night, 0.7), { stroke: colour, 'stroke-width': 3 });
  return emblem(ground + glow(0, 0, 40, 40, colour, 0.6) + inColour(sign, mix(colour, '#ffffff', 0.3), 58));
}

/**
 * The last digit less one picks the Point, and [1-5] keeps that index within 0 to 4: xinfa_003
 * gives the bar `exp`, and xinfa_103 the sign of the same entry.
 */
export default pictures({
  draws: [
    [/^icon\/pet\/maxim_(\d+)$/, id => emblem(drawnOf(id))],
    [/^ui\/xinfa\/maxim_(\d+)$/, id => centred('maxims', 240, 290, at(0, 4, drawnOf(id), 2.9))],
    [/^ui\/xinfa\/xinfa_00([1-5])$/, n => KIT[`bar_${POINTS[Number(n) - 1].bar}`]()],
    [/^ui\/xinfa\/xinfa_10([1-5])$/, n => point(POINTS[Number(n) - 1])],
  ],
  paths: [...numbered('ui/xinfa/xinfa_00', 1, 5), ...numbered('ui/xinfa/xinfa_', 101, 105), ...named(xinfaconfig, ['icon'], iconPath, below('ui/xinfa'))],
});
