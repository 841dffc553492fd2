// Base of the adapters for mini-game platforms, which keep the screen on, tell how the game was opened and deliver new versions.
import { publishersdk } from '../publishersdk';
import { type LaunchOptions, type MiniGameApi, miniGameApi } from './minigameapi';

export abstract class minigamesdk extends publishersdk {
  protected _launcherData?: LaunchOptions;
  private isListening = false;

  protected get wx(): MiniGameApi {
    return miniGameApi('wx');
  }

  override init(): void {
    super.init();
    this.wx.setKeepScreenOn({ keepScreenOn: true });
    this._launcherData = this.wx.getLaunchOptionsSync();
    // the platform keeps its listeners when the login scene starts again, and would tell everything twice
    if (!this.isListening) this.listen();
    this.isListening = true;
  }

  protected listen(): void {
    const updates = this.wx.getUpdateManager();
    updates.onCheckForUpdate(({ hasUpdate }) => console.log(`new version: ${hasUpdate}`));
    updates.onUpdateFailed(() => console.log('the new version did not arrive'));
    updates.onUpdateReady(() =>
      this.wx.showModal({
        title: '更新提示',
        content: '新版本已经准备好，请重启应用？',
        showCancel: false,
        success: ({ confirm }) => confirm && updates.applyUpdate(),
      }),
    );
  }
}
