// The Daily Drills: a card for each, and a mountain for each tier.
import { C, QUALITIES } from '../../../src/rules/colours';
import { at, circle, mix, path } from '../draw/shape';
import { centred, pictures } from '../family';
import { building } from '../land/buildings';
import { paintedCard } from '../land/cards';
import { boat, lantern, waterfall } from '../land/landmarks';
import { rooted } from '../land/places';
import { HOUR, type Place } from '../land/scenery';
import { numbered } from '../paths';
import { stars } from '../things/emblems';
import { plainIcon } from '../things/icon';

/** The mountain of tier n. Higher tiers take the colours of higher qualities. */
const difficulty = (n: number) => {
  const { main, hi } = QUALITIES[Math.min(7, Math.ceil(n * 0.7))];
  const ground = path(circle(0, 0, 44), C.line) + path(circle(0, 0, 41), mix(main, C.night, 0.3));
  return centred('marks', 96, 96, ground + plainIcon('mountains', 58, hi, C.line) + stars(1 + ((n - 1) % 5), 36));
};

/** The scenes of the four drills' cards: the ferry, the hill, the falls and the night market. */
const CARDS: readonly (readonly [Place, front: () => string])[] = [
  [{ hour: 'dusk', ground: 'water', sun: [0.56, 0.26, 30] }, () => boat(380, 186, 40, HOUR.dusk) + boat(620, 180, 28, HOUR.dusk)],
  [{ hour: 'snow', ground: 'snow' }, () => at(380, 196, building('forge', 0.62)) + rooted(660, 200, 110, HOUR.snow, 4, true)],
  [{ hour: 'jade', ground: 'water' }, () => waterfall(392, -10, 40, 200, HOUR.jade) + rooted(650, 200, 100, HOUR.jade, 6, true)],
  [{ hour: 'night', ground: 'stone' }, () => at(380, 196, building('stall', 0.62)) + lantern(420, 30, 24, { cord: 40 }) + lantern(560, 40, 24, { cord: 50 })],
];
const card = (n: number) => paintedCard('drills', 692, 284, { seed: 11 * n, horizon: 0.58, ...CARDS[n - 1][0] }, CARDS[n - 1][1]());

export default pictures({
  draws: [
    [/^ui\/dailycopy\/dailycopy_0(\d\d)$/, n => difficulty(Number(n) - 19)],
    [/^ui\/dailycopy\/card_([1-4])$/, n => card(Number(n))],
  ],
  paths: [...numbered('ui/dailycopy/dailycopy_0', 20, 29), ...numbered('ui/dailycopy/card_', 1, 4)],
});
