// What client and server agree on in the challenge modes: days, tries, windows and milestones.
import { FORMATION_TYP } from './battle';
import { EVENT } from './events';
import { calendarAt, HOUR, momentOf } from './time';

/** Monday 1 to Sunday 7. */
export const weekdayOf = (now: number): number => calendarAt(now).weekday;

// ---- towers ----

/** The tower that the team of six climbs, and the only one that can be swept. */
export const LAMP_TOWER = 1;
/** Sweeps of it a day that cost nothing. */
export const FREE_SWEEPS = 3;
export const TOWER_TYPES = [LAMP_TOWER, 2, 3, 4] as const;
/** The saved line-up that fights on a tower's floors of several teams. */
export const towerFormation = (type: number): number =>
  [FORMATION_TYP.BATTLETOWER, FORMATION_TYP.BATTLETOWER_2, FORMATION_TYP.BATTLETOWER_3, FORMATION_TYP.BATTLETOWER_4][type - 1];
/** Players in a tower's ranking. */
export const TOWER_RANKED = 20;
/** The key of a floor in table towerchallenge. */
export const floorId = (type: number, floor: number): number => 1000 * type + floor;

// ---- drills ----

/** Tries of one drill a day that cost nothing, before privileges. */
export const FREE_DRILLS = 1;

/** A day's tries of one drill: the free ones first, then those that may be bought. */
export function drillTries({ free, buyable, used, bought }: { free: number; buyable: number; used: number; bought: number }) {
  const total = free + buyable;
  return { total, left: Math.max(0, total - used), isFree: used - bought < free, nextPurchase: bought + 1 };
}

// ---- expedition, raid, patrol ----

export const BARRIERS = 20;
/** After every so many barriers the player chooses a boon. */
export const BOON_EVERY = 3;
export const RAID_STAGES = 20;
/** The id of the Timed Raid's event, which is also its type. */
export const RAID_EVENT = EVENT.TIMED_RAID;
/** Rows for each player level in the strength tables of Expedition and Timed Raid. */
export const ROWS_A_LEVEL = 10;
/** The progress of a chapter of the Patrol at which its boss comes out. */
export const PATROL_FULL = 10_000;
export const PATROL_POINT_SECONDS = HOUR;
export const PATROLS_AT_ONCE = 10;
/** The chances that a patrol brings a Wild Shard, and a Chi. */
export const PATROL_FINDS = { SHARD: 1 / 4, CHI: 1 / 25 } as const;
/** Where the hero stops on the map of the Patrol, from its middle, upwards. The painting has a clearing at each. */
export const PATROL_SPOTS = [
  [-195, -295],
  [-35, -175],
  [250, 260],
  [165, -75],
  [-255, 10],
  [20, 100],
  [-175, 220],
  [265, 270],
] as const;

// ---- world boss ----

/** Fights a day that cost nothing, before privileges. */
export const FREE_KUNLUN_FIGHTS = 2;

/** Start and end, in seconds, of hours such as '06:00:00-23:00:00' on the day of `now`. */
export function windowAt(hours: string, now: number): { start: number; end: number } {
  const { year, month, day } = calendarAt(now);
  const [start, end] = hours.split('-').map(time => {
    const [hour, minute, second] = time.split(':').map(Number);
    return momentOf(year, month, day, hour, minute, second);
  });
  return { start, end };
}
export const BOSS_STATUS = { CLOSED: 0, OPEN: 1, DEFEATED: 2 } as const;
export const BOSS_RANKING = { PLAYERS: 1, GUILDS: 2 } as const;
