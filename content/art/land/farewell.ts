// Where one says farewell: a pavilion above the river, a willow, and a boat that is already on its way.
import { line } from '../draw/pen';
import { at, box, circle, curve, glow, linear, mix, type Point, path, pts, rng, stroke } from '../draw/shape';
import { dim, INK, LIT, shadow, thing } from './evening';
import { lantern } from './landmarks';
import { birds, HOUR, scene, wash } from './scenery';

/**
 * The birds and the willow's bark take their ink from here, while farewell names the same hour to
 * scene as 'ember'; a change of hour has to be made in both places.
 */
const EMBER = HOUR.ember;
/**
 * The height where water begins. It fixes the top of the river and, as 842 / 1280 = 0.658, the
 * horizon given to scene, so the two cannot drift apart. Boat, bank and pavilion have heights of
 * their own and do not follow it.
 */
const WATER = 842;

/** The sun's way across the water, and long calm waves. */
function river(): string {
  // Both sets of waves draw from this one stream, gleam first with two numbers per wave. Another
  // call to next() in between, or another count of gleams, moves every dark wave too.
  const next = rng(5);
  // Here l is half the length, since the wave runs from x - l to x + l, with its middle raised by
  // 1.5.
  const wave = (x: number, y: number, l: number, w: number) =>
    stroke(
      [
        [x - l, y],
        [x, y - 1.5],
        [x + l, y],
      ],
      w,
      0,
      0,
      0.5,
    );
  const gleam = Array.from({ length: 22 }, (_, i) => {
    // The power 1.3 packs the gleams closer near the horizon and spreads them towards the viewer.
    // For i = 11, t is 0.5, so the wave lies at 842 + 14 + 122 = 978, is 7 thick, reaches 22 to 77
    // to each side and has opacity 0.475.
    const t = i / 22;
    return path(wave(470 + (next() - 0.5) * 50, WATER + 14 + t ** 1.3 * 300, (70 - 30 * t) * (0.4 + next()), 4 + 6 * t), '#ffe2a0', {
      opacity: 0.75 - 0.55 * t,
    });
  });
  const dark = Array.from({ length: 18 }, () => {
    const t = next();
    return path(wave(next() * 720, WATER + 30 + t * 330, 40 + 90 * t, 3 + 5 * t), '#4a2530', { opacity: 0.28 });
  });
  const water = linear([
    [0, '#f0b070'],
    [0.2, '#c9774c'],
    [0.6, '#7a4440'],
    [1, '#3a2830'],
  ]);
  // Later strings cover earlier ones, so the gleams lie over the dark waves although both are made
  // beforehand. The box ends at 842 + 420 = 1262, lower than the lowest shore point in bank at
  // 1212, which leaves no gap between water and land.
  return water.def + path(box(0, WATER, 720, 420), water.url) + glow(470, WATER + 10, 260, 120, '#ffdf9a', 0.7) + dark.join('') + gleam.join('');
}

/** Somebody in a robe and a straw hat; the feet are at (0, 0). */
const traveller = (robe: string, bundle = '') =>
  bundle +
  thing('M-15 0C-16 -26 -12 -46 0 -46C12 -46 16 -26 15 0Z', dim(robe, 0.25)) +
  thing(circle(0, -52, 9), dim('#f0c8a0', 0.2)) +
  thing('M-24 -54C-12 -60 -5 -72 0 -74C5 -72 12 -60 24 -54C12 -50 -12 -50 -24 -54Z', dim('#d9b060', 0.16), '', 0.35);

/**
 * The traveller comes before the hull, whose side hides the feet, and before the cabin, which
 * covers the end of the bundle. The lantern's cord starts at -72 - 6 = -78, just under the top of
 * the mast at -80; move one and the other must follow.
 */
