// Keeps everything that the server knows: documents in memory, and one journal on disk from which they come back.
import {
  closeSync,
  existsSync,
  fstatSync,
  fsyncSync,
  ftruncateSync,
  mkdirSync,
  openSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { dirname } from 'node:path';

interface Document {
  /** What the modules work on. */
  value: object | undefined;
  /** The same as it was after the last step. */
  saved: object | undefined;
}

/** All documents that one step touched are written together as one line, or not at all. */
export class Store {
  private readonly documents = new Map<string, Document>();
  private readonly touched = new Set<string>();
  private readonly journal?: Journal;

  /** Without a path, nothing outlives the process. */
  constructor(path?: string) {
    if (path)
      this.journal = new Journal(
        path,
        line => this.replay(line),
        () => this.lines(),
      );
  }

  has(key: string): boolean {
    return (this.documents.get(key)?.value ?? this.documents.get(key)?.saved) !== undefined;
  }

  /** The document, to read and to change. Don't keep it for a later step. */
  get<T extends object>(key: string, fresh: () => T): T {
    let document = this.documents.get(key);
    if (!document) this.documents.set(key, (document = { value: undefined, saved: undefined }));
    this.touched.add(key);
    document.value ??= document.saved ? copy(document.saved) : fresh();
    return document.value as T;
  }

  keys(): Iterable<string> {
    return this.documents.keys();
  }

  /** What this step changed so far, by document; null stands where something is gone. */
  changes(): Map<string, object> {
    const changes = new Map<string, object>();
    for (const key of this.touched) {
      const { value, saved } = this.documents.get(key) as Document;
      const patch = difference(saved, value);
      if (patch !== undefined) changes.set(key, patch as object);
    }
    return changes;
  }

  /** Ends the step and keeps what it changed. */
  commit(changes = this.changes()): void {
    if (changes.size) {
      const line = JSON.stringify(Object.fromEntries(changes));
      this.journal?.write(line);
      this.replay(line);
    }
    this.touched.clear();
  }

  /** Ends the step as if it had never been. */
  rollback(): void {
    for (const key of this.touched) (this.documents.get(key) as Document).value = undefined;
    this.touched.clear();
  }

  close(): void {
    this.journal?.close();
  }

  private replay(line: string): void {
    for (const [key, patch] of Object.entries(JSON.parse(line) as Record<string, object>)) {
      const document = this.documents.get(key);
      if (document) document.saved = patched(document.saved, patch) as object;
      else this.documents.set(key, { value: undefined, saved: patched(undefined, patch) as object });
    }
  }

  private *lines(): Iterable<string> {
    for (const [key, { saved }] of this.documents) yield JSON.stringify({ [key]: saved });
  }
}

/** A file of lines. Each start writes the present state into a new one, so that it doesn't grow for ever. */
class Journal {
  private readonly file: number;
  private size: number;

  constructor(
    private readonly path: string,
    replay: (line: string) => void,
    lines: () => Iterable<string>,
  ) {
    mkdirSync(dirname(path), { recursive: true });
    if (existsSync(path)) {
      // What follows the last line end was being written when the process was killed.
      for (const line of readFileSync(path, 'utf8').split('\n').slice(0, -1)) replay(line);
    }
    const next = `${path}.new`;
    rmSync(next, { force: true });
    this.file = openSync(next, 'a');
    this.size = 0;
    for (const line of lines()) this.append(line);
    fsyncSync(this.file);
    renameSync(next, path);
  }

  write(line: string): void {
    if (statSync(this.path).ino !== fstatSync(this.file).ino) throw new Error(`Another server has opened ${this.path}; this one can't save any more`);
    this.append(line);
  }

  private append(line: string): void {
    const bytes = Buffer.from(`${line}\n`);
    try {
      writeFileSync(this.file, bytes);
    } catch (error) {
      // A full disk: half a line must not stand before the next one.
      ftruncateSync(this.file, this.size);
      throw error;
    }
    this.size += bytes.length;
  }

  close(): void {
    closeSync(this.file);
  }
}

type Fields = Record<string, unknown>;
const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null && !Array.isArray(value);

/** What turns `before` into `after`; null marks a field that is gone, and undefined says that nothing differs. */
export function difference(before: unknown, after: unknown): unknown {
  if (typeof after === 'number' && !Number.isFinite(after)) throw new Error('A save must not hold NaN or Infinity');
  if (!isObject(after)) return same(before, after) ? undefined : after;
  let patch: Fields | undefined = isObject(before) ? undefined : {};
  const old = isObject(before) ? before : {};
  for (const key in after) {
    if (after[key] == null) continue;
    const change = difference(Object.hasOwn(old, key) ? old[key] : undefined, after[key]);
    if (change !== undefined) (patch ??= {})[key] = change;
  }
  for (const key in old) if (after[key] == null) (patch ??= {})[key] = null;
  return patch;
}

function same(a: unknown, b: unknown): boolean {
  if (!Array.isArray(b)) return a === b;
  const old = Array.isArray(a) ? a : [];
  return b.filter((item, i) => difference(old[i], item) !== undefined).length === 0 && Array.isArray(a) && a.length === b.length;
}

function patched(before: unknown, patch: unknown): unknown {
  if (!isObject(patch)) return patch;
  const after = isObject(before) ? before : {};
  for (const key in patch) {
    if (patch[key] === null) delete after[key];
    else after[key] = patched(after[key], patch[key]);
  }
  return after;
}

function copy<T>(value: T): T {
  if (Array.isArray(value)) return value.map(copy) as T;
  if (!isObject(value)) return value;
  const result: Fields = {};
  for (const key in value) result[key] = copy(value[key]);
  return result as T;
}
