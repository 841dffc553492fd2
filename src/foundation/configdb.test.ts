/*
 * Loads small tables through the real loading path on a headless engine and checks what clientdb
 * then gives for rows, texts, server tables and prices. Interface texts go in first, then the
 * texts that tables name by id, then the tables, whose cells are resolved against them. clientdb
 * is one shared object, so everything is loaded again before each test and a row changed by one
 * test doesn't reach the next.
 */
import { beforeEach, expect, test } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import type { Headless } from '../engine';
import { clientdb } from './clientdb';
import type { TableName } from './configtables';
import { AssetType, resmanager } from './resmanager';

/**
 * A sheet starts with a row of column types and a row of column names; the data follows. getText
 * finds a text by the third column, which may be left out.
 */
const texts = (...rows: [number, string, name?: string][]) => [['int', 'string', 'string'], ['ID', 'value', 'name'], ...rows];
/**
 * ID 10002 occurs twice and the last row has no ID: the later duplicate must win, and the row
 * without a key must be dropped.
 */
const pet = [
  ['int', 'string', 'int', 'stringarray'],
  ['ID', 'name', 'quality', 'dubbing'],
  [10001, '123456789', 3, ['123456789', '212+1']],
  [10002, 'Ann', 4, []],
  [10002, '0', 5, []],
  [null, 'nobody', 1, []],
];
// its first column is no id: rows count from 0, and the second column keeps what it holds
const petlevel = [
  ['string', 'string', 'string'],
  ['level', 'culture', 'note'],
  ['123456789', '123456789', '123456789'],
  ['2', '7', ''],
];
/**
 * The rows don't stand in order of count (11, 1, 3), yet the price must follow the count.
 */
const costcount = [
  ['int', 'int', 'int', 'int'],
  ['id', 'costType', 'count', 'cost'],
  [1, 901, 11, 300],
  [2, 901, 1, 50],
  [3, 901, 3, 100],
];

const db = clientdb.instance;
const any = (name: string) => name as TableName;
let engine: Headless;
/** Enters a game whose bundles hold only these tables. */
function load(tables: Record<string, unknown>) {
  engine = engineOn({ res: { JsonAsset: tables } });
  resmanager.instance.init();
  let ends = 0;
  const answered: number[] = [];
  resmanager.instance.loadBundle('res', () => {
    // initConfigCache reads the interface texts at once and refills the list of tables to load, so
    // it has to run before loadConfig.
    resmanager.instance.loadResource(AssetType.JsonAsset, 'config/textnode', () => db.initConfigCache());
    resmanager.instance.loadResource(AssetType.JsonAsset, 'config/configtextnode', () => {
      db.loadConfigTextNode();
      db.loadConfig(
        null,
        position => answered.push(position),
        () => ends++,
      );
    });
  });
  // Lets the loads finish; the counters mean nothing before this.
  engine.run(1);
  return { ends, answered };
}

beforeEach(() => {
  load({
    'config/textnode': texts([100001, '%d\\n100%% %.1f'], [200088, '{0}万', 'tenThousands']),
    'config/configtextnode': texts([123456789, '阿宁'], [5, '五%%']),
    'config/pet': pet,
    'config/petlevel': petlevel,
    'config/costcount': costcount,
  });
});

test('a run ends once, after every table has been answered, the missing ones too', () => {
  const { ends, answered } = load({ 'config/textnode': texts(), 'config/configtextnode': texts(), 'config/pet': pet });
  expect(ends).toBe(1);
  // Nearly all registered tables have no asset here, and they must still be answered, or the run
  // would never end.
  expect(answered.length).toBe(db.getLoadConfigCount());
  expect(db.getBaseVoById('item', 1)).toBeUndefined();
});

test('rows stand under their key, and texts in place of their ids', () => {
  // '212+1' stays whole: ids joined by + are split only by splitConfigText, which would make it
  // '2121'.
  expect(db.getBaseVoById('pet', 10001)).toEqual({ ID: 10001, name: '阿宁', quality: 3, dubbing: ['阿宁', '212+1'] });
  expect(db.getBaseVoById('pet', 10002)?.name).toBe('0'); // the later row holds; 0 is no id
  expect(Object.keys(db.getData('pet'))).toEqual(['10001', '10002']);
  expect(db.getData(any('petlevel'))).toEqual({
    0: { level: '阿宁', culture: '123456789', note: '阿宁' },
    1: { level: '2', culture: '7', note: '' },
  });
});

test('a copy is the reader’s own, the shared row is everybody’s', () => {
  db.getBaseVoById('pet', 10001)!.dubbing.push('x');
  expect(db.getBaseVoById('pet', 10001)!.dubbing.length).toBe(2);
  db.getBaseVoById_not_Clone('pet', 10001)!.quality = 8;
  expect(db.getBaseVoById('pet', 10001)!.quality).toBe(8);
  expect(db.getBaseVoById('pet', 10001, 'dubbing')).toEqual(['阿宁', '212+1']);
});

// The reads are wrapped in functions because this table is built before beforeEach has loaded
// anything. Interface texts pass through format even without values, so %d turns into {0}; table
// texts do so only with values, so '五%%' keeps both signs until one is given. In '123456789+5+77'
// the unknown id 77 stands for itself.
test.each([
  [() => db.getTextByID(100001, 7, 8), '7\n100% 8'],
  [() => db.getTextByID(100001), '{0}\n100% {1}'],
  [() => db.getText('tenThousands', 7), '7万'],
  [() => db.getTextByID('tenThousands'), 'tenThousands'], // a player may be called so
  [() => db.getTextByID(0), '0'],
  [() => db.getConfigTextByID(5), '五%%'],
  [() => db.getConfigTextByID(5, [1]), '五%'],
  [() => db.splitConfigText('123456789+5+77'), '阿宁五%%77'],
  [() => db.splitConfigText('as it is'), 'as it is'],
])('text %#', (read, expected) => {
  expect(read()).toBe(expected);
});

test('what the server sends is read in the player’s language, at any depth, and replaces a table', () => {
  // The id '3' goes through the text lookup as well and comes back unchanged, as no text has that
  // id.
  db.setServerCfg(db.checkTabToTextConfig({ giftPack: { 3: { id: '3', name: ['123456789'] } } }));
  expect(db.getGiftRewardByGiftPack(3)).toEqual({ id: '3', name: ['阿宁'] });
});

// A count between two steps costs what the last step reached costs: 2 still costs 50 and 10 still
// 100. Beyond the last step the price stays at 300, and count 0 costs nothing.
test.each([
  [0, 0],
  [1, 50],
  [2, 50],
  [3, 100],
  [10, 100],
  [11, 300],
  [99, 300],
])('purchase %i costs %i', (count, cost) => {
  expect(db.getCostCountByTypeAndTime(901, count)).toBe(cost);
  // A cost type without rows costs 0 at any of these counts.
  expect(db.getCostCountByTypeAndTime(1, count)).toBe(0);
});
