// Plays the game in tests: the real client without a screen against the real server, in one process and on one clock.
//   const ann = await play('mid');  ann.open('TEAM');  ann.tap('btn_battle');  ann.seconds(30);  expect(ann.text('label_level')).toBe('5');
// Players of one test meet on the same server. Names are those of the nodes; 'list/btn_ok' means the one inside the list.
import { readFileSync } from 'node:fs';
import vm from 'node:vm';
import { onTestFinished, vi } from 'vitest';
import { modules } from '../server/frame';
import type { Game, Line } from '../server/game';
import { loginRoad } from '../server/loginroad';
import { openGame } from '../server/open';
import type { Platform } from '../src/engine';
import { seeded } from '../src/engine/headless';
import { BUNDLES } from '../tools/build/places';
import { bundleModule } from '../tools/build/sources';
import { device } from '../tools/device';
import type { startClient } from './client';

const FRAME = 1 / 30;
const HOST = 'http://localhost:8080';
const MORNING = new Date(2026, 0, 5, 10).getTime();
const DAY = 24 * 3600;

/** A server and the players on it. */
class World {
  readonly players = new Set<Player>();
  /** What went wrong since somebody last asked, in the clients and on the server. */
  readonly faults: unknown[] = [];
  /** What the network delivers at the next frame. */
  private mail: (() => void)[] = [];

  private constructor(
    readonly game: Game,
    private readonly clock: { time: number },
  ) {}
  static async open(): Promise<World> {
    const clock = { time: MORNING, now: () => clock.time, random: seeded(1) };
    return new World(await openGame({ clock }), clock);
  }
  get now() {
    return this.clock.time;
  }
  check() {
    if (this.faults.length) throw this.faults.splice(0)[0];
  }
  /** Nobody plays meanwhile. */
  sleep(seconds: number) {
    this.clock.time += seconds * 1000;
    this.game.tick();
  }

  deliver = (letter: () => void) => void this.mail.push(letter);

  step(seconds = FRAME) {
    const second = Math.floor(this.now / 1000);
    this.clock.time += seconds * 1000;
    for (const letter of this.mail.splice(0)) letter();
    if (Math.floor(this.now / 1000) !== second) this.game.tick();
    for (const player of this.players) player.client.engine.step(seconds);
  }
  run(seconds: number) {
    for (let frames = Math.round(seconds / FRAME); frames > 0; frames--) this.step();
  }
}

/** closed: the connection breaks. silent: nothing comes through any more, and nobody says so. garbage: something else answers. */
export type Trouble = 'closed' | 'silent' | 'garbage';

/** An answer of the login server. */
interface Reply {
  code: string;
  data: Record<string, unknown>;
}

/** One socket of a client, and what may happen to it. */
class Wire {
  private line?: Line;
  private isSilent = false;
  private trouble?: Trouble;
  /** Messages that still come through before the trouble. */
  private left = 0;
  readonly socket: ReturnType<Platform['socket']> & { readyState: number };

  constructor(world: World, url: string) {
    this.socket = {
      readyState: 0,
      onopen: null,
      onmessage: null,
      onclose: null,
      onerror: null,
      send: text => {
        expectAnswer(world, text);
        world.deliver(() => this.isSilent || this.line?.receive(text));
      },
      close: () => this.close(),
    };
    world.deliver(() => {
      if (this.socket.readyState) return;
      this.line = world.game.connect(url, { send: text => world.deliver(() => this.receive(text)), close: () => world.deliver(() => this.close()) });
      this.socket.readyState = 1;
      this.socket.onopen?.();
    });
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
  close() {
    if (this.socket.readyState === 3) return;
    this.socket.readyState = 3;
    this.line?.closed();
    this.socket.onclose?.({ code: 1006, reason: '' });
  }
}

const REQUEST = 3;
/** A request that no server module knows would leave the player waiting. */
function expectAnswer({ game, faults }: World, text: string) {
  const { MSG_TYPE, MSG_DATA } = JSON.parse(text);
  if (MSG_TYPE !== REQUEST) return;
  const { module, name } = game.protocol.request(MSG_DATA);
  if (!modules.get(module)?.requests?.[name] && name !== 'enterGame') faults.push(new Error(`the server doesn't answer ${module}.${name}`));
}

const GLOBALS = {
  // what the client notes down would hide what a test says
  console: { log() {}, info() {}, warn: console.warn, error: (...words: unknown[]) => console.error(...words) },
  URL,
  URLSearchParams,
  TextDecoder,
  TextEncoder,
  AbortController,
  Blob,
  performance,
  structuredClone,
  queueMicrotask,
  setTimeout,
  clearTimeout,
  setInterval,
  clearInterval,
};
let script: Promise<vm.Script> | undefined;
const loadScript = async () => {
  const problems: string[] = [];
  const file = await bundleModule('tests/client.ts', problems, 'script');
  for (const problem of problems) console.error(problem);
  return new vm.Script(readFileSync(file, 'utf8'), { filename: file });
};

export class Player {
  client!: ReturnType<typeof startClient>;
  private wires: Wire[] = [];
  private trap?: (wire: Wire) => void;
  /** Files of the game that don't arrive. */
  lost?: RegExp;
  private readonly answers = new Map<string, (reply: Reply) => object | null>();
  /** Errors that a test brings about itself. */
  expected?: RegExp;
  private readonly storage = new Map<string, string>();

  constructor(
    private readonly world: World,
    private readonly script: vm.Script,
    private readonly language: string,
    account: string,
  ) {
    // A device that knows an account logs in by itself.
    if (account) this.storage.set('nowid', account);
    this.restart();
  }

