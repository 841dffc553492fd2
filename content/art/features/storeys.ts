// Storeys: the rooms of its two towers, the wall that they stand on, chests, and the maps with a tower for each scene.
import { C } from '../../../src/rules/colours';
import { STOREYS } from '../../../src/rules/storeys';
import patamonster from '../../tables/patamonster';
import { type STOREYS_CHESTS, STOREYS_HERO } from '../../world/storeys';
import { range } from '../../world/words';
import { sh } from '../draw/inked';
import { at, box, glow, linear, notched, oval, path } from '../draw/shape';
import { rays, shadow, slash } from '../effects/strokes';
import { breathing, type Effect, moving } from '../effects/tracks';
import { centred, pictures, piece } from '../family';
import { hero } from '../figures/hero';
import { personOf } from '../figures/people';
import { house, part, pennant, roof } from '../land/buildings';
import { lantern } from '../land/landmarks';
import { pine } from '../land/plants';
import { HOUR, type HourName, mist, motes, painting, scene } from '../land/scenery';
import { iconPath, named, numbered, spinePath } from '../paths';
import { MATERIAL } from '../things/icon';

/**
 * Maps count from 1, so map 1 is at dusk and map 2 at night, for the sky as well as for the
 * towers.
 */
const HOURS: readonly HourName[] = ['dusk', 'night'];
const STONE = '#5d7f80';

// ---- the board ----

interface Colours {
  /**
   * The window bars and the dark edge of the pillars are made from this by shading, so one colour
   * is enough for all the woodwork.
   */
  wood: string;
  tiles: string;
  /** The colours of the back wall, top and bottom. It is dark where the power is written. */
  wall: readonly [string, string];
  /**
   * Fills the windows and the soft glow in the middle of the room.
   */
  light: string;
}
/**
 * The hero's rooms are cool and green, the foes' red and brown, so the two towers can be told
 * apart at a glance.
 */
const OWN: Colours = { wood: '#7a4a30', tiles: '#2f6068', wall: ['#14303a', '#5f9488'], light: '#d8f0c8' };
const FOE: Colours = { wood: '#8f3026', tiles: '#6a3a44', wall: ['#2e1a20', '#b06c3a'], light: '#ffd27a' };
/** The y of a room's floor, measured from the anchor of its cell. */
const FEET = 92;
/**
 * The top edge of a room. It is derived from FEET, so a room is exactly one storey high and rooms
 * placed STOREYS.floor apart meet without a gap.
 */
const TOP = FEET - STOREYS.floor;

/** A room. It has no ceiling: that is the floor of the room above. */
function room({ wood, tiles, wall, light }: Colours): string {
  // The top colour holds for the first 15 per cent of the height before it starts to change into
  // the lower one.
  const back = linear([
    [0.15, wall[0]],
    [1, wall[1]],
  ]);
  // x is the middle of the window: at 100 the pane reaches from 82 to 118, and the bars use the
  // same numbers. Change them together.
  const window = (x: number) =>
    path(notched(x - 18, 6, 36, 54, 5), light, { stroke: C.line, 'stroke-width': 3, opacity: 0.7 }) +
    path(`M${x} 6v54M${x - 18} 24h36M${x - 18} 42h36`, 'none', { stroke: sh(wood), 'stroke-width': 3 });
  // The gold foot is 12 high and ends at FEET, level with the floor.
  const pillar = (x: number) =>
    part(box(x - 8, TOP, 16, STOREYS.floor), wood, path(box(x - 8, TOP, 5, STOREYS.floor), sh(wood)) + path(box(x - 8, FEET - 12, 16, 12), C.gold), 2.6);
  // Drawn for the right side; the left one is the same art mirrored by a scale of -1. The board of
  // the floor above is painted after both and covers their upper edge.
  const eave = part(`M134 ${TOP}H150Q160 ${TOP + 10} 174 ${TOP + 2}Q170 ${TOP + 24} 134 ${TOP + 22}Z`, tiles, '', 2.6);
  return [
    back.def + path(box(-144, TOP, 288, STOREYS.floor), back.url),
    glow(0, 50, 110, 42, light, 0.5) + window(-100) + window(100) + pillar(-144) + pillar(144),
    eave + at(0, 0, eave, [-1, 1]),
    part(box(-152, TOP + 2, 304, 10), '#b67a44', path(box(-152, TOP + 2, 304, 3), '#e8b878'), 2.6),
  ].join('');
}

