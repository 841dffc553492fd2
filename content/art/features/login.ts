// The landing at dusk behind the login screens, and the small signs on them.
import { C } from '../../../src/rules/colours';
import { at, circle, clip, glow, linear, notched, path, pts, stroke } from '../draw/shape';
import { pictures, piece } from '../family';
import { boat, hall, lantern, pagoda } from '../land/landmarks';
import { cuts, pine } from '../land/plants';
import { birds, HOUR, mist, moon, motes, painting, scene, wash } from '../land/scenery';
import { plainIcon } from '../things/icon';
import type { Picture } from '../types';

/**
 * Paints the landing behind the login screens and the small signs used on them. The landing is
 * built from back to front: scene gives the far land, then come mist, boat, cliff and pine, two
 * dark washes, and the lights last. The signs are made with piece, so their coordinates start at
 * the top left corner and not in the middle. The patterns at the end send a path to the landing,
 * to one of the two lantern pictures or to an entry of PICTURES.
 */
const [W, H] = [720, 1280];

/** Small lights that somebody has set on the water; each draws a trail towards the viewer. */
const riverLamps = () =>
  pts('468,930,5 520,955,6 668,940,5 566,1010,9 690,1012,8 640,1068,12')
    .map(([x, y, s]) => {
      // Three strokes below the lamp, each narrower than the one before. For a lamp of size 12
      // they lie 18, 36 and 54 lower and reach 14.4, 10.8 and 7.2 to the left, a little more to
      // the right.
      const trail = [1, 2, 3].map(i =>
        stroke(
          [
            [x - s * (1.5 - i * 0.3), y + i * s * 1.5],
            [x, y + i * s * 1.5 - 1],
            [x + s * (1.6 - i * 0.3), y + i * s * 1.5],
          ],
          s * 0.5,
          0,
          0,
          0.5,
        ),
      );
      // Glow and trail go under the lamp; the bright window lies on the orange shade, and the dark
      // stroke at the foot covers the lower edge of both.
      return (
        glow(x, y, s * 5, s * 3.4, '#ffb84e', 0.8) +
        path(trail.join(''), '#ffd68a', { opacity: 0.55 }) +
        path(`M${x - s} ${y}L${x - s * 0.72} ${y - s * 1.7}H${x + s * 0.72}L${x + s} ${y}Z`, '#f0703c') +
        path(`M${x - s * 0.5} ${y - s * 0.2}L${x - s * 0.36} ${y - s * 1.4}H${x + s * 0.36}L${x + s * 0.5} ${y - s * 0.2}Z`, '#fff0b4') +
        path(
          stroke(
            [
              [x - s * 1.5, y],
              [x, y + s * 0.5],
              [x + s * 1.5, y],
            ],
            s * 0.5,
            0.2,
            0.2,
          ),
          '#5a2f2a',
        )
      );
    })
    .join('');
/** A cliff above the river where somebody waits; mountains, pagoda and hall in the mist. */
function landing(): Picture {
  const dusk = HOUR.dusk;
  const back = scene({
    w: W,
    h: H,
    hour: 'dusk',
    seed: 21,
    horizon: 0.66,
    layers: [
      { depth: 0.06, height: 480, count: 4, kind: 'pillar' },
      { depth: 0.24, height: 400, count: 4, gap: 0.5, at: 0.42 },
      { depth: 0.5, height: 250, count: 4, gap: 0.6, at: 0.4 },
      { depth: 0.78, height: 150, count: 5, gap: 0.5, at: 0.45 },
    ],
    marks: [
      [0, h => moon(318, 668, 176, h)],
      [1, h => pagoda(596, 770, 62, h, 6)],
      [2, h => hall(470, 828, 120, h)],
    ],
  });
  // The outline runs past the picture on the left and down to 1450, below its height of 1280, so
  // no edge of the rock shows there.
  const cliff =
    'M-10 1450V905C40 880 90 896 140 890C200 884 236 902 300 900C352 898 392 912 428 936C452 952 440 972 408 984C380 996 392 1030 352 1052C318 1070 330 1110 280 1140C240 1170 250 1230 210 1290C186 1336 204 1390 170 1450Z';
  // The upper edge repeats the cliff's from (-10, 905) to (428, 936) point by point; change the
  // two together, or bare rock will show above the grass.
  const grass = 'M-10 905C40 880 90 896 140 890C200 884 236 902 300 900C352 898 392 912 428 936L400 946C352 924 300 916 240 920C160 914 60 916 -10 930Z';
  const rock = linear([
    [0, '#24505a'],
    [0.35, '#14323c'],
    [1, '#0a1c24'],
  ]);
  // Darkens the sky from 0.7 at the very top to nothing at 300.
  const top = wash(0, 300, [
    [0, '#07151b', 0.7],
    [1, '#07151b', 0],
  ]);
  // From 930 down the picture darkens to 0.95 at the foot, which takes in most of the cliff.
  const foot = wash(930, H, [
    [0, '#07151b', 0],
    [0.5, '#07151b', 0.55],
    [1, '#07151b', 0.95],
  ]);
  // The river lamps and motes follow the washes, since the lamps lie between 930 and 1068 and
  // would be dimmed by the lower one. rock.def has to be part of the text because the cliff's fill
  // refers to it, and the clip keeps grass and cuts from spilling over the cliff.
  const inner =
    back +
    birds(520, 470, 12, '#23424a', 4) +
    mist(360, 905, 520, 90, dusk, 0.9) +
    boat(600, 968, 54, dusk) +
    rock.def +
    path(cliff, rock.url) +
    clip(cliff, path(grass, '#8fae92', { opacity: 0.8 }) + cuts(-6, 934, 440, 190, dusk, 17)) +
    pine(-4, 916, 290, dusk, 4) +
    top +
    foot +
    riverLamps() +
    motes(W, 1100, 34, '#ffd98a', 5, 3, 620);
  // The name is fixed although several paths lead here, so these paths share one painting and not
  // a copy each.
  return painting('ui/loginbg/startup_005', inner, 1.5);
}

