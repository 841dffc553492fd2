// One player as the modules see him.
import { modules, type Player, type Push, refuse, type Save } from './frame';
import type { Game } from './game';
import type { Session } from './session';

/** What the game itself knows of a player; everything else belongs to the modules. */
export interface Base {
  account: string;
  /** For a ready-made account: how far it is, and the modules that have filled it. */
  ready?: 'mid' | 'full';
  filled?: string[];
}

export class Role implements Player {
  /** His connection while he is online. */
  session?: Session;
  /** The day on which he was last brought up to date. */
  day = 0;
  /** Stands for one run of his client: another one when he enters the game anew. */
  visit: object = {};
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
  get online(): boolean {
    return !!this.session?.entered;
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

  did(kind: number, count = 1, value = 0): void {
    for (const module of modules.values()) module.deed?.(this, kind, count, value);
  }

  private part(name: string): object {
    const { fresh } = modules.get(name) ?? {};
    if (!fresh) throw new Error(`Module ${name} saves nothing`);
    return this.game.store.get(`player/${this.id}/${name}`, () => fresh(this));
  }

  private send(module: string, reply: string, values: unknown[]): void {
    if (values.some(value => !value)) throw new Error(`${module}.${reply}: the client drops a message whose value is empty; send {} for "nothing"`);
    if (this.session) this.game.say(this.session, [...this.game.protocol.reply(module, reply), ...values]);
  }
}

const byName = (get: (name: string) => unknown): object => new Proxy({}, { get: (_, name) => (typeof name === 'string' ? get(name) : undefined) });
