// Before the login of an app: looks for a newer release, fetches it with a bar and restarts the game. Whatever fails, the installed game goes on.
import { type Label, type Node, type Part, type ProgressBar, platform, SEARCH_PATHS } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { LanRecord } from '../../foundation/landef';
import { lanmanager } from '../../foundation/lanmanager';
import { configEnum } from '../../foundation/urlconfig';
import { compareVersions, type Entry, MANIFEST } from './manifest';
import { type UpdateEvent, Updater } from './updater';

const FOLDER = 'duvivevir-remote-asset';
const RESTART_MS = 500;
/** Seconds that a failure stays on the screen: time to read it, and for the network to come back. */
const FAILURE_SECONDS = 1.5;

const kb = (bytes: number) => `${Math.ceil(bytes / 1024)}kb`;

export class updatenode extends basecomponent {
  text_tip!: Part<Label>;
  text_filenum!: Part<Label>;
  text_filesize!: Part<Label>;
  update_bar!: Part<ProgressBar>;
  update_node!: Part<Node>;

  private readonly manifestUrl = MANIFEST;
  private lanCfg?: LanRecord;
  private _am?: Updater;
  /** The update is running; true until the game goes on or restarts. */
  private _waiting = false;
  /** Files that failed are asked for once more. */
  private _canRetry = true;
  private _callBack?: () => void;

  override onLoad(): void {
    super.onLoad();
    const files = platform.app?.files;
    if (!files) return;
    this.lanCfg = lanmanager.instance.curLanCfg;
    const _storagePath = (files.writablePath || '/') + FOLDER;
    this._am = new Updater(files, _storagePath, { compare: versionCompareHandle, verify: this.verify, tell: this.hear });
  }

  override onDestroy(): void {
    super.onDestroy();
    this._am?.stop();
  }

  /** Sets the callback for when the game may go on. It is called once, and not when the game restarts. */
  setCallBack(callback: () => void): void {
    this._callBack = callback;
  }

  run(): void {
    if (!this._waiting && !this.checkUpdate()) this.startGame();
  }

  /** Starts the check for a newer release; false when it can't start. */
  private checkUpdate(): boolean {
    const { _am } = this;
    this.say(this.lanCfg?.updateText_2);
    this.update_node.active = false;
    if (!_am) return false;
    this._waiting = true;
    _am.loadLocalManifest(this.manifestUrl, isLoaded => (isLoaded ? _am.check() : this.startGame('Failed to load local manifest ...')));
    return true;
  }

  private startUpdate(): void {
    this.say(this.lanCfg?.updateText_5);
    this.update_node.active = true;
    this._am?.update();
  }

  private retry(): void {
    this._canRetry = false;
    this.say('Retry failed Assets...');
    this._am?.update();
  }

  private startGame(why?: string): void {
    this.say(why);
    this.node.destroy();
    this._callBack?.();
  }

  private readonly verify = ({ path, sha256 }: Entry, digest: string): boolean => {
    if (digest === sha256) this.say(`Verification passed : ${path} (${sha256})`);
    return digest === sha256;
  };

  private readonly hear = (event: UpdateEvent): void => {
    switch (event.code) {
      case 'noLocalManifest':
        this.startGame('No local manifest file found, hot update skipped.');
        break;
      case 'noRemoteManifest':
        this.startGame('Fail to download manifest file, hot update skipped.');
        break;
      case 'upToDate':
        this.startGame(this.lanCfg?.updateText_1);
        break;
      case 'newVersion':
        this.say(`New version found, please try to update. (${kb(event.total)})`);
        this.showProgress(0, event.total);
        this.startUpdate();
        break;
      case 'progress':
        this.say(this.lanCfg?.updateText_3);
        this.showProgress(event.bytes, event.total);
        break;
      case 'fileFailed':
        this.say(`Asset update error: ${event.path}, ${event.message}`);
        break;
      case 'failed':
        this.say(`Update failed. ${event.message}`);
        this.scheduleOnce(() => (this._canRetry ? this.retry() : this.startGame()), FAILURE_SECONDS);
        break;
      case 'finished':
        this.say(`Update finished. ${event.message}`);
        this.switchTo(event.searchPaths);
    }
  };

  /** Switches to the new release by storing its search paths, in a single write. */
  private switchTo(newPaths: string[]): void {
    const { files } = platform.app!;
    files.searchPaths = [...newPaths, ...files.searchPaths];
    platform.storage.set(SEARCH_PATHS, JSON.stringify(files.searchPaths));
    this.say(this.lanCfg?.updateText_4);
    // not the panel's timer: the old script must not go on with the new files, even when its scene is left
    platform.setTimeout(() => platform.restart(), RESTART_MS);
  }

  private showProgress(bytes: number, total: number): void {
    this.update_bar.progress = total ? bytes / total : 1;
    this.text_filenum.text = '';
    this.text_filesize.text = `(${kb(bytes)} / ${kb(total)})`;
  }

  private say(line = ''): void {
    this.text_tip.text = line;
  }
}

/** Compares the two versions, and notes the installed one as the version that the login server is told. */
function versionCompareHandle(installed: string, offered: string): number {
  configEnum.setGameConfig({ ...configEnum.getGameConfig(), version: installed });
  return compareVersions(installed, offered);
}
