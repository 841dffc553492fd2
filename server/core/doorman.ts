// Password logins, with a growing delay against guessing and a budget for new accounts.
import { randomBytes, scrypt, scryptSync } from 'node:crypto';
import { refuse } from '../frame';
import { type Account, createAccount, equal, findAccount, isForAll, isLoginValid, isSigned, type Login, login, type Password } from './accounts';
import { Budget } from './budget';
import type { Game } from './game';

/** Computes the hash of a password, which takes some 40 ms on purpose. */
export type Hasher = (password: string, salt: string, done: (hash: string) => void) => void;

/** Hashes on another thread, so that the game isn't blocked. */
export const hashAside: Hasher = (password, salt, done) =>
  scrypt(password, salt, 32, (error, hash) => {
    if (error) throw error;
    done(hash.toString('base64'));
  });
/** Hashes synchronously, for tests, in which nothing may happen between two steps. */
export const hashAtOnce: Hasher = (password, salt, done) => done(scryptSync(password, salt, 32).toString('base64'));

/** Wrong passwords for an account before a guesser has to wait a second. Each further one doubles the wait. */
const FREE_TRIES = 3;
const LONGEST_WAIT = 300;
/** The accounts that an address may make at once, as a school behind one router does, and those of each further second: one in ten minutes. All are kept for ever. */
const NEW_ACCOUNTS = { most: 100, perSecond: 1 / 600 };
/** How many guessers and addresses are remembered. */
const MOST_REMEMBERED = 10_000;
/** The most hashes computed at once, because their threads also read the client's files. New accounts leave half of them to those who have one. */
const MOST_HASHES = { known: 8, new: 4 };

export interface Caller {
  name: string;
  password: string;
  /** Time and token of an earlier login. They replace the password, which no device stores. */
  session: string;
  /** Whether this is a registration, which fails if the name exists. */
  registers: boolean;
  /** Whether he has only typed a name, to come back to an account, which fails if it doesn't exist. */
  returns: boolean;
  /** The network address from which he comes. */
  from: string;
}

/** Checks a caller's password or token, and gives him a login. */
export class Doorman {
  /** By the guesser's address and the account: tries since the last right password, and the time of the latest. The owner comes from elsewhere. */
  private readonly tries = new Map<string, { count: number; time: number }>();
  /** By address: the accounts that it may still make. */
  private readonly newcomers = new Map<string, Budget>();
  private hashes = 0;

  constructor(
    private readonly game: Game,
    private readonly hasher: Hasher,
  ) {}

  /** Calls `done` once, with a login or an error code. */
  admit(caller: Caller, done: (answer: Login | string) => void): void {
    let salt: string | undefined;
    const error = this.game.step(() => {
      salt = this.saltFor(caller);
    }, 'A login');
    if (error || !salt) {
      done(error ?? this.letIn(caller));
      return;
    }
    this.hashes++;
    this.hasher(caller.password, salt, hash => {
      this.hashes--;
      // Whoever taps twice has given a new account its password meanwhile, with another salt.
      const isNewer = !caller.registers && (findAccount(this.game, caller.name)?.password?.salt ?? salt) !== salt;
      if (isNewer) this.admit(caller, done);
      else done(this.letIn(caller, { salt: salt!, hash }));
    });
  }

  /** The salt with which his password is to be hashed; undefined when he needs none. */
  private saltFor({ name, password, session, registers, returns, from }: Caller): string | undefined {
    const account = findAccount(this.game, name);
    if (account && registers) refuse('player_register_name_dup');
    if (account && (isForAll(this.game, account) || this.isVisited(account, session))) return undefined;
    // a password that was typed is checked, whatever login the device has kept
    if (account?.password && !password) {
      const earlier = partsOf(session);
      if (isLoginValid(this.game, account.player, ...earlier)) return undefined;
      refuse(isSigned(this.game, account.player, ...earlier) ? 'login_token_timeout' : 'common_game_token');
    }
    if (!password) {
      // The save may be a new or an older one: an earlier login must not leave a name open to everybody.
      if (!account && (session || returns)) refuse('common_account_not_found');
      if (!account) this.countNew(from);
      return undefined;
    }
    if (this.hashes >= (account ? MOST_HASHES.known : MOST_HASHES.new)) refuse('operating_too_fast');
    if (!account) this.countNew(from);
    if (account?.password) this.countTry(guesserOf(from, account.player));
    return account?.password?.salt ?? randomBytes(16).toString('base64');
  }

  /**
   * Whether somebody comes to an open account in which another has played. He may play there, too, but not shut it: a password of his isn't kept. Whoever
   * shows a login of its player, however old, is that player.
   */
  private isVisited({ player, password }: Account, session: string): boolean {
    return !password && !!this.game.player(player).my.Player.roleName && !isSigned(this.game, player, ...partsOf(session));
  }

  /** Seconds until he may try another password for this account. */
  waitOf(name: string, from: string): number {
    const account = findAccount(this.game, name);
    return account ? this.waitFor(guesserOf(from, account.player)) : 0;
  }
  private waitFor(guesser: string): number {
    const { count, time } = this.tries.get(guesser) ?? { count: 0, time: 0 };
    const wait = count < FREE_TRIES ? 0 : Math.min(LONGEST_WAIT, 2 ** (count - FREE_TRIES));
    return Math.max(0, wait - Math.abs(this.game.now - time));
  }

  /** Counts a try before its hash is known, or a thousand tries sent at once would all pass as the first. */
  private countTry(guesser: string): void {
    if (this.waitFor(guesser)) refuse('operating_too_fast');
    remember(this.tries, guesser, { count: (this.tries.get(guesser)?.count ?? 0) + 1, time: this.game.now });
  }

  /** Counts an account that is about to be made. */
  private countNew(from: string): void {
    const budget = this.newcomers.get(from) ?? new Budget(NEW_ACCOUNTS.most, NEW_ACCOUNTS.perSecond);
    if (budget.waitFor(1, this.game.now)) refuse('too_many_new_accounts');
    budget.spend(1);
    remember(this.newcomers, from, budget);
  }

  private letIn({ name, password: typed, session, registers, from }: Caller, password?: Password): Login | string {
    let answer!: Login;
    const error = this.game.step(() => {
      // Look again: somebody may have taken the name while the hash was computed.
      const account = registers ? undefined : findAccount(this.game, name);
      const isVisitor = !!account && !password && this.isVisited(account, session);
      if (!account) createAccount(this.game, name, password);
      // The first password that its player gives to an open account is its own from now on.
      else if (password && !equal(password.hash, (account.password ??= password).hash)) refuse('common_game_token');
      answer = login(this.game, name, isVisitor);
      if (isVisitor && typed) answer.staysOpen = true;
      if (password) this.tries.delete(guesserOf(from, answer.aUUID));
    }, 'A login');
    return error ?? answer;
  }
}

/** Sets an entry as the latest, and forgets the oldest when there are too many. */
function remember<T>(all: Map<string, T>, key: string, value: T): void {
  all.delete(key);
  all.set(key, value);
  if (all.size > MOST_REMEMBERED) all.delete(all.keys().next().value!);
}

const partsOf = (session: string) => session.split(' ') as [time: string, token: string];
const guesserOf = (from: string, player: number | string): string => `${from} ${player}`;
