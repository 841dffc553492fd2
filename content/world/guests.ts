// Who finds his way to the Card Box, and when.
import { FIRST_KINDS, KINDS_A_LEVEL } from '../../src/rules/cardbox';
import { heroes } from './heroes';

const DUMMIES = [10004, 10005, 10006];
const BORN_ORANGE = 5;
const plain = heroes.filter(({ id, quality }) => quality < BORN_ORANGE && !DUMMIES.includes(id));
const others = heroes.filter(({ quality }) => quality === BORN_ORANGE);
/** One camp after the other. The last to come is the old Keeper. */
const inTurn = others
  .map(who => ({ who, turn: others.filter(({ camp }) => camp === who.camp).indexOf(who) }))
  .sort((a, b) => a.turn - b.turn || a.who.camp - b.who.camp)
  .map(({ who }) => who);

if (plain.length !== FIRST_KINDS) throw new Error(`${plain.length} plain kinds, ${FIRST_KINDS} expected`);

/** Kinds that a level of the Card Box brings. */
export const newcomers = (boxLevel: number) =>
  (boxLevel === 1 ? plain : inTurn.slice(KINDS_A_LEVEL * (boxLevel - 2), KINDS_A_LEVEL * (boxLevel - 1))).map(({ id }) => id);
