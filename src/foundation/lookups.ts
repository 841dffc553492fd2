// Builds lookups from some tables as soon as they are loaded: their rows, grouped by what the game searches for.
import type { Row, Tables } from '../../content/schema';
import { mergeBuffs, type Stored } from '../rules/buffs';
import type { configdb } from './configdb';
import type { Lookups, TableOf } from './configtables';
import { AssetType, resmanager } from './resmanager';

type Post = (table: Stored, db: configdb) => void;

const rowsOf = <N extends keyof Tables>(_name: N, table: Stored): Row<N>[] => Object.values(table);

/** Groups a table's rows by two of their columns. The table itself is dropped: only the groups are read. */
const byTwo =
  (from: string, to: keyof Lookups, first: string, second: string): Post =>
  (table, db) => {
    const groups: Record<number, Stored> = {};
    for (const row of Object.values(table)) (groups[row[first]] ??= {})[row[second]] = row;
    db.setLookup(to, groups as never);
    db.dropTable(from);
  };

function levelsByPoint(rows: Row<'xinfalevel'>[]): Record<number, Row<'xinfalevel'>[]> {
  const points: Record<number, Record<number, Row<'xinfalevel'>>> = {};
  for (const row of rows) (points[row.point] ??= {})[row.lv] = row;
  return Object.fromEntries(Object.entries(points).map(([point, levels]) => [point, Object.values(levels)]));
}

/** Loads the table of effects that a table of buffs needs, and merges the two. */
const withEffects =
  (from: string, path: string, keep: (merged: Stored, db: configdb) => void): Post =>
  (table, db) => {
    resmanager.instance.loadResource(AssetType.JsonAsset, path, () => {
      keep(mergeBuffs(table, db.loadJsonConfig(path) ?? {}), db);
      db.dropTable(from);
      resmanager.instance.removeResource(AssetType.JsonAsset, path);
    });
  };

/** What to do after a table has loaded, by the table's name. */
export const POST: Readonly<Record<string, Post | undefined>> = {
  costcount: (table, db) => {
    const groups: TableOf<'costcounttypetonum'> = {};
    for (const row of rowsOf('costcount', table)) (groups[row.costType] ??= []).push(row);
    for (const rows of Object.values(groups)) rows.sort((a, b) => a.count - b.count);
    db.setLookup('costcounttypetonum', groups);
  },
  gatherskill: (table, db) => {
    const skills: TableOf<'gatherskillList'> = {};
    for (const row of rowsOf('gatherskill', table)) (skills[row.skillID] ??= {})[row.level] = row;
    db.setLookup('gatherskillList', skills);
  },
  mapdata: (table, db) => {
    const last: Record<number, number> = {};
    for (const row of rowsOf('mapdata', table)) last[row.mapNum] = Math.max(last[row.mapNum] ?? 0, row.sceneNum);
    db.setLookup('mapmaxscene', last);
    db.setLookup('maprewarddata', Object.fromEntries(Object.entries(table).filter(([, row]) => row.boxRewardShowIcon?.length)));
  },
  godtaskTemp: byTwo('godtaskTemp', 'godtask', 'godID', 'godLv'),
  zhenfalevelTemp: byTwo('zhenfalevelTemp', 'zhenfalevel', 'zhenfaID', 'level'),
  zhenfastartemp: byTwo('zhenfastartemp', 'zhenfastar', 'zhenfaID', 'star'),
  shenbingrefineleveltemp: byTwo('shenbingrefineleveltemp', 'shenbingrefinelevel', 'shenbingId', 'level'),
  shenbingquenchingtemp: byTwo('shenbingquenchingtemp', 'shenbingquenching', 'shenbingId', 'level'),
  shenbingstarleveltemp: byTwo('shenbingstarleveltemp', 'shenbingstarlevel', 'shenbingId', 'level'),
  shenbingzhushiunlocktemp: byTwo('shenbingzhushiunlocktemp', 'shenbingzhushiunlock', 'shenbingType', 'posIndex'),
  xinfaleveltmp: (table, db) => {
    const rows = rowsOf('xinfalevel', table);
    db.setLookup('xinfalevel', levelsByPoint(rows));
    db.setLookup('xinfagrade', levelsByPoint(rows.filter(row => row.isGrade === 1)));
    db.dropTable('xinfaleveltmp');
  },
  dingxiangpetunlocktmp: (table, db) => {
    const levels: Record<number, number[]> = {};
    for (const row of rowsOf('dingxiangpetunlock', table)) (levels[row.PetboxLevel] ??= []).push(row.petID);
    db.setLookup('dingxiangpetunlock', levels);
    db.dropTable('dingxiangpetunlocktmp');
  },
  buffTemp: withEffects('buffTemp', 'config/effect', (merged, db) => void (db.buff = merged)),
  gatherbuffTemp: withEffects('gatherbuffTemp', 'config/gathereffect', (merged, db) => db.setLookup('gatherbuff', merged as never)),
};
