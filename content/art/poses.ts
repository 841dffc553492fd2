// Poses and moves: how figures stand, run, strike, fall.
import { type Clip, type Ease, type Pose, reach, sample, type Turn } from '../../src/engine/rig';
import { BEASTS } from './beasts';
import { breadth } from './body';
import type { Look, Person, Stance, Weapon } from './look';

export const FACES: Readonly<Record<string, Pick<Person, 'eyes' | 'mouth'>>> = {
  own: {},
  shout: { mouth: 'shout' },
  pain: { eyes: 'pain', mouth: 'grim' },
  shut: { eyes: 'closed', mouth: 'grim' },
};

type Pair = readonly [number, number];
/** Degrees, clockwise (the figure looks right, so arms turned by more than 0 go backwards), or more than that. */
type Bend = number | { r?: number; x?: number; y?: number; s?: number; sx?: number; sy?: number };
type PersonJoint =
  'hip' | 'torso' | 'head' | 'legN' | 'legF' | 'footN' | 'footF' | 'armN' | 'armF' | 'foreN' | 'foreF' | 'tool' | 'toolF' | 'lamp' | 'skirt' | 'sash' | 'cape';
type BeastJoint =
  | 'b1'
  | 'b2'
  | 'b3'
  | 'b4'
  | 'b5'
  | 'b6'
  | 'ball'
  | 'beard'
  | 'bell'
  | 'block'
  | 'ears'
  | 'face'
  | 'flies'
  | 'mane'
  | 'pack'
  | 'ropes'
  | 'shell'
  | 'sting'
  | 'tail'
  | 'tail2'
  | 'tail3';
/** A pose as one thinks of it. */
export type Posture = { [J in PersonJoint | BeastJoint]?: Bend } & {
  /** Where the near and the far hand are, seen from the middle of the belt. */
  hand?: Pair;
  far?: Pair;
  /** Where their weapons point: 0 up, 90 forward, 180 down. [degrees, length] foreshortens one that sweeps past the viewer. */
  aim?: number | Pair;
  bow?: number;
  /** The weapon is behind the body; string and arrow are pulled; the hand is empty. */
  back?: boolean;
  draw?: boolean;
  hide?: boolean;
  face?: string;
  /** The near arm goes over the head to get there. */
  over?: boolean;
  /** How far cloth and hair fly, 0 to 1. */
  flow?: number;
  /** How firmly the other hand holds the weapon, too. */
  grip?: number;
};
/** When a blow lands, how long it takes, and its keys; a key names a pose or gives one. */
export interface Blow {
  hit?: number;
  ms: number;
  loop?: boolean;
  keys: readonly (readonly [ms: number, pose: string | Posture, ease?: Ease])[];
}

const near = (r: number) => (((r % 360) + 540) % 360) - 180;
const degrees = (q: Bend | undefined) => (typeof q === 'number' ? q : (q?.r ?? 0));
const turn = (q: Bend): Turn => (typeof q === 'number' ? [q, 0, 0, 1, 1] : [q.r ?? 0, q.x ?? 0, q.y ?? 0, q.sx ?? q.s ?? 1, q.sy ?? q.s ?? 1]);

/** A posture as the joints take it. */
export function posed(p: Posture, L: Look): Pose {
  const { hand, far, aim, bow, back, draw, hide, face, over: _, flow = 0.25, grip = 0, ...rest } = p;
  const bends: Record<string, Bend | undefined> = rest;
  const w = 22 * (L.beast ? 1 : breadth(L));
  if (hand) [bends.armN, bends.foreN] = reach(hand[0] + w, hand[1] + 58);
  if (far) [bends.armF, bends.foreF] = reach(far[0] - w, far[1] + 58);
  const body = degrees(bends.hip) + degrees(bends.torso);
  if (aim !== undefined) {
    const [to, length] = typeof aim === 'number' ? [aim] : aim;
    bends.tool = { r: to - body - degrees(bends.armN) - degrees(bends.foreN), sy: length };
  }
  if (bow !== undefined) bends.toolF = bow - body - degrees(bends.armF) - degrees(bends.foreF);
  const joints: Record<string, Turn> = {};
  for (const [name, bend] of Object.entries(bends)) if (bend !== undefined) joints[name] = turn(bend);
  const show = {
    ...(face && { face }),
    ...(back && { tool: '', toolB: 'own', lamp: '', lampB: 'own' }),
    ...(draw && { toolF: 'drawn' }),
    ...(hide && { tool: '' }),
  };
  return { joints, flow, grip, show };
}

