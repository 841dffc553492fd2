import type { Button, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { clientdb, text } from '../../../foundation/clientdb';
import { qualityColour } from '../../../foundation/qualitycolour';
import { tipsmanager } from '../../../foundation/tipsmanager';
import type { dropdownlist } from '../../../widgets/lists/dropdownlist';
import { autodigger } from '../autodigger';
import { miningmanager } from '../miningmanager';

/** Starts automatic digging, after asking which ores are worth a furnace. */
export class tip_miming_autocofig extends basetip {
  btn_close!: Part<Button>;
  ts_dropdown!: Part<dropdownlist>;
  btn_confirm!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_confirm.onClick(() => this.confirm());
  }

  override start(): void {
    const choices = autodigger.instance.getAutoConfig();
    for (const choice of choices) this.ts_dropdown.addItem(clientdb.instance.getConfigTextByID(choice.text), 20, qualityColour(choice.quality));
    this.ts_dropdown.setSelIndex(
      Math.max(
        0,
        choices.findLastIndex(({ quality }) => quality === autodigger.instance.getKeptQuality()),
      ),
    );
  }

  private confirm(): void {
    const choice = autodigger.instance.getAutoConfig()[this.ts_dropdown.getSelIndex()];
    if (!miningmanager.instance.canDig()) tipsmanager.instance.flyMsg(text(401305));
    else if (choice) {
      autodigger.instance.setKeptQuality(choice.quality);
      autodigger.instance.start();
      this.hide();
    }
  }
}
