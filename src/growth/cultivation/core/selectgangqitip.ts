/*
 * Lists the Currents of one element for one Core and sends the player's change to the server. The
 * slot and the element arrive through receive, and updateView draws from them. A tap does not
 * alter anything locally: it sends the new set of IDs, and the popup closes when the event of the
 * change comes in.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { obtain } from '../../../foundation/ports';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { currentID } from '../../../rules/core';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { fitToList } from '../../../widgets/popups/fittolist';
import { dantianmanager } from './dantianmanager';
import { selectgangqicell } from './selectgangqicell';

/** The Currents of one element, to set one into a Core or take one out. */
export class selectgangqitip extends basetip {
  btn_close!: Part<Button>;
  text_count!: Part<Label>;
  list!: Part<hvlistview>;
  node_none!: Part<Node>;
  btn_get!: Part<Button>;

  private slot = 1;
  private gqType = 1;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    // Points to the Current of level 1 of this element, read at the tap since receive may have
    // changed it.
    this.btn_get.onClick(() => obtain.showObtainTip(currentID(this.gqType, 1)));
    this.addEvt(NET_EVT.DANTIAN_MODIFY_GANGQI, this.hide);
  }

  override receive({ slot, gqType }: { slot: number; gqType: number }): void {
    Object.assign(this, { slot, gqType });
    this.keepDrawn(this.updateView);
  }

  updateView(): void {
    const { slot, gqType } = this;
    const core = dantianmanager.instance;
    const entries = core.getGangQiSelectListByType(slot, gqType);
    // Sends the complete list of IDs for the stream, taken from the manager at the tap and not
    // when the row was drawn. The same ID can occur more than once, so removal drops just its
    // first occurrence: taking 7 out of 7, 7, 9 leaves 7, 9.
    const change = (id: number, isUsed: boolean) => {
      const { gangqiIds } = core.getStream(slot, gqType);
      const ids = isUsed ? gangqiIds.filter((_, i) => i !== gangqiIds.indexOf(id)) : [...gangqiIds, id];
      askServer(this, () => Server.DanTian.callModifyGangqi(slot, gqType, ids));
    };
    // Cells in use against the cells that this stream has, so both numbers are for one element
    // only.
    this.text_count.text = `${text('coreCellsUsed')}${core.getEquipDanTianCount(slot, gqType)}/${core.getStream(slot, gqType).num}`;
    this.list.show(entries, selectgangqicell, (cell, { data, isUsed }) =>
      cell.show(data, isUsed, core.getFreeCells(slot, gqType), () => change(data.svrID, isUsed)),
    );
    this.node_none.active = !entries.length;
    fitToList(this, this.list);
  }
}