/** The free hand rests on the hip. */
const idle: Posture = { armF: -46, foreF: 78 };
const LEGS = {
  stand: { legN: 14, footN: -14, legF: -16, footF: 16 },
  sink: { legN: 16, footN: -16, legF: -18, footF: 18 },
  back: { legN: 26, footN: -16, legF: -24, footF: 18 },
  lunge: { legN: 54, footN: 18, legF: -48, footF: 30 },
  leap: { legN: 64, footN: 24, legF: -58, footF: 10 },
  stamp: { legN: 36, footN: -20, legF: -38, footF: 26 },
  float: { legN: 22, footN: 24, legF: -12, footF: 30 },
};
/** How a weapon is carried: while waiting, and what changes while running. */
const STANCE: Record<Stance, readonly [wait: Posture, run: Posture]> = {
  low: [
    { ...idle, hand: [-32, 0], aim: 129 },
    { hand: [-56, -22], aim: -118 },
  ],
  pole: [
    { ...idle, hand: [-38, -8], aim: -14 },
    { hand: [-36, -12], aim: 74 },
  ],
  shoulder: [
    { ...idle, hand: [-14, -34], aim: -46 },
    { hand: [-14, -36], aim: -54 },
  ],
  front: [
    { ...idle, hand: [-18, -3], aim: 48 },
    { hand: [-40, -16], aim: 60 },
  ],
  parasol: [
    { armF: -24, foreF: 96, hand: [4, -32], aim: -28, back: true },
    { hand: [0, -32], aim: -40, back: true },
  ],
  chest: [
    { armF: -34, foreF: 84, hand: [-12, -7], aim: 44 },
    { hand: [-50, -24], aim: -60 },
  ],
  bow: [
    { hand: [-22, -2], far: [72, -30], bow: 6 },
    { hand: [-50, -20], far: [44, -22], bow: 40 },
  ],
};
const STANCE_OF: Record<Weapon, Stance> = {
  sword: 'low',
  saber: 'low',
  dagger: 'low',
  great: 'shoulder',
  hammer: 'shoulder',
  spear: 'pole',
  glaive: 'pole',
  staff: 'pole',
  lantern: 'pole',
  brush: 'pole',
  umbrella: 'parasol',
  bow: 'bow',
  fan: 'chest',
  flute: 'chest',
  none: 'chest',
};
function stance(L: Person): readonly [Posture & { hand: Pair }, Posture] {
  const s = STANCE[L.stance ?? STANCE_OF[L.weapon ?? 'none']] as readonly [Posture & { hand: Pair }, Posture];
  // an open umbrella is carried higher
  return L.weapon === 'umbrella' && s === STANCE.low ? [{ ...s[0], hand: [-26, -46], aim: 114 }, s[1]] : s;
}
const tall = (L: Person) => ['spear', 'glaive', 'staff', 'lantern', 'brush'].includes(L.weapon ?? '');
const arrow = (L: Person) => L.weapon === 'bow';

