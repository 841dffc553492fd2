// Makes the letters of a TrueType font heavier, so that the client needn't write every text with a stroke round it.
import { sumBy } from '../../src/rules/maths';

/** A point of a contour; those beside the curve bend it. */
interface Point {
  x: number;
  y: number;
  isOn: boolean;
}

const ON_CURVE = 1;
const SHORT = [2, 4];
const REPEATED = 8;
/** A short step is positive; a long one is left out, for it is 0. */
const SAME = [16, 32];

/** Moves every outline so many thousandths of the letters' size outwards; they stay as wide apart as they were. */
export function heavier(font: Uint8Array, thousandths: number): Uint8Array {
  const tables = readTables(font);
  const [head, maxp, hhea, hmtx, loca, glyf] = ['head', 'maxp', 'hhea', 'hmtx', 'loca', 'glyf'].map(name => viewOf(tables.get(name)!));
  const by = (thousandths / 1000) * head.getUint16(18);
  const isLong = head.getInt16(50) === 1;
  const place = (glyph: number) => (isLong ? loca.getUint32(4 * glyph) : 2 * loca.getUint16(2 * glyph));
  const widths = hhea.getUint16(34);

  const count = maxp.getUint16(4);
  const places = new DataView(new ArrayBuffer(4 * (count + 1)));
  const glyphs: Uint8Array[] = [];
  let end = 0;
  for (let glyph = 0; glyph < count; glyph++) {
    const [from, to] = [place(glyph), place(glyph + 1)];
    if (to > from) {
      const old = new DataView(glyf.buffer, glyf.byteOffset + from, to - from);
      const made = swell(old, by);
      glyphs.push(made);
      end += made.length;
      // where a letter begins follows from this distance
      const bearing = glyph < widths ? 4 * glyph + 2 : 4 * widths + 2 * (glyph - widths);
      hmtx.setInt16(bearing, hmtx.getInt16(bearing) + viewOf(made).getInt16(2) - old.getInt16(2));
    }
    places.setUint32(4 * (glyph + 1), end);
  }
  head.setInt16(50, 1);
  tables.set('loca', new Uint8Array(places.buffer));
  tables.set('glyf', new Uint8Array(Buffer.concat(glyphs)));
  return writeTables(font, tables);
}

const viewOf = (bytes: Uint8Array) => new DataView(bytes.buffer, bytes.byteOffset, bytes.length);

function readTables(font: Uint8Array): Map<string, Uint8Array> {
  const view = viewOf(font);
  const tables = new Map<string, Uint8Array>();
  for (let at = 12; at < 12 + 16 * view.getUint16(4); at += 16) {
    const name = Buffer.from(font.subarray(at, at + 4)).toString('latin1');
    tables.set(name, font.slice(view.getUint32(at + 8), view.getUint32(at + 8) + view.getUint32(at + 12)));
  }
  return tables;
}
/** The checksums stay out: whoever cuts the font works them out. */
function writeTables(font: Uint8Array, tables: ReadonlyMap<string, Uint8Array>): Uint8Array {
  const header = new Uint8Array(12 + 16 * tables.size);
  header.set(font.subarray(0, 12));
  const parts: Uint8Array[] = [header];
  let end = header.length;
  [...tables].forEach(([name, table], i) => {
    const at = 12 + 16 * i;
    header.set(Buffer.from(name, 'latin1'), at);
    viewOf(header).setUint32(at + 8, end);
    viewOf(header).setUint32(at + 12, table.length);
    parts.push(padded(table));
    end += parts.at(-1)!.length;
  });
  return Buffer.concat(parts);
}
function padded(bytes: Uint8Array): Uint8Array {
  const whole = new Uint8Array(Math.ceil(bytes.length / 4) * 4);
  whole.set(bytes);
  return whole;
}

/** The same glyph, heavier. One that is put together from others gets heavier with them. */
function swell(glyph: DataView, by: number): Uint8Array {
  const contours = glyph.getInt16(0);
  if (contours < 0) {
    const copy = padded(new Uint8Array(glyph.buffer, glyph.byteOffset, glyph.byteLength));
    const box = viewOf(copy);
    for (const [at, more] of [
      [2, -by],
      [4, -by],
      [6, by],
      [8, by],
    ])
      box.setInt16(at, Math.round(box.getInt16(at) + more));
    return copy;
  }
  const outlines = readOutlines(glyph, contours);
  // letters are filled on the right of their outlines, holes lie on the left; a few are drawn the other way round
  const outwards = sumBy(outlines, area) > 0 ? -by : by;
  return writeOutlines(outlines.map(outline => outline.map((_, i) => moved(outline, i, outwards))));
}

