/*
 * Shows the check-in calendar and, below it, the gifts for reaching a number of check-ins.
 * signState turns the event's progress and the server's time into a signed count and an isOpen
 * flag, and both lists are judged against that count. A tap on a ready tile sends a request
 * through askForGoods; nothing here changes the progress itself.
 */
import type { SignRow } from '../../../content/events/signin';
import type { Label, Part, ProgressBar } from '../../engine';
import { text } from '../../foundation/clientdb';
import { server } from '../../foundation/ports';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { goodsOf } from '../../rules/eventgoods';
import { EVENT } from '../../rules/events';
import { type CheckIns, SIGN_CYCLE, signState } from '../../rules/gifts';
import { TASK } from '../../rules/tasks';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { bannertip } from '../pieces/bannertip';
import { claimState } from '../pieces/claimrow';
import { gifttile } from '../pieces/gifttile';

/** The calendar of 30 check-ins, and the extra gifts for reaching a number of them. */
export class dailysigntip extends bannertip<CheckIns, SignRow, SignRow> {
  sv_item!: Part<hvlistview>;
  lv_extras!: Part<hvlistview>;
  text_day!: Part<Label>;
  bar_reward!: Part<ProgressBar>;

  protected readonly tp = EVENT.CHECK_IN;
  protected readonly about = 'giftEveryDayYouCome';

  override start(): void {
    super.start();
    // scroll today's line to the second place
    const { signed } = signState(this.event.progress, server.getNowServerTime());
    // The signed count is also the zero-based index of the next day's row. With 5 columns, 12
    // signed gives floor(2.4) - 1 = 1; the lower bound of 0 covers counts within the first line,
    // which would give -1.
    this.sv_item.scrollToItem(Math.max(0, Math.floor(signed / this.sv_item.columns) - 1));
  }

  protected showBody(): void {
    const { id, cases, extra, progress } = this.event;
    const { isOpen, signed } = signState(progress, server.getNowServerTime());
    // Shared by both lists. Only a ready tile is marked as chosen and gets a tap; any other state
    // passes undefined.
    const tileOf = (row: SignRow, words: string, state: number, request: () => void) => {
      const isReady = state === TASK.READY;
      return { words, good: goodsOf(row)[0], state, isChosen: isReady, tap: isReady ? () => askForGoods(`check-in ${words}`, request) : undefined };
    };
    this.sv_item.show(cases, gifttile, (cell, row) => {
      // With 4 signed and isOpen true, days 1 to 4 are taken, day 5 can be claimed and day 6 is
      // still ahead. Once isOpen is false no day can be claimed.
      const state = claimState(row.number_days <= signed, isOpen && row.number_days === signed + 1);
      cell.show(tileOf(row, text('dayNumber', row.number_days), state, () => Server.ActivityDaily.checkNormal(id, 0)));
    });
    this.lv_extras.show(extra, gifttile, (cell, row) => {
      const isReached = signed >= row.number_days;
      // An extra gift is known by number_1, in dayAward as in the request, while number_days is
      // only the count it needs. A missing dayAward means that none is taken.
      const state = claimState(isReached && !!progress.dayAward?.includes(row.number_1), isReached);
      cell.show(tileOf(row, text('checkInDays', row.number_days), state, () => Server.ActivityDaily.dayNormalReward(id, row.number_1)));
    });
    this.text_day.text = text('daysLoggedIn', signed).replace('\n', '');
    this.bar_reward.progress = signed / SIGN_CYCLE;
  }
}
