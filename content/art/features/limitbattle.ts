// The Timed Raid: a robbers' fort in the light of its fires.
import { at, glow } from '../draw/shape';
import { pictures } from '../family';
import { building } from '../land/buildings';
import { rocks } from '../land/plants';
import { type Hour, motes, painting, scene } from '../land/scenery';

/**
 * Paints the one background of the Timed Raid: scene lays out the ember land and calls fort for
 * what stands in front.
 */
const FIRE = '#ff9a4a';

/**
 * The glow comes first and lights the gate and towers from behind; the rocks cover their feet, and
 * the sparks, in the same colour as the glow, fly over everything.
 */
const fort = (H: Hour) =>
  glow(360, 600, 420, 260, FIRE, 0.55) +
  at(360, 690, building('gate', 1.7)) +
  at(90, 730, building('watch', 1.2)) +
  at(630, 730, building('watch', 1.2)) +
  rocks(40, 1010, 130, H, 2) +
  rocks(690, 980, 110, H, 7) +
  motes(720, 1000, 60, FIRE, 8, 4, 260);

const layers = [
  { depth: 0.16, height: 380, count: 4, kind: 'pillar' as const },
  { depth: 0.5, height: 190, count: 5 },
];

export default pictures({
  draws: [
    [
      /^ui\/limitbattle\/siege$/,
      () => painting('ui/limitbattle/siege', scene({ hour: 'ember', seed: 6, horizon: 0.53, ground: 'earth', layers, marks: [['front', fort]] })),
    ],
  ],
});
