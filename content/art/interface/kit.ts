// The interface: pieces that stretch between their borders, and small signs. src/widgets/kit.ts puts them into layouts.
import { C, CAMPS, type Camp, type Tone } from '../../../src/rules/colours';
import { at, circle, clip, curve, el, glow, group, linear, mix, notched, type Paint, path, pts, stroke, svg } from '../draw/shape';
import { rays, splash } from '../effects/strokes';
import { pagoda } from '../land/landmarks';
import { HOUR } from '../land/scenery';
import { emblem, plainIcon } from '../things/icon';
import type { Picture } from '../types';

/**
 * One paint serves several pieces. A piece that uses its url must also put its def into the same
 * svg, once, or the line has no colour to refer to.
 */
const GOLD_LINE = linear(
  [
    [0, C.goldHi],
    [0.35, C.gold],
    [0.7, C.goldLo],
    [1, C.gold],
  ],
  'd',
);
const LACQUER = linear([
  [0, '#21434a'],
  [0.3, '#17313a'],
  [1, '#0e2028'],
]);
const ROUND = linear([
  [0, '#2b5058'],
  [1, '#10242b'],
]);

/**
 * Widths of the four margins that keep their size; what lies between them stretches. Anything with
 * a shape of its own, such as a corner or a tail, has to fit inside a margin.
 */
type Border = readonly [left: number, top: number, right: number, bottom: number];
/**
 * A single number stands for four equal margins: 60 on the panel of 180 leaves a middle of 60 to
 * stretch. Without a border the key is left out altogether, which suits pieces of a fixed shape
 * such as discs and ticks.
 */
const piece = (w: number, h: number, inner: string, border?: number | Border): Picture => ({
  svg: svg(w, h, inner),
  size: [w, h],
  group: 'kit',
  ...(border !== undefined && { border: typeof border === 'number' ? ([border, border, border, border] as const) : border }),
});
/**
 * A stroke lies half inside and half outside its line, so shapes are set in from the box by about
 * half the width: the panel's dark line is 4 wide and starts at 2.
 */
const outlined = (d: string, stroke: string, width: number, opacity?: number) =>
  path(d, 'none', { stroke, 'stroke-width': width, 'stroke-linejoin': 'round', opacity });

// ---- grounds ----

const curl = (x: number, y: number, sx: number, sy: number) =>
  at(
    x,
    y,
    path('M0 30V14C0 4 4 0 14 0H30M7 24V16C7 10 10 7 16 7H20C20 12 17 14 13 14', 'none', {
      stroke: GOLD_LINE.url,
      'stroke-width': 2.2,
      'stroke-linecap': 'round',
    }),
    [sx, sy],
  );
/**
 * The curls start 17 inside the frame and are 30 long, so they end near 49 and stay within the
 * border of 60, where they keep their shape.
 */
function panel(curls: '' | 'top' | 'all' = ''): Picture {
  const [w, h, c] = [180, 180, 18];
  // The height leaves room for the shadow: the face ends at 2 + 171 = 173, and its shadow, 5
  // lower, at 178 of 180.
  const [x, y, W, H] = [2, 2, w - 4, h - 9];
  const d = notched(x, y, W, H, c);
  // One drawing serves the four corners: a factor of -1 mirrors it across or upside down. With no
  // curls asked for, the first part is the empty string and adds nothing.
  const signs =
    (curls && curl(x + 17, y + 17, 1, 1) + curl(x + W - 17, y + 17, -1, 1)) +
    (curls === 'all' ? curl(x + 17, y + H - 17, 1, -1) + curl(x + W - 17, y + H - 17, -1, -1) : '');
  // Paints come first, then shadow, ground, sheen and lines from the outside in. The wide dark
  // line goes before the gold ones, which would otherwise vanish under it.
  return piece(
    w,
    h,
    GOLD_LINE.def +
      LACQUER.def +
      path(notched(x, y + 5, W, H, c), '#000000', { opacity: 0.35 }) +
      path(d, LACQUER.url) +
      clip(d, path(`M0 0H${w}V58C${w * 0.6} 34 ${w * 0.3} 62 0 46Z`, '#ffffff', { opacity: 0.035 })) +
      outlined(d, C.line, 4) +
      outlined(notched(x + 2.5, y + 2.5, W - 5, H - 5, c), GOLD_LINE.url, 2) +
      outlined(notched(x + 8, y + 8, W - 16, H - 16, c), C.gold, 1, 0.35) +
      signs,
    60,
  );
}
/**
 * The hilly sheet is 200 high instead of 80 and keeps its lowest 120 fixed. The highest control
 * point of the hills is at 197 - 110 = 87, below the line at 80 where that margin begins, so the
 * hills keep their height and only the bare paper above them grows.
 */
