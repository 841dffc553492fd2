// Moves: how figures stand, run, cast, fall.
import { type Clip, type Pose, sample, type Turn } from '../../../src/engine/rig';
import { BEASTS } from './beasts';
import type { Look, Person, Stance, Weapon } from './look';
import { type Blow, LEGS, near, type Pair, type Posture, posed } from './stance';
import { BLOW } from './strikes';

/** The free hand rests on the hip. */
const idle: Posture = { armF: -46, foreF: 78 };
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
    // spread flags would hide who dances beside him
    ...(L.pack === 'flags' && { pack0: 46, pack1: 36, pack2: -16, pack3: -30 }),
    flow: 0.4,
    face: 'shout',
  }),
  jump: L => ({ ...POSE.win(L), hip: { y: -26 }, legN: 34, footN: 40, legF: -30, footF: 40, flow: 0.1 }),
};

/** A factor on the length of the idle loop that differs from look to look, so that a row of figures doesn't nod and blink in step. */
const pace = (L: Look) => 0.84 + ((Number.parseInt((L.main ?? '#777777').slice(1), 16) % 97) / 97) * 0.34;

// All moves, named as the game asks for them.
export type Move = 'wait' | 'run' | 'atk' | 'cast' | 'hurt' | 'die' | 'win' | 'talk';
export const MOVES: Record<Move, (L: Look) => Blow> = {
  // two breaths; in the second one he blinks
  wait: L => {
    const blink = L.beast || L.eyes === 'closed' || L.eyes === 'smile' ? 'breathe' : { ...POSE.breathe(L), face: 'blink' };
    const at = (ms: number) => Math.round(ms * pace(L));
    return {
      ms: at(3720),
      loop: true,
      keys: [
        [0, 'wait'],
        [at(900), 'breathe'],
        [at(1800), 'wait'],
        [at(2700), 'breathe'],
        [at(2700) + 20, blink],
        [at(2700) + 120, blink],
        [at(2700) + 140, 'breathe'],
        [at(3720), 'wait'],
      ],
    };
  },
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
  // the weapon rests; mouth and head do the work
  talk: L => {
    const word = L.beast ? 'breathe' : { ...POSE.breathe(L), head: -2, face: 'shout' };
    return {
      ms: 360,
      loop: true,
      keys: [
        [0, 'wait'],
        [180, word],
        [360, 'wait'],
      ],
    };
  },
};
/** A pose of this figure by name; ready and attack are moments of its own blow. */
export function poseOf(name: string, L: Look): Pose {
  if (name === 'ready' || name === 'attack') return poseAt('atk', (MOVES.atk(L).hit ?? 0) * (name === 'ready' ? 0.75 : 1), L);
  return posed(L.beast ? (BEASTS[L.beast].pose[name] ?? BEASTS[L.beast].pose.wait) : POSE[name](L), L);
}

/** Joints along the way to each hand's weapon. */
const ARMS = { tool: ['hip', 'torso', 'armN', 'foreN', 'tool'], toolF: ['hip', 'torso', 'armF', 'foreF', 'toolF'] } as const;
/**
 * Rewrites a pose's angles so that each joint turns the shorter way from the last pose.
 * An upper arm swings past the hip, or with `over` past the head. A weapon takes the shorter way in its absolute direction.
 */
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
