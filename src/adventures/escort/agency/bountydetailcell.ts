/*
 * Shows a cart under way on the shared card and lets the player call it back, once he has
 * confirmed.
 */
import type { BountyInfo } from '../../../../content/protocol/Bounty';
import type { Button, Label, Part } from '../../../engine';
import { text } from '../../../foundation/clientdb';
import { player } from '../../../foundation/ports';
import { tipsmanager, YES } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { C } from '../../../rules/colours';
import { cartcard } from '../cartcard';
import { HORSE } from '../jobs';

/** One cart under way, whose it is, and the way to call its heroes home. */
export class bountydetailcell extends cartcard {
  text_owner!: Part<Label>;
  btn_back!: Part<Button>;

  private cart!: BountyInfo;

  override onLoad(): void {
    super.onLoad();
    this.btn_back.onClick(() => {
      // Read at the click and kept for the answer, so the recall names the cart that was asked
      // about even if the cell is given another one meanwhile.
      const { roleId, slot, status } = this.cart;
      const recall = (answer: number) => answer === YES && Server.Bounty.bountyBack(roleId, slot, status);
      tipsmanager.instance.showConfirm(recall, text('notice'), text('askRecallEscort'), text('noticeCancel'), text('noticeOk'));
    });
  }

  setData(cart: BountyInfo): void {
    this.cart = cart;
    // One horse shows the bay, two the gold one; any other number, 0 included, falls back to the
    // grey.
    this.showJob(cart, [HORSE.BAY, HORSE.GOLD][cart.horseNum - 1] ?? HORSE.GREY);
    this.text_owner.text = cart.roleName;
    this.text_owner.color = cart.roleId === player.getRoleID() ? C.gainInk : C.textSoft;
  }
}
