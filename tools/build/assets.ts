// Decides whether the bundles in dist must be made again: only when what goes into them has changed, which most changes of code don't do.
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { hash } from './cache';
import { namesInCode } from './code';
import { BUNDLES, ROOT } from './places';
import { allBelow, product } from './product';
import { type Bundled, bundleModule } from './sources';

export interface Findings {
  /** Sources that don't build or that throw. The game is built all the same, with stand-ins in their place. */
  faults: string[];
  /** The faults, names of things that don't exist, and whatever else is wrong. */
  problems: string[];
}

export type Sources = Record<'data' | 'art' | 'audio' | 'worker', Bundled>;

/** The findings, and a key that changes with the bundles. */
type Assets = Findings & { key: string };

export function buildAssets(isDraft: boolean): Promise<Assets> {
  return product<Assets>('assets', {
    isDraft,
    isThere: () => existsSync(join(BUNDLES, 'res/index.json')),
    async make(before) {
      const [data, art, audio, worker] = await Promise.all([
        bundleModule('tools/build/entry.data.ts'),
        ...['content/art/index.ts', 'content/audio/index.ts', 'tools/build/worker.ts'].map(entry => bundleModule(entry, { isTraced: true })),
      ]);
      const sources = { data, art, audio, worker };
      const names = namesInCode();
      const written = [...allBelow('content/documents', 'tools/build').files, 'package-lock.json'].map(file => readFileSync(join(ROOT, file), 'utf8'));
      const key = hash(
        JSON.stringify([Object.values(sources).map(({ file, faults }) => [file, faults]), Object.values(names).map(found => [...found]), written]),
      );
      const inputs = allBelow('src', 'content');
      if (before?.key === key && !before.faults.length) return { made: before, inputs };
      // imported late, so that a start with nothing to build is quick
      const { writeBundles } = await import('./index');
      return { made: { ...(await writeBundles(sources, names, isDraft)), key }, inputs };
    },
  });
}
