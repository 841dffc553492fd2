// Which kinds of heroes come to the Card Box from which level, and in what quality.
import { chances, INVITED_WEIGHT } from '../../src/rules/cardbox';
import { weighted } from '../../src/rules/chance';
import type { Kind } from '../../src/rules/fighters';
import { heroes } from './heroes';

const DUMMIES = [10004, 10005, 10006];
const BORN_ORANGE = 5;
const KINDS_A_LEVEL = 3;
const QUALITIES = [1, 2, 3, 4, 5, 6, 7, 8];
/** The kinds that come from the start. */
const plain = heroes.filter(({ id, quality }) => quality < BORN_ORANGE && !DUMMIES.includes(id));
const others = heroes.filter(({ quality }) => quality === BORN_ORANGE);
/** The other kinds in the order in which they are unlocked, the camps in turn. The old Keeper comes last. */
const inTurn = others
  .map(who => ({ who, turn: others.filter(({ camp }) => camp === who.camp).indexOf(who) }))
  .sort((a, b) => a.turn - b.turn || a.who.camp - b.who.camp)
  .map(({ who }) => who);

const newAt = (boxLevel: number) => (boxLevel === 1 ? plain : inTurn.slice(KINDS_A_LEVEL * (boxLevel - 2), KINDS_A_LEVEL * (boxLevel - 1)));
/** Kinds that a level of the Card Box brings. */
export const newcomers = (boxLevel: number) => newAt(boxLevel).map(({ id }) => id);
/** All kinds that come to a Card Box of this level. */
export const guestsAt = (boxLevel: number) => [...plain, ...inTurn.slice(0, KINDS_A_LEVEL * (boxLevel - 1))];

export interface Guest {
  kind: Kind;
  quality: number;
}
/** Rolls the next visitor. An invited kind comes more often; one that is invited twice, twice as often as that. */
export function guest(boxLevel: number, invited: readonly number[], random: () => number): Guest {
  const chance = chances(boxLevel);
  const weight = ({ id }: Kind) => INVITED_WEIGHT * invited.filter(kind => kind === id).length || 1;
  return {
    kind: weighted(guestsAt(boxLevel), weight, random),
    quality: weighted(QUALITIES, quality => chance[quality - 1], random),
  };
}
