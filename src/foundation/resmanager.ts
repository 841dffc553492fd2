// Loads every asset of the client by kind and path, counts its users, and releases it some time after the last one has gone.
import { type Asset, assets, type Bundle, type Done, type Kind, type Kinds, type SpriteFrame } from '../engine';

export const BundleType = {
  login: 'login',
  script: 'script',
  res: 'res',
  miniscript: 'script',
  minires: 'minires',
  zhcn: 'zhcn',
  zhtw: 'zhtw',
  en: 'en',
} as const;

/** Kinds of assets. */
export type AssetType = Kind;
export type AssetOf<K extends AssetType> = Kinds[K];
export type { Done };
export const AssetType: { readonly [K in AssetType]: K } = {
  Prefab: 'Prefab',
  SpriteFrame: 'SpriteFrame',
  SpriteAtlas: 'SpriteAtlas',
  JsonAsset: 'JsonAsset',
  TextAsset: 'TextAsset',
  AudioClip: 'AudioClip',
  Font: 'Font',
  SkeletonData: 'SkeletonData',
  ParticleAsset: 'ParticleAsset',
};

/** Seconds that an asset waits for new users before a reference to it is dropped; prefabs wait two seconds less. */
export const G_CACHE_LIFE_TIME = 20;

/** A reference to an asset, waiting to be released. */
export interface ReleaseEntry {
  assetPath: string;
  assetType: AssetType;
  /** Seconds until it is released. */
  time: number;
}

export class resmanager {
  static readonly instance = new resmanager();
  /** The loaded assets, by kind and path. */
  private readonly _allResources = new Map<string, Asset>();
  /** The bundles in loading order; the newest is searched first, so a language's pictures and texts win. */
  private _bundleList: Bundle[] = [];
  private readonly _removeResCache = new Map<string, ReleaseEntry>();

  /** Forgets what an earlier run in the same process has loaded. */
  init(): void {
    for (const bundle of [...this._bundleList].reverse()) this.removeBundle(bundle.name);
    this._bundleList = [];
    this._allResources.clear();
    this._removeResCache.clear();
  }

  loadBundle(name: string, callback?: Done<Bundle>, keep = true): void {
    // simplified Chinese needs no bundle of its own
    const kept = this._bundleList.find(bundle => bundle.name === name) ?? null;
    if (kept || name === BundleType.zhcn) {
      callback?.(null, kept);
      return;
    }
    assets.loadBundle(name, (error, bundle) => {
      if (keep && bundle) this._bundleList.push(bundle);
      callback?.(error, bundle);
    });
  }

  removeBundle(name: string, callback?: () => void): void {
    const bundle = this._bundleList.find(kept => kept.name === name);
    if (bundle) {
      this._bundleList.splice(this._bundleList.indexOf(bundle), 1);
      for (const [key, asset] of [...this._allResources]) {
        const [kind, path] = split(key);
        if (bundle.has(kind, path)) while (asset.refs > 0) this.removeResource(kind, path);
      }
      assets.unloadBundle(bundle);
    }
    callback?.();
  }

  getBundle(kind: AssetType, path: string): Bundle | null {
    return this._bundleList.findLast(bundle => bundle.has(kind, path)) ?? null;
  }

  getBundleByDir(kind: AssetType, dir: string): Bundle | null {
    return this._bundleList.findLast(bundle => bundle.hasDir(kind, dir)) ?? null;
  }

  /** Path and kind of an asset by its id. */
  getAssetInfo(assetId: string): { path: string; kind: string } | null {
    for (const bundle of [...this._bundleList].reverse()) {
      const info = bundle.info(assetId);
      if (info) return info;
    }
    return null;
  }

  /** An asset's name: the last part of its path. */
  getResourcesName(path: string | null | undefined): string {
    const plain = normal(path ?? '');
    return plain.slice(plain.lastIndexOf('/') + 1);
  }

  /** Loads an asset and counts its new user; one that is cached answers at once. */
  loadResource<K extends AssetType>(kind: K, path: string | null | undefined, callback?: Done<Kinds[K]>): void {
    if (!path) {
      callback?.(new Error('path is null'), null);
      return;
    }
    const plain = normal(path);
    const cached = this.getResources(kind, plain);
    if (cached) {
      cached.addRef();
      callback?.(null, cached);
      return;
    }
    const bundle = this.getBundle(kind, plain);
    if (!bundle) {
      callback?.(new Error(`遍历bundle，未发现资源----> ${plain}`), null);
      return;
    }
    bundle.load(kind, plain, (error, asset) => {
      const loaded = asset && this.enter(kind, plain, asset);
      callback?.(error, loaded as Kinds[K] | null);
    });
  }

