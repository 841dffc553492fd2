// Plays one account by touches alone, curious and careless: double taps, lost connections, days that pass.
import { teamPower } from '../../server/shared/heroes';
import { DAY } from '../../src/rules/time';
import { Player } from '../player';
import { Dice } from '../support/dice';
import { describe, endsInTime } from '../support/faults';
import type { Findings } from '../support/findings';
import type { World } from '../world';
import { happenings } from './happenings';
import { Haste, PACES } from './haste';
import { type Control, Memory, type Place } from './memory';
import { Reader } from './reader';
import type { Touchable } from './sight';

/** A screen to stay with. */
export interface Aim {
  /** The screen's name, as Player.open takes it. */
  screen: string;
  params?: object;
}
export interface Outing {
  account: string;
  language: string;
  seed: number;
  aim?: Aim;
  /** Hears of every action. */
  trace?: (action: string) => void;
}

const WORDS = ['Ape', '灯笼', '7', '0', '99999999999', '-1', '', ' ', '<b>x</color>', '%', '😀', 'w'.repeat(300)];
/** Turns after which the monkey proves that there is a way back to the idle screen: in the game, on the login road, and out of sight of its aim. */
const PATIENCE = { game: 60, login: 25, astray: 12 };
/** Touches on the way home after which it is stuck: without seeing anything new, and in all. */
const STUCK = { vain: 120, all: 500 };

/** Every so many turns, all that can be seen is drawn anew. */
const REDRAWN_EVERY = 2;
/** With an even seed, mid has this level at an aim: new screens, which have lessons, still open to him. */
const YOUNGER = 54;

/** Milliseconds for which client and server may tell the team's power apart: a lost answer is made up for when the client notices that the line is dead. */
const UNEQUAL = 2 * 60_000;
/** A button that stays as it is must hear taps at this pace, in seconds. How many of them tell something, and the share that it may miss. */
const TAPS = { pace: 1 / 3, enough: 40, missed: 1 / 20 };

/** Picks and makes one random action after the other, and reports errors and dead ends. */
export class Monkey {
  readonly memory: Memory;
  /** Views and pop-ups that it has seen. */
  readonly seen = new Set<string>();
  readonly layouts = new Set<string>();
  /** The name of its aim on the screen, once that has opened. */
  aimShown?: string;
  private readonly dice: Dice;
  private readonly reader: Reader;
  private readonly haste: Haste;
  private readonly trail: string[] = [];
  private me!: Player;
  private touchables: Touchable[] = [];
  private place!: Place;
  private isAtAim = true;
  private step = 0;
  private away = 0;
  private astray = 0;
  /** Since when client and server tell the team's power apart. */
  private unequalSince?: number;
  /** The taps that each unchanged button would have got, and those that it would have missed. */
  private readonly taps = new Map<string, { all: number; missed: number }>();

  constructor(
    private readonly world: World,
    private readonly outing: Outing,
    private readonly findings: Findings,
    textIds: ReadonlySet<number>,
  ) {
    this.dice = new Dice([...outing.account].reduce((seed, letter) => seed * 31 + letter.charCodeAt(0), outing.seed));
    this.haste = new Haste(world.game);
    this.memory = new Memory(outing.aim ? 0.05 : 0.9);
    // a player's number may happen to be that of a text
    this.reader = new Reader(findings, id => textIds.has(id) && !world.game.store.has(`player/${id}`), this.example);
  }

  async play(steps: number): Promise<void> {
    for (let isLost = true; this.step < steps; this.step++) {
      if (isLost) await this.arrive();
      const hasEnded = endsInTime(() => {
        try {
          isLost = !this.turn();
        } catch (error) {
          this.fault(error);
          isLost = true;
        }
      });
      if (!hasEnded) return this.found('hang', `an action did not end on ${this.screens().join(' > ')}`);
      // let the client's promises settle
      await new Promise(setImmediate);
    }
    this.reader.finish();
    for (const [key, { all, missed }] of this.taps)
      if (all >= TAPS.enough && missed > all * TAPS.missed) this.found('deaf', `${key} misses ${missed} of ${all} taps, though it stays as it is`, key);
  }

