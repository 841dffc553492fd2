// Base of the mini-game adapters with social features: sharing, invitations, the list of friends and the game club.
import { Button, type Node, platform } from '../../../engine';
import { getOpenDataContextRect } from '../../../foundation/nodes';
import { player } from '../../../foundation/ports';
import { type ClubButton, type LaunchOptions, type Scopes, shareImage } from './minigameapi';
import { minigamesdk } from './minigamesdk';

/** The platform doesn't report whether a share was sent: it counts when the player was away longer than this, in milliseconds. */
const SHARING_MS = 2000;
const FRIENDS = 'scope.WxFriendInteraction';

export abstract class sharingsdk extends minigamesdk {
  protected override isSdkCheckMsg = true;
  private clubButton?: ClubButton;
  /** When the current share began; 0 while none is under way. */
  private _shareStartTime = 0;
  private _authSetting?: Scopes;

  override init(): void {
    super.init();
    this._authSetting = undefined;
    this.wx.showShareMenu({ withShareTicket: true, menus: ['shareAppMessage', 'shareTimeline'] });
    this.wx.offShareTimeline();
    this.wx.onShareTimeline(() => this.onShareTimeline());
  }

  protected override listen(): void {
    super.listen();
    this.wx.onShow(() => this.judgeShare());
    this.wx.onShareMessageToFriend(({ success }) => success && this.onShareCallback());
    this.wx.onMemoryWarning(() => this.wx.triggerGC());
  }

  override getLauncherData(): LaunchOptions | undefined {
    return this._launcherData;
  }

  // ---- sharing ----

  override share(): void {
    this._shareStartTime = platform.now();
    this.wx.shareAppMessage({ title: '', imageUrl: shareImage() });
  }

  private judgeShare(): void {
    const start = this._shareStartTime;
    this._shareStartTime = 0;
    if (start && platform.now() - start > SHARING_MS) this.onShareCallback();
  }

  onShareTimeline() {
    return { title: '朋友们点点赞', imageUrl: '', query: `roleId=${player.getRoleID()}` };
  }

  // ---- friends ----

  override sendAppToFriend({ activityId }: { activityId: number }): void {
    const query = `isInviteUrl=1&actId=${activityId}&roleId=${player.getRoleID()}&isInviteUrl=1`;
    this.wx.setMessageToFriendQuery({ shareMessageToFriendScene: 0, query });
  }

  override postToFriendList(message: object): void {
    this.wx.getOpenDataContext()?.postMessage(message);
  }

  override getFriendList(): void {
    if (!this.wx.getOpenDataContext()) return;
    if (this._authSetting) this.showFriends(this._authSetting);
    else this.wx.getSetting({ success: ({ authSetting }) => this.showFriends(authSetting) });
  }

  /** Shows the list of friends; asks for the player's permission first where it isn't given. */
  private showFriends(allowed: Scopes): void {
    this._authSetting = allowed;
    if (allowed[FRIENDS]) this.postToFriendList({ type: 'engine', event: 'showfriendlist' });
    else this.wx.authorize({ scope: FRIENDS, success: () => this.showFriends({ ...allowed, [FRIENDS]: true }) });
  }

  // ---- the game club ----

  /** Only the platform's own button can open the game club, so a nearly invisible one is laid over the game's. */
  override showGameClub(node: Node): void {
    if (!this.clubButton) {
      const { x, y, width, height } = getOpenDataContextRect(node);
      const look = { backgroundColor: '#FFFFFF01', color: '0000FF', fontsize: 20, textAlign: 'center', lineHeight: height };
      this.clubButton = this.wx.createGameClubButton({ type: 'text', text: '游戏圈游戏', style: { left: x, top: y, width, height, ...look } });
      this.clubButton.onTap(() => node.get(Button)?.click());
    }
    this.clubButton.show();
  }

  override hideGameClub(): void {
    this.clubButton?.destroy();
    this.clubButton = undefined;
  }
}
