/*
 * Shows what could go into one slot of an awakening and lets the player add or remove entries by
 * touch. The picks live in the awakechoice that the opener hands over, not here: toggle passes a
 * new list to callBack, and the redraw reads it back from that object.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { thingcell } from '../../../growth/pieces/thingcell';
import { recordOf } from '../../../widgets/icons/iconparts';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import type { petdata } from '../../petdata';
import { petmanager } from '../../petmanager';
import { type awakechoice, type ChosenEntry, isSame, total } from './awakechoice';

interface SlotParams {
  itemID: number;
  pet: petdata;
  needNum: number;
  choose: awakechoice;
  /**
   * The index of the slot within choose; its own picks do not reduce the candidates, while those
   * of other slots do.
   */
  idx: number;
  /** Called at every change of the choice. */
  callBack(list: ChosenEntry[], count: number): void;
}

/** Chooses the heroes and Stand-in Cards for one slot of an awakening. */
export class selectawakeItem extends basetip {
  grid!: Part<hvlistview>;
  node_nobody!: Part<Node>;
  text_count!: Part<Label>;
  btn_ok!: Part<Button>;
  btn_close!: Part<Button>;

  protected override _isCanTouchMask = false;

  private slot!: SlotParams;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_ok, this.btn_close);
  }

  override receive(slot: SlotParams): void {
    this.slot = slot;
    this.keepDrawn(this.updateView);
  }

  private get chosen(): ChosenEntry[] {
    return this.slot.choose.listOf(this.slot.idx);
  }

  updateView(): void {
    const { choose, idx, itemID, needNum } = this.slot;
    const candidates = choose.candidates(idx, itemID);
    this.text_count.text = `${text('awakeningItemsChosen')}${total(this.chosen)}/${needNum}`;
    this.node_nobody.active = !candidates.length;
    this.grid.show(candidates, thingcell, (cell, entry) => {
      // Entries are compared by their ids, because the count picked may be smaller than the count
      // on offer.
      const isChosen = this.chosen.some(other => isSame(entry, other));
      const touch = () => this.toggle(entry, isChosen);
      if (entry.itemID) cell.show(recordOf(entry.itemID)!, { isChosen, count: entry.count > 1 ? entry.count : 0 }, touch);
      else cell.show(petmanager.instance.getPetByID(entry.petID!)!, { isChosen, hasLevel: true }, touch);
    });
  }

  private toggle(entry: ChosenEntry, isChosen: boolean): void {
    // Takes no more than the slot still needs: with 5 needed and 3 chosen, a stack of 4 cards adds
    // 2. In a full slot this is 0, and the touch only brings a message.
    const count = Math.min(entry.count, this.slot.needNum - total(this.chosen));
    if (!isChosen) tipsmanager.instance.flyMsg(count ? text('awakeningItemAdded', count) : text('enoughAlready'));
    if (!isChosen && !count) return;
    const chosen = isChosen ? this.chosen.filter(other => !isSame(entry, other)) : [...this.chosen, { ...entry, count }];
    // Must come before the redraw, since callBack is what stores the new list.
    this.slot.callBack(chosen, total(chosen));
    this.redraw();
  }
}
