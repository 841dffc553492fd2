// Guest Rooms, where visitors wait: opened by the player's level, by the Card Box, by a privilege.
import { OPENS_BY } from '../../src/rules/guestrooms';
import { table } from '../schema';

const IDLING = 3;
const CARD_BOX = 113;
const PRIVILEGE = 116;
/**
 * The first eight rooms, in order of level: the fifth opens at 85.
 */
const byLevel = [20, 30, 40, 60, 85, 100, 120, 140].map(unlockParam => ({ type: OPENS_BY.LEVEL, unlockParam, obtainWayID: IDLING }));
const byBox = [4, 12, 20, 30].map(unlockParam => ({ type: OPENS_BY.BOX, unlockParam, obtainWayID: CARD_BOX }));
/**
 * Eight equal rows, to match the param of 8 that privilege 16 has in privilege.ts; change the two
 * together.
 */
const byPrivilege = Array.from({ length: 8 }, () => ({ type: OPENS_BY.PRIVILEGE, unlockParam: 16, obtainWayID: PRIVILEGE }));
/**
 * Ids run on through the three lists: 1 to 8 by level, 9 to 12 by Card Box, 13 to 20 by privilege.
 * A room added to an earlier list renumbers all that follow.
 */
const rows = [...byLevel, ...byBox, ...byPrivilege].map((cells, i) => ({ id: i + 1, ...cells }));

const petpack = table(
  'petpack',
  {
    id: 'int',
    type: 'int',
    unlockParam: 'int',
    obtainWayID: 'int',
  },
  rows,
);
export default petpack;
declare module '../schema' {
  interface Tables {
    petpack: typeof petpack;
  }
}
