// The running game: players, the world that they share, and the steps in which they change. Knows no network and no clock of its own.
import { DAY, HOUR } from '../../src/rules/time';
import { modules, type Realm, Refusal, refuse, type ServerModule, type World } from '../frame';
import { newMark, openAccounts } from './accounts';
import { Chat, ChatLine } from './chat';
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
/** How many past dates are remembered, so that none gets a second midnight. */
const DATES_KEPT = 60;
/** Half a year. A clock that leaps further is wrong, and must not pay for years at once. */
const MOST_NIGHTS = 183;

/** Dates that have begun, as 20240131, in the order in which they did. */
interface Begun {
  dates: number[];
}
const daysTo = (date: number) => Date.UTC(Math.floor(date / 10000), (Math.floor(date / 100) % 100) - 1, date % 100) / (1000 * DAY);

/** The nights between a date and the last one before it. It ignores later ones: there the clock was ahead. */
function nightsUntil(date: number, { dates }: Begun): number {
  const before = dates.filter(other => other < date);
  return before.length ? Math.min(daysTo(date) - daysTo(Math.max(...before)), MOST_NIGHTS) : 1;
}

/** Runs the modules in steps, each of which is saved whole or undone, and drives their pulses and midnights. */
export class Game implements Realm {
  /** All modules, in the order in which their hooks run. */
  readonly modules: readonly ServerModule[] = [...modules.values()].sort((a, b) => (a.order ?? 0) - (b.order ?? 0) || (a.name < b.name ? -1 : 1));
  readonly world = new Proxy({} as World, { get: (_, name: string) => this.store.get(`world/${name}`, () => modules.get(name)?.world?.() ?? {}) });
  private readonly roles = new Map<number, Role>();
  readonly chat = new Chat(this);
  readonly reports = new Reports(this);
  readonly doorman: Doorman;
  private today = 0;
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
      for (const role of this.roles.values()) {
        this.step(() => role.renew());
        for (const { renew } of this.modules) if (renew) this.step(() => renew(role));
      }
      this.step(() => openAccounts(this));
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

  /** Runs one action as a transaction: its changes are saved and then sent, or all undone. Returns the error code of a failure. */
  step(run: () => void): string | undefined {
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
      console.error(error);
      return 'common_game_interval';
    }
    // The client redraws on the answer, so what changed goes first.
    for (const [session, message] of [...this.news, ...this.answers]) session.send(message);
    return undefined;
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
      this.newDay();
      if (this.now >= this.copyAt) this.backUp();
      for (const role of this.roles.values()) {
        if (!role.online) continue;
        this.wake(role);
        role.noteSeen();
        if (isPulse) for (const { pulse } of this.modules) if (pulse) this.step(() => pulse(role));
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

  private newDay(): void {
    const day = this.day();
    if (this.today === day) return;
    // a start has made its copy already
    if (this.today) this.backUp();
    this.today = day;
    // before the world's midnight, which ends seasons and so takes the places that are paid
    this.payNights(this.everyone(), day);
    this.beginDay('world', day, ({ worldMidnight }) => worldMidnight && (() => worldMidnight(this)));
  }

  /** Pays players for the nights since the last one that they were paid for: all in one step, or each in his own if somebody's fails. */
  private payNights(roles: readonly Role[], day: number): void {
    const error = this.step(() => {
      for (const role of roles) {
        const paid = this.store.get(`paid/${role.id}`, () => ({ until: this.lastVisit(role, day) }));
        const nights = Math.min(daysTo(day) - paid.until, MOST_NIGHTS);
        // a clock that was ahead has paid the next ones already
        if (nights < 1) continue;
        paid.until += nights;
        for (const { payNights } of this.modules) payNights?.(role, nights);
      }
    });
    if (error && roles.length > 1) for (const role of roles) this.payNights([role], day);
  }

  /** The day of a player's last midnight, when earlier versions paid him. */
  private lastVisit({ id }: Role, day: number): number {
    const begun = this.store.get<Begun>(`dates/player/${id}/`, () => ({ dates: [] }));
    return daysTo(day) - (begun.dates.includes(day) ? 0 : nightsUntil(day, begun));
  }

  private backUp(): void {
    this.copyAt = Number.POSITIVE_INFINITY;
    this.store.backUp();
  }

  /** Begins the player's day if he has not been here today, and fills a ready-made account. */
  wake(role: Role): void {
    const day = this.day();
    if (role.day !== day) this.inOneWrite(() => this.beginDayOf(role, day));
  }

  private beginDayOf(role: Role, day: number): void {
    this.newDay();
    role.day = day;
    for (const { clockSet } of this.modules) if (clockSet) this.step(() => clockSet(role));
    const { ready, filled } = role.base;
    for (const { name, ready: fillers } of this.modules) {
      const fill = ready && fillers?.[ready];
      if (fill && !filled?.includes(name)) {
        this.step(() => {
          fill(role);
          role.base.filled = [...(role.base.filled ?? []), name];
        });
      }
    }
    this.beginDay(`player/${role.id}/`, day, ({ midnight }) => midnight && (nights => midnight(role, nights)));
  }

  /** Runs each module's midnight unless this date has had it. Each is a step of its own, so that a fault in one doesn't stop the others. */
  private beginDay(key: string, day: number, midnightOf: (module: ServerModule) => ((nights: number) => void) | undefined): void {
    const nights = this.nightsSince(key, day);
    for (const module of this.modules) {
      const midnight = midnightOf(module);
      if (!midnight) continue;
      this.step(() => {
        const days = this.store.get<Record<string, number>>(key, () => ({}));
        if (days[module.name] === day || (!nights && days[module.name])) return;
        days[module.name] = day;
        midnight(nights || 1);
      });
    }
  }

  /**
   * The nights since the last date that has begun. 0: this one has begun before and another one after it, so that setting the clock back and forth pays nothing
   * twice. Dates are remembered, not compared: a clock that was a year ahead and is put right must not block a year of midnights.
   */
  private nightsSince(key: string, day: number): number {
    let nights = 0;
    this.step(() => {
      const begun = this.store.get<Begun>(`dates/${key}`, () => ({ dates: [] }));
      if (!begun.dates.includes(day)) begun.dates = [...begun.dates, day].slice(-DATES_KEPT);
      if (begun.dates.at(-1) === day) nights = nightsUntil(day, begun);
    });
    return nights;
  }

  /** The local calendar day, as 20240131. */
  private day(): number {
    const date = new Date(this.clock.now());
    return date.getFullYear() * 10000 + (date.getMonth() + 1) * 100 + date.getDate();
  }
}
