// Loads the typed sources: bundled into one file, so that hundreds of small modules cost one import and every build sees them fresh.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync } from 'node:fs';
import { join, relative, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { writeWhole } from '../files';
import { CACHE, ROOT } from './places';
import { bundle } from './vite';

const MODULES = join(CACHE, 'modules');

/**
 * Bundles a module with all that it imports, and returns the file, whose name changes with its content.
 * Packages stay outside, unless the file is a script that shall run in a context of its own: that one puts its exports into `exports`.
 */
export async function bundleModule(entry: string, problems: string[], form: 'module' | 'script' = 'module'): Promise<string> {
  const isScript = form === 'script';
  const [{ code }] = (await bundle(
    {
      configFile: false,
      // its module form can't be imported by name in Node.js
      ssr: { noExternal: isScript || ['maxrects-packer'] },
      build: {
        ssr: join(ROOT, entry),
        write: false,
        minify: false,
        target: 'node20',
        sourcemap: 'inline',
        // errors then name the true source, wherever the file lies
        rolldownOptions: {
          output: { format: isScript ? 'cjs' : 'es', codeSplitting: false, sourcemapPathTransform: source => relative(MODULES, resolve(ROOT, 'dist', source)) },
        },
      },
    },
    problems,
  )) as { code: string }[];
  const file = join(MODULES, `${createHash('sha1').update(code).digest('hex').slice(0, 16)}.${isScript ? 'cjs' : 'mjs'}`);
  if (!existsSync(file)) {
    mkdirSync(MODULES, { recursive: true });
    // several programs may want it at once
    writeWhole(file, code);
  }
  return file;
}

export const importModule = async <T>(file: string): Promise<T> => (await import(pathToFileURL(file).href)) as T;
