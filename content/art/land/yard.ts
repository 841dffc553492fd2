// The yard of the sect, where the team waits: garden wall with its round gate, the road of lamps behind it, steps, Card Box.
import { BEYOND } from '../../../src/engine/design';
import { C } from '../../../src/rules/colours';
import { contoured, line } from '../draw/pen';
import { at, circle, clip, el, glow, linear, n1, notched, type Point, path, radial, rng, stroke } from '../draw/shape';
import { fromBothSides } from './evening';
import { lantern, pagoda, stoneLamp } from './landmarks';
import { branch } from './plants';
import { birds, HOUR, mist, moon, motes, range, scene, wash } from './scenery';

const W = 720;
const H = 1280;
const DUSK = HOUR.dusk;
/** Middle and radius of the gate; where wall and floor meet. */
const GATE = { x: 360, y: 512, r: 146 };
/**
 * The gate is taller than the wall: its opening runs from 366 to 658, so its upper part rises
 * above this line and the tiled top has to arch over it.
 */
const WALL_TOP = 470;
/**
 * The outer edge of the stone ring reaches down to 688, below this line. The flagstones start here
 * and are painted after the wall, so they hide that part.
 */
export const FLOOR = 664;

/** The road as one sees it through the gate; its first lamps are lit. */
function lampRoad(cx: number, cy: number, r: number, lit: number): string {
  // Place as fractions of the gate's radius from its centre, then scale. The list runs from the
  // nearest lamp to the farthest, and that order matters: lit counts from the front, and the road
  // narrows along it.
  const way = [
    [-0.1, 0.62, 1],
    [0.5, 0.42, 0.9],
    [0.66, 0.22, 0.8],
    [0.3, 0.1, 0.7],
    [-0.24, 0.04, 0.62],
    [-0.54, -0.08, 0.54],
    [-0.3, -0.2, 0.46],
    [0.1, -0.26, 0.4],
    [0.3, -0.35, 0.34],
    [0.12, -0.44, 0.28],
    [-0.02, -0.53, 0.22],
  ].map(([x, y, s]): Point => [cx + x * r, cy + y * r, s]);
  // (x, y) is the foot of the post, and every size is multiplied by s. The head spans 34 s to 18 s
  // above the foot, so the glow at 26 s sits in its middle.
  const lamp = ([x, y, s]: Point, i: number) =>
    (i < lit ? glow(x, y - 26 * s, 44 * s, 40 * s, '#ffb84e', 1) : '') +
    path(`M${n1(x - 2.4 * s)} ${n1(y)}V${n1(y - 20 * s)}h${n1(4.8 * s)}V${n1(y)}Z`, DUSK.ink) +
    path(notched(n1(x - 7 * s), n1(y - 34 * s), n1(14 * s), n1(16 * s), n1(2 * s)), i < lit ? '#fff0b4' : DUSK.ink, {
      stroke: DUSK.ink,
      'stroke-width': 2 * s,
    });
  return (
    path(
      stroke(
        way.map(([x, y]) => [x, y]),
        r * 0.17,
        1,
        0.12,
        0,
      ),
      '#fff0c8',
      { opacity: 0.75 },
    ) + way.map(lamp).join('')
  );
}

