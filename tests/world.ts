// A server, the players on it and the network between them, in one process and on one clock that only steps move.
import { Publisher } from '../server/channels/publisher';
import type { Game, Line } from '../server/core/game';
import { openGame } from '../server/core/open';
import { modules } from '../server/frame';
import { Roads } from '../server/roads';
import type { Platform } from '../src/engine';
import { seeded } from '../src/rules/chance';
import type { Player } from './player';
import { type Documents, diskWith, documentsOf, fillAccounts, openFilled } from './support/snapshots';

const FRAME = 1 / 30;
const MORNING = new Date(2026, 0, 5, 10).getTime();

/** A snapshot of the server's time and documents, from which a world can go on. */
export interface Moment {
  time: number;
  documents: Documents;
}

/** Runs the server and all clients frame by frame, and carries their messages. */
export class World {
  /** Seconds per frame. Long frames make a long game cheap. */
  frame = FRAME;
  readonly players = new Set<Player>();
  /** The real time after which whoever still waits here waits in vain. */
  deadline = Number.POSITIVE_INFINITY;
  /** What went wrong since somebody last asked, in the clients and on the server. */
  readonly faults: unknown[] = [];
  /** What the network delivers at the next frame. */
  private mail: (() => void)[] = [];

  private constructor(
    readonly game: Game,
    private readonly clock: { time: number },
    readonly roads = new Roads(game, new Publisher(game)),
  ) {}
  static async open({ seed = 1, time = MORNING, documents }: Partial<Moment> & { seed?: number } = {}): Promise<World> {
    const newClock = () => ({
      time,
      now() {
        return this.time;
      },
      random: seeded(seed),
    });
    const clock = newClock();
    const game = documents ? openGame({ clock, disk: diskWith(documents) }) : openFilled(clock, await fillAccounts(`${seed} ${time}`, newClock));
    return new World(await game, clock);
  }
  get moment(): Moment {
    return { time: this.now, documents: documentsOf(this.game) };
  }
  get now() {
    return this.clock.time;
  }
  check() {
    if (this.faults.length) throw this.faults.splice(0)[0];
  }
  /** Moves the clock on without running any client. */
  sleep(seconds: number) {
    this.clock.time += seconds * 1000;
    this.game.tick();
  }

  deliver = (letter: () => void) => void this.mail.push(letter);

  /** Runs `run` after `ms` milliseconds of game time, at the next frame at the earliest. */
  later = (run: () => void, ms = 0, due = this.now + ms): void => this.deliver(() => (this.now >= due ? run() : this.later(run, 0, due)));

  step(seconds = this.frame) {
    const second = Math.floor(this.now / 1000);
    this.clock.time += seconds * 1000;
    for (const letter of this.mail.splice(0)) letter();
    if (Math.floor(this.now / 1000) !== second) this.game.tick();
    for (const player of this.players) player.client.engine.step(seconds);
  }
  run(seconds: number) {
    if (Date.now() > this.deadline) throw new Error('the test waits for something that never comes');
    for (let frames = Math.round(seconds / this.frame) || Math.sign(seconds); frames > 0; frames--) this.step();
  }
}

/** closed: the connection breaks. silent: nothing comes through any more, and nobody says so. garbage: something else answers. */
export type Trouble = 'closed' | 'silent' | 'garbage';

/** One socket of a client, and what may happen to it. */
export class Wire {
  private line?: Line;
  private isSilent = false;
  private trouble?: Trouble;
  /** Messages that still come through before the trouble. */
  private left = 0;
  readonly socket: ReturnType<Platform['socket']> & { readyState: number };

  /** lag: the milliseconds that it takes to open. held: those for which the line holds back whatever is sent now. */
  constructor(world: World, url: string, lag = 0, held = () => 0) {
    const carry = (letter: () => void) => world.later(letter, held());
    this.socket = {
      readyState: 0,
      onopen: null,
      onmessage: null,
      onclose: null,
      onerror: null,
      send: text => {
        expectAnswer(world, text);
        carry(() => this.isSilent || this.line?.receive(text));
      },
      close: () => this.close(),
    };
    world.later(
      () => {
        if (this.socket.readyState) return;
        this.line = world.game.connect(url, { send: text => carry(() => this.receive(text)), close: () => carry(() => this.close()) });
        this.socket.readyState = 1;
        this.socket.onopen?.();
      },
      Math.max(lag, held()),
    );
  }
  receive(text: string) {
    if (this.trouble && this.left-- <= 0) this.fail(this.trouble);
    else if (!this.isSilent && this.socket.readyState === 1) this.socket.onmessage?.({ data: text });
  }
  break(how: Trouble, after: number) {
    this.trouble = how;
    this.left = after;
    if (!after) this.fail(how);
  }
  private fail(how: Trouble) {
    if (how === 'closed') this.close();
    else if (how === 'silent') this.isSilent = true;
    else if (this.socket.readyState === 1) this.socket.onmessage?.({ data: '<html><title>502 Bad Gateway</title></html>' });
  }
  /** The server can't be reached. */
  refuse() {
    this.socket.onerror?.();
    this.close();
  }
  close() {
    if (this.socket.readyState === 3) return;
    this.socket.readyState = 3;
    this.line?.closed();
    this.socket.onclose?.({ code: 1006, reason: '' });
  }
}

const REQUEST = 3;
/** Reports a request that no server module handles: it would leave the player waiting. */
function expectAnswer({ game, faults }: World, text: string) {
  const { MSG_TYPE, MSG_DATA } = JSON.parse(text);
  if (MSG_TYPE !== REQUEST) return;
  const { module, name } = game.protocol.request(MSG_DATA);
  if (!modules.get(module)?.requests?.[name] && name !== 'enterGame') faults.push(new Error(`the server doesn't answer ${module}.${name}`));
}
