// The Fair's games of luck: the painting of each stall, and the things that are played with.
import { C } from '../../../src/rules/colours';
import { PUZZLE_HEROES } from '../../events/puzzle';
import { FAR_GUESTS } from '../../events/theme';
import { range } from '../../world/words';
import { form, INK } from '../draw/inked';
import { line } from '../draw/pen';
import { at, box, circle, curve, el, glow, linear, mix, notched, oval, path, pts, rng, svg } from '../draw/shape';
import { centred, pictures } from '../family';
import { hero } from '../figures/hero';
import { personOf } from '../figures/people';
import { building, roof } from '../land/buildings';
import { boat, lantern, pagoda } from '../land/landmarks';
import { branch, pine, rocks } from '../land/plants';
import { HOUR, type HourName, motes, type Place, scene } from '../land/scenery';
import { itemIcon, plainIcon } from '../things/icon';
import type { Picture } from '../types';

/**
 * Builds the pictures under ui/fair/ as SVG text, from the stalls' backgrounds to loose pieces
 * such as cards. The patterns at the end take a word from the path and look it up in STALLS or
 * THINGS, or hand a number to portrait or road; a word with no entry gives undefined. Backgrounds
 * go through painted and count from the top left corner, while loose pieces go through small or
 * large and have (0, 0) in their middle. Later text covers earlier text, so the order of a sum is
 * the order of its layers.
 */
const [RED, DEEP_RED, WOOD] = ['#b8392c', '#6f1c1e', '#7a4a2a'];
const solid = (d: string, fill: string, over = '') => form(d, fill, { line: 3, over }).art;
/**
 * Copy i is turned by 360 * i / count degrees about (0, 0), sixteen copies thus by 22.5 each, so
 * drawing has to set its art at the wanted radius itself.
 */
const around = (count: number, drawing: (i: number) => string) =>
  range(count, 0)
    .map(i => at(0, 0, drawing(i), 1, (360 * i) / count))
    .join('');
/**
 * The shadow lies outside the scaled group and is therefore multiplied by size itself. The id must
 * belong to somebody personOf can find, since look is read from the result at once.
 */
const standing = (id: number, x: number, y: number, size: number, flip = false) =>
  path(oval(x, y, 52 * size, 11 * size), INK, { opacity: 0.35 }) + at(x, y, hero(personOf(String(id))!.look, 'wait', { line: 4.5, flip }), size);

// ---- paintings ----

const painted = (name: string, w: number, h: number, inner: string): Picture => ({
  svg: svg(w, h, inner),
  size: [w, h],
  scale: 1.5,
  opaque: true,
  group: `fair_${name}`,
});

/**
 * Further ridges are taller: with h at 1076 they measure about 274, 194 and 113. The furthest is
 * of peaks, the others of hills.
 */
function land(w: number, h: number, place: Place): string {
  const layers = [0.15, 0.4, 0.65].map((depth, i) => ({
    depth,
    height: 0.3 * h * (1 - depth),
    count: 5,
    kind: i ? ('hill' as const) : ('peak' as const),
    step: 6,
  }));
  // place is spread last, so that a caller's horizon, ground or layers replace the defaults before
  // it.
  return scene({ w, h, horizon: 0.55, ground: 'stone', layers, ...place });
}

/** A rope of lanterns that sags across the picture. */
function garland(w: number, y: number, count: number, size: number): string {
  // Half a sine wave: the rope is at y at both edges and 44 lower in the middle, so one hung at 70
  // sags to 114.
  const sag = (x: number) => y + 44 * Math.sin((Math.PI * x) / w);
  const xs = range(count).map(i => (w * (i - 0.5)) / count);
  // Rope and lanterns both take their height from sag and must go on doing so, or the lanterns
  // would come off the rope. 0 and w carry it to the edges.
  const rope = curve(
    [0, ...xs, w].map(x => [x, sag(x)]),
    false,
  );
  return line(rope, INK, 2.5) + xs.map((x, i) => lantern(x, sag(x) + 10, size, { cord: 10, colour: i % 2 ? C.amber : undefined })).join('');
}

