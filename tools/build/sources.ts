// Loads the typed sources: bundled into one file, so that hundreds of small modules cost one import and every build sees them fresh.
import { existsSync, mkdirSync } from 'node:fs';
import { basename, join, relative, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { sweep, writeWhole } from '../files';
import { hash } from './cache';
import { CACHE, ROOT } from './places';
import { product, sourcesAndGlobs } from './product';
import { StandIns } from './standins';
import { tryOut } from './trial';
import type { Graph } from './vite';

export interface Bundled {
  /** The bundled file, whose name changes with its content. */
  file: string;
  graph: Graph;
  /** Broken sources, and the texts that took their place. */
  faults: string[];
  standIns: Record<string, string>;
}

interface Form {
  /** Whether it is a script for a vm context of its own: it has its packages inside and puts its exports into `exports`. */
  isScript?: boolean;
  /** Whether it gets a source map, by which whoever loads it can trace errors to the true source. */
  isMapped?: boolean;
  /** Whether its graph gets the hashes that printOf needs. */
  isTraced?: boolean;
}

/** Bundles a module with all that it imports and tries it out. A source that doesn't build, or throws in the trial, gets a stand-in. */
export function bundleModule(entry: string, form: Form = {}): Promise<Bundled> {
  const name = entry.replace(/\.ts$/, '').replaceAll('/', '_') + (form.isTraced ? '_traced' : '');
  const folder = join(CACHE, 'modules', name);
  return product<Bundled>(name, {
    isThere: ({ file }) => existsSync(file),
    async make(before) {
      const standIns = new StandIns();
      for (;;) {
        const { file, graph } = await writeBundle(entry, form, folder, standIns);
        const isTried = file === before?.file && !before.faults.length;
        const crash = isTried ? undefined : await tryOut(file);
        // a package that the disk refuses is no fault of a source
        if (crash && !crash.suspects.length) throw Object.assign(new Error(crash.why), { code: 'EIO' });
        if (crash && standIns.takeBack(crash.suspects, crash.why)) continue;
        const faults = crash ? [...standIns.faults, `${crash.suspects[0]} is broken, and nothing can stand in: ${crash.why}`] : standIns.faults;
        sweep(folder, new Set([basename(file), `${basename(file)}.map`]));
        return { made: { file, graph, faults, standIns: standIns.texts }, inputs: sourcesAndGlobs(Object.keys(graph)) };
      }
    },
  });
}

async function writeBundle(entry: string, { isScript, isMapped, isTraced }: Form, folder: string, standIns: StandIns) {
  // imported late, so that a start with nothing to build is quick
  const { bundle } = await import('./vite');
  const { files, graph } = await bundle(
    {
      configFile: false,
      // its module form can't be imported by name in Node.js
      ssr: { noExternal: isScript || ['maxrects-packer'] },
      build: {
        ssr: join(ROOT, entry),
        write: false,
        minify: false,
        target: 'node20',
        sourcemap: 'hidden',
        rolldownOptions: {
          output: {
            format: isScript ? 'cjs' : 'es',
            // as strict as the module that browsers run
            strict: true,
            codeSplitting: false,
            sourcemapExcludeSources: true,
            sourcemapPathTransform: source => relative(folder, resolve(ROOT, 'dist', source)),
          },
        },
      },
    },
    standIns,
    isTraced,
  );
  const [{ code }, map] = files as unknown as [{ code: string }, { source: string }];
  const file = join(folder, `${hash(code)}.${isScript ? 'cjs' : 'mjs'}`);
  mkdirSync(folder, { recursive: true });
  writeWhole(`${file}.map`, map.source);
  writeWhole(file, isMapped ? `${code}\n//# sourceMapping${'URL'}=${basename(file)}.map` : code);
  return { file, graph };
}

/** A hash of all code that a file of a traced bundle can reach: what it makes stays the same as long as this does. */
export function printOf({ graph }: Bundled, file: string): string {
  if (!graph[file]?.code) throw new Error(`${file} is not in the bundle`);
  const reached = new Set([file]);
  for (const next of reached) for (const other of graph[next].imports) reached.add(other);
  return hash(JSON.stringify([...reached].sort().map(one => [one, graph[one].code])));
}

export const importModule = async <T>({ file }: Bundled): Promise<T> => (await import(pathToFileURL(file).href)) as T;