function paper(kind: '' | 'hill' | 'gold' = ''): Picture {
  const [w, h] = [160, kind === 'hill' ? 200 : 80];
  const c = 10;
  const sheet =
    kind === 'gold'
      ? linear([
          [0, '#fff0c0'],
          [1, '#efcf86'],
        ])
      : linear([
          [0, C.paperHi],
          [1, C.paper],
        ]);
  // The sheet ends at 3 above the foot of the box, which leaves room for the shadow drawn 2 lower.
  const d = notched(1, 1, w - 2, h - 4, c);
  const y = h - 3;
  const hill = `M0 ${y}V${y - 30}C24 ${y - 90} 35 ${y - 20} 60 ${y - 26}C88 ${y - 34} 99 ${y - 110} 122 ${y - 66}C138 ${y - 36} 147 ${y - 60} ${w} ${y - 40}V${y}Z`;
  return piece(
    w,
    h,
    sheet.def +
      path(notched(1, 3, w - 2, h - 4, c), '#000000', { opacity: 0.4 }) +
      path(d, sheet.url) +
      (kind === 'hill' ? clip(d, path(hill, '#7c9a92', { opacity: 0.2 })) : '') +
      outlined(d, kind === 'gold' ? '#a8742c' : '#8a7346', 2) +
      outlined(notched(6, 6, w - 12, h - 14, c), '#b89c63', 1, 0.6),
    kind === 'hill' ? [20, 20, 20, 120] : 20,
  );
}
/**
 * Ground and rim have separate opacities, so a translucent well can still have a clear edge. The
 * shape is set in by 1, which holds a rim up to 2 wide.
 */
const framed = (w: number, h: number, c: number, fill: string, alpha: number, rim: number, rimAlpha: number) => {
  const d = notched(1, 1, w - 2, h - 2, c);
  return path(d, fill, { opacity: alpha }) + outlined(d, C.gold, rim, rimAlpha);
};
const SUNKEN = '#081419';
/**
 * Gives markup, not a picture, so that hills can put its night inside and choose its own border.
 * What is inside is drawn over the rim, hence the tighter clip: the rim reaches to about 1.6 and
 * the clip starts at 2.
 */
