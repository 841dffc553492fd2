// The pop-up in which the player chooses his face and its frame.
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { playerdata } from '../player/playerdata';
import { headcell } from './headcell';
import { faces, frames, type look } from './looks';

const FRAMES = 1;

export class changehead extends basetip {
  btn_close!: Part<Button>;
  tabList!: Part<c_uitablist>;
  lv_item!: Part<hvlistview>;
  text_tip!: Part<Label>;
  btn_use!: Part<Button>;

  private _index = 0;
  private _dataList: readonly look[] = [];
  private _selData?: look;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_use.onClick(() => this.use());
    this.tabList.setTabTitleList([text('faces'), text('faceFrames')]);
    this.tabList.setTabClickFunc(page => this.showPage(page));
    this.addEvt(NET_EVT.PLAYER_MODIFY_ROLE_FACE, this.onChanged);
  }
  override start(): void {
    super.start();
    this.tabList.gotoTab(0, true);
  }

  private get isFrames(): boolean {
    return this._index === FRAMES;
  }
  private get current(): number | undefined {
    return this.isFrames ? playerdata.instance.getFaceFrameID() : playerdata.instance.getFaceID();
  }

  private showPage(page: number): void {
    this._index = page;
    this._dataList = this.isFrames ? frames() : faces();
    this.select(this._dataList.find(({ ID }) => ID === this.current));
    this.refresh(true);
  }
  private refresh(toStart = false): void {
    const choose = (one: look) => {
      if (one.isLock) tipsmanager.instance.flyMsg(one.lockMsg);
      this.select(one);
      this.refresh();
    };
    const show = (cell: headcell, one: look) => cell.show(one, this.isFrames, one.ID === this.current, one === this._selData, () => choose(one));
    this.lv_item.show(this._dataList, headcell, show, toStart);
  }

  /** Selects a face or frame: below the list stands its state, or the button that takes it. */
  private select(one: look | undefined): void {
    this._selData = one;
    const words = !one || one.ID === this.current ? text('lookInUse') : one.lockMsg;
    this.text_tip.text = words;
    this.btn_use.node.active = !!one && !one.isLock && one.ID !== this.current;
  }

  private use(): void {
    if (!this._selData) return;
    if (this.isFrames) Server.Player.modifyRoleFrame(this._selData.ID);
    else Server.Player.modifyRoleFace(this._selData.ID);
  }
  private onChanged(): void {
    this.select(this._selData);
    this.refresh();
    tipsmanager.instance.flyMsg(text('lookChanged'));
  }
}
