// A tiny score format: numbered notes in text become notes in seconds, with human unevenness. README.md tells how to write one; play.ts plays it.
import { clamp, dice } from './basics';

/** Sections have capital letters. */
type Section = Uppercase<string>;
/** What one instrument plays: a line for each section, or `all` for those without. by: its name in held, strings or struck, or kit. */
export interface Part {
  readonly [section: Section]: string;
  readonly all?: string;
  readonly by: string;
  readonly octave?: number;
  /** Its level in dB, relative to the leading voice. */
  readonly level?: number;
  readonly pan?: number;
  /** Seconds that strings ring on. */
  readonly ring?: number;
  /** How much of it goes into the echo. */
  readonly room?: number;
  /** The sections in which it only accompanies, and plays softer. */
  readonly under?: string;
}
/** A piece of music. README.md tells how to write one. */
export interface Score {
  readonly key: 'C' | 'D' | 'E' | 'F' | 'G' | 'A' | 'B';
  /** The note that the tune rests on; for the reader. */
  readonly home?: number;
  readonly tempo: number;
  readonly bar?: number;
  readonly cells?: number;
  readonly swing?: number;
  readonly ease?: number;
  readonly loose?: number;
  readonly seed?: number;
  readonly room?: string;
  readonly loud?: number;
  /** Played once, with so many seconds to ring out. */
  readonly tail?: number;
  readonly form: string;
  readonly ground?: { readonly [section: Section]: string };
  readonly voices: Readonly<Record<string, Part>>;
  readonly air?: Readonly<Partial<Record<'wind' | 'water' | 'waves' | 'fire', number>>>;
}
interface Written {
  at: number;
  long: number;
  name: string;
  marks: string;
}
export interface Note extends Written {
  tone: number;
  loud: number;
  /** The index of the note within its chord. */
  layer: number;
}
export type Played = Part & { readonly name: string; readonly notes: readonly Note[] };

const SCALE = [0, 2, 4, 5, 7, 9, 11];
const FIVE = [0, 2, 4, 7, 9];
const FORCE: Readonly<Record<string, number>> = { pp: 0.34, p: 0.45, mp: 0.57, mf: 0.7, f: 0.83, ff: 0.95 };
/** The tones that go with each ground tone: r ground, f the fifth (over 3 the fourth), o the octave, t the third above, where the five notes have one. */
const GROUND: Readonly<Record<string, readonly number[]>> = { 1: [0, 7, 12, 16], 2: [2, 9, 14, 21], 3: [4, 9, 16, 19], 5: [7, 14, 19, 26], 6: [9, 16, 21, 24] };

/** The next of the five notes above or below a tone (half-tones above note 1). */
export function neighbour(tone: number, up: boolean) {
  do tone += up ? 1 : -1;
  while (!FIVE.includes(((tone % 12) + 12) % 12));
  return tone;
}

/** Text → { notes: [{ at, long, name, marks }], cells }. `-` holds, `.` rests, `[a b]` shares one cell, `|` is checked against the bar. */
export function read(text: string, bar: number) {
  const notes: Written[] = [];
  let at = 0;
  const walk = (items: readonly Nested[], size: number) => {
    for (const item of items) {
      if (item === '|') {
        if (Math.abs(at % bar) > 1e-6) throw new Error(`a bar has ${at % bar} cells too many (${bar} fit): "${text}"`);
        continue;
      }
      if (Array.isArray(item)) {
        walk(item, size / item.length);
        continue;
      }
      if (item === '-' && notes.length) notes[notes.length - 1].long += size;
      else if (item !== '.' && item !== '-') {
        const [, name, marks] = item.match(/^([^~^*%!?]+)([~^*%!?]*)$/) ?? [];
        if (!name) throw new Error(`cannot read "${item}"`);
        notes.push({ at, long: size, name, marks });
      }
      at += size;
    }
  };
  walk(nest(text), 1);
  return { notes, cells: Math.round(at * 1e6) / 1e6 };
}
type Nested = string | Nested[];
/** 'a [b c] d' → ['a', ['b', 'c'], 'd'] */
function nest(text: string): Nested[] {
  const stack: Nested[][] = [[]];
  for (const word of text
    .replace(/[[\]|]/g, ' $& ')
    .trim()
    .split(/\s+/)) {
    if (word === '[') stack.push([]);
    else if (word === ']') stack[stack.length - 2].push(stack.pop()!);
    else stack[stack.length - 1].push(word);
  }
  return stack[0];
}