const well = (w = 48, h = 48, inside = '') => framed(w, h, 8, SUNKEN, 0.62, 1.2, 0.4) + (inside && clip(notched(2, 2, w - 4, h - 4, 8), inside));
/** A well with hills at night at its foot, for fields that are long and seldom full. */
function hills(): Picture {
  const [w, h] = [640, 330];
  // The points must run from x = 0 to the full width, because the shape is closed straight down
  // from the last one and back along the foot to the left side. The colour thins out to 12 percent
  // of its opacity at the bottom, which makes the ridges look as if they stood in haze.
  const ridge = (points: string, colour: string, alpha: number) => {
    const top = pts(points);
    const fade = linear([
      [0, colour, alpha],
      [1, colour, alpha * 0.12],
    ]);
    return fade.def + path(`${curve(top, false)}V${h}H0Z`, fade.url);
  };
  // lists fill from the left, so the moon and the tower stand at the right
  const night =
    glow(450, 156, 330, 108, C.mist, 0.36) +
    glow(440, 118, 72, 72, C.goldHi, 0.18) +
    path(circle(440, 118, 25), C.goldHi, { opacity: 0.34 }) +
    path(stroke(pts('354,130 424,124 514,131'), 7, 0, 0) + stroke(pts('384,146 454,141 564,147'), 5, 0, 0), SUNKEN, { opacity: 0.6 }) +
    ridge('0,214 70,176 128,120 176,172 240,206 316,178 372,212 452,222 540,184 590,150 640,190', C.mist, 0.34) +
    group(pagoda(574, 236, 34, HOUR.night, 4), { opacity: 0.75 }) +
    ridge('0,236 90,224 170,250 270,236 350,254 430,244 520,258 590,232 640,240', C.teal, 0.8) +
    ridge('0,296 110,270 230,290 340,300 470,276 560,292 640,280', SUNKEN, 0.9);
  // The margins of 16 and 306 leave just 8 of the 330 to stretch in height, all of it above the
  // moon, so a taller field gains empty sky while moon, tower and ridges keep their height. Group
  // and scale come after the spread because they replace or add to what piece sets.
  return { ...piece(w, h, well(w, h, night), [20, 16, 20, 306]), group: 'hills', scale: 1.25 };
}
const plate = () => {
  const d = notched(3, 3, 58, 42, 9);
  return piece(64, 50, path(notched(1, 1, 62, 48, 10), C.line) + path(d, '#17313a') + outlined(notched(5, 5, 54, 38, 8), C.gold, 1.8), 20);
};
/** A dark brush stroke with dry streaks at its right end. */
function ink(opacity = 0.76): Picture {
  // The streaks begin at e - 46 = 198 and lie within the right margin of 90, which starts at 170,
  // so a longer stroke grows in its plain middle and the dry end keeps its look. There are no
  // margins above and below: the whole height scales.
  const [w, h, cy] = [260, 52, 26];
  const [x, e] = [12, w - 16];
  const d = `M${x} ${cy - h * 0.28}C${x + 16} ${cy - 27} ${x + 70} ${cy - 25} 130 ${cy - 24}C190 ${cy - 23} ${e - 26} ${cy - 25} ${e} ${cy - 20}L${e - 36} ${cy - 11}L${e + 14} ${cy - 6}L${e - 26} ${cy + 2}L${e + 5} ${cy + 9}L${e - 46} ${cy + 15}L${e - 10} ${cy + 21}C180 ${cy + 25} 80 ${cy + 22} ${x + 10} ${cy + 25}C${x - 14} ${cy + 15} ${x + 5} ${cy + 5} ${x - 10} ${cy}C${x - 14} ${cy - 5} ${x - 5} ${cy - 10} ${x} ${cy - 15}Z`;
  return piece(w, h, path(d, C.night, { opacity }), [50, 0, 90, 0]);
}
/**
 * Lines only, with no ground, so whatever lies beneath shows through the middle.
 */
function frame(): Picture {
  const d = notched(3, 3, 90, 90, 12);
  return piece(
    96,
    96,
    GOLD_LINE.def +
      outlined(notched(1.5, 1.5, 93, 93, 12), C.line, 4) +
      outlined(d, GOLD_LINE.url, 2.6) +
      outlined(notched(8, 8, 80, 80, 12), C.goldHi, 1, 0.35),
    30,
  );
}
function titlePlate(): Picture {
  const [w, h] = [240, 72];
  const red = linear([
    [0, '#c14a34'],
    [1, '#7e2524'],
  ]);
  const face = `M56 3H${w - 56}L${w - 42} ${h / 2 - 2}L${w - 56} ${h - 7}H56L42 ${h / 2 - 2}Z`;
  // Half of the ribbon, mirrored by s: its inner end is at 64 or 176, its outer end at 3 or 237.
  // Both are drawn before the face, which spans 42 to 198 and hides the inner ends. The fixed
  // margins of 80 hold the tails and slanted ends.
  const tail = (s: number) => `M${w / 2 + s * 56} 13H${w / 2 + s * 117}L${w / 2 + s * 101} 40L${w / 2 + s * 117} ${h - 4}H${w / 2 + s * 56}Z`;
  return piece(
    w,
    h,
    GOLD_LINE.def +
      red.def +
      [-1, 1]
        .map(s => path(tail(s), '#5f1c20', { stroke: C.line, 'stroke-width': 4, 'stroke-linejoin': 'round' }) + outlined(tail(s), C.goldLo, 1.6))
        .join('') +
      path(face, red.url, { stroke: C.line, 'stroke-width': 5, 'stroke-linejoin': 'round' }) +
      outlined(face, GOLD_LINE.url, 2.4) +
      outlined(`M64 10H${w - 64}`, '#ffd9a0', 1.4, 0.5),
    [80, 0, 80, 0],
  );
}
/**
 * No border here: the diamond sits in the middle, just where a bordered piece would stretch.
 */
const divider = () => piece(200, 14, path(stroke(pts('2,7 100,7 198,7'), 3, 0, 0, 0.5), C.gold, { opacity: 0.8 }) + path('M91 7L100 1L109 7L100 13Z', C.gold));

// ---- to touch ----