/** A stall's painting is dark at the foot, where its buttons stand. */
function stall(name: string, hour: HourName, front: string, place: Place = {}, h = 1076): Picture {
  const w = 652;
  // Clear down to 62% of the height, then darker towards the foot: at 1076 the shade begins near
  // 667 and reaches 0.78 near 882.
  const dusk = linear([
    [0.62, C.night, 0],
    [0.82, C.night, 0.78],
    [1, C.night, 0.92],
  ]);
  const dark = dusk.def + el('rect', { width: w, height: h, fill: dusk.url });
  // The shade lies over the land and the front alike, and the motes come after it to keep their
  // glow. The seed comes from the length of the name, so lamp and boat both get 28 unless place
  // brings its own.
  return painted(name, w, h, land(w, h, { hour, seed: name.length * 7, ...place }) + front + dark + motes(w, h * 0.8, 26, '#ffd27a', name.length));
}
const street = (y: number) => at(70, y, building('inn', 0.9)) + at(590, y, building('stall', 0.9));

function longTable(): string {
  const guests = [10012, 10020, 10034, 10049].map((id, i) => standing(id, 96 + 154 * i, 680, 1.02, i > 1)).join('');
  const dishes = ['dumpling-bao bone', 'teapot jade', 'roast-chicken gold', 'noodles bone', 'bowl-of-rice paper'].map((dish, i) => {
    const [outline, material] = dish.split(' ');
    return at(76 + 125 * i, 632, itemIcon(outline, material as 'bone', 74));
  });
  const cloth = solid(box(-10, 676, 672, 84), RED, line('M-10 742H662', C.gold, 5));
  // The cloth, from 676 down, hides the guests' feet at 680, the table top covers the cloth's
  // upper edge, and the dishes come last. Otherwise the guests would stand in front of the table.
  return garland(652, 70, 7, 34) + guests + cloth + solid('M14 634H638L668 680H-16Z', '#a9713c') + dishes.join('');
}

function jetty(): string {
  // Seams are 62 apart at the far edge and 76 at the near one, so they spread towards the viewer;
  // for i = 6 the seam runs straight down at 356.
  const planks = range(11)
    .map(i => line(`M${62 * i - 16} 600L${76 * i - 100} 720`, '#3c2416', 2.5))
    .join('');
  // Steps of 150 from 100 fit four guests into the width of 652; a fifth would stand at 700,
  // outside the picture.
  const guests = FAR_GUESTS.map((id, i) => standing(id, 100 + 150 * i, i % 3 ? 664 : 684, 0.98, i > 1)).join('');
  return boat(430, 385, 130, HOUR.dawn) + boat(120, 350, 56, HOUR.dawn) + solid(box(-10, 600, 672, 120), WOOD, planks) + guests;
}

const STALLS: Readonly<Record<string, () => Picture>> = {
  lamp: () => stall('lamp', 'night', street(760) + garland(652, 60, 7, 30), { horizon: 0.66 }),
  pane: () =>
    stall(
      'pane',
      'jade',
      solid(
        box(-10, 96, 672, 660),
        '#3a2a22',
        range(10)
          .map(i => line(`M${65 * i - 30} 90v680`, INK, 2, 0.5))
          .join(''),
      ) + at(326, 96, roof(760, 0, 110)),
    ),
  jar: () => stall('jar', 'dusk', street(660) + garland(652, 170, 6, 30)),
  tower: () => stall('tower', 'night', '', { sun: [0.78, 0.2, 44], horizon: 0.7 }),
  table: () => stall('table', 'ember', longTable(), { horizon: 0.5 }),
  boat: () => stall('boat', 'dawn', jetty(), { horizon: 0.28, ground: 'water', sun: [0.8, 0.2, 38] }, 1008),
  faces: () => stall('faces', 'dusk', street(700) + garland(652, 56, 8, 24), { horizon: 0.6 }),
};

/** What is seen through the pane when it is clear. */
const paneView = () =>
  painted(
    'pane',
    480,
    480,
    land(480, 480, { hour: 'dusk', seed: 9, horizon: 0.62, ground: 'water', sun: [0.3, 0.26, 44] }) +
      pagoda(380, 300, 46, HOUR.dusk) +
      boat(190, 410, 130, HOUR.dusk) +
      at(290, 420, hero(personOf('10003')!.look, 'wait', { line: 4.5, flip: true }), 0.78) +
      branch(0, 50, 150, HOUR.dusk) +
      garland(480, 6, 5, 24),
  );