  /** A frame of an atlas, named by the atlas's path and its own name. */
  loadSpriteFrameToAtlas(path: string | null | undefined, callback?: Done<SpriteFrame>): void {
    this.loadResource(AssetType.SpriteFrame, path, callback);
  }

  /** Loads and counts all assets of a folder. */
  loadResourceAll<K extends AssetType>(kind: K, dir: string, callback?: Done<Kinds[K][]>): void {
    const bundle = this.getBundleByDir(kind, dir);
    if (!bundle) {
      callback?.(new Error(`遍历bundle，未发现资源----> ${dir}`), null);
      return;
    }
    bundle.loadDir(kind, dir, (error, list) => {
      const loaded = list?.map(asset => this.enter(kind, `${dir}/${asset.name}`, asset) as Kinds[K]);
      callback?.(error, loaded ?? null);
    });
  }

  /** Fetches an asset ahead of its use; nothing is counted. */
  preloadResource(kind: AssetType, path: string, callback?: Done<unknown>): void {
    const plain = normal(path);
    const bundle = this.getBundle(kind, plain);
    if (!bundle) callback?.(new Error(`遍历bundle，未发现资源----> ${plain}`), null);
    else if (bundle.get(kind, plain)) callback?.(null, []);
    else bundle.preload(kind, plain, error => callback?.(error, error ? null : []));
  }

  preloadResourceAll(kind: AssetType, dir: string, callback?: Done<unknown>): void {
    const bundle = this.getBundleByDir(kind, dir);
    const paths = bundle?.paths(kind, dir) ?? [];
    let left = paths.length;
    if (!left) callback?.(null, []);
    for (const path of paths) bundle!.preload(kind, path, () => --left || callback?.(null, []));
  }

  /** The cached asset, or null; no user is counted. */
  getResources<K extends AssetType>(kind: K, path: string): Kinds[K] | null {
    const key = keyOf(kind, normal(path));
    const asset = this._allResources.get(key);
    if (asset && asset.refs > 0) return asset as Kinds[K];
    this._allResources.delete(key);
    return null;
  }

  /** Counts one user of an asset less. */
  removeResource(kind: AssetType, path: string): void {
    const plain = normal(path);
    const asset = this.getResources(kind, plain);
    if (!asset) return;
    asset.decRef();
    if (asset.refs > 0) return;
    this._allResources.delete(keyOf(kind, plain));
  }

  /** Takes over a reference and releases it after its time. If one to the same asset is waiting already, that one is released now and the wait restarts. */
  addRemoveResCache(entry: ReleaseEntry): void {
    if (!entry.assetPath) return;
    const time = entry.time - (entry.assetType === AssetType.Prefab ? 2 : 0);
    const key = keyOf(entry.assetType, normal(entry.assetPath));
    const waiting = this._removeResCache.get(key);
    if (waiting) {
      waiting.time = time;
      this.removeResource(entry.assetType, entry.assetPath);
    } else this._removeResCache.set(key, { ...entry, time });
  }

  /** Releases the references whose time is up. The scene calls it every second. */
  checkRemoveCacheSchedule(seconds: number): void {
    for (const [key, entry] of this._removeResCache) {
      entry.time -= seconds;
      if (entry.time > 0) continue;
      this._removeResCache.delete(key);
      this.removeResource(entry.assetType, entry.assetPath);
    }
  }

  /** Counts a new user of a loaded asset. Of two loads of one path that ran at once, the first stays. */
  private enter(kind: AssetType, path: string, asset: Asset): Asset {
    const known = this.getResources(kind, path) ?? asset;
    known.addRef();
    this._allResources.set(keyOf(kind, path), known);
    return known;
  }
}

const keyOf = (kind: AssetType, path: string): string => `${kind}:${path}`;
const split = (key: string): [AssetType, string] => [key.slice(0, key.indexOf(':')) as AssetType, key.slice(key.indexOf(':') + 1)];
/** An asset's path without the .png or /spriteFrame that a picture's path may end in. */
const normal = (path: string): string => path.replace(/\/spriteFrame$/, '').replace(/\.png$/i, '');
