// What items ask of features that may not be there: shops, and the bag of holy manuals.
import { port } from '../foundation/port';

/** One line of a shop's goods, as far as buying several at once needs it. */
export interface shopgoods {
  ID: number;
  /** What is sold. */
  objID: number;
  /** Items that it is paid with, and how much of each for one. */
  currencyType: readonly number[];
  currencyValue: readonly number[];
}
export const shops = port({
  /** null: the shop has not told yet, or isn't there. */
  getGoods: (_shopType: number): readonly shopgoods[] | null => null,
  query: (_shopType: number): void => {},
  buyAll: (_shopType: number, _list: readonly { id: number; num: number }[]): void => {},
});

export const manuals = port({
  /** Says so when there is no room for so many. */
  isHolyBagFull: (_coming: number): boolean => false,
  getFreeRoom: (): number => Number.POSITIVE_INFINITY,
});
