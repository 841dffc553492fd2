/*
 * Checks how clientdb turns ids into rows and records, and how its data changes while the game
 * runs: timed rewards, monster tables that come and go, and managers that belong to one role.
 * Before each test a new headless engine gets a small bundle and the shared db gets a small set of
 * server tables. The db itself is one instance for the whole file, so a test that depends on what
 * it holds has to set that up first.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import type { Headless } from '../engine';
import { basedata } from './basedata';
import { basemanager, single, startRole } from './basemanager';
import { clientdb, registerRecord } from './clientdb';
import { commondefine } from './commondefine';
import { petsprite } from './petsprite';
import { player, server } from './ports';
import { resmanager } from './resmanager';

const db = clientdb.instance;
let engine: Headless;

beforeEach(() => {
  // The first row gives the column types, the second their names. Both files contain both ids, so
  // the name tells which file a row was read from.
  const monsters = (name: string) => [
    ['int', 'string'],
    ['id', 'name'],
    [1010115, name],
    [16000111, name],
  ];
  engine = engineOn({ res: { JsonAsset: { 'config/monster01': monsters('wolf'), 'config/monster16': monsters('bear') } } });
  resmanager.instance.init();
  resmanager.instance.loadBundle('res');
  // Loading finishes only when the engine's time moves on, hence the short run here and after
  // later loads.
  engine.run(0.1);
  // One row per awakening of the same hero. Only the second is open, and a skill of 0 means none.
  const petstarlv = [
    { petId: 10001, awake: 1, isOpen: 0, skill1: 0, skill2: 0, desc: 'stronger' },
    { petId: 10001, awake: 2, isOpen: 1, skill1: 0, skill2: 8, desc: 'eight' },
    { petId: 10001, awake: 3, isOpen: 0, skill1: 0, skill2: 9, desc: 'nine' },
  ];
  db.setServerCfg({
    pet: { 10001: { ID: 10001, name: 'Ann', quality: 3, skill: 1, skill1: 2 } },
    petnewid: { 100102: { ID: 100102, petBaseId: 10001, newQuality: 5 } },
    animal: { 110001: { id: 110001 } },
    skillnew: Object.fromEntries([1, 2, 8, 9].map(id => [id, { id, descr: '' }])),
    petstarlv: Object.fromEntries(petstarlv.entries()),
    shenbinglevel: { 4: { costItem1: 40590, costNum1: 3, costItem2: 0, costNum2: 9 } },
  });
});

// The kind is the id without its last four digits: 100102 gives 10 and 9999999 gives 999. The id
// 20001 leads to the row of hero 10001, and 100102 leads there too, but with quality 5 from its
// own row in place of 3. An unknown id still has a kind, only no row.
test.each([
  [10001, 1, { name: 'Ann' }],
  [20001, 2, { ID: 10001 }],
  [100102, 10, { ID: 10001, quality: 5 }],
  [120001, 12, { id: 110001 }],
  [160001, 16, undefined],
  [9999999, 999, undefined],
])('object %i is of kind %i', (id, types, row) => {
  const found = db.getBaseDataByID(id);
  expect(found.types).toBe(types);
  if (row) expect(found.baseData).toMatchObject(row);
  else expect(found.baseData).toBeUndefined();
});

test('what no feature makes a record of has none', () => {
  db.setServerCfg({ equip: { 30001: { id: 30001 } } });
  expect(db.getDataByID(50001)).toBeNull();
});

test('money is counted in the purse, everything else in the bag', () => {
  vi.spyOn(player, 'getRoleVo').mockReturnValue({ gold: 70 });
  class itemdata extends basedata {}
  // Every item record is made with a count of 5, so the 70 below can only come from the role's
  // gold.
  registerRecord(commondefine.T_ITEM, () => {
    const item = new itemdata();
    item.setCount(5);
    return item;
  });
  expect(db.getDataByID(commondefine.ITEM_GOLD)?.getCount?.()).toBe(70);
  expect(db.getDataByID(43552)?.getCount?.()).toBe(5);
  expect(db.getDataByID(30001)).toBeNull();
});

test('an extra reward stands on its stages while it runs, once', () => {
  const stage = { mapType: 2, circleRewardShowIcon: [1, 2, 3, 4], circleRewardShowCount: [1, 1, 1, 1] };
  const group = { ID: 3, startReward2ShowIcon: [7], startReward2ShowCount: [1] };
  db.setServerCfg({ mapdata: { 101: stage }, expeditiongroup: { 3: group } });
  // Month 0 is January, to match the 20260101 in the rewards' times. Server time is in seconds,
  // hence the division.
  const at = (minute: number) => new Date(2026, 0, 1, 10, minute).getTime() / 1000;
  const now = vi.spyOn(server, 'getNowServerTime').mockReturnValue(at(0));
  const reward = { id: 1, startTime: 20260101101000, endTime: 20260101102000, ObjId: [43001], ObjNum: [50] };
  // The first reward runs from 10:10 to 10:20, the second already from 10:00, so at the start only
  // the group shows one.
  db.setExtReward([
    { ...reward, type: 1, param: [0, 2] },
    { ...reward, type: 5, param: [3, 2], startTime: 20260101100000 },
  ]);
  // Reads the very objects that were given as tables: the rewards are written into them and have
  // to be taken out again at the end.
  const shown = () => [stage.circleRewardShowIcon, group.startReward2ShowIcon, group.startReward2ShowCount];
  expect(shown()).toEqual([
    [1, 2, 3, 4],
    [7, 43001],
    [1, 50],
  ]);
  // The server's clock is set first and then the engine runs the same ten minutes, so that its
  // timers find the new time. On the stage the fourth icon gives way to the reward; the group's
  // reward was there before and must not be added twice.
  now.mockReturnValue(at(10));
  engine.run(600, 1);
  expect(shown()).toEqual([
    [1, 2, 3, 43001],
    [7, 43001],
    [1, 50],
  ]);
  now.mockReturnValue(at(20));
  engine.run(600, 1);
  expect(shown()).toEqual([[1, 2, 3, 4], [7], [1]]);
});

test('a hero shows his skills, and what the next awakening makes of them', () => {
  const ids = db.getNeedShowSkillByPetID({ ID: 10001 }).map(({ skillData }) => [skillData.id, skillData.descr]);
  // Skills 1 and 2 come from the hero's row, 8 from the open awakening, whose text it takes over.
  // Skill 9 belongs to a row that isn't open and is left out.
  expect(ids).toEqual([[1, ''], [2, ''], [8, 'eight']]); // biome-ignore format: a table
  const view = (awake: number) => {
    const { skillList, desc } = db.getAwakeViewShowSkillByPetData({ getBase: () => db.getBaseVoById('pet', 10001), getAwake: () => awake });
    return [...skillList.map(skill => skill?.skillData.id), desc];
  };
  // The view looks at the row after the current awakening. Row 1 brings no skill, so its text is
  // given as desc; row 3 brings skill 9 and desc stays undefined. After awakening 3 there is no
  // next row.
  expect(view(0)).toEqual([2, 8, 'stronger']);
  expect(view(2)).toEqual([8, 9, undefined]);
  expect(view(3)).toEqual([1, undefined, undefined]);
});

test('monster tables are held as long as the next battle needs them', () => {
  const done = vi.fn();
  db.addMonsterConfig([1]);
  engine.run(0.1);
  const wolf = db.getMonsterDataById(1010115);
  db.addMonsterConfig([1, 16], done);
  engine.run(0.1);
  expect(done).toHaveBeenCalledOnce();
  // Asking for group 1 again keeps the table that is held: it is the same object, not an equal
  // one.
  expect(db.getMonsterDataById(1010115)).toBe(wolf);
  expect(db.getMonsterDataById(16000111).name).toBe('bear');
  db.addMonsterConfig([16]);
  // Group 1 is gone at once, without a run of the engine, because the last call named only 16.
  expect(db.getMonsterDataById(1010115)).toBeUndefined();
  // The loaded files are given back for both groups, although the rows of 16 are still in use.
  expect(['01', '16'].map(group => resmanager.instance.getResources('JsonAsset', `config/monster${group}`))).toEqual([null, null]);
});

test('monsters that got lost on the way come with the next battle', () => {
  // Empties what an earlier test may have left in the shared db, so that group 1 really has to be
  // loaded.
  db.addMonsterConfig([]);
  // Only the first load fails. The group must not count as held after that, or the second call
  // would not ask for it again.
  vi.spyOn(resmanager.instance, 'loadResource').mockImplementationOnce((_kind, _path, done) => done?.(new Error('offline'), null));
  db.addMonsterConfig([1]);
  expect(db.getMonsterDataById(1010115)).toBeUndefined();
  db.addMonsterConfig([1]);
  engine.run(0.1);
  expect(db.getMonsterDataById(1010115).name).toBe('wolf');
});

test('costs end at the first empty pair', () => {
  // Level 3 reads the row of level 4. Its second item is 0, which ends the list, so the 9 beside
  // it is never a cost. Level 9 finds no row and costs nothing.
  expect(db.getShenbingStrongCost(3)).toEqual([{ itemId: 40590, need: 3 }]);
  expect(db.getShenbingStrongCost(9)).toEqual([]);
});

test('a hero and his fragments have one record form', () => {
  for (const id of [10001, 20001]) {
    const fragments = new petsprite(id);
    fragments.setCount(2);
    fragments.AddCount(3);
    // Whichever of the two ids the record is made with, it reports the fragments' id 20001; the
    // count is 2 + 3.
    expect([fragments.getID(), fragments.getCount(), fragments.getBase().baseName]).toEqual([20001, 5, 'Ann']);
  }
});

test('another role never sees the data of the one before', () => {
  class petmanager extends basemanager {
    pets?: number[];
    /**
     * A getter, so that each read asks for the manager of the role that is playing now. A manager
     * kept in a variable would outlast a change of role.
     */
    static get instance(): petmanager {
      return single(petmanager);
    }
  }
  startRole('ann');
  petmanager.instance.setData({ pets: [1], level: 3 });
  // Changes only the fields it is given: pets must survive, as the check after the return of the
  // same role shows.
  petmanager.instance.updateData({ level: 4 });
  startRole('ann'); // back after a loss of the connection
  expect(petmanager.instance).toMatchObject({ pets: [1], level: 4 });
  startRole('bob');
  expect(petmanager.instance.pets).toBeUndefined();
  expect(petmanager.instance.getValue('level')).toBeUndefined();
});
