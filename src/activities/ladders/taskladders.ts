// Ladders of tasks, and of levels.
import type { CountRow, LevelRow } from '../../../content/events/ladders';
import type { ById } from '../../../content/records';
import { Server } from '../../net/csdefmanager';
import { goodsOf } from '../../rules/eventgoods';
import { allTasksFirst, type LadderRow } from '../pieces/activitycell2';
import { claimrow, claimState, taskProgress, taskWords } from '../pieces/claimrow';
import { listpage } from '../pieces/eventpage';

/** Sorts the row for finishing all tasks first, and claimed rows last. */
const inOrder = (a: LadderRow, b: LadderRow) => allTasksFirst(a, b) || Number(a.isDraw) - Number(b.isDraw);

/** A ladder row whose count is shown beyond its target. */
export class activitycell6 extends claimrow {
  setData(row: LadderRow, claim: () => void): void {
    const { type, number: need, prgNum: have, isDraw, jump } = row;
    this.show({ words: taskWords(type, need), have, need, goods: goodsOf(row), state: claimState(isDraw, have >= need), way: jump, claim });
  }
}

/** Feed the Crew, a ladder of tasks in which each row has its own count. */
export class activity6 extends listpage<ById<{ accu?: number; awardNum?: number }>, CountRow> {
  updateView(): void {
    const { id, cases, progress } = this.event;
    const rows = cases.map(row => ({ ...row, prgNum: progress[row.number_1]?.accu ?? 0, isDraw: !!progress[row.number_1]?.awardNum }));
    this.lv_cell.show(rows.sort(inOrder), activitycell6, (cell, row) => cell.setData(row, () => Server.ActivityDaily.takeJoinTimeAward(id, row.number_1, 0)));
  }
}

/** Errands, a ladder of tasks with one count for all rows. */
export class activity133 extends listpage<{ accu: number; awardNum: number[] }, CountRow> {
  updateView(): void {
    const { id, cases, progress } = this.event;
    const rows = cases.map(row => ({ ...row, prgNum: progress.accu ?? 0, isDraw: !!progress.awardNum?.includes(row.number_1) }));
    this.lv_cell.show(rows.sort(inOrder), activitycell6, (cell, row) => cell.setData(row, () => Server.ActivityDaily.getReward_Tp133(id, row.number_1)));
  }
}

/** Step by Step, the ladder of player levels. */
export class activity17 extends listpage<{ level: number; take: ById<number> }, LevelRow> {
  updateView(): void {
    const { id, cases, progress } = this.event;
    const { level = 1, take = {} } = progress;
    const rows = cases.sort((a, b) => Number(a.level in take) - Number(b.level in take) || a.number_1 - b.number_1);
    this.lv_cell.show(rows, claimrow, (cell, row) =>
      cell.show({
        ...taskProgress(row.type, level, [row.level]),
        goods: goodsOf(row, 'rewardID', 'rewardNum'),
        state: claimState(row.level in take, level >= row.level),
        claim: () => Server.ActivityDaily.takeRoleLevelGift(id, row.level),
      }),
    );
  }
}