/** Garden wall with its tiled top, which rises over the round gate. */
function wall(): string {
  const { x: cx, y: cy, r } = GATE;
  const ring = r + 30;
  const behind = linear([
    [0, '#3b7078'],
    [0.42, '#a9bd9f'],
    [0.72, '#ffdc9c'],
    [1, '#e9cf9a'],
  ]);
  const plaster = linear([
    [0, '#efdfb6'],
    [0.6, '#d3c9a4'],
    [1, '#a9b197'],
  ]);
  const stone = linear(
    [
      [0, '#a3b9ac'],
      [0.5, '#5f807f'],
      [1, '#2c4a52'],
    ],
    'd',
  );
  const opening = circle(cx, cy, r);
  // A line along the wall that leaves the flat at the gate and arcs over it with radius 198. At y
  // = 470, dx is about 193.5, so the arc runs from x = 166.5 to 553.5. y must stay above the
  // gate's centre and within that radius: below the centre the short arc is no longer the one over
  // the top, and farther than 198 away the root is NaN.
  const top = (y: number) => {
    const a = ring + 22;
    const dx = Math.sqrt(a * a - (cy - y) ** 2);
    return `M-20 ${y}H${n1(cx - dx)}A${a} ${a} 0 0 1 ${n1(cx + dx)} ${y}H${W + 20}`;
  };
  const tiles: string[] = [];
  // Seams of the flat tiles, 21 apart. Those within 180 of the gate's middle are left out, because
  // the arch has seams of its own.
  for (let x = 0; x < W; x += 21) if (Math.abs(x - cx) > ring + 4) tiles.push(`M${x} ${WALL_TOP - 22}V${WALL_TOP + 8}`);
  for (let i = -14; i <= 14; i++) {
    // Degrees from straight up, 5.4 apart, turned into radians by 57.3. The check below drops
    // seams that would hang beneath the flat top; the lowest, at i = 14, lies at about 463 and
    // still passes.
    const a = (i * 5.4 - 90) / 57.3;
    const on = (d: number) => `${n1(cx + (ring + d) * Math.cos(a))} ${n1(cy + (ring + d) * Math.sin(a))}`;
    if (cy + (ring + 20) * Math.sin(a) < WALL_TOP) tiles.push(`M${on(2)}L${on(36)}`);
  }
  const blocks = Array.from({ length: 18 }, (_, i) => {
    const a = (i / 18) * 2 * Math.PI + 0.1;
    return `M${n1(cx + r * Math.cos(a))} ${n1(cy + r * Math.sin(a))}L${n1(cx + ring * Math.cos(a))} ${n1(cy + ring * Math.sin(a))}`;
  });
  // Continues from the right end of the top line down to the floor and back, so it relies on top()
  // starting at -20 and ending at W + 20.
  const body = `${top(WALL_TOP)}V${FLOOR}H-20Z`;
  // Back to front: moon, two rows of mountains, mist, road. range() draws from x = 0, so the rows
  // are moved to the upper left corner of the gate's square. Their valley at 0.62 opens a little
  // right of the middle.
  const view =
    moon(cx - r * 0.36, cy - r * 0.34, r * 0.26, DUSK) +
    at(
      cx - r,
      cy - r,
      range(r * 2, r * 1.46, { depth: 0.12, height: r * 0.9, count: 4, kind: 'pillar', gap: 0.4, at: 0.62 }, DUSK, 5) +
        range(r * 2, r * 1.6, { depth: 0.3, height: r * 0.42, count: 4 }, DUSK, 8),
    ) +
    mist(cx, cy + r * 0.5, r * 1.4, r * 0.3, DUSK, 0.9) +
    lampRoad(cx, cy, r, 8);
  // The order carries the picture. Wide strokes along one line make the roof: 40 dark under 32
  // coloured leaves a rim of 4 on both sides. The dark disc then covers wall and roof at the gate,
  // the view is clipped into the opening, and the ring is filled by even-odd so that its hole
  // leaves the view visible.
  return (
    behind.def +
    plaster.def +
    stone.def +
    path(body, plaster.url, { stroke: C.line, 'stroke-width': 5 }) +
    clip(
      body,
      shadowBamboo() +
        glow(cx, cy + 40, r * 2.1, r * 1.9, '#ffd58a', 0.85) +
        path(`M-20 ${FLOOR - 26}H${W + 20}V${FLOOR}H-20Z`, '#5d7c78') +
        line(`M-20 ${FLOOR - 26}H${W + 20}`, C.line, 2.6, 0.7),
    ) +
    line(top(WALL_TOP - 6), C.line, 40) +
    line(top(WALL_TOP - 6), '#2f6068', 32) +
    line(tiles.join(''), '#173a44', 3.4) +
    line(top(WALL_TOP - 17), '#7fb0a4', 4, 0.8) +
    line(top(WALL_TOP + 8), C.gold, 2.4, 0.9) +
    path(circle(cx, cy, ring + 4), C.line) +
    path(opening, behind.url) +
    clip(opening, view) +
    path(circle(cx, cy, ring) + opening, stone.url, { 'fill-rule': 'evenodd' }) +
    line(blocks.join(''), '#1b3740', 2.4, 0.8) +
    line(circle(cx, cy, ring - 1), '#cfe0cc', 2, 0.5) +
    line(circle(cx, cy, r + 1), C.line, 5) +
    line(circle(cx, cy, r + 5), C.gold, 3)
  );
}
/** Bamboo that throws its shadow on the plaster. */
function shadowBamboo(): string {
  const next = rng(8);
  const leaf = (x: number, y: number, length: number, side: number) =>
    stroke(
      [
        [x, y],
        [x + side * length * 0.5, y + 6],
        [x + side * length, y + 22],
      ],
      8,
      0.2,
      0,
    );
  // Foot of each stem and the direction it leans: two at either edge, bending inwards, which keeps
  // them clear of the gate.
  return [
    [28, 1],
    [66, 1],
    [650, -1],
    [694, -1],
  ]
    .map(([x, lean]) => {
      const stem = stroke(
        [
          [x, FLOOR],
          [x + lean * 8, (WALL_TOP + FLOOR) / 2],
          [x + lean * 22, WALL_TOP + 20],
        ],
        6,
        1,
        0.5,
      );
      const leaves = Array.from({ length: 9 }, () => leaf(x + lean * 12, WALL_TOP + 30 + next() * 120, 26 + next() * 26, next() < 0.5 ? -1 : 1));
      // Stem and leaves form a single path, so the 0.4 opacity applies once and crossing leaves do
      // not darken each other.
      return path(stem + leaves.join(''), '#6f9486', { opacity: 0.4 });
    })
    .join('');
}
const steps = () =>
  [0, 1, 2]
    .map(i => {
      // The steps are 250, 306 and 362 wide, at heights 642, 664 and 686. Each is painted after
      // the one above it, so the lower step lies in front.
      const half = (250 + i * 56) / 2;
      const y = FLOOR - 22 + i * 22;
      const [l, r, x] = [GATE.x - half, GATE.x + half, GATE.x];
      return (
        path(`M${l} ${y + 26}V${y + 5}C${x - half / 2} ${y - 3} ${x + half / 2} ${y - 3} ${r} ${y + 5}V${y + 26}Z`, ['#7f9c92', '#5f7f7c', '#446468'][i], {
          stroke: C.line,
          'stroke-width': 3,
        }) +
        path(`M${l + 4} ${y + 8}C${x - half / 2} ${y} ${x + half / 2} ${y} ${r - 4} ${y + 8}`, 'none', { stroke: '#d9e2c4', 'stroke-width': 2.4, opacity: 0.6 })
      );
    })
    .join('');

