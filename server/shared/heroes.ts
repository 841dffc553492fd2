// The player's heroes for all modules: how they come, take each other's place and leave, and how strong they are.
import type { Hero } from '../../content/protocol/Pet';
import battlegroup from '../../content/tables/battlegroup';
import pet from '../../content/tables/pet';
import { heroes as kinds } from '../../content/world/heroes';
import { attrdata, setTypeAttr } from '../../src/rules/attributes';
import { visitor } from '../../src/rules/fighters';
import { getHalo } from '../../src/rules/halo';
import { fightPoint, type Lent, readAttributes, settle, sum } from '../../src/rules/power';
import { modules, type Player, refuse } from '../frame';
import { announce } from '../modules/Broadcast';
import { rowOf, rowsOf } from './tables';

// ---- coming and going ----

/** The values of hero.state. */
export const AT_THE_DOOR = 0;
export const IN_THE_HOUSE = 1;
export const IN_A_GUEST_ROOM = 2;

/** From this quality on, a hero who is better than all others of the player is news for everybody. Lower ones come within the first hour. */
const RARE = 5;

/** Rolls a hero of a kind at the player's level, by default in the kind's base quality. */
export function newHero(p: Player, id: number, quality?: number, random = p.random): Hero {
  const kind = kinds.find(hero => hero.id === id) ?? refuse('common_game_config');
  return { ...visitor(kind, p.my.Player.level, quality ?? kind.quality, true, random), state: IN_THE_HOUSE };
}

/** Takes a hero in and answers his server id. */
export function addHero(p: Player, hero: Hero): number {
  const { quality } = hero;
  if (quality >= RARE && Object.values(p.my.Pet.heroes).every(other => other.quality < quality)) announce(p, 'heroHasCome', { quality }, { hero: hero.id });
  const id = ++p.my.Pet.lastID;
  p.my.Pet.heroes[id] = hero;
  if (hero.state === IN_THE_HOUSE) remember(p, hero.id);
  return id;
}
/** Adds a kind to the album, which shows all kinds that the player has ever owned. */
export function remember(p: Player, kind: number): void {
  if (!p.my.Pet.album.includes(kind)) p.my.Pet.album.push(kind);
}

/** Lets hero `to` take the place of hero `from` in every module. The old one stays, with nothing. */
export function handOver(p: Player, from: number, to: number): void {
  for (const module of modules.values()) module.handOver?.(p, from, to);
}

/** Removes a hero. The player keeps what he wore. */
export function removeHero(p: Player, id: number): void {
  handOver(p, id, 0);
  delete p.my.Pet.heroes[id];
}

/** The player's own hero in the house; refuses a stranger's. */
export function ownHero(p: Player, id: number | string): Hero {
  const { heroes } = p.my.Pet;
  const hero = Object.hasOwn(heroes, id) ? heroes[id] : undefined;
  return hero?.state === IN_THE_HOUSE ? hero : refuse('pet_upgrade_target');
}

/** Who stands in the team, as [server id, hero], by their places. */
export const teamOf = (p: Player): [number, Hero][] =>
  Object.entries(p.my.Pet.heroes)
    .filter(([, hero]) => hero.formation > 0)
    .map(([id, hero]): [number, Hero] => [Number(id), hero])
    .sort(([, a], [, b]) => a.formation - b.formation);

// ---- strength ----

/** What the place on which a hero of the team stands lends him. */
export const ownThings = (id: number, { formation }: Hero): Lent => ({ gear: formation, chiOwner: id, core: formation });

/** A hero's base attributes plus what the modules add, before the percentages apply. lent: the things of his slot in a line-up. */
export function attributesOf(p: Player, id: number, lent = ownThings(id, p.my.Pet.heroes[id])): attrdata {
  const { baseAttr, extAttr1, extAttr2 } = p.my.Pet.heroes[id];
  const added = [...modules.values()].map(module => module.power?.(p, id, lent));
  return sum(readAttributes(baseAttr), readAttributes(extAttr1), readAttributes(extAttr2), ...added);
}

/** The halo: the attributes that a team of these kinds gets from its camps. */
export function haloOf(kindIDs: readonly number[]): attrdata {
  const counts: Record<number, number> = {};
  for (const id of kindIDs) {
    const camp = rowOf(pet, id)?.camp ?? 0;
    counts[camp] = (counts[camp] ?? 0) + 1;
  }
  const row = rowOf(battlegroup, getHalo(rowsOf(battlegroup), counts).haloID);
  const attr = new attrdata();
  return row ? setTypeAttr(setTypeAttr(attr, row.effectNum1, row.effectType1), row.effectNum2, row.effectType2) : attr;
}

export const heroPower = (p: Player, id: number): number => fightPoint(settle(attributesOf(p, id)));

/** What a hero's power loses when a successor takes over his things who has awakened no further than `awake`: he may not be fit for a Keepsake or a Maxim. */
export function lossWith(p: Player, id: number, awake: number): number {
  const hero = p.my.Pet.heroes[id];
  const own = hero.awake;
  if (awake >= own) return 0;
  const power = heroPower(p, id);
  hero.awake = awake;
  const left = heroPower(p, id);
  hero.awake = own;
  return power - left;
}

/** The team as it goes into a battle of this type: server id, hero, and his attributes with the halo and what holds only there. */
export function fieldedTeam(p: Player, battleType: number): [id: number, hero: Hero, attr: attrdata][] {
  const team = teamOf(p);
  const halo = haloOf(team.map(([, hero]) => hero.id));
  return team.map(([id, hero]) => {
    const attr = sum(attributesOf(p, id), halo);
    for (const module of modules.values()) module.inBattle?.(p, battleType, hero.id, attr);
    return [id, hero, attr];
  });
}

/** The power that ranks and opponents see; isHalo: as the team goes into battle. */
export function teamPower(p: Player, isHalo = false): number {
  const team = teamOf(p);
  const halo = isHalo ? haloOf(team.map(([, hero]) => hero.id)) : undefined;
  return team.reduce((power, [id]) => power + fightPoint(settle(sum(attributesOf(p, id), halo))), 0);
}