const roofed = () => room(OWN) + roof(336, TOP - 2, 66, OWN.tiles);
/**
 * The pennants come before the room, so that its walls cover the lower ends. The opposite signs of
 * 0.6 make the two mirror each other.
 */
const terraced = () => pennant(-146, TOP, 84, '#c9452f', 0.6) + pennant(146, TOP, 84, '#c9452f', -0.6) + room(FOE);
/**
 * The keys are the last digit of the picture names, and the pattern below lets 5 to 8 through. A
 * new room has to be added in both places.
 */
const ROOMS: Readonly<Record<string, () => string>> = { 5: () => room(OWN), 6: roofed, 7: () => room(FOE), 8: terraced };

const steps = () => part('M-170 17L-160 2H160L170 17Z', '#8aa69c', path(box(-170, 2, 340, 4), C.haze), 2.6);

function wall(): string {
  const face = linear([
    [0, sh(STONE, 0.2)],
    [0.6, C.night],
  ]);
  // Courses are 42 high and stones 120 wide. Odd rows are shifted by 60, half a stone, so that the
  // upright joints do not run through: row 1 has its joints between y = 58 and 100.
  const joints = range(5, 0).map(
    row =>
      `M0 ${58 + row * 42}h720${range(7, 0)
        .map(i => `M${i * 120 + (row % 2) * 60 - 24} ${16 + row * 42}v42`)
        .join('')}`,
  );
  return (
    face.def +
    path(box(0, 0, 720, 310), face.url) +
    path(joints.join(''), 'none', { stroke: C.line, 'stroke-width': 3, opacity: 0.45 }) +
    part(box(-10, 3, 740, 14), STONE, '', 3)
  );
}

/** A chest with the middle of its foot at (0, 0). */
function chest(colour: string): string {
  // Box and lid both get these same bands, so the metal runs on in a straight line across the gap
  // between them.
  const bands = path(box(-32, -72, 9, 72) + box(23, -72, 9, 72), C.goldLo);
  return (
    part(box(-44, -40, 88, 37), colour, path(box(-44, -40, 24, 40), sh(colour)) + bands, 3) +
    part('M-47 -38C-47 -78 47 -78 47 -38Z', colour, bands, 3) +
    part(notched(-9, -46, 18, 22, 4), C.goldHi, path(oval(0, -35, 2.6, 5), C.line), 2.4)
  );
}

/**
 * What is in more comes last and wins over the values here. Layers given there would replace these
 * as a whole, not be added to them.
 */
const land = (hour: HourName, seed: number, horizon: number, more = {}) =>
  scene({
    hour,
    seed,
    horizon,
    sun: [0.2, 0.2, 46],
    layers: [
      { depth: 0.1, height: 480, count: 5, kind: 'pillar' },
      { depth: 0.4, height: 260, count: 4 },
    ],
    ...more,
  });
/**
 * The map number also goes into the seeds, so the two skies differ in their hills and motes as
 * well as in the hour.
 */
const sky = (map: number) => land(HOURS[map - 1], 20 + map, 0.9) + motes(720, 1100, 22, FOE.light, map, 3, 200);

// ---- the maps ----

/** The feet of the four towers, from far to near. */
const CRAGS = [
  [525, 412],
  [195, 642],
  [530, 872],
  [195, 1102],
] as const;

/**
 * Paints from back to front: the land, then the crags from far to near, then the bridges over
 * them.
 */