  /** Starts the game on a new device. */
  private async arrive() {
    this.me?.break('closed');
    this.world.players.clear();
    this.me = await Player.arrive(this.world, this.outing.language, this.outing.account);
    const { aim, account, seed } = this.outing;
    if (aim && account === 'mid' && seed % 2 === 0) this.me.role.my.Player.level = YOUNGER;
    for (let tries = 0; tries < 300 && !this.me.client.hands.enter(); tries++) this.wait(0.2);
    this.wait(1);
    this.look();
    this.away = this.astray = 0;
  }

  // ---- what to do next ----

  /** Takes one turn. False when the monkey has to go on with a new device. */
  private turn(): boolean {
    const { aim } = this.outing;
    if (this.step % REDRAWN_EVERY === 0 && this.isInGame()) this.drawAnew();
    if (this.place.isIdle) this.comparePower();
    if (aim && this.place.isIdle && !(this.aimShown && this.isAtAim)) this.open(aim);
    this.away = this.place.isIdle ? 0 : this.away + 1;
    this.astray = this.isAtAim ? 0 : this.astray + 1;
    if (this.away > (this.isInGame() ? PATIENCE.game : PATIENCE.login) || this.astray > PATIENCE.astray) return this.goHome();

    const roll = this.dice.roll();
    if (roll < 0.02 || !this.touchables.length) this.idle();
    else if (roll > 0.97 && this.me.client.ventures.isBusy()) this.holdStill();
    else if (roll < 0.023) this.loseLine();
    else if (roll < 0.026) this.putAway();
    else if (roll < 0.028) return this.stayAway();
    else if (this.dice.chance(0.1)) this.touch(this.dice.pick(this.touchables));
    else this.touch(this.best(control => this.memory.curiosity(control) * (1 + 0.15 * this.dice.roll())));
    return true;
  }

  private best(score: (control: Control) => number): Touchable {
    this.memory.think(this.place);
    return this.touchables.map(target => ({ target, score: score(this.memory.control(target.key)) })).sort((a, b) => b.score - a.score)[0].target;
  }

  private open({ screen, params }: Aim) {
    const before = this.screens();
    this.did(`open ${screen}`);
    this.me.client.hands.open(screen, structuredClone(params));
    this.wait(1);
    this.aimShown ??= screen === 'ONHOOK' ? before[0] : this.screens().find(name => !before.includes(name));
    this.look();
  }

  /** Looks for the way to the idle screen: tries every control, the likely ways out first, with waits between. */
  private goHome(): boolean {
    const used = new Map<Control, number>();
    const been = new Set<Place>();
    for (let vain = 0, all = 0; !this.place.isIdle; vain++, all++) {
      if (!been.has(this.place)) vain = 0;
      been.add(this.place);
      if (vain > STUCK.vain || all > STUCK.all) {
        const from = this.screens().at(-1) ?? this.me.client.hands.scene();
        const left = this.place.controls.map(({ key }) => key).slice(0, 6);
        this.found('stuck', `no touch leads from ${from} back to the idle screen; there is ${left.join(', ') || 'nothing to touch'}`, from);
        return false;
      }
      const canTouch = this.touchables.length > 0;
      if (canTouch) {
        // the device may have forgotten the account, so type its name again
        if (!this.isInGame()) for (const { field } of this.touchables) field?.write(this.outing.account);
        const target = this.best(control => (this.memory.homing(control) + 0.05 * this.dice.roll()) / (1 + (used.get(control) ?? 0)) ** 2);
        const control = this.memory.control(target.key);
        used.set(control, (used.get(control) ?? 0) + 1);
        this.touch(target, true);
      }
      if (!this.place.isIdle && (!canTouch || vain > 3)) this.pause(3);
    }
    this.away = this.astray = 0;
    // the login screen may have led into another account
    return this.me.role?.base.account === this.outing.account;
  }

  // ---- what a player does ----

