// The four towers: a storey, the sky behind it and a door for each.
import { C } from '../../../src/rules/colours';
import { contoured } from '../draw/pen';
import { at, box, glow, linear, mix, notched, path } from '../draw/shape';
import { pictures, piece } from '../family';
import { house, roof } from '../land/buildings';
import { paintedCard } from '../land/cards';
import { lantern } from '../land/landmarks';
import { bamboo, pine } from '../land/plants';
import { type GroundKind, HOUR, type HourName, motes, painting, scene } from '../land/scenery';
import { numbered } from '../paths';

/**
 * One set of colours for all the pictures of a tower, so that its storeys, sky and door agree. The
 * ground is used by the door alone, and the wall colours by the storey alone.
 */
interface Tower {
  hour: HourName;
  ground: GroundKind;
  /**
   * Colours the pillars and window bars of a storey, and the walls of the house on the door card.
   */
  wood: string;
  tiles: string;
  /** The colours of the back wall, top and bottom. */
  wall: readonly [string, string];
  /**
   * Fills the windows and tints the glow around them; it also colours the drifting motes in the
   * sky and the glow behind the house on the door.
   */
  light: string;
}
/** Lamp, Pine, Flame, Tide. */
const TOWERS: readonly Tower[] = [
  { hour: 'night', ground: 'stone', wood: '#8f3026', tiles: '#2f6068', wall: ['#4b2a26', '#a5602f'], light: '#ffd27a' },
  { hour: 'jade', ground: 'grass', wood: '#5d4a2c', tiles: '#2f6a4c', wall: ['#22382c', '#6f8a48'], light: '#e4f2a8' },
  { hour: 'ember', ground: 'sand', wood: '#3d2426', tiles: '#9a3a28', wall: ['#4a1a1a', '#c0582c'], light: '#ffb464' },
  { hour: 'dusk', ground: 'water', wood: '#27506e', tiles: '#3f6f98', wall: ['#1a2f48', '#4f8ea6'], light: '#c8f0f8' },
];
/**
 * Height at which the floor begins, measured from the top of the storey. The wall rises 390 from
 * it, to 90, and the floor board goes 30 below it, to 510, just inside the picture's height of
 * 520. The windows and pillars are placed from it as well.
 */
const FLOOR = 480;
const SHADOW = '#12283f';

const inked = (d: string, fill: string, inner: string) => contoured(d, fill, inner, 9);

/** Back wall with two windows, pillars, floor, and the roof that covers the floor above. */
function storey({ wood, tiles, wall, light }: Tower): string {
  const top = FLOOR - 390;
  // The gradient comes in two parts: the wall's fill refers to it by url, and the definition has
  // to be put out along with the wall, or that reference would point at nothing.
  const back = linear([
    [0, wall[0]],
    [1, wall[1]],
  ]);
  // The bars are measured from the window's corner, so they move with it. At 168 and 460 the two
  // windows cover 168 to 260 and 460 to 552, which is even about the middle at 360.
  const lattice = (x: number, y = FLOOR - 268) =>
    path(notched(x, y, 92, 136, 10), light, { stroke: C.line, 'stroke-width': 5 }) +
    path(`M${x + 46} ${y}v136M${x} ${y + 46}h92M${x} ${y + 90}h92`, 'none', { stroke: wood, 'stroke-width': 5 });
  // Centred on x, so a pillar placed at an end of the wall, 128 or 592, covers that edge. The left
  // third is mixed with the shadow colour, which puts the light on the right as on the floor.
  const pillar = (x: number) =>
    inked(
      box(x - 17, top, 34, 390),
      wood,
      path(box(x - 17, top, 11, 390), mix(wood, SHADOW, 0.45)) + path(box(x - 20, FLOOR - 22, 40, 22) + box(x - 20, top + 44, 40, 14), C.gold),
    );
  // Painted from back to front. The floor follows the pillars and covers the lower edge of their
  // feet, the roof covers the top of the wall, and the lanterns come last so that they hang in
  // front of the roof.
  return [
    back.def + path(box(128, top, 464, 390), back.url, { stroke: C.line, 'stroke-width': 6 }),
    glow(360, FLOOR - 130, 230, 220, light, 0.6),
    lattice(168) + lattice(460) + pillar(128) + pillar(592),
    inked(box(84, FLOOR, 552, 30), '#b67a44', path(box(84, FLOOR, 552, 8), '#e8b878') + path(box(84, FLOOR, 156, 30), SHADOW, { opacity: 0.25 })),
    at(360, 96, roof(690, 0, 80, tiles)),
    lantern(186, 122, 34, { cord: 20 }) + lantern(534, 122, 34, { cord: 20 }),
  ].join('');
}

function sky({ hour, light }: Tower, seed: number): string {
  // As this list is a variable of its own, its kind would widen to a plain string; the const
  // assertion keeps the exact word that the scene's type asks for.
  const layers = [
    { depth: 0.1, height: 560, count: 5, kind: 'pillar' as const },
    { depth: 0.4, height: 300, count: 4 },
  ];
  return scene({ hour, seed, horizon: 0.92, sun: [0.9, 0.22, 42], layers }) + motes(720, 1200, 26, light, seed, 3, 200);
}

/**
 * The type does two jobs: it picks the decoration beside the house and gives the seed of the
 * landscape, from 16 for type 1 to 37 for type 4.
 */
function door({ hour, ground, wood, tiles, light }: Tower, type: number) {
  const tower = glow(520, 150, 150, 150, light, 0.45) + at(520, 262, house(150, 4, { wall: wood, roof: tiles }), 0.76);
  // In the order of TOWERS. The last entry is an empty string on purpose of the index: without it,
  // type 4 would join the word undefined to the drawing.
  const beside = [
    lantern(400, 40, 28, { cord: 50 }) + lantern(640, 64, 28, { cord: 70 }),
    pine(400, 262, 130, HOUR[hour], 3) + bamboo(650, 280, 260, HOUR[hour], 5),
    motes(692, 276, 40, light, 7, 3),
    '',
  ];
  return paintedCard('tower', 692, 276, { hour, ground, seed: 9 + 7 * type, sun: [0.9, 0.24, 26] }, tower + beside[type - 1]);
}

/**
 * Types count from 1 and arrive as text. The patterns below let through 1 to 4 only, so the index
 * always finds a tower.
 */
const towerOf = (type: string) => TOWERS[Number(type) - 1];

/**
 * The sky pattern has two groups: the outer one passes the whole path on to painting, and the
 * inner one gives the digit that picks the tower and its seed of 9 to 12.
 */
export default pictures({
  draws: [
    [/^ui\/tower\/storey_([1-4])$/, type => piece(`storey_${type}`, 720, 520, storey(towerOf(type)))],
    [/^(ui\/tower\/sky_([1-4]))$/, (group, type) => painting(group, sky(towerOf(type), 8 + Number(type)), 1)],
    [/^ui\/tower\/door_([1-4])$/, type => door(towerOf(type), Number(type))],
  ],
  paths: ['storey', 'sky'].flatMap(name => numbered(`ui/tower/${name}_`, 1, 4)),
});
