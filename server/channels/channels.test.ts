/*
 * Plays a publisher's part against a test game: tickets are issued and payment notices signed with
 * the server's own functions, then sent through its HTTP routes. A ticket login creates the
 * channel account, which an order and its notice then need. Each test makes its own game, so
 * accounts, keys and used tickets never pass from one test to another.
 */
import { expect, test } from 'vitest';
import { constants, PRIVILEGE_PACK_ID } from '../../src/rules/constants';
import { testClock, testGame } from '../../tests/support/testclient';
import type { Game } from '../core/game';
import { Roads } from '../roads';
import { noticeOf } from './notices';
import { issueTicket } from './tickets';

/**
 * Two channels, so that the same user name can be tried in both.
 */
const [HERE, THERE] = [2000006, 2000017];
const INGOTS = { topupID: 101 };
const PATRON = { topupID: 5200098, packageID: PRIVILEGE_PACK_ID.NORMAL };

/**
 * Parses the reply right after the call, so it works only for routes that answer synchronously; a
 * later answer would leave the empty string, on which JSON.parse throws.
 */
function get(game: Game, path: string) {
  let reply = '';
  new Roads(game).to(`http://localhost${path}`)!(text => {
    reply = text;
  });
  return JSON.parse(reply);
}
const logIn = (game: Game, record: object) => get(game, `/Account/Login?params=${encodeURIComponent(JSON.stringify({ ...record, act: 'login' }))}&uuid=`);
/**
 * Claims the name of a ready-made account as well, so a login that went by the name would end up
 * in the wrong account.
 */
const withTicket = (game: Game, channel: number, user: string) => logIn(game, { aname: 'mid', channel, session: issueTicket(game, channel, user) });

test('an account belongs to one user of one channel, whatever name he gives', async () => {
  const game = await testGame();
  const comers = [withTicket(game, HERE, 'ann'), withTicket(game, HERE, 'bob'), withTicket(game, THERE, 'ann')];
  // The last name is spelled like the store key of Ann's channel account. It must still open
  // another one, as named accounts are stored under their own prefix.
  const named = ['ann', 'mid', `channel/${HERE}/ann`].map(aname => logIn(game, { aname }));
  expect(new Set([...comers, ...named].map(({ data }) => data.aUUID)).size).toBe(6);
  expect(withTicket(game, HERE, 'ann').data.aUUID).toBe(comers[0].data.aUUID);
});

test('no ticket but a fresh one of this publisher for this channel opens anything', async () => {
  const clock = testClock();
  const game = await testGame(clock);
  const old = issueTicket(game, HERE, 'ann');
  // Exactly the 600 seconds of a ticket's life. Freshness asks for less than that, so the old
  // ticket has just expired.
  clock.time += 600_000;
  // In order: nothing, a bare name, an expired ticket, one for the other channel, one with the
  // user swapped after signing, and one signed with another game's key.
  const forged = [
    '',
    'ann',
    old,
    issueTicket(game, THERE, 'ann'),
    issueTicket(game, HERE, 'bob').replace(/^bob/, 'ann'),
    issueTicket(await testGame(clock), HERE, 'ann'),
  ];
  for (const session of forged) expect(logIn(game, { aname: 'mid', userId: 'ann', channel: HERE, session })).toEqual({ code: 'platform_auth_invalid_code' });
  // The ticket is checked before the account is looked up, so a refused one leaves no account
  // behind.
  expect([...game.store.keys()].filter(key => key.startsWith('channel/'))).toEqual([]);
});

test('a ticket lets in once, whatever others come after it', async () => {
  const game = await testGame();
  const [first, second] = [issueTicket(game, HERE, 'ann'), issueTicket(game, HERE, 'ann')];
  const renumbered = first.split('.').with(2, 'other').join('.');
  const isLetIn = (session: string) => logIn(game, { channel: HERE, session }).code === 'success';
  // The first ticket is tried again after the second, since all used serials must be remembered
  // and not just the latest. The added dot fails because the whole text is compared, the changed
  // serial because it is signed.
  expect([first, first, second, first, `${first}.`, renumbered].map(isLetIn)).toEqual([true, false, true, false, false, false]);
});

/** Ann, a channel's player who places orders without a connection. */
async function customer() {
  const game = await testGame();
  const p = game.player(Number(withTicket(game, HERE, 'ann').data.aUUID));
  game.wake(p);
  const { queryOrderID } = game.modules.find(({ name }) => name === 'Topup')!.requests!;
  // Gives the new order's id, or the error code if the step was refused.
  const order = (wish: object) => game.step(() => queryOrderID(p, wish)) ?? p.my.Topup.orders.at(-1)!.orderID;
  const notice = (orderID: string, fen: number, user = 'ann') => String(noticeOf(game, { channel: HERE, user, orderID, fen }));
  const post = (query: string) => get(game, `/pay/notice?${query}`).code;
  return { game, p, order, notice, post };
}

test('only the signed notice of the whole price fills an order, and only once', async () => {
  const { game, p, order, notice, post } = await customer();
  // Bob needs an account, or his notice would fail for want of one and not because the order is
  // Ann's.
  withTicket(game, HERE, 'bob');
  const id = order(INGOTS);
  const wrong = [notice(id, 1), notice(id, 1).replace('fen=1', 'fen=600'), notice(id, 600, 'bob'), notice(id, 600, 'nobody'), notice('1-1', 600), ''];
  for (const query of wrong) expect(post(query)).not.toBe('success');
  expect([p.my.Player.diamond, p.my.Topup.paid]).toEqual([100, 0]);
  // A repeated notice is answered with success too, but the totals below show that it delivers
  // nothing more.
  expect([post(notice(id, 600)), post(notice(id, 600))]).toEqual(['success', 'success']);
  expect([p.my.Player.diamond, p.my.Topup.paid]).toEqual([220, 6]);
});

test('what cannot be had is not ordered, and what has sold out since is made good', async () => {
  const { game, p, order, notice, post } = await customer();
  game.step(() => Object.assign(p.my.Player, { level: 60 }));
  expect(order({ ...PATRON, packageID: 9 })).toBe('activity_close');
  // Both orders are placed before either is paid, so both are accepted. The first payment uses up
  // the pack; the second is made good by mail with 98 vouchers and doesn't count towards paid.
  const twice = [order(PATRON), order(PATRON)];
  for (const id of twice) expect(post(notice(id, 9800))).toBe('success');
  expect([p.my.Topup.paid, p.my.AwardCenter.mails.at(-1)?.objs]).toEqual([98, { [constants.ITEM_VOUCHER]: 98 }]);
});
