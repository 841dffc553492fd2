// The market street below the shops' panels: houses with lit windows, stalls before them, wet flagstones, and somebody's cat.
import { line } from '../draw/pen';
import { at, box, circle, clip, glow, linear, n1, oval, path, pts, rng, stroke, svg } from '../draw/shape';
import type { Picture } from '../types';
import { dim, fromBothSides, INK, LIT, shadow, thing } from './evening';
import { lantern, pagoda, stoneLamp } from './landmarks';
import { HOUR, mist, motes, range, wash } from './scenery';

/**
 * Only lane() and the stone lamp in street() are painted from this hour; houses, stalls and goods
 * bring colours of their own, so another hour here would change the hills and leave the houses as
 * they are.
 */
const DUSK = HOUR.dusk;
/** What is seen below a panel with one row, on the tallest phone. */
const [W, TOP, FOOT] = [720, 420, 1440];
/** Where the houses across the street stand. */
const KERB = 850;

// ---- across the street ----

/** A shop front between two heights of the street; bays: w for a window, d for an open door, s for a shutter. */
function front(x: number, bays: string, width: number): string {
  const wood = dim('#93432f', 0.5);
  // Both fronts have four bays of 90: the left one runs from -70 to 290, the right one from 446 to
  // 806. Their outer ends lie off the picture, and the 156 between them is the lane.
  const right = x + bays.length * width;
  const pane = linear([
    [0, '#f0a95c'],
    [0.55, LIT],
    [1, '#e9a45a'],
  ]);
  // A bay is inset by 7 on both sides, so one of 90 is 76 wide; the posts later cover 5 of each
  // inset. Whatever is neither s nor d falls through to the window.
  const bay = (kind: string, i: number) => {
    const [l, w] = [x + i * width + 7, width - 14];
    if (kind === 's') return path(box(l, 700, w, 146), dim('#6a4a3a', 0.5)) + line([1, 2, 3].map(k => `M${l + (w * k) / 4} 700V846`).join(''), INK, 2, 0.6);
    if (kind === 'd') return path(box(l, 694, w, 156), '#5d2b22') + glow(l + w / 2, 790, w * 0.8, 100, LIT, 0.95);
    const lattice = [0.25, 0.5, 0.75].map(k => `M${n1(l + w * k)} 704V790`).join('') + [726, 768].map(y => `M${l} ${y}h${w}`).join('');
    return path(box(l, 704, w, 86), pane.url) + line(lattice, dim('#7a3a2a', 0.35), 2.6) + path(box(l, 798, w, 48), dim('#8a5a3c', 0.55));
  };
  // Two small windows go to each bay, and 15 is half the width of one. In the left front the first
  // begins at -70 + 22.5 - 15 = -62.5.
  const upper = Array.from({ length: bays.length * 2 }, (_, i) => x + (i + 0.5) * (width / 2) - 15);
  // One post more than there are bays, so that the last bay is closed on its right too.
  const posts = Array.from({ length: bays.length + 1 }, (_, i) => box(x + i * width - 5, 664, 10, 186)).join('');
  // Painted from back to front: the beam comes last and hides the tops of the posts. It ends at
  // 694, just where the doors begin.
  return (
    pane.def +
    path(box(x, 480, right - x, 370), dim('#cdbb92', 0.55)) +
    path(upper.map(l => box(l, 506, 30, 66)).join(''), dim(LIT, 0.5)) +
    line(upper.map(l => `M${l + 15} 506v66M${l} 539h30`).join(''), wood, 3) +
    path(box(x, 588, right - x, 8), wood) +
    [...bays].map(bay).join('') +
    path(posts, wood) +
    path(box(x, 664, right - x, 30), dim('#5a2c24', 0.5))
  );
}
/** Tiled eaves over a front, with a corner that rises towards the lane. */
function eaves(from: number, to: number, y: number, corner: -1 | 1): string {
  // corner tells which end hangs free: 1 puts the tip at to, -1 at from. Sideways offsets at the
  // tip are multiplied by it, so one outline serves both sides of the lane.
  const tip = corner > 0 ? to : from;
  const back = corner > 0 ? from : to;
  // For the left upper roof (-30, 274, 490, 1) the tip runs out to 294, 464. The light line along
  // the edge repeats the last curve backwards, so the two have to change together.
  const d = `M${back} ${y - 62}H${tip - corner * 34}C${tip - corner * 22} ${y - 30} ${tip - corner * 8} ${y - 18} ${tip + corner * 20} ${y - 26}C${tip + corner * 10} ${y - 2} ${tip - corner * 10} ${y + 6} ${tip - corner * 40} ${y + 6}H${back}Z`;
  const tiles: string[] = [];
  // The strokes know nothing of the curved corner; the clip below trims those that stick out of
  // the roof.
  for (let x = Math.min(from, to) + 8; x < Math.max(from, to); x += 17) tiles.push(`M${x} ${y - 62}L${x + corner * 3} ${y + 4}`);
  return (
    path(d, dim('#2f6068', 0.35)) +
    clip(d, line(tiles.join(''), INK, 4, 0.45) + path(box(0, y - 62, W, 12), dim('#8fb5ab', 0.3), { opacity: 0.5 })) +
    line(
      `M${back} ${y + 5}H${tip - corner * 40}C${tip - corner * 10} ${y + 6} ${tip + corner * 10} ${y - 2} ${tip + corner * 20} ${y - 26}`,
      '#c99a56',
      2.6,
      0.75,
    )
  );
}
/** What one sees through the lane between the houses, and a little over them: mist, a pagoda, the way up into the hills. */
function lane(): string {
  const air = linear([
    [0, '#7f9c90'],
    [0.5, '#d9b98a'],
    [0.85, '#f0d29a'],
    [1, '#d8bd8c'],
  ]);
  // As wide as the picture, because the fronts are painted over it afterwards. It reaches 2 below
  // the kerb, so the paving that starts at 850 overlaps it and leaves no seam.
  const opening = box(0, TOP, W, KERB - TOP + 2);
  return (
    air.def +
    path(opening, air.url) +
    clip(
      opening,
      at(240, 0, range(240, 800, { depth: 0.16, height: 190, count: 3 }, DUSK, 2)) +
        pagoda(392, 800, 46, DUSK, 4) +
        at(240, 0, range(240, 826, { depth: 0.5, height: 70, count: 3, kind: 'hill' }, DUSK, 9)) +
        mist(360, 824, 150, 34, DUSK, 0.9),
    )
  );
}

