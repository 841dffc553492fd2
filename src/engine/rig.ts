// Figures made of joints and pieces, and the arithmetic that moves them. Plain numbers: no drawing, no clock.
// The art build makes figures (content/art/figures/cutout.ts) and poses them for portraits; Skeleton plays them in the game.

/** Degrees (clockwise), x, y, scale x, scale y, and how much of it shows (0 to 1). A figure looks right, y runs downwards, feet stand at (0, 0). */
export type Turn = readonly [degrees: number, x: number, y: number, scaleX: number, scaleY: number, shown?: number];
export interface Pose {
  readonly joints: Readonly<Record<string, Turn>>;
  /** Cloth and hair: 0 hanging, 1 flying. */
  readonly flow?: number;
  /** How firmly the free hand holds what the other one carries, 0 to 1. */
  readonly grip?: number;
  /** Piece by name: which of its looks is shown; '' hides it. */
  readonly show?: Readonly<Record<string, string>>;
}
/** A matrix as a canvas and PixiJS take it: a, b, c, d, x, y. */
export type Matrix = readonly [a: number, b: number, c: number, d: number, x: number, y: number];

export interface Joint {
  readonly name: string;
  readonly in?: string;
  readonly x: number;
  readonly y: number;
  /** Turn and scale at rest. */
  readonly r?: number;
  readonly s?: number;
  /** The joint hangs down by itself, however its parent turns. */
  readonly hang?: number;
  /** This upper arm can reach for a point on another joint; fore: its forearm. */
  readonly hold?: { readonly on: string; readonly at: readonly [number, number]; readonly fore: string; readonly bend?: number };
}
/** A picture of a piece: its box in the joint. ink is the dark contour below all colours, art the coloured drawing. I is SVG text while drawing, a corner on the texture afterwards. */
export interface Cutout<I> {
  readonly x: number;
  readonly y: number;
  readonly w: number;
  readonly h: number;
  readonly ink?: I;
  readonly art: I;
}
export interface Piece<I> {
  readonly name: string;
  readonly joint: string;
  /** Which look is shown when neither pose nor skin says otherwise; '' for none. */
  readonly show: string;
  readonly looks: Readonly<Record<string, Cutout<I>>>;
  /** Cloth has one look for each of these states of flow, named 0, 1, 2 …; the nearest is turned the rest of the way. */
  readonly cloth?: { readonly flow: readonly number[]; readonly swing: number; readonly grow: number };
  /** Additive blending: the piece brightens what lies below. */
  readonly light?: boolean;
}
export type Ease = 'both' | 'in' | 'out' | 'line';
export type Key = readonly [ms: number, pose: Pose, ease?: Ease];
export interface Clip {
  readonly ms: number;
  readonly loop?: boolean;
  readonly events?: readonly (readonly [ms: number, name: string])[];
  readonly keys: readonly Key[];
}
export interface Figure<I = readonly [x: number, y: number]> {
  readonly size: number;
  /** Height above the feet, hat included. */
  readonly top: number;
  /** How far the ink is shifted, so that the line is heavy on the shade side. */
  readonly line: readonly [x: number, y: number];
  /** Pixels of the texture for one unit of the figure. */
  readonly scale: number;
  /** The joints, parents before their children. */
  readonly joints: readonly Joint[];
  /** The pieces, from back to front. */
  readonly pieces: readonly Piece<I>[];
  readonly clips: Readonly<Record<string, Clip>>;
  /** Other names for clips: { death: 'die' }. */
  readonly also?: Readonly<Record<string, string>>;
}

const RAD = Math.PI / 180;
export const STILL: Turn = [0, 0, 0, 1, 1, 1];
const ROOT: Matrix = [1, 0, 0, 1, 0, 0];
const UPPER_ARM = 29;
const FOREARM = 36;

const times = (A: Matrix, B: Matrix): Matrix => [
  A[0] * B[0] + A[2] * B[1],
  A[1] * B[0] + A[3] * B[1],
  A[0] * B[2] + A[2] * B[3],
  A[1] * B[2] + A[3] * B[3],
  A[0] * B[4] + A[2] * B[5] + A[4],
  A[1] * B[4] + A[3] * B[5] + A[5],
];
function turned(x: number, y: number, degrees: number, sx = 1, sy = 1): Matrix {
  const c = Math.cos(degrees * RAD);
  const s = Math.sin(degrees * RAD);
  return [c * sx, s * sx, -s * sy, c * sy, x, y];
}
/** The same angle between -180 and 180 degrees. */
const near = (degrees: number) => (((degrees % 360) + 540) % 360) - 180;

/** Degrees of upper arm and forearm with which a hand at a shoulder reaches the point (x, y) from there. */
export function reach(x: number, y: number, upper = UPPER_ARM, fore = FOREARM, bend = -1): [number, number] {
  const d = Math.min(Math.max(Math.hypot(x, y), Math.abs(upper - fore) + 1), upper + fore - 0.5);
  const to = Math.atan2(-x, y);
  const a = Math.acos((upper * upper + d * d - fore * fore) / (2 * upper * d));
  const b = Math.PI - Math.acos((upper * upper + fore * fore - d * d) / (2 * upper * fore));
  return [(to - bend * a) / RAD, (bend * b) / RAD];
}

