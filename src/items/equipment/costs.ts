// What the next step of a piece costs on each way of growing. null: there is no next step.
import { clientdb, type costentry, rowsOf } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import type { equipdata } from './equipdata';

/** The costs in the pairs of columns 1 to 4 of a row, without the empty pairs. */
function pairs(row: object | null | undefined, item: string, count: string): costentry[] | null {
  if (!row) return null;
  const cells = row as Readonly<Record<string, number | undefined>>;
  return [1, 2, 3, 4].map(k => ({ itemId: cells[item + k] ?? 0, need: cells[count + k] ?? 0 })).filter(({ itemId, need }) => itemId && need);
}

export const prices = {
  /** The cost of enhancing all four pieces of this piece's place. */
  enhance(piece: equipdata): costentry[] | null {
    const row = clientdb.instance.getGoldForLvEquip(piece.getLevel());
    return row
      ? [
          { itemId: row.useItem, need: row.itemNum },
          { itemId: D.ITEM_GOLD, need: row.useGold },
        ]
      : null;
  },
  refine: (piece: equipdata): costentry[] | null => pairs(piece.getMaxAdvanceLevel() > 0 ? piece.getBase() : null, 'qualityCostType', 'qualityCostNum'),
  star: (piece: equipdata): costentry[] | null =>
    pairs(clientdb.instance.getBaseVoById_not_Clone('equipstarlv', piece.getStarLevel() + 1), 'starCostType', 'starCostNum'),
  soul(piece: equipdata): costentry[] | null {
    const rows = rowsOf('equipforgesoul');
    const next = rows.find(row => row.equipType === piece.getType() && row.lv === piece.getSoullevel() + 1);
    return pairs(next, 'costItem', 'costNum');
  },
};
