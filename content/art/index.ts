// All pictures of the game, drawn by code. The asset build asks for those that code, tables and layouts name.
import { KIT } from './kit';
import type { Picture, Skeleton } from './types';

export type { Picture, Skeleton } from './types';

/** The picture of a path such as ui/kit/panel or icon/item/item203; undefined when the game has none of that name. */
export function picture(path: string): Picture | undefined {
  const cut = path.lastIndexOf('/');
  const folder = path.slice(0, cut);
  const name = path.slice(cut + 1);
  if (folder === 'ui/kit') return KIT[name]?.();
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
