/*
 * Offers the ore qualities from the mine's settings, saves the chosen one as the lowest to keep
 * and switches automatic digging on. The dropdown is filled in the order of the sorted choices, so
 * its selected index leads straight back to the choice.
 */
import type { Button, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { clientdb, text } from '../../../foundation/clientdb';
import { qualityColour } from '../../../foundation/qualitycolour';
import { tipsmanager } from '../../../foundation/tipsmanager';
import type { dropdownlist } from '../../../widgets/lists/dropdownlist';
import { miningmanager } from '../miningmanager';

/** Starts automatic digging, after asking which ores are worth a furnace. */
export class tip_miming_autocofig extends basetip {
  btn_close!: Part<Button>;
  ts_dropdown!: Part<dropdownlist>;
  btn_confirm!: Part<Button>;

  /** Which ores may be kept, from all of them to the finest. */
  private readonly choices = miningmanager.instance.getAutoConfig().sort((a, b) => a.quality - b.quality);

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_confirm.onClick(() => this.confirm());
  }

  override start(): void {
    const { choices } = this;
    for (const choice of choices) this.ts_dropdown.addItem(clientdb.instance.getConfigTextByID(choice.text), 20, qualityColour(choice.quality));
    // Preselects the saved quality: with choices 2, 3 and 5, a saved 3 gives index 1. A quality
    // that is not on offer gives -1, which becomes 0, the lowest choice.
    this.ts_dropdown.setSelIndex(
      Math.max(
        0,
        choices.findLastIndex(({ quality }) => quality === miningmanager.instance.getKeptQuality()),
      ),
    );
  }

  private confirm(): void {
    const choice = this.choices[this.ts_dropdown.getSelIndex()];
    // Without enough pickaxes the pop-up stays open and nothing is saved.
    if (!miningmanager.instance.canDig()) tipsmanager.instance.flyMsg(text('notEnoughPickaxes'));
    else if (choice) {
      // Saved before the start, because the digging compares each ore with the stored quality.
      miningmanager.instance.setKeptQuality(choice.quality);
      miningmanager.instance.setIsAuto(true);
      this.hide();
    }
  }
}
