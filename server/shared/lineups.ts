// Line-ups of one team or several, whichever module keeps them: what may stand in one, and how strong it is.
import type { Hero } from '../../content/protocol/Pet';
import type { FormationEntry, LineUp } from '../../content/records';
import type { attrdata } from '../../src/rules/attributes';
import { constants } from '../../src/rules/constants';
import { blankEntry, placeOf, teamOf } from '../../src/rules/lineups';
import { sumBy } from '../../src/rules/maths';
import { fightPoint, settle, sum } from '../../src/rules/power';
import { type Player, refuse } from '../frame';
import { attributesOf, haloOf, ownHero, teamOf as teamOfSix } from './heroes';
import { asRecord, asWhole } from './values';

const SIZE = constants.PET_ARRAY_NUM;
const SLOTS = ['equipSlot', 'holySlot', 'gangqiSlot', 'artifactSlot', 'formationSlot'] as const;

// ---- reading and keeping ----

/** Reads a client's line-up: only his own heroes, one of a kind, and one on each place of a team. It may come as a list whose element 0 is unused. */
export function asLineUp(p: Player, value: unknown, teams = 1): LineUp {
  const kinds = new Set<number>();
  const places = new Set<string>();
  const entries = Object.entries(Array.isArray(value) ? value : asRecord(value)).filter(([slot, entry]) => entry && slot !== '0');
  return Object.fromEntries(
    entries.map(([key, sent]): [number, FormationEntry] => {
      const slot = asWhole(key, 1, teams * SIZE);
      const entry = asRecord(sent);
      const [equipSlot, holySlot, gangqiSlot, artifactSlot, formationSlot] = SLOTS.map(name => asWhole(entry[name] ?? placeOf(slot), 0, SIZE));
      const petID = asWhole(entry.petID ?? 0);
      if (petID) {
        const { id } = ownHero(p, petID);
        const place = `${teamOf(slot)}/${formationSlot}`;
        if (kinds.has(id)) refuse('formation_join_dup');
        if (!formationSlot || places.has(place)) refuse('formation_adjust_slot_dup');
        kinds.add(id);
        places.add(place);
      }
      return [slot, { petID, equipSlot, holySlot, gangqiSlot, artifactSlot, formationSlot }];
    }),
  );
}

/** Replaces a hero in a line-up, for the handOver of a module that keeps one. */
export function replaceIn(lineUp: LineUp, from: number, to: number): void {
  for (const entry of Object.values(lineUp)) if (entry.petID === from) entry.petID = to;
}

/** The team of six as a line-up. */
export const mainLineUp = (p: Player): LineUp =>
  Object.fromEntries(teamOfSix(p).map(([petID, { formation, formation_p }]) => [formation, { ...blankEntry(formation), petID, formationSlot: formation_p }]));

// ---- strength ----

/** Somebody's heroes by server id, and what each has before the percentages apply, with the things that his slot lends him. */
export interface Household {
  readonly heroes: Readonly<Record<number, Hero | undefined>>;
  attributesOf(entry: Required<FormationEntry>): attrdata;
}

export function householdOf(p: Player): Household {
  const readers = mainLineUp(p);
  return {
    heroes: p.my.Pet.heroes,
    attributesOf: ({ petID, equipSlot, holySlot, gangqiSlot, formationSlot }) =>
      attributesOf(p, petID, { gear: equipSlot, chiOwner: readers[holySlot]?.petID ?? 0, core: gangqiSlot || formationSlot }),
  };
}

/** A hero as he goes into battle: on the places of his slot, with his team's halo, before the percentages apply. */
export interface Fielded {
  id: number;
  hero: Hero;
  attr: attrdata;
}

/** The heroes of a line-up as they go into battle. Slots whose hero is gone count as empty. */
export function fielded(household: Household, lineUp: LineUp): Fielded[] {
  const taken = Object.entries(lineUp).flatMap(([key, entry]) => {
    const [slot, hero] = [Number(key), household.heroes[entry.petID]];
    return hero ? { slot, hero, entry: { ...blankEntry(slot), ...entry } } : [];
  });
  return taken.map(({ slot, hero, entry }) => {
    const halo = haloOf(taken.filter(other => teamOf(other.slot) === teamOf(slot)).map(other => other.hero.id));
    return { id: entry.petID, hero: { ...hero, formation: placeOf(slot), formation_p: entry.formationSlot }, attr: sum(household.attributesOf(entry), halo) };
  });
}

/** The power of all teams of a line-up as they go into battle; the client reports the same. */
export const lineUpPower = (p: Player, lineUp: LineUp): number => sumBy(fielded(householdOf(p), lineUp), ({ attr }) => fightPoint(settle(attr)));
