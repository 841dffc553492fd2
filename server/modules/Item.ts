import item from '../../content/tables/item';
import { constants } from '../../src/rules/constants';
import { modules, type Player, serverModule } from '../frame';
import { rowsOf } from '../tables';

/** The bag: items by id. Currencies are items too, but stand with the module that they belong to. */
serverModule('Item', {
  order: -8,
  fresh: () => ({ [constants.ITEM_MEDIUM_CALL]: 100 }),
  login(p) {
    p.push.Item.onSetItemDB(p.my.Item);
    p.push.Item.onSetAwakeItemDB({});
    p.push.Item.onSetMarks({});
  },
  changed(p, fields) {
    const counts = Object.entries(fields).map(([id, count]) => [id, count ?? 0]);
    p.push.Item.onUpdateItemDB(Object.fromEntries(counts));
    const gone = counts.filter(([, count]) => !count);
    if (gone.length) p.push.Item.onDelItem(Object.fromEntries(gone));
  },
  ready: { mid: p => fill(p, 100, { [constants.ITEM_MEDIUM_CALL]: 1_000 }), full: p => fill(p, 9_999) },
  keeps: {
    [constants.T_ITEM]: {
      count: (p, id) => p.my.Item[id] ?? 0,
      give(p, id, count) {
        p.my.Item[id] = (p.my.Item[id] ?? 0) + count;
      },
      take(p, id, count) {
        p.my.Item[id] -= count;
        if (!p.my.Item[id]) delete p.my.Item[id];
      },
    },
  },
});

/** So many of everything that lies in the bag; what stands elsewhere is for its module to fill. */
function fill(p: Player, count: number, others: Record<number, number> = {}): void {
  const kept = [...modules.values()].flatMap(({ keeps }) => Object.keys(keeps ?? {}));
  for (const { ID } of rowsOf(item)) if (!kept.includes(String(ID))) p.my.Item[ID] = others[ID] ?? count;
}

declare module '../frame' {
  interface Save {
    Item: Record<number, number>;
  }
}
