// Finds out which pictures and figures the game shows, has them drawn and puts them into the bundles.
import { posix } from 'node:path';
import type { Table } from '../../content/schema';
import type { NodeData, PrefabData } from '../../src/engine/bundle';
import type { BundleWriter } from './bundle';
import type { Names } from './code';
import type { Look } from './looks';
import { printOf } from './sources';
import type { Workbench } from './workbench';

interface Order {
  names: Names;
  layouts: ReadonlyMap<string, PrefabData>;
  tables: readonly Table[];
  /** Pictures and figures of the login road. */
  early: ReadonlySet<string>;
  /** Pictures that everybody waits for between the login and the main scene. */
  entrance: ReadonlySet<string>;
  /** Pictures of the very first scene. They lie in its bundle too, so that it shows them before all others come. */
  first: readonly string[];
  bundles: { script: BundleWriter; login: BundleWriter; res: BundleWriter };
}

/** A picture or figure to be drawn: its fingerprint, and the file of the art that draws it (none for a placeholder). */
type Described = Look & { path: string; source?: string };

/** Groups of which a screen shows a few pictures, and how many neighbours by path share a sheet: one icon would bring a megabyte otherwise. */
const LOOSE: Readonly<Record<string, number>> = {
  things: 24,
  ways: 24,
  keepsakes: 19,
  heads_foes: 17,
  busts_1: 7,
  busts_2: 7,
  busts_3: 7,
  busts_4: 7,
  weapons: 6,
  rings: 1,
};

const isFigure = (path: string) => path.startsWith('spine/');
/** An atlas is named after its folder, as ui/gift/gift, and holds the pictures below that path. */
const isAtlas = (path: string) => /(\w+)\/\1$/.test(path);
const fileOf = (source: string) => posix.join('content/art', source);

/** Returns the paths that somebody draws; the others that are shown get a placeholder. */
export async function drawPictures(order: Order, bench: Workbench): Promise<ReadonlySet<string>> {
  const { names, early, entrance, first, bundles } = order;
  const { sources, cache, pool, problems, faults } = bench;
  const all = await describe(order, bench);
  const pictures = all.filter(({ path }) => !isFigure(path));
  const figures = all.filter(({ path }) => isFigure(path));

  const drawn = pictures.filter(({ source }) => source).map(({ path }) => path);
  const below = (path: string) => drawn.filter(other => other.startsWith(`${path}/`)).map(other => other.slice(path.length + 1));
  for (const path of new Set([...names.pictures.keys(), ...drawn.map(posix.dirname)])) if (isAtlas(path)) bundles.res.addAtlas(path, below(path));
  for (const [path, file] of names.pictures) if (!isAtlas(path) && !drawn.includes(path) && !below(path).length) problems.push(`${file}: nobody draws ${path}`);

  const membersOf = (all: readonly Described[]) => {
    const found = new Map<string, Described[]>();
    for (const picture of all) {
      const key = `${picture.group}@${picture.scale}`;
      found.set(key, [...(found.get(key) ?? []), picture]);
    }
    return found;
  };
  // a few pictures of a large group would bring all of it, unless the login has brought it already
  const isCrowded = (members: readonly Described[]) => !members.some(({ path }) => early.has(path)) && members.some(({ path }) => !entrance.has(path));
  const groups = membersOf(
    [...membersOf(pictures).values()].flatMap(members =>
      isCrowded(members) ? members.map(picture => (entrance.has(picture.path) ? { ...picture, group: 'entrance' } : picture)) : members,
    ),
  );
  const shares = [...groups.values()].flatMap(members => inParts(members, LOOSE[members[0].group]));
  const drawing = printOf(sources.worker, 'tools/build/draw.ts');
  const sheetsOf = async (members: readonly Described[]) => {
    const { sheets, failed } = await cache.packed('drawn', [drawing, members.map(({ path, look }) => [path, look])], isDraft =>
      pool.run('sheets', members, drawing, isDraft),
    );
    for (const { path, source } of members) if (failed[path]) faults.push(`${fileOf(source!)} can't draw ${path}: ${failed[path]}`);
    return sheets;
  };
  const [sheets, firstSheets, skeletons] = await Promise.all([
    Promise.all(shares.map(sheetsOf)),
    sheetsOf(pictures.filter(({ path }) => first.includes(path))),
    Promise.all(figures.map(figure => cache.of('figures', [drawing, figure.path, figure.look], () => pool.run('skeleton', figure)))),
  ]);

  shares.forEach((members, at) => {
    const bundle = members.some(({ path }) => early.has(path)) ? bundles.login : bundles.res;
    for (const sheet of sheets[at]) bundle.addSheet(sheet, members[0].group);
  });
  for (const sheet of firstSheets) bundles.script.addSheet(sheet, 'first');
  figures.forEach(({ path, source }, at) => {
    const { figure, sheet, failed } = skeletons[at];
    const bundle = early.has(path) ? bundles.login : bundles.res;
    bundle.addJson('SkeletonData', path, figure, path);
    bundle.addSheet(sheet, path);
    if (failed) faults.push(`${fileOf(source!)} can't draw ${path}: ${failed}`);
    if (!source) problems.push(`${names.skeletons.get(path) ?? 'a table or layout'}: nobody draws the figure ${path}`);
  });
  return new Set(drawn);
}

