// What a table names must exist: a missing item, skill or text would show only when a player meets it.
import { describe, expect, test } from 'vitest';
import { eachText, type Table } from './schema';

/**
 * Loads the tables and interface texts with Vite's glob import and checks them for broken
 * references, lost keys, stray cells and mismatched translations. load keys the modules by bare
 * file name, so './tables/pet.ts' becomes 'pet', the name under which the code below looks a table
 * up. The sets of known ids and buff levels are built once, before the tests run. The tests then
 * collect offenders in a list and compare it with the expected one, so a failure shows the
 * culprits themselves.
 */
const load = <T>(files: Record<string, T>) => Object.fromEntries(Object.entries(files).map(([path, file]) => [path.replace(/^.*\/|\.ts$/g, ''), file]));
/**
 * The import is eager because the sets below are built while this module loads; 'default' yields
 * the table itself instead of its module.
 */
const tables = load(import.meta.glob<Table>('./tables/*.ts', { eager: true, import: 'default' }));
const texts = load(import.meta.glob<object>('./texts/*.ts', { eager: true, import: 'default' }));

/**
 * Without a column it reads the first one declared, so the order of columns matters here. A name
 * without a table throws.
 */
const ids = (name: string, column = Object.keys(tables[name].columns)[0]) => new Set(tables[name].rows.map(row => row[column] as number));
const heroes = ids('pet');
/** The references to all levels in a table of buffs, such as 2101+1. */
function levelsOf(name: string): Set<string> {
  const levels = new Set<string>();
  let head = 0;
  for (const { buffID, level } of tables[name].rows as { buffID?: number; level?: number }[]) {
    // A row with a buffID only opens a group; the rows after it without one are its levels. Rows {
    // buffID: 2101 }, { level: 1 }, { level: 2 } give 2101+1 and 2101+2.
    if (buffID) head = buffID;
    else levels.add(`${head}+${level}`);
  }
  return levels;
}
const [buffs, nightBuffs] = [levelsOf('buff'), levelsOf('gatherbuff')];
/**
 * The prefix alone decides which table of buffs a reference is looked up in, so a new table of the
 * Night Run needs it too.
 */
const ofNight = Object.keys(tables).filter(name => name.startsWith('gather'));
const ofDay = Object.keys(tables).filter(name => !ofNight.includes(name));
/** Things that can be given or paid, by the first digit of their five: a shard is its hero plus 10000. */
const things = [undefined, heroes, new Set([...heroes].map(id => id + 10000)), ids('equip'), ids('item')];
/**
 * 43501 has the first digit 4 and is sought among the items. The ?? keeps a false from such a set
 * as the answer; only ids whose quotient has no set, such as 1600121 with 160, go on to the three
 * tables.
 */
const isThing = (id: number) =>
  things[Math.floor(id / 10000)]?.has(id) ?? (['dantiangangqi', 'shenbing', 'shenbingzhushi'] as const).some(table => ids(table).has(id));
/**
 * The ids of the numbered monster tables are pooled, so a reference passes whichever of them holds
 * it.
 */
const foes = new Set(
  Object.keys(tables)
    .filter(name => /^monster\d\d$/.test(name))
    .flatMap(name => [...ids(name)]),
);

/** What cells may refer to: [its description, the columns, whether a cell's value exists]. Cells that are 0 or empty refer to nothing. */
const NAMED: [what: string, columns: RegExp, known: (cell: never) => boolean, only?: readonly string[]][] = [
  [
    'item, gear or hero',
    /^(item(ID)?\d|costItem_?\d|needItem|useItem|(first|circle|box)RewardShowIcon|awardObjID\d?|reward\d|packReward\d|taskReward\d|previewShowIcon|showItemID\d|starCostType\d|qualityCostType\d)$/,
    isThing,
  ],
  [
    'way',
    /^(wayNum|obtainWay\d?|obtainWayID|jump|fragmentWayNum)$/,
    (id: number) => ids('obtainway').has(id),
    ['item', 'pet', 'shenbingzhushi', 'shenbingminingitem', 'petpack', 'adentrance', 'godtask', 'activitymission', 'activityachieve'],
  ],
  ['skill', /^skill\d?$/, (id: number) => ids('activeskill').has(id), ['pet', 'petstarlv', 'specialequipstar']],
  ['buff', /^(enemy|ally)\dBuff$|^endBuff$|^equipBuff$/, (ref: string) => buffs.has(ref), ofDay],
  ['buff of the Night Run', /^(buff|buffId|(end|[seha])Buff)$/, (ref: string) => nightBuffs.has(ref), ofNight],
  ['effect', /^effectID$/, (id: number) => ids('effect', 'effectID').has(id), ['buff']],
  ['foe', /^monster(IdTop|IdBottom|[1-6])$/, (id: number) => foes.has(id), ['mapdata', 'robot']],
  [
    'hero',
    /^(petId|petID|petBaseId|station\d|hero\d|lockPetID)$/,
    (id: number) => heroes.has(id),
    ['map', 'petstarlv', 'petnewid', 'robot', 'recommendhero', 'petchallenge', 'dingxiangpetunlock', 'monster01'],
  ],
  ['attribute', /^effectType\d$/, (id: number) => ids('effecttype').has(id)],
  ['background', /^background$/, (id: number) => ids('background').has(id), ['mapdata']],
];