const boat = () =>
  path(stroke(pts('-130,10 0,16 150,10'), 9, 0, 0), '#ffe2b0', { opacity: 0.35 }) +
  path('M-92 6C-60 26 60 26 96 6Z', '#2a1c26', { opacity: 0.5 }) +
  at(-34, -8, traveller('#3f6f86', path(stroke(pts('16,-44 40,-20 66,14'), 5, 1, 1), dim('#8a5a3a', 0.3)))) +
  thing(
    'M-110 -22C-70 -6 60 -6 116 -26C108 0 80 12 54 12H-56C-82 12 -104 2 -110 -22Z',
    dim('#7a4a30', 0.35),
    line('M-116 -10C-60 4 60 4 120 -14', '#e0a05a', 2.4, 0.6),
  ) +
  thing(
    'M-8 -12C-8 -52 6 -60 34 -60C62 -60 76 -52 76 -14C50 -8 20 -8 -8 -12Z',
    dim('#b08a50', 0.34),
    line('M8 -58C4 -40 6 -24 8 -10M34 -60V-8M60 -58C64 -40 62 -24 60 -10', INK, 2, 0.45),
  ) +
  path('M-100 -20V-80H-97V-20Z', INK) +
  lantern(-98, -72, 17, { cord: 6, shine: 3 });

/** The pavilion; the middle of its lowest step is at (0, 0). */
function pavilion(): string {
  // Here x is the middle of the post. Each runs from -152 down to -30, a little below the upper
  // edge of the stone floor at -34, so that it stands on the floor and not behind its edge.
  const post = (x: number, w: number) => thing(box(x - w / 2, -152, w, 122), dim('#93432f', 0.3));
  const stone = dim('#8a9a8c', 0.42);
  // This lower roof ends flat at -214. The upper one starts at that height, sags to about -202 and
  // is drawn later, which hides the seam.
  const roof =
    'M-168 -150C-120 -152 -64 -176 -34 -214H34C64 -176 120 -152 168 -150C150 -134 120 -132 92 -136C40 -130 -40 -130 -92 -136C-120 -132 -150 -134 -168 -150Z';
  const top = 'M-92 -214C-52 -218 -22 -240 0 -284C22 -240 52 -218 92 -214C76 -200 40 -202 0 -202C-40 -202 -76 -200 -92 -214Z';
  const tile = dim('#3f7a74', 0.34);
  // Painted from back to front: thin inner posts, table and traveller, then the thick outer posts,
  // beam and roofs. The lantern's cord begins at -128 - 20 = -148, and the beam, reaching down to
  // -138, covers its upper end; drawn after the beam, the lantern would hang in front of it.
  return (
    shadow(4, 2, 160) +
    glow(0, -90, 170, 110, LIT, 0.8) +
    thing('M-150 -18L-140 -34H140L150 -18Z', stone) +
    thing('M-128 -18H128V0H-128Z', dim('#8a9a8c', 0.55)) +
    post(-58, 9) +
    post(58, 9) +
    thing('M-34 -66H34V-59H-34Z', dim('#a8683c', 0.3)) +
    path(box(-4, -60, 8, 28), dim('#7a3f2e', 0.4)) +
    path(`${box(-20, -75, 8, 9)}${box(10, -75, 8, 9)}`, '#f3ead0') +
    at(-78, -33, traveller('#a8442f', path(stroke(pts('6,-34 24,-44 30,-64'), 8, 1, 0.8), dim('#a8442f', 0.2), { stroke: INK, 'stroke-width': 2 }))) +
    lantern(0, -128, 26, { cord: 20, shine: 3 }) +
    thing('M-116 -66H-92V-58H-116ZM92 -66H116V-58H92Z', dim('#93432f', 0.3)) +
    post(-118, 13) +
    post(118, 13) +
    thing('M-124 -152H124V-138H-124Z', dim('#7e2f26', 0.3), line('M-124 -145H124', '#e2b565', 2, 0.6)) +
    thing(
      roof,
      tile,
      line(
        'M-26 -214C-50 -176 -80 -152 -104 -134M-9 -214C-16 -176 -26 -152 -34 -130M9 -214C16 -176 26 -152 34 -130M26 -214C50 -176 80 -152 104 -134',
        INK,
        3,
        0.4,
      ),
    ) +
    thing(top, tile, line('M0 -284C-14 -250 -34 -222 -52 -200M0 -284V-200M0 -284C14 -250 34 -222 52 -200', INK, 3, 0.4)) +
    thing(circle(0, -290, 8), '#c9974a')
  );
}