/** Half-tones above note 1: `5`, `b7`, `6,` or, over a ground tone, `r f o t`. */
function pitch(name: string, ground: string) {
  const [, sign, core, octaves] = name.match(/^([b#]?)([1-7rfot])([',]*)$/) ?? [];
  if (!core) throw new Error(`unknown note "${name}"`);
  const tone = core > '0' && core < '8' ? SCALE[Number(core) - 1] : GROUND[ground]['rfot'.indexOf(core)];
  return tone + (sign === 'b' ? -1 : sign === '#' ? 1 : 0) + 12 * (octaves.split("'").length - octaves.split(',').length);
}

/** The sections in their order, and when each cell begins: { sections: [{ key, from, length, force }], clock } */
function timeline(score: Score, bar: number, step: number) {
  const sections: { key: Section; from: number; length: number; force: number }[] = [];
  const clock = [0];
  let from = 0;
  for (const part of score.form.trim().split(/\s+/)) {
    const [key, force = 'mf'] = part.split(':') as [Section, string?];
    const length = Math.max(...Object.values(score.voices).map(v => (v[key] ? read(v[key], bar).cells : 0)));
    sections.push({ key, from, length, force: FORCE[force] });
    from += length;
    // A phrase breathes: its last bar slows down a little.
    for (let c = 1; c <= length; c++) clock.push(clock[clock.length - 1] + step * (1 + (score.ease ?? 0) * clamp((c - length + bar) / bar) ** 2));
  }
  return { sections, clock };
}

/** Score → { seconds, sections, voices: [{ name, …, notes: [{ at, long, tone, loud, … }] }] }, times in seconds, tones in half-tones above note 1. */
export function notesOf(score: Score) {
  const cells = score.cells ?? 2;
  const bar = (score.bar ?? 4) * cells;
  const step = 60 / score.tempo / cells;
  const { sections, clock } = timeline(score, bar, step);
  const end = clock.length - 1;
  const time = (cell: number) => {
    const i = Math.min(end, Math.floor(cell + 1e-6));
    const late = cells % 2 === 0 && Math.abs((cell % 2) - 1) < 1e-6 ? (score.swing ?? 0) * step : 0;
    return clock[i] + (cell - i) * ((clock[i + 1] ?? clock[i] + step) - clock[i]) + late;
  };

  const voices = Object.entries(score.voices).map(([name, voice], k): Played => {
    const chance = dice((score.seed ?? 1) * 31 + k);
    const shift = 12 * (voice.octave ?? 0);
    const notes: Note[] = [];
    for (const section of sections) {
      const text = voice[section.key] ?? voice.all;
      if (!text) continue;
      const line = read(text, bar);
      const ground = (score.ground?.[section.key] ?? '1').trim().split(/\s+/);
      for (let round = 0; round < section.length; round += line.cells) {
        for (const { at, long, name, marks } of line.notes) {
          const cell = round + at;
          if (cell >= section.length - 1e-6) break;
          const from = time(section.from + cell);
          const to = time(Math.min(end, section.from + cell + long));
          const halves = ground[Math.floor(cell / bar) % ground.length].split('/');
          const root = halves[Math.floor(((cell % bar) / bar) * halves.length)];

          // Heavy beats, the swell of a phrase, high notes, marks and a little chance decide how loud a note is.
          const weight = cell % bar === 0 ? 1.06 : (cell / cells) % 1 === 0 ? 1 : 0.91;
          const swell = 0.94 + 0.12 * Math.sin((Math.PI * cell) / section.length);
          const mark = (voice.under?.includes(section.key) ? 0.6 : 1) * (marks.includes('!') ? 1.25 : 1) * (marks.includes('?') ? 0.7 : 1);
          const loud = clamp(section.force * weight * swell * mark * (1 + chance.near(0.07)), 0.12, 1);
          const off = chance.near(score.loose ?? 0.009);

          const tones = voice.by === 'kit' ? [0] : name.split('+').map(x => pitch(x, root) + shift);
          tones.forEach((tone, i) => {
            const high = voice.by === 'kit' ? 1 : 1 + (tone - 7 - shift) * 0.006;
            notes.push({ at: Math.max(0, from + off + i * 0.014), long: to - from, tone, layer: i, name, marks, loud: clamp(loud * high, 0.1, 1) });
          });
        }
      }
    }
    return { name, ...voice, notes };
  });
  return { seconds: clock[end], sections, voices };
}
