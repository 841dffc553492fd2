import { Button, type Node, type Part, type Sprite } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { keyed, NET_EVT } from '../../foundation/eventdef';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { player } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { Server } from '../../net/csdefmanager';
import { isRobot } from '../../rules/neighbours';
import { type RoleProfile, withRobotProfile } from './robotprofile';

/** A player's face in its frame. A touch opens his profile: this.face.setData(row.face, false, row.roleID, undefined, row.frame). */
export class c_faceicon extends basecomponent {
  img_bg!: Part<Sprite>;
  node_icon!: Part<Node>;
  img_icon!: Part<Sprite>;
  img_frame!: Part<Sprite>;

  private faceID = 1;
  private frameID = 1;
  private roleID?: number;
  private isMine = false;
  private source?: unknown;
  private isHideFriend?: boolean;
  private profile: object | null = null;
  private callback: (() => void) | null = null;
  private isPassedOn = true;

  override onLoad(): void {
    super.onLoad();
    this.button.onClick(this.onClick, this);
  }

  /** Shows a face. The player's own face and frame always show as they are now. source: what the profile is opened from. */
  setData(
    faceID?: number | null,
    isOwn?: boolean,
    roleID?: number | string | null,
    source?: unknown,
    frameID?: number | string | null,
    isHideFriend?: boolean,
  ): void {
    this.source = source;
    this.isHideFriend = isHideFriend;
    this.roleID = roleID === undefined || roleID === null ? undefined : Number(roleID);
    this.faceID = faceID ?? player.getFaceID();
    this.frameID = Number(frameID) || 1;
    this.isMine = isOwn || this.roleID === player.getRoleID();
    if (this.isMine) this.roleID = player.getRoleID();
    this.keepDrawn(this.updateView);
  }

  updateView(): void {
    if (this.isMine) this.frameID = player.getFaceFrameID();
    replaceSpriteFrame(this.img_icon.node, uihelper.instance.getFaceResByID(this.isMine ? player.getFaceID() : this.faceID));
    this.setFaceFrame();
  }

  setFaceFrame(frameID: number = this.frameID): void {
    replaceSpriteFrame(this.img_frame.node, uihelper.instance.getFaceFrameResByID(frameID || 1));
  }
  /** Sets the profile that a tap opens, so that the server needn't be asked. */
  setRoleDB(profile: object | null): void {
    this.profile = profile;
  }
  hideFrame(): void {
    this.img_frame.node.active = false;
  }
  gray(): void {
    this.setGray(true);
  }
  ungray(): void {
    this.setGray(false);
  }
  private setGray(isGray: boolean): void {
    for (const picture of [this.img_bg, this.img_icon, this.img_frame]) picture.gray = isGray;
  }
  getContentSize(): { width: number; height: number } {
    const { width, height } = this.img_icon.node;
    return { width, height };
  }
  getFaceID = (): number => this.faceID;
  getFaceFrameID = (): number => this.frameID;

  // ---- touches ----

  /** Sets what a tap does instead of opening the profile; isPassedOn: the button below is pressed, too. */
  enableIconClick(callback?: (() => void) | null, isPassedOn = true): void {
    this.callback = callback ?? null;
    this.isPassedOn = isPassedOn;
    this.button.interactable = true;
  }
  setIconTouchEnabled(on: boolean): void {
    this.button.interactable = on;
  }
  private get button(): Button {
    return this.node.get(Button)!;
  }

  private onClick(): void {
    if (this.isPassedOn) this.pressBelow();
    const { roleID } = this;
    const isRefused = !this.callback && !this.profile && (roleID === undefined || roleID === player.getRoleID());
    if (isRefused) {
      audiomanager.instance.playUIWarningEffect();
      if (roleID !== undefined) tipsmanager.instance.flyMsg(text('youKnowYourself'));
      return;
    }
    if (this.callback) this.callback();
    else if (this.profile) this.showProfile(this.profile, this.source);
    else if (isRobot(roleID!)) withRobotProfile(roleID!, (profile: RoleProfile) => this.showProfile(profile));
    else this.ask(roleID!);
  }

  /** Presses the button of the row that holds the face. */
  private pressBelow(): void {
    let below = this.node.parent;
    while (below && !below.get(Button)) below = below.parent;
    below?.get(Button)?.click();
  }

  private ask(roleID: number): void {
    const answered = keyed(NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO, roleID);
    this.removeEvt(answered); // he may have been touched before
    this.addEvt(answered, (answer: { data: object }) => {
      this.removeEvt(answered); // a list may show another player here by now
      this.onQueryRoleDetailInfo(answer);
    });
    if (!Number.isNaN(roleID)) Server.Player.queryRoleDetailInfo(roleID);
  }
  onQueryRoleDetailInfo({ data }: { data: object }): void {
    this.showProfile(data, this.source);
  }
  private showProfile(profile: object, source?: unknown): void {
    tipsmanager.instance.openByName('showOpponentInfo', profile, source ?? null, this.isHideFriend);
  }
}