const POSE: Record<string, (L: Person) => Posture> = {
  wait: L => ({ hip: { y: 2 }, torso: -3, head: 4, ...LEGS.stand, ...stance(L)[0], flow: 0.4 }),
  breathe: L => {
    const s = stance(L)[0];
    return { hip: { y: 4 }, torso: -2, head: 2, ...LEGS.sink, ...s, hand: [s.hand[0], s.hand[1] + 1.5], flow: 0.55, lamp: L.weapon === 'umbrella' ? 14 : 5 };
  },
  // four moments of a running step: near foot in front, body high, far foot in front, body high
  run: L => ({ hip: { y: 4 }, torso: 15, head: -9, legN: -46, footN: -14, legF: 50, footF: 30, skirt: 8, far: [-6, -16], ...stance(L)[1], flow: 0.88 }),
  pass: L => ({ hip: { y: -9 }, torso: 13, head: -8, legN: 4, footN: 0, legF: 2, footF: 46, skirt: 6, far: [22, -14], ...stance(L)[1], flow: 1 }),
  run2: L => ({ hip: { y: 4 }, torso: 17, head: -10, legN: 50, footN: 30, legF: -46, footF: -14, skirt: 8, far: [52, -30], ...stance(L)[1], flow: 0.88 }),
  pass2: L => ({ hip: { y: -9 }, torso: 13, head: -8, legN: 2, footN: 46, legF: 4, footF: 0, skirt: 6, far: [22, -14], ...stance(L)[1], flow: 1 }),
  hurt: L => ({
    hip: { x: -14, y: 4 },
    torso: -20,
    head: -12,
    legN: 6,
    footN: 14,
    legF: -32,
    footF: 26,
    armF: -74,
    foreF: -50,
    hand: [-44, -30],
    aim: tall(L) ? -24 : Number(stance(L)[0].aim) < 0 ? -70 : 70,
    back: stance(L)[0].back,
    bow: -20,
    flow: 0.1,
    face: 'pain',
  }),
  // nobody is killed here: who is beaten sits down
  die: L => ({
    hip: { x: -10, y: 53 },
    torso: 12,
    head: 16,
    legN: -74,
    footN: -8,
    legF: -84,
    footF: 0,
    skirt: { sy: 0.5 },
    sash: { sy: 0.35 },
    cape: { r: 24 },
    far: [44, -6],
    bow: 70,
    flow: 0.1,
    face: 'shut',
    ...(tall(L) ? { hand: [-40, -60], aim: -26 } : L.weapon === 'umbrella' ? { hand: [-34, -8], aim: -64, back: true } : { hand: [-42, 2], aim: 96 }),
  }),
  cast: L => ({
    hip: { y: -16 },
    torso: -6,
    head: -4,
    ...LEGS.float,
    hand: arrow(L) ? [-48, -30] : tall(L) ? [-40, -92] : [-34, -118],
    aim: tall(L) ? 6 : -8,
    far: arrow(L) ? [58, -108] : [78, -76],
    bow: 30,
    lamp: L.weapon === 'umbrella' ? 200 : 20,
    flow: 0.95,
    face: 'shout',
  }),
  win: L => ({
    hip: { y: 2 },
    torso: -8,
    head: -2,
    ...LEGS.stand,
    ...idle,
    ...(arrow(L) ? { hand: [-46, -26], far: [44, -116], bow: 20 } : { hand: tall(L) ? [-44, -84] : [-38, -116], aim: tall(L) ? -6 : -12 }),
    flow: 0.4,
    face: 'shout',
  }),
  jump: L => ({ ...POSE.win(L), hip: { y: -26 }, legN: 34, footN: 40, legF: -30, footF: 40, flow: 0.1 }),
};

