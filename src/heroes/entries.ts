// The things that a hero, or his place in the team, has: gear, Secret Arts, Chi, weapon … Each feature registers its own; heroentry shows them.
import type { Node } from '../engine';
import { Registry } from '../rules/registry';
import type { c_icon } from '../widgets/icons/c_icon';
import type { petdata } from './petdata';

/** The tiles that screens of heroes have room for. */
export type HeroEntryName = 'equip1' | 'equip2' | 'equip3' | 'equip4' | 'holy' | 'gangqi' | 'artifact' | 'shenbing' | 'heartlaw' | 'special';

export interface HeroEntryHooks {
  /** Whether the tile is there for this hero. */
  isOpen?(hero: petdata): boolean;
  /** Shows what the hero has: icon.setItem(piece); without anything, the tile stays an empty place. A keepsake has a tile of its own. */
  show?(icon: c_icon, hero: petdata, place: number): void;
  touch(hero: petdata, place: number): void;
  isRedPoint?(hero: petdata, place: number): boolean;
  /** Whether the thing is so fine that its tile shines. */
  isSplendid?(hero: petdata, place: number): boolean;
  /** What can be seen of the thing on the hero's figure. */
  adorn?(hero: petdata): Adornment | undefined;
  /** The entry's page on the growth screen, where it has one: a tab of PET_GENIUS in the system table, and the layout of a HeroGrowthPage. */
  page?: { tab: number; layout: string };
}
/** code: what it looks like. add() puts it on a node at the hero's feet. */
interface Adornment {
  code: string;
  add(holder: Node): void;
}
export const entries = new Registry<HeroEntryName, HeroEntryHooks>(); // lasts: features register here

/** In a feature's install(): registerHeroEntry('artifact', { show: (icon, hero) => icon.setItem(…), touch: hero => … }). */
export const registerHeroEntry = (name: HeroEntryName, entry: HeroEntryHooks): void => void entries.set(name, entry);
/** Whether an entry is registered and open for a hero. Its tab on the growth screen asks this, too, and isEntryWaiting for its red point. */
export const isEntryOpen = (name: HeroEntryName, hero: petdata): boolean => !!entries.get(name) && (entries.get(name)!.isOpen?.(hero) ?? true);
export const isEntryWaiting = (name: HeroEntryName, hero: petdata): boolean =>
  isEntryOpen(name, hero) && (entries.get(name)!.isRedPoint?.(hero, hero.getTeamPos()) ?? false);
export const isEntrySplendid = (name: HeroEntryName, hero: petdata): boolean => entries.get(name)?.isSplendid?.(hero, hero.getTeamPos()) ?? false;
/** The things that have a page on the growth screen. */
export const pagedEntries = (): HeroEntryName[] => [...entries].flatMap(([name, { page }]) => (page ? [name] : []));
/** Dresses a large figure with all that can be seen of his things. What he wears already goes on moving as it does. */
export function adorn(holder: Node, hero?: petdata): void {
  const worn = hero ? [...entries.values()].flatMap(entry => entry.adorn?.(hero) ?? []) : [];
  const codes = worn.map(({ code }) => code).join();
  if (codes === holder.data.worn) return;
  holder.data.worn = codes;
  holder.destroyAllChildren();
  for (const { add } of worn) add(holder);
}
