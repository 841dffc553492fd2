// One player: a device with the whole client on it, without a screen, and what he does and sees there.
import { readFileSync } from 'node:fs';
import vm from 'node:vm';
import type { Bytes } from '../src/engine/appfiles';
import { HEADLESS_ADDRESS } from '../src/engine/headless';
import type { Get, Globals, Storage } from '../src/engine/platform';
import { seeded } from '../src/rules/chance';
import { buildTestClient } from '../tools/build/all';
import type { Files } from '../tools/build/manifest';
import { BUNDLES } from '../tools/build/places';
import { device } from '../tools/device';
import { keep } from '../tools/files';
import type { OpenHost } from '../tools/hosts';
import type { Host } from '../tools/hosts/host';
import { placesOf, storedPaths } from '../tools/hosts/phone';
import type { startClient } from './client';
import { SCRIPT, TestPhone } from './phone';
import { type Trouble, Wire, type World } from './world';

const DAY = 24 * 3600;
/** The most seconds that he looks at a thing before he taps it. */
const GLANCE = 1;

/** An answer of the login server. */
interface Reply {
  code: string;
  data: Record<string, unknown>;
}

/** A build for a publisher's channel. */
export interface Build {
  channel: number;
  /** The stand-in host, its user, and the query that the game was opened with. */
  host?: OpenHost;
  user?: string;
  launch?: string;
  /** What the device holds already. */
  stored?: Record<string, string>;
  /** The files that an app came with. Without them it has the built bundles and no manifest. */
  installed?: Files;
}

