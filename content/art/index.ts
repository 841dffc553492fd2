// All pictures of the game, drawn by code. The asset build asks for those that code, tables and layouts name.
import type { Family } from './family';
import { GROUNDS } from './grounds';
import { KIT } from './kit';
import { LOGIN } from './login';
import { OBJECTS } from './objects';
import { PEOPLE } from './people';
import { SIGNS } from './signs';
import type { Picture, Skeleton } from './types';

export type { Picture, Skeleton } from './types';

const FAMILIES: readonly Family[] = [[/^ui\/kit\/(\w+)$/, name => KIT[name]?.()], ...LOGIN, ...PEOPLE, ...GROUNDS, ...OBJECTS, ...SIGNS];

/** The picture of a path such as ui/kit/panel or icon/item/item_43001; undefined when the game has none of that name. */
export function picture(path: string): Picture | undefined {
  for (const [pattern, draw] of FAMILIES) {
    const found = path.match(pattern);
    const drawn = found && draw(...found.slice(1));
    if (drawn) return drawn;
  }
  return undefined;
}
/** The animated figure of a code: a hero's spineCode, ui_select, eft_special. */
export function skeleton(_code: string): Skeleton | undefined {
  return undefined;
}
/** Paths that code computes from numbers, so that no text search finds them. */
export function paths(): readonly string[] {
  return [];
}
