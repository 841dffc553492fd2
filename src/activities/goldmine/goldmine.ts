/*
 * Shows the price and the number of digs left, and on a click swings the pick and then asks the
 * server for a dig. The display and the click handler both work out price and count afresh from
 * the stored dig count, so no copy can go stale. The only state held here is a flag, set when the
 * swing starts and cleared by the callback handed to the request; clicks in between start nothing.
 */
import { vipmanager } from '../../commerce/prestige/vipmanager';
import { type Button, type Label, type Node, type Part, type Sprite, setGray, tween } from '../../engine';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import { clientdb, text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { COST_COUNT_TYPE, constants } from '../../rules/constants';
import { FREE_DIGS } from '../../rules/gifts';
import { checkIngots } from '../../widgets/obtain/paying';
import { activitymamanager } from '../activitymamanager';
import { eventpage } from '../pieces/eventpage';

/** Seconds of each of the pick's three blows. */
const BLOW_SECONDS = 0.2;

/** The gold mine's page: digs for Coins, of which some a day are free and more cost Ingots. */
export class goldmine extends eventpage {
  img_pick!: Part<Sprite>;
  btn_reward!: Part<Button>;
  text_free!: Part<Label>;
  node_cost!: Part<Node>;
  img_icon!: Part<Sprite>;
  text_cost!: Part<Label>;

  private isDigging = false;

  override onLoad(): void {
    super.onLoad();
    this.btn_reward.onClick(() => this.dig());
    this.img_icon.path = uihelper.instance.getIconResByID(constants.ITEM_DIAMOND);
  }

  /** The next dig's price in Ingots, and how many free or paid digs are left. */
  private get next(): { price: number; left: number } {
    // A missing digNum counts as no digs yet. If FREE_DIGS were 3 and one dig were made, paid
    // would be -2: two free digs left at price 0.
    const paid = (activitymamanager.instance.getGoldMineDB().digNum ?? 0) - FREE_DIGS;
    if (paid < 0) return { price: 0, left: -paid };
    // At paid = 0 the free digs are used up and the price is looked up for time 1, the first
    // bought dig. Math.max keeps the count at zero when more digs were bought than the limit now
    // allows.
    return {
      price: clientdb.instance.getCostCountByTypeAndTime(COST_COUNT_TYPE.GLOD_MINE, paid + 1),
      left: Math.max(0, vipmanager.instance.getMoneyTreeBuyTimes() - paid),
    };
  }

  updateView(): void {
    const { price, left } = this.next;
    // The price also tells which kind of dig comes next: zero picks the wording for free digs,
    // anything else the one for what is left today.
    this.text_free.text = price ? text('labelled', text('leftToday'), left) : text('freeLeft') + left;
    this.node_cost.active = price > 0 && left > 0;
    this.text_cost.text = String(price);
    setGray(this.btn_reward.node, !left);
  }

  private dig(): void {
    const { price, left } = this.next;
    // A click during the swing or the request is dropped without a message.
    if (this.isDigging) return;
    // The count is tested before the Ingots, so a player with no digs left is told that and is not
    // asked about a price he could not use.
    if (!left) tipsmanager.instance.refuse(text('noneLeft'));
    else if (checkIngots(price)) this.swing();
  }

  /** Swings the pick, and sends the request with the last blow. */
  private swing(): void {
    this.isDigging = true;
    audiomanager.instance.playEffect(AudioConfig.UI_Coins);
    const blows = tween(this.img_pick.node);
    // A blow takes 0.14 s to reach 40 degrees and 0.06 s to return, so the request goes out after
    // 0.6 s.
    for (let blow = 0; blow < 3; blow++) blows.to(0.7 * BLOW_SECONDS, { angle: 40 }).to(0.3 * BLOW_SECONDS, { angle: 0 });
    blows
      .call(() =>
        askForGoods(
          this,
          () => Server.ActivityDaily.digGoldMine(),
          () => (this.isDigging = false),
        ),
      )
      .start();
  }
}
