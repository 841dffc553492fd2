// One round of fuzzing: a game in which four players send random requests.
import { isDeepStrictEqual } from 'node:util';
import type { Game } from '../../server/core/game';
import { openGame } from '../../server/core/open';
import type { Disk } from '../../server/core/store';
import type { Dice } from '../support/dice';
import { describe, endsInTime, watchWork } from '../support/faults';
import type { Findings } from '../support/findings';
import { lastingDisk } from '../support/snapshots';
import { type Answer, filledAccounts, testClock, type Visitor, visit } from '../support/testclient';
import { honestDeeds } from './honest';
import { ENTER, type Knowledge, numbersIn, type Request } from './knowledge';
import { ACCOUNTS, arrive } from './players';
import { spoilt, written } from './poison';
import { cleanPrototypes } from './prototypes';
import { placeOfRefusal } from './refusals';
import { documentsOf, type Holdings, onlyRise, Saves } from './saves';
import { Values } from './values';

type Call = readonly [request: Request, values: unknown[]];

/** Requests that may give goods for nothing: orders are filled without payment on purpose. */
const FREE = ['Topup.queryOrderID'];
/** A request that pays this many times in a row counts as paying for ever. */
const REPEATS = 200;
/** Tries of one request before the next module has its turn. */
const BURST = 5;
/** Milliseconds of processor time from which a request counts as too slow. */
const SLOW = 1000;
const PAUSES = [1, 5, 60, 3600, 86_400, 86_400, 7 * 86_400];
const REQUEST = 3;

const short = (values: unknown) =>
  JSON.stringify(values)
    .replace(/([Z0])\1{50,}/g, '$1$1$1…')
    .slice(0, 160);
const told = ([request, values]: Call) => `${request.label} ${short(values)}`;

/** Sends the requests of one round, and reports what goes wrong. */
export class Round {
  sent = 0;
  private readonly clock = testClock();
  private disk!: Disk;
  private visitors = new Map<string, Visitor>();
  private game!: Game;
  private saves!: Saves;
  private values!: Values;
  private account = 'all';
  /** What is going on: a request's label, and the whole of it as an example. */
  private doing = { label: 'the login', example: 'at the beginning' };
  /** The last requests that changed something, with the holdings before each. */
  private recent: { call: Call; before: Holdings }[] = [];
  /** Requests that went on paying for a while: how often that was tried, or Infinity when they never stopped. */
  private readonly milked = new Map<string, number>();

  constructor(
    private readonly dice: Dice,
    private readonly known: Knowledge,
    private readonly findings: Findings,
  ) {}

  /** An error that the server has caught and logged. */
  hear = (error: unknown) => this.found('internal error', `${this.doing.label}: ${describe(error)}`);

  async play(requests: readonly Request[], tries: number): Promise<void> {
    await this.begin();
    const handled = requests.filter(request => request.isHandled);
    this.beHonest(handled);
    // while the saves are new, what was accepted in the last round is likely to be accepted again
    this.spoil(handled);
    for (const account of ACCOUNTS) {
      this.become(account);
      for (const request of requests) if (!request.isHandled) this.try([request, this.values.for(request)]);
    }
    for (let done = 0; done < tries; done += BURST) {
      this.burst(done ? handled.filter(({ name }) => name !== ENTER) : handled);
      this.letTimePass();
    }
    this.spoil(handled);
    await this.restart();
  }

  private async begin() {
    this.disk = lastingDisk((await filledAccounts()).documents);
    this.game = await openGame({ clock: this.clock, disk: this.disk });
    this.visitors = await arrive(this.game, this.known);
    const players = [...this.visitors.values()].map(({ p }) => p.id);
    this.saves = new Saves(this.game, players, this.known.goods, { found: this.found, note: what => this.findings.notes.add(what) });
    this.values = new Values(this.dice, this.known, this.saves);
  }

  private beHonest(requests: readonly Request[]) {
    // the newcomer can't do anything yet
    for (const account of ACCOUNTS.filter(account => account !== 'new')) {
      this.become(account);
      for (const [label, ...values] of honestDeeds(this.me.p)) {
        const request = requests.find(request => request.label === label);
        if (request) this.try([request, values]);
      }
    }
  }

  /** Module by module in a mixed order, so that one request prepares the ground for the next. */
  private burst(requests: readonly Request[]) {
    for (const module of this.dice.shuffled([...new Set(requests.map(request => request.module))])) {
      // one without values is the same each time
      const own = requests.flatMap(request => (request.module === module ? Array<Request>(request.fields.length ? BURST : 1).fill(request) : []));
      for (const account of ACCOUNTS) {
        this.become(account);
        this.guarded(() => {
          for (const request of this.dice.shuffled(own)) this.try([request, this.values.for(request)]);
        });
      }
    }
  }

  /** Sends values that were accepted again, with one place after the other corrupted. */
  private spoil(requests: readonly Request[]) {
    for (const request of requests) {
      if (!request.sound.size || request.name === ENTER) continue;
      const [account, values] = this.dice.pick([...request.sound]);
      this.become(account);
      for (const [at, value] of values.entries()) {
        this.guarded(() => {
          for (const other of spoilt(value)) this.try([request, values.with(at, other)], true);
        });
      }
    }
  }

