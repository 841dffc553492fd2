// Keeps everything that the server knows: documents in memory, and a disk from which they come back.

/** The permanent storage of documents. */
export interface Disk {
  read(): Iterable<[key: string, document: object]>;
  /** Writes atomically: when it returns, all documents are safe; when it throws, none was written. */
  write(documents: Readonly<Record<string, unknown>>): void;
  /** Keeps a copy of everything. */
  backUp?(): void;
  close(): void;
}

interface Document {
  /** The working copy, which the modules change. */
  value: object | undefined;
  /** The document as it was after the last step. */
  saved: object | undefined;
  /** A version number that rises with every step that changes the document. */
  edition: number;
}

/** A cached result, with the edition of each document that it was computed from. */
interface Memory {
  result: unknown;
  sources: Map<string, number>;
}

/** Hands out documents and tracks their changes. All that one step changed is written together, or not at all. */
export class Store {
  private readonly documents = new Map<string, Document>();
  private readonly touched = new Set<string>();
  /** Documents that steps have changed inside `inOneWrite`; they go to the disk with the next write. */
  private readonly unwritten = new Set<string>();
  private isHoldingBack = false;
  private readonly memories = new Map<string, Memory>();
  /** While `remembered` computes a result: the documents that it has read so far. */
  private sources?: Memory['sources'];

  /** Without a disk, nothing outlives the process. */
  constructor(private readonly disk?: Disk) {
    for (const [key, document] of disk?.read() ?? []) this.documents.set(key, { value: undefined, saved: patched(undefined, document) as object, edition: 0 });
  }

  has(key: string): boolean {
    return (this.documents.get(key)?.value ?? this.documents.get(key)?.saved) !== undefined;
  }

  /** The document, to read and to change. Don't keep it for a later step. */
  get<T extends object>(key: string, fresh: () => T): T {
    let document = this.documents.get(key);
    if (!document) this.documents.set(key, (document = { value: undefined, saved: undefined, edition: 0 }));
    this.touched.add(key);
    this.sources?.set(key, document.edition);
    document.value ??= document.saved ? copy(document.saved) : fresh();
    return document.value as T;
  }

  /** Caches the result of `work` until a document that it has read changes. */
  remembered<T>(name: string, work: () => T): T {
    let memory = this.memories.get(name);
    if (!memory || !this.areUnchanged(memory.sources)) {
      memory = this.workOut(work);
      // what this step has changed may yet be undone
      if (this.areUnchanged(memory.sources)) this.memories.set(name, memory);
    }
    if (this.sources) for (const [key, edition] of memory.sources) this.sources.set(key, edition);
    return memory.result as T;
  }

  private workOut(work: () => unknown): Memory {
    const outer = this.sources;
    const sources = (this.sources = new Map());
    try {
      return { result: work(), sources };
    } finally {
      this.sources = outer;
    }
  }

  private areUnchanged(sources: Memory['sources']): boolean {
    for (const [key, edition] of sources) {
      const document = this.documents.get(key) as Document;
      if (document.edition !== edition || (this.touched.has(key) && difference(document.saved, document.value, key) !== undefined)) return false;
    }
    return true;
  }

  keys(): Iterable<string> {
    return this.documents.keys();
  }

  /** What this step changed so far, by document; null stands where something is gone. */
  changes(): Map<string, object> {
    const changes = new Map<string, object>();
    for (const key of this.touched) {
      const { value, saved } = this.documents.get(key) as Document;
      const patch = difference(saved, value, key);
      if (patch !== undefined) changes.set(key, patch as object);
    }
    return changes;
  }

  /** Ends the step and keeps what it changed. */
  commit(changes = this.changes()): void {
    if (changes.size) {
      if (this.isHoldingBack) for (const key of changes.keys()) this.unwritten.add(key);
      else this.write([...changes.keys()]);
      // Through JSON, so that what is saved shares nothing with what the modules go on changing.
      for (const [key, patch] of changes) {
        const document = this.documents.get(key) as Document;
        document.saved = patched(document.saved, JSON.parse(JSON.stringify(patch))) as object;
        document.edition++;
      }
    }
    this.touched.clear();
  }

  /** Writes the steps of `run` to the disk together, at its end. Only for what the clock causes: if that is lost in a crash, it simply happens again. */
  inOneWrite(run: () => void): void {
    const wasHoldingBack = this.isHoldingBack;
    this.isHoldingBack = true;
    try {
      run();
    } finally {
      this.isHoldingBack = wasHoldingBack;
    }
    if (!wasHoldingBack && this.unwritten.size) this.write([]);
  }

  private write(changed: readonly string[]): void {
    const of = (keys: Iterable<string>, state: keyof Document) => [...keys].map(key => [key, this.documents.get(key)?.[state]]);
    this.disk?.write(Object.fromEntries([...of(this.unwritten, 'saved'), ...of(changed, 'value')]));
    this.unwritten.clear();
  }

  /** Ends the step and undoes its changes. */
  rollback(): void {
    for (const key of this.touched) (this.documents.get(key) as Document).value = undefined;
    this.touched.clear();
  }

  backUp(): void {
    this.disk?.backUp?.();
  }

  close(): void {
    this.disk?.close();
  }
}

export type Fields = Record<string, unknown>;
export const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null && !Array.isArray(value);

/** What turns `before` into `after`, the value of `field`; null marks a field that is gone, and undefined says that nothing differs. */
function difference(before: unknown, after: unknown, field: string): unknown {
  // by far the most usual case; what was saved is finite
  if (before === after && typeof after !== 'object') return undefined;
  if (typeof after === 'number' && !Number.isFinite(after)) throw new Error(`A save must not hold ${after}, but "${field}" does`);
  if (!isObject(after)) return same(before, after, field) ? undefined : after;
  let patch: Fields | undefined = isObject(before) ? undefined : {};
  const old = isObject(before) ? before : {};
  for (const key in after) {
    const value = after[key];
    if (value == null) continue;
    const change = difference(Object.hasOwn(old, key) ? old[key] : undefined, value, key);
    if (change !== undefined) (patch ??= {})[key] = change;
  }
  for (const key in old) if (after[key] == null) (patch ??= {})[key] = null;
  return patch;
}

function same(a: unknown, b: unknown, field: string): boolean {
  if (!Array.isArray(b)) return a === b;
  const old = Array.isArray(a) ? a : [];
  let isSame = a === old && old.length === b.length;
  // no early exit: every number is validated on the way
  for (let i = 0; i < b.length; i++) if (difference(old[i], b[i], field) !== undefined) isSame = false;
  return isSame;
}

/** Applies a patch of `difference` to `before`, in place. */
export function patched(before: unknown, patch: unknown): unknown {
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
