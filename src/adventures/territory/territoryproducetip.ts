import type { Button, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { NET_EVT, UI_EVT } from '../../foundation/eventdef';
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
    this.addEvt([NET_EVT.TERRITORY_QUERY, NET_EVT.TERRITORY_UPLV, NET_EVT.TERRITORY_LOCK, UI_EVT.PLAYER_UPDATE_MSG], this.updateView);
  }

  override start(): void {
    super.start();
    this.updateView();
  }

  private updateView(): void {
    this.lv_buildings.show(territorymanager.instance.getNumbers(), territorybuildcell, (cell, id) => cell.setData(id));
  }
}