test.each(NAMED)('every %s that a table names exists', (_, columns, known, only) => {
  const missing: string[] = [];
  for (const [name, table] of Object.entries(tables)) {
    // An entry without a list applies to every table; with one, columns of the same name elsewhere
    // stay unchecked.
    if (only && !only.includes(name)) continue;
    for (const column of Object.keys(table.columns).filter(column => columns.test(column))) {
      // flat() lets single cells and arrays take the same path: 5 becomes [5], and a cell left out
      // becomes [0] and is skipped.
      for (const row of table.rows) for (const cell of [row[column] ?? 0].flat()) if (cell && !known(cell as never)) missing.push(`${name}.${column}: ${cell}`);
    }
  }
  // Many rows may name the same missing id, so repeats are dropped and the output is cut to 20;
  // neither changes whether the test passes.
  expect([...new Set(missing)].slice(0, 20)).toEqual([]);
});

test('every row of a table with a key has one of its own', () => {
  // A table whose first column is id, ID or Id is keyed by it, so rows without a key would replace each other.
  const keyed = Object.entries(tables).filter(([, { columns }]) => /^(id|ID|Id)$/.test(Object.keys(columns)[0]));
  // A repeated key makes the set smaller than the list of rows. Two rows without a key both give
  // undefined and count as a repeat.
  expect(keyed.filter(([name, { rows }]) => ids(name).size !== rows.length).map(([name]) => name)).toEqual([]);
});

test('everything that the player can get says what it is', () => {
  const kinds = ['pet', 'equip', 'item', 'gongfa', 'artifact', 'treasure', 'treasurechip', 'xinfaconfig', 'shenbing', 'shenbingminingitem', 'shenbingzhushi'];
  // Either instruction or desc is enough. The name is reported because it leads to the row.
  const mute = [...kinds, 'dantiangangqi'].flatMap(kind => tables[kind].rows.filter(row => !row.instruction && !row.desc).map(({ name }) => [kind, name]));
  expect(mute).toEqual([]);
});

test('every cell stands in a column of its table', () => {
  // TypeScript reports surplus properties only in fresh object literals, so rows built by map or
  // spread can carry a misspelt column past the compiler.
  const strays = Object.entries(tables).flatMap(([name, { columns, rows }]) =>
    rows.flatMap(row =>
      Object.keys(row)
        .filter(column => !(column in columns))
        .map(column => `${name}.${column}`),
    ),
  );
  expect([...new Set(strays)]).toEqual([]);
});

test('columns of whole numbers hold whole numbers', () => {
  // A cell left out counts as 0, and an empty array passes.
  const whole = (cell: unknown) => [cell ?? 0].flat().every(Number.isInteger);
  // The pattern covers both int and intarray.
  const broken = Object.entries(tables).flatMap(([name, { columns, rows }]) =>
    Object.keys(columns)
      .filter(column => /^int/.test(columns[column]) && !rows.every(row => whole(row[column])))
      .map(column => `${name}.${column}`),
  );
  expect(broken).toEqual([]);
});

describe('interface texts', () => {
  // The texts of all files go into one list, since ids and names must be unique across files; file
  // is kept for the message.
  const all = Object.entries(texts).flatMap(([file, rows]) => eachText(rows).map(text => ({ file, ...text })));

  test.each(['id', 'name'] as const)('have an %s of their own', key => {
    const seen = new Set<unknown>();
    // The left size is read before add runs, so equal sizes mean that the value was there already.
    // Texts without a name are skipped.
    expect(all.filter(text => text[key] && seen.size === seen.add(text[key]).size)).toEqual([]);
  });
  test('have the same gaps in both languages', () => {
    // Sorting lets the languages order their gaps differently: '{1} of {0}' gives '{0},{1}'.
    // Without gaps, match returns null, which makes an empty set.
    const gaps = (text: string) => [...new Set(text.match(/\{\d\}|%[sd]/g))].sort().join();
    expect(all.filter(({ text: [zh, en] }) => gaps(zh) !== gaps(en))).toEqual([]);
  });
});

test('every table that a screen reads has rows', () => {
  const unread = ['emojicfg', 'guildfightrankreward', 'onhookreward', 'transform'];
  // The expected list below is exact, so the test also fails once petpanorama gets rows, and its
  // name must then go.
  const empty = Object.keys(tables).filter(name => !tables[name].rows.length && !unread.includes(name));
  // no button leads to the Group Portrait
  expect(empty).toEqual(['petpanorama']);
});