/** A hero of the puzzle. Each has another time of day behind him, so that even a strip of sky tells whose it is. */
function portrait(id: number): Picture {
  // The id has to be among the first three of PUZZLE_HEROES, since n picks the hour and the sun's
  // place from lists of three. A further hero needs an entry in both.
  const n = PUZZLE_HEROES.indexOf(id);
  const hour = (['jade', 'ember', 'snow'] as const)[n];
  const sky = land(548, 600, { hour, seed: id, horizon: 0.72, sun: [[0.16, 0.84, 0.14][n], 0.14, 40] });
  return painted(`portrait_${id}`, 548, 600, sky + glow(274, 300, 270, 300, HOUR[hour].light, 0.45) + standing(id, 274, 572, 2.3));
}

/** The road at a stage from 1 to 4: the rubble lies further off each time, and lamps follow the paving. */
function road(stage: number, name = `road_${stage}`): Picture {
  const H = HOUR.dawn;
  // The fixed seed gives the same road on each call. The slabs draw from r before the rubble does,
  // so a change in their number moves the stones too.
  const r = rng(5);
  const [far, near] = [300, 630];
  // Paving runs from the near end up to about this y, and rubble lies beyond it. At stage 4 it
  // equals far, which leaves no rubble.
  const mended = [600, 500, 420, far][stage - 1];
  const depth = (y: number) => (y - far) / (near - far);
  const distant = (colour: string, y: number) => mix(colour, H.mist, 0.5 * (1 - depth(y)));
  /** A point of the road: `side` runs from -1 at its left edge to 1 at its right one. */
  const on = (side: number, y: number): [x: number, y: number] => {
    // y must stay between far and near: outside them away or depth is negative, and a negative
    // number raised to a fraction is NaN. At y 465 the middle of the road lies near 375 and half
    // its width is about 95.
    const away = 1 - depth(y);
    return [340 + 70 * Math.sin(4.4 * away) * away ** 0.7 + side * (9 + 190 * depth(y) ** 1.15), y];
  };
  const ys = range(17, 0).map(i => far + (near - far) * (i / 16) ** 1.4);
  // Goes down the left edge and back up the right one; without the reversal the outline would
  // cross itself.
  const strip = (left: number, right: number) => `M${[...ys.map(y => on(left, y)), ...ys.map(y => on(right, y)).reverse()].join('L')}Z`;

  const soil = linear([
    [0, H.mist],
    [0.3, '#a08a70'],
    [1, '#6d5a48'],
  ]);
  const ruts = [-0.6, 0.4].map(side => path(strip(side, side + 0.2), H.ink, { opacity: 0.16 })).join('');
  const bed = path(strip(-1.14, 1.14), H.ink, { opacity: 0.25 }) + soil.def + path(strip(-1, 1), soil.url) + ruts;

  let paving = '';
  for (let y = near, row = 0; y > mended; row++) {
    // Rows shrink with distance: the first runs from 630 to 591, and at stage 1 it is the only
    // one. The clamp keeps on within its range and lets y land exactly on 300 at stage 4, which
    // ends the loop.
    const top = Math.max(far, y - 5 - 34 * depth(y));
    const joints = row % 2 ? [-1, -0.4, 0.3, 1] : [-1, -0.1, 0.55, 1];
    for (const [i, right] of joints.slice(1).entries()) {
      const slab = `M${[on(joints[i], top), on(right, top), on(right, y), on(joints[i], y)].join('L')}Z`;
      paving += path(slab, distant(mix('#8d9c92', '#b9c1ac', r()), y), { stroke: distant('#3c5258', y), 'stroke-width': 0.8 + 2.4 * depth(y) });
    }
    y = top;
  }
  const rubble = range(20).map(i => {
    // r is called before the test below, so a stone that is left out still uses up its number and
    // the later ones don't shift.
    const [x, y] = on(1.7 * (r() - 0.5), far + 14 + 14 * i);
    return y < mended - 4 ? rocks(x, y, 8 + 72 * depth(y), H, i, distant('#7d8a88', y)) : '';
  });
  const lamp = line('M0 0V-110', INK, 6) + lantern(0, -128, 34, { cord: 0 });
  // Lamps stand in pairs where the road is paved: no pair at stage 1, one at stage 2, two at stage
  // 3, four at stage 4. A side of 1.3 keeps them clear of the bed, which ends at 1.14.
  const lamps = [330, 366, 430, 530].flatMap(y => (y < mended ? [] : [-1.3, 1.3].map(side => at(...on(side, y), lamp, 0.22 + 0.9 * depth(y)))));
  const ground = land(680, 620, { hour: 'dawn', seed: 4, horizon: 0.49, ground: 'grass' });
  return painted(name, 680, 620, ground + pine(618, 424, 150, H, 2, true) + bed + paving + rubble.join('') + lamps.join(''));
}

