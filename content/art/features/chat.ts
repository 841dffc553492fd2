// Faces that heroes make in the chat.
import emojicfg from '../../tables/emojicfg';
import { at } from '../draw/shape';
import { pictures } from '../family';
import { portrait } from '../figures/hero';
import { personOf } from '../figures/people';
import { iconPath, named } from '../paths';
import { emblem } from '../things/emblems';
import type { Picture } from '../types';

/** The facial expressions of the chat's faces. */
const MOODS = ['smile', 'round', 'fierce', 'closed', 'pain'] as const;
/**
 * The number alone decides hero, eyes and mouth, by three separate remainders: 13 gives hero
 * 10041, closed eyes and a calm mouth. The combinations repeat after 40. A beast or an unknown
 * hero yields no picture.
 */
function emoji(n: number): Picture | undefined {
  const who = personOf(String([10001, 10045, 10034, 10024, 10058, 10041, 10035, 10048][n % 8]));
  if (!who || who.look.beast) return undefined;
  const look = { ...who.look, eyes: MOODS[n % 5], mouth: (['shout', 'calm', 'grim', 'smirk'] as const)[n % 4], size: 1 };
  return emblem(at(-6, 178, portrait(look, { line: 4.5 }), 0.98));
}

/**
 * The lazy \w*? leaves the whole closing number to the group, so a name that ends in 12 gives 12
 * and not 2.
 */
export default pictures({
  draws: [[/^icon\/emoji\/\w*?(\d+)$/, n => emoji(Number(n))]],
  paths: [...named(emojicfg, ['code', 'icon'], iconPath)],
});
