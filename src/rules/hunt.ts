// The Treasure Hunt: its points and what they yield, its tokens, and which clues a refresh replaces.
import { constants, TANBAO_STATUS } from './constants';
import { goodsOf } from './eventgoods';
import { refill } from './refill';

export const HUNT_RANKING = { PLAYERS: 1, GUILDS: 2 } as const;
export const HUNT_TASK = { DAILY_BOX: 1, WEEKLY: 2 } as const;
/** How a team's stay on a point has ended. */
export const HUNT_END = { COMPLETE: 1, WITHDREW: 2, DRIVEN_OFF: 3 } as const;

/** One for each place on the map. */
export const HUNT_TEAMS = 6;

export const POINTS_A_PAGE = 9;
const PAGES = 3;

/** The ids of a level's points. */
export const slotsOfLevel = (level: number): number[] => Array.from({ length: PAGES * POINTS_A_PAGE }, (_, i) => 100 * level + i + 1);
export const levelOfSlot = (slotId: number): number => Math.floor(slotId / 100);

/** The goods in a row of any of the hunt's tables. */
export const rewardsOf = (row: object): [id: number, count: number][] => goodsOf(row, 'rewardId', 'rewardNum');

/** What so many seconds on a point yield; only full periods count. Hunt Points come last. */
export function yieldOf(point: { xiayiReward: number }, seconds: number, period: number): [id: number, count: number][] {
  const periods = period ? Math.floor(seconds / period) : 0;
  const once = [...rewardsOf(point), [constants.ITEM_CRUISESCORE, point.xiayiReward]];
  return periods > 0 ? once.map(([id, count]) => [id, count * periods]) : [];
}

export const HUNT_TOKENS = new refill('item1', 'recoverTime');

/** Whether a refresh may replace a clue: not one that is locked, nor one where a team is out or its gains wait. */
export const isRefreshable = ({ lockDay, status }: { lockDay: number; status: number }): boolean => !lockDay && status === TANBAO_STATUS.WAIT;