// ---- the turntable ----

const small = (w: number, h: number, inner: string) => centred('fair', w, h, inner);
const large = (name: string, w: number, h: number, inner: string) => centred(`fair_${name}`, w, h, inner, { scale: 1.5 });

/**
 * The ring of bulbs is turned by 11.25, half the 22.5 between two of them, so that the middle of a
 * field points straight up and not a spoke.
 */
const wheel = () =>
  large(
    'wheel',
    644,
    644,
    solid(circle(0, 0, 316), RED) +
      line(circle(0, 0, 311), C.gold, 5) +
      at(
        0,
        0,
        around(16, () => line('M0 -204V-308', DEEP_RED, 4) + glow(0, -299, 16, 16, C.goldHi, 1) + path(circle(0, -299, 4.5), '#fff6d8')),
        1,
        11.25,
      ) +
      solid(circle(0, 0, 202), C.gold),
  );
/** The lamp's paper shade, with the horses that run round in it. */
const hub = () =>
  large(
    'hub',
    400,
    400,
    path(circle(0, 0, 194), '#d9853b') +
      glow(0, 0, 240, 240, '#fff3c4', 1) +
      around(8, () => at(0, -156, plainIcon('horse-head', 52, mix(DEEP_RED, C.amber, 0.25))) + at(0, 0, line('M0 -124V-194', DEEP_RED, 3, 0.5), 1, 22.5)) +
      solid(circle(0, 0, 124), C.deep) +
      line(circle(0, 0, 124), C.gold, 4) +
      line(circle(0, 0, 194), INK, 3),
  );

// ---- the jar ----

function jar(): Picture {
  const body = curve(pts('-72,-124,1 72,-124,1 84,-92 150,-20 140,90 84,164,1 -84,164,1 -140,90 -150,-20 -84,-92'));
  const bands = line('M-160 -40Q0 10 160 -40M-150 112Q0 160 150 112', C.gold, 7);
  const label = at(0, 50, solid(box(-46, -46, 92, 92), RED), 1, 45) + at(0, 50, plainIcon('clover', 64, C.goldHi));
  const mouth = solid(oval(0, -130, 98, 28), C.gold) + path(oval(0, -130, 78, 17), '#fff3c4') + glow(0, -134, 120, 44, '#fff3c4', 0.9);
  return large('jar', 340, 360, path(oval(0, 162, 130, 16), INK, { opacity: 0.45 }) + solid(body, '#3f8a86', bands) + label + mouth);
}

// ---- the tower of cards ----

function floor(): Picture {
  const room = path(box(-326, -220, 652, 440), '#2a1c1a') + glow(0, 20, 380, 240, '#c9772f', 0.6);
  const posts = [-326, 308].map(x => solid(box(x, -220, 18, 440), RED)).join('');
  const tiles = range(27, 0).map(
    i => line(`M${-312 + 24 * i} -220v58`, INK, 2.5, 0.55) + path(circle(-324 + 24 * i, -160, 8), C.mist, { stroke: INK, 'stroke-width': 2 }),
  );
  const eaves = solid(box(-330, -162, 660, 24), DEEP_RED) + solid(box(-330, -222, 660, 62), C.teal) + tiles.join('');
  return large('floor', 652, 440, room + posts + solid(box(-330, 204, 660, 18), WOOD) + eaves);
}

