// What costs something during a Night Run.
import { constants } from './constants';

export type Price = readonly [item: number, count: number];
type ReviveSetting = `fight_resurrection_${'item1' | 'item2' | 'item2_num'}`;

/** The price of three other skills to pick from. */
export const REFRESH_PRICE: Price = [constants.ITEM_GOLD, 1];

/** The price of a revival: one piece of the first item; a player who has none pays with the second. */
export function revivePrice(setting: (name: ReviveSetting) => number, countOf: (item: number) => number): Price {
  const first = setting('fight_resurrection_item1');
  return countOf(first) > 0 ? [first, 1] : [setting('fight_resurrection_item2'), setting('fight_resurrection_item2_num')];
}
