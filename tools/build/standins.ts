// What takes the place of source files that somebody is in the middle of changing, so that a fault in one keeps nobody else from the game.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from './places';

/** A file of which nothing can be used. It keeps its default, so that whoever gathers the defaults of many files needs no stand-in himself. */
const EMPTY = 'export default undefined;';

function lastCommit(file: string): string | undefined {
  try {
    return execFileSync('git', ['show', `HEAD:./${file}`], { cwd: ROOT, encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] });
  } catch {
    return undefined; // never committed, or no repository
  }
}

const isGameSource = (file: string) => /^(src|content|server)\//.test(file) && existsSync(join(ROOT, file));

/** Files are named from the project's root. */
export class StandIns {
  /** One line for each file that was replaced, with the reason. */
  readonly faults: string[] = [];
  constructor(readonly texts: Record<string, string> = {}) {}

  /** Takes back the first of these files that has changed since its last commit. False: none has. */
  takeBack(suspects: readonly string[], why: string): boolean {
    for (const file of new Set(suspects)) {
      if (file in this.texts || !isGameSource(file)) continue;
      const before = lastCommit(file);
      if (before === readFileSync(join(ROOT, file), 'utf8')) continue;
      this.replace(file, before ?? EMPTY, why);
      return true;
    }
    return false;
  }

  /** The last resort, when the file's last commit is of no use either. False: it is left out already. */
  leaveOut(file: string, why: string): boolean {
    if (this.texts[file] === EMPTY || !isGameSource(file)) return false;
    this.replace(file, EMPTY, why);
    return true;
  }

  private replace(file: string, text: string, why: string) {
    this.texts[file] = text;
    this.faults.push(`${file} is broken, ${text === EMPTY ? 'the game goes without it' : 'its last commit stands in'}: ${why}`);
  }
}