/** A willow; whoever leaves is given a twig of it. The trunk stands at (0, 0), and the wind blows towards the river. */
function willow(): string {
  // All three layers of twigs share this stream, so a new count in the first layer also rearranges
  // the two after it.
  const next = rng(9);
  const bark = mix('#54392f', EMBER.ink, 0.3);
  const boughs = [
    pts('6,-200 -30,-290 -96,-318 -168,-286'),
    pts('8,-210 -6,-310 -50,-352 -110,-350'),
    pts('14,-200 30,-300 70,-344 120,-330'),
    pts('10,-160 -36,-216 -86,-226 -128,-196'),
  ];
  /** Twigs hang from a bough, each a thin line with leaves on both sides. */
  const hung = (bough: readonly Point[], n: number, longest: number): string =>
    Array.from({ length: n }, () => {
      // The whole part of t picks a piece of the bough, the rest the way along it. With four
      // points t stays below 3, so the point at floor(t) + 1 exists; subtracting less than 1 could
      // reach past the end.
      const t = next() * (bough.length - 1.01);
      const [[x1, y1], [x2, y2]] = [bough[Math.floor(t)], bough[Math.floor(t) + 1]];
      // For t = 1.4 on the first bough this is 40% of the way from (-30, -290) to (-96, -318), so
      // (-56.4, -301.2), with x then shifted by up to 8 either way.
      const [x, y] = [x1 + (x2 - x1) * (t % 1) + (next() - 0.5) * 16, y1 + (y2 - y1) * (t % 1)];
      // The lean is between -10 and -32, so no twig hangs to the right.
      const [long, lean] = [longest * (0.45 + next() * 0.55), -10 - next() * 22];
      const top = y - 4 - next() * 18;
      // Height grows evenly with k but the lean with its square, so a twig leaves the bough almost
      // straight down and bends at the tip: at k = 0.5 it has only a quarter of its lean.
      const on = (k: number) => [x + lean * k * k, top + long * k];
      // About one leaf for every 13 units: a twig of 130 gets ten, the last exactly at its tip and
      // none where it starts.
      const leaves = Array.from({ length: Math.round(long / 13) }, (_, i) => {
        const [lx, ly] = on((i + 1) / Math.round(long / 13));
        const side = i % 2 ? 6 : -8;
        return stroke(
          [
            [lx, ly - 4],
            [lx + side * 0.6, ly + 4],
            [lx + side, ly + 15],
          ],
          5,
          0.2,
          0,
          0.4,
        );
      });
      return stroke([on(0), on(0.5), on(1)], 2.4, 1, 0.3) + leaves.join('');
    }).join('');
  const layer = (colour: string, n: number, longest: number) => boughs.map(bough => path(hung(bough, n, longest), colour)).join('');
  // The darkest and longest twigs go behind trunk and boughs, the two lighter and shorter layers
  // in front, which gives the crown its depth.
  return (
    layer('#54402f', 14, 190) +
    path('M-34 8C-14 -4 -16 -60 -22 -104C-28 -150 -16 -186 0 -216L24 -210C14 -170 20 -140 24 -100C30 -50 34 -6 62 8', bark, {
      stroke: INK,
      'stroke-width': 3,
    }) +
    path('M-16 -4C-4 -40 -8 -90 -8 -120C-8 -150 0 -180 6 -196C0 -150 6 -110 4 -70C4 -40 2 -16 -16 -4Z', '#c98a58', { opacity: 0.3 }) +
    boughs.map((bough, i) => path(stroke(bough, i < 3 ? 15 : 10, 1, 0.1, 0.02), bark)).join('') +
    layer('#75683a', 13, 165) +
    layer('#a88a48', 6, 130)
  );
}

