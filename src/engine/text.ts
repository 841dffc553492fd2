// Lays out text: breaks lines, also between Chinese characters, and says where every piece stands. The same in the browser and without one.
import { platform } from './platform';

export interface Outline {
  color: string;
  width: number;
}
export interface Style {
  size: number;
  color: string;
  font: string;
  bold?: boolean;
  underline?: boolean;
  outline?: Outline;
}
/** A stretch of text in one style, or a picture within the text. */
export interface Run {
  text: string;
  style: Style;
  picture?: { path: string; w: number; h: number };
}
export interface Piece extends Run {
  x: number;
  width: number;
}
export interface Line {
  pieces: Piece[];
  width: number;
  /** Size of its tallest letters. */
  size: number;
}
export interface Block {
  lines: Line[];
  lineHeight: number;
  width: number;
  height: number;
}

export const BODY = 'text';
/** A font comes in three files, each a family of its own: the login's letters, those of the first screens, and the rest. */
export const partsOf = (family: string) => [family, `${family}_soon`, `${family}_rest`];
/** family: one, or several with commas between; each letter comes from the first that has it, else from the body's. */
export const cssFont = (size: number, family: string) =>
  `${size}px ${[...family.split(', '), BODY]
    .flatMap(partsOf)
    .map(name => `"${name}"`)
    .join(', ')}, sans-serif`;

/** Chinese letters and signs: as wide as high in every font, so their width is known before the font that has them has come. */
export const isSquare = (letter: string) => /[\u3000-\u9fff\uff01-\uff5e]/.test(letter);

const REFERENCE = 100;
let widths = new Map<string, Map<string, number>>();
/** A letter's width in ems, measured once and cached. */
function letterWidth(letter: string, family: string): number {
  if (isSquare(letter)) return 1;
  let known = widths.get(family);
  if (!known) widths.set(family, (known = new Map()));
  let width = known.get(letter);
  if (width === undefined) {
    platform.measurer.font = cssFont(REFERENCE, family);
    width = Math.round(platform.measurer.measureText(letter).width * 10) / 10 / REFERENCE;
    known.set(letter, width);
  }
  return width;
}
/** Forgets the measured widths; called when a new font has loaded. */
export const forgetWidths = () => void (widths = new Map());

const NOT_FIRST = new Set('，。、！？；：）》」』】〉…—”’％,.!?;:)]}%~·');
const NOT_LAST = new Set('（《「『【〈“‘([{');
const isWide = (letter: string) => letter.codePointAt(0)! >= 0x2e80;
const mayBreak = (before: string, after: string) =>
  before === ' ' ||
  (before === '-' && /[a-z]/i.test(after)) ||
  ((isWide(before) || isWide(after)) && after !== ' ' && !NOT_FIRST.has(after) && !NOT_LAST.has(before));

interface Letter {
  text: string;
  width: number;
  run: Run;
}

/** Breaks runs of text into lines. maxWidth 0: lines end only where the text says so. */
export function layOut(runs: readonly Run[], maxWidth: number, lineHeight: number): Block {
  const letters: Letter[] = [];
  for (const run of runs) {
    const { size, font } = run.style;
    if (run.picture) letters.push({ text: '\ufffc', width: run.picture.w, run });
    else for (const text of run.text) if (text !== '\r') letters.push({ text, width: text === '\n' ? 0 : letterWidth(text, font) * size, run });
  }
  const lines: Line[] = [];
  let start = 0;
  /** Where the line above began, if this one goes on from it. */
  let above = -1;
  let width = 0;
  let lastBreak = 0;
  const endParagraph = (end: number, size?: number) => {
    const earlier = above < 0 ? 0 : breakBeforeLone(letters, above, start, end);
    if (earlier) {
      lines[lines.length - 1] = toLine(letters, above, earlier);
      start = earlier;
    }
    lines.push(toLine(letters, start, end, size));
    above = -1;
  };
  for (let i = 0; i < letters.length; i++) {
    const letter = letters[i];
    if (letter.text === '\n') {
      endParagraph(i);
      start = lastBreak = i + 1;
      width = 0;
      continue;
    }
    if (i > start && mayBreak(letters[i - 1].text, letter.text)) lastBreak = i;
    if (maxWidth > 0 && width + letter.width > maxWidth + 0.01 && i > start && letter.text !== ' ') {
      const end = lastBreak > start ? lastBreak : i;
      lines.push(toLine(letters, start, end));
      above = start;
      start = lastBreak = end;
      width = 0;
      for (let k = start; k < i; k++) width += letters[k].width;
    }
    width += letter.width;
  }
  endParagraph(letters.length, runs.at(-1)?.style.size);
  return { lines, lineHeight, width: Math.max(0, ...lines.map(line => line.width)), height: lines.length * lineHeight };
}

/** Where to break instead when a paragraph's last line, from start to end, is a single Chinese character; 0: nowhere, or it is no such line. */
function breakBeforeLone(letters: readonly Letter[], above: number, start: number, end: number): number {
  const isLone = isWide(letters[start]?.text ?? ' ') && letters.slice(start + 1, end).every(({ text }) => NOT_FIRST.has(text) || text === ' ');
  if (!isLone) return 0;
  let at = start - 1;
  while (at > above && !mayBreak(letters[at - 1].text, letters[at].text)) at--;
  return at - above >= end - at ? at : 0;
}

function toLine(letters: readonly Letter[], start: number, end: number, size = 0): Line {
  while (end > start && letters[end - 1].text === ' ') end--; // spaces at the end of a line take no room
  const pieces: Piece[] = [];
  let x = 0;
  for (let i = start; i < end; i++) {
    const { text, width, run } = letters[i];
    let piece = pieces.at(-1);
    if (!piece || piece.style !== run.style || run.picture) pieces.push((piece = { ...run, text: '', x, width: 0 }));
    piece.text += text;
    piece.width += width;
    x += width;
    size = Math.max(size, run.picture ? 0 : run.style.size);
  }
  return { pieces, width: x, size };
}
