import { beforeEach, expect, test } from 'vitest';
import { testClock } from '../../tests/support/testclient';
import type { Login } from './accounts';
import { type Caller, hashAside } from './doorman';
import type { Game } from './game';
import { openGame } from './open';

let clock: ReturnType<typeof testClock>;
let game: Game;
let first: Login;

const admit = (caller: Partial<Caller>) =>
  new Promise<Login | string>(resolve => game.doorman.admit({ name: 'owner', password: '', session: '', registers: false, ...caller }, resolve));
const codeOf = async (caller: Partial<Caller>) => admit(caller).then(answer => (typeof answer === 'string' ? answer : 'in'));
const sessionOf = ({ time, loginToken }: Login) => `${time} ${loginToken}`;
const [WRONG, WAIT] = ['common_game_token', 'operating_too_fast'];

beforeEach(async () => {
  clock = testClock();
  game = await openGame({ clock, hasher: hashAside });
  first = (await admit({ password: 'right' })) as Login;
});

test('whoever guesses waits longer and longer, and the owner gets in on his own device meanwhile', async () => {
  const guesses = await Promise.all(Array.from({ length: 5 }, (_, i) => codeOf({ password: `guess${i}` })));
  expect(guesses).toEqual([WRONG, WRONG, WRONG, WAIT, WAIT]);
  expect(await codeOf({ session: sessionOf(first) })).toBe('in');
  const after = (seconds: number, password: string) => {
    clock.time += seconds * 1000;
    return codeOf({ password });
  };
  expect([await after(1, 'guess'), await after(1, 'right'), await after(1, 'right'), await after(0, 'guess')]).toEqual([WRONG, WAIT, 'in', WRONG]);
});

test('others are served while a password is checked', async () => {
  expect(await Promise.race([codeOf({ password: 'guess' }), codeOf({ name: 'mid' })])).toBe('in');
});

test('of two who take a name at the same moment, one gets it', async () => {
  const codes = await Promise.all(['one', 'two'].map(password => codeOf({ name: 'wanted', password })));
  expect(codes.sort()).toEqual([WRONG, 'in']);
});

test('a token ends after a month, at the socket too, unless a login has renewed it', async () => {
  clock.time += 20 * 86_400_000;
  const renewed = (await admit({ session: sessionOf(first) })) as Login;
  clock.time += 20 * 86_400_000;
  expect(await codeOf({ session: sessionOf(first) })).toBe('login_token_timeout');
  expect(await codeOf({ session: sessionOf(first), password: 'right' })).toBe('in');
  const heard: unknown[] = [];
  const line = game.connect('/', { send: text => heard.push(JSON.parse(text).MSG_DATA), close() {} });
  for (const { aUUID, time, loginToken } of [first, renewed]) line.receive(JSON.stringify({ MSG_TYPE: 2, MSG_DATA: [3, aUUID, time, loginToken] }));
  expect(heard).toEqual([
    [5, 3],
    [3, Number(first.aUUID)],
  ]);
});