/** The bank in front, with the road that ends here. */
function bank(): string {
  const ground = linear([
    [0, '#7a5a3c'],
    [0.3, '#5a4238'],
    [1, '#241c26'],
  ]);
  // The first seven points are repeated in the bright edge line below; change both, or the light
  // leaves the shore.
  const shore = curve(pts('-40,1104 120,1096 300,1112 420,1166 520,1212 640,1206 780,1190 780,1500,1 -40,1500,1'));
  const road = curve(pts('150,1176 290,1180 350,1240 330,1320 420,1480 140,1480 190,1330 230,1250'));
  const lit = linear([
    [0, '#e8b878', 0.75],
    [0.5, '#c98a58', 0.4],
    [1, '#8a5a48', 0.2],
  ]);
  return (
    ground.def +
    lit.def +
    path(shore, ground.url) +
    line(curve(pts('-40,1104 120,1096 300,1112 420,1166 520,1212 640,1206 780,1190'), false), '#f0b878', 3, 0.6) +
    path(road, lit.url)
  );
}

const grass = () => {
  const next = rng(3);
  const tuft = ([x, y, s]: Point) =>
    Array.from({ length: 9 }, (_, i) => {
      // The nine blades fan out around the fifth, which has no lean but its random share of up to
      // 0.15. The outermost get 0.8 to either side, as a multiple of their height.
      const lean = (i - 4) * 0.2 + (next() - 0.5) * 0.3;
      const tall = s * (0.6 + next() * 0.5);
      return stroke(
        [
          [x + (i - 4) * s * 0.09, y],
          [x + (i - 4) * s * 0.12 + lean * tall * 0.3, y - tall * 0.6],
          [x + (i - 4) * s * 0.12 + lean * tall, y - tall],
        ],
        s * 0.11,
        0.9,
        0,
        0.1,
      );
    }).join('');
  const tufts = pts('24,1206,30 386,1206,28 632,1262,34 712,1264,30 470,1236,34 560,1262,38 30,1300,50 700,1330,60 480,1340,50 80,1410,70 610,1420,76');
  // The second pass sets a paler tuft of 60% size before each dark one: 24,1206,30 gives one at
  // 36,1208 of size 18.
  return path(tufts.map(tuft).join(''), '#4d4630') + path(tufts.map(([x, y, s]) => tuft([x + s * 0.4, y + 2, s * 0.6])).join(''), '#7d6a3c');
};

/**
 * The order is the depth: sky and river, boat, bank, then pavilion, willow and grass on the bank,
 * and the wash over everything. River, willow and grass each start their own random stream, so
 * reordering them changes no shapes. The sun's 0.65 of 720 is 468, next to the 470 around which
 * river lays its gleams; the two belong together.
 */
export const farewell = (): string =>
  scene({
    hour: 'ember',
    seed: 11,
    horizon: WATER / 1280,
    sun: [0.65, 0.61, 44],
    layers: [
      { depth: 0.1, height: 240, count: 4, kind: 'pillar', gap: 0.3, at: 0.65 },
      { depth: 0.34, height: 130, count: 4, gap: 0.3, at: 0.65 },
      { depth: 0.6, height: 60, count: 5, kind: 'hill', gap: 0.3, at: 0.65 },
    ],
  }) +
  river() +
  birds(560, 800, 8, EMBER.ink) +
  at(428, 996, boat(), 0.86) +
  bank() +
  at(192, 1210, pavilion(), 0.92) +
  at(668, 1252, willow()) +
  grass() +
  wash(0, 1280, [
    [0, '#140f18', 0.55],
    [0.2, '#140f18', 0],
    [0.84, '#140f18', 0],
    [1, '#140f18', 0.4],
  ]);
