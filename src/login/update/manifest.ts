// What a release of the game consists of. The build writes it; an app compares its own with the server's.

/** The manifest's file name, in the folder of the files that it lists. */
export const MANIFEST = 'manifest.json';

export interface Entry {
  path: string;
  sha256: string;
  size: number;
}

export interface Manifest {
  /** Numbers joined by dots, such as 1.2.0. */
  version: string;
  /** The URL of the folder that holds later releases, with a slash at its end. */
  packageUrl: string;
  assets: Entry[];
}

const matches = (value: unknown, form: RegExp) => typeof value === 'string' && form.test(value);
/** A path that stays inside its folder: no segment begins with a dot, and no character has a special meaning in a URL. */
const INSIDE = /^\w[\w.-]*(\/\w[\w.-]*)*$/;

const isEntry = (entry?: Partial<Entry>) =>
  matches(entry?.path, INSIDE) && entry?.path !== MANIFEST && matches(entry?.sha256, /^[\da-f]{64}$/) && Number.isSafeInteger(entry?.size);

/** Reads a manifest; undefined unless all of it is valid. */
export function parseManifest(bytes: Uint8Array): Manifest | undefined {
  try {
    const { version, packageUrl, assets } = JSON.parse(new TextDecoder().decode(bytes));
    const isSound = matches(version, /^\d+(\.\d+)*$/) && matches(packageUrl, /\/$/) && assets.length > 0 && assets.every(isEntry);
    return isSound ? { version, packageUrl, assets } : undefined;
  } catch {
    return undefined;
  }
}

/** Below 0 when b is the newer one. */
export function compareVersions(a: string, b: string): number {
  const [ours, theirs] = [a, b].map(version => version.split('.').map(Number));
  const difference = ours.map((number, at) => number - (theirs[at] ?? 0)).find(Boolean);
  return difference ?? (theirs.length > ours.length ? -1 : 0);
}

/** The files of a release that the installed one lacks, or has with another content. */
export function differences(installed: Manifest, release: Manifest): Entry[] {
  const known = new Map(installed.assets.map(({ path, sha256 }) => [path, sha256]));
  return release.assets.filter(({ path, sha256 }) => known.get(path) !== sha256);
}
