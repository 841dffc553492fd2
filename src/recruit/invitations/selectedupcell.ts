/*
 * Shows an invitation seat as locked, free or taken, and tells a tap on the seat from one on its
 * remove button. setData keeps the seat and switches the parts, and the later steps rely on it:
 * setSelect and press both ask the kept seat whether it is locked. Removing goes to changeUpPet
 * directly, while a tap on an open seat runs what setClickFun was given.
 */
import { Button, type Label, type Node, type Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb, text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { showFigure } from '../../heroes/figure';
import { petmanager } from '../../heroes/petmanager';
import type { InvitationSeat } from '../cardbox';
import { petboxmanager } from '../petboxmanager';
import { changeUpPet } from './invitation';

/** One invitation seat, with the hero who is invited to it. */
export class selectedupcell extends basecomponent {
  node_lock!: Part<Node>;
  label_lock!: Part<Label>;
  node_add!: Part<Node>;
  node_pet!: Part<Node>;
  node_name!: Part<Node>;
  label_name!: Part<Label>;
  label_cost!: Part<Label>;
  btn_off!: Part<Button>;
  img_select!: Part<Node>;

  private seat?: InvitationSeat;
  private touch?: () => void;

  override onLoad(): void {
    super.onLoad();
    this.node.get(Button)!.onClick(() => this.press());
    this.btn_off.onClick(() => {
      // Kind 0 frees the seat. As the button shows on taken seats, changeUpPet may first ask for a
      // payment when no free changes remain.
      if (this.seat) changeUpPet(this.seat, 0);
    });
  }

  setData(seat: InvitationSeat): void {
    this.seat = seat;
    const { isLock, lockLv, petId } = seat;
    // The lock outweighs the hero: a locked seat counts as not taken even if it has a petId, so
    // neither figure nor remove button appears.
    const isTaken = !isLock && petId > 0;
    this.node_lock.active = isLock;
    this.label_lock.text = text('inviteOpensAtCardBoxLevel', lockLv);
    this.node_add.active = !isLock && !isTaken;
    this.btn_off.node.active = isTaken;
    // petId is a kind of hero here, so the figure is made from the type and not looked up among
    // the player's heroes as in a guest room. A free or locked seat passes null.
    showFigure(this.node_pet, isTaken ? petmanager.instance.createPetByTypeID(petId) : null);
    this.label_cost.text = isTaken ? text('cardsPerRecruit', petboxmanager.instance.getUpPetOnePetAddCost()) : '';
    this.node_name.active = !isLock;
    this.label_name.text = isTaken ? (clientdb.instance.getBaseVoById_not_Clone('pet', petId)?.name ?? '') : text('seatIsFree');
  }
  setClickFun(touch: () => void): void {
    this.touch = touch;
  }
  setSelect(isSelected: boolean): void {
    // A locked seat never gets the frame, even when its index is the chosen one.
    this.img_select.active = isSelected && !this.seat?.isLock;
  }

  private press(): void {
    if (this.seat?.isLock) {
      tipsmanager.instance.refuse(text('inviteOpensAtCardBoxLevel', this.seat.lockLv));
      return;
    }
    this.touch?.();
  }
}
