// Text formatting, copying and date parsing that need no table or screen.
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

/** Replaces the comments in a source text with line breaks; the // of a URL is not a comment. */
export function clearNote(source: string): string {
  return source.replace(/\/\*[\s\S]*?\*\/|(^|[^:])\/\/.*/gm, '\n');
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

/** A deep copy in which every object, arrays too, becomes a plain record. */
export function copyValue(value: unknown): unknown {
  if (typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value ?? {}).map(([name, field]) => [name, copyValue(field)]));
}

export function isExistValue(object: object | null | undefined, value: unknown): boolean {
  // biome-ignore lint/suspicious/noDoubleEquals: a number and its text count as the same
  return Object.values(object ?? {}).some(field => field == value);
}

export function isHasValue(object: object | null | undefined): boolean {
  return Object.keys(object ?? {}).length > 0;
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
