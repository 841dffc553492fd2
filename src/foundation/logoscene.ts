// The first scene: chooses channel and language, loads the bundles one after another and hands over to the login scene.
import { assets, instantiate, type Label, type Node, type Part, type ProgressBar, platform, scene } from '../engine';
import { AT_HAND } from './athand';
import { basecomponent } from './basecomponent';
import { lanmanager } from './lanmanager';
import { letters } from './letters';
import { AssetType, BundleType, G_CACHE_LIFE_TIME, resmanager } from './resmanager';
import { configEnum } from './urlconfig';

/** The share at which the progress bar stops until the login scene is loaded. */
const HOLD = 0.9;
/** Seconds before a failed load is tried again. */
const RETRY_SECONDS = 3;
/** How often a bundle is asked for before it is skipped: without its language bundle the game would speak Chinese. */
const TRIES = 3;
/** What the login will ask for, one after the other. On a slow line it all comes together with the fonts. */
const MEANWHILE = [
  [AssetType.Prefab, 'scene/loginscene'],
  [AssetType.Prefab, 'prefab/login/loginview'],
  [AssetType.JsonAsset, 'config/textnode'],
] as const;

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
    platform.setTitle(lanmanager.instance.curLanCfg?.title ?? '');
    this.load();
  }

  private readonly load = (): void => {
    this.say('loadText');
    const language = lanmanager.instance.curLanCfg?.bundleType ?? BundleType.zhcn;
    // all are fetched at once, and put in their order afterwards
    for (const name of [BundleType.login, BundleType.res, language]) if (name !== BundleType.zhcn) assets.expectBundle(name);
    this.loadBundles([BundleType.script, BundleType.login, BundleType.res, language]);
  };

  private say(words: 'loadText' | 'lostText'): void {
    this.label_tip.text = lanmanager.instance.curLanCfg?.[words] ?? '';
  }

  /** Tells the player that the line is lost, and tries again in a moment. */
  private tryAgain(task: () => void): void {
    this.say('lostText');
    this.scheduleOnce(task, RETRY_SECONDS);
  }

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
      if (!error) this.say('loadText');
      if (error && tries > 1) this.tryAgain(() => this.loadBundles(names, tries - 1));
      else this.loadBundles(others);
    };
    // nothing in script is ever looked up by path
    resmanager.instance.loadBundle(name, done, name !== BundleType.script);
  }

  /** Texts are measured with the fonts of the language, so these come before the first layout with text. */
  private loadLogin(): void {
    const needed = Object.entries({ Font: letters().login, ...AT_HAND }).flatMap(([kind, paths]) => paths.map(path => [kind as AssetType, path] as const));
    let waiting = needed.length;
    resmanager.instance.preloadResourceAll(AssetType.SpriteFrame, 'ui/loginbg');
    for (const [kind, path] of MEANWHILE) resmanager.instance.preloadResource(kind, path);
    for (const [kind, path] of needed) resmanager.instance.loadResource(kind, path, () => --waiting || this.openLogin());
  }

  private openLogin(): void {
    const assetPath = 'scene/loginscene';
    resmanager.instance.loadResource(AssetType.Prefab, assetPath, (_error, prefab) => {
      if (!prefab) {
        this.tryAgain(this.load);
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
