// How a type of event plugs in, and which events run for a player. The types stand in server/events, one file a family.
import { calendar, type GameEvent } from '../../content/events/calendar';
import type { Rows, RowsAt } from '../../content/events/rows';
import type { ActivityRecord } from '../../content/protocol/ActivityDaily';
import type { FirstRecharge } from '../../content/protocol/ActivityFirstRecharge';
import type { SevenRecord } from '../../content/protocol/ActivitySeven';
import type { TurnRecord } from '../../content/protocol/ActivityTurn';
import { topupOfPack } from '../../content/tables/topup';
import type { EventType } from '../../src/rules/events';
import { Registry } from '../../src/rules/registry';
import { type Goods, type Handlers, type Order, type Player, refuse } from '../frame';
import type { Times } from './calendar';

/** One run of an event for one player. Just change its state: the client is told. */
export interface Run<S = unknown, R extends Rows = Rows> extends Readonly<Times> {
  readonly id: number;
  /** The last day whose midnight it has had; a run that an earlier version has saved may not know it. */
  readonly day?: number;
  readonly state: S;
  /** The event's rows for the level at which the player's day began. */
  readonly rows: R;
}

/** The parts of a run's record that the client gets under the event's id. */
export interface OwnParts {
  activityDB: object;
  topupDB: ActivityRecord['topupDB'][string];
  themeDB: ActivityRecord['themeDB'][string];
  sevenDB: SevenRecord;
  turnDB: TurnRecord;
  firstGiftDB: FirstRecharge;
}
/** The parts of a run's record that are merged with those of other events. */
export type MergedParts = Pick<ActivityRecord, 'monthDB' | 'goldMineDB' | 'limitedDB' | 'limitedOnceDB'>;

type Daily = Handlers<'ActivityDaily'>;
type AfterID<K extends keyof Daily> = Parameters<Daily[K]> extends [Player, unknown, ...infer V] ? V : [];

export interface EventRules<S, R extends Rows> {
  rows: RowsAt<R>;
  /** Who has the event; everybody if left out. */
  isFor?(p: Player): boolean;
  /** The state with which every run begins. */
  fresh(p: Player): S;
  /** What the client sees of a run; sent again whenever its state has changed. It must not change anything. */
  record?(p: Player, run: Run<S, R>): Partial<OwnParts & MergedParts>;
  /** As in a module: what was begun or last done in the future counts as now. */
  clockSet?(p: Player, run: Run<S, R>): void;
  /** Once on each day that the player comes, the run's first one too. So many of its `days` have begun since he was here, this one included. */
  midnight?(p: Player, run: Run<S, R>, days: number): void;
  deed?(p: Player, run: Run<S, R>, kind: number, count: number, value: number): void;
  /** What an order that names this event buys, see soldPack. */
  sells?(p: Player, run: Run<S, R>, order: Order): Goods;
  /** What its adverts (ADVERT) bring. */
  adverts?: Readonly<Record<number, (p: Player, run: Run<S, R>) => Goods>>;
  /** Fills the first run of the ready-made accounts. */
  ready?: { mid?(p: Player, run: Run<S, R>): void; full?(p: Player, run: Run<S, R>): void };
  /** Requests of ActivityDaily, without the event's id that stands first in them. Several types may answer the same one. */
  requests?: { [K in keyof Daily]?: (p: Player, run: Run<S, R>, ...values: AfterID<K>) => void };
  /** Whether nothing is left to get. The event then ends at the next midnight, and one without an end date never comes back. */
  isDone?(run: Run<S, R>): boolean;
  /** What is earned and not claimed; it comes by letter when the run ends. */
  owed?(run: Run<S, R>): Goods;
  /** Tokens that are changed into Coins when the run ends. */
  leftovers?: readonly number[];
  ranks?: Ranks<S, R>;
}

/** A contest with everybody else, paid by letter when the run ends; eventranks.ts has the standings. */
export interface Ranks<S, R extends Rows> {
  /** The source of the letter that pays the rank. */
  letter: number;
  /** The score that a run's free draws or gifts bring; the neighbours' scores are measured by it. */
  par: number;
  /** Scores are multiples of this. */
  step?: number;
  /** The lowest score that gets a rank. */
  least?: number;
  /** Events that rank the same points give the same name. */
  name?: string;
  /** Who takes part; everybody if left out. */
  has?(id: number): boolean;
  score(p: Player, run: Run<S, R>): number;
  pay(run: Run<S, R>, rank: number): Goods;
}

