// Base of nearly every component of the client. Its event listeners and loaded assets are released when it is destroyed.
import { Component, Label, loadShown, Node, Particles, type Prefab, RichText, type SpriteFrame } from '../engine';
import { drawings, questions } from './current';
import { type EventName, eventmanager } from './eventmanager';
import { LanCode } from './landef';
import { lanmanager } from './lanmanager';
import { server } from './ports';
import { type AssetOf, AssetType, type Done, G_CACHE_LIFE_TIME, type ReleaseEntry, resmanager } from './resmanager';

const CHINESE = /[\u4e00-\u9fff]/;

type Listener = (...values: never[]) => void;

interface LoadResult {
  path: string;
  type: AssetType;
  completeCallback?: Done<never>;
  error: Error | null;
  resource: unknown;
}

export class basecomponent extends Component {
  private readonly _evtList = new Map<EventName, { id: number; callback: Listener }>();
  private _isCreated = true;
  private _resCache: ReleaseEntry[] = [];
  private loadFinishCache: LoadResult[] = [];

  // ---- life cycle; a subclass calls super first ----

  override __preload(): void {
    this.replaceFont(this.node);
  }

  override onEnable(): void {
    for (const result of this.loadFinishCache.splice(0)) this.loadFinish(result);
  }

  override onDestroy(): void {
    this.clearEvt();
    drawings.forget(this);
    questions.forget(this);
    this._isCreated = false;
    for (const result of this.loadFinishCache.splice(0)) this.loadFinish(result);
    for (const entry of this._resCache.splice(0).reverse()) resmanager.instance.addRemoveResCache(entry);
  }

  // ---- what it shows ----

  /**
   * Draws this component, and draws it anew whenever the server has sent something, at midnight and after a return.
   * So draw() only reads the store and fills nodes: it sends nothing, listens to nothing, and keeps what the player has typed and chosen.
   */
  keepDrawn(draw: () => void): void {
    drawings.keep(this, draw);
  }

  /** Draws at once what keepDrawn() draws, after a choice of the player's or the end of a result. */
  redraw(): void {
    drawings.runNow(this);
  }

  /** Runs this whenever the server's clock has moved on by a second, for what comes, counts down or ends with time. A timer would be up to a second late. */
  eachSecond(run: () => void): void {
    let second = server.getNowServerTime();
    this.schedule(() => {
      const now = server.getNowServerTime();
      if (now === second) return;
      second = now;
      run.call(this);
    });
  }

  /** Asks the server for what it doesn't send by itself, and once more after each midnight and return. */
  keepAsked(ask: () => void): void {
    questions.keep(this, ask);
  }

  /** True while a result plays here: nothing from this node down is drawn anew until it has ended. */
  keepsStill(): boolean {
    return false;
  }

  // ---- events ----

  /**
   * Listens to an event, or to several, until this component is destroyed. One listener per event name: the latest wins. Another one that is still there is most
   * likely forgotten by mistake, as a base class's, so that is reported; whoever means it calls removeEvt() first.
   */
  addEvt(names: EventName | readonly EventName[], callback: Listener, target: object = this): void {
    for (const name of [names].flat()) {
      const before = this._evtList.get(name);
      if (before && before.callback !== callback) console.error(new Error(`${this.constructor.name} listens to ${name} already, and that listener is lost`));
      this.removeEvt(name);
      this._evtList.set(name, { id: eventmanager.getInstance().on(name, callback, target), callback });
    }
  }

  removeEvt(name: EventName): void {
    const listener = this._evtList.get(name);
    if (!listener) return;
    this._evtList.delete(name);
    eventmanager.getInstance().off(listener.id);
  }

  clearEvt(): void {
    for (const name of [...this._evtList.keys()]) this.removeEvt(name);
  }

  // ---- assets ----

  preloadResource(kind: AssetType, path: string, callback?: Done<unknown>): void {
    resmanager.instance.preloadResource(kind, path, callback);
  }

