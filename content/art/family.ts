// What a picture file exports: families, each a path pattern with the function that draws the pictures that match it.
import { svg } from './draw/shape';
import type { Picture, Skeleton } from './types';

/** The pattern's capture groups are passed to `draw`, which returns undefined when there is no such picture. */
export type Family = readonly [pattern: RegExp, draw: (...found: string[]) => Picture | undefined];

export interface Pictures {
  /** A path is drawn by the first family that returns a picture for it. */
  readonly draws?: readonly Family[];
  /** Effects and figures that move, by their code: moving() of effects/tracks.ts makes one. */
  readonly moves?: Readonly<Record<string, () => Skeleton>>;
  /** Like `moves`, for codes that can't be listed. Returns undefined for a code of another file. */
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

/** A picture on the sheet of `group`: small pictures that are shown together share a sheet. */
export const piece = (group: string, w: number, h: number, inner: string, more: Partial<Picture> = {}): Picture => ({
  svg: svg(w, h, inner),
  size: [w, h],
  group,
  ...more,
});
/** Like `piece`, but drawn around (0, 0). */
export const centred = (group: string, w: number, h: number, inner: string, more: Partial<Picture> = {}): Picture => ({
  svg: svg(w, h, inner, -w / 2, -h / 2),
  size: [w, h],
  group,
  ...more,
});
