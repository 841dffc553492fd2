// Builds effects: a few drawings, each with its own animation track, become a figure with one clip.
import type { Clip, Ease, Figure, Pose, Turn } from '../../../src/engine/rig';
import { sample } from '../../../src/engine/rig';
import { sheet } from '../figures/cutout';
import type { Skeleton } from '../types';

/** A layer at one moment: rotation in degrees, position, scale and opacity. */
interface State {
  r?: number;
  x?: number;
  y?: number;
  s?: number | readonly [number, number];
  a?: number;
}
export type Track = readonly (readonly [ms: number, state: State, ease?: Ease])[];
/** One drawing and how it moves. */
export interface Layer {
  art: string;
  /** Width and height of the drawing, which lies around (0, 0). */
  box: readonly [number, number];
  track: Track;
  light?: boolean;
  /** The track that repeats after the first, in an effect with `stays`. */
  after?: Track;
}
export interface Effect {
  ms: number;
  layers: readonly Layer[];
  loop?: boolean;
  /** For an effect that stays after its clip: the length of `wait_01`, the loop that follows, in milliseconds. */
  stays?: number;
  events?: Clip['events'];
}

const turn = ({ r = 0, x = 0, y = 0, s = 1, a = 1 }: State): Turn => (typeof s === 'number' ? [r, x, y, s, s, a] : [r, x, y, s[0], s[1], a]);

/** Merges all tracks into one clip, with a key every `step` milliseconds. */
function together(ms: number, tracks: readonly Track[], step: number): Clip {
  const clips = tracks.map((track, i): Clip => ({ ms, keys: track.map(([t, state, ease]) => [t, { joints: { [`l${i}`]: turn(state) } }, ease ?? 'line']) }));
  const pose = (t: number): Pose => ({ joints: Object.assign({}, ...clips.map(clip => sample(clip, t).joints)) });
  const times = Array.from({ length: Math.ceil(ms / step) + 1 }, (_, i) => Math.min(ms, i * step));
  return { ms, keys: times.map(t => [t, pose(t), 'line']) };
}

/** The effect as a figure with the clip `wait`, and with `wait_01` if it stays. */
export function moving({ ms, layers, loop, stays = 0, events = [[ms * 0.35, 'hit']] }: Effect, scale = 1.2): Skeleton {
  const wait = {
    ...together(
      ms,
      layers.map(({ track }) => track),
      50,
    ),
    ...(loop && { loop }),
    events,
  };
  const after = () =>
    together(
      stays,
      layers.map(layer => layer.after ?? [[0, layer.track.at(-1)![1]]]),
      1000,
    );
  const figure: Figure<string> = {
    size: 1,
    top: 0,
    line: [0, 0],
    scale: 1,
    joints: [...layers.map((_, i) => ({ name: `l${i}`, x: 0, y: 0 })), { name: 'center', x: 0, y: 0 }],
    pieces: layers.map(({ art, box: [w, h], light }, i) => ({
      name: `l${i}`,
      joint: `l${i}`,
      show: 'own',
      looks: { own: { x: -w / 2, y: -h / 2, w, h, art } },
      ...(light && { light }),
    })),
    clips: { wait, ...(stays && { wait_01: { ...after(), loop: true } }) },
  };
  return sheet(figure, scale);
}

/** A track that goes from one state to the other and back, for loops. */
export const breathing = (ms: number, from: State, to: State): Track => [
  [0, from],
  [ms / 2, to, 'both'],
  [ms, from, 'both'],
];

/** Things that circle around the middle, larger in front. */
export const orbit = (art: string, box: readonly [number, number], n: number, rx: number, ry: number, ms: number): Layer[] =>
  Array.from({ length: n }, (_, i) => ({
    art,
    box,
    track: Array.from({ length: 13 }, (_, k) => {
      const a = (i / n + k / 12) * 2 * Math.PI;
      return [(k / 12) * ms, { x: Math.cos(a) * rx, y: Math.sin(a) * ry, s: 0.82 + 0.18 * Math.sin(a), a: 0.6 + 0.4 * Math.sin(a) }] as const;
    }),
  }));
