// All pictures of the game, drawn by code. The asset build asks for those that code, tables and layouts name.
import { asked } from './asked';
import type { Family } from './family';
import { FEATURES } from './features';
import { FIGHT } from './fight';
import { figure, sheet } from './figure';
import { GROUNDS } from './grounds';
import { GUIDE } from './guide';
import { HOME } from './home';
import { KIT } from './kit';
import { LOGIN } from './login';
import { effect } from './motion';
import { OBJECTS } from './objects';
import { PEOPLE, personOf } from './people';
import { SIGNS } from './signs';
import { SUMMON } from './summon';
import type { Picture, Skeleton } from './types';

export type { Picture, Skeleton } from './types';

const FAMILIES: readonly Family[] = [
  [/^ui\/kit\/(\w+)$/, name => KIT[name]?.()],
  ...LOGIN,
  ...HOME,
  ...GUIDE,
  ...FIGHT,
  ...FEATURES,
  ...PEOPLE,
  ...GROUNDS,
  ...OBJECTS,
  ...SIGNS,
  ...SUMMON,
];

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
  const who = personOf(BODIES[code] ?? (/^(pet|monster)_/.test(code) ? code : ''));
  if (!who) return effect(code);
  return code.endsWith('_large') ? sheet(figure(who.look), LARGE_SCALE, 2048) : sheet(figure(who.look), FIGURE_SCALE);
}
/** Paths that code puts together, so that no text search finds them. */
export const paths = asked;
