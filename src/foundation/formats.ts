// Text formatting, copying and date parsing that need no table or screen. commontool offers them to the features.
import { momentOf } from '../rules/time';

/** Turns the older markers %d, %s, %05d, %.1f into {0}, {1} …, and %% into a per cent sign. */
export function changeFormatType(template: string): string {
  let n = 0;
  return template.replace(/%(%|[ds]|[0.].{0,2})/gs, (_, mark) => (mark === '%' ? '%' : `{${n++}}`));
}

/** Fills {0}, {1} … with the values; a placeholder without a value stays. */
export const format = (template: string, values: readonly unknown[] = []): string =>
  changeFormatType(template).replace(/\{(\d+)\}/g, (mark, n) => String(values[n] ?? mark));

/** The record in a JSON text; an empty one when the text is missing or broken. Its fields are unchecked. */
export function recordIn<T extends object>(json: string | null | undefined): Partial<T> {
  try {
    return Object(JSON.parse(json ?? ''));
  } catch {
    return {};
  }
}

export const twoDigits = (n: number): string => String(n).padStart(2, '0');

const isPlain = (value: unknown): boolean =>
  Array.isArray(value) || (!!value && typeof value === 'object' && Object.getPrototypeOf(value) === Object.prototype);

/** Copies lists and plain records at every depth; other objects within stay shared. */
export function clone<T>(value: T): T {
  if (!value || typeof value !== 'object') return value;
  const copy = Array.isArray(value) ? [...value] : Object.assign(Object.create(Object.getPrototypeOf(value)), value);
  for (const name of Object.keys(copy)) if (isPlain(copy[name])) copy[name] = clone(copy[name]);
  return copy;
}

/** Splits a time written as yyyyMMddHHmmss into its parts; the month counts from 0. Any other input gives 1 February 1970. */
export function activityTime(value: number | string) {
  const digits = /^(\d{4})(\d\d)(\d\d)(\d\d)(\d\d)(\d\d)$/.exec(String(value));
  const [year, month, day, hour, min, sec] = digits ? digits.slice(1).map(Number) : [1970, 2, 1, 0, 0, 0];
  return { year: year!, month: month! - 1, day: day!, hour: hour!, min: min!, sec: sec! };
}

/** A time of the calendar written as yyyyMMddHHmmss, in seconds since 1970. */
export function activitySeconds(value: number | string): number {
  const { year, month, day, hour, min, sec } = activityTime(value);
  return momentOf(year, month + 1, day, hour, min, sec);
}
