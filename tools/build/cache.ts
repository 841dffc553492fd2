// Remembers what a step made of the same inputs, so that only what has changed is made again.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, rmSync, statSync, utimesSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { deserialize, serialize } from 'node:v8';
import { filesBelow, writeWhole } from '../files';

export const hash = (input: string | Uint8Array) => createHash('sha1').update(input).digest('hex').slice(0, 16);

const DAY = 24 * 3600 * 1000;

export class Cache {
  constructor(private readonly folder: string) {}

  async of<T>(step: string, inputs: unknown, make: () => T | Promise<T>): Promise<T> {
    const file = join(this.folder, step, hash(JSON.stringify(inputs)));
    if (existsSync(file)) {
      if (Date.now() - statSync(file).mtimeMs > DAY) utimesSync(file, new Date(), new Date());
      return deserialize(readFileSync(file)) as T;
    }
    const made = await make();
    mkdirSync(dirname(file), { recursive: true });
    writeWhole(file, serialize(made));
    return made;
  }

  /** Forgets what nobody has asked for in two weeks. */
  clean() {
    for (const file of filesBelow(this.folder)) if (Date.now() - statSync(file).mtimeMs > 14 * DAY) rmSync(file);
  }
}