function map(number: number): string {
  const hour = HOUR[HOURS[number - 1]];
  // The third value is the opacity: from 0.55 of its height downwards the rock fades to nothing,
  // so a crag has no hard lower edge.
  const rock = linear([
    [0, sh(STONE, 0.3)],
    [0.55, sh(STONE, 0.6), 0.95],
    [1, sh(STONE, 0.6), 0],
  ]);
  // The crag is drawn around the place where its tower stands, so the numbers in CRAGS are where
  // (0, 0) of this art goes.
  const crag = ([x, y]: readonly [number, number], i: number) => {
    // Crags right of the middle of the 720 wide map have their pine on the right, the others on
    // the left. That keeps the inner side free for the bridges.
    const outwards = x > 360 ? 1 : -1;
    const body =
      path('M-140 0L-150 60L-128 110L-146 200L-130 380H140L150 220L130 150L148 70L140 0Z', rock.url) +
      path('M-140 0L-150 60L-128 110L-146 200L-96 130L-84 20ZM40 20L56 120L30 210L84 110L80 20Z', C.night, { opacity: 0.25 }) +
      part(oval(0, 0, 142, 26), '#6f9a80', '', 2.6);
    // The mist hangs 270 below the top, over the part of the rock that is fading out.
    return at(x, y, body) + pine(x + outwards * 116, y + 4, 84, hour, i + number, outwards < 0) + mist(x, y + 270, 300, 80, hour, 0.7);
  };
  /** A rope bridge with lamps, down to the next crag. */
  const bridge = ([x, y]: readonly [number, number], [toX, toY]: readonly [number, number]) => {
    // Is -1 when the next crag lies to the left and 1 when it lies to the right.
    const side = Math.sign(toX - x);
    // The bridge starts and ends 116 from the middles of the crags, inside their half width of
    // 142, so both ends rest on the top. From 525 to 195 it runs from 409 to 311.
    const [from, to] = [x + side * 116, toX - side * 116];
    // Planks are spaced by a twelfth of the way. On the first bridge that is about 8 to the left
    // and 19 down, and as a plank is 9 high the ropes show between them.
    const planks = range(11).map(n => part(box(from + ((to - from) * n) / 12 - 22, y + ((toY - y) * n) / 12 - 4, 44, 9), '#b67a44', '', 2));
    // The ropes run 18 to either side of the middle, under planks that reach 22 to either side,
    // and are painted first so that the planks lie on them.
    const ropes = [-18, 18].map(dx => `M${from + dx} ${y}L${to + dx} ${toY}`).join('');
    return path(ropes, 'none', { stroke: C.line, 'stroke-width': 4 }) + planks.join('');
  };
  // Leaving out the first crag shifts the index by one, so CRAGS[i] is the crag just before the
  // one in to. Four crags give three bridges.
  const bridges = CRAGS.slice(1).map((to, i) => bridge(CRAGS[i], to));
  // The definition of the rock gradient is put in once, and the crags all refer to it.
  return land(HOURS[number - 1], 30 + number, 0.62, { ground: 'water' }) + rock.def + CRAGS.map(crag).join('') + bridges.join('');
}

/** Each scene's tower is larger than the last. */
const tower = (n: number) => at(130, 314, house(140 + 10 * n, Math.min(4, n + 1), { h: 46 + n, top: 32, roof: n % 2 ? '#9a3a28' : FOE.tiles }));

/** The picture in the list of mini-games: the hero on his way from a chest to a foe. */
function door(): string {
  // Everyone but the hero is mirrored, so he and the foes face each other.
  const figure = (id: number, x: number, y: number, size: number, pose: string) =>
    at(x, y, hero(personOf(String(id))!.look, pose, { flip: id !== STOREYS_HERO, line: 6, flow: 0.8 }), size);
  // The upper room is moved up by one storey and painted first, so that the floor board of the
  // lower room covers the seam.
  const own = at(0, -STOREYS.floor, roofed() + at(0, FEET, chest(MATERIAL.gold))) + room(OWN) + at(0, FEET, chest(MATERIAL.wood));
  // The first foe stands one storey higher, on top of the terraced room. His feet are at the
  // height of its upper edge, and the room is painted over them.
  const foes = at(0, -STOREYS.floor, figure(10105, 10, FEET, 0.58, 'ready')) + terraced() + figure(10101, 0, FEET, 0.48, 'wait');
  // The hero is placed in the picture itself and not inside a tower, so his place does not follow
  // when the towers are moved or scaled.
  const leap = glow(330, 150, 110, 110, FOE.light, 0.6) + figure(STOREYS_HERO, 330, 226, 0.6, 'run');
  return (
    land('dusk', 7, 0.9, { w: 692, h: 368, sun: [0.5, 0.3, 70] }) + at(140, 294, own, 0.8) + at(540, 284, foes, 0.92) + leap + lantern(420, 0, 26, { cord: 30 })
  );
}