/** Twice the area within an outline, below 0 when it runs clockwise. */
function area(outline: readonly Point[]): number {
  let last = outline.at(-1)!;
  return sumBy(outline, point => {
    const { x, y } = last;
    last = point;
    return x * point.y - point.x * y;
  });
}

/** The line from a point to the next one in this direction that lies elsewhere, as it runs through the outline. */
function lineAt(outline: readonly Point[], i: number, step: 1 | -1) {
  const { length: count, [i]: from } = outline;
  for (let k = (i + step + count) % count; k !== i; k = (k + step + count) % count) {
    const x = (outline[k].x - from.x) * step;
    const y = (outline[k].y - from.y) * step;
    const length = Math.sqrt(x * x + y * y);
    if (length) return { x: x / length, y: y / length, length };
  }
  return null;
}

/** The point, after both lines that meet there have moved by that distance to their left. */
function moved(outline: readonly Point[], i: number, by: number): Point {
  const point = outline[i];
  const [before, after] = [lineAt(outline, i, -1), lineAt(outline, i, 1)];
  const along = before && after ? 1 + before.x * after.x + before.y * after.y : 0;
  // a sharp tip stays where it is, or it would shoot out
  if (!before || !after || along < 0.0625) return point;
  // nor does a short line turn round
  const turn = (before.x * after.y - before.y * after.x) * Math.sign(by);
  const shortest = Math.min(before.length, after.length);
  const far = Math.abs(by) * turn <= shortest * along ? by / along : (Math.sign(by) * shortest) / turn;
  return { x: Math.round(point.x - (before.y + after.y) * far), y: Math.round(point.y + (before.x + after.x) * far), isOn: point.isOn };
}

function readOutlines(glyph: DataView, contours: number): Point[][] {
  const ends = Array.from({ length: contours }, (_, i) => glyph.getUint16(10 + 2 * i));
  let at = 10 + 2 * contours;
  at += 2 + glyph.getUint16(at);
  const count = (ends.at(-1) ?? -1) + 1;
  const flags: number[] = [];
  while (flags.length < count) {
    const flag = glyph.getUint8(at++);
    const times = flag & REPEATED ? glyph.getUint8(at++) : 0;
    for (let i = 0; i <= times; i++) flags.push(flag);
  }
  const [xs, ys] = SHORT.map((short, axis) => {
    let value = 0;
    return flags.map(flag => {
      const isSame = flag & SAME[axis];
      if (flag & short) value += glyph.getUint8(at++) * (isSame ? 1 : -1);
      else if (!isSame) {
        value += glyph.getInt16(at);
        at += 2;
      }
      return value;
    });
  });
  const points = flags.map((flag, i) => ({ x: xs[i], y: ys[i], isOn: !!(flag & ON_CURVE) }));
  return ends.map((end, i) => points.slice(i ? ends[i - 1] + 1 : 0, end + 1));
}

function writeOutlines(outlines: readonly Point[][]): Uint8Array {
  const points = outlines.flat();
  const flags = points.map(({ isOn }) => (isOn ? ON_CURVE : 0));
  const steps: number[] = [];
  for (const [axis, key] of (['x', 'y'] as const).entries()) {
    let last = 0;
    for (const [i, point] of points.entries()) {
      const step = point[key] - last;
      last = point[key];
      if (!step) flags[i] |= SAME[axis];
      else if (Math.abs(step) < 256) {
        flags[i] |= SHORT[axis] | (step > 0 ? SAME[axis] : 0);
        steps.push(Math.abs(step));
      } else steps.push((step >> 8) & 255, step & 255);
    }
  }
  const [xs, ys] = [points.map(({ x }) => x), points.map(({ y }) => y)];
  const start = [outlines.length, Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
  let end = -1;
  for (const outline of outlines) start.push((end += outline.length));
  // and no instructions
  start.push(0);
  return padded(new Uint8Array([...start.flatMap(value => [(value >> 8) & 255, value & 255]), ...flags, ...steps]));
}