const FACES = {
  primary: { a: '#ffe7a6', b: '#eeae4e', edge: '#8c4f1f', rim: '#fff6d4' },
  secondary: { a: '#6ba79f', b: '#33686c', edge: '#12303a', rim: '#b4e0cf' },
  hot: { a: '#f0805a', b: '#c23a2c', edge: '#5c1a1c', rim: '#ffc6a0' },
  disabled: { a: '#7d8a88', b: '#566463', edge: '#2c3839', rim: '#a3aeaa' },
};
/**
 * The button has a visible thickness of e = 7. The face covers 2 to 70, the same shape 7 lower
 * forms the edge down to 77, and a dark shape fills the whole 80 behind them. The lower margin is
 * 28 against 22 above, so the edge isn't stretched along with the face.
 */
function button({ a, b, edge, rim }: (typeof FACES)['primary']): Picture {
  const [w, h, c, e] = [110, 80, 13, 7];
  const [x, y, W, H] = [2, 2, w - 4, h - 5 - e];
  // The stops at 0.5 and 0.52 are almost on top of each other, which gives a sharp break in the
  // shine where a single stop would give a soft blend.
  const shine = linear([
    [0, a],
    [0.5, mix(a, b, 0.55)],
    [0.52, mix(a, b, 0.8)],
    [1, b],
  ]);
  return piece(
    w,
    h,
    shine.def +
      path(notched(0, 0, w, h, c), C.line) +
      path(notched(x, y + e, W, H, c), edge) +
      path(notched(x, y, W, H, c), shine.url) +
      outlined(notched(x + 4, y + 4, W - 8, H - 8, c), rim, 1.6, 0.75),
    [24, 22, 24, 28],
  );
}
/** A round lacquer button in a box of 72. */
const disc = (inner: string, size = 72) => {
  // Everything is drawn for a box of 72 and scaled as one, the sign in it included: in the disc of
  // 68 an icon of 40 comes out at about 38. Signs are therefore centred on 0, 0 and measured for
  // 72, whatever the final size.
  const k = size / 72;
  const r = 33;
  return piece(
    size,
    size,
    at(
      size / 2,
      size / 2 - 1.5 * k,
      GOLD_LINE.def +
        ROUND.def +
        path(circle(0, 3, r + 2), C.line) +
        path(circle(0, 0, r), ROUND.url) +
        outlined(circle(0, 0, r - 1.5), GOLD_LINE.url, 2.6) +
        inner,
      k,
    ),
  );
};
const drawn = (d: string) => path(d, 'none', { stroke: C.goldHi, 'stroke-width': 7, 'stroke-linecap': 'round', 'stroke-linejoin': 'round' });
const CROSS = drawn('M-10 -10L10 10M10 -10L-10 10');
const ARROW = drawn('M-5 -13L8 0L-5 13');
const QUESTION = path(stroke(pts('-10,-8 -6,-18 5,-18 9,-9 1,-1 0,7'), 7, 0.5, 0.6) + circle(0, 16, 3.8), C.goldHi);
/**
 * The corners are rounded at the top only and the sides run straight to the foot, so the tab can
 * stand on the edge of what it belongs to. The top corners end at 16, inside the margins of 24 and
 * 22.
 */
function tab(on: boolean): Picture {
  const [w, h] = [120, 62];
  const d = `M2 ${h}V16A14 14 0 0 0 16 2H${w - 16}A14 14 0 0 0 ${w - 2} 16V${h}Z`;
  const face = on
    ? linear([
        [0, '#ffe2a0'],
        [1, '#d99a45'],
      ])
    : linear([
        [0, '#27484e'],
        [1, '#14292f'],
      ]);
  return piece(
    w,
    h,
    face.def + path(d, face.url, { stroke: C.line, 'stroke-width': 4 }) + outlined(d, on ? '#fff3c8' : C.goldLo, 1.4, on ? 0.9 : 0.7),
    [24, 22, 24, 4],
  );
}

// ---- signs ----

const BARS = {
  hp: ['#b6ec8a', '#57ab58'],
  foe: ['#ff9a78', '#c93d34'],
  energy: ['#ffe58a', '#e0992f'],
  exp: ['#9fe0ea', '#3c8fae'],
  gold: ['#ffe3a0', '#d99440'],
  shield: ['#eefafd', '#a5d3e6'],
} as const;
/**
 * The rounded left end takes 8 and the slanted right end 6, so margins of 9 and 8 keep both in
 * shape while the bar fills. Together they need 17 of the width.
 */