  private letTimePass() {
    const seconds = this.dice.pick(PAUSES);
    this.doing = { label: 'the clock', example: `${seconds} seconds pass` };
    this.clock.time += 1000 * seconds;
    this.guarded(() => this.game.tick());
    this.saves.catchUp();
  }

  /** Restarts the server: the save must come back from the disk unchanged, and let its players in. */
  private async restart() {
    this.doing = { label: 'the restart', example: 'after the round' };
    const played = documentsOf(this.game);
    this.game.store.close();
    const again = await openGame({ clock: this.clock, disk: this.disk });
    const loaded = documentsOf(again);
    for (const [key, document] of played) if (!isDeepStrictEqual(document, loaded.get(key))) this.found('save', `${key} is another one after a restart`);
    for (const account of ACCOUNTS) await visit(account, again);
    again.store.close();
  }

  // ---- one request ----

  private try(call: Call, isSpoilt = false) {
    const before = this.holdings;
    const { refusal, hasChanged } = this.send(call);
    if (!isSpoilt) this.learn(call, refusal, hasChanged);
    if (!hasChanged) return;
    // this request alone, or with the one or two before it
    const recent = (this.recent = [...this.recent.slice(-2), { call, before }]);
    const after = this.holdings;
    for (let from = recent.length - 1; from >= 0; from--) {
      if (onlyRise(recent[from].before, after) && this.paysForEver(recent.slice(from).map(({ call }) => call))) return;
    }
    if (this.dice.chance(0.3)) for (const again of this.dice.pick([[{ call }], this.recent.toReversed()])) this.send(again.call);
  }

  /** Keeps values that got somewhere. */
  private learn([request, values]: Call, refusal: string | undefined, hasChanged: boolean) {
    const { promising, refusals, sound } = request;
    request.wasAccepted ||= !refusal;
    if (JSON.stringify(values).length > 1000) return;
    const known = sound.get(this.account);
    const isRicher = () => numbersIn(values).size >= numbersIn(known).size || this.dice.chance(0.05);
    if (!refusal && values.length && (!known || (hasChanged && isRicher()))) sound.set(this.account, values);
    if (refusal ? !refusals.has(refusal) : hasChanged || promising.length < 10)
      promising[promising.length < 30 ? promising.length : this.dice.below(30)] = values;
    if (refusal) refusals.add(refusal);
  }

  /** Whether these requests pay again and again while the clock stands still. */
  private paysForEver(calls: Call[]): boolean {
    const name = calls.map(([request]) => request.label).join(' + ');
    const times = this.milked.get(name) ?? 0;
    if (times === Infinity) this.recent = [];
    if (times >= 3) return times === Infinity;
    const first = this.holdings;
    for (let repeat = 0; repeat < REPEATS; repeat++) {
      const before = this.holdings;
      for (const call of calls) this.send(call);
      if (onlyRise(before, this.holdings)) continue;
      if (repeat > 20) this.milked.set(name, times + 1);
      if (repeat) this.recent = [];
      return false;
    }
    this.milked.set(name, Infinity);
    this.recent = [];
    this.doing.example = `${calls.map(told).join(' then ')} gives ${this.saves.differences(first, this.holdings)}`;
    if (!calls.some(([request]) => FREE.includes(request.label))) this.found('something for nothing', `${name} paid ${REPEATS} times in one second`);
    return true;
  }

  private send(call: Call): { refusal?: string; hasChanged: boolean } {
    const [{ label, head }, values] = call;
    const text = written({ MSG_TYPE: REQUEST, MSG_DATA: [...head, ...values] }, this.dice);
    this.doing = { label, example: told(call) };
    this.sent++;
    let answers: Answer[] = [];
    const isSlow = watchWork(SLOW);
    try {
      answers = this.me.send(text);
      if (!answers.length) this.found('silence', `${label} got no answer at all`);
    } catch (error) {
      this.found('crash', `${label} throws past the server's frame: ${describe(error)}`);
    }
    if (isSlow()) this.found('slow', `${label} keeps the server busy for more than ${SLOW} ms`);
    for (const key of cleanPrototypes()) this.found('prototype pollution', `${label} wrote "${key}" into a built-in object`);
    const refusal = answers.find(([reply]) => reply === 'ErrorCode.onErrorCode')?.[1] as string | undefined;
    // learn ids from the replies, but not from the many of a login
    if (!refusal && answers.length < 9) this.values.hear(answers);
    for (const visitor of this.visitors.values()) visitor.news();
    // one code stands for many checks
    const place = placeOfRefusal();
    return { refusal: refusal && `${refusal} ${place}`, hasChanged: this.saves.inspect(label, this.me.p.id) };
  }

  private guarded(run: () => void) {
    if (endsInTime(run)) return;
    this.found('hang', `${this.doing.label} did not end`);
    this.game.store.rollback();
  }

  private become(account: string) {
    this.account = account;
    this.values.sender = this.me.p.id;
    this.recent = [];
  }
  private get me() {
    return this.visitors.get(this.account)!;
  }
  private get holdings() {
    return this.saves.of(this.me.p.id);
  }
  private found = (kind: string, what: string) => this.findings.add(kind, what, `${this.account}: ${this.doing.example}`);
}
