// Accounts: who may log in, and the token that proves it to the game server.
import { createHmac, randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import { refuse } from '../frame';
import type { Game } from './game';

interface Account {
  player: number;
  /** Salt and scrypt hash; an account without a password is open to everybody on this machine. */
  password?: { salt: string; hash: string };
}

export interface Login {
  aUUID: string;
  loginToken: string;
  time: number;
}

/** Accounts that always exist: a new player, one some weeks in, one with everything open. */
const READY_MADE = { new: undefined, mid: 'mid', full: 'full' } as const;

/** Printable ASCII without blanks, as the registration form asks for. */
const NAME = /^[!-~]{1,32}$/;

const find = (game: Game, name: string) =>
  game.store.has(`account/${name}`) ? game.store.get<Account>(`account/${name}`, () => refuse('common_account_not_found')) : undefined;

function create(game: Game, name: string, password?: string, ready?: 'mid' | 'full'): Account {
  if (!NAME.test(name)) refuse('player_register_name');
  const salt = randomBytes(16).toString('base64');
  return game.store.get<Account>(`account/${name}`, () => ({
    player: game.newPlayer({ account: name, ready }).id,
    password: password ? { salt, hash: hash(password, salt) } : undefined,
  }));
}

/** What must be there before anyone comes. */
export function openAccounts(game: Game): void {
  secret(game);
  for (const [name, ready] of Object.entries(READY_MADE)) if (!find(game, name)) create(game, name, undefined, ready);
}

export function register(game: Game, name: string, password: string): void {
  if (find(game, name)) refuse('player_register_name_dup');
  create(game, name, password);
}

/**
 * Logs in by name; a name that nobody has yet becomes an account, so that a first start needs no form.
 * `session`, the time and token of an earlier login, stands for the password, which no device keeps.
 */
export function login(game: Game, name: string, password = '', session = ''): Login {
  const account = find(game, name) ?? create(game, name, password);
  const aUUID = String(account.player);
  const [time, earlier] = session.split(' ');
  if (account.password && !isLoginValid(game, aUUID, time, earlier) && !equal(hash(password, account.password.salt), account.password.hash))
    refuse('common_game_token');
  return { aUUID, time: game.now, loginToken: token(game, aUUID, String(game.now)) };
}

/** Whether these are the values of a login. They stay good, so that a client can come back after either side was restarted. */
export const isLoginValid = (game: Game, aUUID: unknown, time: unknown, loginToken: unknown): boolean =>
  [aUUID, time, loginToken].every(value => typeof value !== 'object') && equal(String(loginToken), token(game, String(aUUID), String(time)));

const secret = (game: Game) => game.store.get('secret', () => ({ key: randomBytes(32).toString('base64') })).key;

function token(game: Game, aUUID: string, time: string): string {
  return createHmac('sha256', secret(game)).update(`${aUUID} ${time}`).digest('base64url');
}

const hash = (password: string, salt: string): string => scryptSync(password, salt, 32).toString('base64');

function equal(a: string, b: string): boolean {
  const [left, right] = [Buffer.from(a), Buffer.from(b)];
  return left.length === right.length && timingSafeEqual(left, right);
}
