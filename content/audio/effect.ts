// One-shot sounds: parts put together, a little room, the right loudness, clean ends. All are mono: [sound].
import { add, gainOf, hzOf, type Layer, RATE, samples, type Wave } from './basics';
import { echo, limit, loudness, peak } from './mixer';
import { play } from './play';
import type { Score } from './score';

/** How loud the loudest fifth of a second may be, by kind (LUFS). Music lies at -25.5 … -20. */
export const LEVEL = { touch: -25, page: -23.5, gain: -20.5, fanfare: -17.5, blow: -18.5, skill: -18.5, call: -18.5 };

export type Kind = keyof typeof LEVEL;

/** 'D5' → Hz. D and A belong to the key of every track, E and B to home: interface sounds keep to these. */
export const note = (name: string) => hzOf(12 + 12 * Number(name.slice(-1)) + 'C D EF G A B'.indexOf(name[0]));

/** Soft clipping. A small speaker can't play the thump of a blow, but it plays the overtones that this adds. */
function pressed(sound: Wave): Wave {
  const drive = 2.6 / peak([sound]);
  return sound.map(x => Math.tanh(x * drive));
}

/** Brings a sound to the level of its kind and cuts the silence behind it; with `whole` its length stays. */
export function finish(raw: Wave, kind: Kind, whole = false): Wave[] {
  const sound = kind === 'blow' ? pressed(raw) : raw;
  const loud = gainOf(LEVEL[kind] - loudness([sound], 0.2).top);
  const [out] = limit([sound.map(x => x * loud)], 0.55);
  let end = out.length;
  while (!whole && end > 1 && Math.abs(out[end - 1]) < 0.0012) end--;
  const soft = Math.min(end, Math.round(0.03 * RATE));
  return [out.slice(0, end).map((x, i) => x * Math.min(1, (end - 1 - i) / soft))];
}
/** parts: [sound, at, dB] each; room: [name, how much, seconds that may ring on]. */
export function shot(kind: Kind, parts: readonly Layer[], [room, wet, ring]: readonly [room: string, wet: number, ring: number] = ['near', 0.16, 0.35]) {
  const dry = samples(Math.max(...parts.map(([s, at = 0]) => s.length / RATE + at)) + ring);
  for (const [s, at = 0, db = 0] of parts) add(dry, s, at, gainOf(db));
  const [a, b] = echo(dry, room);
  return finish(
    dry.map((x, i) => x + (a[i] + b[i]) * 0.5 * wet),
    kind,
  );
}
/** A few bars played once. The score is written as for music, with one section "A". */
export function jingle(kind: Kind, score: Omit<Score, 'form'> & Partial<Score>) {
  const [a, b] = play({ room: 'yard', tail: 1.2, form: 'A:f', seed: 5, ...score, loud: -20 });
  return finish(
    a.map((x, i) => (x + b[i]) / 2),
    kind,
  );
}