// ---- the street ----

/** Flagstones that have been rained on: they run towards the lane, and the lamps shine in them. */
function paving(): string {
  const ground = linear([
    [0, '#9aa085'],
    [0.14, '#6f8a7f'],
    [0.5, '#466769'],
    [1, '#223f49'],
  ]);
  // The steps between the shares grow from 0.03 to 0.14, which makes near rows deeper than far
  // ones: the first starts at 858 and is about 18 deep, the last starts at about 1377.
  const rows = [0, 0.03, 0.068, 0.115, 0.17, 0.235, 0.31, 0.395, 0.495, 0.61, 0.74, 0.88].map(t => KERB + 8 + t * (FOOT - KERB));
  const next = rng(12);
  // The x of joint k at height y. Joints are 32 apart at the kerb and about 132 at the foot, so
  // all of them point to one spot near 366, 662, behind the lane.
  const X = (k: number, y: number) => 366 + k * (32 + (y - KERB) * 0.17);
  let joints = '';
  let stones = '';
  rows.forEach((y, i) => {
    // The last row has no successor and ends 60 below the foot, outside the picture.
    const to = rows[i + 1] ?? FOOT + 60;
    joints += `M0 ${n1(y)}H${W}`;
    // Fourteen stones to each side cover the farthest row, where a stone is about 33 wide and the
    // edge is 366 away; nearer rows need fewer.
    for (let k = -14; k <= 14; k++) {
      // Odd rows move by half a stone, so that joints do not run on from row to row.
      const shift = i % 2 ? 0.5 : 0;
      // Joints spread away from 366 as they come nearer, so a stone outside at its upper edge is
      // outside at its lower edge too. The skip comes before next(): changing it deals other tones
      // to the stones that follow.
      if (X(k + shift + 1, y) < 0 || X(k + shift, y) > W) continue;
      joints += `M${n1(X(k + shift, y))} ${n1(y)}L${n1(X(k + shift, to))} ${n1(to)}`;
      // About 28 stones in 100 turn light and 20 dark; the rest stay as the ground is. Only tinted
      // stones draw a second number, so moving these limits changes later stones as well.
      const tone = next();
      if (tone > 0.72 || tone < 0.2)
        stones += path(
          `M${n1(X(k + shift, y))} ${n1(y)}H${n1(X(k + shift + 1, y))}L${n1(X(k + shift + 1, to))} ${n1(to)}H${n1(X(k + shift, to))}Z`,
          tone > 0.72 ? '#cfd0a8' : '#0f2b35',
          { opacity: n1(0.1 + next() * 0.08) },
        );
    }
  });
  return ground.def + path(box(0, KERB, W, FOOT - KERB), ground.url) + stones + line(joints, '#1d3d46', 2, 0.34);
}
/** The light of a lamp in wet stones: broken strokes below it. */
function shine(x: number, y: number, length: number, width: number, strength = 0.5): string {
  // Seeded by the place, so a lamp keeps its reflection from one drawing to the next, and moving
  // it sideways breaks the strokes differently.
  const next = rng(Math.round(x));
  return (
    glow(x, y + length * 0.4, width * 1.5, length * 0.6, '#ffca74', strength * 0.7) +
    Array.from({ length: 6 }, (_, i) => {
      // Six strokes spread over the length, narrower and fainter downwards. With a strength of 0.4
      // the last one comes to 0.4 * 2/7, about 0.11.
      const [yy, w] = [y + (length * i) / 6, width * (0.9 - i * 0.1) * (0.7 + next() * 0.5)];
      const dx = (next() - 0.5) * 10;
      return path(
        stroke(
          [
            [x + dx - w, yy],
            [x + dx, yy + 1],
            [x + dx + w, yy],
          ],
          5,
          0,
          0,
          0.5,
        ),
        '#ffe2a4',
        { opacity: n1(strength * (1 - i / 7)) },
      );
    }).join('')
  );
}

