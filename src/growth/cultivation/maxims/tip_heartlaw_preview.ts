/*
 * Lets the player mark up to a needed number of Maxims and hands them back on confirmation.
 * receive keeps the request and copies its selection into a set; a touch changes that set and
 * redraws, and the confirm button passes it to callFunc before closing.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { fitToList } from '../../../widgets/popups/fittolist';
import { thingcell } from '../../pieces/thingcell';
import type { heartlawdata } from './heartlawdata';
import { heartlawmanager } from './heartlawmanager';

export interface MaterialChoice {
  canSelList: readonly heartlawdata[];
  need: number;
  /** The Maxims chosen so far. */
  selList: readonly heartlawdata[];
  /** Receives the choice, but only when it is confirmed. */
  callFunc(chosen: heartlawdata[]): void;
}

/** The free Maxims of a quality, to choose those that a breakthrough uses up. */
export class tip_heartlaw_preview extends basetip {
  btn_close!: Part<Button>;
  grid!: Part<hvlistview>;
  node_none!: Part<Node>;
  text_count!: Part<Label>;
  btn_ok!: Part<Button>;

  private choice!: MaterialChoice;
  private chosen = new Set<heartlawdata>();

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_ok.onClick(() => {
      this.choice.callFunc([...this.chosen]);
      this.close();
    });
  }

  override receive(choice: MaterialChoice): void {
    this.choice = choice;
    // A copy, so that closing without confirming leaves the caller's selection as it was.
    this.chosen = new Set(choice.selList);
    this.keepDrawn(this.updateView);
  }

  /** Those that are still free. */
  updateView(): void {
    // The list was made before the pop-up opened, so each redraw checks again that the manager
    // still holds this very object and that no hero follows it.
    const free = this.choice.canSelList.filter(maxim => heartlawmanager.instance.getObjBySvrId(maxim.svrID) === maxim && !maxim.owner);
    // Runs before the count is written, so that a Maxim lost meanwhile is not counted. A Set
    // allows deleting while it is walked through.
    for (const maxim of this.chosen) if (!free.includes(maxim)) this.chosen.delete(maxim);
    this.node_none.active = !free.length;
    this.text_count.text = text('maximsChosen', this.chosen.size, this.choice.need);
    this.grid.show(free, thingcell, (cell, maxim) => cell.show(maxim, { isChosen: this.chosen.has(maxim) }, () => this.toggle(maxim)));
    fitToList(this, this.grid);
  }

  private toggle(maxim: heartlawdata): void {
    // With two of two chosen, a third is refused, but a chosen one can still be taken back.
    if (this.chosen.has(maxim)) this.chosen.delete(maxim);
    else if (this.chosen.size < this.choice.need) this.chosen.add(maxim);
    else tipsmanager.instance.refuse(text('enoughAlready'));
    this.redraw();
  }
}
