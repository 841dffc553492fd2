// Who finds his way to the Card Box, and when.
import { heroes } from './heroes';

const DUMMIES = [10004, 10005, 10006];
const BORN_ORANGE = 5;
const KINDS_A_LEVEL = 3;
/** They know the way from the first evening. */
const plain = heroes.filter(({ id, quality }) => quality < BORN_ORANGE && !DUMMIES.includes(id));
const others = heroes.filter(({ quality }) => quality === BORN_ORANGE);
/** One camp after the other. The last to come is the old Keeper. */
const inTurn = others
  .map(who => ({ who, turn: others.filter(({ camp }) => camp === who.camp).indexOf(who) }))
  .sort((a, b) => a.turn - b.turn || a.who.camp - b.who.camp)
  .map(({ who }) => who);

/** Kinds that a level of the Card Box brings. */
export const newcomers = (boxLevel: number) =>
  (boxLevel === 1 ? plain : inTurn.slice(KINDS_A_LEVEL * (boxLevel - 2), KINDS_A_LEVEL * (boxLevel - 1))).map(({ id }) => id);
