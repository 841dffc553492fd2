// The Core of a place in the team: points make cells in its five elements, Currents fill them.
import { attrdata, setTypeAttr } from './attributes';
import { sumBy } from './maths';

export const CORE_TYPES = [1, 2, 3, 4, 5] as const;
/** Cells of one element at most. */
export const CELLS = 5;
export const ALL_POINTS = 150;
export const TOP_CURRENT = 5;
/** The number of Currents of a kind that merge into one of the next level. */
export const MERGED = 5;
export const currentID = (type: number, level: number): number => 230000 + 100 * type + level;

export const EFFECTS = [1, 2, 3, 4] as const;
type CurrentRow = Readonly<Record<'dantianNum' | `${'effectType' | 'effectValue'}${(typeof EFFECTS)[number]}`, number>>;

/** Rows of dantiangangqi by id, and of dantianzhoutian by element. */
export interface CoreTables {
  current(id: number): CurrentRow | undefined;
  orbit(type: number): { readonly effectType1: number; readonly effectValue1: number } | undefined;
}
/** The elements of one Core, with the Currents that are set into each. */
type Streams = readonly { readonly type: number; readonly gangqiIds: readonly number[] }[];

/** Cells that these Currents take. */
export const cellsOf = (tables: CoreTables, ids: readonly number[] = []): number => sumBy(ids, id => tables.current(id)?.dantianNum ?? 0);

/** What the Currents give, and the cells that they fill. */
export function coreAttributes(tables: CoreTables, streams: Streams): attrdata {
  const attr = new attrdata();
  for (const { type, gangqiIds } of streams) {
    for (const row of gangqiIds.flatMap(id => tables.current(id) ?? []))
      for (const k of EFFECTS) setTypeAttr(attr, row[`effectValue${k}`], row[`effectType${k}`]);
    const orbit = tables.orbit(type);
    if (orbit) setTypeAttr(attr, orbit.effectValue1 * Math.min(CELLS, cellsOf(tables, gangqiIds)), orbit.effectType1);
  }
  return attr;
}

/** A Core's Unity level, which decides its battle buffs: the number of Currents in the element with the fewest. */
export const unityLevel = (streams: Streams): number =>
  Math.min(CELLS, ...CORE_TYPES.map(type => streams.find(stream => stream.type === type)?.gangqiIds.length ?? 0));
