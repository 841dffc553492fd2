// What treasures and their sets give, and what their stars cost. Rows are those of the tables treasure and treasuresuit.
import { cell, type Effect, effectsIn, effectsOf } from './effects';

export const TOP_STAR = 5;
/** The draws give shards of this many treasures: those that are next in order. */
export const NEXT_TREASURES = 6;
/** The shards of a draw, one number as likely as the other, and of its box. */
export const DRAWN_SHARDS = { draw: [5, 6], box: 25 } as const;
/** The star of a treasure that isn't active, and of a set that lacks one. */
export const INACTIVE = -1;
export const TIERS = [1, 2, 3] as const;

const grown = (row: object, set: 'base' | 'only', star: number) =>
  effectsOf(2, n => ({ type: cell(row, `${set}Effect${n}`), value: cell(row, `${set}Value${n}`) + star * cell(row, `${set}StarGrow${n}`) }));
/** What a treasure gives every hero. */
export const commonEffects = (row: object, star: number): Effect[] => grown(row, 'base', star);
/** What a treasure gives, in addition, to the one hero whom it names. */
export const ownEffects = (row: object, star: number): Effect[] => grown(row, 'only', star);
/** All that a treasure gives a hero of this kind. */
export const effectsFor = (kind: number, row: { petOnly: number }, star: number): Effect[] =>
  row.petOnly === kind ? [...commonEffects(row, star), ...ownEffects(row, star)] : commonEffects(row, star);

/** The cost of raising a treasure from this star to the next. */
export const starCost = (row: object, star: number) => ({ shards: cell(row, `starCostChipNum${star + 1}`), coins: cell(row, `starCostGoldNum${star + 1}`) });

// ---- sets ----

export const membersOf = (suit: object): number[] => [1, 2, 3, 4].map(n => cell(suit, `needTreasureId${n}`)).filter(Boolean);
/** A set's star: that of its lowest member. */
export const suitStar = (suit: object, starOf: (treasureID: number) => number): number => Math.min(TOP_STAR, ...membersOf(suit).map(starOf));
export const tierStar = (suit: object, tier: number): number => cell(suit, `suitEffectNeedStar${tier}`);
export const tierEffects = (suit: object, tier: number): Effect[] => effectsIn(suit, 4, `suitEffect${tier}`, `effectValue${tier}`);
export const reachedTiers = (suit: object, star: number): number[] => TIERS.filter(tier => tierStar(suit, tier) <= star);
/** What a set gives: every tier that is reached adds its own effects. */
export const suitEffects = (suit: object, star: number): Effect[] => reachedTiers(suit, star).flatMap(tier => tierEffects(suit, tier));
