// The pop-up in which the player chooses his face and its frame.
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { playerdata } from '../player/playerdata';
import { headcell } from './headcell';
import { faces, frames, type LookChoice } from './looks';

/**
 * Index of the second tab, so it has to match the order of the titles given to the tab list in
 * onLoad.
 */
const FRAMES = 1;

export class changehead extends basetip {
  btn_close!: Part<Button>;
  tabList!: Part<c_uitablist>;
  lv_item!: Part<hvlistview>;
  text_tip!: Part<Label>;
  btn_use!: Part<Button>;

  private _index = 0;
  /** The face or frame that is chosen, by its id. */
  private chosen?: number;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_use.onClick(() => this.use());
    this.tabList.setTabTitleList([text('faces'), text('faceFrames')]);
    this.tabList.setTabClickFunc(page => this.showPage(page));
    // The message waits for the server's event and does not come with the press of the button.
    this.addEvt(NET_EVT.PLAYER_MODIFY_ROLE_FACE, () => tipsmanager.instance.flyMsg(text('lookChanged')));
  }
  override start(): void {
    super.start();
    this.tabList.gotoTab(0, true);
    this.keepDrawn(this.refresh);
  }

  private get isFrames(): boolean {
    return this._index === FRAMES;
  }
  /**
   * The id that the player wears on the open tab. It is read from playerdata at each use, so a
   * redraw after a change moves the mark to the new one.
   */
  private get current(): number | undefined {
    return this.isFrames ? playerdata.instance.getFaceFrameID() : playerdata.instance.getFaceID();
  }

  private showPage(page: number): void {
    this._index = page;
    // Faces and frames have separate ids, so a choice made on one tab cannot be kept on the other;
    // it starts again from what is worn.
    this.chosen = this.current;
    this.redraw();
    // Both tabs share this list, which would otherwise keep the scroll position of the other page.
    this.lv_item.scrollToItem(0);
  }
  /** Draws the faces or frames; below them stands the state of the chosen one, or the button that takes it. */
  private refresh(): void {
    const looks = this.isFrames ? frames() : faces();
    // A locked one can be chosen too: the player is told how to unlock it, and the redraw repeats
    // that text below the list.
    const choose = ({ ID, isLock, lockMsg }: LookChoice) => {
      if (isLock) tipsmanager.instance.flyMsg(lockMsg);
      this.chosen = ID;
      this.redraw();
    };
    this.lv_item.show(looks, headcell, (cell, one) => cell.show(one, this.isFrames, one.ID === this.current, one.ID === this.chosen, () => choose(one)));
    const one = looks.find(({ ID }) => ID === this.chosen);
    // A choice that is not in the list, or none at all, counts as worn, which keeps the button
    // hidden.
    const isWorn = !one || one.ID === this.current;
    // Three cases: the worn one shows that it is in use, a locked one shows how to unlock it, and
    // an unlocked one has an empty lockMsg, which leaves the place free for the button.
    this.text_tip.text = isWorn ? text('lookInUse') : one.lockMsg;
    this.btn_use.node.active = !isWorn && !one.isLock;
  }

  private use(): void {
    // Taken at the press, so a later choice does not change the id that is sent. Without an id
    // nothing is sent.
    const { chosen } = this;
    if (chosen) askServer(this.btn_use, () => (this.isFrames ? Server.Player.modifyRoleFrame(chosen) : Server.Player.modifyRoleFace(chosen)));
  }
}
