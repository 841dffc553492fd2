// Runs Vite on a tree in which somebody may be in the middle of a change.
import { isAbsolute, join } from 'node:path';
import { stripVTControlCharacters } from 'node:util';
import { build, type InlineConfig, minifySync, type Plugin } from 'vite';
import { hash } from './cache';
import { fromRoot, ROOT } from './places';
import type { StandIns } from './standins';

interface Fault {
  /** The file with the error. */
  id?: string;
  /** For an import of a name that isn't there: the file that should have it. */
  exporter?: string;
  message: string;
}

/** The files that went into a bundle, with those that each imports. `code` is a hash of what it does: comments, types and blanks don't count. */
export type Graph = Record<string, { imports: string[]; code?: string }>;

const isOwn = (id: string) => isAbsolute(id) && !/node_modules|\?/.test(id);

/** Builds, and returns all output files. A source that can't be built gets a stand-in. isTraced: the graph has the hashes, too. */
export async function bundle(config: InlineConfig, standIns: StandIns, isTraced = false) {
  // Vite cuts the paths of styles there
  if (ROOT.includes('#')) throw Object.assign(new Error('no folder on the way there may have a # in its name'), { code: 'EINVAL' });
  for (;;) {
    const graph: Graph = {};
    const plugin: Plugin = {
      name: 'sources',
      enforce: 'pre',
      // no hook without stand-ins: a call for every file is slow
      load: Object.keys(standIns.texts).length ? id => standIns.texts[fromRoot(id)] : undefined,
      buildEnd(error) {
        if (error) return;
        for (const id of [...this.getModuleIds()].filter(isOwn)) {
          const module = this.getModuleInfo(id)!;
          graph[fromRoot(id)] = {
            imports: [...module.importedIds, ...module.dynamicallyImportedIds].filter(isOwn).map(fromRoot),
            code: isTraced ? hash(minifySync('code.mjs', module.code ?? '', { compress: false, mangle: false }).code) : undefined,
          };
        }
      },
    };
    try {
      const result = await build({ ...config, root: ROOT, logLevel: 'silent', plugins: [plugin] });
      return { files: [result].flat().flatMap(part => ('output' in part ? part.output : [])), graph };
    } catch (error) {
      const { errors: faults = [] } = error as { errors?: Fault[] };
      // what the disk refuses to read is no fault of the source; for an unreadable package, hundreds would get stand-ins
      const unread = faults.find(({ message }) => /\(os error \d+\)/.test(message));
      if (unread) throw Object.assign(new Error(unread.message.match(/Could not load .*/)?.[0]), { code: 'EIO' });
      if (!mend(faults, standIns)) throw error;
    }
  }
}

/** Gives one of the faulty files a stand-in. False when nothing more can be done. */
function mend(faults: readonly Fault[], standIns: StandIns): boolean {
  const told = faults.flatMap(({ id, exporter, message }) =>
    id ? [{ files: [id, exporter ?? id].map(file => fromRoot(isAbsolute(file) ? file : join(ROOT, file))), why: stripVTControlCharacters(message) }] : [],
  );
  // one at a time: the other faults may only follow from it
  return told.some(({ files, why }) => standIns.takeBack(files, why)) || told.some(({ files, why }) => standIns.leaveOut(files[0], why));
}
