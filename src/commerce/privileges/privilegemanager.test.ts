/*
 * Tests what privilegemanager makes of the server's pack states: the sum of a privilege, the red
 * point and the announcement of changes. Clock, level and tables are set anew before each test, so
 * the expected numbers follow from the values here alone.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clientdb } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { eventmanager } from '../../foundation/eventmanager';
import { player, server } from '../../foundation/ports';
import { privilegemanager } from './privilegemanager';

const NOW = 1000;
const ROOMS = 16;
const packs = () => privilegemanager.instance;
const pack = (id: number, status: number, expireTime = 0, dailyReward = 0) => ({ id, status, expireTime, dailyReward });

beforeEach(() => {
  server.fill({ getNowServerTime: () => NOW });
  player.fill({ getLevel: () => 20 });
  // At level 20, packs 1 and 4 are on offer and pack 2 is not. Only privilege 1 is of kind ROOMS
  // and adds 3; privilege 2 is of another kind and must not be counted.
  clientdb.instance.setServerCfg({
    privilege: { 1: { id: 1, privilege: ROOMS, param: 3 }, 2: { id: 2, privilege: 3, param: 1 } },
    privilegepack: {
      1: { id: 1, unlockLevel: 15, privilegeId1: 2, privilegeId2: 0, privilegeId3: 1 },
      2: { id: 2, unlockLevel: 35, privilegeId1: 1 },
      4: { id: 4, unlockLevel: 20, privilegeId1: 2, privilegeId2: 1 },
    },
  });
});

// Columns: name, pack states, expected rooms, expected red point. Expiry is exclusive: NOW + 1
// still counts, NOW doesn't. The level limits the red point but not the sum, so packs 2 and 4
// together give 3 + 3 = 6.
test.each([
  ['not bought', [pack(4, 0)], 0, false],
  ['in its last second', [pack(4, 1, NOW + 1)], 3, true],
  ['over, though the server has yet to say so', [pack(4, 1, NOW)], 0, true],
  ['for good, its gift taken', [pack(4, 2, 0, 1)], 3, false],
  ["the Patron's, whose list ends at an empty column", [pack(1, 2)], 0, false],
  ['one of two, the other above his level', [pack(2, 2), pack(4, 2, 0, 1)], 6, false],
])('rooms and red point of a pack that is %s', (_, list, rooms, isRedPoint) => {
  packs().setPrivilegeData(list);
  expect([packs().getPrivilegeTotalValue(ROOMS), packs().isRedPoint()]).toEqual([rooms, isRedPoint]);
});

test('news replace known packs, and only a new status is announced', () => {
  const announced = vi.fn();
  eventmanager.getInstance().on(NET_EVT.PRIVILEGE_STATE_CHANGE, announced, {});
  packs().setPrivilegeData([pack(1, 0), pack(4, 2)]);
  // Pack 4 changes only its gift, so it is replaced without an event. Pack 2 was not in the full
  // list and is ignored. Pack 1 comes twice and the first entry wins, which leaves one
  // announcement.
  packs().updatePrivilegeData([pack(4, 2, 0, 1), pack(2, 2), pack(1, 2), pack(1, 0)]);
  expect(packs().getPrivilegeData()).toEqual([pack(1, 2), pack(4, 2, 0, 1)]);
  expect(announced).toHaveBeenCalledOnce();
});
