/*
 * Fills one row of the list of spare Chi and passes a tap on its button to whoever supplied the
 * row. The button is wired once in onLoad, while setData may run again for another entry. The
 * action therefore lives in a field that setData replaces.
 */
import type { Button, Label, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import type { c_icon } from '../../widgets/icons/c_icon';
import { attrText } from '../pieces/attrlines';
import { holymanager, type holyoverlayentry } from './holymanager';

/** A kind of Chi to put on. */
export class selectholycell extends basecomponent {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_about!: Part<Label>;
  text_attrs!: Part<Label>;
  btn_wear!: Part<Button>;

  /**
   * Does nothing until setData supplies the action.
   */
  private wear = (): void => {};

  override onLoad(): void {
    super.onLoad();
    // Looks the field up at the moment of the tap; passing this.wear itself would keep the empty
    // function for good.
    this.btn_wear.onClick(() => this.wear());
  }

  setData({ id, count, use }: holyoverlayentry, isReplacing: boolean, wear: () => void): void {
    const chi = holymanager.instance.createHolyByID(id);
    this.wear = wear;
    this.icon.setItem(chi);
    // Shows the copies still free: count 5 with use 2 reads x3.
    this.text_name.text = `${chi.getBase().name}  x${count - use}`;
    this.text_about.text = chi.getBase().instruction;
    this.text_attrs.text = chi.getEffects().map(attrText).join('   ');
    this.btn_wear.text = text(isReplacing ? 'swap' : 'equip').trim();
  }
}
