/*
 * Fills the page of a pack that has only a list to show. The base sets row before it has
 * updateView drawn, and supplies the lines; showOffer gets two text names that it completes with
 * prices, and two finished texts for a pack already held.
 */
import type { Label, Part } from '../../engine';
import { text } from '../../foundation/clientdb';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { packpage } from './packpage';
import { showLines } from './privilegeline';

/** The page of a pack that is a list of privileges: the Patron's. */
export class layer_privilege_model1 extends packpage {
  text_name!: Part<Label>;
  lv_lines!: Part<hvlistview>;

  updateView(): void {
    this.text_name.text = this.row.name;
    showLines(this.lv_lines, this.lines);
    this.showOffer({
      month: 'patronPriceMonthly',
      forever: 'patronPriceForGood',
      forDays: text('patronPrivileges') + text('privilegeDaysLeft', this.daysLeft),
      forGood: text('patronPrivilegeYours') + text('patronPrivilegeForGood') + text('patronPrivileges'),
    });
  }
}