// ---- what stands in it ----

/** An awning in two colours over a table; goods stand on it. Its feet are at (0, 0). */
function stall(cloth: string, goods: string): string {
  // The stripes spread by 1.16 towards the lower edge because the cloth widens there. That edge is
  // eight scallops of 35, which lead from 140 to exactly -140; number and width must change
  // together. The cloth is painted after the goods, so steam from a high stack passes behind it.
  const stripes = [-96, -48, 0, 48, 96].map(x => `M${x - 12} -214H${x + 12}L${x * 1.16 + 14} -150H${x * 1.16 - 14}Z`).join('');
  return (
    shadow(0, 2, 150) +
    path(box(-116, -170, 9, 170) + box(107, -170, 9, 170), dim('#7a3f2e', 0.4), { stroke: INK, 'stroke-width': 2.4 }) +
    glow(0, -120, 130, 70, LIT, 0.75) +
    thing('M-112 -64H112V0H-112Z', dim('#7a4f3a', 0.42), line([-84, -56, -28, 0, 28, 56, 84].map(x => `M${x} -64V0`).join(''), INK, 2, 0.4)) +
    thing('M-124 -78H124V-62H-124Z', dim('#b67a44', 0.3)) +
    goods +
    thing(
      `M-112 -216H112L140 -152${'q-17.5 22 -35 0'.repeat(8)}Z`,
      dim('#e6d3a6', 0.3),
      path(stripes, dim(cloth, 0.25)) + path(box(-150, -222, 300, 12), LIT, { opacity: 0.2 }),
    )
  );
}
/**
 * Trays are 15 high and set 17 apart, the lowest just above the table top at -78. The steam starts
 * 8 above the highest tray: with n = 3 that tray ends at -129 and the steam begins at -137.
 */
