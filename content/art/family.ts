// A family draws all pictures whose path fits its pattern.
import { svg } from './shape';
import type { Picture } from './types';

/** What the brackets of the pattern hold goes to draw; undefined: there is no such picture. */
export type Family = readonly [pattern: RegExp, draw: (...found: string[]) => Picture | undefined];

/** Small pictures that belong together share sheets. */
export const piece = (group: string, w: number, h: number, inner: string, more: Partial<Picture> = {}): Picture => ({
  svg: svg(w, h, inner),
  size: [w, h],
  group,
  ...more,
});
/** The same, drawn around (0, 0). */
export const centred = (group: string, w: number, h: number, inner: string, more: Partial<Picture> = {}): Picture => ({
  svg: svg(w, h, inner, -w / 2, -h / 2),
  size: [w, h],
  group,
  ...more,
});
