// The inked style of heroes and beasts: shapes with a base colour, one shade, one highlight and a thin ink line.
import { clip, linear, mix, type Point, path, stroke } from './shape';

/** A drawn part: outlines for the bold contour, the coloured drawing, and all outlines for its size. */
export interface Form {
  readonly ink: string;
  readonly art: string;
  readonly area: string;
}
/** Forms as recipes give them: nested lists with gaps. */
export type Forms = Form | readonly Forms[] | string | false | 0 | null | undefined;

export const INK = '#0d1b24';
/** The shade of a colour: mixed towards night blue. */
export const sh = (c: string, t = 0.36) => mix(c, '#12283f', t);
const isDark = (c: string) =>
  Number.parseInt(c.slice(1, 3), 16) * 0.3 + Number.parseInt(c.slice(3, 5), 16) * 0.59 + Number.parseInt(c.slice(5, 7), 16) * 0.11 < 84;
/** The highlight of a colour: mixed towards lantern gold, or towards misty blue for dark cloth and hair. */
export const li = (c: string, t = 0.4) => (isDark(c) ? mix(c, '#7fb0b4', t * 0.75) : mix(c, '#ffe6b0', t));
/** Interpolates between the outline of cloth at rest (t = 0) and in the wind (t = 1). */
export const lerp = (rest: readonly Point[], wind: readonly Point[], t: number): Point[] =>
  rest.map(([x, y, corner], i) => [x + (wind[i][0] - x) * t, y + (wind[i][1] - y) * t, corner]);

export interface FormOptions {
  /** Outlines that are filled with the shade and the light. */
  shade?: string;
  light?: string;
  /** More drawing inside the outline. */
  over?: string;
  /** Width of the ink line; 0 for none. */
  line?: number;
  /** Strength of shade and light. */
  st?: number;
  lt?: number;
  /** Long cloth soaks in ink towards its hem. */
  soak?: boolean;
  /** How round it looks, 0 to 1: lantern light falls on it from the upper right. */
  round?: number;
}
const SOAK = linear([
  [0.35, '#0f2740', 0],
  [1, '#0f2740', 0.62],
]);
/** Light from the upper right, night from the lower left. */
const ROUND = linear(
  [
    [0, '#fff0c4', 0.34],
    [0.42, '#fff0c4', 0],
    [0.6, '#12283f', 0],
    [1, '#12283f', 0.34],
  ],
  [0.85, 0, 0.2, 1],
);
/** The lit rim of a shape: its outline once more, shifted so that it shows only on the side of the light. */
const rim = (d: string, fill: string, strength: number) =>
  path(d, 'none', { stroke: li(fill, 0.75), 'stroke-width': 2.4, opacity: strength, transform: 'translate(-1.7 1.5)' });

/** Makes an outline look round: drawn last, inside it. */
export const rounded = (d: string, fill: string, strength = 1) => ROUND.def + path(d, ROUND.url, { opacity: strength }) + rim(d, fill, 0.7 * strength);

export function form(d: string, fill: string, { shade, light, over = '', line = 1.8, st = 0.36, lt = 0.4, soak = false, round = 1 }: FormOptions = {}): Form {
  const inside =
    (shade ? path(shade, sh(fill, st)) : '') +
    (light ? path(light, li(fill, lt)) : '') +
    over +
    (soak ? SOAK.def + path(d, SOAK.url) : '') +
    (round ? rounded(d, fill, round) : '');
  const edge = line ? path(d, 'none', { stroke: INK, 'stroke-width': line, 'stroke-linejoin': 'round' }) : '';
  return { ink: d, area: d, art: path(d, fill) + (inside ? clip(d, inside) : '') + edge };
}
/** Several forms as one. */
export function part(...forms: readonly Forms[]): Form {
  const flat = (f: Forms): Form[] => (!f || typeof f === 'string' ? [] : Array.isArray(f) ? f.flatMap(flat) : [f as Form]);
  const all = flat(forms);
  return { ink: all.map(f => f.ink).join(''), area: all.map(f => f.area).join(''), art: all.map(f => f.art).join('') };
}
/** Something on a part that has no contour of its own. */
export const deco = (art: string): Form => ({ ink: '', area: [...art.matchAll(/ d="([^"]+)"/g)].map(m => m[1]).join(''), art });
export const ribbon = (points: readonly Point[], width: number, fill: string, o: FormOptions & { head?: number; tail?: number; peak?: number } = {}) =>
  form(stroke(points, width, o.head ?? 0.5, o.tail ?? 0.55, o.peak ?? 0.6), fill, { line: 1.5, ...o });
