// All pictures of the game, drawn by code. The asset build asks for those that code, tables and layouts name.
import { effect } from './effects/effects';
import { type Pictures, pictureIn, skeletonIn } from './family';
import bodies from './figures/bodies';
import people from './figures/people';
import signs from './interface/signs';
import grounds from './land/grounds';
import objects from './things/objects';
import type { Picture, Skeleton } from './types';

export type { Picture, Skeleton } from './types';
export { pictureIn, skeletonIn };

const features = import.meta.glob<Pictures>(['./features/*.ts', '!**/*.test.ts'], { eager: true, import: 'default' });
/**
 * By file, so that the build can tell whose pictures a change may have touched.
 * Features come first: what they draw themselves holds over what is drawn for everybody.
 */
export const SOURCES: Readonly<Record<string, Pictures>> = {
  ...features,
  './figures/people.ts': people,
  './land/grounds.ts': grounds,
  './things/objects.ts': objects,
  './interface/signs.ts': signs,
  './figures/bodies.ts': bodies,
  './effects/effects.ts': { figure: effect },
};
// a file that can't be built gives nothing
const ALL = Object.values(SOURCES).filter(Boolean);

function firstOf<T>(find: (source: Pictures) => T | undefined): T | undefined {
  for (const source of ALL) {
    const found = find(source);
    if (found) return found;
  }
  return undefined;
}

/** The picture of a path such as ui/kit/panel or icon/item/item_43001; undefined when the game has none of that name. */
export const picture = (path: string): Picture | undefined => firstOf(source => pictureIn(source, path));
/** The animated figure of a code: a hero's spineCode, ui_select, eft_heal. */
export const skeleton = (code: string): Skeleton | undefined => firstOf(source => skeletonIn(source, code));
/** Paths that code puts together, so that no text search finds them. */
export const paths = (): readonly string[] => [...new Set(ALL.flatMap(({ paths = [] }) => paths))];
