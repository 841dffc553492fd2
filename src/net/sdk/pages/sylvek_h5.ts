// Sylvek's page, which leaves its login in the local storage.
import { platform } from '../../../engine';
import { SDK_ENUM } from '../../../foundation/urlconfig';
import { serveChannels } from '../adapters';
import type { LoginRecord, Order, Product } from '../basesdk';
import { EVENT_ROLE, type EventNumbers, roleNow } from '../role';
import { pagesdk } from './pagesdk';

/** An event that has no number here counts as a login. */
const EVENTS: EventNumbers = { [EVENT_ROLE.LOGIN]: 1, [EVENT_ROLE.CREATE]: 2, [EVENT_ROLE.LEVELUP]: 3, [EVENT_ROLE.LOGOUT]: 4 };
/**
 * Shares the role-event field with the numbers of EVENTS, so it must stay apart from 1 to 4.
 */
const PAYMENT = 5;

export class sylvek_h5 extends pagesdk {
  protected override readonly globalName = 'sylvekPagesdk';
  protected readonly needs = ['sylvekPage_Login'];

  override login(): void {
    this.callPage('sylvekPage_Login');
  }

  /**
   * A missing answer counts as success, like one whose errorcode is 0 or empty. The answer itself
   * carries no account: identity() takes that from the storage.
   */
  loginCallback(answer?: { errorcode?: unknown }): void {
    if (answer?.errorcode) {
      this.loginFail();
      return;
    }
    this.loginSuccess();
    this.presentTicket();
  }

  /** The page's reports of shares and the like are ignored. */
  sdkBack(): void {}

  /**
   * Reads the storage anew at each call, so it follows what the page wrote there last. A missing
   * key gives undefined, not null.
   */
  protected identity(): LoginRecord {
    const stored = (key: string) => platform.storage.get(key) ?? undefined;
    return { aname: stored('nowid'), userId: stored('mem_id'), session: stored('user_token'), channelId: '' };
  }

  override logout(): void {
    this.callPage('sylvekPage_Logout');
  }

  /**
   * The order number goes out twice, as the order's id and as the extra value. The price is
   * row.cost unchanged, without the conversion of fenOf().
   */
  override pay({ orderID }: Order, row: Product): void {
    this.callPage('sylvekPage_Pay', {
      'order-currency': 'CNY',
      'order-cp_order_id': orderID,
      'order-product_price': row.cost,
      'order-product_id': row.productCode,
      'order-product_name': row.name,
      'order-product_desc': row.desc,
      'order-ext': orderID,
      ...roleRecord(PAYMENT),
    });
  }

  /**
   * CREATE goes out as 2, for example, and SELECTSERVER, which EVENTS lacks, as 1.
   */
  override uprole(event: number): void {
    this.callPage('sylvekPage_Uprole', roleRecord(EVENTS[event] ?? EVENTS[EVENT_ROLE.LOGIN]));
  }

  override subscribeWechat(): void {
    this.callPage('sylvekPage_SubscribeWechat');
  }

  override share(): void {
    this.callPage('sylvekPage_Share');
  }
}
serveChannels(sylvek_h5, SDK_ENUM.Sylvek_H5);

/**
 * Sends playerName, not name: a role called "0", or one without a name, reaches the page under the
 * substitute from roleNow().
 */
function roleRecord(event: number) {
  const { serverId, serverName, id, playerName, level, vip } = roleNow();
  return {
    'role-event': event,
    'role-server_id': serverId,
    'role-server_name': serverName,
    'role-role_id': id,
    'role-role_name': playerName,
    'role-role_level': level,
    'role-role_vip': vip,
  };
}
