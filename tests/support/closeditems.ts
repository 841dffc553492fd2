// The items of the heroes' closed pages. Nothing in the game pays them, so mid has none.
import item from '../../content/tables/item';
import type { Player } from '../../server/frame';
import { rowsOf } from '../../server/shared/tables';
import { constants } from '../../src/rules/constants';

/** A hundred of every item that has no way to it. */
export function stockClosedItems(p: Player): void {
  for (const { ID, wayNum } of rowsOf(item)) if (!wayNum.length && ID !== constants.ITEM_PETEXP) p.my.Item[ID] = 100;
}