  /** Closes the game and starts it again; the device remembers what was stored. */
  restart() {
    for (const wire of this.wires.splice(0)) wire.close();
    const { world, storage } = this;
    const context = vm.createContext({ ...GLOBALS, exports: {} });
    this.script.runInContext(context);
    this.client = (context.exports as { startClient: typeof startClient }).startClient(
      device(BUNDLES, {
        read: path => (this.lost?.test(path) ? null : files.read(path)),
        now: world.now,
        language: this.language,
        random: seeded(world.players.size + 1),
        storage: { get: key => storage.get(key) ?? null, set: (key, value) => void storage.set(key, value), remove: key => void storage.delete(key) },
        get: (url, done) => {
          const { href, pathname } = new URL(url, HOST);
          const answer = loginRoad(world.game, href);
          const change = this.answers.get(pathname);
          const changed = change?.(JSON.parse(answer?.text ?? '{}'));
          if (change && !changed) world.deliver(() => done(0, ''));
          else world.deliver(() => done(answer?.status ?? 404, changed ? JSON.stringify(changed) : (answer?.text ?? '')));
        },
        socket: url => {
          const wire = new Wire(world, url);
          this.wires.push(wire);
          this.trap?.(wire);
          this.trap = undefined;
          return wire.socket;
        },
        restart: () => world.deliver(() => this.restart()),
        report: error => this.report(error),
      }),
    );
    world.players.add(this);
  }

  /** An error stops the test: a missing picture or sound, too. */
  private report(error: unknown) {
    if (!this.expected?.test(String((error as Error)?.message ?? error))) this.world.faults.push(error);
  }

  // ---- what a player does ----

  /** Opens a screen by its system name, or a pop-up by its layout. */
  open(screen: string, params?: object) {
    this.client.hands.open(screen, params);
    this.seconds(1);
  }
  /** Touches the middle of what has this name. Fails when something lies above it, and says what. */
  tap(name: string) {
    const { x, y } = this.client.hands.spot(name);
    this.touch(x, y);
  }
  /** Touches a place of the screen, seen from its middle, upwards. */
  touch(x: number, y: number) {
    this.client.engine.finger.down(x, y);
    this.world.step();
    this.client.engine.finger.up(x, y);
    this.seconds(0.5);
  }
  /** Pulls a thing so far, to the right and upwards, within a fifth of a second. */
  drag(name: string, dx: number, dy: number) {
    const { x, y } = this.client.hands.spot(name);
    this.client.engine.finger.down(x, y);
    for (let part = 1; part <= 6; part++) {
      this.world.step();
      this.client.engine.finger.move(x + (dx * part) / 6, y + (dy * part) / 6);
    }
    this.client.engine.finger.up(x + dx, y + dy);
    this.seconds(0.5);
  }
  type(name: string, text: string) {
    this.client.hands.type(name, text);
  }
  /** Time passes for everybody. */
  seconds(count: number) {
    this.world.run(count);
    this.world.check();
  }
  /** The game is closed, days go by, and the player comes back. */
  days(count: number) {
    for (const wire of this.wires.splice(0)) wire.close();
    this.world.players.delete(this);
    for (let day = 0; day < count; day++) this.world.sleep(DAY);
    this.restart();
    this.enter();
  }

  /** The player as the server knows him, once he has a name. */
  get role() {
    const account = this.storage.get('nowid');
    return this.world.game.everyone().find(role => role.base.account === account)!;
  }

  // ---- what he sees ----

  text = (name: string) => this.client.hands.text(name);
  texts = (name: string) => [...this.client.hands.texts(name)];
  sees = (name: string) => this.client.hands.sees(name);
  /** Everything that the device keeps. */
  stored = () => [...this.storage].flat().join(' ');
  /** Waits until something is there, ten seconds at most. */
  see(name: string) {
    for (let tries = 0; tries < 100 && !this.sees(name); tries++) this.seconds(0.1);
    this.client.hands.text(name);
  }

  // ---- what may happen to the connection ----

  /** The connection fails. The next one works again. */
  break(how: Trouble) {
    for (const wire of [...this.wires]) wire.break(how, 0);
  }
  /** The next connection fails as soon as so many messages have come. */
  breakNext(how: Trouble, after: number) {
    this.trap = wire => wire.break(how, after);
  }
  /** From now on the login server's answer on this road is another one; null: it can't be reached there. */
  answer(path: string, change: (reply: Reply) => object | null) {
    this.answers.set(path, change);
  }
  /** The server seems to say this. */
  hear(text: string) {
    for (const wire of this.wires) wire.receive(text);
  }

  /** Logs in as a player does and waits for the main scene. */
  enter() {
    for (let tries = 0; tries < 300; tries++) {
      if (this.client.hands.enter()) return;
      this.seconds(0.1);
    }
    throw new Error(`${this.storage.get('nowid')} didn't get into the game; the screen says: ${this.client.hands.read().join(' | ')}`);
  }
}

const files = device(BUNDLES);
let current: Promise<World> | undefined;

/** Logs in to a ready-made account: new, mid or full; any other name makes a new player. */
export async function play(account = 'new', language = 'zh-CN'): Promise<Player> {
  const player = await arrive(language, account);
  player.enter();
  return player;
}

/** Opens the game and touches nothing yet. Without an account, on a device that has never seen it. */
export async function arrive(language = 'zh-CN', account = ''): Promise<Player> {
  current ??= openWorld();
  script ??= loadScript();
  return new Player(await current, await script, language, account);
}

async function openWorld(): Promise<World> {
  const world = await World.open();
  const console = vi
    .spyOn(globalThis.console, 'error')
    .mockImplementation((...words) => void world.faults.push(words.find(word => word instanceof Error) ?? new Error(words.join(' '))));
  onTestFinished(() => {
    current = undefined;
    console.mockRestore();
    world.check();
  });
  return world;
}
