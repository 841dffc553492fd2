// The pop-up of an Encounter: a gift to take, or a thing to buy at a discount.
import type { Button, Label, Node, Part } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import { basetip } from '../../foundation/basetip';
import { clientdb } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { askServer } from '../../net/waiting';
import { ENCOUNTER_KIND } from '../../rules/pacing';
import type { c_icon } from '../../widgets/icons/c_icon';
import { checkIngots } from '../../widgets/obtain/paying';
import { mysterymanager } from './mysterymanager';

/**
 * Keeps no encounter of its own: each drawing and each tap reads mysterymanager afresh. Claiming
 * and buying send the same reward request, and the pop-up hides itself once no encounter waits.
 */
export class mysterytip extends basetip {
  btn_close!: Part<Button>;
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  node_gift!: Part<Node>;
  text_desc!: Part<Label>;
  btn_get!: Part<Button>;
  node_offer!: Part<Node>;
  text_before!: Part<Label>;
  text_now!: Part<Label>;
  btn_buy!: Part<Button>;
  btn_skip!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.closeWith(this.btn_close);
    // one answer at a time: a second tap would be meant for an encounter that the player hasn't seen
    const take = () => {
      audiomanager.instance.playEffect(AudioConfig.UI_DIANJI_2);
      // The id is read when the request is made, not when the pop-up loads, so it belongs to the
      // encounter stored at that moment.
      askForGoods(this, () => Server.Mystery.reward(mysterymanager.instance.getMysteryDB().eventID ?? 0));
    };
    this.btn_get.onClick(take);
    // The price is checked first: if checkIngots answers false, take is not called and no request
    // goes out. A missing price counts as 0.
    this.btn_buy.onClick(() => checkIngots(mysterymanager.instance.getMysteryData().discountedPrice ?? 0) && take());
    this.btn_skip.onClick(() => askServer(this, Server.Mystery.skip));
    this.addEvt(NET_EVT.MYSTERY_UPDATE, this.redraw); // at once, so that it closes before the reward covers it
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.refresh);
  }

  private refresh(): void {
    // This has to come before the drawing: getMysteryData falls back on the last known row, so a
    // finished encounter would otherwise be shown again.
    if (mysterymanager.instance.getCalMysteryNum() <= 0) {
      this.hide();
      return;
    }
    const { eventType, eventDesc = '', rewardItem = 0, rewardNum, initialPrice, discountedPrice } = mysterymanager.instance.getMysteryData();
    this.node_gift.active = eventType === ENCOUNTER_KIND.GIFT;
    // Whatever is not a gift is drawn as an offer, even a row without a type, so exactly one group
    // is visible.
    this.node_offer.active = eventType !== ENCOUNTER_KIND.GIFT;
    this.icon.setItemId(rewardItem);
    this.icon.setCount(rewardNum);
    this.icon.enableIconClick();
    // An item that the tables don't know leaves the name empty.
    this.text_name.text = clientdb.instance.getDataByID(rewardItem)?.getBase().name ?? '';
    this.text_desc.text = eventDesc;
    this.text_before.text = intToString(initialPrice ?? 0);
    this.text_now.text = intToString(discountedPrice ?? 0);
  }
}
