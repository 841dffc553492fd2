/*
 * Checks what a purchase request leads to: an order to the server, an offer to pay with vouchers,
 * or a refusal. The server's calls, the confirm box and the flying messages are replaced by
 * recorders, and the tests read the outcome from what these caught. A test sets the number of
 * vouchers first and then asks through playerdata; beforeEach empties the recorders, so that no
 * case sees the traces of the one before.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { OrderQuery } from '../../../content/protocol/Topup';
import { engineOn } from '../../../tests/support/bundles';
import { basedata } from '../../foundation/basedata';
import { clientdb, registerRecord } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { logindata } from '../../net/logindata';
import { sdkmanager } from '../../net/sdkmanager';
import { playerdata } from './playerdata';

const [PACK, GIFT, UNKNOWN] = [1, 2, 99];
let vouchers = 0;
const orders: OrderQuery[] = [];
const paid: unknown[][] = [];
const said = vi.spyOn(tipsmanager.instance, 'flyMsg').mockImplementation(() => {});
vi.spyOn(sdkmanager.instance, 'getLoginData').mockReturnValue({});
let answer: ((button: number) => void) | null = null;
// Keeps the callback instead of showing a box, so that a test can press the buttons itself; an
// answer that is not null also tells that the offer was made.
vi.spyOn(tipsmanager.instance, 'showConfirm').mockImplementation(callback => {
  answer = callback;
});

registerRecord(D.T_ITEM, () => {
  const item = new basedata();
  item.setCount(vouchers);
  return item;
});

beforeEach(() => {
  engineOn({});
  clientdb.instance.setServerCfg({ topup: { [PACK]: { id: PACK, cost: 6, cash_voucher: 3 }, [GIFT]: { id: GIFT, cost: 0, cash_voucher: 0 } } });
  Server.Topup = {
    queryOrderID: (query: OrderQuery) => orders.push(query),
    useVouchersToBuy: (...what: unknown[]) => paid.push(what),
  } as never;
  orders.length = paid.length = 0;
  answer = null;
  said.mockClear();
});

// The pack takes 3 vouchers, so 3 owned are just enough and 2 are not.
test.each([
  ['money buys it', PACK, 2, true, 'ordered'],
  ['enough vouchers are offered first, even while payments are closed', PACK, 3, false, 'offered'],
  ['payments are closed', PACK, 2, false, 'refused'],
  ['what costs nothing is ordered all the same', GIFT, 0, false, 'ordered'],
  ['so is what the table does not know', UNKNOWN, 0, false, 'ordered'],
])('%s', (_, topupID, owned, isOpenPay, outcome) => {
  vouchers = owned;
  logindata.instance.isOpenPay = isOpenPay;
  playerdata.instance.queryOrderID({ topupID });
  // The first match wins. If nothing happened the result is '', which no row expects, so the case
  // fails.
  expect(orders.length ? 'ordered' : answer ? 'offered' : said.mock.calls.length ? 'refused' : '').toBe(outcome);
});

test('vouchers are spent only when the player agrees', () => {
  vouchers = 3;
  playerdata.instance.queryOrderID({ topupID: PACK, actID: 7 });
  answer?.(1);
  expect(paid).toEqual([]);
  answer?.(2);
  // The 0 is the default for packageID, which the query leaves out.
  expect(paid).toEqual([[PACK, 7, 0]]);
});
