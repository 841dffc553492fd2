// A neighbour's heroes and gear. He has no save: they follow from his id, level and power.
import type { Hero } from '../../content/protocol/Pet';
import type { RoleDetail } from '../../content/protocol/Player';
import type { LineUp } from '../../content/records';
import { guestsAt } from '../../content/world/guests';
import { heroes as kinds } from '../../content/world/heroes';
import { attrdata } from '../../src/rules/attributes';
import { constants } from '../../src/rules/constants';
import { fighter, JOBS, type Kind, visitor } from '../../src/rules/fighters';
import { GEAR_KINDS, gearAttributes } from '../../src/rules/gear';
import { blankEntry, placeOf, slotsOf } from '../../src/rules/lineups';
import { diceOf, gearQualityAt, lateRatesAt, qualityAt, starsAt } from '../../src/rules/neighbours';
import { fightPoint, readAttributes, sum } from '../../src/rules/power';
import { GEAR_TABLES, gearID } from './gear';
import { IN_THE_HOUSE } from './heroes';
import type { Household } from './lineups';
import type { Person } from './people';

const SIZE = constants.PET_ARRAY_NUM;
const FRONT_ROW = 3;
/** The slots of three teams. A neighbour's hero has his slot as server id. */
const SLOTS = [1, 2, 3].flatMap(slotsOf);
/** Player levels per level of a neighbour's Card Box. */
const LEVELS_A_BOX = 6;
const HELPERS = 4;

/** A neighbour's line-up with these slots, of 1 to 18, filled. */
export const neighbourLineUp = (slots: readonly number[] = slotsOf(1)): LineUp =>
  Object.fromEntries(slots.map(slot => [slot, { ...blankEntry(slot), petID: slot }]));

export function neighbourHousehold(who: Pick<Person, 'id' | 'level' | 'power'>): Household & { heroes: Record<number, Hero> } {
  const heroes = heroesOf(who.id, who.level);
  const rates = usualRates(who.level);
  return { heroes, attributesOf: ({ petID }) => grown(heroes[petID], rates, who.level, who.power / SIZE) };
}

const bears = ({ job }: Kind) => JOBS[job].factors[1] >= 1.1 && JOBS[job].arts !== HELPERS;

/** A neighbour's heroes: his favourites among the kinds open at his level. In each team, three sturdy ones stand in front. */
function heroesOf(id: number, level: number): Record<number, Hero> {
  const left = guestsAt(Math.ceil(level / LEVELS_A_BOX))
    .map(kind => ({ kind, dislike: diceOf(id, kind.id)() }))
    .sort((a, b) => a.dislike - b.dislike)
    .map(({ kind }) => kind);
  const heroFor = (slot: number): Hero => {
    const fitting = left.findIndex(kind => bears(kind) === placeOf(slot) <= FRONT_ROW);
    const [kind] = left.splice(Math.max(0, fitting), 1);
    return { ...visitor(kind, level, qualityAt(level), true, diceOf(id, kind.id, 'born')), state: IN_THE_HOUSE };
  };
  return Object.fromEntries(SLOTS.map(slot => [slot, heroFor(slot)]));
}

/**
 * What a usual player's growth gives besides Attack, HP and Defence. Whoever adds a large source of crit, dodge or damage adds its usual amount to LATE_RATES.
 */
function usualRates(level: number): attrdata {
  const plain = GEAR_TABLES.equip.filter(row => row.quality === 1);
  const pieces = plain.map(row => ({ row, enhance: 0, advance: 0, star: starsAt(level), soulLevel: 0 }));
  return sum(gearAttributes(GEAR_TABLES, pieces), Object.assign(new attrdata(), lateRatesAt(level)));
}

/** The attributes of a neighbour's hero: those of his level and job, scaled to `power`. */
function grown({ id, baseAttr, extAttr1, extAttr2 }: Hero, rates: attrdata, level: number, power: number): attrdata {
  const { atk, hp, def } = fighter(level);
  const [strikes, lasts, outer, inner] = JOBS[kinds.find(kind => kind.id === id)!.job].factors;
  const scaled = (by: number) =>
    Object.assign(sum(readAttributes(baseAttr), readAttributes(extAttr1), readAttributes(extAttr2), rates), {
      _atk: Math.round(by * atk * strikes),
      _hp: Math.round(by * hp * lasts),
      _def1: Math.round(by * def * outer),
      _def2: Math.round(by * def * inner),
    });
  return scaled(power / fightPoint(scaled(1)));
}

/** The gear that a neighbour's profile shows. */
export function neighbourGear(level: number): RoleDetail['equip'] {
  const pieces = Array.from({ length: SIZE * GEAR_KINDS }, (_, i) => ({
    id: gearID((i % GEAR_KINDS) + 1, gearQualityAt(level)),
    owner: Math.floor(i / GEAR_KINDS) + 1,
    enhance: level,
    star: starsAt(level),
  }));
  return Object.fromEntries(pieces.map((piece, i) => [i + 1, piece]));
}
