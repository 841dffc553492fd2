// What the adapters use of a mini-game platform.
import { platform } from '../../../engine';
import { configEnum } from '../../../foundation/urlconfig';

/**
 * minigamesdk reads these options again on each init and keeps them as _launcherData. query is
 * optional, so code that reads it has to cope with an opening that carries no parameters.
 */
export interface LaunchOptions {
  query?: Readonly<Record<string, string>>;
}
/**
 * sharingsdk holds at most one of these. It drops its reference after destroy, so the next
 * showGameClub creates a new button instead of showing a dead one.
 */
export interface ClubButton {
  onTap(tapped: () => void): void;
  show(): void;
  destroy(): void;
}
/** By scope: whether the player has allowed it. */
export type Scopes = Record<string, boolean>;

/**
 * miniGameApi casts a platform global to this type, so nothing checks at run time that a call
 * listed here exists. An adapter must keep to the calls its own platform offers.
 */
export interface MiniGameApi {
  setKeepScreenOn(options: { keepScreenOn: boolean }): void;
  onShow(shown: () => void): void;
  onHide(hidden: () => void): void;
  onMemoryWarning(warned: () => void): void;
  triggerGC(): void;
  getLaunchOptionsSync(): LaunchOptions;
  getUpdateManager(): {
    onCheckForUpdate(checked: (result: { hasUpdate: boolean }) => void): void;
    onUpdateReady(ready: () => void): void;
    onUpdateFailed(failed: () => void): void;
    applyUpdate(): void;
  };
  showModal(options: { title: string; content: string; showCancel: boolean; success(answer: { confirm: boolean }): void }): void;
  exitMiniProgram(): void;

  /**
   * A successful answer can still lack a code, so the caller has to test for it before using it as
   * a ticket.
   */
  login(options: { success(answer: { code?: string }): void }): void;
  requestMidasPayment(payment: Record<string, unknown>): void;

  showShareMenu(options: object): void;
  shareAppMessage(message: { title: string; imageUrl: string }): void;
  onShareTimeline(describe: () => object): void;
  offShareTimeline(): void;
  onShareMessageToFriend(sent: (answer: { success?: boolean }) => void): void;
  setMessageToFriendQuery(options: { shareMessageToFriendScene: number; query: string }): void;
  createGameClubButton(options: { type: 'text'; text: string; style: object }): ClubButton;

  /** The platform's own program that draws the list of friends. */
  getOpenDataContext(): { postMessage(message: object): void } | undefined;
  setUserCloudStorage(options: { KVDataList: { key: string; value: string }[] }): void;
  /**
   * A scope may have no entry in authSetting; sharingsdk reads that as not allowed and goes on to
   * authorize.
   */
  getSetting(options: { success(answer: { authSetting: Scopes }): void }): void;
  authorize(options: { scope: string; success(): void }): void;
}

/** Platforms offer the same calls under different names. */
export const miniGameApi = (name: 'wx' | 'qq') => platform.globals[name] as MiniGameApi;

/** The picture on a shared message. */
export const shareImage = (): string => `${configEnum.getGameConfig()?.remoteResUrl ?? ''}shareicon.png`;
