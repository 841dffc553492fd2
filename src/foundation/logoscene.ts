// The first scene: chooses channel and language, loads the bundles one after another and hands over to the login scene.
import { instantiate, type Label, type Node, type Part, type ProgressBar, platform, scene } from '../engine';
import { basecomponent } from './basecomponent';
import { lanmanager } from './lanmanager';
import { AssetType, BundleType, G_CACHE_LIFE_TIME, resmanager } from './resmanager';
import { configEnum } from './urlconfig';

/** The share at which the progress bar stops until the login scene is loaded. */
const HOLD = 0.9;
/** Seconds before a failed load is tried again. */
const RETRY_SECONDS = 3;
/** How often a bundle is asked for before it is skipped: without its language bundle the game would speak Chinese. */
const TRIES = 3;

export class logoscene extends basecomponent {
  loadpros!: Part<ProgressBar>;
  barani!: Part<Node>;
  run_eft!: Part<Node>;
  label_tip!: Part<Label>;
  /** Progress shown, 0 to 1. */
  private _curPer = 0;

  override start(): void {
    super.start();
    configEnum.setChannel(Number(platform.storage.get('loginChannel')));
    this.schedule(this.tick, 1);
    resmanager.instance.init();
    lanmanager.instance.init();
    this.label_tip.text = lanmanager.instance.curLanCfg?.loadText ?? '';
    this.load();
  }

  private readonly load = (): void => {
    this.loadBundles([BundleType.script, BundleType.login, BundleType.res, lanmanager.instance.curLanCfg?.bundleType ?? BundleType.zhcn]);
  };

  private readonly tick = (): void => this.showProgress(Math.min(HOLD, this._curPer + 0.05));

  private showProgress(progress: number): void {
    this._curPer = progress;
    this.loadpros.progress = progress;
    this.barani.x = this.run_eft.x = -304 + 619 * progress;
  }

  /** Loads the bundles in order; the language comes last, so that its pictures and texts win. One that keeps failing is skipped. */
  private loadBundles(names: string[], tries = TRIES): void {
    const [name, ...others] = names;
    if (!name) {
      this.loadLogin();
      return;
    }
    const done = (error: Error | null) => {
      if (error && tries > 1) this.scheduleOnce(() => this.loadBundles(names, tries - 1), RETRY_SECONDS);
      else this.loadBundles(others);
    };
    // nothing in script is ever looked up by path
    resmanager.instance.loadBundle(name, done, name !== BundleType.script);
  }

  /** Texts are measured with the fonts of the language, so these come before the first layout with text. */
  private loadLogin(): void {
    const { lanCode } = lanmanager.instance;
    const fonts = [lanCode === 'zhcn' ? 'font/font' : `font/font_${lanCode}`, 'font/brush', 'font/latinbrush'];
    let waiting = fonts.length;
    resmanager.instance.preloadResourceAll(AssetType.SpriteFrame, 'ui/loginbg');
    for (const font of fonts) resmanager.instance.loadResource(AssetType.Font, font, () => --waiting || this.openLogin());
  }

  private openLogin(): void {
    const assetPath = 'scene/loginscene';
    resmanager.instance.loadResource(AssetType.Prefab, assetPath, (_error, prefab) => {
      if (!prefab) {
        this.scheduleOnce(this.load, RETRY_SECONDS);
        return;
      }
      const login = instantiate(prefab);
      login.get(basecomponent)?.addResCache({ assetPath, assetType: AssetType.Prefab, time: G_CACHE_LIFE_TIME });
      this.unschedule(this.tick);
      this.showProgress(1);
      scene.run(login);
    });
  }
}
