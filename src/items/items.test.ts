/*
 * Checks three things: how the bag follows the server's counts, how many chests can be opened at
 * once, and which soul buff belongs to a soul level. Before each test a new role starts and a
 * small set of tables is put in place. The soul tables come from the game's content, so changed
 * rows there can fail the last group, while the chests, rewards and limits are made up here. Room
 * for heroes and gear follows from the limits of 12 and 8 in the playerlv row.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import equipforgesoul from '../../content/tables/equipforgesoul';
import equipforgesoulbuff from '../../content/tables/equipforgesoulbuff';
import { engineOn } from '../../tests/support/bundles';
import { startRole } from '../foundation/basemanager';
import { clientdb } from '../foundation/clientdb';
import { petmanager } from '../heroes/petmanager';
import { getMaxOpenCount } from './boxes';
import { equipmanager } from './equipment/equipmanager';
import { itemmanager } from './itemmanager';

/**
 * Counts up so that each test starts a role with a name of its own: items1, items2 and so on.
 */
let role = 0;
const items = () => itemmanager.instance;
/** Chests: 1 holds nothing that needs room, 2 a hero, 3 two heroes and a piece of gear, or one and three, all of it; 4 the same to choose from. */
const CHEST = { PLAIN: 40001, HERO: 40002, BOTH: 40003, CHOICE: 40004 } as const;

beforeEach(() => {
  engineOn({});
  startRole(`items${++role}`);
  // Gives a pair of id and row, ready for Object.fromEntries. The numbers in reward are keys of
  // the reward table below.
  const chest = (ID: number, reward: number[], rewardChoosable = 0) => [ID, { ID, name: '', reward, rewardChoosable, isHide: 0 }];
  clientdb.instance.setServerCfg({
    item: Object.fromEntries([chest(CHEST.PLAIN, [1]), chest(CHEST.HERO, [2]), chest(CHEST.BOTH, [3, 4]), chest(CHEST.CHOICE, [3, 4], 1)]),
    reward: {
      1: { id: 1 },
      2: { id: 2, pet: [10001], petNum: [1] },
      3: { id: 3, pet: [10001], petNum: [2], equip: [30011], equipNum: [1] },
      4: { id: 4, pet: [10001], petNum: [1], equip: [30011], equipNum: [3] },
    },
    playerlv: { 1: { id: 1, petCountLimit: 12, equipCountLimit: 8 } },
    equipforgesoul: Object.fromEntries(equipforgesoul.rows.map(row => [row.id, row])),
    equipforgesoulbuff: Object.fromEntries(equipforgesoulbuff.rows.map(row => [row.ID, row])),
    control: [],
  });
});

test('the bag counts what the server says, and hands out its own records', () => {
  items().setItemDB({ 40001: 3, 49999: 5 });
  expect(items().getItemList()).toHaveLength(1); // the other has no table row
  // Ids are compared as numbers, so text and number lead to the same record, not merely to equal
  // ones.
  expect(items().getItem('40001')).toBe(items().getItem(40001));
  // Asking for an item that the player lacks makes a record with a count of 0, but does not put it
  // into the bag, as the unchanged length shows.
  expect(items().getItem(40002).getCount()).toBe(0);
  expect(items().getItemList()).toHaveLength(1);

  // A count of 0 keeps the record in the bag; it takes delItem, or a full list without the id, to
  // remove it.
  items().updateItem('40001', 0);
  items().updateItem('40002', 2);
  expect(items().getItemList().map(item => [item.getID(), item.getCount()])).toEqual([[40001, 0], [40002, 2]]); // biome-ignore format: one line says it
  items().delItem('40001');
  // Without a list the call returns at once, so the bag is left as it was and not emptied.
  items().setItemDB(undefined);
  expect(items().getItemList()).toHaveLength(1);
});

describe('of 25 chests', () => {
  // With 9 of 12 heroes there are 3 rooms, so 3 chests with one hero each. The chest with both
  // rewards needs 3 heroes and 4 pieces of gear: 3 / 3 = 1 chest. With no heroes, 12 / 3 = 4 would
  // fit, but gear allows only 8 / 4 = 2. The choice is counted by the larger need of each sort, 2
  // heroes and 3 pieces: 6 / 2 = 3 against 8 / 3, rounded down to 2.
  test.each([
    ['ten are opened at once', CHEST.PLAIN, 9, 10],
    ['as many as there are rooms for heroes', CHEST.HERO, 9, 3],
    ['each needs room for all that is in it', CHEST.BOTH, 9, 1],
    ['each needs room for the largest choice', CHEST.CHOICE, 6, 2],
    ['the second bag may be the smaller one', CHEST.BOTH, 0, 2],
  ])('%s', (_words, id, heroes, opened) => {
    const manager = petmanager.instance;
    // Replaces the count on this instance, so the test needs no real heroes to fill the rooms.
    manager.getPetsNum = () => heroes;
    expect(getMaxOpenCount(items().createItemByTypeID(id), 25)).toBe(opened);
  });
});

describe('the soul of a sword', () => {
  // The levels lie on both sides of a threshold: 4 and 5, 9 and 10. Below 5 nothing works in
  // battle, yet pages already tell of the first buff. Level 99 lies beyond the last buff and keeps
  // the one that level 50 has.
  test.each([
    [0, null, 1],
    [4, null, 1],
    [5, '495+1', 1],
    [9, '495+1', 1],
    [10, '495+2', 2],
    [50, '495+10', 10],
    [99, '495+10', 10],
  ])('at level %i brings the buff %s into battle, and pages tell of buff level %i', (level, buff, shown) => {
    expect(equipmanager.instance.getEnemySoulBuffList(1, level)).toBe(buff);
    expect(equipmanager.instance.getSoulBuffData(1, level)?.buffLv).toBe(shown);
  });
});