function bar([a, b]: readonly [string, string]): Picture {
  const g: Paint = linear([
    [0, a],
    [0.5, b],
    [1, mix(b, '#12283f', 0.3)],
  ]);
  return piece(
    48,
    16,
    g.def + path('M8 0H48L42 16H8A8 8 0 0 1 8 0Z', g.url) + el('rect', { x: 7, y: 2, width: 32, height: 3, rx: 1.5, fill: '#ffffff', opacity: 0.45 }),
    [9, 0, 8, 0],
  );
}
/**
 * The round ends stop at 1 + 9 = 10, just inside the margin of 11. The track is 4 higher than a
 * bar, which leaves 2 above and below a bar centred in it.
 */
const track = (fill: string, rim: string) =>
  piece(48, 20, el('rect', { x: 1, y: 1, width: 46, height: 18, rx: 9, fill, stroke: rim, 'stroke-width': 2 }), [11, 0, 11, 0]);
/**
 * The box of the body leaves room on the side of the tail: for left it spans 30 to 156 across, for
 * down it ends at 88 of 120. The margins are chosen to hold the whole tail, so it keeps its size
 * and its distance from the corner: the left tail ends at 56, within the upper margin of 62.
 */
function bubble(tail: 'left' | 'right' | 'down'): Picture {
  const [w, h] = [160, 120];
  const [x, y, W, H] = { left: [30, 4, w - 34, h - 8], right: [4, 4, w - 34, h - 8], down: [4, 4, w - 8, h - 36] }[tail];
  const d = notched(x, y, W, H, 12);
  // The tail begins 4 inside the body. Its paper is painted after that of the body, so the two
  // join without a line between them; the dark outline lies beneath both.
  const point = {
    left: `M${x + 4} 28L3 46L${x + 4} 56Z`,
    right: `M${x + W - 4} 28L${w - 3} 46L${x + W - 4} 56Z`,
    down: `M36 ${y + H - 4}L44 ${h - 4}L66 ${y + H - 4}Z`,
  }[tail];
  return piece(
    w,
    h,
    path(d + point, C.line, { stroke: C.line, 'stroke-width': 6, 'stroke-linejoin': 'round' }) +
      path(d, C.paperHi) +
      path(point, C.paperHi) +
      outlined(notched(x + 5, y + 5, W - 10, H - 10, 12), '#b89c63', 1, 0.6),
    { left: [52, 62, 22, 22], right: [22, 62, 52, 22], down: [74, 22, 22, 52] }[tail] as unknown as Border,
  );
}
const stamp = () => {
  const rim = (x: number, w: number) => outlined(notched(x, x, 110 - 2 * x, 64 - 2 * x, 7), C.red, w, 0.9);
  return piece(110, 64, rim(3, 4) + rim(9, 1.6), 18);
};
/**
 * The plus spans 94 to 113 and lies in the right margin, which starts at 84, so a wider purse
 * doesn't distort it. The plain purse has the same margins and can take its place.
 */
const purse = (plus: boolean) =>
  piece(120, 38, framed(120, 38, 8, SUNKEN, 0.82, 1.2, 0.6) + (plus ? path('M94 17h7v-7h5v7h7v5h-7v7h-5v-7h-7Z', C.gold) : ''), [16, 12, 36, 12]);
const shade = (top: boolean): Picture => {
  const g = linear(
    top
      ? [
          [0, '#07151b', 0.7],
          [0.62, '#07151b', 0.46],
          [1, '#07151b', 0],
        ]
      : [
          [0, '#07151b', 0],
          [0.4, '#07151b', 0.46],
          [1, '#07151b', 0.7],
        ],
  );
  // the dark end grows with the piece
  const [y, border] = top ? ([10, [4, 4, 4, 150]] as const) : ([0, [4, 150, 4, 4]] as const);
  // A solid strip joined to the dark end of the fade, with the same opacity of 0.7, so no seam
  // shows. The 150 of the fade are a fixed margin, so extra height goes into this strip. At the
  // top it fills 0 to 10 and the fade 10 to 160; at the foot it is the other way round.
  const dark = el('rect', { y: top ? 0 : 150, width: 16, height: 10, fill: '#07151b', opacity: 0.7 });
  return piece(16, 160, g.def + dark + el('rect', { y, width: 16, height: 150, fill: g.url }), border);
};
const plain = (fill: string, opacity = 1) => piece(16, 16, el('rect', { width: 16, height: 16, fill, opacity }), 4);
const sign = (name: string, size: number, colour: string, edge?: string) =>
  piece(size, size, at(size / 2, size / 2, plainIcon(name, size * 0.84, colour, edge)));
