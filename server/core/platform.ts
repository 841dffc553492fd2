// The real clock and random numbers. Tests bring their own.
import type { Clock } from './game';

/** The name of the time zone in which the server's days begin and end. */
export const timeZone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;

export const machine: Clock = { now: () => Date.now(), random: () => Math.random() };

export function everySecond(run: () => void): () => void {
  const timer = setInterval(run, 1000);
  return () => clearInterval(timer);
}

/** Seconds on a monotonic clock, for measuring durations. */
export const stopwatch = (): number => performance.now() / 1000;

export const later = (seconds: number, run: () => void): void => void setTimeout(run, Math.ceil(seconds * 1000));
