// A build product: made of source files, and made again only when one of them has changed. Many processes may ask for it at once; one makes it.
import { existsSync, mkdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { alone } from '../alone.mjs';
import { filesBelow, ifSound, writeWhole } from '../files';
import { hash } from './cache';
import { CACHE, fromRoot, ROOT } from './places';

const NOTES = join(CACHE, 'products');

/** What something was made of, named from the project's root. */
export interface Inputs {
  files: string[];
  /** Folders that are searched by a glob, so that a new file in them counts as a change, too. */
  folders: [folder: string, ending: string][];
}

interface Note<T> {
  inputs: Inputs;
  /** The stamp of the inputs when it was made; empty when one changed meanwhile, or is broken. */
  stamp: string;
  /** When the making began, in milliseconds since 1970. */
  begun: number;
  isDraft: boolean;
  made: T;
}

/** The clock of the file system may lag so many milliseconds. */
const LAG = 20;

const changedAt = (file: string) => statSync(join(ROOT, file), { throwIfNoEntry: false })?.ctimeMs ?? 0;
const foundIn = (folders: Inputs['folders']) =>
  folders
    .flatMap(([folder, ending]) => filesBelow(join(ROOT, folder), ending))
    .filter(file => !file.endsWith('.test.ts'))
    .map(fromRoot);
const stampOf = ({ files, folders }: Inputs) => hash(JSON.stringify([files.map(changedAt), foundIn(folders)]));

/** All files below these folders. */
export const allBelow = (...names: string[]): Inputs => {
  const folders = names.map((name): [string, string] => [name, '']);
  return { files: foundIn(folders), folders };
};
export const together = (...all: Inputs[]): Inputs => ({
  files: [...new Set(all.flatMap(({ files }) => files))],
  folders: all.flatMap(({ folders }) => folders),
});

/** These source files, and the folders in which they look for more. */
export function sourcesAndGlobs(files: string[]): Inputs {
  const folders = files.flatMap(file => {
    const globs = existsSync(join(ROOT, file)) ? [...readFileSync(join(ROOT, file), 'utf8').matchAll(/import\.meta\.glob.*?\((.*)/g)] : [];
    return globs
      .flatMap(([, patterns]) => [...patterns.matchAll(/'([./][^'*]*)[^']*\*([^'*]*)'/g)])
      .map(([, folder, ending]): [string, string] => [join(folder.startsWith('/') ? '.' : dirname(file), folder), ending]);
  });
  return { files, folders };
}

interface Order<T> {
  /** A draft is quicker to make and larger to load. What is finished serves as a draft, too. */
  isDraft?: boolean;
  /** Whether what was made is still on the disk. */
  isThere(made: T): boolean;
  /** Makes the product. before: the last one, if only its inputs have changed. */
  make(before?: T): Promise<{ made: T; inputs: Inputs }>;
}

export async function product<T extends { faults: string[] }>(name: string, { isDraft = false, isThere, make }: Order<T>): Promise<T> {
  mkdirSync(NOTES, { recursive: true });
  const file = join(NOTES, `${name}.json`);
  const asked = Date.now();
  return alone(join(NOTES, `${name}.lock`), async () => {
    const note = ifSound(() => JSON.parse(readFileSync(file, 'utf8')) as Note<T>);
    const last = note && (isDraft || !note.isDraft) && isThere(note.made) ? note : undefined;
    // a build that another process began while we waited has our changes in it, whatever has changed since; unless its clock ran ahead
    if (last && ((last.begun > asked && last.begun <= Date.now()) || last.stamp === stampOf(last.inputs))) return last.made;
    rmSync(file, { force: true });
    const begun = Date.now();
    const { made, inputs: own } = await make(last?.made);
    const inputs = together(own, allBelow('tools/build'), { files: ['package-lock.json'], folders: [] });
    const stamp = stampOf(inputs);
    const isSettled = [...inputs.files, ...foundIn(inputs.folders)].every(input => changedAt(input) && changedAt(input) < begun - LAG);
    // with faults it is made again next time: perhaps the disk has only refused a file for a moment
    writeWhole(file, JSON.stringify({ inputs, stamp: isSettled && !made.faults.length ? stamp : '', begun, isDraft, made } satisfies Note<T>));
    return made;
  });
}
