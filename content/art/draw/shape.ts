// Drawing helpers. Everything here is pure: same arguments, same SVG text.
// Ids are made from the content, so two equal pieces in one document do no harm.

/** A point of a curve: x, y; a third value makes it a sharp corner. */
export type Point = readonly number[];
type Attributes = Readonly<Record<string, string | number | boolean | undefined | null>>;
export type Stop = readonly [offset: number, colour: string, opacity?: number];
/** A gradient: its definition, to be put into the drawing once, and the fill that refers to it. */
export interface Paint {
  readonly def: string;
  readonly url: string;
}

export const n1 = (n: number) => Math.round(n * 10) / 10;

function hash(text: string): string {
  let h = 2166136261;
  for (let i = 0; i < text.length; i++) h = Math.imul(h ^ text.charCodeAt(i), 16777619);
  return (h >>> 0).toString(36);
}

/** Seeded random numbers in [0, 1). */
export function rng(seed: number): () => number {
  let a = (seed * 2654435761 + 97) >>> 0;
  return () => {
    a = (a + 0x6d2b79f5) >>> 0;
    let t = Math.imul(a ^ (a >>> 15), 1 | a);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

const rgb = (c: string) => [1, 3, 5].map(i => Number.parseInt(c.slice(i, i + 2), 16));
/** Mixes two #rrggbb colours. */
export function mix(a: string, b: string, t: number): string {
  const B = rgb(b);
  return `#${rgb(a)
    .map((v, i) =>
      Math.round(v + (B[i] - v) * t)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

const attributes = (o: Attributes) =>
  Object.entries(o)
    .filter(([, v]) => v !== undefined && v !== null && v !== false)
    .map(([k, v]) => ` ${k}="${typeof v === 'number' ? Math.round(v * 100) / 100 : v}"`)
    .join('');
export const el = (tag: string, o: Attributes = {}, inner = '') => `<${tag}${attributes(o)}${inner === '' ? '/>' : `>${inner}</${tag}>`}`;
export const path = (d: string, fill: string, o: Attributes = {}) => el('path', { d, fill, ...o });
export const group = (inner: string, o: Attributes = {}) => el('g', o, inner || ' ');
/** Moves, turns (degrees, clockwise) and scales a drawing. */
export const at = (x: number, y: number, inner: string, s: number | readonly [number, number] = 1, r = 0) =>
  `<g transform="translate(${n1(x)} ${n1(y)})${r ? ` rotate(${n1(r)})` : ''}${s !== 1 ? ` scale(${typeof s === 'number' ? s : s.join(' ')})` : ''}">${inner}</g>`;

const stopsOf = (stops: readonly Stop[]) =>
  stops.map(([o, c, a]) => `<stop offset="${o}" stop-color="${c}"${a === undefined ? '' : ` stop-opacity="${a}"`}/>`).join('');
const DIRECTIONS = { v: [0, 0, 0, 1], h: [0, 0, 1, 0], d: [0, 0, 1, 1] } as const;
/** Gradient downwards, to the right, diagonally, or from a point to a point (0 to 1). */
export function linear(stops: readonly Stop[], direction: 'v' | 'h' | 'd' | readonly [number, number, number, number] = 'v'): Paint {
  const [x1, y1, x2, y2] = typeof direction === 'string' ? DIRECTIONS[direction] : direction;
  const body = stopsOf(stops);
  const id = `l${hash(body + [x1, y1, x2, y2])}`;
  return { def: `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${body}</linearGradient>`, url: `url(#${id})` };
}
export function radial(stops: readonly Stop[], cx = 0.5, cy = 0.5, r = 0.5): Paint {
  const body = stopsOf(stops);
  const id = `r${hash(body + [cx, cy, r])}`;
  return { def: `<radialGradient id="${id}" cx="${cx}" cy="${cy}" r="${r}">${body}</radialGradient>`, url: `url(#${id})` };
}
/** A soft round glow. */
export function glow(x: number, y: number, rx: number, ry: number, colour: string, strength = 0.8): string {
  const g = radial([
    [0, colour, strength],
    [0.45, colour, strength * 0.42],
    [1, colour, 0],
  ]);
  return g.def + el('ellipse', { cx: x, cy: y, rx, ry, fill: g.url });
}

/** Draws `inner` only inside the outline d. */
export function clip(d: string, inner: string): string {
  const id = `c${hash(d)}`;
  return `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})">${inner}</g>`;
}

/** Points written short: pts('-9,1 -3,5 3,5,1') has a corner at its end. */
export const pts = (text: string): Point[] => text.split(' ').map(p => p.split(',').map(Number));

/** A smooth curve through points. */
export function curve(points: readonly Point[], closed = true, k = 0.19): string {
  const N = points.length;
  const P = (i: number) => (closed ? points[(i + N) % N] : points[Math.max(0, Math.min(N - 1, i))]);
  let d = `M${n1(points[0][0])} ${n1(points[0][1])}`;
  for (let i = 0; i < (closed ? N : N - 1); i++) {
    const [a, b, c, e] = [P(i - 1), P(i), P(i + 1), P(i + 2)];
    const kb = b[2] ? 0 : k;
    const kc = c[2] ? 0 : k;
    d += `C${n1(b[0] + (c[0] - a[0]) * kb)} ${n1(b[1] + (c[1] - a[1]) * kb)} ${n1(c[0] - (e[0] - b[0]) * kc)} ${n1(c[1] - (e[1] - b[1]) * kc)} ${n1(c[0])} ${n1(c[1])}`;
  }
  return d + (closed ? 'Z' : '');
}

/** Points on a smooth line through the given ones, six between two. */
function smooth(points: readonly Point[]): Point[] {
  const last = points.length - 1;
  const out: Point[] = [];
  for (let i = 0; i < last; i++) {
    const [a, b, c, e] = [points[Math.max(0, i - 1)], points[i], points[i + 1], points[Math.min(last, i + 2)]];
    for (let j = 0; j < 6; j++) {
      const t = j / 6;
      const spline = (k: 0 | 1) =>
        0.5 * (2 * b[k] + (c[k] - a[k]) * t + (2 * a[k] - 5 * b[k] + 4 * c[k] - e[k]) * t ** 2 + (3 * b[k] - a[k] - 3 * c[k] + e[k]) * t ** 3);
      out.push([spline(0), spline(1)]);
    }
  }
  return [...out, points[last]];
}
/** Outline of a brush stroke along points: widest at `peak` (0 to 1), head and tail say which share of the width is left at the ends. */
export function stroke(points: readonly Point[], width: number, head = 0.15, tail = 0, peak = 0.4): string {
  const line = smooth(points);
  const left: Point[] = [];
  const right: Point[] = [];
  line.forEach(([x, y], i) => {
    const a = line[Math.max(0, i - 1)];
    const b = line[Math.min(line.length - 1, i + 1)];
    const dx = b[0] - a[0];
    const dy = b[1] - a[1];
    const length = Math.hypot(dx, dy) || 1;
    const t = i / (line.length - 1);
    const share = t < peak ? head + (1 - head) * Math.sin(((t / peak) * Math.PI) / 2) : tail + (1 - tail) * Math.cos((((t - peak) / (1 - peak)) * Math.PI) / 2);
    const half = (width * share) / 2;
    left.push([x - (dy / length) * half, y + (dx / length) * half]);
    right.unshift([x + (dy / length) * half, y - (dx / length) * half]);
  });
  return `M${[...left, ...right].map(([x, y]) => `${n1(x)} ${n1(y)}`).join('L')}Z`;
}

/** How many numbers each path command takes. */
const ARGUMENTS: Readonly<Record<string, number>> = { M: 2, L: 2, H: 1, V: 1, C: 6, Q: 4, A: 7 };
/** The box around an outline. */
export function bounds(d: string): [x: number, y: number, width: number, height: number] {
  let [x, y, startX, startY] = [0, 0, 0, 0];
  let [x0, y0, x1, y1] = [1e9, 1e9, -1e9, -1e9];
  const see = (a: number, b: number) => {
    x0 = Math.min(x0, a);
    y0 = Math.min(y0, b);
    x1 = Math.max(x1, a);
    y1 = Math.max(y1, b);
  };
  for (const [, letter, rest] of d.matchAll(/([a-zA-Z])([^a-zA-Z]*)/g)) {
    const values = (rest.match(/-?\d*\.?\d+(?:e-?\d+)?/g) ?? []).map(Number);
    const command = letter.toUpperCase();
    if (command === 'Z') {
      [x, y] = [startX, startY];
      continue;
    }
    const relative = letter === command ? 0 : 1;
    const n = ARGUMENTS[command];
    for (let i = 0; i < values.length; i += n) {
      const p = values.slice(i, i + n);
      const [ox, oy] = [x, y];
      const X = (k: number) => p[k] + relative * ox;
      const Y = (k: number) => p[k] + relative * oy;
      if (command === 'H') x = X(0);
      else if (command === 'V') y = Y(0);
      else [x, y] = [X(n - 2), Y(n - 1)];
      if (command === 'M' && i === 0) [startX, startY] = [x, y];
      for (let t = 0.1; t < 1 && (command === 'C' || command === 'Q'); t += 0.1) {
        const u = 1 - t;
        if (command === 'C')
          see(u ** 3 * ox + 3 * u * u * t * X(0) + 3 * u * t * t * X(2) + t ** 3 * x, u ** 3 * oy + 3 * u * u * t * Y(1) + 3 * u * t * t * Y(3) + t ** 3 * y);
        else see(u * u * ox + 2 * u * t * X(0) + t * t * x, u * u * oy + 2 * u * t * Y(1) + t * t * y);
      }
      if (command === 'A') {
        see((ox + x) / 2 - p[0], (oy + y) / 2 - p[1]);
        see((ox + x) / 2 + p[0], (oy + y) / 2 + p[1]);
      }
      see(x, y);
    }
  }
  return [x0, y0, x1 - x0, y1 - y0];
}

export const box = (x: number, y: number, w: number, h: number) => `M${n1(x)} ${n1(y)}h${n1(w)}v${n1(h)}h${n1(-w)}Z`;
export const circle = (x: number, y: number, r: number) => oval(x, y, r, r);
export const oval = (x: number, y: number, rx: number, ry: number) =>
  `M${n1(x - rx)} ${n1(y)}a${n1(rx)} ${n1(ry)} 0 1 0 ${n1(2 * rx)} 0a${n1(rx)} ${n1(ry)} 0 1 0 ${n1(-2 * rx)} 0Z`;

/** The game's typical frame: a box whose corners are cut inwards by a quarter circle of radius c. */
export const notched = (x: number, y: number, w: number, h: number, c: number) =>
  `M${n1(x + c)} ${n1(y)}H${n1(x + w - c)}A${c} ${c} 0 0 0 ${n1(x + w)} ${n1(y + c)}V${n1(y + h - c)}A${c} ${c} 0 0 0 ${n1(x + w - c)} ${n1(y + h)}H${n1(x + c)}A${c} ${c} 0 0 0 ${n1(x)} ${n1(y + h - c)}V${n1(y + c)}A${c} ${c} 0 0 0 ${n1(x + c)} ${n1(y)}Z`;

/** A whole document; x and y are its upper left corner. */
export const svg = (w: number, h: number, inner: string, x = 0, y = 0) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="${x} ${y} ${w} ${h}">${inner}</svg>`;
