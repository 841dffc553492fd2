// Visitors of the Card Box: who comes, what he leaves when he is sent away, and how heroes arrive who were won elsewhere.
import type { Hero } from '../../content/protocol/Pet';
import playerlv from '../../content/tables/playerlv';
import { type Guest, guest } from '../../content/world/guests';
import { heroes } from '../../content/world/heroes';
import { FAVOURS } from '../../src/rules/cardbox';
import { constants } from '../../src/rules/constants';
import { visitor } from '../../src/rules/fighters';
import { idle, VISITOR_EXP } from '../../src/rules/pacing';
import { fightPoint, readAttributes, sum } from '../../src/rules/power';
import type { Player } from '../frame';
import { AT_THE_DOOR, addHero, IN_THE_HOUSE } from './heroes';
import { rowOf, setting } from './tables';

/** The first two visitors are always the same, because the tutorial speaks of them. */
const FIRST: readonly Guest[] = [10002, 10003].map(id => ({ kind: heroes.find(hero => hero.id === id)!, quality: 1 }));
/** The Coins that a visitor leaves, in minutes of idle income. */
const COIN_MINUTES = 12 / 60;

const invitedKinds = (p: Player): number[] => Object.values(p.my.PetBox.upPets).filter(Boolean);
/** Cards for one visitor. */
export const cardsEach = (p: Player): number => 1 + invitedKinds(p).length * setting('dingxiang_add_zhaomucost');

/** The player's hero of this kind, as [server id, hero]. */
export function hostOf(p: Player, kind: number): [number, Hero] | undefined {
  const found = Object.entries(p.my.Pet.heroes).find(([, hero]) => hero.id === kind && hero.state === IN_THE_HOUSE);
  return found && [Number(found[0]), found[1]];
}

/** Rolls the next visitors. They are not added to the player's heroes yet. */
export function nextVisitors(p: Player, count: number): Hero[] {
  const box = p.my.PetBox;
  const [invited, { level }] = [invitedKinds(p), p.my.Player];
  const housed = new Set(Object.values(p.my.Pet.heroes).flatMap(({ id, state }) => (state === IN_THE_HOUSE ? id : [])));
  const byQuality = new Map<number, number>();
  const come = Array.from({ length: count }, () => {
    const { kind, quality } = FIRST[box.drawCount++] ?? guest(box.boxLevel, invited, p.random);
    byQuality.set(quality, (byQuality.get(quality) ?? 0) + 1);
    return visitor(kind, level, quality, housed.has(kind.id), p.random);
  });
  // all at once: a night away brings thousands, and every module hears of each deed
  if (count) p.did(constants.T_PET_ALL_CALL_CNT, count);
  for (const [quality, times] of byQuality) p.did(constants.T_PET_CALL_QUALITY, times, quality);
  return come;
}

/** A hero won elsewhere moves in. If there is one of his kind already, he waits at the door until the player has compared them. */
export function receive(p: Player, { kind, quality }: Guest): number {
  const hero = visitor(kind, p.my.Player.level, quality, false, p.random);
  return addHero(p, { ...hero, state: hostOf(p, kind.id) ? AT_THE_DOOR : IN_THE_HOUSE });
}

/** The goods that a visitor leaves when he is sent away, apart from experience. */
export const giftsOf = (p: Player, { quality }: Hero): Record<number, number> => ({
  [constants.ITEM_SPIRIT]: FAVOURS[quality - 1],
  [constants.ITEM_GOLD]: Math.round(COIN_MINUTES * idle(p.my.Player.level).coins),
});
export const MEETING = { [constants.ITEM_EXP]: VISITOR_EXP } as const;

/** A hero's power from his own attributes alone, without gear or growth. */
export const worthOf = (hero: Hero): number => fightPoint(sum(readAttributes(hero.baseAttr), readAttributes(hero.extAttr1), readAttributes(hero.extAttr2)));

/** How many more heroes the player can hold. */
export function roomFor(p: Player): number {
  const most = rowOf(playerlv, p.my.Player.level)?.petCountLimit || Number.POSITIVE_INFINITY;
  return most - Object.values(p.my.Pet.heroes).filter(hero => hero.state === IN_THE_HOUSE).length;
}
