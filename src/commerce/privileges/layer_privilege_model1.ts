import type { Label, Part } from '../../engine';
import { text } from '../../foundation/clientdb';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { packpage } from './packpage';
import { showLines } from './privilegeline';

const TEXT = { MONTH: 204028, FOREVER: 204029, PRIVILEGES: 204031, DAYS_LEFT: 204034, YOURS: 204035, FOR_GOOD: 204036 };

/** The page of a pack that is a list of privileges: the Patron's. */
export class layer_privilege_model1 extends packpage {
  text_name!: Part<Label>;
  lv_lines!: Part<hvlistview>;

  updateView(): void {
    this.text_name.text = this.row.name;
    showLines(this.lv_lines, this.lines);
    this.showOffer({
      month: TEXT.MONTH,
      forever: TEXT.FOREVER,
      forDays: text(TEXT.PRIVILEGES) + text(TEXT.DAYS_LEFT, this.daysLeft),
      forGood: text(TEXT.YOURS) + text(TEXT.FOR_GOOD) + text(TEXT.PRIVILEGES),
    });
  }
}
