// Builds what has changed since the last time: the bundles and the client, together in dist.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { basename, join } from 'node:path';
import { alone, filesBelow, sweep, writeWhole } from '../files';
import type { Findings } from './index';
import { CACHE, DIST, ROOT } from './places';

const STAMP = join(DIST, 'built.json');

/** Changes whenever a source file does. */
function fingerprint(): string {
  const files = ['src', 'content', 'tools/build'].flatMap(folder => filesBelow(join(ROOT, folder)));
  const all = [
    ...files,
    ...['index.html', 'play.html', 'tools/page.ts', 'tests/hands.ts', 'vite.config.ts', 'package-lock.json'].map(file => join(ROOT, file)),
  ];
  const hash = createHash('sha1');
  for (const file of all) hash.update(`${file} ${statSync(file).mtimeMs} ${statSync(file).size}\n`);
  return hash.digest('hex');
}

async function buildClient(): Promise<string[]> {
  const { bundle } = await import('./vite');
  const problems: string[] = [];
  // whoever builds, tests too: this is the client for players
  const files = await bundle({ define: { 'import.meta.env.DEV': 'false' } }, problems);
  sweep(join(DIST, 'code'), new Set(files.map(file => basename(file.fileName))));
  return problems;
}

interface Build {
  sources: string;
  /** Milliseconds since 1970. */
  begun: number;
  findings: Findings;
}

export async function buildAll(): Promise<Findings> {
  mkdirSync(CACHE, { recursive: true });
  const asked = Date.now();
  return alone(join(CACHE, 'building'), async () => {
    const sources = fingerprint();
    const last = existsSync(STAMP) ? (JSON.parse(readFileSync(STAMP, 'utf8')) as Build) : undefined;
    // what somebody else has begun to build while we waited has our changes in it, whatever he changes now
    if (last && (last.sources === sources || last.begun > asked)) return last.findings;
    rmSync(STAMP, { force: true });
    const begun = Date.now();
    // loaded only now: a start with nothing to build is quick
    const { buildAssets } = await import('./index');
    const [faults, { problems, missing }] = await Promise.all([buildClient(), buildAssets()]);
    const findings = { problems: [...new Set([...faults, ...problems])], missing };
    writeWhole(STAMP, JSON.stringify({ sources, begun, findings } satisfies Build));
    return findings;
  });
}
