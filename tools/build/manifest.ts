// The manifest of the built game, by which installed apps find out what has changed.
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Bytes } from '../../src/engine/appfiles';
import type { BundleIndex } from '../../src/engine/bundle';
import { MANIFEST, type Manifest, parseManifest } from '../../src/login/update/manifest';
import { writeWhole } from '../files';
import { BUNDLES, DIST, ROOT } from './places';

/** Where installed apps look for the next release: beside their page. Another host must stand in TRUSTED_HOSTS, too. */
const PACKAGE_URL = './';

/** Contents by their paths in dist. */
export type Files = Map<string, Bytes>;

export const sha256 = (bytes: Uint8Array): string => createHash('sha256').update(bytes).digest('hex');

/** The files of a release: these of the client, and all that the bundles name. Older files that still lie beside them are left out. */
export function releasedFiles(client: readonly string[] = []): Files {
  const read = (path: string) => [path, readFileSync(join(DIST, path))] as const;
  const bundles = readdirSync(BUNDLES).flatMap(name => {
    const index = read(`bundles/${name}/index.json`);
    const { sheets, audio, fonts, packs }: BundleIndex = JSON.parse(index[1].toString());
    const named = new Set([...[...sheets, ...Object.values(audio), ...Object.values(fonts)].map(({ file }) => file), ...packs]);
    return [index, ...[...named].map(file => read(`bundles/${name}/${file}`))];
  });
  return new Map([...client.map(read), ...bundles]);
}

export const manifestOf = (files: Files, version: string): Manifest => ({
  version,
  packageUrl: PACKAGE_URL,
  assets: [...files].map(([path, bytes]) => ({ path, sha256: sha256(bytes), size: bytes.length })),
});

/** Writes the manifest. Its version is the project's plus the second of the build, so it rises whenever a file has changed, and only then. */
export function writeManifest(client: readonly string[]): void {
  const file = join(DIST, MANIFEST);
  const { version } = JSON.parse(readFileSync(join(ROOT, 'package.json'), 'utf8'));
  const manifest = manifestOf(releasedFiles(client), `${version.replace(/[-+].*/, '')}.${Math.floor(Date.now() / 1000)}`);
  const last = existsSync(file) ? parseManifest(readFileSync(file)) : undefined;
  if (JSON.stringify({ ...last, version: manifest.version }) !== JSON.stringify(manifest)) writeWhole(file, JSON.stringify(manifest));
}