  private touch(target: Touchable, isCareful = false) {
    const control = this.memory.control(target.key);
    const known = this.memory.controls.size;
    control.tries++;
    const isAlone = this.handle(target, control, isCareful ? 1 : this.dice.roll());
    this.pause(0.5, 0.1);
    if (!isAlone) return;
    // a mask that only keeps touches away while something moves
    for (let waits = 0; waits < 4 && this.touchables.length < 2 && !this.touchables[0]?.node.components.length; waits++) this.pause(0.5, 0.1);
    control.leads = this.place;
    // where scrolling has brought something new, there may be more
    if (target.node.grabber) control.tries = this.memory.controls.size > known ? 0 : control.tries - 0.6;
  }

  /** Uses a control; the lower the roll, the more carelessly. False when something else was touched, too. */
  private handle(target: Touchable, { key, tries }: Control, roll: number): boolean {
    const { x, y, field, node } = target;
    this.lookAt(target);
    if (node.grabber) {
      const far = this.dice.pick([-600, 250, 250, 600]);
      this.did(`scroll ${key} by ${far}`);
      this.drag(target, node.grabber.wants(0, far) ? { x, y: y + far } : { x: x - far, y });
    } else if (roll < 0.04 && tries > 1) {
      this.did(`drag ${key}`);
      this.drag(target, this.dice.pick(this.touchables));
    } else if (field) {
      const words = this.dice.chance(0.5) ? `Ape${this.step}` : this.dice.pick(WORDS);
      this.did(`write "${words.slice(0, 12)}" into ${key}`);
      field.write(words);
    } else if (roll < 0.2) {
      const pace = this.dice.pick(PACES);
      this.did(`double ${key}, ${pace} s apart`);
      const fault = this.haste.twice(
        () => this.press(target),
        () => this.wait(pace, 0.05),
        () => this.me.client.hands.thingAt(x, y),
      );
      if (fault) this.found('haste', fault);
    } else if (roll < 0.26 && tries > 1) {
      const other = this.dice.pick(this.touchables);
      this.did(`quickly ${key} + ${other.key}`);
      this.press(target);
      this.press(other);
      return false;
    } else if (roll > 0.26 && roll < 0.27) {
      this.did(`${key} while the line breaks`);
      this.me.client.engine.tap(x, y);
      this.me.break('closed');
    } else if (roll > 0.27 && roll < 0.33) {
      this.did(`${key} again and again`);
      for (let taps = 0; taps < 5 && this.me.client.engine.finger.under(x, y) === node; taps++) {
        this.press(target);
        this.wait(TAPS.pace - 1 / 15, 0.05);
      }
    } else {
      this.did(key);
      this.press(target);
    }
    return true;
  }

  /** Waits as long as a player needs to see what a tap there does. */
  private lookAt({ x, y }: Touchable) {
    for (let glances = 0; glances < 10 && this.me.client.hands.isTooSoon(x, y); glances++) this.frame(0.1);
  }
  private press({ x, y }: Touchable) {
    const { finger } = this.me.client.engine;
    finger.down(x, y);
    this.frame(1 / 30);
    finger.up(x, y);
    this.frame(1 / 30);
  }

  private drag(from: Touchable, to: { x: number; y: number }) {
    const { finger } = this.me.client.engine;
    finger.down(from.x, from.y);
    if (this.dice.chance(0.3)) this.wait(1);
    for (let part = 1; part <= 4; part++) {
      this.frame(0.05);
      finger.move(from.x + ((to.x - from.x) * part) / 4, from.y + ((to.y - from.y) * part) / 4);
    }
    finger.up(to.x, to.y);
    this.wait(0.6);
  }

  private idle() {
    const seconds = this.dice.pick([2, 2, 5, 20]);
    this.did(`wait ${seconds} s`);
    this.pause(seconds);
  }

  /** Something happens while the monkey is in the middle of a fight, a run or an arrangement, and touches nothing. */
  private holdStill() {
    const [name, happen] = this.dice.pick(Object.entries(happenings));
    this.did(`${name}, and nobody touches anything`);
    const { role } = this.me;
    if (role) this.world.game.step(() => happen(role));
    this.pause(30);
  }

