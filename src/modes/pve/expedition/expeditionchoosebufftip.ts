/*
 * Shows the boons that the current run offers and sends the player's pick, or a paid refresh, to
 * the server. Nothing is changed locally: both the drawing and the clicks read the offer from
 * expeditionmanager, and the popup hides once that offer is empty.
 */
import type { Button, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { checkIngots } from '../../../widgets/obtain/paying';
import type { pricedbutton } from '../pieces/pricedbutton';
import type { expeditionbuffcell } from './expeditionbuffcell';
import { expeditionmanager } from './expeditionmanager';

/**
 * Read anew at each use, because setExpeditionDB replaces the whole record and a kept list would
 * go stale.
 */
const offer = () => expeditionmanager.instance.getExpeditionDB().choose;

/** The boons on offer. It stays until one is taken. */
export class expeditionchoosebufftip extends basetip {
  boon!: Part<expeditionbuffcell[]>;
  btn_select!: Part<Button[]>;
  btn_refresh!: Part<pricedbutton>;

  protected override _isCanTouchMask = false;

  override onLoad(): void {
    super.onLoad();
    for (const [i, button] of this.btn_select.entries()) button.onClick(() => offer()[i] && askServer(this, () => Server.Expedition.chooseBuff(offer()[i])));
    this.btn_refresh.button.onClick(() => checkIngots(expeditionmanager.instance.getRefreshCost()) && askServer(this, () => Server.Expedition.refreshBuff()));
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.updateUI);
  }

  private updateUI(): void {
    const boons = offer();
    if (!boons.length) {
      this.hide();
      return;
    }
    this.boon.forEach((cell, i) => {
      // With two boons, i = 2 fails 2 < 2, so the third cell and its button go off together and
      // setData is not given undefined.
      cell.node.active = this.btn_select[i].node.active = i < boons.length;
      if (cell.node.active) cell.setData(boons[i]);
    });
    this.btn_refresh.show(text('refresh'), expeditionmanager.instance.getRefreshCost());
  }
}