const MEDALS = [
  ['#ffe08a', '#b9782a'],
  ['#e8eeea', '#7d8f92'],
  ['#f0b083', '#8a4a2c'],
] as const;
/**
 * The ribbons are drawn first, so the disc hides where they start. With the centre at 27 they
 * reach down to 65 of 70.
 */
const medal = ([face, rim]: readonly [string, string]) =>
  piece(
    56,
    70,
    at(
      28,
      27,
      path('M-15 6L-19 38L-6 29L-1 8ZM15 6L19 38L6 29L1 8Z', C.red, { stroke: C.line, 'stroke-width': 2.4 }) +
        path(circle(0, 0, 24), C.line) +
        path(circle(0, 0, 21), rim) +
        path(circle(0, -1, 17.5), face),
    ),
  );

// ---- light and marks ----

const around = (w: number, h: number, inner: string): Picture => ({ svg: svg(w, h, inner, -w / 2, -h / 2), size: [w, h], group: 'marks' });
/** The brush ring behind a figure or the one thing of a view. */
function ring({ main, hi }: Tone): Picture {
  // Points of an arc, 0.42 radians apart. Fifteen of them cover 14 × 0.42 = 5.88 of the 6.28 of a
  // full turn, so the wide stroke leaves a small gap, as a ring drawn with a brush does. The
  // bright stroke has twelve points and a smaller radius, and runs along the inside.
  const arc = (r: number, n: number, from: number, flat = 1) =>
    Array.from({ length: n }, (_, i) => [r * Math.cos(from + i * 0.42), r * flat * Math.sin(from + i * 0.42)]);
  const brush =
    path(stroke(arc(152, 15, -2.2), 43, 0.5, 0, 0.25), main, { opacity: 0.9 }) + path(stroke(arc(137, 12, -1.9, 0.98), 8, 0.1, 0, 0.3), hi, { opacity: 0.8 });
  // The splash sits about 158 from the centre, close to the ring's radius of 152, so the drops
  // seem to come off the stroke. The group replaces the one that around sets.
  return { ...around(400, 400, glow(0, 0, 198, 198, hi, 0.75) + brush + splash(96, -126, 40, main, 5, 9)), group: 'rings' };
}
/**
 * Four separate corners that reach no further than 24 from the sides, inside the border of 30.
 * Only the empty stretches between them grow.
 */
const corners = 'M5 24V5H24M88 5H107V24M107 88V107H88M24 107H5V88';
const unlit = () => {
  const swirl = Array.from({ length: 13 }, (_, i) => [62 * Math.cos(-2.1 + i * 0.46), 60 * Math.sin(-2.1 + i * 0.46)]);
  const lamp = 'M-2 -42h4v12h-4ZM-18 -30H18V-23H-18ZM-18 -20C-32 -8 -32 12 -18 24H18C32 12 32 -8 18 -20ZM-18 27H18V34H-18ZM-2 34h4v14h-4Z';
  return around(150, 150, path(stroke(swirl, 14, 0.4, 0, 0.3), C.mist, { opacity: 0.45 }) + path(lamp, C.mist));
};

/** One portion of energy over a fighter. */
const pip = (fill: string) =>
  piece(24, 9, path('M5 2H22L19 7H2Z', fill, { stroke: C.line, 'stroke-width': 2.4, 'stroke-linejoin': 'round', 'paint-order': 'stroke' }));

