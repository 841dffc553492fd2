/*
 * Buys through the client's requests and checks the answer, the holdings and the VIP level. Every
 * test starts from a new account, so each first purchase is still open.
 */
import { expect, test } from 'vitest';
import { errorOf, type Visitor, visit } from '../../tests/support/testclient';
import { vipLevel } from './Topup';

const DIAMONDS = 43501;
const VOUCHERS = 43503;
/**
 * The last answer is either the push with the goods or an error with its code.
 */
const bought = (answers: ReturnType<Visitor['ask']>) => answers.at(-1) as [string, { dropData?: object[] } | string];

test('an order brings its goods at once: the first one more, and prestige with them', async () => {
  const { p, ask } = await visit('new');
  const order = { topupID: 101, payplatform: 'android' };
  expect(bought(ask('Topup', 'queryOrderID', order))).toMatchObject(['Topup.onQueryTopup', { dropData: [{ objectID: DIAMONDS, objectCount: 120 }] }]);
  expect(bought(ask('Topup', 'queryOrderID', order))).toMatchObject(['Topup.onQueryTopup', { dropData: [{ objectID: DIAMONDS, objectCount: 60 }] }]);
  // The 180 are the 120 of the first order and the 60 of the second, on top of the 100 already
  // there.
  expect([p.my.Player.diamond, vipLevel(p)]).toEqual([100 + 180, 1]);
});

test('vouchers pay, but only as many as there are', async () => {
  const { p, ask } = await visit('new');
  expect(bought(ask('Topup', 'useVouchersToBuy', 101, 0, 0))).toEqual(['ErrorCode.onErrorCode', 'item_not_enough']);
  ask('Topup', 'queryOrderID', { topupID: 401, payplatform: 'android' });
  // they buy neither vouchers nor what no table knows
  expect([401, 99].map(id => errorOf(ask('Topup', 'useVouchersToBuy', id, 0, 0)))).toEqual(['item_not_enough', 'common_game_praram']);
  // Neither refusal above cost a voucher: 401 has a price beyond these six, and 99 has no row.
  expect(p.my.Item[VOUCHERS]).toBe(6);
  expect(bought(ask('Topup', 'useVouchersToBuy', 101, 0, 0))[0]).toBe('Topup.onUseVouchersToBuy');
  // Holdings that reach zero leave no entry, hence undefined and not 0.
  expect(p.my.Item[VOUCHERS]).toBeUndefined();
});

test('a pack that nobody sells cannot be bought', async () => {
  const { p, ask } = await visit('new');
  expect(bought(ask('Topup', 'queryOrderID', { topupID: 5200098, packageID: 9, payplatform: 'android' }))).toEqual(['ErrorCode.onErrorCode', 'activity_close']);
  // `deliver` asks for the goods before it adds VIP experience, so a refused order adds none.
  expect(vipLevel(p)).toBe(0);
});
