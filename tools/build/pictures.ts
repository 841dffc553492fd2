// Finds out which pictures and figures the game shows, has them drawn and puts them into the bundles.
import type { Table } from '../../content/schema';
import type { NodeData, PrefabData } from '../../src/engine/bundle';
import type { BundleWriter } from './bundle';
import type { Cache } from './cache';
import type { Names } from './code';
import type { Pool } from './pool';

interface Order {
  names: Names;
  layouts: ReadonlyMap<string, PrefabData>;
  tables: readonly Table[];
  /** Pictures and figures of the login road. */
  early: ReadonlySet<string>;
  /** Pictures of the very first scene. They lie in its bundle too, so that it shows them before all others come. */
  first: readonly string[];
  bundles: { script: BundleWriter; login: BundleWriter; res: BundleWriter };
  pool: Pool;
  cache: Cache;
  /** Changes with the pictures' code, and with the code that puts them on sheets. */
  artHash: string;
  drawHash: string;
  problems: string[];
}

/** Returns the paths that somebody draws; the others that are shown get a placeholder. */
export async function drawPictures({
  names,
  layouts,
  tables,
  early,
  first,
  bundles,
  pool,
  cache,
  artHash,
  drawHash,
  problems,
}: Order): Promise<ReadonlySet<string>> {
  const computed = await cache.of('paths', artHash, () => pool.run('paths'));
  const inTables = pathsInTables(tables);
  const shown = [...layouts.values()];
  const wanted = unique(
    [...shown.flatMap(layout => layout.pictures), ...names.pictures.keys(), ...inTables, ...computed].filter(path => !path.startsWith('spine/')),
  );
  const figures = unique(
    [...shown.flatMap(layout => figuresIn(layout.root)), ...names.skeletons.keys(), ...inTables, ...computed].filter(path => path.startsWith('spine/')),
  );

  const [described, looks] = await Promise.all([
    inParts(wanted, 40, paths => cache.of('pictures', [artHash, paths], () => pool.run('describe', paths))),
    inParts(figures, 8, paths => cache.of('figurelooks', [artHash, paths], () => pool.run('describeFigures', paths))),
  ]);
  const groups = new Map<string, { path: string; svg: string }[]>();
  const drawn = new Set<string>();
  wanted.forEach((path, at) => {
    const { group, scale, svg, missing } = described[at];
    if (!missing) drawn.add(path);
    const key = `${group}@${scale}`;
    groups.set(key, [...(groups.get(key) ?? []), { path, svg }]);
  });
  const below = (path: string) => [...drawn].filter(other => other.startsWith(`${path}/`)).map(other => other.slice(path.length + 1));
  for (const [path, file] of names.pictures) {
    // an atlas is called as its folder: ui/gift/gift
    if (/(\w+)\/\1$/.test(path)) bundles.res.addAtlas(path, below(path));
    else if (!drawn.has(path) && !below(path).length) problems.push(`${file}: nobody draws ${path}`);
  }

  const sheets = await Promise.all(
    [...groups].map(async ([key, members]) => {
      const made = await cache.of('sheets', [drawHash, members], () =>
        pool.run(
          'sheets',
          members.map(member => member.path),
        ),
      );
      return { name: key.replace(/@.*/, ''), made, isEarly: members.some(member => early.has(member.path)) };
    }),
  );
  for (const { name, made, isEarly } of sheets) for (const sheet of made) (isEarly ? bundles.login : bundles.res).addSheet(sheet, name);

  for (const sheet of await cache.of('sheets', [artHash, first], () => pool.run('sheets', first))) bundles.script.addSheet(sheet, 'first');

  const skeletons = await Promise.all(figures.map((path, at) => cache.of('figures', [drawHash, path, looks[at]], () => pool.run('skeleton', path))));
  figures.forEach((path, at) => {
    const { figure, sheet, missing } = skeletons[at];
    const bundle = early.has(path) ? bundles.login : bundles.res;
    bundle.addJson('SkeletonData', path, figure, path);
    bundle.addSheet(sheet, path);
    if (missing) problems.push(`${names.skeletons.get(path) ?? 'a table or layout'}: nobody draws the figure ${path}`);
  });
  return drawn;
}

const unique = (paths: readonly string[]) => [...new Set(paths)].sort();

/** Asks for a long list in parts, so that all threads have work. */
async function inParts<A, B>(list: readonly A[], size: number, ask: (part: readonly A[]) => Promise<B[]>): Promise<B[]> {
  const parts = Array.from({ length: Math.ceil(list.length / size) }, (_, at) => list.slice(at * size, (at + 1) * size));
  return (await Promise.all(parts.map(ask))).flat();
}

function pathsInTables(tables: readonly Table[]): string[] {
  const cells = tables.flatMap(({ rows }) => rows.flatMap(row => Object.values(row).flat()));
  return cells.filter((cell): cell is string => typeof cell === 'string' && /^(ui|icon|spine)\/\w[\w/]*\w$/.test(cell));
}

export function figuresIn(node: NodeData): string[] {
  const own = (node.components ?? []).flatMap(([name, props]) => (name === 'Skeleton' && props.path ? [props.path as string] : []));
  return [...own, ...(node.children ?? []).flatMap(figuresIn)];
}
