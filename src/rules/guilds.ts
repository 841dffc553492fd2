// Guilds: offices and their rights, and the chests of the raid. The screens offer what the server allows.
import { DAY } from './time';

export const OFFICE = { MEMBER: 0, DEPUTY: 1, LEADER: 2 } as const;
/** Types of the table guildjoinset: anybody walks in, anybody of a level does, or an officer lets him in. */
export const ENTRY = { OPEN: 0, FROM_LEVEL: 1, ON_REQUEST: 2 } as const;
export const GUILD_SYMBOLS = 3;
/** The value of `tips` in the list of guilds that tells a player that his own was closed: it had too few members. */
export const WAS_CLOSED = 3;
export const GUILD_NAME = { shortest: 2, longest: 6 } as const;
/** The numbers of the chests that a day's check-ins open. */
export const CHECK_IN_BOXES = [1, 2, 3, 4] as const;

/** Seconds after leaving a guild until the next one may be joined. */
export const WAIT_AFTER_LEAVING = DAY;
/** A guild with fewer members closes after so many nights in a row. */
export const LONELY = { members: 3, nights: 3 } as const;
/** Most members with which a guild can be disbanded; a larger one must be handed over. */
export const MOST_TO_DISBAND = 10;
export const IMPEACHMENT_PRICE = 2000;
/** The days for which a leader must have been away before somebody of this office may impeach him. */
export const awayDays = (office: number): number => (office === OFFICE.DEPUTY ? 5 : 7);
export const mayKick = (office: number, other: number): boolean => office > other;

/** The levels that the raid's bosses are made for; their numbers count from 1. */
export const RAID_LEVELS = Array.from({ length: 15 }, (_, i) => 20 + 10 * i);
/** The boss who is a match for this level. Those before him are outgrown: they would hand out all their chests for nothing. */
export const raidBossAt = (level: number): number => Math.max(1, RAID_LEVELS.findLastIndex(madeFor => level >= madeFor - 4) + 1);
export const RAID_CHESTS = 20;
/** What each chest pays at any level. */
export const WHETSTONES_A_CHEST = 10;
/**
 * The row of table guildfight that this damage has reached: 100 times the boss, plus one for each chest. A row's dmgMin is the damage that leads to the next.
 */
export function raidLevel(boss: number, damage: number, dmgMin: (level: number) => number | undefined): number {
  let level = 100 * boss;
  while (damage > 0 && chestsAt(level) < RAID_CHESTS && damage >= (dmgMin(level) ?? Number.POSITIVE_INFINITY)) level++;
  return level;
}
export const chestsAt = (level: number): number => level % 100;