/** Where every joint stands. */
export function solve(joints: readonly Joint[], pose: Pose): Record<string, Matrix> {
  const at: Record<string, Matrix> = {};
  const held: Record<string, number> = {};
  const grip = pose.grip ?? 0;
  for (const j of joints) {
    const parent = (j.in && at[j.in]) || ROOT;
    const q = pose.joints[j.name] ?? STILL;
    const s = j.s ?? 1;
    let r = (j.r ?? 0) + q[0];
    if (j.hang !== undefined) {
      const tilt = Math.atan2(parent[1], parent[0]);
      r += j.hang * Math.sin(tilt) - tilt / RAD;
    }
    if (j.hold && grip) {
      const tool = at[j.hold.on];
      const [hx, hy] = j.hold.at;
      const x = tool[0] * hx + tool[2] * hy + tool[4] - parent[4];
      const y = tool[1] * hx + tool[3] * hy + tool[5] - parent[5];
      const k = parent[0] * parent[3] - parent[1] * parent[2];
      const [upper, fore] = reach((x * parent[3] - y * parent[2]) / k - j.x, (y * parent[0] - x * parent[1]) / k - j.y, UPPER_ARM, FOREARM, j.hold.bend);
      r += near(upper - r) * grip;
      held[j.hold.fore] = fore;
    }
    if (j.name in held) r += near(held[j.name] - r) * grip;
    at[j.name] = times(parent, turned(j.x + q[1], j.y + q[2], r, s * q[3], s * q[4]));
  }
  return at;
}

const EASE: Record<Ease, (t: number) => number> = { both: t => t * t * (3 - 2 * t), in: t => t * t, out: t => t * (2 - t), line: t => t };

/** Interpolates between two poses. What is shown (a face, the weapon before or behind the body) changes half way. */
export function blend(a: Pose, b: Pose, t: number): Pose {
  if (t <= 0) return a;
  const joints: Record<string, Turn> = {};
  const mix = (name: string) => {
    const p = a.joints[name] ?? STILL;
    const q = b.joints[name] ?? STILL;
    const at = (i: 0 | 1 | 2 | 3 | 4) => p[i] + (q[i] - p[i]) * t;
    const shown = p[5] ?? 1;
    joints[name] = [at(0), at(1), at(2), at(3), at(4), shown + ((q[5] ?? 1) - shown) * t];
  };
  for (const name in a.joints) mix(name);
  for (const name in b.joints) if (!(name in joints)) mix(name);
  const between = (p = 0, q = 0) => p + (q - p) * t;
  return { joints, flow: between(a.flow, b.flow), grip: between(a.grip, b.grip), show: t < 0.5 ? a.show : b.show };
}

/** The pose of a clip at a moment. */
export function sample(clip: Clip, ms: number): Pose {
  const t = clip.loop ? ms % clip.ms : Math.min(ms, clip.ms);
  const after = clip.keys.findIndex(key => key[0] >= t);
  if (after === 0) return clip.keys[0][1];
  if (after < 0) return clip.keys[clip.keys.length - 1][1];
  const [from, a] = clip.keys[after - 1];
  const [to, b, ease] = clip.keys[after];
  return blend(a, b, EASE[ease ?? 'both']((t - from) / (to - from)));
}

/** One picture to draw: where, how much of it shows, and the piece that it belongs to. */
export interface Drawn<I> {
  readonly piece: Piece<I>;
  readonly look: Cutout<I>;
  readonly matrix: Matrix;
  readonly shown: number;
}

/** What to draw, from back to front. First goes the ink of all, moved by figure.line, then the colour of all. */
export function stage<I>(figure: Pick<Figure<I>, 'joints' | 'pieces'>, pose: Pose, skin = '', at = solve(figure.joints, pose)): Drawn<I>[] {
  const drawn: Drawn<I>[] = [];
  for (const piece of figure.pieces) {
    const name = pose.show?.[piece.name] ?? (skin && skin in piece.looks ? skin : piece.show);
    if (!name) continue;
    const shown = pose.joints[piece.joint]?.[5] ?? 1;
    if (!piece.cloth) {
      if (piece.looks[name]) drawn.push({ piece, look: piece.looks[name], matrix: at[piece.joint], shown });
      continue;
    }
    const { flow, swing, grow } = piece.cloth;
    const want = pose.flow ?? 0;
    const nearest = flow.reduce((best, value, i) => (Math.abs(value - want) < Math.abs(flow[best] - want) ? i : best), 0);
    const rest = want - flow[nearest];
    const s = 1 + grow * rest;
    drawn.push({ piece, look: piece.looks[nearest], matrix: times(at[piece.joint], turned(0, 0, swing * rest, s, s)), shown });
  }
  return drawn;
}
