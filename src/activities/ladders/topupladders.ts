// The two ladders of top-ups.
import type { TopupOnceRow, TopupRow } from '../../../content/events/ladders';
import type { ById } from '../../../content/records';
import { text } from '../../foundation/clientdb';
import { Server } from '../../net/csdefmanager';
import { goodsOf } from '../../rules/eventgoods';
import { claimrow, claimState } from '../pieces/claimrow';
import { listpage } from '../pieces/eventpage';
import { isListed, openTopUp } from '../pieces/rows';

/** Paid at Once, the ladder of single top-ups of an amount; each row can be claimed several times. */
export class activity3 extends listpage<Record<'complete' | 'awardNum', ById<number>>, TopupOnceRow> {
  updateView(): void {
    const { id, cases, progress } = this.event;
    // The server's progress may lack either table; an empty one stands for no top-ups and no
    // claims.
    const { complete = {}, awardNum = {} } = progress;
    this.lv_cell.show(cases.filter(isListed), claimrow, (cell, row) => {
      // Claims are counted by row number, while complete is counted by the amount paid.
      const claimed = awardNum[row.number_1] ?? 0;
      // The bar counts claims, not top-ups. With number_of_times 3, two top-ups and one claim, it
      // shows 1 of 3 and 2 > 1 makes the row claimable. After that claim 2 > 2 is false, so the
      // row waits for another top-up; isRepeated stays true while 2 < 3.
      cell.show({
        words: text('oneTopUpOf', row.Recharge_number),
        have: claimed,
        need: row.number_of_times,
        counted: 'timesClaimed',
        goods: goodsOf(row),
        state: claimState(claimed >= row.number_of_times, complete[row.Recharge_number] > claimed),
        way: openTopUp,
        wayWords: text('goTopUp'),
        isRepeated: (complete[row.Recharge_number] ?? 0) < row.number_of_times,
        claim: () => Server.ActivityDaily.takeTopupOnceAward(id, row.number_1, 0),
      });
    });
  }
}

/** It Adds Up, the ladder of the sum topped up while the event runs. */
export class activity4 extends listpage<{ accu: number; awardNum: ById<number> }, TopupRow> {
  updateView(): void {
    const { id, cases, progress } = this.event;
    const { accu = 0, awardNum = {} } = progress;
    // The key alone marks a claim, as in the red point's test; a stored 0 would count as claimed
    // too.
    const isTaken = (row: TopupRow) => row.number_1 in awardNum;
    // The filter returns a new array, so the sort doesn't reorder the event's cases. Claimed rows
    // go last, and the rest keep their order because sorting is stable.
    const rows = cases.filter(isListed).sort((a, b) => Number(isTaken(a)) - Number(isTaken(b)));
    // The count shown stops at the target: a sum of 500 reads 300 of 300 on a row for 300, and 500
    // of 800 on a row for 800. The state compares the full sum, which gives the same answer.
    this.lv_cell.show(rows, claimrow, (cell, row) =>
      cell.show({
        words: text('topUpInAll', row.Recharge_number).replace('\n', ''),
        have: Math.min(accu, row.Recharge_number),
        need: row.Recharge_number,
        goods: goodsOf(row),
        state: claimState(isTaken(row), accu >= row.Recharge_number),
        way: openTopUp,
        wayWords: text('goTopUp'),
        claim: () => Server.ActivityDaily.takeTopupAccuAward(id, row.number_1, 0),
      }),
    );
  }
}