/** Every piece under ui/kit. */
export const KIT: Readonly<Record<string, () => Picture>> = {
  // The entries are functions, so a piece is drawn when it is asked for and not while the table is
  // built. The keys are the names after ui/kit/, and signs.ts also looks them up for its numbered
  // pictures, so renaming one means changing both.
  panel: () => panel(),
  panel_top: () => panel('top'),
  panel_curls: () => panel('all'),
  paper: () => paper(),
  paper_hill: () => paper('hill'),
  paper_gold: () => paper('gold'),
  well: () => piece(48, 48, well(), 16),
  well_hills: hills,
  field: () => piece(64, 60, framed(64, 60, 10, SUNKEN, 1, 1.6, 1), 18),
  plate,
  /** The upper edge of a sheet of paper. It is white so that code can tint it. */
  band: () => piece(64, 50, path('M10 0H54A10 10 0 0 0 64 10V50H0V10A10 10 0 0 0 10 0Z', '#ffffff') + path('M0 44H64V50H0Z', '#12283f', { opacity: 0.5 }), 14),
  ink: () => ink(),
  ink_deep: () => ink(0.94),
  frame,
  divider,
  title_plate: titlePlate,
  stamp,
  veil: () => plain('#040c10', 0.76),
  white: () => plain('#ffffff'),
  shade_top: () => shade(true),
  shade_foot: () => shade(false),
  ...Object.fromEntries(Object.entries(FACES).map(([name, face]) => [`button_${name}`, () => button(face)])),
  tab: () => tab(false),
  tab_on: () => tab(true),
  disc: () => disc(''),
  close: () => disc(CROSS, 64),
  // The arrow of next, mirrored, so both always match.
  back: () => disc(at(0, 0, ARROW, [-1, 1]), 64),
  next: () => disc(ARROW, 64),
  help: () => disc(QUESTION, 32),
  extra: () => disc(plainIcon('present', 40, '#f58a6a', C.line), 68),
  tag: () => piece(52, 28, path(notched(1.5, 1.5, 49, 25, 5), C.teal, { stroke: C.line, 'stroke-width': 2.4 }), 12),
  tick_box: () => piece(36, 36, path(notched(1, 1, 34, 34, 6), SUNKEN, { stroke: C.gold, 'stroke-width': 2 })),
  // The second stroke starts at 16,28, a little before the first ends at 18,27. The overlap closes
  // the corner of the tick.
  tick: () => piece(44, 40, path(stroke(pts('8,18 15,28 18,27'), 7, 0.4, 0.8) + stroke(pts('16,28 24,14 36,3'), 7, 0.8, 0), C.green)),
  ...Object.fromEntries(Object.entries(BARS).map(([name, colours]) => [`bar_${name}`, () => bar(colours)])),
  bar_track: () => track('#071217', '#27464d'),
  bar_track_paper: () => track(C.paperLo, '#6b5a38'),
  dot: () => piece(22, 22, path(circle(11, 11, 10), '#fff0d8') + path(circle(11, 11, 7.8), C.red) + path(circle(9, 8.5, 2.2), '#ffb8a0')),
  dot_count: () => piece(32, 32, path(circle(16, 16, 15), '#fff0d8') + path(circle(16, 16, 12.5), C.red)),
  ...Object.fromEntries(Object.keys(CAMPS).map(camp => [`seal_${camp}`, () => piece(44, 44, at(22, 22, emblem(camp as Camp, 22)))])),
  bubble_left: () => bubble('left'),
  bubble_right: () => bubble('right'),
  bubble_down: () => bubble('down'),
  hourglass: () => sign('hourglass', 28, C.goldHi, C.line),
  hourglass_paper: () => sign('hourglass', 28, '#f6e0b0', '#7a3a20'),
  purse: () => purse(false),
  purse_plus: () => purse(true),
  rays: () => around(560, 560, rays(0, 0, 280, '#ffd88c', 16, 0.75)),
  // No camp stands behind this ring, so its tone is put together here from the golds; ring itself
  // reads just main and hi.
  ring: () => ring({ main: C.gold, hi: C.goldHi, lo: C.goldLo }),
  ...Object.fromEntries(Object.entries(CAMPS).map(([camp, tone]) => [`ring_${camp}`, () => ring(tone)])),
  glow: () => around(200, 200, glow(0, 0, 100, 100, '#ffcf78', 0.95)),
  shadow: () => around(120, 30, path(stroke(pts('-56,2 -18,-1 24,2 58,-2'), 20, 0.2, 0, 0.45), '#0c2029', { opacity: 0.5 })),
  // The same corners twice: 9 wide in dark, then 5 wide in gold, which leaves a dark edge of 2 on
  // either side.
  chosen: () => piece(112, 112, outlined(corners, C.line, 9) + outlined(corners, C.goldHi, 5), 30),
  nothing: unlit,
  pip: () => pip('#0a181e'),
  pip_on: () => pip('#efb23e'),
  pips_full: () => around(108, 24, glow(0, 0, 54, 14, '#ffd25e', 0.9)),
  ...Object.fromEntries(MEDALS.map((colours, i) => [`medal_${i + 1}`, () => medal(colours)])),
};
