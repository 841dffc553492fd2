/*
 * Draws one Current as a row and offers the one action that fits its state. The caller passes in
 * the state, the free cells and what a tap should do; the row itself decides nothing beyond
 * whether there is room.
 */
import type { Button, Label, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { attrText } from '../../pieces/attrlines';
import type { gangqidata } from './gangqidata';

/** One Current: what it gives, the cells that it takes, and whether there is room for it. */
export class selectgangqicell extends basecomponent {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_cells!: Part<Label>;
  text_attrs!: Part<Label>;
  text_used!: Part<Label>;
  text_noRoom!: Part<Label>;
  btn_use!: Part<Button>;
  btn_remove!: Part<Button>;

  /**
   * Replaced by each show. The buttons are wired once in onLoad and call through this field, so a
   * row shown again acts for its new Current.
   */
  private change = (): void => {};

  override onLoad(): void {
    super.onLoad();
    for (const button of [this.btn_use, this.btn_remove]) button.onClick(() => this.change());
  }

  show(current: gangqidata, isUsed: boolean, freeCells: number, change: () => void): void {
    // An exact fit counts: a Current of 3 cells fits into 3 free ones but not into 2. One in use
    // can be removed whatever the room.
    const fits = current.dantianNum <= freeCells;
    this.change = change;
    this.icon.setItem(current);
    this.text_name.text = current.base.name;
    this.text_cells.text = text('currentCells') + current.dantianNum;
    this.text_attrs.text = current.effects.map(attrText).join('\n');
    this.text_used.node.active = this.btn_remove.node.active = isUsed;
    this.btn_use.node.active = !isUsed && fits;
    this.text_noRoom.node.active = !isUsed && !fits;
  }
}
