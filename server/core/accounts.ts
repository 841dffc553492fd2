// Accounts, and the token that proves a login to the game server. doorman.ts decides who gets one.
import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { DAY } from '../../src/rules/time';
import { refuse } from '../frame';
import type { Game } from './game';

/** Salt and scrypt hash. */
export interface Password {
  salt: string;
  hash: string;
}

export interface Account {
  player: number;
  /** An account without a password is open to everybody who reaches the server, until its player gives it one. */
  password?: Password;
}

export interface Login {
  aUUID: string;
  loginToken: string;
  time: number;
  /** The password that came along is not kept, which its player should know. */
  staysOpen?: true;
}

/** Accounts that always exist: a new player, one on his eighth day, one with everything open. */
const READY_MADE = { new: undefined, mid: 'mid', full: 'full' } as const;

/** Whether any password opens this account, and none is ever kept. */
export const isForAll = (game: Game, { player }: Account): boolean => Object.hasOwn(READY_MADE, game.player(player).base.account);

/** Printable ASCII without blanks, as the registration form asks for. */
const NAME = /^[!-~]{1,32}$/;

/** Seconds for which a token is good. Each start of the client gets a new one. */
const TOKEN_LIFE = 30 * DAY;

/** The account of this name, whatever the case of its letters; where earlier versions have made several, the one that is written just so. */
export function findAccount(game: Game, name: string): Account | undefined {
  const key = keyOf(game, name);
  return key === undefined ? undefined : game.store.get<Account>(key, () => refuse('common_account_not_found'));
}
function keyOf({ store }: Game, name: string): string | undefined {
  const key = `account/${name}`;
  if (store.has(key)) return key;
  const small = key.toLowerCase();
  for (const other of store.keys()) if (other.startsWith('account/') && other.toLowerCase() === small && store.has(other)) return other;
  return undefined;
}

export function createAccount(game: Game, name: string, password?: Password, ready?: 'mid' | 'full'): Account {
  if (!NAME.test(name)) refuse('player_register_name');
  if (findAccount(game, name)) refuse('player_register_name_dup');
  return game.store.get<Account>(`account/${name}`, () => ({ player: game.newPlayer({ account: name, ready }).id, password }));
}

/** What tells an account from another that gets its number after a return to an older save. Its tokens are signed with it. */
export const newMark = (): string => randomBytes(12).toString('base64url');

/** Creates the keys and the ready-made accounts, if they don't exist yet. */
export function openAccounts(game: Game): void {
  secret(game, 'secret');
  secret(game, 'publisher');
  for (const [name, ready] of Object.entries(READY_MADE)) if (!findAccount(game, name)) createAccount(game, name, undefined, ready);
}

/** Issues a login for somebody who has been admitted. An unknown name becomes a new account, so that a first start needs no registration. */
export const login = (game: Game, name: string, isVisitor = false): Login =>
  loginOf(game, (findAccount(game, name) ?? createAccount(game, name)).player, isVisitor);

/** isVisitor: he has only named an open account. His login is good as long as it is open. */
export function loginOf(game: Game, player: number, isVisitor = false): Login {
  const aUUID = String(player);
  return { aUUID, time: game.now, loginToken: token(game, aUUID, String(game.now), isVisitor) };
}

/** Whether this server has issued this login token, however long ago, to the player of the account that has this number now; or to a visitor. */
export const isSigned = (game: Game, aUUID: unknown, time: unknown, loginToken: unknown, isVisitor = false): boolean =>
  [aUUID, time, loginToken].every(value => typeof value !== 'object') &&
  game.has(Number(aUUID)) &&
  equal(String(loginToken), token(game, String(aUUID), String(time), isVisitor));

/** Whether a login token is genuine and not expired; then its player exists. It survives a restart of either side, and a clock that is set back a little. */
export const isLoginValid = (game: Game, aUUID: unknown, time: unknown, loginToken: unknown): boolean =>
  Math.abs(game.now - Number(time)) < TOKEN_LIFE &&
  (isSigned(game, aUUID, time, loginToken) || (isSigned(game, aUUID, time, loginToken, true) && isOpen(game, Number(aUUID))));
const isOpen = (game: Game, player: number) => !findAccount(game, game.player(player).base.account)?.password;

/** The server's own key, and the one that it shares with the publisher. Both are made with the save. */
const secret = (game: Game, name: 'secret' | 'publisher') => game.store.get(name, () => ({ key: randomBytes(32).toString('base64') })).key;
const signature = (key: string, text: string) => createHmac('sha256', key).update(text).digest('base64url');

function token(game: Game, aUUID: string, time: string, isVisitor: boolean): string {
  const { mark } = game.player(Number(aUUID)).base;
  return signature(secret(game, 'secret'), `${isVisitor ? 'visitor ' : ''}${aUUID} ${time}${mark ? ` ${mark}` : ''}`);
}

/** The signature that game and publisher exchange. The kind is signed too, so that a signature can't be reused for another purpose. */
export const publisherSign = (game: Game, kind: 'user' | 'ticket' | 'access' | 'order' | 'notice', ...values: (string | number)[]): string =>
  signature(secret(game, 'publisher'), JSON.stringify([kind, ...values]));

/** Compares in constant time, against timing attacks. */
export function equal(a: string, b: string): boolean {
  const [left, right] = [Buffer.from(a), Buffer.from(b)];
  return left.length === right.length && timingSafeEqual(left, right);
}