type Blown = Posture & { hip: { x: number; y: number }; torso: number };
/** The highest point of a blow that goes over the head. */
const top = (b: Blown, aim: number): Posture => ({ ...b, hip: { x: b.hip.x * 0.4, y: -4 }, torso: b.torso * 0.2, head: 0, hand: [-2, -120], aim });
/** One blow for each weapon: keys [ms, pose, ease], and when it lands. Two equal keys in a row hold the pose: that rest gives the blow its weight. */
const lean = (x: number, y: number, torso: number, head = -torso * 0.55) => ({ hip: { x, y }, torso, head });
const BLOW: Record<Weapon, () => Blow> = {
  // the straight thrust
  sword: () => {
    const r: Posture = { ...lean(-14, 8, -8), ...LEGS.back, hand: [-44, -34], aim: 84, far: [66, -50], flow: 0.3 },
      b: Blown = { ...lean(52, 10, 22), ...LEGS.lunge, hand: [42, -62], aim: 92, armF: 112, foreF: 14, flow: 1, face: 'shout' };
    return {
      hit: 300,
      ms: 720,
      keys: [
        [130, r],
        [240, r],
        [300, b, 'in'],
        [500, b],
      ],
    };
  },
  // over the head and down
  saber: () => {
    const r: Posture = { ...lean(-12, 4, -14), ...LEGS.back, hand: [-40, -114], aim: -78, far: [64, -46], over: true, flow: 0.3 },
      b: Blown = { over: true, ...lean(66, 12, 26), ...LEGS.lunge, hand: [36, -36], aim: 116, armF: 96, foreF: -20, flow: 1, face: 'shout' };
    return {
      hit: 330,
      ms: 780,
      keys: [
        [140, r],
        [260, r],
        [300, top(b, 14), 'in'],
        [330, b, 'line'],
        [530, b],
      ],
    };
  },
  dagger: () => {
    const r: Posture = { ...lean(-18, 16, 12, -14), ...LEGS.back, hand: [-52, -22], aim: 76, far: [40, -48], flow: 0.3 },
      b: Blown = { ...lean(118, -8, 20), ...LEGS.leap, hand: [42, -54], aim: 84, armF: 100, foreF: 10, flow: 1, face: 'shout' };
    return {
      hit: 250,
      ms: 620,
      keys: [
        [110, r],
        [190, r],
        [250, b, 'in'],
        [390, b],
      ],
    };
  },
  none: () => {
    const r: Posture = { ...lean(-16, 10, -10), ...LEGS.back, hand: [-48, -34], far: [-10, -30], flow: 0.3 },
      b: Blown = { ...lean(150, 4, 22), ...LEGS.leap, hand: [42, -58], far: [84, -50], flow: 1, face: 'shout' };
    return {
      hit: 300,
      ms: 740,
      keys: [
        [140, r],
        [240, r],
        [300, b, 'in'],
        [520, b],
      ],
    };
  },
  great: () => {
    const r: Posture = { ...lean(-20, 4, -18), ...LEGS.back, hand: [-46, -104], aim: -112, grip: 1, over: true, flow: 0.2 },
      b: Blown = { over: true, ...lean(40, 18, 30), ...LEGS.lunge, hand: [34, -30], aim: 112, grip: 1, flow: 1, face: 'shout' };
    return {
      hit: 410,
      ms: 940,
      keys: [
        [190, r],
        [330, r],
        [380, top(b, 4), 'in'],
        [410, b, 'line'],
        [670, b],
      ],
    };
  },
  // a leap, and the ground shakes
  hammer: () => {
    const r: Posture = { ...lean(-10, -24, -20), ...LEGS.float, hand: [-26, -120], aim: -66, grip: 1, over: true, flow: 0.1 },
      b: Blown = { over: true, ...lean(84, 22, 34), ...LEGS.stamp, hand: [40, -26], aim: 126, grip: 1, flow: 1, face: 'shout' };
    return {
      hit: 430,
      ms: 1000,
      keys: [
        [120, { ...r, hip: { x: -14, y: 14 }, ...LEGS.back, aim: -30 }],
        [260, r, 'out'],
        [350, r],
        [400, top(b, 20), 'in'],
        [430, b, 'line'],
        [720, b],
      ],
    };
  },
  spear: () => {
    const r: Posture = { ...lean(-22, 10, -6), ...LEGS.back, hand: [-56, -30], aim: 88, grip: 1, flow: 0.3 },
      b: Blown = { ...lean(50, 10, 20), ...LEGS.lunge, hand: [24, -46], aim: 90, grip: 1, flow: 1, face: 'shout' };
    return {
      hit: 300,
      ms: 740,
      keys: [
        [140, r],
        [240, r],
        [300, b, 'in'],
        [500, b],
      ],
    };
  },
  // from behind, low over the ground and up
  glaive: () => {
    const r: Posture = { ...lean(-18, 12, 4), ...LEGS.back, hand: [-54, -22], aim: -120, grip: 1, flow: 0.2 },
      b: Blown = { ...lean(56, 4, 10), ...LEGS.lunge, hand: [30, -72], aim: 54, grip: 1, flow: 1, face: 'shout' };
    return {
      hit: 360,
      ms: 820,
      keys: [
        [160, r],
        [270, r],
        [320, { ...b, ...lean(20, 14, 20), hand: [8, -30], aim: [170, 0.42] }, 'in'],
        [370, b, 'out'],
        [570, b],
      ],
    };
  },
  // the staff turns like a wheel before it strikes
  staff: () => {
    const r: Posture = { ...lean(-6, 4, -4), ...LEGS.back, hand: [4, -56], far: [40, -40], flow: 0.5 },
      b: Blown = { ...lean(48, 10, 20), ...LEGS.lunge, hand: [40, -56], aim: 82, armF: 90, foreF: -10, flow: 1, face: 'shout' };
    return {
      hit: 380,
      ms: 820,
      keys: [
        [110, { ...r, aim: 60 }],
        [170, { ...r, aim: [170, 0.74] }, 'line'],
        [230, { ...r, aim: 280 }, 'line'],
        [310, { ...r, aim: 380 }, 'line'],
        [380, b, 'in'],
        [560, b],
      ],
    };
  },
  // a gust: the fan opens forward from behind the shoulder
  fan: () => {
    const r: Posture = { ...lean(-10, 2, -14), ...LEGS.back, hand: [-58, -74], aim: -70, far: [58, -40], flow: 0.2 },
      b: Blown = { ...lean(30, 6, 16), ...LEGS.lunge, hand: [42, -56], aim: 76, armF: 70, foreF: 20, flow: 1 };
    return {
      hit: 300,
      ms: 780,
      keys: [
        [150, r],
        [240, r],
        [300, b, 'in'],
        [540, { ...b, aim: 58 }, 'out'],
      ],
    };
  },
  bow: () => {
    const up: Posture = { ...lean(-4, 4, -4), ...LEGS.back, hand: [44, -52], far: [84, -60], bow: 4, flow: 0.3 },
      r: Posture = { ...up, grip: 1, draw: true },
      b: Blown = { ...lean(-8, 4, -8), ...LEGS.back, hand: [-58, -62], far: [86, -60], bow: 16, flow: 0.9 };
    return {
      hit: 390,
      ms: 860,
      keys: [
        [130, up],
        [230, r],
        [370, r],
        [395, b, 'in'],
        [600, b],
      ],
    };
  },
  // pushed forward while the canopy turns
  umbrella: () => {
    const r: Posture = { ...lean(-12, 6, -10), ...LEGS.back, hand: [-36, -44], aim: 54, far: [30, -30], lamp: -60, flow: 0.3 },
      b: Blown = { ...lean(40, 8, 18), ...LEGS.lunge, hand: [42, -56], aim: 88, armF: 84, foreF: 20, flow: 1, lamp: 60 };
    return {
      hit: 320,
      ms: 820,
      keys: [
        [150, r],
        [250, r],
        [320, b, 'in'],
        [440, { ...b, lamp: 220 }, 'line'],
        [580, { ...b, lamp: 360 }, 'out'],
      ],
    };
  },
  // dips, draws one line through the air and lifts off
  brush: () => {
    const r: Posture = { ...lean(-10, 2, -12), ...LEGS.back, hand: [-44, -104], aim: -40, far: [40, -30], over: true, flow: 0.3 },
      low: Blown = { over: true, ...lean(14, 10, 16), ...LEGS.stamp, hand: [14, -24], aim: [146, 0.76], armF: 60, foreF: 10, flow: 0.7 },
      b: Blown = { ...lean(40, 4, 10), ...LEGS.lunge, hand: [42, -74], aim: 60, armF: 80, foreF: 10, flow: 1, face: 'shout' };
    return {
      hit: 400,
      ms: 860,
      keys: [
        [150, r],
        [250, r],
        [295, top(low, 24), 'in'],
        [330, low, 'line'],
        [400, b, 'out'],
        [600, b],
      ],
    };
  },
  // the light is lifted; the lamp swings on
  lantern: () => {
    const r: Posture = { ...lean(-10, 12, 6), ...LEGS.back, hand: [-46, -14], aim: -16, far: [20, -30], lamp: 16, flow: 0.3 },
      b: Blown = { ...lean(26, -4, 4, 0), ...LEGS.lunge, hand: [38, -66], aim: 58, armF: 50, foreF: -20, lamp: -34, flow: 0.95, face: 'shout' };
    return {
      hit: 360,
      ms: 860,
      keys: [
        [160, r],
        [260, r],
        [360, b, 'in'],
        [460, { ...b, lamp: 20 }],
        [600, { ...b, lamp: -8 }],
      ],
    };
  },
  // one long note
  flute: () => {
    const r: Posture = { ...lean(0, 2, -6, 6), ...LEGS.stand, hand: [-26, -86], aim: 86, far: [6, -78], flow: 0.4, face: 'shut' },
      b: Blown = { ...r, ...lean(10, -4, 8, -2), ...LEGS.stamp, flow: 1 };
    return {
      hit: 400,
      ms: 920,
      keys: [
        [180, r],
        [320, r],
        [400, b, 'in'],
        [680, { ...b, torso: 4, flow: 0.8 }],
      ],
    };
  },
};

