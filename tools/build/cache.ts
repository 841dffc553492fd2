// Remembers what a step made of the same inputs, so that only what has changed is made again.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { deserialize, serialize } from 'node:v8';
import { filesBelow, ifSound, writeWhole } from '../files';

export const hash = (input: string | Uint8Array) => createHash('sha1').update(input).digest('hex').slice(0, 16);

const DAY = 24 * 3600 * 1000;

/** The results of build steps on the disk, by a hash of their inputs. */
export class Cache {
  constructor(
    private readonly folder: string,
    private readonly isDraft = false,
  ) {}

  async of<T>(step: string, inputs: unknown, make: () => T | Promise<T>): Promise<T> {
    return this.read<T>(step, inputs) ?? this.write(step, inputs, await make());
  }

  /** For what is slow to compress: a draft build takes the finished result where there is one, and else makes a quick one. */
  async packed<T>(step: string, inputs: unknown, make: (isDraft: boolean) => Promise<T>): Promise<T> {
    return this.read<T>(step, inputs) ?? this.of(step, this.isDraft ? [inputs, 'draft'] : inputs, () => make(this.isDraft));
  }

  /** Caches many small results by name, and makes only those that are new. */
  async each<T>(step: string, inputs: unknown, names: readonly string[], make: (names: string[]) => Promise<T[]>): Promise<ReadonlyMap<string, T>> {
    const known = this.read<Map<string, T>>(step, inputs) ?? new Map<string, T>();
    const fresh = names.filter(name => !known.has(name));
    if (!fresh.length) return known;
    for (const [at, made] of (await make(fresh)).entries()) known.set(fresh[at], made);
    return this.write(step, inputs, known);
  }

  /** Removes, at most once a day, the entries that have not been used for a week. */
  clean() {
    const mark = join(this.folder, 'cleaned');
    if (existsSync(mark) && age(mark) < DAY) return;
    writeFileSync(mark, '');
    for (const file of filesBelow(this.folder)) if (age(file) > 7 * DAY) rmSync(file);
  }

  private fileOf = (step: string, inputs: unknown) => join(this.folder, step, hash(JSON.stringify(inputs)));

  private read<T>(step: string, inputs: unknown): T | undefined {
    const file = this.fileOf(step, inputs);
    if (!existsSync(file)) return undefined;
    if (age(file) > DAY) utimesSync(file, new Date(), new Date());
    return ifSound(() => deserialize(readFileSync(file)) as T);
  }

  private write<T>(step: string, inputs: unknown, made: T): T {
    const file = this.fileOf(step, inputs);
    mkdirSync(dirname(file), { recursive: true });
    writeWhole(file, serialize(made));
    return made;
  }
}

const age = (file: string) => Date.now() - statSync(file).mtimeMs;
