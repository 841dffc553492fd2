/*
 * Runs the page of a pack that goes through fixed steps: choose the lots, take the free part, then
 * buy. The state is not kept here: the record getter reads it from the store each time, and both
 * the drawing and the taps go by it. updateView greys the buttons by the same conditions that
 * takeFree and buy check, and these name the reason when they refuse. Choosing happens in a pop-up
 * that sends the picks itself.
 */
import type { LotsRow, ScoreBoxRow } from '../../../content/events/packs';
import type { OptionalGift } from '../../../content/protocol/ActivityDaily';
import type { Button, Label, Part } from '../../engine';
import { setGray } from '../../engine';
import { type TextName, text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { playerdata } from '../../main/player/playerdata';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { askServer } from '../../net/waiting';
import { goodsOf } from '../../rules/eventgoods';
import { PICKS } from '../../rules/gifts';
import type { boxbar } from '../../widgets/boxbar';
import { previewBox, showGoods } from '../../widgets/icons/goods';
import { labelOf } from '../../widgets/icons/iconparts';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { activitymamanager } from '../activitymamanager';
import { claimState } from '../pieces/claimrow';
import { eventpage } from '../pieces/eventpage';
import { gifttile } from '../pieces/gifttile';
import { priceOf } from '../pieces/rows';
import { activityLayout } from '../types';
import type { activitychoosetip37 } from './choosers';
import { lotsOf } from './choosers';

const refuse = (words: TextName) => tipsmanager.instance.refuse(text(words));

/** Pick Four, the pack that the player fills himself: he chooses four lots, takes what is free, then buys them. Both count towards boxes. */
export class activity37 extends eventpage<object, LotsRow, ScoreBoxRow> {
  lv_slots!: Part<hvlistview>;
  lv_free!: Part<hvlistview>;
  btn_get!: Part<Button>;
  btn_buy!: Part<Button>;
  text_free!: Part<Label>;
  text_buy!: Part<Label>;
  text_score!: Part<Label>;
  boxes!: Part<boxbar>;

  override onLoad(): void {
    super.onLoad();
    this.btn_get.onClick(() => this.takeFree());
    this.btn_buy.onClick(() => this.buy());
  }

  /**
   * The defaults come first, so a stored record overrides them. An event without one spreads
   * undefined, which adds nothing, and reads as no score and PICKS empty slots.
   */
  private get record(): OptionalGift {
    return { score: 0, progress: 0, reward: 0, buy: 0, optional: Array(PICKS).fill(0), ...activitymamanager.instance.getTopupDB()[this.event.id] };
  }

  updateView(): void {
    const {
      id,
      casesByKey: { 1: row },
      extra,
    } = this.event;
    // The pack is the row with key 1; without it the page stays as it is.
    if (!row) return;
    const { score, progress, reward, buy, optional } = this.record;
    const lots = lotsOf(row);
    // A pick is a position from 1, so pick 3 shows lots[2]. An empty slot holds 0 and reads
    // lots[-1], which is undefined, so its tile gets no good.
    this.lv_slots.show(optional, gifttile, (cell, pick, i) =>
      cell.show({ words: text('lotNumber', i + 1), good: lots[pick - 1], state: claimState(!!buy, false), tap: () => this.choose() }),
    );
    showGoods(this.lv_free, goodsOf(row));
    // Picks of [2, 0, 5, 1] still hold an empty slot, so the button is grey; it is grey again once
    // the reward is taken.
    setGray(this.btn_get.node, !!reward || optional.includes(0));
    // Buying opens only after the free part is taken, and closes after one purchase.
    setGray(this.btn_buy.node, !reward || !!buy);
    labelOf(this.btn_buy.node, 'Label').text = text('buyPickedPack', priceOf(row.cost) ?? 0);
    this.text_free.text = text('packGivesPoints', row.free_score);
    this.text_buy.text = text('packGivesPoints', row.buy_score);
    this.text_score.text = text('pointsOf', score);
    // progress is a score, not a count of boxes: with boxes at 20, 50 and 100 and a progress of
    // 50, the first two are taken.
    const boxes = extra.map(box => ({ need: box.score, isTaken: box.score <= progress, goods: goodsOf(box, 'item', 'num') }));
    // The claim names the event but no box, so the server decides what is given. A box that isn't
    // ready shows its goods instead.
    this.boxes.show(score, boxes, ({ need, goods }, isReady) =>
      isReady ? askForGoods(this, () => Server.ActivityDaily.dailyOptionalScoreReward(id)) : previewBox(goods, text('claimAtPoints', need)),
    );
  }

  /**
   * The picks are fixed once the free part is taken. Until then the pop-up starts from the current
   * ones, so they can still be changed.
   */
  private choose(): void {
    const { reward, optional } = this.record;
    if (reward) refuse('todaysRewardClaimed');
    else
      tipsmanager.instance.showTip<activitychoosetip37>(activityLayout('activitychoosetip37'), { viewInfo: { activity: this.event.id }, selectList: optional });
  }

  private takeFree(): void {
    const { reward, optional } = this.record;
    // Asked before the slots, so that a player who has already claimed hears that and not a
    // request to pick.
    if (reward) refuse('todaysRewardClaimed');
    else if (optional.includes(0)) refuse('pickFourItemsFirst');
    else askForGoods(this.btn_get, () => Server.ActivityDaily.dailyOptionalFreeReward(this.event.id));
  }

  private buy(): void {
    const { reward, buy } = this.record;
    const { id: actID, casesByKey } = this.event;
    // The order matters: without the free part the player is sent back to that step, and only then
    // is an earlier purchase looked at.
    if (!reward) refuse('claimFreeRewardFirst');
    else if (buy) refuse('todaysPackBought');
    else askServer(this.btn_buy, () => playerdata.instance.queryOrderID({ topupID: casesByKey[1].cost, actID }));
  }
}
