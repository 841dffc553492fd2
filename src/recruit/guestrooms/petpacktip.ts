/*
 * Shows the guest rooms and the gifts gathered offline, and sends the player's wishes about them
 * to the server. refresh draws all of it from the managers and leaves the gifts in rewards, where
 * the claim button later looks whether there is anything to ask for. A tap on an open room goes to
 * meet, and declining all guests passes through a question first.
 */
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { type dropentry, tipsmanager, YES } from '../../foundation/tipsmanager';
import { petmanager } from '../../heroes/petmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { askServer } from '../../net/waiting';
import { c_icon } from '../../widgets/icons/c_icon';
import { showDrop } from '../../widgets/icons/rewardcell';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import type { GuestRoom } from '../cardbox';
import { tickIt } from '../knocking/kepttick';
import { petboxmanager } from '../petboxmanager';
import { petpackcell } from './petpackcell';

/** The Guest Rooms: the visitors who came while the player was away, and the gifts of those who went on. */
export class petpacktip extends basetip {
  btn_close!: Part<Button>;
  lv_rooms!: Part<hvlistview>;
  btn_offline!: Part<Button>;
  text_cost!: Part<Label>;
  lv_reward!: Part<hvlistview>;
  text_noreward!: Part<Label>;
  btn_get!: Part<Button>;
  btn_sell!: Part<Button>;

  /**
   * The gifts as refresh last drew them, without those of count 0. The claim button asks the
   * server when this list has entries and otherwise just says that there is nothing.
   */
  private rewards: dropentry[] = [];

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_get.onClick(() => {
      if (this.rewards.length) askForGoods(this.btn_get, () => Server.PetBox.getOfflineReward());
      else tipsmanager.instance.refuse(text('nothingToClaimYet'));
    });
    this.btn_sell.onClick(() => {
      if (petmanager.instance.getPetPackList().length) this.askToSell();
      else tipsmanager.instance.refuse(text('noGuestsNow'));
    });
    // The tick is not turned here. refresh sets it from petboxmanager, so the box shows the state
    // kept there and not merely what was tapped.
    this.btn_offline.onClick(() => askServer(this.btn_offline, () => Server.PetBox.changeOfflineOpenStatus()));
    this.keepDrawn(this.refresh);
  }

  private askToSell(): void {
    // Any answer but YES ends here without a request, so no guest is declined by cancelling.
    const answer = (button: number) => {
      if (button === YES) askForGoods(this.btn_sell, () => Server.PetBox.oneKeySell());
    };
    tipsmanager.instance.showConfirm(answer, text('pleaseNote'), text('askDeclineAllGuests'), text('questionCancel'), text('questionOk'));
  }

  private refresh(): void {
    tickIt(this.btn_offline, petboxmanager.instance.getIsOpenOfflineRecruit());
    this.lv_rooms.show(petboxmanager.instance.getPetPackList(), petpackcell, (cell, room) => {
      cell.setData(room);
      cell.setClickFun(room => this.meet(room));
    });
    const { costNum, totalReward } = petboxmanager.instance.getOfflineData();
    this.text_cost.text = text('callingCardsUsed', costNum || 0);
    // The totals are keyed by object ID, and keys arrive as strings, hence Number. Totals of {
    // 101: 3, 102: 0 } become one entry with objectID 101 and objectCount 3; the empty array drops
    // the other.
    this.rewards = Object.entries(totalReward).flatMap(([id, objectCount]) => (objectCount > 0 ? { objectID: Number(id), objectCount } : []));
    this.text_noreward.node.active = !this.rewards.length;
    this.lv_reward.show(this.rewards, c_icon, showDrop);
  }

  /**
   * Called for open rooms only, since petpackcell keeps locked ones to itself. A room without a
   * guest, or with a petId that petmanager does not find, gets the message that it is free.
   */
  private meet({ petId }: GuestRoom): void {
    const guest = petId ? petmanager.instance.getPetByID(petId) : undefined;
    if (guest) petboxmanager.instance.receive(guest, true);
    else tipsmanager.instance.flyMsg(text('roomIsFree'));
  }
}
