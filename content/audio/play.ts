// Notes → sound: every instrument plays its line, the mixer puts them into one room.
import { endless, fire, water, wind } from './airs';
import { add, type Dice, dice, hzOf, samples, type Wave } from './basics';
import { HELD, type HeldNote, hold } from './held';
import { mix, type Voice } from './mixer';
import { type Note, neighbour, notesOf, type Played, type Score } from './score';
import { PLUCKED, type Pluck, pluck } from './strings';
import { strike, TUNED } from './struck';

const KEYS = { C: 60, D: 62, E: 64, F: 65, G: 67, A: 69, B: 71 };
/** Letters of a line for the drums (`by: 'kit'`). */
const KIT: Readonly<Record<string, string>> = {
  D: 'drum',
  T: 'tom',
  s: 'small',
  x: 'rim',
  b: 'block',
  B: 'block2',
  g: 'gong',
  G: 'tam',
  c: 'cymbal',
  h: 'shake',
};
/** The ambient noises that a score's `air` can name. */
const BEDS: Readonly<Record<string, (seconds: number) => Wave>> = {
  wind: s => wind(s, 3),
  water: s => water(s, 4),
  waves: s => water(s, 4, 0.14),
  fire: s => fire(s, 5, 16),
};

type Pitch = (tone: number) => number;
type Put = (sound: Wave, at: number) => void;
const isTuned = (name: string): name is keyof typeof TUNED => name in TUNED;

/** `~` slides in from the next note below. */
const slide = ({ tone, marks }: Note) => (marks.includes('~') ? neighbour(tone, false) - tone : 0);

/** A string with its ornaments: `%` a run up to the note, `^` a short note above it, `*` trembling fingers. */
function plucked(voice: Played, hz: Pitch, put: Put, chance: Dice) {
  const play = (tone: number, at: number, long: number, loud: number, more: Partial<Pluck>) =>
    put(pluck({ hz: hz(tone), long, loud, like: voice.by, seed: 1 + Math.floor(chance() * 1e6), ...more }), at);
  for (const note of voice.notes) {
    const { at, long, tone, loud, marks } = note;
    if (marks.includes('%')) {
      const run: number[] = [];
      for (let t = tone; run.length < 6; run.unshift(t)) t = neighbour(t, false);
      for (const [i, t] of run.entries()) play(t, at - 0.062 * (6 - i) * (1 - i * 0.03), 0.35, loud * (0.35 + i * 0.07), { still: true });
    }
    if (marks.includes('^')) play(neighbour(tone, true), at - 0.07, 0.07, loud * 0.6, { still: true });
    play(tone, at, long + (voice.ring ?? 0), loud, { from: slide(note), roll: marks.includes('*') ? 12.5 : 0 });
  }
}

/** A flute or bow plays one line; the notes of a chord are lines of their own. */
function held(voice: Played, hz: Pitch, put: Put, seconds: number, seed: number) {
  for (let layer = 0; layer < 4; layer++) {
    const line: HeldNote[] = [];
    for (const note of voice.notes.filter(n => n.layer === layer)) {
      const { at, long, tone, loud, marks } = note;
      const short = marks.includes('^') ? Math.min(0.085, long * 0.3) : 0;
      if (short) line.push({ at, long: short, hz: hz(neighbour(tone, true)), loud, cut: true });
      line.push({ at: at + short, long: long - short, hz: hz(tone), loud, cut: marks.includes('!'), from: slide(note) });
    }
    // Human timing must not tear tied notes apart.
    line.forEach((note, i) => {
      const next = line[i + 1];
      if (next && Math.abs(next.at - note.at - note.long) < 0.05) note.long = next.at - note.at;
    });
    if (line.length) put(hold(line, voice.by, seconds + 1.5, seed + layer), 0);
  }
}

/** One voice as sound, as long as the loop; what rings over the end comes in again at the start. */
function perform(voice: Played, seconds: number, one: number, seed: number): Wave {
  const out = samples(seconds);
  const chance = dice(seed);
  const hz: Pitch = tone => hzOf(one + tone);
  const put: Put = (sound, at) => void add(out, sound, at, 1, true);
  const fresh = () => 1 + Math.floor(chance() * 6);
  if (voice.by === 'kit') for (const n of voice.notes) for (const letter of n.name) put(strike(KIT[letter], n.loud, fresh()), n.at);
  else if (isTuned(voice.by)) for (const n of voice.notes) put(TUNED[voice.by](hz(n.tone), n.loud, fresh()), n.at);
  else if (HELD[voice.by]) held(voice, hz, put, seconds, seed);
  else if (PLUCKED[voice.by]) plucked(voice, hz, put, chance);
  else throw new Error(`nobody plays "${voice.by}"`);
  return out;
}

/** Every voice by itself, as the mixer wants it. */
function parts(score: Score): Voice[] {
  const { seconds, voices } = notesOf(score);
  const long = seconds + (score.tail ?? 0);
  const tuned = voices.map((voice, i) => {
    const { level, pan, room = 0.3 } = voice;
    return { level, pan, room, sound: perform(voice, long, KEYS[score.key], (score.seed ?? 1) * 7 + i) };
  });
  const beds = Object.entries(score.air ?? {}).map(([name, level]) => ({ level, room: 0, sound: endless(BEDS[name], long, -20) }));
  return [...tuned, ...beds];
}

/** A whole score → [left, right], ready to loop; with `tail` (seconds) it is played once and rings out. */
export const play = (score: Score): Wave[] => mix(parts(score), { loud: score.loud ?? -20, room: score.room ?? 'hall', loop: !score.tail });
