// Lookups that are made of some tables: their rows, grouped by what the game searches for.
import type { Row, Tables } from '../../content/schema';
import { mergeBuffs, type Stored } from '../rules/buffs';
import type { configdb } from './configdb';
import type { Lookups, TableOf } from './configtables';
import { AssetType, resmanager } from './resmanager';
import { type LaterTable, later } from './sheet';

type Post = (table: LaterTable<Stored>, db: configdb) => void;

/**
 * The name serves only the type of the rows and isn't checked at run time. It is the name in the
 * schema, which may differ from that of the loaded table: xinfaleveltmp is read as 'xinfalevel'.
 */
const rowsOf = <N extends keyof Tables>(_name: N, table: LaterTable<Stored>): Row<N>[] => Object.values(table());

/** Groups a table's rows by two of their columns. The table itself is dropped: only the groups are read. */
const byTwo =
  (from: string, to: keyof Lookups, first: string, second: string): Post =>
  (table, db) => {
    // With godID and godLv as columns, the row of god 7 at level 2 lands in groups[7][2]. A later
    // row with the same pair replaces the earlier one.
    db.setLookup(to, () => {
      const groups: Record<number, Stored> = {};
      for (const row of Object.values(table())) (groups[row[first]] ??= {})[row[second]] = row;
      return groups as never;
    });
    db.dropTable(from);
  };

/**
 * Gives each point a list of its rows by rising level. A place in the list is not a level: if only
 * levels 10 and 20 are passed in, they stand at 0 and 1.
 */
function levelsByPoint(rows: Row<'xinfalevel'>[]): Record<number, Row<'xinfalevel'>[]> {
  const points: Record<number, Record<number, Row<'xinfalevel'>>> = {};
  // Whole-number keys are listed in ascending order, so levels that arrive as 3, 1, 2 come out as
  // 1, 2, 3 without a sort. Of two rows with the same point and level the last one stays.
  for (const row of rows) (points[row.point] ??= {})[row.lv] = row;
  return Object.fromEntries(Object.entries(points).map(([point, levels]) => [point, Object.values(levels)]));
}

/** Loads the table of effects that a table of buffs needs, and merges the two. */
const withEffects =
  (from: string, path: string, keep: (merge: LaterTable<never>, db: configdb) => void): Post =>
  (table, db) => {
    // The merged table is registered only in this callback, so it isn't there yet when the buffs
    // themselves have just been loaded.
    resmanager.instance.loadResource(AssetType.JsonAsset, path, () => {
      const effects = db.tableLater(path);
      // Both tables are read inside the function, not here. If there are no effects, the buffs are
      // merged with an empty table.
      const merge = later(() => mergeBuffs(table(), effects() ?? {}) as never);
      // The merge is handed over first, and only then are its two sources let go: the table of
      // buffs by name and the effects by path.
      keep(merge, db);
      db.dropTable(from);
      resmanager.instance.removeResource(AssetType.JsonAsset, path);
    });
  };

/** What to do when a table has been loaded, by the table's name. */
export const POST: Readonly<Record<string, Post | undefined>> = {
  costcount: (table, db) =>
    db.setLookup('costcounttypetonum', () => {
      const groups: TableOf<'costcounttypetonum'> = {};
      for (const row of rowsOf('costcount', table)) (groups[row.costType] ??= []).push(row);
      // Sorted by count, so rows with counts 5, 1, 3 are read as 1, 3, 5. The lists were built
      // just above, so the table's own order isn't touched.
      for (const rows of Object.values(groups)) rows.sort((a, b) => a.count - b.count);
      return groups;
    }),
  // Grouped in the same way as byTwo does it, but the table is kept beside the lookup.
  gatherskill: (table, db) =>
    db.setLookup('gatherskillList', () => {
      const skills: TableOf<'gatherskillList'> = {};
      for (const row of rowsOf('gatherskill', table)) (skills[row.skillID] ??= {})[row.level] = row;
      return skills;
    }),
  mapdata: (table, db) => {
    db.setLookup('mapmaxscene', () => {
      const last: Record<number, number> = {};
      // The highest scene number of each map, whatever the order of the rows: scenes 3, 40, 12
      // give 40.
      for (const row of rowsOf('mapdata', table)) last[row.mapNum] = Math.max(last[row.mapNum] ?? 0, row.sceneNum);
      return last;
    });
    // Keeps the table's keys and row objects, but only for rows with at least one icon; a missing
    // list and an empty one both drop out.
    db.setLookup('maprewarddata', () => Object.fromEntries(Object.entries(table()).filter(([, row]) => row.boxRewardShowIcon?.length)));
  },
  godtaskTemp: byTwo('godtaskTemp', 'godtask', 'godID', 'godLv'),
  zhenfalevelTemp: byTwo('zhenfalevelTemp', 'zhenfalevel', 'zhenfaID', 'level'),
  zhenfastartemp: byTwo('zhenfastartemp', 'zhenfastar', 'zhenfaID', 'star'),
  shenbingrefineleveltemp: byTwo('shenbingrefineleveltemp', 'shenbingrefinelevel', 'shenbingId', 'level'),
  shenbingquenchingtemp: byTwo('shenbingquenchingtemp', 'shenbingquenching', 'shenbingId', 'level'),
  shenbingstarleveltemp: byTwo('shenbingstarleveltemp', 'shenbingstarlevel', 'shenbingId', 'level'),
  shenbingzhushiunlocktemp: byTwo('shenbingzhushiunlocktemp', 'shenbingzhushiunlock', 'shenbingType', 'posIndex'),
  xinfaleveltmp: (table, db) => {
    db.setLookup('xinfalevel', () => levelsByPoint(rowsOf('xinfalevel', table)));
    // Both lookups read the same table, the second only its rows with isGrade 1, so the table is
    // dropped after both are set.
    db.setLookup('xinfagrade', () => levelsByPoint(rowsOf('xinfalevel', table).filter(row => row.isGrade === 1)));
    db.dropTable('xinfaleveltmp');
  },
  dingxiangpetunlocktmp: (table, db) => {
    db.setLookup('dingxiangpetunlock', () => {
      const levels: Record<number, number[]> = {};
      // Only the ids are kept, in the order of the table's rows; several pets may share one level.
      for (const row of rowsOf('dingxiangpetunlock', table)) (levels[row.PetboxLevel] ??= []).push(row.petID);
      return levels;
    });
    db.dropTable('dingxiangpetunlocktmp');
  },
  buffTemp: withEffects('buffTemp', 'config/effect', (merge, db) => void (db.makeBuffs = merge)),
  gatherbuffTemp: withEffects('gatherbuffTemp', 'config/gathereffect', (merge, db) => db.setLookup('gatherbuff', merge)),
};