  private loseLine() {
    const how = this.dice.pick(['closed', 'silent', 'garbage', 'held up'] as const);
    this.did(`the line is ${how}`);
    if (how === 'held up') this.me.tunnel(45);
    else this.me.break(how);
    this.look();
  }

  /** The phone sleeps, so no frames run meanwhile. Sometimes it wakes just before midnight. */
  private putAway() {
    const { now } = this.world;
    const seconds = Math.max(1, this.dice.pick([600, 7200, (new Date(now).setHours(24, 0, 0, 0) - now) / 1000 - 1]));
    this.did(`${Math.round(seconds / 60)} minutes in the background`);
    this.me.pocket(seconds);
    this.pause(2, 0.1);
  }

  private stayAway(): false {
    const days = this.dice.pick([1, 1, 3, 8, 31]);
    this.did(`${days} days later`);
    this.me.break('closed');
    for (let day = 0; day < days; day++) this.world.sleep(DAY);
    return false;
  }

  // ---- time, and what is seen in it ----

  private frame(seconds: number) {
    try {
      this.world.step(seconds);
    } catch (error) {
      this.fault(error);
    }
    for (const error of this.world.faults.splice(0)) this.fault(error);
    this.listen();
    for (const what of this.me.client.ventures.interruptions()) this.found('interrupted', `${what} without a touch`);
    this.reader.read(this.me.client.said.splice(0).map(line => ['a line in passing', String(line)]));
  }
  private listen() {
    for (const [key, isMissed] of this.me.client.ears()) {
      const taps = this.taps.get(key) ?? { all: 0, missed: 0 };
      this.taps.set(key, { all: taps.all + 1, missed: taps.missed + Number(isMissed) });
    }
  }
  private wait(seconds: number, frame = 0.1) {
    for (let left = seconds; left > 1e-6; left -= frame) this.frame(frame);
  }
  private pause(seconds: number, frame = 0.2) {
    this.wait(seconds, frame);
    this.look();
  }

  private look() {
    const { touchables, words, layouts } = this.me.client.sight();
    const screens = this.screens();
    for (const name of screens) this.seen.add(name);
    for (const path of layouts) this.layouts.add(path);
    this.isAtAim = !this.aimShown || screens.includes(this.aimShown);
    this.touchables = touchables;
    this.place = this.memory.place(
      touchables.map(({ key }) => key),
      this.isAtAim ? 1 : 0.3,
    );
    if (this.place.isIdle && !this.isAtAim) this.place.interest = 0;
    this.reader.read(words);
  }
  /** A client that misses a change, or keeps an outdated sum, shows another power than the server works out. */
  private comparePower() {
    const shown = this.me.client.innards.heldPower();
    const real = teamPower(this.me.role);
    if (shown === real) this.unequalSince = undefined;
    else this.unequalSince ??= this.world.now;
    if (this.world.now - (this.unequalSince ?? this.world.now) > UNEQUAL) this.found('power', `the client says ${shown}, the server ${real}`);
  }
  /** What is on the screen must be so: drawn anew, it stays the same. */
  private drawAnew() {
    for (const [place, change] of this.me.client.eye()) {
      const where = place.replace(/\[\d+\]|\d{3,}/g, '');
      this.found('drawn anew', `${where}: ${change}`, where);
    }
  }
  private screens = () => this.me.client.hands.screens().filter(name => name !== 'top' && name !== 'btm');
  private isInGame = () => this.me.client.hands.scene() === 'mainscene';

  // ---- what went wrong, and after what ----

  private did(action: string) {
    this.trail.push(action);
    this.outing.trace?.(`${this.outing.account} ${this.step} ${action}`);
  }
  private example = () => {
    const { account, language, seed } = this.outing;
    return `${account} ${language} seed ${seed} step ${this.step} on ${this.screens().join(' > ')}, after ${this.trail.slice(-5).join(' → ')}`;
  };
  private found = (kind: string, what: string, subject?: string) => this.findings.add(kind, what, this.example(), subject);
  private fault = (error: unknown) => this.found('error', describe(error));
}
