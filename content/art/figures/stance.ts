// Poses as one thinks of them (where the hands are, where the weapon points), and how they become turns of joints.
import { type Ease, type Pose, reach, type Turn } from '../../../src/engine/rig';
import { breadth } from './body';
import type { Look, Person } from './look';

export const FACES: Readonly<Record<string, Pick<Person, 'eyes' | 'mouth'>>> = {
  own: {},
  shout: { mouth: 'shout' },
  pain: { eyes: 'pain', mouth: 'grim' },
  shut: { eyes: 'closed', mouth: 'grim' },
  blink: { eyes: 'closed' },
};

export type Pair = readonly [number, number];
/** A joint's rotation in degrees, clockwise (the figure looks right, so a positive angle swings an arm back), or a rotation with offset and scale. */
type Bend = number | { r?: number; x?: number; y?: number; s?: number; sx?: number; sy?: number };
type PersonJoint =
  | 'hip'
  | 'torso'
  | 'head'
  | 'legN'
  | 'legF'
  | 'footN'
  | 'footF'
  | 'armN'
  | 'armF'
  | 'foreN'
  | 'foreF'
  | 'tool'
  | 'toolF'
  | 'lamp'
  | 'skirt'
  | 'sash'
  | 'cape'
  | `pack${number}`;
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
/** A pose in an animator's terms: bends of joints, places of hands, direction of weapons. */
export type Posture = { [J in PersonJoint | BeastJoint]?: Bend } & {
  /** Where the near hand is, seen from the middle of the belt. */
  hand?: Pair;
  /** Where the far hand is, seen from the middle of the belt. */
  far?: Pair;
  /** Where the weapons in these hands point: 0 up, 90 forward, 180 down. [degrees, length] foreshortens one that sweeps past the viewer. */
  aim?: number | Pair;
  bow?: number;
  /** back: the weapon is behind the body. draw: the bow is drawn. hide: the hand is empty. */
  back?: boolean;
  draw?: boolean;
  hide?: boolean;
  face?: string;
  /** The near arm swings over the head to reach this pose. */
  over?: boolean;
  /** How far cloth and hair fly, 0 to 1. */
  flow?: number;
  /** How firmly the other hand holds the weapon, too. */
  grip?: number;
};
/** A move: when its blow lands and how long it takes, both in milliseconds, and its keys. A key names a pose or gives one. */
export interface Blow {
  hit?: number;
  ms: number;
  loop?: boolean;
  keys: readonly (readonly [ms: number, pose: string | Posture, ease?: Ease])[];
}

export const near = (r: number) => (((r % 360) + 540) % 360) - 180;
const degrees = (q: Bend | undefined) => (typeof q === 'number' ? q : (q?.r ?? 0));
const turn = (q: Bend): Turn => (typeof q === 'number' ? [q, 0, 0, 1, 1] : [q.r ?? 0, q.x ?? 0, q.y ?? 0, q.sx ?? q.s ?? 1, q.sy ?? q.s ?? 1]);

/** Converts a posture into the rotations of the joints. */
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

/** How the legs stand. */
export const LEGS = {
  stand: { legN: 14, footN: -14, legF: -16, footF: 16 },
  sink: { legN: 16, footN: -16, legF: -18, footF: 18 },
  back: { legN: 26, footN: -16, legF: -24, footF: 18 },
  lunge: { legN: 54, footN: 18, legF: -48, footF: 30 },
  leap: { legN: 64, footN: 24, legF: -58, footF: 10 },
  stamp: { legN: 36, footN: -20, legF: -38, footF: 26 },
  float: { legN: 22, footN: 24, legF: -12, footF: 30 },
};
