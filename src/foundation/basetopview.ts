// The title bar of a view: its name, help, the way back and up to three currencies.
import { Button, Label, type Layout, type Node, type Part } from '../engine';
import { intToString } from './amounts';
import { basecomponent } from './basecomponent';
import { clientdb, type RowOf } from './clientdb';
import { commondefine as D } from './commondefine';
import { replaceSpriteFrame } from './hvuitool';
import { obtain } from './ports';
import { scenemanager } from './scenemanager';
import { tipsmanager } from './tipsmanager';
import { uihelper } from './uihelper';

export interface TopOptions {
  /** A title in place of the table's. */
  sysName?: string;
  hideHelp?: boolean;
}

export class basetopview extends basecomponent {
  btn_help!: Part<Button>;
  btn_return!: Part<Button>;
  text_title!: Part<Label>;
  /** Template of a currency: img_icon and text_num. */
  cell_item!: Part<Button>;
  node_item!: Part<Layout>;

  private _param: TopOptions = {};
  private _helpID = 0;
  private _returnFucn?: () => void;
  private _showItemList: number[] = [];
  private readonly offers = new Map<number, () => void>();

  override onLoad(): void {
    super.onLoad();
    this.initUI();
    this.keepDrawn(this.updateView);
  }

  initUI(): void {
    this.btn_help.onClick(this.onClickHelp, this);
    this.btn_return.onClick(this.onClickReturn, this);
  }

  /** Shows the row of table help with this id, as a rule the view's own system id. */
  setHelpCfg(helpID: number, options: TopOptions = {}): void {
    this._param = options;
    this._helpID = helpID;
    this.setData(clientdb.instance.getBaseVoById('help', helpID) ?? {});
  }

  setData(row: Partial<RowOf<'help'>>): void {
    const ids = [row.showItemID1, row.showItemID2, row.showItemID3].filter((id): id is number => !!id);
    this._showItemList = ids.filter(id => id !== D.ITEM_DIAMOND || !D.IS_IOS_CHECK);
    const holder = this.node_item.node;
    while (holder.children.length < this._showItemList.length) holder.addChild(this.cell_item.node.clone()).y = 0;
    holder.children.forEach((cell, i) => {
      const id = this._showItemList[i];
      cell.active = !!id;
      if (id) this.updateItemCell(id, cell);
    });
    const title = this._param.sysName ?? row.sysName ?? '';
    this.text_title.text = title;
    this.text_title.node.active = !!title;
    // long titles shrink to leave room for the currencies
    const room = this._showItemList.length > 2 ? 156 : 200;
    const { node: name } = this.text_title;
    name.setScale(Math.min(1, room / Math.max(1, name.width)));
    this.btn_help.node.active = !!row.title1 && !this._param.hideHelp;
    this.btn_help.node.x = name.x + name.width * name.scaleX + 5;
  }

  updateItemCell(itemID: number, cell: Node): void {
    const record = clientdb.instance.getDataByID(itemID);
    cell.active = !!record;
    if (!record) return;
    const icon = cell.find('img_icon');
    if (icon) replaceSpriteFrame(icon, uihelper.instance.getIconResByCode(record.getBase().code));
    setCount(cell, record.getCount?.());
    const button = cell.get(Button);
    button?.offClick();
    button?.onClick(() => {
      const offer = this.offers.get(itemID);
      if (offer) offer();
      else obtain.showObtainTip(itemID);
    });
  }
  /** For money that this screen itself sells: what a tap on its purse does, in place of telling where it comes from. */
  setOffer(itemID: number, offer: () => void): void {
    this.offers.set(itemID, offer);
  }

  /** Redraws the amounts of the currencies. */
  updateView(): void {
    this._showItemList.forEach((id, i) => {
      const record = clientdb.instance.getDataByID(id);
      const cell = this.node_item.node.children[i];
      if (record && cell) setCount(cell, record.getCount?.());
    });
  }

  setReturnClick(fn: () => void): void {
    this._returnFucn = fn;
  }

  onClickHelp(): void {
    tipsmanager.instance.showHelpTip(this._helpID);
  }

  onClickReturn(): void {
    if (this._returnFucn) this._returnFucn();
    else scenemanager.instance.returnToRecordPreview();
  }

  hideReturnBtn(visible: boolean): void {
    this.btn_return.node.active = visible;
  }
}

function setCount(cell: Node, count = 0): void {
  const label = cell.find('text_num')?.get(Label);
  if (label) label.text = intToString(count);
}
