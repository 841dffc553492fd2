/*
 * Builds a profile from a made-up robot, with the loading and the lookup of monsters mocked, and
 * checks numbering, slots and blended strength.
 */
import { expect, test, vi } from 'vitest';
import { clientdb } from '../../foundation/clientdb';
import { type RoleProfile, withRobotProfile } from './robotprofile';

test('heroes stand in the order of their places, each with his own things and strength', () => {
  const { instance } = clientdb;
  // The gap at station3 sets place and order apart: the hero at place 4 is the third.
  const stations = { station1: 10001, station2: 10002, station3: 0, station4: 10003 };
  const lists = { petLevel: [11, 12, 13, 14], equip: Array.from({ length: 24 }, (_, i) => 30001 + i), equipLevel: [], holy: [], holylevel: [] };
  const monsters = { monsterIdTop: [1000001, 1000002, 0, 1000004], monsterIdBottom: [2000001, 2000002, 0, 2000004], monsterDetailBottomRate: 2500 };
  instance.setServerCfg({ robot: { 7: { ID: 7, name: 'Bo', level: 20, face: 3, fight: 900, ...stations, ...lists, ...monsters } } });
  // Calls back at once, so the profiles are there as soon as withRobotProfile returns.
  const groups = vi.spyOn(instance, 'addMonsterConfig').mockImplementation((_groups, done) => done?.());
  // attr51 of 5000 adds half: 100 becomes 150 and 20 becomes 30. A bottom rate of 2500 then gives
  // 150 * 0.75 + 30 * 0.25 = 120, the _atk expected below.
  vi.spyOn(instance, 'getMonsterDataById').mockImplementation(id => ({ attr1: id < 2000000 ? 100 : 20, attr51: 5000 }));
  const found: RoleProfile[] = [];
  withRobotProfile(7, profile => found.push(profile));
  // No robot has the ID 8, so its callback must not run.
  withRobotProfile(8, profile => found.push(profile));
  expect(found.length).toBe(1);
  expect(groups.mock.calls[0]![0]).toEqual([1, 2]);
  expect(found[0]!.pet).toMatchObject({
    1: { id: 10001, level: 11, formation_p: 1 },
    2: { formation_p: 2 },
    3: { id: 10003, level: 14, formation_p: 4, attr: { _atk: 120, sumAtk: 120 } },
  });
  // Slots 9 to 12 belong to the empty third station. Slot 13 is the first of station 4, worn by
  // hero 3.
  expect(Object.keys(found[0]!.equip)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 13, 14, 15, 16].map(String));
  expect(found[0]!.equip[13]).toMatchObject({ id: 30013, owner: 3 });
});
