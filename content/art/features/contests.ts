// The doors of the three contests.
import { SYS_VIEW_ENUM as S } from '../../../src/rules/systems';
import { at, glow } from '../draw/shape';
import { pictures } from '../family';
import { hero } from '../figures/hero';
import { personOf } from '../figures/people';
import { building } from '../land/buildings';
import { paintedCard } from '../land/cards';
import { lantern } from '../land/landmarks';
import type { Place } from '../land/scenery';

/**
 * Paints one door for each of three systems, as a landscape with a building and heroes before it.
 * DOORS is keyed by system number and holds functions, so a scene is built only when its door is
 * drawn. A path such as door_N leads to door, which calls the entry and passes its two halves, the
 * place and the front, to paintedCard. The paths come from the same keys, so a new entry is enough
 * to add a door.
 */
const [W, H] = [692, 368];
/**
 * The ground line on which the heroes stand, 328. The buildings are set 8 or 14 higher, so that
 * they seem to stand further back.
 */
const FEET = H - 40;

/**
 * The shadow comes first, so that the figure covers it, and shrinks with the same size. The id
 * must belong to a known person, as the result is used unchecked.
 */
const man = (id: number, x: number, size: number, flip = false) =>
  glow(x, FEET, 60 * size, 14 * size, '#0b1a22', 0.6) + at(x, FEET, hero(personOf(String(id))!.look, 'wait', { line: 5, flip }), size);

const DOORS: Readonly<Record<number, () => [Place, front: string]>> = {
  [S.ARENA_BASE]: () => [
    { hour: 'dusk', seed: 4, ground: 'earth', sun: [0.74, 0.3, 34], layers: [{ depth: 0.2, height: 150, count: 5, step: 5 }] },
    at(450, FEET - 8, building('ring', 1.3)) + man(10012, 340, 0.8) + man(10017, 556, 0.82, true),
  ],
  [S.ARENA_BREAK]: () => [
    {
      hour: 'ember',
      seed: 23,
      ground: 'sand',
      layers: [
        { depth: 0.2, height: 170, count: 4, kind: 'pillar', step: 5 },
        { depth: 0.5, height: 80, count: 5, step: 5 },
      ],
    },
    at(590, FEET - 8, building('watch', 1.1)) + man(10022, 450, 0.95),
  ],
  // What comes later in the text lies on top: the lanterns, then the gate, then the heroes. The
  // one in the middle is last and stands before the other two.
  [S.ARENA_ONLINE]: () => [
    { hour: 'night', seed: 31, ground: 'stone', sun: [0.6, 0.26, 30], layers: [{ depth: 0.2, height: 140, count: 5, kind: 'hill', step: 5 }] },
    [350, 450, 560, 650].map((x, i) => lantern(x, 16 + (i % 2) * 22, 26, { cord: 40 })).join('') +
      at(490, FEET - 14, building('gate', 1.3)) +
      man(10031, 390, 0.72) +
      man(10040, 570, 0.74, true) +
      man(10035, 480, 0.8),
  ],
};

/**
 * The place is spread after the horizon, so an entry of DOORS may set its own. None does now, and
 * all use 0.76.
 */
function door(sysID: number) {
  const [place, front] = DOORS[sysID]();
  return paintedCard('contests', W, H, { horizon: 0.76, ...place }, front);
}

export default pictures({
  draws: [[/^ui\/contest\/door_(\d+)$/, sysID => door(Number(sysID))]],
  paths: Object.keys(DOORS).map(sysID => `ui/contest/door_${sysID}`),
});
