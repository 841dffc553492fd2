// What a file of pictures gives: families, each of which draws all pictures whose path fits its pattern.
import { svg } from './draw/shape';
import type { Picture, Skeleton } from './types';

/** What the brackets of the pattern hold goes to draw; undefined: there is no such picture. */
export type Family = readonly [pattern: RegExp, draw: (...found: string[]) => Picture | undefined];

export interface Pictures {
  /** The first family that draws a path has it. */
  readonly draws?: readonly Family[];
  /** Effects and figures that move, by their code: moving() of effects/tracks.ts makes one. */
  readonly moves?: Readonly<Record<string, () => Skeleton>>;
  /** The same for codes that can't be listed; undefined: it is none of this file's. */
  readonly figure?: (code: string) => Skeleton | undefined;
  /** Paths that code puts together (paths.ts). Those that layouts and code write out are found by the build. */
  readonly paths?: readonly string[];
}
/** The default export of a file in features/. */
export const pictures = (all: Pictures) => all;

export function pictureIn({ draws = [] }: Pictures, path: string): Picture | undefined {
  for (const [pattern, draw] of draws) {
    const found = path.match(pattern);
    const drawn = found && draw(...found.slice(1));
    if (drawn) return drawn;
  }
  return undefined;
}
export const skeletonIn = ({ moves, figure }: Pictures, code: string): Skeleton | undefined => moves?.[code]?.() ?? figure?.(code);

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
