import item from '../../content/tables/item';
import { CARD_OFFER } from '../../src/rules/cardbox';
import { pick } from '../../src/rules/chance';
import { constants } from '../../src/rules/constants';
import { modules, type Player, refuse, serverModule } from '../frame';
import { checkRoom, give, goods, take } from '../shared/holdings';
import { rowOf, rowsOf, setting } from '../shared/tables';
import { mostPatrols } from './Cruise';

/** What the bag does with an item, by its itemType. */
const KIND = { box: 2, pack: 3, stamina: 4, vigour: 5, raids: 13, patrols: 19 } as const;
const BOXES_AT_ONCE = 10;
const CARDS_AT_ONCE = 99;
const WOODEN_CHEST = 46001;

/** The bag: items by id. Currencies are items too, but stand with the module that they belong to. */
serverModule('Item', {
  order: -8,
  /** A new player's items: Calling Cards, a first chest to open, and Whetstones for the first gear. */
  fresh: () => ({ [constants.ITEM_MEDIUM_CALL]: 100, [WOODEN_CHEST]: 1, [constants.ITEM_ENHANCE]: 300 }),
  /** Hands out the saved items again, so that one which another module keeps by now moves there. */
  renew(p) {
    const held = { ...p.my.Item };
    for (const id in held) delete p.my.Item[id];
    give(p, held);
  },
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
  ready: {
    /** Only items that have a way to get them. */
    mid(p) {
      const paid = rowsOf(item).filter(({ wayNum }) => wayNum.length);
      fill(p, paid, 100, { [constants.ITEM_MEDIUM_CALL]: 1_000, [constants.ITEM_ENHANCE]: 25_000 });
    },
    full: p => fill(p, rowsOf(item), 9_999),
  },
  requests: {
    openBox(p, id, count, choice) {
      p.push.Item.onOpenBox({ dropData: give(p, checkRoom(p, unpack(p, id, KIND.box, count, choice))) });
    },
    openPackage(p, id, count) {
      p.push.Item.onOpenPackage({ dropData: give(p, checkRoom(p, unpack(p, id, KIND.pack, count, 0))) });
    },
    useHPItem(p, id, count) {
      refill(p, id, count, KIND.stamina, 'hp', setting('role_hp_max_limit'));
      p.push.Item.onUseHPItem({ count });
    },
    useMPItem(p, id, count) {
      refill(p, id, count, KIND.vigour, 'mp', setting('role_mp_max_limit'));
      p.push.Item.onUseMPItem({ count });
    },
    useWPItem(p, id, count) {
      refill(p, id, count, KIND.raids, 'wp', setting('role_wp_max_limit'));
      p.push.Item.onUseWPItem({ count });
    },
    useCPItem(p, id, count) {
      refill(p, id, count, KIND.patrols, 'cp', mostPatrols(p));
      p.push.Item.onUseCPItem({ count });
    },
    buyPetBoxProp(p, times) {
      const { objID, objNum, costID, costNum } = CARD_OFFER;
      if (times < 1 || times > CARDS_AT_ONCE) refuse('common_game_praram');
      take(p, { [costID]: times * costNum });
      p.push.Item.onBuyPetBoxProp({ dropData: give(p, { [objID]: times * objNum }) });
    },
  },
});

/** Takes `count` chests out of the bag and returns their contents: everything, one random thing, or the one that the player has chosen. */
function unpack(p: Player, id: number, kind: number, count: number, choice: number): [number, number][] {
  const row = rowOf(item, id);
  if (row?.itemType !== kind) refuse(kind === KIND.box ? 'item_box_type' : 'item_package_type');
  if (count < 1 || count > BOXES_AT_ONCE || p.my.Player.level < row.needLevel) refuse('common_game_praram');
  const chosen = row.reward.indexOf(choice);
  if (row.rewardChoosable && chosen < 0) refuse('common_game_praram');
  take(p, { [id]: count });
  if (row.rewardByChance) {
    const things = goods(row.previewShowIcon, row.previewShowCount);
    return Array.from({ length: count }, () => pick(things, p.random));
  }
  const all = goods(row.previewShowIcon, row.previewShowCount, count);
  return row.rewardChoosable ? [all[chosen]] : all;
}

/** Uses items that restore one of the player's pools, such as stamina. Refuses when that would exceed `most`. */
function refill(p: Player, id: number, count: number, kind: number, strength: 'hp' | 'mp' | 'wp' | 'cp', most: number): void {
  const row = rowOf(item, id);
  if (row?.itemType !== kind || count < 1) refuse(`item_${strength}_type`);
  if (p.my.Player[strength] + count * row.effect > most) refuse('insufficient_conditions');
  take(p, { [id]: count });
  p.my.Player[strength] += count * row.effect;
}

/** Fills a ready-made account's bag with `count` of each item, except those that another module keeps. */
function fill(p: Player, items: readonly { ID: number }[], count: number, others: Record<number, number> = {}): void {
  const kept = [...modules.values()].flatMap(({ keeps }) => Object.keys(keeps ?? {}));
  for (const { ID } of items) if (!kept.includes(String(ID))) p.my.Item[ID] = others[ID] ?? count;
}

declare module '../frame' {
  interface Save {
    Item: Record<number, number>;
  }
}
