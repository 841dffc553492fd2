/*
 * Takes an object id and draws the object's icon, its name and the ways to it. receive stores the
 * id and hands updateView to keepDrawn; updateView gets the listed ways from obtainmanager, has
 * them filtered and sorted, and gives each to an obtaincell. When no way is left, node_none is
 * shown.
 */
import type { Button, Label, Node, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { commondefine as D } from '../../foundation/commondefine';
import { kindOf } from '../../foundation/objectrecords';
import type { c_icon } from '../icons/c_icon';
import type { hvlistview } from '../lists/hvlistview';
import { fitToList } from '../popups/fittolist';
import { obtaincell } from './obtaincell';
import { obtainmanager } from './obtainmanager';

/** The pop-up that shows an object and the ways to obtain it. */
export class obtainwaytip extends basetip {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  node_none!: Part<Node>;
  lv_way!: Part<hvlistview>;
  btn_close!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }

  private objectID = 0;

  override receive(objectID: number): void {
    this.objectID = objectID;
    this.keepDrawn(this.updateView);
    // Reads node_none.active, which updateView sets, so it has to come after keepDrawn; an empty
    // list is not fitted.
    if (!this.node_none.active) fitToList(this, this.lv_way);
  }

  updateView(): void {
    const { objectID } = this;
    const record = this.icon.setItemId(objectID);
    const row = record?.getBase();
    this.text_name.text = row?.name ?? '';
    // Without a record or a row, or with IS_IOS_CHECK set, nothing is listed and node_none
    // appears.
    const listed = record && row && !D.IS_IOS_CHECK ? obtainmanager.instance.waysOf(record, row, kindOf(objectID)) : [];
    const ways = obtainmanager.instance.sorted(listed, objectID);
    this.node_none.active = !ways.length;
    this.lv_way.show(ways, obtaincell, (cell, way) => cell.setWay(way));
  }
}
