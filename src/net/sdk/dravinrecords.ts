// Login and payment as Dravin takes them, in its mini game and on its page.
import type { LoginRecord, Order, Product } from './basesdk';
import { fenOf, roleNow } from './role';

export const DRAVIN_LOGIN = [
  'dravinGame',
  'dravinChannel',
  'dravinUserId',
  'dravinChannelUserId',
  'dravinSubChannel',
  'dravinLoginTime',
  'dravinSign',
] as const;
export type DravinLogin = Partial<Record<(typeof DRAVIN_LOGIN)[number], string>>;

export const dravinIdentity = ({ dravinGame, dravinChannel, dravinUserId, dravinLoginTime, dravinSign }: DravinLogin): LoginRecord => ({
  dravinGame,
  dravinChannel,
  dravinUserId,
  dravinLoginTime,
  dravinSign,
  aname: dravinUserId,
  userId: dravinUserId,
  session: dravinSign,
  sdkChannel: dravinChannel,
});

/** The role's server as Dravin takes it. Dravin also asks for the server before a merge; there are no merges, so both are the same. */
export function dravinServer() {
  const { serverId, serverName } = roleNow();
  return { serverId, serverName, oldServerId: serverId, oldServerName: serverName };
}

export function dravinPayment({ dravinGame, dravinChannel, dravinUserId }: DravinLogin, roleName: string, channel: number, order: Order, row: Product) {
  const role = roleNow();
  return {
    dravinGame,
    dravinChannel,
    dravinUserId,
    ...dravinServer(),
    roleId: role.id,
    roleName,
    coinNumber: role.diamond,
    oldRoleName: roleName,
    subject: row.subject,
    money: fenOf(row.cost),
    version: 1,
    productId: row.ostrelqqgoodid,
    productName: row.name,
    roleLevel: role.level,
    roleVipLevel: role.vip,
    gameExtend: order.orderID,
    gameOrder: order.orderID,
    dravinGamePayCallBackUrl: order.pay_url,
    sign: order.sdkData?.[channel]?.sign ?? '',
  };
}
