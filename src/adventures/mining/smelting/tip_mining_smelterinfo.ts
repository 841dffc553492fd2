/*
 * Shows the ore in one furnace and lets the player spend items to shorten its smelting. receive
 * stores the furnace and starts both the drawing and a tick every second. The buttons and the
 * drawing all go through select, which fits the wanted number to the stock and the time left, and
 * confirm sends what select has settled. The pop-up closes when a speed-up is announced, when the
 * time runs out or when a speed-up request fails.
 */
import type { Button, Label, Part } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basetip } from '../../../foundation/basetip';
import { clientdb, countOf, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { formatclock } from '../../../foundation/timewords';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { askServer } from '../../../net/waiting';
import { FURNACE_STATE } from '../../../rules/constants';
import type { c_icon } from '../../../widgets/icons/c_icon';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import type { furnacedb } from '../minestore';
import { miningmanager } from '../miningmanager';
import { showOreName, showPossibleRewards } from './showore';

/** A furnace with an ore in it: what may come out, and Rush Slips to make it come sooner. */
export class tip_mining_smelterinfo extends basetip {
  btn_close!: Part<Button>;
  ts_icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_time!: Part<Label>;
  text_tip!: Part<Label>;
  sv_reward!: Part<hvlistview>;
  ts_costicon!: Part<c_icon>;
  text_num!: Part<Label>;
  btn_minus!: Part<Button>;
  btn_add!: Part<Button>;
  btn_max!: Part<Button>;
  btn_confirm!: Part<Button>;

  private furnace!: furnacedb;
  private useNum = 0;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    // The buttons need no limits of their own, since select corrects a number that is too low or
    // too high.
    this.btn_minus.onClick(() => this.select(this.useNum - 1));
    this.btn_add.onClick(() => this.select(this.useNum + 1));
    this.btn_max.onClick(() => this.select(Infinity));
    this.btn_confirm.onClick(() => this.confirm());
    this.addEvt(NET_EVT.MINING_SMELT_SPEED, this.hide);
  }

  override receive(furnace: furnacedb): void {
    this.furnace = furnace;
    this.ts_icon.setItemId(furnace.materialID);
    showOreName(this.text_name, furnace.materialID);
    showPossibleRewards(this.sv_reward, furnace.materialID);
    this.ts_costicon.setItemId(this.slip.itemId);
    // Makes the first drawing choose the largest useful number. It has to be set before updateView
    // runs, which passes it to select.
    this.useNum = Infinity;
    this.keepDrawn(this.updateView);
    this.schedule(this.tick, 1);
  }

  private updateView(): void {
    const isMelting = this.furnace.state === FURNACE_STATE.MELTING;
    this.text_tip.node.active = !isMelting;
    for (const { node } of [this.btn_minus, this.btn_add, this.btn_max]) node.active = isMelting;
    // Selecting the same number again lowers it as the time left shrinks or the stock falls.
    this.select(this.useNum);
  }

  private get slip(): { itemId: number; value: number } {
    return clientdb.instance.getSmelterTimeSpeedItemAndValue()[0];
  }
  private get seconds(): number {
    return miningmanager.instance.getToCompleteTime(this.furnace);
  }

  /**
   * Kept as an arrow function in a field so that schedule and unschedule get the same function,
   * already bound to this pop-up.
   */
  private readonly tick = (): void => {
    this.redraw();
    // Goes on while any time is left; at 0 it stops itself, tells the player and closes.
    if (this.seconds) return;
    this.unschedule(this.tick);
    tipsmanager.instance.flyMsg(text('smelted'));
    this.hide();
  };

  /** Sets the number of Rush Slips: at most what the player has, and what the furnace needs. */
  private select(wanted: number): void {
    const held = countOf(this.slip.itemId);
    // The lower limit of 1 is applied first, so having none or needing none still gives 0. With 5
    // held, 1000 seconds left and 300 seconds an item, Infinity becomes min(5, ceil(3.33)) = 4.
    this.useNum = Math.min(Math.max(1, wanted), held, Math.ceil(this.seconds / this.slip.value));
    this.text_num.text = `${this.useNum}/${intToString(held)}`;
    this.text_time.text = formatclock(this.seconds, 3);
  }

  private confirm(): void {
    const { furnaceID } = this.furnace;
    // Time has passed since the last drawing, so the number is fitted once more before it is sent.
    this.select(this.useNum);
    // With no time left there is nothing to speed up, so the finished ore is collected instead.
    if (!this.seconds) askForGoods(this, () => Server.Dig.complSmelt(furnaceID));
    else if (this.useNum)
      askServer(
        this,
        () => Server.Dig.accelSmelt(furnaceID, this.useNum),
        isAnswered => isAnswered || this.hide(),
      );
    else tipsmanager.instance.flyMsg(text('noSpeedUpItems'));
  }
}
