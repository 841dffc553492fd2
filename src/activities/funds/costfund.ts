/*
 * Draws a fund with two conditions: enough must be spent to open it, and each row then asks for
 * its own count. Both figures come from the event's progress, accu for the spending and value for
 * the rows. Claimed rows are sorted to the top, and the list is told how many there are.
 */
import type { MoneyBackRow } from '../../../content/events/funds';
import type { ById } from '../../../content/records';
import type { Label, Part, ProgressBar } from '../../engine';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { goodsOf } from '../../rules/eventgoods';
import { claimrow, claimState, taskWords } from '../pieces/claimrow';
import { listpage } from '../pieces/eventpage';

/** The fund that spending Ingots unlocks and that pays by login days. Claimed rows come first. */
export class costfund extends listpage<{ accu: number; value: number; reward: ById<unknown> }, MoneyBackRow, { costNum: number }> {
  bar!: Part<ProgressBar>;
  text_bar!: Part<Label>;
  label_tip!: Part<Label>;

  updateView(): void {
    const { id, cases, extraByKey, progress } = this.event;
    const { accu: spent = 0, value: have = 0, reward = {} } = progress;
    // The fallback of 1 keeps the fund shut at zero spending when there is no extra record, and
    // keeps the bar from dividing by nothing.
    const wanted = extraByKey[1]?.costNum ?? 1;
    const isActive = spent >= wanted;
    // Rows of the same kind compare as 0 and keep their order, since the sort is stable.
    const rows = cases.sort((a, b) => Number(!!reward[b.number_1]) - Number(!!reward[a.number_1]));
    // While the fund is shut, each row also gets a way that only explains the refusal. Once it is
    // open, the spread of false adds nothing.
    this.lv_cell.show(rows, claimrow, (cell, { number_1, condType, condParam: need, ...row }) =>
      cell.show({
        words: taskWords(condType, need),
        have,
        need,
        goods: goodsOf(row),
        state: claimState(!!reward[number_1], isActive && have >= need),
        ...(!isActive && { way: () => tipsmanager.instance.refuse(text('fundNotActiveYet')), wayWords: text('fundLocked') }),
        claim: () => Server.ActivityDaily.takeCostFundRebate(id, number_1),
      }),
    );
    // The count fits the sorted rows as long as each key in reward belongs to a claimed row.
    this.lv_cell.openAfter(Object.keys(reward).length);
    // Only the bar is capped: 1200 spent of 1000 fills it, while the text still reads 1200/1000.
    this.bar.progress = Math.min(1, spent / wanted);
    this.text_bar.text = `${spent}/${wanted}`;
    this.label_tip.text = isActive ? text('fundIsOpen') : text('spendMoreIngotsForFund', wanted - spent);
  }
}
