// Stand-ins for source files that are broken in the middle of a change, so that one developer's fault doesn't stop the others' builds.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from './places';

/** The stand-in for a file of which no version builds. It keeps a default export, so that a file that globs many defaults still builds. */
const EMPTY = 'export default undefined;';

function lastCommit(file: string): string | undefined {
  try {
    return execFileSync('git', ['show', `HEAD:./${file}`], { cwd: ROOT, encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] });
  } catch {
    return undefined; // never committed, or no repository
  }
}

const isGameSource = (file: string) => /^(src|content|server)\//.test(file) && existsSync(join(ROOT, file));

/** The broken files of one build, named from the project's root, and the texts that replace them. */
export class StandIns {
  /** One line for each file that was replaced, with the reason. */
  readonly faults: string[] = [];
  constructor(readonly texts: Record<string, string> = {}) {}

  /** Replaces the first of these files that has changed since its last commit with that commit. False when none has changed. */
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

  /** Replaces a file with EMPTY, when its last commit doesn't help either. False when it is left out already. */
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