const steamer = (x: number, n: number) =>
  Array.from({ length: n }, (_, i) =>
    thing(`M${x - 30} ${-80 - i * 17}v-15h60v15Z`, dim('#d3a865', 0.22), line(`M${x - 30} ${-85 - i * 17}h60`, INK, 1.6, 0.5)),
  ).join('') +
  path(
    stroke(
      [
        [x, -86 - n * 17],
        [x + 12, -106 - n * 17],
        [x - 4, -126 - n * 17],
        [x + 10, -150 - n * 17],
      ],
      10,
      0.3,
      0,
    ),
    '#f3ead0',
    { opacity: 0.28 },
  );
/** Fruit piled up in a flat basket. */
const heap = (x: number, colour: string) =>
  pts('-20,-97 0,-97 20,-97 -10,-111 10,-111 0,-124')
    .map(([dx, y]) => thing(circle(x + dx, y, 10.5), dim(colour, 0.16), '', 0.4))
    .join('') + thing(`M${x - 38} -96H${x + 38}L${x + 28} -79H${x - 28}Z`, dim('#b98a4a', 0.36));

/** A wine jar with its paper seal. */
const jar = (x: number, y: number, s: number) =>
  at(
    x,
    y,
    thing(
      'M-26 0C-46 -16 -50 -56 -24 -76H24C50 -56 46 -16 26 0Z',
      dim('#8a5a40', 0.3),
      path('M0 -60L20 -38L0 -16L-20 -38Z', dim('#c9452f', 0.12)) +
        path('M0 -51L13 -38L0 -25L-13 -38Z', 'none', { stroke: '#e8b25e', 'stroke-width': 2.4, opacity: 0.8 }),
    ) + thing('M-27 -74C-30 -92 -16 -98 0 -98C16 -98 30 -92 27 -74Z', dim('#c9452f', 0.25), line('M-30 -79H30', '#e8b25e', 3, 0.7)),
    s,
  );
/**
 * x is the middle and y the floor. In street() the crate at 1242 with a height of 74 has its top
 * at 1168, which is where the cat lies: change one and the other has to follow.
 */
const crate = (x: number, y: number, w: number, h: number) => {
  const [l, t] = [x - w / 2, y - h];
  return thing(
    box(l, t, w, h),
    dim('#a8713f', 0.3),
    line(`M${l} ${t + h * 0.34}h${w}M${l} ${t + h * 0.67}h${w}`, INK, 2, 0.55) +
      path(box(l, t, 11, h) + box(l + w - 11, t, 11, h) + box(l, t, w, 8), dim('#c9915a', 0.28), { stroke: INK, 'stroke-width': 1.4 }),
  );
};
/** The cat sleeps, whoever buys. */
const cat = () =>
  thing(
    'M-58 0C-70 -26 -46 -56 -8 -56C34 -58 62 -36 58 -10C56 -2 50 0 44 0Z',
    dim('#e8b27a', 0.16),
    path('M-10 -60L-2 -34L8 -60ZM14 -60L20 -34L30 -58ZM36 -54L36 -32L50 -42Z', dim('#a8612f', 0.2)) + path(oval(0, 6, 60, 16), '#f6e4c0', { opacity: 0.55 }),
    0.35,
  ) +
  thing('M52 -14C66 0 34 10 -4 3C-14 1 -14 -8 -4 -8C20 -4 36 -8 44 -20Z', dim('#d99a5c', 0.16), '', 0.3) +
  thing(
    'M-66 -10C-70 -24 -66 -34 -62 -46L-50 -36C-44 -38 -36 -38 -30 -36L-18 -46C-14 -34 -12 -22 -16 -10C-22 2 -58 2 -66 -10Z',
    dim('#f0c08a', 0.14),
    path('M-62 -46L-50 -36L-58 -28ZM-18 -46L-30 -36L-22 -28Z', dim('#a8612f', 0.25)) + path(oval(-41, -6, 13, 8), '#fbeccb', { opacity: 0.8 }),
    0.3,
  ) +
  path('M-57 -19q5 5 10 0M-35 -19q5 5 10 0M-43 -11h4l-2 3Z', 'none', { stroke: INK, 'stroke-width': 2.4, 'stroke-linecap': 'round' });

