// Privileges: what bought packs add to the game, and for how long.
import { sumBy } from './maths';

/** Kinds of privileges. The value of each stands in table privilege; shares are in parts of 10,000. */
export const PRIVILEGE = {
  IDLE_COINS: 1,
  IDLE_EXP: 2,
  QUICK_BATTLES: 3,
  ADVERTS: 4,
  ARENA_FIGHTS: 5,
  TRIAL_SWEEPS: 6,
  PATROL_POINTS: 7,
  KUNLUN_FIGHTS: 8,
  DRILL_TRIES: 10,
  AUTO_DIG: 14,
  FURNACES: 15,
  GUEST_ROOMS: 16,
  VISITORS_WHILE_AWAY: 17,
} as const;

/** The days of a month of privileges. */
export const PRIVILEGE_DAYS = 30;
export const PACK_STATUS = { NOT_BOUGHT: 0, TIMED: 1, FOR_GOOD: 2 } as const;

export const isPackActive = (pack: { status: number; expireTime: number } | undefined, now: number): boolean =>
  pack?.status === PACK_STATUS.FOR_GOOD || (pack?.status === PACK_STATUS.TIMED && now < pack.expireTime);

/** The rows of table privilege that a row of privilegepack grants: its columns privilegeId1, privilegeId2 … up to the first empty one. */
export function grantedBy(pack: object | null | undefined): number[] {
  const cells = (pack ?? {}) as Record<string, number | undefined>;
  const ids: number[] = [];
  for (let id = cells.privilegeId1; id; id = cells[`privilegeId${ids.length + 1}`]) ids.push(id);
  return ids;
}

/** What these rows of table privilege add up to in one kind. */
export const totalOf = (rows: readonly ({ privilege: number; param: number } | null | undefined)[], kind: number): number =>
  sumBy(rows, row => (row?.privilege === kind ? row.param : 0));
