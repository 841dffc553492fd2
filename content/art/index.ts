// All pictures of the game, drawn by code. The asset build asks for those that code, tables and layouts name.
import { effect } from './effects/effects';
import type { Pictures } from './family';
import { figure, sheet } from './figures/cutout';
import people, { personOf } from './figures/people';
import signs from './interface/signs';
import grounds from './land/grounds';
import objects from './things/objects';
import type { Picture, Skeleton } from './types';

export type { Picture, Skeleton } from './types';

const features = import.meta.glob<Pictures>(['./features/*.ts', '!**/*.test.ts'], { eager: true, import: 'default' });
/** Features come first: what they draw themselves holds over what is drawn for everybody. */
const ALL = [...Object.values(features), people, grounds, objects, signs];
const FAMILIES = ALL.flatMap(({ draws = [] }) => draws);
const MOVES = new Map(ALL.flatMap(({ moves = {} }) => Object.entries(moves)));

/** The picture of a path such as ui/kit/panel or icon/item/item_43001; undefined when the game has none of that name. */
export function picture(path: string): Picture | undefined {
  for (const [pattern, draw] of FAMILIES) {
    const found = path.match(pattern);
    const drawn = found && draw(...found.slice(1));
    if (drawn) return drawn;
  }
  return undefined;
}
/** Others than heroes who have a body. */
const BODIES: Readonly<Record<string, string>> = {
  guide: 'pet_10001',
  eft_ui_03: 'pet_10002',
  boss_08: 'pet_10144',
  role_001: 'pet_10001',
  animal_001: 'pet_10118',
};
/** Sharp on a phone in fights, where figures stand at three quarters. */
const FIGURE_SCALE = 1.2;
/** Sharp where one hero fills half the screen. */
const LARGE_SCALE = 2.4;
/** The animated figure of a code: a hero's spineCode, or that with _large behind it, ui_select, eft_heal. */
export function skeleton(code: string): Skeleton | undefined {
  const own = MOVES.get(code);
  if (own) return own();
  const who = personOf(BODIES[code] ?? (/^(pet|monster)_/.test(code) ? code : ''));
  if (!who) return effect(code);
  return code.endsWith('_large') ? sheet(figure(who.look), LARGE_SCALE, 2048) : sheet(figure(who.look), FIGURE_SCALE);
}
/** Paths that code puts together, so that no text search finds them. */
export const paths = (): readonly string[] => [...new Set(ALL.flatMap(({ paths = [] }) => paths))];
