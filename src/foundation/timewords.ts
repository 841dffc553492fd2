// Times as players read them: clocks that count down, and how long ago something was. All in seconds.
import { DAY, daysBetween, HOUR, midnight } from '../rules/time';
import { text } from './clientdb';
import { twoDigits } from './formats';
import { server } from './ports';

/** Formats a duration. Modes: 1 seconds with decimals, 2 mm:ss, 3 hh:mm:ss, 4 dd:hh:mm:ss, 5 hh:mm:ss of the day. Style 1 writes it in words. */
export function formatclock(seconds: number, mode?: 1 | 2 | 3 | 4 | 5, style?: 0 | 1): string;
export function formatclock(seconds: number, mode: number, style?: number): string | undefined;
export function formatclock(seconds: number, mode = 3, style = 0): string | undefined {
  const total = { hours: Math.floor(seconds / HOUR), minutes: Math.floor(seconds / 60) };
  const days = Math.floor(seconds / DAY);
  const [d, h, m, s] = [days, total.hours % 24, total.minutes % 60, seconds % 60].map(twoDigits);
  const inWords = style === 1;
  if (style !== 0 && !inWords) return undefined;
  if (mode === 1) return seconds.toFixed(2);
  if (mode === 2) return inWords ? text('minutesSeconds', twoDigits(total.minutes), s) : `${twoDigits(total.minutes)}:${s}`;
  if (mode === 3) return inWords ? text('hoursMinutesSeconds', twoDigits(total.hours), m, s) : `${twoDigits(total.hours)}:${m}:${s}`;
  if (mode === 4 && inWords) return days ? text('daysHoursMinutesSeconds', d, h, m, s) : text('hoursMinutesSeconds', h, m, s);
  if (mode === 4) return `${d}:${h}:${m}:${s}`;
  if (mode === 5 && inWords) return days ? text('daysHoursMinutes', d, h, m) : text('hoursMinutes', h, m);
  return mode === 5 ? `${h}:${m}:${s}` : undefined;
}

/** How long a player has been offline, in words; undefined under a minute. */
export function getOfflineFormatString(seconds: number): string | undefined {
  if (seconds >= 365 * DAY) return text('offlineYears', 1);
  if (seconds >= 30 * DAY) return text('offlineMonths', Math.floor(seconds / (30 * DAY)));
  if (seconds >= 7 * DAY) return text('offlineWeeks', Math.floor(seconds / (7 * DAY)));
  if (seconds >= DAY) return text('offlineDays', Math.floor(seconds / DAY));
  if (seconds >= HOUR) return text('offlineHours', Math.floor(seconds / HOUR));
  return seconds >= 60 ? text('offlineMinutes', Math.floor(seconds / 60)) : undefined;
}

export function isPlayerOffline(seconds: number): boolean {
  return seconds >= 300;
}

/** The age of a mail. */
export function awardCenterFormatTime(from: number, to: number): string {
  const days = daysBetween(from, to);
  if (days > 0) return text('daysAgo', days);
  const minutes = Math.floor((to - from) / 60);
  if (minutes >= 60) return text('hoursAgo', Math.floor(minutes / 60));
  return minutes > 0 ? text('minutesAgo', minutes) : text('justNow');
}

export function getActivityOverTimeStr(seconds: number): string {
  return text('timeLeftInFull', Math.floor(seconds / DAY), Math.floor(seconds / HOUR) % 24, Math.floor(seconds / 60) % 60, seconds % 60);
}

/** The time left until midnight, as hh:mm:ss or one part of it. */
export function getTimeTo24(): string;
export function getTimeTo24(part: 'hour' | 'min' | 'sec'): number;
export function getTimeTo24(part?: 'hour' | 'min' | 'sec'): string | number {
  const now = server.getNowServerTime();
  const left = midnight(now, 1) - now;
  const parts = { hour: Math.floor(left / HOUR), min: Math.floor(left / 60) % 60, sec: left % 60 };
  return part ? parts[part] : `${twoDigits(parts.hour)}:${twoDigits(parts.min)}:${twoDigits(parts.sec)}`;
}

/** When something happened, by the player's own clock. */
export function timestampToDate(seconds: number): string {
  const t = new Date(seconds * 1000);
  return `${t.getFullYear()}/${twoDigits(t.getMonth() + 1)}/${twoDigits(t.getDate())}/${[t.getHours(), t.getMinutes(), t.getSeconds()].map(twoDigits).join(':')}`;
}
