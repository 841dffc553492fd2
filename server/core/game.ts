// The running game: players, the world that they share, and the steps in which they change. Knows no network and no clock of its own.
import { HOUR } from '../../src/rules/time';
import { addMissing, modules, type Realm, Refusal, refuse, type ServerModule, type World } from '../frame';
import { newMark, openAccounts } from './accounts';
import { Chat, ChatLine } from './chat';
import { Days } from './days';
import { Doorman, type Hasher } from './doorman';
import { type Base, Role } from './player';
import type { ProtocolBook } from './protocol';
import { Reports } from './reports';
import { Session } from './session';
import type { Store } from './store';

const languageOf = (url: string) => (/[?&]lan=en\b/.test(url) ? 1 : /[?&]lan=zhtw\b/.test(url) ? 2 : 0);

/** The client's end of a connection. */
export interface Peer {
  send(text: string): void;
  close(): void;
}

/** The server's end of a connection. */
export interface Line {
  receive(text: string): void;
  closed(): void;
}

export interface Clock {
  /** Milliseconds since 1970. */
  now(): number;
  /** A random number from 0 up to, not including, 1. */
  random(): number;
  /** Hears at the start when the game was last saved. */
  goOnFrom?(time: number): void;
}

/** Seconds between two pulses of the modules. */
const PULSE = 5;

/** Runs the modules in steps, each of which is saved whole or undone, and drives their pulses. */
export class Game implements Realm {
  /** All modules, in the order in which their hooks run. */
  readonly modules: readonly ServerModule[] = [...modules.values()].sort((a, b) => (a.order ?? 0) - (b.order ?? 0) || (a.name < b.name ? -1 : 1));
  readonly world = new Proxy({} as World, { get: (_, name: string) => this.store.get(`world/${name}`, () => modules.get(name)?.world?.() ?? {}) });
  private readonly roles = new Map<number, Role>();
  readonly chat = new Chat(this);
  readonly reports = new Reports(this);
  private readonly days = new Days(this);
  readonly doorman: Doorman;
  private lastPulse = 0;
  /** When the save is copied without a midnight: once, in an hour. By then a new game has much to lose. */
  private copyAt: number;
  private isAnnouncing = false;
  private news: [Session, unknown[]][] = [];
  private answers: [Session, unknown[]][] = [];

  constructor(
    readonly store: Store,
    readonly protocol: ProtocolBook,
    private readonly clock: Clock,
    hasher: Hasher,
  ) {
    this.doorman = new Doorman(this, hasher);
    this.copyAt = this.now + HOUR;
    for (const key of store.keys()) if (/^player\/\d+$/.test(key)) this.addRole(Number(key.slice(7)));
    // A disk that takes nothing ends the start.
    store.inOneWrite(() => {
      for (const { name, world } of this.modules)
        if (world && store.has(`world/${name}`)) this.step(() => addMissing(this.world[name as keyof World], world()), `${name}.world`);
      for (const role of this.roles.values()) role.renew();
      for (const role of this.roles.values()) this.runHooks('renew', role);
      this.step(() => openAccounts(this), 'The first accounts');
      for (const role of this.roles.values()) if (role.base.ready) this.wake(role);
    });
  }

  get now(): number {
    return Math.floor(this.clock.now() / 1000);
  }
  random = () => this.clock.random();
  player = (id: number): Role => this.roles.get(id) ?? refuse('player_login_not_found');
  has = (id: number): boolean => this.store.has(`player/${id}`);
  everyone = () => [...this.roles.values()].filter(role => role.my.Player.roleName);

  /** Accepts a connection: to the chat if the URL's path is /chat, else to the game. */
  connect(url: string, peer: Peer): Line {
    return /^(\w+:\/\/[^/]+)?\/chat/.test(url) ? new ChatLine(this, peer) : new Session(this, peer, languageOf(url));
  }

