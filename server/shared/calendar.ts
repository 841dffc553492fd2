// When an event runs for a player. Days are counted by their local date, so a change of the clocks moves nothing.
import type { When } from '../../content/events/calendar';
import type { Player } from '../frame';

/** The first second of a run, the first at which only exchanging is left, and the first after it. */
export interface Times {
  from: number;
  closes: number;
  until: number;
}

/** The date of day 0, a Monday of week 1. The cycle of weeks also extends before it. */
const [YEAR, MONTH, DATE] = [2026, 0, 5];
const WEEK = 7;
const SEASON = 4 * WEEK;
const FOR_EVER = new Date(2100, 0, 1).getTime() / 1000;

export function dayOf(time: number): number {
  const date = new Date(time * 1000);
  return (Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) - Date.UTC(YEAR, MONTH, DATE)) / 86_400_000;
}
export const startOf = (day: number): number => new Date(YEAR, MONTH, DATE + day).getTime() / 1000;

/** The account full has every event, every day. */
export const hasAll = (p: Player): boolean => p.my.ActivityDaily.readyAs === 'full';

/** The times of the run that holds today; nothing when the event has none now. */
export function timesOf(p: Player, when: When): Times | undefined {
  const today = dayOf(p.now);
  const monday = WEEK * Math.floor(today / WEEK);
  const season = SEASON * Math.floor(today / SEASON);
  if (when === 'always') return { from: startOf(today), closes: FOR_EVER, until: FOR_EVER };
  if (when === 'season') return lasting(season, SEASON);
  if (hasAll(p)) return lasting(monday, WEEK);
  if (when === 'never') return undefined;
  if ('weeks' in when) return when.weeks.includes(1 + (monday - season) / WEEK) ? lasting(monday, WEEK, when.closing ? 1 : 0) : undefined;
  const [first, last] = when.days.map(day => dayOf(p.my.Player.createTime) + day - 1);
  return today >= first && today <= last ? lasting(first, last - first + 1) : undefined;
}

const lasting = (first: number, days: number, closingDays = 0): Times => ({
  from: startOf(first),
  closes: startOf(first + days - closingDays),
  until: startOf(first + days),
});
