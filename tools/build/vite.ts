// Runs Vite on a tree in which somebody may be in the middle of a change.
import { execFileSync } from 'node:child_process';
import { relative } from 'node:path';
import { build, type InlineConfig, type Plugin } from 'vite';
import { ROOT } from './places';

interface Fault {
  /** The file that it is in. */
  id?: string;
  message: string;
}

function lastCommit(file: string): string | undefined {
  try {
    return execFileSync('git', ['show', `HEAD:./${file}`], { cwd: ROOT, encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] });
  } catch {
    return undefined; // never committed, or no repository
  }
}

/** A file of which nothing can be used. It keeps its default, so that whoever gathers the defaults of many files needs no stand-in himself. */
const EMPTY = 'export default undefined;';

/**
 * Builds, and returns all output files. For a source that can't be built its last commit stands in, or nothing when that is of no use either.
 * So a fault in one file doesn't keep others from seeing the game. Each is a problem that the build ends with.
 */
export async function bundle(config: InlineConfig, problems: string[]) {
  const replaced = new Map<string, string>();
  const standIns: Plugin = { name: 'stand-ins', enforce: 'pre', load: id => replaced.get(id) };
  for (;;) {
    try {
      const result = await build({ ...config, root: ROOT, logLevel: 'silent', plugins: [standIns] });
      return [result].flat().flatMap(part => ('output' in part ? part.output : []));
    } catch (error) {
      const faults = ((error as { errors?: Fault[] }).errors ?? []).filter(({ id }) => id && replaced.get(id) !== EMPTY);
      if (!faults.length) throw error;
      for (const { id, message } of faults) {
        const file = relative(ROOT, id!);
        const before = replaced.has(id!) ? undefined : lastCommit(file);
        if (!replaced.has(id!)) problems.push(`${file} can't be built, ${before ? 'its last commit stands in' : 'the game goes without it'}: ${message}`);
        replaced.set(id!, before ?? EMPTY);
      }
    }
  }
}
