// What the fuzzer finds out about the game before it begins: the requests, the numbers in the tables, all that a player can own.
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Field, Module } from '../../content/schema';
import { type Keeper, modules } from '../../server/frame';
import { ROOT } from '../../tools/build/places';
import { allTables } from '../support/content';

/** A request of the protocol, and what has been learnt of it so far. */
export interface Request {
  module: string;
  name: string;
  /** Module and request: Pet.join. */
  label: string;
  /** Module number and request index. */
  head: [number, number];
  fields: readonly Field[];
  isHandled: boolean;
  /** Names of fields that its json values may have. */
  words: string[];
  /** Tables that its module reads. */
  tables: string[];
  /** Values that were accepted, or refused in a new way: the next ones are made from them. */
  promising: unknown[][];
  refusals: Set<string>;
  /** Values that were accepted, by account. */
  sound: Map<string, unknown[]>;
  wasAccepted: boolean;
}

export interface Knowledge {
  requests: Request[];
  tables: Map<string, { ids: number[]; cells: number[] }>;
  /** Object ids, and who counts each. */
  goods: Map<number, Keeper>;
}

/** The one request that the session answers itself, not a module. */
export const ENTER = 'enterGame';
/** Object ids of one kind share all digits but the last four. */
export const KIND = 10_000;

/** Gathers what the fuzzer knows. The server's modules must have been loaded. */
export async function learn(protocol: Readonly<Record<string, Module>>): Promise<Knowledge> {
  const tables: Knowledge['tables'] = new Map();
  for (const { name, columns, rows } of await allTables()) {
    const ids = rows.map(row => row[Object.keys(columns)[0]]).filter(id => typeof id === 'number');
    if (ids.length) tables.set(name.toLowerCase(), { ids, cells: [...numbersIn(rows)] });
  }

  const keepers: Record<number, Keeper> = Object.assign({}, ...[...modules.values()].map(module => module.keeps));
  const goods: Knowledge['goods'] = new Map();
  for (const id of [...Object.keys(keepers).map(Number), ...[...tables.values()].flatMap(table => table.ids)]) {
    const keeper = id >= KIND && (keepers[id] ?? keepers[Math.floor(id / KIND)]);
    if (keeper) goods.set(id, keeper);
  }

  const requests = Object.entries(protocol).flatMap(([module, { number, requests }]) => {
    const imported = [...sourceOf(`server/modules/${module}.ts`).matchAll(/content\/tables\/(\w+)/g)].map(match => match[1]);
    return Object.entries(requests).map(
      ([name, fields], index): Request => ({
        module,
        name,
        label: `${module}.${name}`,
        head: [number, index],
        fields,
        isHandled: !!modules.get(module)?.requests?.[name] || name === ENTER,
        words: wordsOf(module, name),
        tables: imported.filter(table => tables.has(table)),
        promising: [],
        refusals: new Set(),
        sound: new Map(),
        wasAccepted: false,
      }),
    );
  });
  return { requests, tables, goods };
}

/** All numbers inside a value, and the keys that are numbers. */
export function numbersIn(value: unknown, keysOnly = false, found = new Set<number>()): Set<number> {
  if (typeof value === 'number' && !keysOnly) found.add(value);
  if (typeof value !== 'object' || !value) return found;
  for (const [key, inner] of Object.entries(value)) {
    if (!Array.isArray(value) && /^\d+$/.test(key)) found.add(Number(key));
    numbersIn(inner, keysOnly, found);
  }
  return found;
}

const sourceOf = (path: string) => (existsSync(join(ROOT, path)) ? readFileSync(join(ROOT, path), 'utf8') : '');

/** The field names that a request's json values may have. Types are gone at run time, so they are read from the protocol's source. */
function wordsOf(module: string, request: string): string[] {
  const own = sourceOf(`content/protocol/${module}.ts`);
  const all = own + sourceOf('content/records.ts');
  const texts = [own.match(new RegExp(`\\b${request}: \\[[^]*?\\],\\n`))?.[0].replace(/^\w+:/, '') ?? ''];
  const types = new Set<string>();
  // the list grows while it is read: a type may name others
  for (const text of texts) {
    for (const [type] of text.matchAll(/\b[A-Z]\w+/g)) {
      if (!types.has(type)) texts.push(all.match(new RegExp(`interface ${type}\\b[^]*?\\n}|type ${type}\\b[^]*?;\\n`))?.[0] ?? '');
      types.add(type);
    }
  }
  const code = texts.join().replace(/\/\*.*?\*\//gs, '');
  return [...new Set([...code.matchAll(/(\w+)\??:/g)].map(match => match[1]))];
}
