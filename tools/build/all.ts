// Builds what has changed since the last time: the bundles and the client, together in dist.
import { existsSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { build } from 'vite';
import { filesBelow } from '../files';
import { hash } from './cache';
import { buildAssets } from './index';
import { ROOT } from './sources';

export const DIST = join(ROOT, 'dist');
const STAMP = join(DIST, 'built.json');

/** Changes whenever a source file does. */
function fingerprint(): string {
  const files = ['src', 'content', 'tools/build'].flatMap(folder => filesBelow(join(ROOT, folder)));
  const all = [...files, ...['index.html', 'vite.config.ts', 'package-lock.json'].map(file => join(ROOT, file))];
  return hash(all.map(file => `${file} ${statSync(file).mtimeMs} ${statSync(file).size}`).join('\n'));
}

async function buildClient() {
  rmSync(join(DIST, 'code'), { recursive: true, force: true });
  await build({ root: ROOT, logLevel: 'warn' });
}

/** Returns what is wrong with the sources: names that nothing stands behind. */
export async function buildAll(): Promise<string[]> {
  const sources = fingerprint();
  const last = existsSync(STAMP) ? (JSON.parse(readFileSync(STAMP, 'utf8')) as { sources: string; problems: string[] }) : undefined;
  if (last?.sources === sources) return last.problems;
  rmSync(STAMP, { force: true });
  const [problems] = await Promise.all([buildAssets(), buildClient()]);
  writeFileSync(STAMP, JSON.stringify({ sources, problems }));
  return problems;
}
