/*
 * Draws one guest room in a list and decides what a tap on it does. The list hands over the room
 * through setData, which redraws the cell, and the action through setClickFun. An open room passes
 * a tap to that action, while a locked one says what opens it and, if the table has a row for it,
 * leads to a way to obtain it.
 */
import { Button, type Label, type Node, type Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb, text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { petmanager } from '../../heroes/petmanager';
import { OPENS_BY } from '../../rules/guestrooms';
import type { s_bustIcon } from '../../widgets/icons/s_bustIcon';
import { obtainmanager } from '../../widgets/obtain/obtainmanager';
import type { GuestRoom } from '../cardbox';
import { petboxmanager } from '../petboxmanager';

/** One guest room: who rests there, or what opens it. */
export class petpackcell extends basecomponent {
  card!: Part<s_bustIcon>;
  img_up!: Part<Node>;
  node_lock!: Part<Node>;
  label_lock!: Part<Label>;

  private room?: GuestRoom;
  private touch?: (room: GuestRoom) => void;

  override onLoad(): void {
    super.onLoad();
    this.node.get(Button)!.onClick(() => this.onClickNode());
  }

  setData(room: GuestRoom): void {
    this.room = room;
    this.updateView();
  }
  /** What a touch on an open room does. */
  setClickFun(touch: (room: GuestRoom) => void): void {
    this.touch = touch;
  }

  /**
   * Sets each part for both cases, so a cell that is given another room keeps nothing of the
   * former one. A petId of 0 or one that petmanager does not find leaves the card and the seal
   * hidden.
   */
  private updateView(): void {
    const { isLock, petId } = this.room!;
    const hero = petId ? petmanager.instance.getPetByID(petId) : undefined;
    this.node_lock.active = isLock;
    this.label_lock.text = isLock ? this.lockText() : '';
    this.card.node.active = !!hero;
    // The seal goes by the base ID, whereas petId names this one guest.
    this.img_up.active = !!hero && petboxmanager.instance.isUpPetById(hero.getBaseID());
    this.card.setItem(hero ?? null);
  }

  private lockText(): string {
    const { lockType, lockParam } = this.room!;
    const db = clientdb.instance;
    if (lockType === OPENS_BY.LEVEL) return text('roomOpensAt', db.playerLvToLvStr(lockParam));
    // Any lockType other than LEVEL and BOX ends in the privilege text, so a new type needs its
    // own case before this line.
    return lockType === OPENS_BY.BOX ? text('roomNeedsCardBoxLevel', lockParam) : text('roomNeedsPrivilege');
  }

  private onClickNode(): void {
    // A tap before the first setData has no room to act on and does nothing.
    if (!this.room) return;
    if (!this.room.isLock) {
      this.touch?.(this.room);
      return;
    }
    tipsmanager.instance.refuse(this.lockText());
    const row = clientdb.instance.getBaseVoById_not_Clone('petpack', this.room.slotId);
    if (row) obtainmanager.instance.goToObtainWayId(row.obtainWayID);
  }
}