/**
 * Unlike the centred pieces of the other features, these have (0, 0) at the top left corner, so a
 * glow for a canvas of 120 sits at (60, 60).
 */
const small = (w: number, h: number, inner: string): Picture => piece('login', w, h, inner);
/** The lamp beside a server's name. */
const lamp = (colour: string) => small(26, 26, glow(13, 13, 13, 13, colour, 0.7) + path(circle(13, 13, 8), C.line) + path(circle(13, 13, 6.5), colour));
/**
 * The icon takes 86% of the canvas, about 22 of 26 or 55 of 64, and the rest is left as a margin
 * around it.
 */
const sign = (name: string, size: number, colour: string) => small(size, size, at(size / 2, size / 2, plainIcon(name, size * 0.86, colour)));

/** The plate behind the game's name: a wash of ink, and the seal of the sect. */
const nameplate = () =>
  small(
    700,
    320,
    path(stroke(pts('20,150 180,90 350,150 520,110 690,170'), 190, 0.2, 0, 0.5), C.night, { opacity: 0.2 }) +
      path(stroke(pts('60,210 230,190 420,220 640,200'), 90, 0.1, 0, 0.4), C.night, { opacity: 0.2 }) +
      path(notched(624, 256, 46, 62, 6), C.red, { stroke: C.line, 'stroke-width': 3 }) +
      path(notched(629, 261, 36, 52, 5), 'none', { stroke: '#ffd9c0', 'stroke-width': 1.8 }) +
      at(647, 287, plainIcon('lantern-flame', 32, '#fff0dc')),
  );

/** The sign of the game under its second title: three lanterns on a beam. */
const secondLogo = () =>
  small(
    600,
    300,
    lantern(150, 110, 80, { cord: 64, shine: 1.1 }) +
      lantern(450, 110, 80, { cord: 64, shine: 1.1 }) +
      lantern(300, 90, 130, { cord: 40, shine: 1.1 }) +
      path(stroke(pts('50,34 170,50 300,54 430,50 550,34'), 22, 0.3, 0.3, 0.5), '#5a2f2a', { stroke: C.line, 'stroke-width': 3 }),
  );

/**
 * Keys are the words after ui/login/ in a path. The four state lamps differ in colour alone, so a
 * new state needs one more line here.
 */
const PICTURES: Readonly<Record<string, () => Picture>> = {
  nameplate,
  lantern: () => small(180, 190, lantern(90, 70, 44, { cord: 70 })),
  glow: () => small(120, 120, glow(60, 60, 60, 60, '#ffb35a', 0.8)),
  shadow: () => small(140, 34, path(stroke(pts('8,18 46,14 92,18 134,14'), 24, 0.2, 0, 0.45), '#0c2029', { opacity: 0.55 })),
  state_down: () => lamp('#7f8c8a'),
  state_normal: () => lamp('#8fe08a'),
  state_hot: () => lamp('#f0a24a'),
  state_full: () => lamp('#e0503c'),
  arrow: () =>
    small(32, 32, path('M7 11L16 21L25 11', 'none', { stroke: C.goldHi, 'stroke-width': 4.5, 'stroke-linecap': 'round', 'stroke-linejoin': 'round' })),
  new: () => small(66, 34, path(notched(1, 1, 64, 32, 7), C.red) + path(notched(4, 4, 58, 26, 5), 'none', { stroke: '#ffe3c0', 'stroke-width': 1.4 })),
  power: () => sign('crossed-swords', 26, C.textSoft),
  news: () => sign('scroll-unfurled', 64, C.goldHi),
  age: () => sign('lantern-flame', 64, C.goldHi),
  dice: () => sign('rolling-dices', 40, C.goldHi),
};

/**
 * Whatever word follows loginbg/ gives the same landing. Under ui/login/ the word has to be a key
 * of PICTURES, or the result is undefined.
 */
export default pictures({
  draws: [
    [/^ui\/(?:loginbg\/\w+|startup\/startup_201|scene\/login)$/, landing],
    [/^ui\/startup\/startup_015$/, secondLogo],
    [/^ui\/startup\/startup_lantern$/, () => small(60, 80, lantern(30, 22, 34, { cord: 16, shine: 0.85 }))],
    [/^ui\/login\/(\w+)$/, name => PICTURES[name]?.()],
  ],
});
