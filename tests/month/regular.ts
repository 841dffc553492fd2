// A bot who comes back every morning and evening. He follows the tutorial's finger, answers what opens by itself, and else keeps to his habits.
import type { Node } from '../../src/engine';
import type { Player } from '../player';
import { describe } from '../support/faults';
import type { World } from '../world';
import type { Diary } from './diary';
import type { Spot } from './eyes';
import { ANSWERS, habitOn } from './habits';
import { type Habit, type Mind, perform, type Touch } from './moves';
import type { Witness } from './witness';

const HOME = 'onhookview';
const WAYS_OUT = ['btn_close', 'btn_return', 'returnBtn', 'btn_leave'];
const BESIDE = { x: 0, y: 625 };
/** The seconds that a touch takes. */
const GLANCE = 0.75;
/** How many times as long as a touch he waits for what is slow. */
const SLOWEST = 10;
/** Turns without a step forward after which he is stuck. */
const PATIENCE = 40;
/** The number of turns from which a visit counts as endless. */
const ENDLESS = 20_000;

/** A screen that he has opened and not yet left, and what he still means to do there. */
interface Stay {
  screen: string;
  node?: Node;
  touches: Iterator<Touch, void>;
  last?: Touch;
  isLeaving?: boolean;
}

/** Carries out habits by touches, and keeps a stack of the screens that he is in. */
export class Regular implements Mind {
  isEvening = false;
  defeats = 0;
  screensOpened = 0;
  readonly stillLit = new Set<string>();
  private stays: Stay[] = [];
  private vainTurns = 0;
  private trail: string[] = [];

  constructor(
    private readonly me: Player,
    private readonly world: World,
    private readonly witness: Witness,
    private readonly diary: Diary,
    private readonly trace?: (action: string) => void,
  ) {}

  get eyes() {
    return this.me.client.eyes;
  }
  get deeds() {
    return this.witness.deeds;
  }

  /** Closes the game, and opens it so many seconds later. */
  comeBack(seconds: number): void {
    this.me.stayAway(seconds);
    this.me.client.hands.allowOffers();
    this.eyes.onLack(id => this.diary.lack(id));
    this.wait(3);
  }

  /** Does this on the idle screen, and all that it leads to. */
  play(habit: Habit): void {
    const home: Stay = { screen: HOME, touches: perform(this, habit) };
    this.stays = [home];
    this.vainTurns = 0;
    for (let turns = 0; !home.isLeaving; turns++) {
      if (turns > ENDLESS) throw new Error(`he goes round in circles: ${this.trail.join(' → ')}`);
      this.turn();
      if (this.vainTurns > PATIENCE) this.startAnew();
    }
  }

  private turn(): void {
    const lesson = this.eyes.lesson();
    if (lesson) this.learn(lesson);
    else this.goOn(this.stayOn(this.eyes.topScreen()));
  }

  private goOn(stay: Stay): void {
    const next = stay.touches.next().value;
    stay.last = next ?? undefined;
    if (next) {
      this.vainTurns = 0;
      if (next.thing) this.touch(next.thing, next.isSlow);
      else this.wait(GLANCE);
    } else if (stay.screen === HOME) stay.isLeaving = true;
    else this.leave(stay);
  }

  private learn(lesson: Node): void {
    this.diary.lessons.add(this.eyes.lessonID());
    this.vainTurns++;
    this.touch(lesson);
    // the next finger takes its time
    this.wait(3 * GLANCE);
  }

  /** His stay on the topmost screen: the old one when he is back there, else a new one. */
  private stayOn(node?: Node): Stay {
    const screen = node?.name ?? '';
    // what comes by itself may come twice in a row
    const known = this.stays.findIndex(stay => stay.screen === screen && (!ANSWERS[screen] || stay.node === node));
    if (known >= 0) this.stays.length = known + 1;
    else {
      if (!ANSWERS[screen]) this.screensOpened++;
      if (screen === 'failtip') this.defeats++;
      this.diary.screens.add(screen);
      this.stays.push({ screen, node, touches: perform(this, this.planFor(screen)) });
    }
    return this.stays.at(-1)!;
  }
  private planFor(screen: string): Habit {
    if (ANSWERS[screen]) return ANSWERS[screen];
    if (screen === 'confirmtip') return [this.stays.at(-1)!.last?.agrees ? 'btn_2' : 'btn_1'];
    const { last, isLeaving } = this.stays.findLast(stay => !ANSWERS[stay.screen])!;
    // the way back may lead through a screen that he never asked for
    if (isLeaving) return [];
    return last?.there ?? habitOn(screen);
  }

  private leave(stay: Stay): void {
    stay.isLeaving = true;
    this.vainTurns++;
    const way = [...WAYS_OUT, 'btm/btn_3'].flatMap(name => this.eyes.things(name).slice(0, 1)).find(thing => this.eyes.reach(thing));
    if (way) this.touch(way);
    else this.press(BESIDE, 'beside');
  }

  private startAnew(): void {
    const what = this.eyes.lesson() ? 'a lesson strands him' : 'he finds no way out';
    this.diary.fault('stuck', `${what} on ${this.eyes.top()}`, this.trail.join(' → '));
    this.comeBack(0);
    this.vainTurns = 0;
  }

  // ---- his hands ----

  private touch(thing: Node, isSlow = false): void {
    let spot = this.eyes.reach(thing);
    // it may be sliding in
    for (let glances = 0; !spot && glances < 3; glances++) {
      this.wait(GLANCE);
      spot = thing.isValid ? this.eyes.reach(thing) : undefined;
    }
    if (spot) this.press(spot, thing.name, isSlow);
    else this.trace?.(`${this.eyes.top()}: can't reach ${thing.name}`);
  }
  private press({ x, y }: Spot, name: string, isSlow = false): void {
    const { engine, hands, said } = this.me.client;
    const state = () => [this.eyes.top(), this.deeds, said.length].join();
    const before = state();
    const action = `${this.eyes.top()}/${name}`;
    this.trail = [...this.trail.slice(-5), action];
    this.witness.after = action;
    for (let waits = 0; waits < 20 && hands.isTooSoon(x, y); waits++) this.wait(this.world.frame);
    engine.finger.down(x, y);
    engine.finger.up(x, y);
    this.wait(GLANCE);
    for (let glances = 0; isSlow && glances < SLOWEST && state() === before; glances++) this.wait(GLANCE);
    for (let waits = 0; waits < 20 && this.eyes.isChanging(); waits++) this.wait(this.world.frame);
    this.trace?.(`${action} ${this.witness.news.splice(0).join(' ')} ${said.splice(0).join(' | ')}`);
  }
  private wait(seconds: number): void {
    try {
      this.world.run(seconds);
    } catch (error) {
      this.world.faults.push(error);
    }
    for (const error of this.world.faults.splice(0)) this.diary.fault('error', describe(error), this.trail.join(' → '));
  }
}
