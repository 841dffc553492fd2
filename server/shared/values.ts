// Readers for the inside of a client's json and array values. Each returns a validated copy, or refuses the request.
import { refuse } from '../frame';

/** The default limit on a list's length: more than any screen sends. */
const LONGEST_LIST = 1000;
/** The default limit on a count: more than anybody spends at once, and small enough that a price times it is still exact. */
const HIGHEST_COUNT = 1_000_000;
const HIGHEST_ID = 2 ** 32 - 1;

const wrong = (): never => refuse('common_game_praram');

/** A whole number from `least` to `most`. It may come in digits, as the keys of a record do. */
export function asWhole(value: unknown, least = 0, most = HIGHEST_ID): number {
  const number = typeof value === 'string' && /^(0|[1-9]\d*)$/.test(value) ? Number(value) : value;
  return typeof number === 'number' && Number.isSafeInteger(number) && number >= least && number <= most ? number : wrong();
}

/** An id. The caller must still check that it exists and is the player's. */
export const asId = (value: unknown): number => asWhole(value, 1);

export const asCount = (value: unknown, most = HIGHEST_COUNT): number => asWhole(value, 1, most);

/** A record whose fields are still to be read: const { id, num } = asRecord(value). */
export const asRecord = (value: unknown): Readonly<Record<string, unknown>> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as Record<string, unknown>) : wrong();

/** A list, each entry read by `read`. A list that the client left out has come as {}. */
export function asList<T>(value: unknown, read: (entry: unknown) => T, longest = LONGEST_LIST): T[] {
  const list = Array.isArray(value) ? value : Object.keys(asRecord(value)).length ? wrong() : [];
  return list.length > longest ? wrong() : list.map(entry => read(entry));
}

/** A list of ids. None stands twice, so nothing is sold or used up twice. */
export function asIds(value: unknown, longest = LONGEST_LIST): number[] {
  const ids = asList(value, asId, longest);
  return new Set(ids).size < ids.length ? wrong() : ids;
}

/** A record by id as pairs, each value read by `read`. */
export const asPairs = <T>(value: unknown, read: (entry: unknown) => T): [id: number, value: T][] =>
  Object.entries(asRecord(value)).map(([id, entry]) => [asId(id), read(entry)]);

/** { id: count } or [{ id, num }] as goods for `take`: each id once, and no count below 1. */
export function asCounts(value: unknown, most = HIGHEST_COUNT): [id: number, count: number][] {
  if (!Array.isArray(value)) return asPairs(value, count => asCount(count, most));
  const entries = asList(value, asRecord);
  return asIds(entries.map(({ id }) => id)).map((id, i) => [id, asCount(entries[i].num, most)]);
}
