/*
 * Sends logins through the doorman and compares the codes that come back, mostly with several
 * callers at once or after moving the clock. Passwords are hashed on another thread here, so other
 * logins can really run between the choice of a salt and the check of the hash. Each test starts
 * from a fresh game in which `owner` has the password `right` and `first` is his login. Two tests
 * also show tokens to the sockets, which must judge them as the doorman does.
 */
import { beforeEach, expect, test } from 'vitest';
import { diskWith, documentsOf } from '../../tests/support/snapshots';
import { testClock, testGame } from '../../tests/support/testclient';
import type { Login } from './accounts';
import { type Caller, hashAside } from './doorman';
import type { Game } from './game';
import { openGame } from './open';

let clock: ReturnType<typeof testClock>;
let game: Game;
let first: Login;

/**
 * Reads `game` at the call, so it follows a test that opens another one. Without overrides it is
 * the owner with neither password nor session.
 */
const admit = (caller: Partial<Caller>) =>
  new Promise<Login | string>(resolve =>
    game.doorman.admit({ name: 'owner', password: '', session: '', registers: false, returns: false, from: 'home', ...caller }, resolve),
  );
const codeOf = async (caller: Partial<Caller>) => admit(caller).then(answer => (typeof answer === 'string' ? answer : 'in'));
const sessionOf = ({ time, loginToken }: Login) => `${time} ${loginToken}`;
const [WRONG, WAIT, TAKEN, FULL] = ['common_game_token', 'operating_too_fast', 'player_register_name_dup', 'too_many_new_accounts'];

beforeEach(async () => {
  clock = testClock();
  game = await testGame(clock, hashAside);
  first = (await admit({ password: 'right' })) as Login;
});

test('whoever guesses waits longer and longer, and the owner gets in meanwhile, on his own device or from elsewhere', async () => {
  const guesses = await Promise.all(Array.from({ length: 5 }, (_, i) => codeOf({ password: `guess${i}` })));
  // Tries are counted before their hashes are known. The first three are free; the fourth finds a
  // count of 3 and would have to wait 2 ** 0 = 1 second, and so would the fifth.
  expect(guesses).toEqual([WRONG, WRONG, WRONG, WAIT, WAIT]);
  // A session skips the count of tries, and another address has a count of its own.
  expect([await codeOf({ session: sessionOf(first) }), await codeOf({ password: 'right', from: 'elsewhere' })]).toEqual(['in', 'in']);
  const after = (seconds: number, password: string) => {
    clock.time += seconds * 1000;
    return codeOf({ password });
  };
  // The order matters. After 1 s the fourth try passes and doubles the wait to 2 s, so the right
  // password is refused after one second and accepted after two. That success clears the count,
  // and the last guess is free again.
  expect([await after(1, 'guess'), await after(1, 'right'), await after(1, 'right'), await after(0, 'guess')]).toEqual([WRONG, WAIT, 'in', WRONG]);
});

test('an address makes a hundred accounts, then one in ten minutes, and whoever has one comes first', async () => {
  const register = (names: number[], from = 'school') =>
    Promise.all(names.map(name => codeOf({ name: `${from}${name}`, password: 'any', registers: true, from })));
  // Not awaited yet: four hashes for new accounts are running, which is their limit, while the
  // owner may still use one of the eight for known accounts.
  const crowd = register(Array.from({ length: 24 }, (_, i) => i));
  expect(await codeOf({ password: 'right' })).toBe('in');
  // the others found no place, and have cost the address nothing
  expect((await crowd).filter(code => code === 'in')).toHaveLength(4);
  const codes: string[] = [];
  for (let i = 0; i < 97; i++) codes.push(await codeOf({ name: `guest${i}`, from: 'school' }));
  // The four from the crowd and these 96 make up the hundred.
  expect(codes).toEqual([...Array(96).fill('in'), FULL]);
  expect([...(await register([50])), ...(await register([50], 'elsewhere'))]).toEqual([FULL, 'in']);
  // 601 s at one in 600 s give back just over one account, so the second of the next two is
  // refused.
  clock.time += 601_000;
  expect([...(await register([50])), ...(await register([51]))]).toEqual(['in', FULL]);
});

test('others are served while a password is checked', async () => {
  // The guess could only answer with an error, so `in` must come from the other login, although it
  // was sent later.
  expect(await Promise.race([codeOf({ password: 'guess' }), codeOf({ name: 'mid' })])).toBe('in');
});

test('of two who take a name at the same moment, one gets it', async () => {
  const codes = await Promise.all(['one', 'two'].map(password => codeOf({ name: 'wanted', password })));
  // Both find the name free and hash with different salts. The later one sees that the account has
  // another salt by now, and is checked again with that. Either may win, hence the sorting.
  expect(codes.sort()).toEqual([WRONG, 'in']);
  // one who taps twice
  expect(await Promise.all(['same', 'same'].map(password => codeOf({ name: 'other', password })))).toEqual(['in', 'in']);
});