// ---- what moves ----

/** Light behind the tower of the current scene. */
const beacon = (): Effect => ({
  ms: 2400,
  loop: true,
  layers: [
    {
      art: rays(0, 0, 200, '#ffd88c', 14, 0.8) + glow(0, 0, 150, 170, '#ffd88c', 0.8),
      box: [400, 400],
      light: true,
      track: breathing(2400, { y: -50, s: 0.9, a: 0.6 }, { y: -50, s: 1.05, r: 8, a: 1 }),
    },
  ],
});
/** A ring of light around the foot of the current scene's tower. */
const halo = (): Effect => ({
  ms: 1400,
  loop: true,
  layers: [
    { art: path(oval(0, -9, 62, 11), 'none', { stroke: C.goldHi, 'stroke-width': 3 }), box: [140, 50], track: breathing(1400, { a: 0.4 }, { a: 1, s: 1.06 }) },
  ],
});
/**
 * The first two steps are equal and invisible and make the slash wait for 220 ms. It then grows
 * while moving right, is full at 340 and has faded at 600.
 */
const cut = (): Effect => ({
  ms: 600,
  layers: [
    {
      art: slash(0, 0, 42, 0, '#ffd27a'),
      box: [190, 190],
      track: [
        [0, { x: 35, y: -48, s: 0.4, a: 0 }],
        [220, { x: 35, y: -48, s: 0.4, a: 0 }],
        [340, { x: 70, y: -48, s: 1, a: 1 }, 'out'],
        [600, { x: 85, y: -48, s: 1.1, a: 0 }],
      ],
    },
  ],
});

/**
 * In the patterns for sky and map the outer brackets catch the whole path, which painting takes as
 * its group, and the inner ones the number.
 */
export default pictures({
  draws: [
    [/^ui\/minigame_pata\/minigame_pata_00([5-8])$/, n => centred('storeys', 364, 330, ROOMS[n]())],
    [/^ui\/minigame_pata\/steps$/, () => centred('storeys', 350, 42, steps())],
    [/^ui\/minigame_pata\/wall$/, () => piece('storeys', 720, 310, wall())],
    [
      /^icon\/item\/item_storeys_(\w+)$/,
      name => piece('storeys', 110, 116, at(55, 110, shadow(0, -2, 50) + chest(MATERIAL[name as (typeof STOREYS_CHESTS)[number]]))),
    ],
    [/^(ui\/minigame_pata\/sky_(\d))$/, (group, n) => painting(group, sky(Number(n)), 1)],
    [/^(ui\/minigame_pata\/map_(\d))$/, (group, n) => painting(group, map(Number(n)))],
    [/^ui\/minigame_pata\/tower_(\d)$/, n => piece('storeystowers', 260, 320, tower(Number(n)))],
    [/^ui\/minigame_pata\/door$/, () => piece('storeysdoor', 692, 368, door())],
  ],
  moves: { eft_ui_42: () => moving(beacon()), ui_button_2: () => moving(halo()), eft_storeys_cut: () => moving(cut()) },
  paths: [
    ...['sky', 'map'].flatMap(name => numbered(`ui/minigame_pata/${name}_`, 1, STOREYS.maps)),
    ...named(patamonster, ['code'], iconPath),
    ...named(patamonster, ['spineCode', 'upgradeEftRes', 'processEftRes'], spinePath),
  ],
});
