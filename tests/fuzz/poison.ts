// Values that no honest client sends.
import type { Dice } from '../support/dice';

export const LONG = 'Z'.repeat(20_000);
/** Stands for a value that is nested too deeply for JSON.stringify; written() puts it in. */
const DEEP = '@deep@';
const DEEP_TEXTS = [`${'['.repeat(9000)}${']'.repeat(9000)}`, `${'{"1":'.repeat(5000)}1${'}'.repeat(5000)}`];
const INHERITED = ['__proto__', 'constructor', 'toString', 'length', 'hasOwnProperty'];
const UNREADABLE = { toString: 1, valueOf: 1 };
const POISON = [null, -1, 0, 0.5, 1e308, 2 ** 31 - 1, 2 ** 53 - 1, '', 'x', '__proto__', 'constructor', 'length', true, [], {}, UNREADABLE, LONG, DEEP];

/** A message as text. */
export const written = (message: unknown, dice: Dice) => JSON.stringify(message).replace(`"${DEEP}"`, () => dice.pick(DEEP_TEXTS));

/** A random hostile value; `number` gives a number that the request might take. */
export function hostile({ pick }: Dice, number: () => number): unknown {
  const key = pick(INHERITED);
  return pick<() => unknown>([
    () => pick([null, true, false, '', [], {}, [[]], [null], [{}], -1, 0.5, 1e308, -(2 ** 53), 2 ** 53, 'NaN', '1e3', '0x1', '\u0000', '\ud800']),
    () => pick([number() + 0.5, -number(), String(number()), `0${number()}`, `${number()}.0`, [number()]]),
    () => pick([key, [key], key]),
    () => Object.fromEntries([[key, pick([number(), { polluted: 1 }, { prototype: { polluted: 1 } }])]]),
    () => pick<object>([UNREADABLE, { length: 2 ** 32 - 1 }, { [number()]: null }]),
    () => pick([LONG, DEEP, Array(4000).fill(number()), Object.fromEntries(Array.from({ length: 3000 }, (_, at) => [at, 1]))]),
  ])();
}

/** The value with one place spoilt, for every place and in every way. */
export function* spoilt(value: unknown): Generator<unknown> {
  yield* POISON;
  if (typeof value === 'number') yield* [-value, value + 0.5, String(value), [value]];
  if (typeof value !== 'object' || !value) return;
  const entries = Object.entries(value);
  for (const [key, inner] of entries.slice(0, Array.isArray(value) ? 1 : 8)) {
    for (const other of spoilt(inner)) yield Object.assign(Array.isArray(value) ? [...value] : { ...value }, { [key]: other });
  }
  // the same thing twice, also under another spelling
  if (Array.isArray(value)) yield* [[...value, ...value], [...value, ...value.map(item => (typeof item === 'number' ? String(item) : item))], { ...value }];
  else if (entries.length) {
    const [[key, inner]] = entries;
    for (const twin of ['__proto__', 'constructor', `0${key}`, `${key}.0`, key.padStart(LONG.length, '0'), LONG])
      yield Object.fromEntries([...entries, [twin, inner]]);
  }
}
