/*
 * Fills a popup with one cell per building number and, on opening, scrolls to the first building
 * that can be built or upgraded now.
 */
import type { Button, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { territorybuildcell } from './territorybuildcell';
import { territorymanager } from './territorymanager';

/** All buildings of the Homestead, to unlock and to upgrade. */
export class territoryproducetip extends basetip {
  btn_close!: Part<Button>;
  lv_buildings!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
    const { getNumbers, canBuildNow } = territorymanager.instance;
    // Ids start at 1 but list positions at 0, so the index goes to the list: if building 3 is the
    // first one possible, it scrolls to 2.
    this.lv_buildings.scrollToItem(getNumbers().findIndex(canBuildNow));
  }

  private updateView(): void {
    this.lv_buildings.show(territorymanager.instance.getNumbers(), territorybuildcell, (cell, id) => cell.setData(id));
  }
}