function door(): Picture {
  // x is the left edge of a leaf 155 wide, so leaves at -155 and 0 meet in the middle and fill the
  // width of 310.
  const leaf = (x: number) => {
    const bars =
      range(4)
        .map(i => `M${x + 17 + 24 * i} -154v210`)
        .join('') +
      range(6)
        .map(i => `M${x + 17} ${-154 + 30 * i}h120`)
        .join('');
    const pane =
      path(box(x + 17, -154, 120, 210), '#f0c27a') +
      glow(x + 77, -50, 70, 110, '#fff3c4', 0.8) +
      line(bars, DEEP_RED, 4) +
      line(box(x + 17, -154, 120, 210), INK, 3);
    return solid(box(x, -172, 155, 344), RED) + pane + line(notched(x + 17, 78, 120, 74, 10), C.gold, 3);
  };
  return large('door', 310, 344, leaf(-155) + leaf(0));
}

const card = (fill: string, over: string) =>
  small(112, 152, solid(notched(-54, -74, 108, 148, 8), fill, line(notched(-50, -70, 100, 140, 8), C.gold, 2) + over));

const THINGS: Readonly<Record<string, () => Picture>> = {
  wheel,
  wheel_hub: hub,
  slot: () => small(98, 98, solid(circle(0, 0, 46), C.deep) + line(circle(0, 0, 43), C.gold, 3.5)),
  slot_won: () => small(98, 98, path(circle(0, 0, 46), C.night, { opacity: 0.68 })),
  slot_light: () => small(160, 160, glow(0, 0, 80, 80, '#ffe9a8', 0.75) + line(circle(0, 0, 48), '#fffbe8', 8)),
  chest: () => small(150, 150, itemIcon('locked-chest', 'gold', 132)),
  dish: () => small(200, 200, itemIcon('hot-meal', 'gold', 184)),
  jar,
  pane: paneView,
  pane_fog: () =>
    small(80, 80, path(box(-40, -40, 80, 80), C.haze) + glow(6, -6, 46, 46, C.paperHi, 0.9) + line('M-30 -12L-12 -30M-30 -22L-22 -30', '#ffffff', 3, 0.7)),
  pane_flash: () => small(80, 80, path(box(-40, -40, 80, 80), C.goldHi, { opacity: 0.55 }) + line(box(-38, -38, 76, 76), '#fffbe8', 4)),
  pointer: () => small(96, 96, path('M0 -47L13 -32H-13Z', C.gold, { stroke: INK, 'stroke-width': 2 })),
  floor,
  door,
  roof: () => large('roof', 652, 300, at(0, 136, roof(330, 0, 96), 1.86) + lantern(0, -96, 40, { cord: 0, shine: 1.2 })),
  card_face: () => card(C.lacquerHi, ''),
  card_back: () => card(RED, at(0, 0, line(box(-30, -30, 60, 60), C.gold, 2), 1, 45) + plainIcon('asian-lantern', 52, C.goldHi)),
  card_ribbon: () => small(116, 30, solid('M-56 -13H56L48 0L56 13H-56L-48 0Z', RED)),
  // As wide as a portrait, and a sixth of its height of 600.
  strip: () => small(548, 100, line('M-274 -50H274M-274 50H274', INK, 3, 0.7)),
  strip_locked: () => small(548, 100, line(box(-271, -47, 542, 94), C.goldHi, 5)),
  // The finished road under a name and group of its own. The pattern for road_1 to road_4 doesn't
  // match this word, so it is found in this table.
  road_beast: () => road(4, 'road_beast'),
};

/**
 * The general pattern stands last because it also matches the ground_, portrait_ and road_ paths,
 * for which THINGS has no entries apart from road_beast.
 */
export default pictures({
  draws: [
    [/^ui\/fair\/ground_(\w+)$/, name => STALLS[name]?.()],
    [/^ui\/fair\/portrait_(\d+)$/, id => portrait(Number(id))],
    [/^ui\/fair\/road_([1-4])$/, stage => road(Number(stage))],
    [/^ui\/fair\/(\w+)$/, name => THINGS[name]?.()],
  ],
  paths: PUZZLE_HEROES.map(id => `ui/fair/portrait_${id}`),
});