// All moves, named as the game asks for them.
export type Move = 'wait' | 'run' | 'atk' | 'cast' | 'hurt' | 'die' | 'win';
export const MOVES: Record<Move, (L: Look) => Blow> = {
  wait: () => ({
    ms: 1800,
    loop: true,
    keys: [
      [0, 'wait'],
      [900, 'breathe'],
      [1800, 'wait'],
    ],
  }),
  run: () => ({
    ms: 440,
    loop: true,
    keys: [
      [0, 'run'],
      [110, 'pass'],
      [220, 'run2'],
      [330, 'pass2'],
      [440, 'run'],
    ],
  }),
  atk: L => {
    const b = L.beast ? BEASTS[L.beast].blow() : BLOW[L.weapon ?? 'none']();
    return { ...b, keys: [[0, 'wait'], ...b.keys, [b.ms, 'wait']] };
  },
  cast: () => ({
    hit: 420,
    ms: 1100,
    keys: [
      [0, 'wait'],
      [180, 'breathe'],
      [380, 'cast', 'out'],
      [840, 'cast'],
      [1100, 'wait'],
    ],
  }),
  hurt: () => ({
    ms: 420,
    keys: [
      [0, 'hurt'],
      [160, 'hurt'],
      [420, 'wait'],
    ],
  }),
  die: () => ({
    ms: 900,
    keys: [
      [0, 'hurt'],
      [160, 'hurt'],
      [460, 'die', 'in'],
      [900, 'die'],
    ],
  }),
  win: () => ({
    ms: 900,
    loop: true,
    keys: [
      [0, 'win'],
      [150, 'win'],
      [330, 'jump', 'out'],
      [510, 'win', 'in'],
      [900, 'win'],
    ],
  }),
};
/** A pose of this figure by name; ready and attack are moments of its own blow. */
export function poseOf(name: string, L: Look): Pose {
  if (name === 'ready' || name === 'attack') return poseAt('atk', (MOVES.atk(L).hit ?? 0) * (name === 'ready' ? 0.75 : 1), L);
  return posed(L.beast ? (BEASTS[L.beast].pose[name] ?? BEASTS[L.beast].pose.wait) : POSE[name](L), L);
}
export const POSES = ['wait', 'run', 'ready', 'attack', 'cast', 'hurt', 'die', 'win'] as const;