  newPlayer(base: Base): Role {
    let id = 100_001;
    // look for a free id: the number of roles won't do, since it also counts one whose first step failed
    while (this.has(id)) id++;
    this.store.get(`player/${id}`, () => ({ ...base, mark: newMark() }));
    return this.addRole(id);
  }

  private addRole(id: number): Role {
    const role = new Role(id, this);
    this.roles.set(id, role);
    return role;
  }

  /** Runs one action as a transaction: its changes are saved and then sent, or all undone. Returns the error code of a failure. `what` names it in the log. */
  step(run: () => void, what: string | (() => string) = 'A step'): string | undefined {
    this.news = [];
    this.answers = [];
    try {
      run();
      const changes = this.store.changes();
      this.announce(changes);
      this.store.commit(changes);
    } catch (error) {
      this.store.rollback();
      if (error instanceof Refusal) return error.message;
      console.error('%s:', typeof what === 'string' ? what : what(), error);
      return 'common_game_interval';
    }
    // The client redraws on the answer, so what changed goes first.
    for (const [session, message] of [...this.news, ...this.answers]) session.send(message);
    return undefined;
  }

  /** Runs a hook of all modules for a player. Each is a step of its own, so that a fault in one doesn't stop the others. */
  runHooks(hook: 'renew' | 'clockSet' | 'login' | 'pulse', role: Role): void {
    for (const module of this.modules) {
      const run = module[hook];
      if (run) this.step(() => run(role), `${module.name}.${hook} of player ${role.id}`);
    }
  }

  /** Inside a step: runs `run` as a dry run, then undoes all that the step has done so far. */
  rehearse(run: () => void): void {
    try {
      run();
    } finally {
      this.store.rollback();
      this.answers = [];
    }
  }

  /** Queues a message until its step is saved. */
  say(session: Session, message: unknown[]): void {
    (this.isAnnouncing ? this.news : this.answers).push([session, message]);
  }

  /** What the step answers this client so far. */
  saidTo = (session: Session): unknown[][] => this.answers.filter(([to]) => to === session).map(([, message]) => message);

  /** Lets the modules tell the players who are online what changed in their part. */
  private announce(changes: Map<string, object>): void {
    this.isAnnouncing = true;
    try {
      for (const [key, patch] of changes) {
        const [kind, id, name] = key.split('/');
        const role = kind === 'player' ? this.roles.get(Number(id)) : undefined;
        const changed = modules.get(name)?.changed;
        if (!changed || !role?.online) continue;
        const whole = role.my[name as keyof typeof role.my] as Record<string, unknown>;
        changed(role, Object.fromEntries(Object.keys(patch).map(field => [field, whole[field]])), patch);
      }
    } finally {
      this.isAnnouncing = false;
    }
  }

  /** Runs the pulses and midnights that are due. Call it at least once a second. */
  tick(): void {
    const isPutBack = this.now < this.lastPulse;
    // everybody's day begins anew, which puts right what lies in the future
    if (isPutBack) for (const role of this.roles.values()) role.day = 0;
    const isPulse = isPutBack || this.now - this.lastPulse >= PULSE;
    if (isPulse) this.lastPulse = this.now;
    this.inOneWrite(() => {
      this.days.begin();
      if (this.now >= this.copyAt) this.backUp();
      for (const role of this.roles.values()) {
        if (!role.online) continue;
        this.wake(role);
        role.noteSeen();
        if (isPulse) this.runHooks('pulse', role);
      }
    });
  }

  /** Saves the steps of `run` in one write: a midnight has thousands, too many to wait for the disk after each. The next request reports a failing disk. */
  private inOneWrite(run: () => void): void {
    try {
      this.store.inOneWrite(run);
    } catch (error) {
      console.error(error);
    }
  }

  /** Copies the save. */
  backUp(): void {
    this.copyAt = Number.POSITIVE_INFINITY;
    this.store.backUp();
  }

  /** Begins the player's day if he has not been here today. */
  wake(role: Role): void {
    if (role.day !== this.days.today) this.inOneWrite(() => this.days.beginFor(role));
  }
}