/** A paper umbrella put down to dry: one looks into its slanting roof from above. */
function umbrella(): string {
  // The top lies up and to the left of the rim's centre at 0, -66; this shift alone makes the roof
  // look tilted.
  const [px, py] = [-34, -92];
  // The half step puts corner 3 at 90 degrees, that is at 0, 0, so the umbrella touches the ground
  // at its own origin.
  const rim = Array.from({ length: 14 }, (_, i) => {
    const a = ((i + 0.5) / 14) * 2 * Math.PI;
    return [84 * Math.cos(a), -66 + 66 * Math.sin(a)] as const;
  });
  /** A line around the roof, at this share of the way from its top to the rim. */
  const round = (t: number) => `M${rim.map(([x, y]) => `${n1(px + (x - px) * t)} ${n1(py + (y - py) * t)}`).join('L')}Z`;
  // The handle is painted first and vanishes under the roof. Corners 2 to 7, from about 64 to 193
  // degrees, bound the shaded part at the lower left, since y grows downwards.
  return (
    shadow(10, 0, 90) +
    path(stroke(pts('-30,-80 -70,-30 -104,-4'), 7, 1, 1), dim('#8a5a3a', 0.3), { stroke: INK, 'stroke-width': 2 }) +
    thing(
      round(1),
      dim('#c9503a', 0.26),
      path(
        `M${px} ${py}L${rim
          .slice(2, 8)
          .map(([x, y]) => `${n1(x)} ${n1(y)}`)
          .join('L')}Z`,
        '#0b2029',
        { opacity: 0.26 },
      ) +
        line(round(0.84), dim('#f0dfb4', 0.14), 5, 0.75) +
        line(rim.map(([x, y]) => `M${px} ${py}L${n1(x)} ${n1(y)}`).join(''), INK, 1.8, 0.5),
      0.34,
    ) +
    thing(circle(px, py, 8), dim('#e2b565', 0.2))
  );
}
/**
 * The two middle fruits lie 8 higher than the outer ones. The basket is painted over them and
 * hides their lower parts.
 */
const basket = (x: number, y: number) =>
  at(
    x,
    y,
    [-30, -10, 12, 32].map((dx, i) => thing(circle(dx, -40 - (i % 3 ? 8 : 0), 15), dim(i % 2 ? '#e8853a' : '#d9653b', 0.1), '', 0.35)).join('') +
      thing('M-54 -38H54L42 0H-42Z', dim('#b98a4a', 0.3), line('M-54 -26H54M-50 -13H50M-30 -38L-24 0M-10 -38L-8 0M10 -38L8 0M30 -38L24 0', INK, 1.8, 0.5)),
  );