test('a token ends after a month, at the socket too, unless a login has renewed it', async () => {
  clock.time += 20 * 86_400_000;
  const renewed = (await admit({ session: sessionOf(first) })) as Login;
  clock.time += 20 * 86_400_000;
  // The first login is 40 days old by now, the renewed one 20.
  expect(await codeOf({ session: sessionOf(first) })).toBe('login_token_timeout');
  expect(await codeOf({ session: sessionOf(first), password: 'right' })).toBe('in');
  // A typed password is checked even when the session would do.
  expect(await codeOf({ session: sessionOf(renewed), password: 'wrong' })).toBe(WRONG);
  const heard: unknown[] = [];
  const line = game.connect('/', { send: text => heard.push(JSON.parse(text).MSG_DATA), close() {} });
  for (const { aUUID, time, loginToken } of [first, renewed]) line.receive(JSON.stringify({ MSG_TYPE: 2, MSG_DATA: [3, aUUID, time, loginToken] }));
  expect(heard).toEqual([
    [5, 3],
    [3, Number(first.aUUID)],
  ]);
});

test('a name in other letters is the same account, but for those that earlier versions have made', async () => {
  expect([await codeOf({ name: 'OWNER', password: 'right' }), await codeOf({ name: 'Owner', password: 'wrong' })]).toEqual(['in', WRONG]);
  expect([await codeOf({ name: 'Owner', password: 'new', registers: true }), await codeOf({ name: 'Mid', password: 'any' })]).toEqual([TAKEN, 'in']);
  const other = game.newPlayer({ account: 'OWNER' }).id;
  // An entry under the exact spelling goes before the one that ignores case.
  game.step(() => void game.store.get('account/OWNER', () => ({ player: other })));
  const players = await Promise.all(['OWNER', 'owner'].map(name => admit({ name, password: 'right' }) as Promise<Login>));
  expect(players.map(({ aUUID }) => aUUID)).toEqual([String(other), first.aUUID]);
});

test('an open account takes the first password that its player gives, and those for everybody take none', async () => {
  const open = (await admit({ name: 'ann' })) as Login;
  // Only an account whose player has a role name counts as played in, which makes others visitors.
  game.step(() => Object.assign(game.player(Number(open.aUUID)).my.Player, { roleName: 'Ann' }));
  // whoever only names it may play there, but not shut it, nor with the login that he gets
  const sister = (await admit({ name: 'ann', password: 'sisters' })) as Login;
  // The second login, with no password at all, proves that the sister's was not kept.
  expect([await codeOf({ name: 'ann', password: 'sisters', session: sessionOf(sister) }), await codeOf({ name: 'ann' })]).toEqual(['in', 'in']);
  // a login that has expired still tells who she is
  clock.time += 40 * 86_400_000;
  expect([await codeOf({ name: 'ann', password: 'hers', session: sessionOf(open) }), await codeOf({ name: 'ann', password: 'sisters' })]).toEqual([
    'in',
    WRONG,
  ]);
  expect([await codeOf({ name: 'ann' }), await codeOf({ name: 'ann', password: 'hers' })]).toEqual([WRONG, 'in']);
  // Different passwords and none all get in, so none of them was stored.
  for (const password of ['one', 'two', '']) expect(await codeOf({ name: 'mid', password })).toBe('in');
});

test('a name that somebody has only reserved takes the password of whoever plays there first, and its visitors are out', async () => {
  // No role name is set, so the next caller isn't a visitor and his password is kept.
  await admit({ name: 'ann' });
  const hers = (await admit({ name: 'ann', password: 'hers' })) as Login;
  expect([await codeOf({ name: 'ann', password: 'other' }), await codeOf({ name: 'ann', session: sessionOf(hers) })]).toEqual([WRONG, 'in']);
});

test('after a return to an older save, an earlier login opens neither what is gone nor who has its number now', async () => {
  // Taken before `kid` exists, so the reopened game knows neither the account nor its player.
  const older = diskWith(documentsOf(game));
  const lost = (await admit({ name: 'kid', password: 'hers' })) as Login;
  game = await openGame({ clock, hasher: hashAside, disk: older });

  const heard: unknown[] = [];
  const peer = { send: (text: string) => heard.push(JSON.parse(text)), close() {} };
  const knock = () => {
    // Empties the array in place, because `peer` writes to this one.
    heard.length = 0;
    game.connect('/', peer).receive(JSON.stringify({ MSG_TYPE: 2, MSG_DATA: [3, lost.aUUID, lost.time, lost.loginToken] }));
    game.connect('/chat', peer).receive(JSON.stringify({ msgType: 100, senderID: Number(lost.aUUID), sign: sessionOf(lost) }));
    return heard;
  };
  const refused = [{ MSG_TYPE: 2, MSG_DATA: [5, 3] }, { code: 'login_token_timeout' }];
  expect(knock()).toEqual(refused);
  // Without this refusal the name would be made anew as an open account.
  expect(await codeOf({ name: 'kid', session: sessionOf(lost) })).toBe('common_account_not_found');
  expect(await admit({ name: 'sister', password: 'hers' })).toMatchObject({ aUUID: lost.aUUID });
  // The number exists again, with the same password even, but the old token must not fit its new
  // player.
  expect(knock()).toEqual(refused);
  expect(await codeOf({ name: 'owner', session: sessionOf(first) })).toBe('in');
});