/** Fingerprints all pictures and figures that are shown. A file of the art is asked again only when code that it can reach has changed. */
async function describe({ names, layouts, tables }: Order, { sources: { art, worker }, cache, pool, faults, packages }: Workbench) {
  const offers = await cache.of('offers', [art.file, worker.file], () => pool.run('offers'));
  const inLayouts = [...layouts.values()].flatMap(({ pictures, root }) => [...pictures, ...figuresIn(root)]);
  const computed = offers.flatMap(({ paths }) => paths);
  const wanted = [...new Set([...inLayouts, ...names.pictures.keys(), ...names.skeletons.keys(), ...pathsInTables(tables), ...computed])].sort();
  const asking = [printOf(worker, 'tools/build/looks.ts'), printOf(art, 'content/art/family.ts'), packages];
  const answers = await Promise.all(
    offers.map(({ source, patterns }) =>
      cache.each(
        'looks',
        [printOf(art, fileOf(source)), asking],
        wanted.filter(path => patterns.some(pattern => pattern.test(path))),
        // in parts, so that all threads have work
        async paths => (await Promise.all(inParts(paths, 40).map(part => pool.run('describe', source, part)))).flat(),
      ),
    ),
  );
  const missing = await cache.of('looks', asking, () => pool.run('describeMissing'));
  return wanted.map((path): Described => {
    for (const [at, { source }] of offers.entries()) {
      const answer = answers[at].get(path);
      if (typeof answer === 'string') faults.push(`${fileOf(source)} can't draw ${path}: ${answer}`);
      else if (answer) return { ...answer, path, source };
    }
    return { ...missing, path };
  });
}

const inParts = <T>(list: readonly T[], size = list.length): T[][] =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, at) => list.slice(at * size, (at + 1) * size));

function pathsInTables(tables: readonly Table[]): string[] {
  const found: string[] = [];
  for (const { columns, rows } of tables) {
    const written = Object.keys(columns).filter(column => columns[column].startsWith('string'));
    for (const row of rows) for (const column of written) found.push(...([row[column] ?? []].flat() as string[]));
  }
  return found.filter(cell => /^(ui|icon|spine)\/\w[\w/]*\w$/.test(cell));
}

export function figuresIn(node: NodeData): string[] {
  const own = (node.components ?? []).flatMap(([name, props]) => (name === 'Skeleton' && props.path ? [props.path as string] : []));
  return [...own, ...(node.children ?? []).flatMap(figuresIn)];
}
