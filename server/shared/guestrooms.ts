// The guest rooms: how many there are, and who rests in them when the player comes back.
import type { Hero } from '../../content/protocol/Pet';
import type { ById } from '../../content/records';
import petpack from '../../content/tables/petpack';
import { sumOf } from '../../src/rules/effects';
import { openRooms } from '../../src/rules/guestrooms';
import { PRIVILEGE } from '../../src/rules/privileges';
import type { Player } from '../frame';
import { addHero, IN_A_GUEST_ROOM, lossWith, removeHero } from './heroes';
import { countOf, take } from './holdings';
import { privilegeOf } from './privileges';
import { rowsOf, setting } from './tables';
import { cardsEach, giftsOf, MEETING, nextVisitors, worthOf } from './visitors';

const guestsOf = (p: Player) => Object.entries(p.my.Pet.heroes).filter(([, hero]) => hero.state === IN_A_GUEST_ROOM);
function rooms(p: Player): number {
  const { Player: role, PetBox: box } = p.my;
  if (role.level < setting('lixian_Unlock_level')) return 0;
  const granted = privilegeOf(p, PRIVILEGE.GUEST_ROOMS);
  return openRooms(rowsOf(petpack), { level: role.level, boxLevel: box.boxLevel, granted, guests: guestsOf(p).length }).length;
}
export const freeRooms = (p: Player): number => rooms(p) - guestsOf(p).length;

/** Tells what the player gains by taking a hero in, as the comparison shows it. */
function gainOf(p: Player): (hero: Hero) => number {
  /** The best owned hero of each kind, without those in the Guest Rooms. */
  const best = new Map<number, { id: number; worth: number }>();
  for (const [id, hero] of Object.entries(p.my.Pet.heroes)) {
    const worth = worthOf(hero);
    if (hero.state !== IN_A_GUEST_ROOM && worth > (best.get(hero.id)?.worth ?? 0)) best.set(hero.id, { id: Number(id), worth });
  }
  return hero => {
    const host = best.get(hero.id);
    const more = worthOf(hero) - (host?.worth ?? 0);
    return host && more > 0 ? more - lossWith(p, host.id, hero.awake) : more;
  };
}

/**
 * Recruits for the minutes that the player was away: a visitor a minute, more with a privilege, while the cards last.
 * A visitor who is the best of his kind gets a room; when none is free, the smallest improvement makes way. Whoever leaves, leaves his gifts.
 */
export function receiveWhileAway(p: Player, minutes: number): void {
  const price = cardsEach(p);
  const item = setting('petbox_cost_item');
  const callers = minutes * (1 + privilegeOf(p, PRIVILEGE.VISITORS_WHILE_AWAY));
  const count = Math.min(callers, Math.floor(countOf(p, item) / price));
  take(p, { [item]: count * price });

  let gifts: ById<number> = {};
  const leave = (hero: Hero) => {
    gifts = sumOf(gifts, giftsOf(p, hero), MEETING);
  };
  const gain = gainOf(p);
  const guests = new Map(guestsOf(p).map(([id, hero]) => [Number(id), gain(hero)]));
  const free = rooms(p);

  for (const hero of nextVisitors(p, count)) {
    const gained = gain(hero);
    const twin = [...guests.keys()].find(id => p.my.Pet.heroes[id].id === hero.id);
    const rival = twin ?? (guests.size >= free ? [...guests].sort(([, a], [, b]) => a - b)[0]?.[0] : undefined);
    const isWelcome = gained > 0 && (rival === undefined ? free > 0 : gained > guests.get(rival)!);
    if (!isWelcome) {
      leave(hero);
      continue;
    }
    if (rival !== undefined) {
      leave(p.my.Pet.heroes[rival]);
      removeHero(p, rival);
      guests.delete(rival);
    }
    guests.set(addHero(p, { ...hero, state: IN_A_GUEST_ROOM }), gained);
  }

  const { offlineData } = p.my.PetBox;
  Object.assign(offlineData, {
    offlineTime: minutes,
    currentReward: gifts,
    totalReward: sumOf(offlineData.totalReward, gifts),
    costNum: offlineData.costNum + count * price,
  });
}
