import { constants } from '../../rules/constants';
import { goodsOf } from '../../rules/eventgoods';
import { claimrow, claimState, taskWords } from './claimrow';

/** A row with its rewards in rewardid1 and reward_number1 …, and how far the player is in it. */
export interface LadderRow {
  /** The kind of task. */
  type: number;
  /** How much of that kind is wanted. */
  number: number;
  /** The row of obtainway that leads to where the task is done; 0: none. */
  jump?: number;
  prgNum: number;
  isDraw: boolean;
}

/** Sorts the row for finishing all other tasks first. */
export const allTasksFirst = (a: { type?: number }, b: { type?: number }): number =>
  Number(b.type === constants.T_ALL_TASK_FINISH) - Number(a.type === constants.T_ALL_TASK_FINISH);

/** A ladder row for a kind of task; its count stops at the target. */
export class activitycell2 extends claimrow {
  setData(row: LadderRow, claim: () => void): void {
    const { type, number: need, prgNum, isDraw, jump } = row;
    const have = Math.min(prgNum, need);
    this.show({ words: taskWords(type, need), have, need, goods: goodsOf(row), state: claimState(isDraw, have >= need), way: jump, claim });
  }
}