/** Joints along the way to each hand's weapon. */
const ARMS = { tool: ['hip', 'torso', 'armN', 'foreN', 'tool'], toolF: ['hip', 'torso', 'armF', 'foreF', 'toolF'] } as const;
/** Everything turns the shorter way, but an upper arm passes the hip or, with over, the head; for a weapon it is its own direction that counts. */
function goOn(last: Pose | undefined, pose: Pose, over = false): Pose {
  if (!last) return pose;
  const joints: Record<string, Turn> = { ...pose.joints };
  const to = (name: string, r: number) => {
    const [, ...rest] = joints[name];
    joints[name] = [r, ...rest];
  };
  for (const name in joints) {
    if (!last.joints[name] || name.startsWith('tool')) continue;
    const a = near(last.joints[name][0]);
    const b = near(joints[name][0]);
    const round = over && a * b < 0 ? (a > 0 ? 360 : -360) : 0;
    to(name, last.joints[name][0] + (name.startsWith('arm') ? b - a + round : near(b - a)));
  }
  for (const [tool, arm] of Object.entries(ARMS)) {
    if (!joints[tool] || !last.joints[tool]) continue;
    const sum = (of: Readonly<Record<string, Turn>>) => arm.reduce((n, name) => n + (of[name]?.[0] ?? 0), 0);
    to(tool, joints[tool][0] - 360 * Math.round((sum(joints) - sum(last.joints)) / 360));
  }
  return { ...pose, joints };
}
/** A move of this figure as plain numbers. */
export function clip(move: Move, L: Look): Clip {
  const { hit, ms, loop, keys } = MOVES[move](L);
  let last: Pose | undefined;
  return {
    ms,
    ...(loop && { loop }),
    ...(hit && { events: [[hit, 'attack']] }),
    keys: keys.map(([t, p, ease]) => {
      last = goOn(last, typeof p === 'string' ? poseOf(p, L) : posed(p, L), typeof p !== 'string' && p.over);
      return ease ? [t, last, ease] : [t, last];
    }),
  };
}
/** The pose of a move at a moment in milliseconds. */
export const poseAt = (move: Move, ms: number, L: Look) => sample(clip(move, L), ms);
