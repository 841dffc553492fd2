// The messages between client and server by number and by name, and the check of what a client sends.
import type { Field, Message, Module } from '../../content/schema';
import { refuse } from '../frame';

export interface Request {
  module: string;
  name: string;
  values: unknown[];
}

const EMPTY = { int: () => 0, string: () => '', bool: () => false, array: () => [], json: () => ({}), data: () => ({}) };

/** Bounds of one value of a request. The largest that the client sends, the report of a battle, stays far within them. */
const DEEPEST = 8;
const MOST_PARTS = 4000;
const LONGEST_TEXT = 1000;

/** Letters of a request's values that the log shows. */
const MOST_TOLD = 200;

/** A request in a short line for the log. It shows no texts, since people type a password into the wrong field, too, and no letters that a terminal obeys. */
export function inShort({ module, name, values }: Request): string {
  const told = JSON.stringify(values, (_, value) => (typeof value === 'string' ? '…' : value))
    .slice(1, -1)
    .replace(/[^ -~…]/g, '·');
  return `${module}.${name}(${told.length > MOST_TOLD ? `${told.slice(0, MOST_TOLD)} …` : told})`;
}

/** Translates between the numbers and names of messages, and validates requests. */
export class ProtocolBook {
  private readonly names = new Map<number, string>();

  constructor(readonly definitions: Readonly<Record<string, Module>>) {
    for (const [name, { number }] of Object.entries(definitions)) this.names.set(number, name);
  }

  /** The module number and the index of a reply, as they go on the wire. */
  reply(module: string, reply: string): [number, number] {
    const { number, replies } = this.definitions[module];
    const index = Object.keys(replies).indexOf(reply);
    if (index < 0) throw new Error(`The protocol has no reply ${module}.${reply}`);
    return [number, index];
  }

  /** Parses and validates [module number, request index, ...values] as untrusted input. */
  request(data: unknown): Request {
    const [number, index, ...values] = Array.isArray(data) ? data : [];
    const module = this.names.get(number);
    const entry = module && Number.isInteger(index) && Object.entries(this.definitions[module].requests)[index];
    if (!entry) refuse('common_game_proto');
    const [name, fields] = entry as [string, Message];
    return { module, name, values: fields.map((field, i) => checked(field, values[i])) };
  }
}

function checked(field: Field, value: unknown): unknown {
  if (value === undefined || value === null) return EMPTY[field.type]();
  if (!fits(field, value) || partsOf(value) > MOST_PARTS) refuse('common_game_praram');
  return value;
}

/** Counts the values nested in a value; Infinity when it is too deep, or holds what can't be saved. */
function partsOf(value: unknown, depth = 0): number {
  if (typeof value === 'string') return value.length > LONGEST_TEXT ? Infinity : 1;
  if (typeof value === 'number') return Number.isFinite(value) ? 1 : Infinity;
  if (typeof value !== 'object' || value === null) return 1;
  if (depth >= DEEPEST) return Infinity;
  return Object.entries(value).reduce((parts, [key, part]) => parts + (isPlainKey(key) ? partsOf(part, depth + 1) : Infinity), 1);
}

/** Whether a key is short and not one that every object has, such as __proto__ and toString. */
const isPlainKey = (key: string): boolean => key.length <= 64 && !(key in Object.prototype);

function fits({ type, bits, signed }: Field, value: unknown): boolean {
  switch (type) {
    case 'int':
      return Number.isSafeInteger(value) && (signed || (value as number) >= 0) && (!bits || Math.abs(value as number) < 2 ** bits);
    case 'array':
      return Array.isArray(value);
    case 'string':
      return typeof value === 'string';
    case 'bool':
      return typeof value === 'boolean';
    default:
      return true;
  }
}
