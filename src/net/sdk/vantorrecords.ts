// Payment and role report as Vantor takes them, in its mini game and on its page.
import type { Order, Product } from './basesdk';
import { EVENT_ROLE, type EventNumbers, roleNow, teamPower } from './role';

/** The publisher's number for this game. */
export const VANTOR_GAME_ID = 1001;

const DATE_TYPES: EventNumbers = { [EVENT_ROLE.SELECTSERVER]: 1, [EVENT_ROLE.CREATE]: 2, [EVENT_ROLE.LOGIN]: 3, [EVENT_ROLE.LEVELUP]: 4 };
const OTHER_EVENT = 5;

function who(uid: string) {
  const { serverId, serverName, id, playerName, vip, level } = roleNow();
  return { uid, server_id: serverId, server_name: serverName, role_id: id, role_name: playerName, vip, role_level: level };
}

export const vantorPayment = (uid: string, { orderID }: Order, row: Product) => ({
  game_id: VANTOR_GAME_ID,
  ...who(uid),
  money: row.cost,
  product_id: row.id,
  product_name: row.name,
  product_desc: row.desc,
  ext: orderID,
});

export const vantorReport = (uid: string, event: number) => ({
  date_type: DATE_TYPES[event] ?? OTHER_EVENT,
  ...who(uid),
  role_power: event === EVENT_ROLE.SELECTSERVER ? 0 : teamPower(),
  money_num: roleNow().diamond,
});
