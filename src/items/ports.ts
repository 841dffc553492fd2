// What items ask of other features: the shops, and the bag of Chi.
import { command, port } from '../foundation/port';

/** One line of a shop's goods, as far as buying several at once needs it. */
export interface shopgoods {
  ID: number;
  /** The id of the object that is sold. */
  objID: number;
  /** The items with which the object is paid. */
  currencyType: readonly number[];
  /** How much of each of those items one object costs. */
  currencyValue: readonly number[];
}
export const shops = port({
  /** A shop's goods; null until the server has sent them. */
  getGoods: (_shopType: number): readonly shopgoods[] | null => null,
  query: command<[shopType: number]>(),
  buyAll: command<[shopType: number, list: readonly { id: number; num: number }[]]>(),
});

export const manuals = port({
  /** Whether there is no room for this many more Chi; if so, tells the player. */
  isHolyBagFull: (_coming: number): boolean => false,
  getFreeRoom: (): number => Number.POSITIVE_INFINITY,
});
