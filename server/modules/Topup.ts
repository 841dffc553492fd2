import type { Vip } from '../../content/protocol/Player';
import type { Drop } from '../../content/records';
import topup, { SELLS } from '../../content/tables/topup';
import vip from '../../content/tables/vip';
import { constants } from '../../src/rules/constants';
import { type Channel, type Goods, modules, type Order, type Player, Refusal, refuse, serverModule } from '../frame';
import { give, goods, take } from '../shared/holdings';
import { rowOf, rowsOf } from '../shared/tables';
import { asId, asRecord, asWhole } from '../shared/values';
import { APOLOGY, sendMail } from './AwardCenter';

/** Where publishers send their notices of payment. */
export const PAY_URL = '/pay/notice';
/** How many of a player's latest orders are kept; a notice for an older one is refused. */
const ORDERS_KEPT = 100;

/** Purchases, and the VIP record that grows with them. An account of this server gets the goods at once; a channel's waits for the publisher's notice. */
serverModule('Topup', {
  order: -9,
  fresh: () => ({ vipExp: 0, package: [], mcard: {}, bought: [], paid: 0, orders: [], lastOrder: 0 }),
  login: p => p.push.Player.onSetVipDB(recordOf(p)),
  changed: p => p.push.Player.onUpdateVipDB(recordOf(p)),
  keeps: {
    [constants.ITEM_VIP_EXP]: {
      count: p => p.my.Topup.vipExp,
      give: (p, _, count) => gainVip(p, count),
      take: () => refuse('common_game_praram'),
    },
  },
  ready: {
    mid: p => gainVip(p, rowsOf(vip)[3]?.exp ?? 0),
    full: p => gainVip(p, rowsOf(vip).at(-1)?.exp ?? 0),
  },
  requests: {
    queryOrderID(p, query) {
      const { topupID, actID, packageID } = asRecord(query);
      const order = { topupID: asId(topupID), actID: asWhole(actID ?? 0), packageID: asWhole(packageID ?? 0) };
      const fen = Math.round(100 * (rowOf(topup, order.topupID)?.cost ?? 0));
      if (p.channel && fen) placeOrder(p, p.channel, order, fen);
      else p.push.Topup.onQueryTopup({ ...order, dropData: deliver(p, order) });
    },
    useVouchersToBuy(p, topupID, actID, packageID) {
      take(p, { [constants.ITEM_VOUCHER]: rowOf(topup, topupID)?.cash_voucher || refuse('common_game_praram') });
      p.push.Topup.onUseVouchersToBuy({ topupID, actID, packageID, dropData: deliver(p, { topupID, actID, packageID }) });
    },
  },
});

/** Sends a channel's player an order to pay. A dry run comes first, so that nobody pays for what he can't get. */
function placeOrder(p: Player, channel: Channel, order: Order, fen: number): void {
  p.rehearse(() => deliver(p, order));
  const me = p.my.Topup;
  const orderID = `${p.id}-${++me.lastOrder}`;
  me.orders = [...me.orders, { ...order, orderID, fen, isFilled: false }].slice(-ORDERS_KEPT);
  const sign = channel.signOrder(orderID, fen);
  p.push.Topup.onQueryOrderID({ topupID: order.topupID, orderID, pay_url: PAY_URL, timestamp: p.now, sign, sdkData: { [channel.id]: { sign } } });
}

/** Delivers an order for which the publisher has taken `fen`. What has ended or sold out meanwhile is refunded in Vouchers. */
export function fillOrder(p: Player, orderID: string, fen: number): void {
  const find = () => p.my.Topup.orders.find(order => order.orderID === orderID) ?? refuse('topup_illegal_topupid');
  const { topupID, actID, packageID, isFilled, fen: price } = find();
  if (fen !== price) refuse('common_game_praram');
  if (isFilled) return;
  const order = { topupID, actID, packageID };
  if (isForSale(p, order)) p.push.Topup.onQueryTopup({ ...order, dropData: deliver(p, order) });
  else sendMail(p, APOLOGY, { [constants.ITEM_VOUCHER]: Math.ceil(fen / 100) });
  find().isFilled = true;
}

function isForSale(p: Player, order: Order): boolean {
  try {
    p.rehearse(() => deliver(p, order));
    return true;
  } catch (error) {
    if (error instanceof Refusal) return false;
    throw error;
  }
}

function recordOf(p: Player): Vip {
  const { vipExp, package: packs, mcard, bought } = p.my.Topup;
  return { vipExp, package: packs, mcard, first: bought };
}

/** The types of topup rows whose goods come from a module's `sells`. Ingots and Vouchers come from the row itself. */
const IS_SOLD_BY_MODULE: readonly number[] = [SELLS.GIFT_PACK, SELLS.FUND, SELLS.PRIVILEGE];

function deliver(p: Player, order: Order): Drop[] {
  const row = rowOf(topup, order.topupID) ?? refuse('common_game_praram');
  const me = p.my.Topup;
  const sold = IS_SOLD_BY_MODULE.includes(row.type) ? sell(p, order) : {};
  const isFirst = !me.bought.includes(row.id);
  // an Ingot pack has a row for each platform, but only one first-purchase bonus
  const twins = row.type === SELLS.INGOTS ? rowsOf(topup).filter(({ type, cost }) => type === row.type && cost === row.cost) : [row];
  if (isFirst) me.bought.push(...twins.map(({ id }) => id));
  const diamonds = row.circlrReward + (isFirst ? row.firstReward : 0);
  const drops = [...give(p, [[constants.ITEM_DIAMOND, diamonds], ...goods(row.objId, row.objCount)]), ...give(p, sold)];
  gainVip(p, row.vipExp);
  // Vouchers count as a top-up when they are spent, not when they are bought.
  if (row.cost && row.type !== SELLS.VOUCHERS) {
    me.paid += row.cost;
    p.did(constants.T_CHARGE_ALL, row.cost);
    p.did(constants.T_CHARGE_ONCE, 1, row.cost);
  }
  return drops;
}

/** Asks the modules in turn; the first that knows the order sells it. */
function sell(p: Player, order: Order): Goods {
  for (const module of modules.values()) {
    const sold = module.sells?.(p, order);
    if (sold) return sold;
  }
  return refuse('activity_close');
}

function gainVip(p: Player, exp: number): undefined {
  const before = vipLevel(p);
  p.my.Topup.vipExp += exp;
  if (vipLevel(p) > before) p.did(constants.T_VIP_LEVEL, 1, vipLevel(p));
}

/** The player's VIP level (Prestige), by his VIP experience. */
export function vipLevel(p: Player): number {
  return rowsOf(vip).findLast(({ exp }) => p.my.Topup.vipExp >= exp)?.lv ?? 0;
}

declare module '../frame' {
  interface Save {
    /** bought: the rows of topup that have had their first purchase. paid: all his top-ups, in yuan. orders: those of a channel's account. */
    Topup: Vip & { bought: number[]; paid: number; orders: (Order & { orderID: string; fen: number; isFilled: boolean })[]; lastOrder: number };
  }
}