/** A run as it stands in the save. */
export interface SavedRun extends Times {
  state: unknown;
  day?: number;
  isDone?: boolean;
}

/** An event that runs for a player. */
export interface Running {
  event: GameEvent;
  type: EventRules<unknown, Rows>;
  run: Run;
}

export const eventTypes = new Registry<EventType, EventRules<unknown, Rows>>();

/** Returns a player's run of this type, or of one event of it, and refuses when there is none; `find` returns undefined instead. */
export interface RunOf<S, R extends Rows> {
  (p: Player, id?: number): Run<S, R>;
  find(p: Player, id?: number): Run<S, R> | undefined;
}

/** Declares a type of event. A module with messages of its own reaches its runs through the answer: const lamp = eventType(…); lamp(p, actID). */
export function eventType<S, R extends Rows>(tp: EventType, type: EventRules<S, R>): RunOf<S, R> {
  eventTypes.set(tp, type as unknown as EventRules<unknown, Rows>);
  const find = (p: Player, id?: number) => running(p).find(({ event }) => event.tp === tp && (id ?? event.id) === event.id)?.run as Run<S, R> | undefined;
  return Object.assign((p: Player, id?: number) => find(p, id) ?? refuse('activity_close'), { find });
}

export const running = (p: Player): Running[] => calendar.flatMap(event => runningOf(p, event) ?? []);

export function runningOf(p: Player, event: GameEvent): Running | undefined {
  const saved = p.my.ActivityDaily.runs[event.id];
  const type = eventTypes.get(event.tp);
  if (!saved || saved.isDone || !type || type.isFor?.(p) === false) return undefined;
  const { from, closes, until, day, state } = saved;
  return { event, type, run: { id: event.id, from, closes, until, day, state, rows: rowsFor(p, event, type, from) } };
}

const lastRows = new WeakMap<Player, Map<GameEvent, { level: number; from: number; rows: Rows }>>();

/** An event's rows for a player. Cached until his level or the run changes, since every deed asks for the rows of all events. */
function rowsFor(p: Player, event: GameEvent, type: EventRules<unknown, Rows>, from: number): Rows {
  const level = Math.max(event.level, p.my.Player.daily_level);
  const kept = lastRows.get(p) ?? lastRows.set(p, new Map()).get(p)!;
  const last = kept.get(event);
  if (last?.level === level && last.from === from) return last.rows;
  const rows = type.rows(level, from);
  kept.set(event, { level, from, rows });
  return rows;
}

/** The client gets everything anew and builds its icons again: for a type whose new offer brings an icon. */
export const newEdition = (p: Player): void => void p.my.ActivityDaily.edition++;

/** Makes ActivityDaily's handlers for these requests. Each goes to the event whose id is its first value or, without values, to the event that knows it. */
export const eventRequests = (names: readonly string[]): Daily =>
  Object.fromEntries(
    names.map(name => [name, (p: Player, id?: number, ...values: unknown[]) => handOn(p, name as keyof Daily, id, values)]),
  ) as Partial<Daily> as Daily;

function handOn(p: Player, name: keyof Daily, id: number | undefined, values: unknown[]): void {
  const { type, run } = running(p).find(({ type, run }) => type.requests?.[name] && (id ?? run.id) === run.id) ?? refuse('activity_close');
  (type.requests![name] as (p: Player, run: Run, ...values: unknown[]) => void)(p, run, ...values);
}

/** Makes the handlers of these adverts, which pass them on to the event that knows them. */
export const eventAdverts = (ids: readonly number[]) => Object.fromEntries(ids.map(id => [id, (p: Player) => advert(p, id)]));

function advert(p: Player, id: number): Goods {
  const { type, run } = running(p).find(({ type }) => type.adverts?.[id]) ?? refuse('activity_close');
  return type.adverts![id](p, run);
}

/** Refuses an order that pays another row of the table topup. */
export function mustCost(order: Order, topupID: number): void {
  if (order.topupID !== topupID) refuse('common_game_praram');
}

/** The goods of one of the run's packs; refuses an order that pays another price. */
export function soldPack({ rows }: Run, packID: number, order: Order): Goods {
  const pack = rows.packs?.find(({ id }) => id === packID) ?? refuse('activity_package_not_exit');
  mustCost(order, topupOfPack(pack.price));
  return pack.goods;
}
