// What can be built, each only when its sources have changed: the bundles and the client in dist, and client and server for tests and tools.
import { existsSync, mkdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { sweep, writeWhole } from '../files';
import { buildAssets, type Findings } from './assets';
import { shipCredits } from './credits';
import { writeManifest } from './manifest';
import { DIST } from './places';
import { product, sourcesAndGlobs, together } from './product';
import { type Bundled, bundleModule } from './sources';
import { StandIns } from './standins';

export const buildServer = () => bundleModule('tools/build/entry.server.ts', { isMapped: true });
/** The client without a browser. */
export const buildTestClient = () => bundleModule('tests/client.ts', { isScript: true, isMapped: true });

/** The client for browsers. It can't be tried out in Node.js, so it takes over the stand-ins that the test client has needed. */
function buildClient(isDraft: boolean) {
  return product<{ faults: string[]; files: string[] }>('client', {
    isDraft,
    isThere: ({ files }) => files.every(file => existsSync(join(DIST, file))),
    async make() {
      const [tried, { bundle }] = await Promise.all([buildTestClient(), import('./vite')]);
      const standIns = new StandIns({ ...tried.standIns });
      // always the players' client, also when a test runs the build
      const mode = isDraft ? 'draft' : 'production';
      const built = await bundle({ mode, define: { 'import.meta.env.DEV': 'false' }, build: { write: false } }, standIns);
      mkdirSync(join(DIST, 'code'), { recursive: true });
      for (const file of built.files) writeWhole(join(DIST, file.fileName), 'code' in file ? file.code : file.source);
      const files = built.files.map(file => file.fileName);
      sweep(join(DIST, 'code'), new Set(files.map(file => basename(file))));
      const faults = [...tried.faults, ...standIns.faults];
      return { made: { faults, files }, inputs: together(sourcesAndGlobs(Object.keys(built.graph)), { files: ['vite.config.ts'], folders: [] }) };
    },
  });
}

function sum({ faults, problems }: Findings, ...others: { faults: string[] }[]): Findings {
  const all = [...new Set([...faults, ...others.flatMap(other => other.faults)])];
  return { faults: all, problems: [...new Set([...all, ...problems])] };
}

/** All that the game needs in a browser. A draft plays and looks the same; only its files are larger. */
export async function buildAll({ isDraft = false } = {}): Promise<Findings & { server: Bundled }> {
  const [assets, client, server] = await Promise.all([buildAssets(isDraft), buildClient(isDraft), buildServer()]);
  shipCredits();
  writeManifest(client.files);
  // an open page of play.html loads itself again when this changes
  writeWhole(join(DIST, 'built.json'), JSON.stringify([assets.key, client.files]));
  return { ...sum(assets, client, server), server };
}

/** All that the game needs without a browser. */
export async function buildForFlows(): Promise<Findings & { client: Bundled; server: Bundled }> {
  const [assets, client, server] = await Promise.all([buildAssets(true), buildTestClient(), buildServer()]);
  return { ...sum(assets, client, server), client, server };
}
