/*
 * Draws the fund that is bought once and then pays row by row as the player's progress grows. A
 * row can be claimed when its task is reached and the fund is bought, and both are worked out
 * again from the event's progress at each drawing. The foot shows the buy button until then, and
 * the bought plate after.
 */
import type { GrowthRow } from '../../../content/events/funds';
import type { ById } from '../../../content/records';
import type { Button, Part, Sprite } from '../../engine';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { playerdata } from '../../main/player/playerdata';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import { goodsOf } from '../../rules/eventgoods';
import { TASK } from '../../rules/tasks';
import { labelOf } from '../../widgets/icons/iconparts';
import { claimrow, claimState, taskProgress } from '../pieces/claimrow';
import { listpage } from '../pieces/eventpage';
import { priceOf, priceWords } from '../pieces/rows';

/** The growth fund: bought once, it pays at every tenth level. */
export class growfund extends listpage<{ buy: ById<number>; fund: number; fundRebate: ById<unknown> }, GrowthRow, { cost: number }> {
  btn_charge!: Part<Button>;
  img_bought!: Part<Sprite>;

  override onLoad(): void {
    super.onLoad();
    // The event is read at the tap, so the order carries the top-up of the event then shown.
    this.btn_charge.onClick(() =>
      askServer(this.btn_charge, () => playerdata.instance.queryOrderID({ topupID: this.event.extraByKey[1].cost, actID: this.event.id })),
    );
  }

  updateView(): void {
    const { id, name, cases, extraByKey, progress } = this.event;
    const { buy = {}, fund = 0, fundRebate = {} } = progress;
    const cost = extraByKey[1]?.cost;
    // The values in buy are top-up ids; the fund counts as bought when its own is among them.
    const isBought = Object.values(buy).includes(cost);
    const rows = cases.map(row => {
      const task = taskProgress(row.condType, fund, row.condParam);
      const isReached = task.have >= task.need;
      // Only reached rows explain that the fund must be bought first. For a row not yet reached
      // this is false, and spreading it adds nothing.
      const locked = isReached && { way: () => tipsmanager.instance.refuse(text('buyFundFirst')), wayWords: text('fundLocked') };
      // A claimed row is known by its key alone, whatever value is stored under it.
      const state = claimState(row.ID in fundRebate, isBought && isReached);
      return { ...task, ...locked, state, goods: goodsOf(row, 'reward', 'num'), claim: () => Server.ActivityDaily.takeFundRebate(id, row.ID) };
    });
    this.lv_cell.show(rows, claimrow, (cell, row) => cell.show(row));
    // Looks for the first row that can be claimed now; the index is -1 when there is none.
    this.scrollTo(rows.findIndex(({ state }) => state === TASK.READY));
    this.btn_charge.node.active = !isBought;
    this.img_bought.node.active = isBought;
    labelOf(this.btn_charge.node, 'Label').text = `${text('buyFund')}${name} ${priceWords(priceOf(cost))}`;
  }
}
