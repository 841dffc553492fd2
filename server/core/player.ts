// One player as the modules see him.
import { addMissing, type Channel, modules, type Player, type Push, refuse, type Save } from '../frame';
import { renewRuns } from '../shared/eventruns';
import { publisherSign } from './accounts';
import type { Game } from './game';
import type { Session } from './session';

/** What the game itself knows of a player; everything else belongs to the modules. */
export interface Base {
  /** The account's name; on a publisher's channel, the publisher's user. */
  account: string;
  channel?: number;
  /** Random; accounts of earlier versions have none. See `newMark`. */
  mark?: string;
  /** Which ready-made account this is. */
  ready?: 'mid' | 'full';
  /** The modules that have filled the ready-made account. */
  filled?: string[];
  seen?: number;
  /** The language of his last login. */
  language?: Player['language'];
}

const SEEN_EVERY = 60;

/** Implements Player on the store, and keeps his session while he is online. */
export class Role implements Player {
  /** His connection while he is online. */
  session?: Session;
  /** The date of his last midnight, as 20240131. */
  day = 0;
  /** The parts of his save that an earlier version may have written and that are not migrated yet. */
  private readonly old = new Set<string>();
  /** The store's keys of his parts, cached because building a key takes longer than the lookup. */
  private readonly keys: Record<string, string> = {};
  readonly my: Save;
  readonly push: Push;

  constructor(
    readonly id: number,
    private readonly game: Game,
  ) {
    this.my = byName(module => this.part(module)) as Save;
    this.push = byName(module =>
      byName(
        reply =>
          (...values: unknown[]) =>
            this.send(module, reply, values),
      ),
    ) as Push;
  }

  get base(): Base {
    return this.game.store.get(`player/${this.id}`, () => refuse('player_login_not_found'));
  }
  get fight(): Player['fight'] {
    return this.game.store.get(`fights/${this.id}`, () => ({}));
  }
  get online(): boolean {
    return !!this.session?.entered;
  }
  get seen(): number {
    return this.online ? this.now : Math.min(this.now, this.base.seen ?? this.my.Player.createTime);
  }
  get isReadyMade(): boolean {
    return !!this.base.ready;
  }
  get language(): Player['language'] {
    return this.base.language ?? 0;
  }
  get channel(): Channel | undefined {
    const id = this.base.channel;
    return id ? { id, signOrder: (orderID, fen) => publisherSign(this.game, 'order', orderID, fen) } : undefined;
  }
  get now() {
    return this.game.now;
  }
  get world() {
    return this.game.world;
  }
  random = () => this.game.random();
  player = (id: number) => this.game.player(id);
  everyone = () => this.game.everyone();
  rehearse = (run: () => void) => this.game.rehearse(run);
  remembered = <T>(name: string, work: () => T) => this.game.store.remembered(`${this.id}/${name}`, work);

  did(kind: number, count = 1, value = 0): void {
    for (const module of modules.values()) module.deed?.(this, kind, count, value);
  }

  /** Saves the time at which he was last online, but not at every call: an idle player shouldn't keep the disk busy. */
  noteSeen(): void {
    if (Math.abs(this.now - (this.base.seen ?? 0)) >= SEEN_EVERY)
      this.game.step(() => Object.assign(this.base, { seen: this.now }), `The visit of player ${this.id}`);
  }

  /** Adds what his save lacks by now. Call it once after a start, before the modules' `renew`, which may count deeds for his events. */
  renew(): void {
    for (const [name, { fresh }] of modules) if (fresh && this.game.store.has(`player/${this.id}/${name}`)) this.old.add(name);
    for (const name of this.old) this.game.step(() => this.part(name), `${name}.fresh of player ${this.id}`);
    this.game.step(() => renewRuns(this), `The events of player ${this.id}`);
  }

  /** Gives a ready-made account what modules have in store for it, each once. */
  fill(): void {
    const { ready, filled } = this.base;
    for (const { name, ready: fillers } of this.game.modules) {
      const fill = ready && fillers?.[ready];
      if (!fill || filled?.includes(name)) continue;
      this.game.step(() => {
        fill(this);
        this.base.filled = [...(this.base.filled ?? []), name];
      }, `${name}.ready of player ${this.id}`);
    }
  }

  private part(name: string): object {
    const { fresh } = modules.get(name) ?? {};
    if (!fresh) throw new Error(`Module ${name} saves nothing`);
    const part = this.game.store.get((this.keys[name] ??= `player/${this.id}/${name}`), () => fresh(this));
    // `fresh` of one part may read another part, which is then migrated first
    if (this.old.delete(name)) addMissing(part, fresh(this));
    return part;
  }

  private send(module: string, reply: string, values: unknown[]): void {
    if (values.some(value => !value)) throw new Error(`${module}.${reply}: the client drops a message whose value is empty; send {} for "nothing"`);
    if (this.session) this.game.say(this.session, [...this.game.protocol.reply(module, reply), ...values]);
  }
}

const byName = (get: (name: string) => unknown): object => new Proxy({}, { get: (_, name) => (typeof name === 'string' ? get(name) : undefined) });