  /** An asset that is loaded already; this component takes no reference to it. */
  getResource<K extends AssetType>(kind: K, path: string): AssetOf<K> | null {
    return resmanager.instance.getResources(kind, path);
  }

  /** Loads an asset and holds it until this component is destroyed. While its node is switched off the answer waits. */
  loadResource<K extends AssetType>(kind: K, path: string, callback?: Done<AssetOf<K>>): void {
    resmanager.instance.loadResource(kind, path, (error, resource) => {
      const result = { path, type: kind, completeCallback: callback as Done<never> | undefined, error, resource };
      if (this._isCreated && this.node && !this.node.active) this.loadFinishCache.push(result);
      else this.loadFinish(result);
    });
  }

  /** Loads the layout that a place of this screen shows, instead of the one it waits for. What a bad line has lost comes when it is back. */
  loadLayout(place: Node, path: string, ready: (layout: Prefab) => void): void {
    place.data.isIncomplete = !!path;
    const show = (layout: Prefab | null) => {
      if (!layout) return;
      place.data.isIncomplete = false;
      ready(layout);
    };
    const load = <K extends AssetType>(kind: K, path: string, done: Done<AssetOf<K>>) => this.loadResource(kind, path, done);
    loadShown(place, AssetType.Prefab, path, (_error, layout) => show(layout), load);
  }

  /** Loads a frame of an atlas; path is the atlas's path, a slash and the frame's name. */
  loadSpriteFrameToAtlas(path: string, callback?: Done<SpriteFrame>): void {
    this.loadResource(AssetType.SpriteFrame, path, callback);
  }

  loadFinish({ path, type, completeCallback, error, resource }: LoadResult): void {
    const entry = { assetPath: path, assetType: type, time: G_CACHE_LIFE_TIME };
    if (this._isCreated && this.isValid) {
      if (!error) this.addResCache(entry);
      completeCallback?.(error, resource as never);
    } else if (!error) {
      resmanager.instance.addRemoveResCache(entry);
      completeCallback?.(new Error('<-- 组件已被销毁 -->'), null);
    }
  }

  /** Takes over a reference to an asset and releases it when this component is destroyed. */
  addResCache(entry: ReleaseEntry): void {
    this._resCache.push(entry);
  }

  /** A new node whose particles begin once they are loaded. */
  createParticleSystem(path: string): Node {
    const node = new Node('particles');
    this.loadResource(AssetType.ParticleAsset, path, (_error, asset) => {
      if (asset && node.isValid) node.add(Particles).path = path;
    });
    return node;
  }

  // ---- languages ----

  /** Sets the language's fonts on the labels below a node. Components further down handle their own labels. */
  replaceFont(root: Node): void {
    const code = lanmanager.instance.lanCode;
    if (!code || code === LanCode.zhcn) return;
    for (const child of root.children) {
      if (child.get(basecomponent)) continue;
      const label = child.get(Label) ?? child.get(RichText);
      // the code that fills a text sees to its language; a text with an id fills itself
      if (label?.font) this.replaceFontOf(label, code);
      this.replaceFont(child);
    }
  }

  private replaceFontOf(label: Label | RichText, code: LanCode): void {
    const name = label.font.slice(label.font.lastIndexOf('/') + 1);
    // Chinese placeholder text from the layout must not show in other languages
    if (!label.textId && label.text === (label.authored as { text?: string }).text && CHINESE.test(label.text)) label.text = '';
    const path = `font/${name === 'font' || name === 'text' ? `font_${code}` : name}`;
    this.loadResource(AssetType.Font, path, (_error, font) => {
      if (font && label.isValid) label.font = font.family;
    });
  }
}

/** Ties a loaded asset to a node: it is released when the node is destroyed. */
export function holdAsset(node: Node | null, assetType: AssetType, assetPath: string): void {
  const entry = { assetPath, assetType, time: G_CACHE_LIFE_TIME };
  const holder = node?.isValid ? node.get(basecomponent) : null;
  if (holder) holder.addResCache(entry);
  else resmanager.instance.addRemoveResCache(entry);
}
