// The life of a run: it begins with a day or a level, has its midnights, and ends with letters.
import { calendar } from '../../content/events/calendar';
import { constants } from '../../src/rules/constants';
import { sumBy } from '../../src/rules/maths';
import { addMissing, type Goods, type Player } from '../frame';
import { sendMail } from '../modules/AwardCenter';
import { dayOf, hasAll, timesOf } from './calendar';
import { eventStandings } from './eventranks';
import { eventTypes, newEdition, type Running, running, runningOf } from './events';
import { countOf, pairs, take } from './holdings';
import { rankOf, type Standing } from './ranks';

const LETTER = { LEFTOVERS: 68, OWED: 69 };
const COINS_FOR_TOKEN = 1000;

/** Begins the runs that the calendar has for the player now and that he lacks. Whoever comes late gets the rest of a run. `days` have begun since he was here. */
export function beginRuns(p: Player, days = 1): void {
  const { runs } = p.my.ActivityDaily;
  for (const event of calendar) {
    const type = eventTypes.get(event.tp);
    if (!type || runs[event.id] || p.my.Player.level < event.level || type.isFor?.(p) === false) continue;
    const times = timesOf(p, event.when);
    if (!times) continue;
    runs[event.id] = { ...times, state: type.fresh(p) };
    haveMidnight(p, runningOf(p, event)!, days);
    newEdition(p);
  }
}

/** Adds what the states of runs that an earlier version began lack by now. */
export function renewRuns(p: Player): void {
  for (const { type, run } of running(p)) addMissing(run.state as object, type.fresh(p) as object);
}

/** The player's midnight for events: ends old runs and begins new ones. */
export function newDay(p: Player, days: number): void {
  const { runs, readyAs, edition } = p.my.ActivityDaily;
  // the world's midnight has ended only the runs of players who have a name
  endRuns([p]);
  for (const one of running(p)) {
    if (!hasAll(p) && one.type.isDone?.(one.run)) runs[one.run.id].isDone = true;
    else haveMidnight(p, one, days);
  }
  beginRuns(p, days);
  if (readyAs && !edition) for (const { type, run } of running(p)) type.ready?.[readyAs]?.(p, run);
  newEdition(p);
}

/** A run that begins in the future, since the clock was ahead, becomes that of today; it ends when there is none. */
export function putRight(p: Player): void {
  for (const { event, type, run } of running(p)) {
    type.clockSet?.(p, run);
    if (run.from > p.now) Object.assign(p.my.ActivityDaily.runs[run.id], timesOf(p, event.when) ?? { until: p.now });
  }
}

function haveMidnight(p: Player, { type, run }: Running, days: number): void {
  const saved = p.my.ActivityDaily.runs[run.id];
  if (saved.day === dayOf(p.now)) return;
  saved.day = dayOf(p.now);
  type.midnight?.(p, run, Math.min(days, saved.day - dayOf(run.from) + 1));
}

/** Ends the runs whose time is over, for all these players at once: everybody's rank is known before anybody's score is gone. */
export function endRuns(players: readonly Player[]): void {
  const boards = new Map<string, Standing[]>();
  for (const p of players) {
    const over = running(p).filter(({ run }) => run.until <= p.now);
    for (const one of over) payRank(p, one, boards);
    payRest(p, over);
  }
  for (const p of players) {
    const { runs } = p.my.ActivityDaily;
    for (const [id, { until }] of Object.entries(runs)) if (until <= p.now) delete runs[id];
  }
}

/** Mails the reward for a rank. `boards` caches the standings: one for each run, and one more for a ready-made account, which others don't see. */
function payRank(p: Player, { type: { ranks }, run }: Running, boards: Map<string, Standing[]>): void {
  if (!ranks?.score(p, run)) return;
  const board = `${run.id} ${run.from} ${p.isReadyMade && p.id}`;
  if (!boards.has(board)) boards.set(board, eventStandings(p, run));
  const rank = rankOf(boards.get(board)!, p.id);
  if (rank) send(p, ranks.letter, ranks.pay(run, rank), { rank });
}

/** Mails what was earned and not claimed, and changes the event's tokens, owed ones too, into Coins. */
function payRest(p: Player, over: readonly Running[]): void {
  const tokens = new Set(over.flatMap(({ type }) => type.leftovers ?? []));
  const owed = over.flatMap(({ type, run }) => pairs(type.owed?.(run) ?? {}));
  const held = [...tokens].map((id): [number, number] => [id, countOf(p, id)]);
  take(p, held);
  const left = sumBy([...held, ...owed.filter(([id]) => tokens.has(id))], ([, count]) => count);
  send(
    p,
    LETTER.OWED,
    owed.filter(([id]) => !tokens.has(id)),
  );
  send(p, LETTER.LEFTOVERS, { [constants.ITEM_GOLD]: COINS_FOR_TOKEN * left });
}

/** For a type that begins anew within its run: the letter with what was earned and not claimed. */
export const sendOwed = (p: Player, goods: Goods): void => send(p, LETTER.OWED, goods);

/** Sends a letter, unless there are no goods. */
function send(p: Player, source: number, goods: Goods, params = {}): void {
  const enclosed = pairs(goods);
  if (enclosed.length) sendMail(p, source, Object.fromEntries(enclosed), params);
}
