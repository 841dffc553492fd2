// Guesses values for a request that get past its first checks: ids out of saves, tables and earlier replies, with a hostile one now and then.
import { calendar } from '../../content/events/calendar';
import type { Field } from '../../content/schema';
import { modules } from '../../server/frame';
import { eventTypes } from '../../server/shared/events';
import type { Dice } from '../support/dice';
import { type Knowledge, numbersIn, type Request } from './knowledge';
import { hostile, LONG } from './poison';
import type { Saves } from './saves';

const EDGES = [0, -1, 99, 100, 999, 10_000, 1e6, 2 ** 31 - 1, 2 ** 32 - 1, 2 ** 53 - 1];

/** The events that answer a request; all, if no type says so. */
function eventsFor({ name }: Request) {
  const answering = calendar.filter(({ tp }) => Object.hasOwn(eventTypes.get(tp)?.requests ?? {}, name));
  return answering.length ? answering : calendar;
}

/** Makes the values for the fuzzer's requests. */
export class Values {
  /** The player who will send them. */
  sender = 0;
  private replied: number[] = [];
  private readonly goods: number[];

  constructor(
    private readonly dice: Dice,
    private readonly known: Knowledge,
    private readonly saves: Saves,
  ) {
    this.goods = [...known.goods.keys()];
  }

  /** Remembers the numbers in the server's replies, to use them in later requests. */
  hear(answers: unknown): void {
    this.replied = [...[...numbersIn(answers)].slice(0, 200), ...this.replied].slice(0, 300);
  }

  /** Values for a request: new ones, or promising ones slightly changed. */
  for(request: Request): unknown[] {
    const { chance, pick, some, below } = this.dice;
    if (!request.promising.length || chance(0.4)) return request.fields.map(field => this.value(request, field));
    // what got furthest came last
    const values = [...pick(chance(0.5) ? request.promising.slice(-3) : request.promising)];
    for (const at of values.length ? some(2, () => below(values.length)) : []) {
      const old = values[at];
      values[at] = chance(0.5) ? this.near(request, old) : this.value(request, request.fields[at]);
    }
    return values;
  }

  /** Nearly the same value: a number one further, a list twice, or one place inside changed. */
  private near(request: Request, old: unknown, name = ''): unknown {
    const { chance, pick } = this.dice;
    if (typeof old === 'number') return chance(0.5) ? old + pick([-1, 1]) : this.number(request, name);
    if (typeof old !== 'object' || !old) return old;
    if (Array.isArray(old) && chance(0.3)) return [...old, ...old].slice(0, 50);
    const keys = Object.keys(old);
    if (!keys.length) return old;
    const key = pick(keys);
    return Object.assign(Array.isArray(old) ? [...old] : { ...old }, { [key]: this.near(request, Reflect.get(old, key), key) });
  }

  private value(request: Request, { type, name }: Field): unknown {
    const { chance, pick, below } = this.dice;
    if (chance(type === 'int' || type === 'bool' ? 0.03 : 0.2)) return this.hostile(request);
    if (type === 'int') return this.number(request, name);
    if (type === 'bool') return chance(0.5);
    if (type !== 'string') return this.json(request, name);
    return pick([`Ape${below(1000)}`, '灯下客', String(this.number(request, name)), '__proto__', LONG, JSON.stringify(this.json(request, name))]);
  }

  private hostile = (request: Request) => hostile(this.dice, () => this.number(request, ''));

  private json(request: Request, name: string): unknown {
    const { chance, pick, some } = this.dice;
    const leaf = (word = name) => (chance(0.07) ? this.hostile(request) : this.number(request, word));
    const record = () => Object.fromEntries(request.words.filter((_, at) => chance(at ? 0.6 : 0.95)).map(word => [word, leaf(word)]));
    const entry = request.words.length && chance(0.8) ? record : () => leaf();
    const withTwin = (list: unknown[]) => [...list, pick([list[0], typeof list[0] === 'number' ? String(list[0]) : list[0]])];
    return pick<() => unknown>([
      entry,
      () => some(2, entry),
      () => some(6, entry),
      () => withTwin(some(2, entry)),
      () => Object.fromEntries(some(3, () => [this.number(request, name), entry()])),
      () => Object.fromEntries(some(6, entry).map((value, at) => [at + 1, value])),
      () => some(3, () => [leaf(), leaf()]),
    ])();
  }

  /** A number for a field, whose name hints at where to look: petID in the module Pet and the table pet. */
  private number(request: Request, name: string): number {
    const { chance, pick, below } = this.dice;
    // no module keeps the ids of events in a part of its own
    if (/^(actid|ranktype)$/i.test(name) && chance(0.9)) return pick(eventsFor(request)).id;
    const { tables } = this.known;
    const { players } = this.saves;
    const stem = name.toLowerCase().replace(/(ids?|num|index|list|s)$/, '') || '?';
    const alike = (names: Iterable<string>) => [...names].filter(other => other.toLowerCase().startsWith(stem));
    const hinted = alike(modules.keys());
    const module = pick([request.module, request.module, ...hinted.slice(0, 3), ...hinted.slice(0, 1), pick([...modules.keys()])]);
    const table = () => tables.get(pick([...request.tables, ...alike(tables.keys()).slice(0, 3), pick([...tables.keys()])]))!;
    const keys = (player = this.sender) => this.saves.numbers(player, module, true);
    const own = () => pick(keys()) ?? 1;
    const last = () => keys().at(-1 - below(2)) ?? 0;
    const ways = [
      () => 1,
      () => below(3),
      () => below(7),
      () => below(pick([12, 12, 120])),
      own,
      own,
      own,
      // ids are often a chapter times 100 and a step
      () => pick([last(), last() + 1, Math.floor(last() / 100), (last() % 100) + 1, own() % 100, Math.floor(own() / 100)]),
      () => pick(this.saves.numbers(this.sender, module, false)),
      () => pick(keys(pick(players))),
      () => pick(table().ids),
      () => pick(chance(0.5) ? table().ids.slice(0, 10) : table().cells),
      () => pick(pick([this.goods, this.replied])),
      () => (/role|friend|player|user|target|member/i.test(name) || chance(0.2) ? pick(players) : 1),
      () => pick(EDGES),
    ];
    return pick(ways)() ?? 1;
  }
}