const GLOBALS = {
  // the client's own logging would drown the test's output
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
const files = device(BUNDLES);
/** Packs of data as texts, so that one decoding does for all logins of this process. A pack's name carries a hash of what is in it. */
const packs = new Map<string, string>();
function unpacked(path: string): string | Uint8Array | null {
  const file = packs.get(path) ?? files.read(path);
  if (!(file instanceof Uint8Array) || !/\.[\da-f]{8}\.json$/.test(path)) return file;
  const text = new TextDecoder().decode(file);
  packs.set(path, text);
  return text;
}
let script: Promise<vm.Script> | undefined;
const loadScript = async () => {
  // tests/built.ts has built it for all tests of a run
  const file = process.env.BUILT_CLIENT ?? (await buildTestClient()).file;
  for (const used of [file, `${file}.map`]) keep(used);
  return new vm.Script(readFileSync(file, 'utf8'), { filename: file });
};

/** One device with the client on it, and the methods by which a test plays on it. */
export class Player {
  client!: ReturnType<typeof startClient>;
  private wires: Wire[] = [];
  private trap?: (wire: Wire) => void;
  /** There is no line at all: no file, no answer, no new connection. See goOffline(). */
  isOffline = false;
  /** The address of the page, from the next start on. */
  address = HEADLESS_ADDRESS;
  /** Matches files of the game that fail to load. */
  lost?: RegExp;
  /** Matches addresses that never answer. */
  unanswered?: RegExp;
  private readonly answers = new Map<string, (reply: Reply) => object | null>();
  /** Matches errors that the test causes on purpose, which then don't fail it. */
  expected?: RegExp;
  private readonly storage = new Map<string, string>();
  /** Milliseconds that a socket takes to open. */
  lag = 0;
  /** When the phone is out of the tunnel. */
  private seesLight = 0;
  /** Every address that the device has asked for. */
  readonly asked: string[] = [];
  /** On a channel: the host, the calls that it has had, and what the player does when it asks him something. */
  host!: Host;
  readonly hostCalls: string[] = [];
  readonly phone: TestPhone;
  whenAsked = (yes: () => void) => this.world.later(yes);

  private constructor(
    readonly world: World,
    private readonly script: vm.Script,
    private readonly language: string,
    account: string,
    private readonly build?: Build,
  ) {
    const bundled = (path: string) => {
      const file = path.startsWith('bundles/') && path.slice('bundles/'.length);
      return (file && this.reaches(file) && (files.read(file) as Bytes)) || undefined;
    };
    this.phone = new TestPhone(world, path => (build?.installed ? build.installed.get(path) : bundled(path)));
    // A device that knows an account logs in by itself.
    if (account) this.storage.set('nowid', account);
    if (build) for (const [key, value] of Object.entries({ loginChannel: String(build.channel), ...build.stored })) this.storage.set(key, value);
    this.restart();
  }

  /** Opens the game and touches nothing yet. Without an account, on a device that has never seen it. */
  static async arrive(world: World, language = 'zh-CN', account = '', build?: Build): Promise<Player> {
    script ??= loadScript();
    return new Player(world, await script, language, account, build);
  }

  /** Closes the game and starts it again; the device remembers what was stored. */
  restart() {
    this.quit();
    const { world } = this;
    const globals = {};
    this.openHost(globals);
    // an ordinary global object: a contextified one makes every access to Math or Object slow
    const context = Object.assign(vm.createContext(vm.constants.DONT_CONTEXTIFY), GLOBALS, { exports: {} });
    this.installedScript().runInContext(context);
    this.client = (context.exports as { startClient: typeof startClient }).startClient(
      device(BUNDLES, {
        read: path => (this.reaches(path) ? unpacked(path) : null),
        now: world.now,
        language: this.language,
        address: this.address,
        random: seeded(world.players.size + 1),
        globals,
        storage: this.store,
        get: this.get,
        socket: url => {
          const wire = new Wire(world, url, this.lag, () => Math.max(0, this.seesLight - world.now));
          this.wires.push(wire);
          if (this.isOffline) world.deliver(() => wire.refuse());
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

  private readonly reaches = (path: string) => !this.isOffline && !this.lost?.test(path);

  /** The script that an app starts: the newest that it has installed. */
  private installedScript(): vm.Script {
    const code = this.phone.first(placesOf(SCRIPT, storedPaths(this.store)));
    return code ? new vm.Script(new TextDecoder().decode(code), { filename: SCRIPT }) : this.script;
  }

  /** Closes the game. Its sockets are muted first, or it would reconnect. */
  private quit() {
    for (const wire of this.wires.splice(0)) {
      wire.socket.onclose = null;
      wire.close();
    }
  }

  private readonly store: Storage = {
    get: key => this.storage.get(key) ?? null,
    set: (key, value) => void this.storage.set(key, value),
    remove: key => void this.storage.delete(key),
  };

  private readonly get: Get = (url, done) => {
    const { href, pathname, hash } = new URL(url, this.address);
    const answer = (status: number, text?: string) => {
      const change = this.answers.get(pathname);
      const changed = change?.(JSON.parse(text ?? '{}'));
      if (change && !changed) this.world.deliver(() => done(0, ''));
      else this.world.deliver(() => done(status, changed ? JSON.stringify(changed) : (text ?? '')));
    };
    this.asked.push(href);
    if (this.isOffline) return this.world.deliver(() => done(0, null));
    if (this.unanswered?.test(href)) return;
    // the part after a # is never sent
    const road = this.world.roads.to(href.slice(0, href.length - hash.length));
    if (road) road(text => answer(200, text));
    else answer(404);
  };

  private openHost(globals: Globals) {
    if (!this.build?.host) return;
    const { host, channel, user = 'ann', launch } = this.build;
    const ask = (_question: string, yes: () => void) => this.whenAsked(yes);
    const note = (line: string) => void this.hostCalls.push(line);
    const { phone } = this;
    phone.launch();
    this.host = host({ channel, phrase: user, launch, globals, storage: this.store, get: this.get, phone, later: this.world.later, ask, note });
  }

  /** Reports an error, which fails the test; a missing picture or sound counts, too, unless there is no line to fetch it. */
  private report(error: unknown) {
    const message = String((error as Error)?.message ?? error);
    if (this.isOffline && message.startsWith('no file')) return;
    if (!this.expected?.test(message)) this.world.faults.push(error);
  }

  // ---- what a player does ----

  /** Opens a screen by its system name, or a pop-up by its layout. */
  open(screen: string, params?: object) {
    this.client.hands.open(screen, params);
    this.seconds(1);
  }
  /** Touches the middle of what has this name. Fails when something lies above it, and says what. */
  tap(name: string) {
    const { x, y } = this.lookAt(name);
    this.touch(x, y);
  }
  /** Waits until a player can have seen what a tap there does, and returns where that is. */
  lookAt(name: string) {
    return this.look(() => this.client.hands.spot(name));
  }
  private look(find: () => { x: number; y: number }) {
    let spot = find();
    for (let left = GLANCE; left > 0 && this.client.hands.isTooSoon(spot.x, spot.y); left -= this.world.frame) {
      this.world.step();
      spot = find();
    }
    return spot;
  }
  /** Touches a point, measured from the middle of the screen with y upwards. Returns the seconds that it took. */
  touch(x: number, y: number): number {
    const begun = this.world.now;
    this.look(() => ({ x, y }));
    this.client.engine.finger.down(x, y);
    this.world.step();
    this.client.engine.finger.up(x, y);
    this.seconds(0.5);
    return (this.world.now - begun) / 1000;
  }
  /** Drags a node by dx to the right and dy upwards, within a fifth of a second. */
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
  /** Lets time pass for the server and all players. */
  seconds(count: number) {
    this.world.run(count);
    this.world.check();
  }
  /** The server's clock jumps while the game stays open; the client learns the time with the next message. */
  jumpTo(time: Date) {
    this.world.sleep((time.getTime() - this.world.now) / 1000);
    this.seconds(1);
  }
  /** The game is closed, days go by, and the player comes back. */
  days(count: number) {
    this.stayAway(count * DAY);
  }
  stayAway(seconds: number) {
    this.quit();
    this.world.players.delete(this);
    for (let left = seconds; left > 0; left -= DAY) this.world.sleep(Math.min(left, DAY));
    this.restart();
    this.enter();
  }

  /** Something happens to him on the server, and his client hears of it. Fails when the server refuses it. */
  change(step: (p: Player['role']) => unknown) {
    const refusal = this.world.game.step(() => step(this.role));
    if (refusal) throw new Error(refusal);
    this.seconds(0.2);
  }

  /** The player as the server knows him, once he has a name. */
  get role() {
    if (this.build?.host) return this.world.game.player(this.client.innards.roleID());
    const account = this.storage.get('nowid');
    return this.world.game.everyone().find(role => role.base.account === account)!;
  }

  // ---- what he sees ----

  text = (name: string) => this.client.hands.text(name);
  texts = (name: string) => [...this.client.hands.texts(name)];
  sees = (name: string) => this.client.hands.sees(name);
  /** The device's whole storage, as one text. */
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
  /** The phone sleeps with the game open, so that no frames run, and is taken out again. */
  pocket(seconds: number) {
    const { engine } = this.client;
    engine.hide();
    this.world.sleep(seconds);
    engine.timers.step(1000 * seconds);
    engine.show();
  }
  /** The phone loses its line, and notices nothing at first; isOffline = false brings it back. */
  goOffline() {
    this.isOffline = true;
    this.break('silent');
  }
  /** Nothing comes through to the game server or back for so many seconds; then all of it comes, on the same connection. */
  tunnel(seconds: number) {
    this.seesLight = this.world.now + 1000 * seconds;
  }
  /** The next connection fails after `after` messages have come. */
  breakNext(how: Trouble, after: number) {
    this.trap = wire => wire.break(how, after);
  }
  /** From now on the login server's answer on this path goes through `change`; null makes it unreachable. */
  answer(path: string, change: (reply: Reply) => object | null) {
    this.answers.set(path, change);
  }
  /** Delivers a text to the client as if the server had sent it. */
  hear(text: string) {
    for (const wire of this.wires) wire.receive(text);
  }

  /** Logs in as a player does and waits for the main scene. */
  enter() {
    for (let tries = 0; tries < 300; tries++) {
      const isIn = this.client.hands.enter();
      // the last parts of the idle screen come a moment after it
      this.seconds(0.1);
      if (isIn) return;
    }
    throw new Error(`${this.storage.get('nowid')} didn't get into the game; the screen says: ${this.client.hands.read().join(' | ')}`);
  }
}
