// Bundles and what they hold. An asset lives while somebody counts on it.
import type { FrameEntry, NodeData, PrefabData } from './bundle';
import type { Texture } from './pixi';

export class Asset {
  refs = 0;
  constructor(
    readonly kind: Kind,
    readonly path: string,
    readonly id: string,
  ) {}
  get name() {
    return this.path.slice(this.path.lastIndexOf('/') + 1);
  }
  addRef() {
    this.refs++;
    return this;
  }
  /** The last one gone: the asset is given back. */
  decRef() {
    this.refs--;
    return this;
  }
}
export class SpriteFrame extends Asset {
  entry!: FrameEntry;
  /** Size as the screens see it. */
  get width() {
    return this.entry.size[0];
  }
  get height() {
    return this.entry.size[1];
  }
  texture: Texture | null = null;
}
export class SpriteAtlas extends Asset {
  frames: Record<string, SpriteFrame> = {};
}
export class Prefab extends Asset {
  data!: PrefabData;
  root!: NodeData;
}
// biome-ignore lint/suspicious/noExplicitAny: whatever the file holds
export class JsonAsset extends Asset {
  json: any;
}
export class TextAsset extends Asset {
  text = '';
}
export class AudioClip extends Asset {
  seconds = 0;
}
export class Font extends Asset {
  family = '';
}
export class SkeletonData extends Asset {
  figure: unknown;
}
export class ParticleAsset extends Asset {
  settings: unknown;
}

export interface Kinds {
  SpriteFrame: SpriteFrame;
  SpriteAtlas: SpriteAtlas;
  Prefab: Prefab;
  JsonAsset: JsonAsset;
  TextAsset: TextAsset;
  AudioClip: AudioClip;
  Font: Font;
  SkeletonData: SkeletonData;
  ParticleAsset: ParticleAsset;
}
export type Kind = keyof Kinds;
/** error or what was asked for. */
export type Done<T> = (error: Error | null, result: T | null) => void;

/** A package of assets by path. A picture's path may end in /spriteFrame. */
export class Bundle {
  constructor(readonly name: string) {}
  has(_kind: Kind, _path: string): boolean {
    return false;
  }
  hasDir(_kind: Kind, _dir: string): boolean {
    return false;
  }
  paths(_kind: Kind, _dir: string): string[] {
    return [];
  }
  info(_assetId: string): { kind: Kind; path: string } | null {
    return null;
  }
  load<K extends Kind>(_kind: K, _path: string, _done: Done<Kinds[K]>) {}
  loadDir<K extends Kind>(_kind: K, _dir: string, _done: Done<Kinds[K][]>) {}
  /** Fetches without counting. */
  preload(_kind: Kind, _path: string, _done?: Done<null>) {}
  /** One that is loaded already. */
  get<K extends Kind>(_kind: K, _path: string): Kinds[K] | null {
    return null;
  }
}

export const assets = {
  /** Loaded bundles; the last one that holds a path answers. */
  bundles: [] as Bundle[],
  loadBundle(_name: string, _done: Done<Bundle>) {},
  unloadBundle(_bundle: Bundle) {},
  /** The bundle that answers a path. */
  find(kind: Kind, path: string): Bundle | null {
    return this.bundles.findLast(b => b.has(kind, path)) ?? null;
  },
  load<K extends Kind>(_kind: K, _path: string, _done: Done<Kinds[K]>) {},
};