/** What lies before the view through the gate: the shade of its ring, and the steps. Its upper left corner is (180, 350). */
export function gateFront(): string {
  const { x, y, r } = GATE;
  const shade = radial([
    [0.62, '#0b2029', 0],
    [0.86, '#0b2029', 0.16],
    [1, '#0b2029', 0.66],
  ]);
  const opening = circle(x, y, r);
  // Everything is drawn in the coordinates of the yard and then moved, which brings the centre of
  // the gate from (360, 512) to (180, 162). Placed at (180, 350), the rings and steps fall exactly
  // on those of wall() and steps(); a change to GATE needs this offset checked.
  return at(
    -180,
    -350,
    shade.def +
      clip(opening, glow(x, y + r * 0.9, r * 1.1, r * 0.6, '#ffd58a', 0.55) + path(opening, shade.url)) +
      path(circle(x, y, r + 1), 'none', { stroke: C.line, 'stroke-width': 5 }) +
      path(circle(x, y, r + 5), 'none', { stroke: C.gold, 'stroke-width': 3 }) +
      steps(),
  );
}

/** Flagstones that shrink towards the gate, warm where the light falls. */
function flagstones(): string {
  const ground = wash(FLOOR, H, [
    [0, '#b3b292'],
    [0.3, '#7f998a'],
    [0.62, '#4d6f6e'],
    [1, '#2b4b52'],
  ]);
  // The power 1.7 widens the rows towards the viewer: the first joints lie at 664, about 688 and
  // 741, and the last gap is about 133.
  const across = [0, 1, 2, 3, 4, 5, 6].map(i => `M0 ${n1(FLOOR + 500 * (i / 6) ** 1.7)}H${W}`);
  // Joints 46 apart at the wall spread to 132 apart 500 lower, fanning out from the middle one,
  // which stays vertical at x = 360. The outer ones leave the screen and are cut by the clip
  // below.
  const along = Array.from({ length: 15 }, (_, i) => `M${n1(GATE.x + (i - 7) * 46)} ${FLOOR}L${n1(GATE.x + (i - 7) * 132)} ${FLOOR + 500}`);
  return (
    ground +
    clip(
      `M0 ${FLOOR}H${W}V${H + BEYOND}H0Z`,
      path([...across, ...along].join(''), 'none', { stroke: '#24444c', 'stroke-width': 2.2, opacity: 0.42 }) +
        glow(GATE.x, FLOOR + 40, 380, 230, '#ffd07c', 1),
    )
  );
}
/** Small lamps under the tiles, as for a feast. */
const feast = () => [30, 88, 146, 574, 632, 690].map((x, i) => lantern(x, WALL_TOP + 24 + (i % 2) * 8, 17, { cord: 22, shine: 3.4 })).join('');
/** Evening comes from the edges; the gate is where the light is. */
function evening(): string {
  // Only the definition and the url of this shade are used here, on a rectangle that starts at
  // FLOOR, so the wall is not darkened by it.
  const sides = fromBothSides();
  const foot = wash(860, H, [
    [0, '#0b2029', 0],
    [1, '#0b2029', 0.62],
  ]);
  return sides.def + el('rect', { y: FLOOR, width: W, height: H + BEYOND - FLOOR, fill: sides.url }) + foot;
}
export function yard(): string {
  // No ground is asked for, as wall and flagstones cover the lower part. The horizon lies at about
  // 429 and the feet of the rows at about 422 and 454, above the wall's top at 470, so the
  // mountains show over it. The pagodas stand between the two rows.
  const far = scene({
    hour: 'dusk',
    seed: 14,
    horizon: 0.335,
    layers: [
      { depth: 0.14, height: 240, count: 5, kind: 'pillar' },
      { depth: 0.4, height: 130, count: 5 },
    ],
    marks: [[0, h => pagoda(122, 430, 44, h, 6) + pagoda(640, 446, 36, h, 5)]],
  });
  // Evening is laid on before the pool of light, the steps and the lamps, so these stay bright.
  // The flagstones must follow the wall to hide the foot of the ring.
  return (
    far +
    birds(500, 250, 9, DUSK.ink) +
    wall() +
    feast() +
    flagstones() +
    evening() +
    glow(GATE.x, FLOOR + 60, 300, 150, '#ffe2a0', 0.55) +
    steps() +
    branch(-24, 262, 205, DUSK, { seed: 3 }) +
    branch(744, 232, 190, DUSK, { flip: true, seed: 5 }) +
    lantern(GATE.x, GATE.y - GATE.r + 26, 46, { cord: 30 }) +
    stoneLamp(190, 704, 40, DUSK) +
    stoneLamp(530, 704, 40, DUSK) +
    motes(W, 940, 30, '#ffe0a0', 8, 3, 330)
  );
}