/** A sparrow that looks for crumbs. */
const sparrow = (x: number, y: number, s: number | readonly [number, number], nod = 0) =>
  shadow(x, y + 1, 26) +
  at(
    x,
    y,
    line('M-2 0V-8M8 0V-8', INK, 2.4) +
      thing('M-16 -16L-44 -24L-42 -14L-14 -6Z', dim('#6a4630', 0.3)) +
      thing(
        'M-24 -14C-20 -32 -2 -38 12 -36C24 -46 42 -40 40 -24C38 -10 22 -4 6 -4C-8 -4 -18 -8 -24 -14Z',
        dim('#a87448', 0.24),
        path(oval(16, -6, 26, 12), '#ecd9b0', { opacity: 0.7 }) +
          path('M8 -40H44V-31C32 -33 20 -34 8 -30Z', dim('#6a3f2a', 0.2)) +
          path(oval(-8, -20, 16, 7), dim('#6a4630', 0.3)),
        0.3,
      ) +
      path('M39 -29L50 -24L39 -21Z', '#d9a04a', { stroke: INK, 'stroke-width': 1.6 }) +
      path(circle(31, -27, 2.6), INK),
    s,
    nod,
  );

/** Night comes from the edges and the foot. */
const evening = () => {
  const sides = fromBothSides();
  return (
    sides.def +
    path(box(0, TOP, W, FOOT - TOP), sides.url) +
    wash(
      1080,
      FOOT,
      [
        [0, '#07151b', 0],
        [1, '#07151b', 0.6],
      ],
      W,
      FOOT,
    )
  );
};

/**
 * The order is the depth: each piece covers those before it. evening() darkens the houses, paving
 * and stalls; what follows it, from the reflections under the stalls to the sparrows, keeps its
 * full colours. The second stall is mirrored by a negative width, so its first heap, at -74, ends
 * up on the right.
 */
const street = (): string =>
  lane() +
  front(-70, 'wdww', 90) +
  front(446, 'wsdw', 90) +
  eaves(-30, 274, 490, 1) +
  eaves(462, 750, 490, -1) +
  eaves(-30, 290, 664, 1) +
  eaves(446, 750, 664, -1) +
  paving() +
  glow(366, 850, 270, 110, '#ffe0a0', 0.7) +
  shine(366, 880, 330, 70, 0.34) +
  lantern(250, 676, 34, { cord: 16 }) +
  lantern(480, 676, 34, { cord: 16 }) +
  at(108, 1044, stall('#c9452f', steamer(-60, 2) + steamer(8, 3) + steamer(76, 1)), 1.06) +
  at(636, 1054, stall('#2f7a78', heap(-74, '#8fa85c') + heap(0, '#e8853a') + heap(74, '#c9452f')), [-1.06, 1.06]) +
  evening() +
  shine(120, 1062, 80, 70, 0.4) +
  shine(600, 1072, 70, 70, 0.4) +
  shadow(130, 1240, 140) +
  jar(38, 1206, 1) +
  jar(204, 1228, 0.92) +
  crate(112, 1242, 136, 74) +
  at(114, 1168, cat()) +
  stoneLamp(664, 1216, 82, DUSK) +
  at(590, 1250, umbrella()) +
  basket(676, 1262) +
  shine(640, 1288, 120, 74, 0.3) +
  path(
    pts('262,1352 276,1360 288,1350 282,1372 298,1364 318,1402')
      .map(([x, y]) => circle(x, y, 2.4))
      .join(''),
    '#ecd9b0',
    { opacity: 0.7 },
  ) +
  sparrow(200, 1350, 1) +
  sparrow(360, 1364, [-1, 1]) +
  sparrow(262, 1410, 1.1, 10) +
  motes(W, FOOT, 12, '#ffe0a0', 8, 2, 700);

/**
 * The street keeps its heights from 420 to 1440; TOP is passed on as the origin, and the picture
 * is 720 by 1020.
 */
export const market = (): Picture => ({ svg: svg(W, FOOT - TOP, street(), 0, TOP), size: [W, FOOT - TOP], scale: 1.25, opaque: true, group: 'ui/shop/market' });
