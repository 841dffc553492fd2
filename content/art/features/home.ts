// What stands on every main screen: the bar of the five hubs, the seal that starts a journey.
import { C } from '../../../src/rules/colours';
import { line } from '../draw/pen';
import { at, circle, clip, el, linear, notched, path, radial, stroke } from '../draw/shape';
import { centred, pictures, piece } from '../family';
import { lantern } from '../land/landmarks';
import { numbered } from '../paths';
import { plainIcon } from '../things/icon';

/**
 * Draws the bar of hubs with its signs and highlight, and the journey seal, chapter strip, lantern
 * and arrow that go with it. The bar and the strip are made with piece and count from the top left
 * corner; the others are made with centred and are drawn around (0, 0). The hub signs are pictures
 * of their own and are not part of the bar.
 */
const BAR = { w: 720, h: 112 };

function hubBar(): string {
  const ground = linear([
    [0, '#1f3f47'],
    [0.2, '#142d35'],
    [1, '#0a181e'],
  ]);
  // Four lines part the bar into five fields of 144, at 144, 288, 432 and 576.
  const between = [1, 2, 3, 4].map(i => `M${(BAR.w * i) / 5} 26V92`).join('');
  return (
    ground.def +
    el('rect', { width: BAR.w, height: BAR.h, fill: ground.url }) +
    line(`M0 0H${BAR.w}`, C.line, 6) +
    line(`M0 4H${BAR.w}`, C.gold, 2.4) +
    line(`M0 10H${BAR.w}`, C.gold, 1, 0.3) +
    line(between, C.gold, 1, 0.25)
  );
}

/** The highlight on the current hub, with a tip that points at it. */
function chosenHub(): string {
  // The light fades to nothing at the rim of its ellipse, so the highlight has no hard edge on the
  // bar.
  const light = radial([
    [0, '#ffc768', 0.6],
    [1, '#ffc768', 0],
  ]);
  return light.def + el('ellipse', { cx: 0, cy: -4, rx: 84, ry: 56, fill: light.url }) + path('M-16 -56L0 -44L16 -56Z', C.goldHi);
}

/**
 * The dark disc is 4 larger and 4 lower than the red one: it shows by 8 at the bottom and not at
 * all at the top, which gives the seal its thickness. The clip holds the hills and the cloud
 * inside the red disc.
 */
function journey(): string {
  return (
    path(circle(0, 4, 66), C.line) +
    path(circle(0, 0, 62), '#c9452f') +
    clip(
      circle(0, 0, 62),
      path('M-72 2C-32 -38 28 42 68 -8V72H-72Z', '#7c2424', { opacity: 0.7 }) +
        path(
          stroke(
            [
              [-48, -32],
              [-2, -54],
              [48, -38],
            ],
            14,
            0.1,
            0,
          ),
          '#ffb48a',
          { opacity: 0.7 },
        ),
    ) +
    path(circle(0, 0, 58), 'none', { stroke: '#ffd9a0', 'stroke-width': 2.4 }) +
    at(0, -18, plainIcon('crossed-swords', 56, '#fff1cf', '#5f1a1c'))
  );
}

/** The red strip on which a chapter has its number. */
const chapter = () =>
  path(notched(2, 1, 54, 172, 6), '#b93a2a', { stroke: C.line, 'stroke-width': 2 }) +
  path(notched(6, 5, 46, 164, 5), 'none', { stroke: '#ffe3c0', 'stroke-width': 1.6 });

/** The outlines of the five hubs of the bottom bar. Each is drawn plain and selected. */
const HUBS = ['temple-gate', 'meditation', 'lantern-flame', 'ninja-heroic-stance', 'mountains'];
/**
 * Both states share a canvas of 72, so the sign grows from 52 to 62 about the same middle when it
 * is chosen.
 */
const hub = (n: number, chosen: boolean) => centred('signs', 72, 72, plainIcon(HUBS[n], chosen ? 62 : 52, chosen ? '#ffdf98' : '#9fb9ae', C.line, 46));

/**
 * In the common2 paths the first digit is the state and the last one the hub, counted from 1:
 * common2_103 gives hub(2, true), the chosen lantern-flame.
 */
export default pictures({
  draws: [
    [/^ui\/home\/hubbar$/, () => piece('home', BAR.w, BAR.h, hubBar(), { border: [0, BAR.h - 6, 0, 4] })],
    [/^ui\/home\/hubchosen$/, () => centred('home', 170, 112, chosenHub())],
    [/^ui\/home\/lantern$/, () => centred('home', 80, 90, lantern(0, -20, 46, { cord: 30, shine: 0.85 }))],
    [
      /^ui\/main\/here$/,
      () =>
        centred(
          'home',
          60,
          64,
          path('M-11 -24H11V-2H25L0 24L-25 -2H-11Z', C.goldHi, { stroke: C.line, 'stroke-width': 7, 'stroke-linejoin': 'round', 'paint-order': 'stroke' }),
        ),
    ],
    [/^ui\/home\/chapter$/, () => piece('home', 58, 176, chapter())],
    [/^ui\/home\/journey$/, () => centred('home', 136, 140, journey())],
    [/^ui\/(?:common2|changeImg)\/common2_([01])0([1-5])$/, (chosen, n) => hub(Number(n) - 1, chosen === '1')],
  ],
  paths: [...numbered('ui/common2/common2_00', 1, 5), ...numbered('ui/common2/common2_10', 1, 5)],
});
