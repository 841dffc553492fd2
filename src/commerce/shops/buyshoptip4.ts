/*
 * Runs the pop-up that sells coins for Ingots. receive takes the offer and starts at ten coins;
 * each step button then goes through want, which fits the count to what the player can pay and
 * writes count and cost. The count on the screen is the one that buy sends with the activity.
 */
import type { Button, Label, Part } from '../../engine';
import { countOf } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { checkIngots } from '../../widgets/obtain/paying';
import { buytipbase } from './buytipbase';

const STEPS = [-100, -10, 10, 100] as const;
const [LEAST, MOST] = [10, 99_999];

export interface CoinOffer {
  /** The coin's row. */
  itemData: { ID: number; name: string };
  activityID: number;
  /** The price of one coin, in Ingots. */
  itemCost: { value: number | string };
}

/** Asks how many coins to buy for an event's draw: ten or more, unless the player can pay only fewer. */
export class buyshoptip4 extends buytipbase {
  text_count!: Part<Label>;
  btn_step!: Part<Button[]>;

  private activityID = 0;
  private each = 0;
  private count = 0;

  override onLoad(): void {
    super.onLoad();
    for (const [i, button] of this.btn_step.entries()) button.onClick(() => this.want(this.count + STEPS[i]));
  }

  override receive({ itemData, activityID, itemCost }: CoinOffer): void {
    this.activityID = activityID;
    this.each = Number(itemCost.value);
    this.showThing(itemData.ID, 1, itemData.name);
    this.count = LEAST;
    // A redraw passes the current count through want again, so it shrinks if the Ingots no longer
    // cover it.
    this.keepDrawn(() => this.want(this.count));
  }

  private want(count: number): void {
    const affordable = this.each ? Math.floor(countOf(D.ITEM_DIAMOND) / this.each) : MOST;
    // What is affordable is applied last and may go below ten: at 300 Ingots each, 1000 Ingots
    // give 3.
    this.count = Math.min(Math.max(LEAST, count), MOST, affordable);
    this.text_count.text = String(this.count);
    this.showCost([[D.ITEM_DIAMOND, this.count * this.each]]);
  }

  protected override mayBuy(): boolean {
    // A count of 0 means that not even one coin is payable, so the price of one is checked.
    return this.count > 0 || checkIngots(this.each);
  }

  protected buy(): void {
    const { activityID, count } = this;
    askForGoods({}, () => Server.ActivityDaily.buyPointsGachaCoins(activityID, count));
  }
}