const shaded = (d: string, opacity = 0.34) => path(d, '#12283f', { opacity });
/** The Card Box: visitors leave their cards in it. Its foot stands at (0, 0). */
export function cardBox(): string {
  const red = linear([
    [0, '#c9503a'],
    [1, '#7e2524'],
  ]);
  // A card spans -154 to -60 before it is turned, while the top of the box lies at -88, so the
  // lower end disappears behind the front as if it were inside.
  const card = (x: number, turn: number, colour: string = C.paperHi) =>
    at(
      x,
      -100,
      contoured(
        'M-19 -54H19V40H-19Z',
        colour,
        shaded('M-24 -60H-12V44H-24Z', 0.1) +
          path('M-19 -54H19V-44H-19Z', '#c9452f') +
          path('M-9 -36H-5V-4H-9ZM1 -36H5V4H1Z', '#4a4338') +
          path('M5 10H14V19H5Z', '#c9452f'),
        5,
      ),
      1,
      turn,
    );
  const front =
    shaded('M-100 -92H-50L-46 -10H-100Z') +
    path('M-96 -88H96V-79H-96Z', '#f0bc4e') +
    path('M-88 -27H88V-16H-88Z', '#f0bc4e') +
    path('M-92 -88H-72L-70 -66L-90 -60ZM92 -88H72L70 -66L90 -60Z', '#f0bc4e') +
    path('M30 -79L60 -79L44 -27L20 -27Z', '#ffb48a', { opacity: 0.22 });
  // Foot, cards, then front: the front has to come after the cards to cover their lower ends. The
  // two outer cards are painted first so that the middle ones overlap them.
  return (
    red.def +
    glow(0, -96, 150, 110, '#ffd88c', 0.9) +
    contoured('M-84 0L-76 -16H76L84 0Z', '#5b3226', shaded('M-90 -20H-40V4H-90Z')) +
    card(-46, -17) +
    card(46, 17) +
    card(-16, -6, C.paper) +
    card(18, 6) +
    contoured('M-92 -88H92L84 -16H-84Z', red.url, front) +
    path(notched(-46, -74, 92, 42, 8), C.line) +
    path(notched(-43, -71, 86, 36, 7), C.paperHi)
  );
}
/** A gift that drifts by under a paper lantern. */
export function skyGift(): string {
  // Used both as the painted shape and as the clip for the bright core and the dark panel, since
  // the panel reaches past the paper's left edge.
  const balloon = 'M-26 18C-34 -8 -30 -40 0 -44C30 -40 34 -8 26 18Z';
  return (
    glow(0, -14, 70, 70, '#ffbf66', 0.9) +
    path(balloon, '#f6a24e', { stroke: C.line, 'stroke-width': 4, 'stroke-linejoin': 'round' }) +
    clip(balloon, path('M-13 6A15 24 0 1 0 17 6A15 24 0 1 0 -13 6Z', '#fff0b4') + path('M-40 -50H-12C-20 -20 -18 0 -12 22H-40Z', '#a8452f', { opacity: 0.5 })) +
    path('M-20 20L-8 38M20 20L8 38', 'none', { stroke: C.line, 'stroke-width': 2.4 }) +
    path('M-15 36H15V60H-15Z', '#c9452f', { stroke: C.line, 'stroke-width': 4, 'stroke-linejoin': 'round' }) +
    path('M-3 36H3V60H-3ZM-15 45H15V50H-15Z', '#ffd977') +
    path('M0 36C-12 24 -16 34 0 36C12 24 16 34 0 36Z', '#ffd977', { stroke: C.line, 'stroke-width': 1.6 })
  );
}
