// The grid draw as its pop-up and its red point read it.
import type { GridRow } from '../../../content/events/grid';
import { platform } from '../../engine';
import { freshGrid, fullLines, GRID_ROW, type GridRecord } from '../../rules/fair';
import type { activitydata } from '../activitydata';

export type GridEvent = activitydata<GridRecord, GridRow>;
export interface GridReward extends GridRow {
  isTaken: boolean;
  isReached: boolean;
}

const SIDE = 6;
export const sizeOf = (event: GridEvent) => [event.extraSetting('huijuan_length', SIDE), event.extraSetting('huijuan_width', SIDE)] as const;
/** The player's grid; a covered one until the server has sent it. */
export const gridOf = (event: GridEvent): Partial<GridRecord> => (event.hasProgress ? event.progress : freshGrid(...sizeOf(event), platform.random));

/** The cost of a draw; 999 where the event names none. */
export const costOf = (event: GridEvent, name: 'cost_item_num_once' | 'cost_item_repeat'): number => event.extraSetting(name, 999);

const rowsOf = ({ cases }: GridEvent, kind: number) =>
  cases.filter(row => row.rewardType === kind && row.param3 > 0 && row.param4 > 0).sort((a, b) => a.ID - b.ID);

/** The rewards for full lines, in the order of the lines. */
export function lineRewards(event: GridEvent): GridReward[] {
  const full = fullLines(gridOf(event));
  return rowsOf(event, GRID_ROW.LINE).map((row, i) => ({ ...row, isTaken: !!event.progress.lineRewardId?.includes(row.ID), isReached: full.includes(i + 1) }));
}

export const linesDone = (event: GridEvent): number => lineRewards(event).filter(line => line.isReached).length;

export function boxRewards(event: GridEvent): GridReward[] {
  const done = linesDone(event);
  return rowsOf(event, GRID_ROW.BOX).map(row => ({ ...row, isTaken: !!event.progress.rewardIdList?.includes(row.ID), isReached: done >= row.param1 }));
}

export const isDue = ({ isReached, isTaken }: GridReward): boolean => isReached && !isTaken;
