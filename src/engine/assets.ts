// Assets: what lies in bundles. One lives while somebody counts on it.
import type { FrameEntry, PrefabData } from './bundle';
import type { Sheet } from './media';
import type { Figure } from './rig';

export class Asset {
  /** How many count on it by addRef. */
  refs = 0;
  /** How many of the engine's own parts use it: a sprite its picture, a layout its pictures. */
  private uses = 0;
  /** Set by the bundle: gives it back. */
  release: () => void = () => {};

  constructor(
    readonly kind: Kind,
    readonly path: string,
    readonly id: string,
  ) {}
  get name() {
    return this.path.slice(this.path.lastIndexOf('/') + 1);
  }
  addRef(): this {
    this.refs++;
    return this;
  }
  /** With the last one the asset is given back, unless it is still on the screen. */
  decRef(): this {
    if (this.refs > 0 && --this.refs === 0 && !this.uses) this.release();
    return this;
  }
  use(): this {
    this.uses++;
    return this;
  }
  unuse() {
    if (--this.uses === 0 && !this.refs) this.release();
  }
}

export class SpriteFrame extends Asset {
  entry!: FrameEntry;
  sheet!: Sheet;
  /** Size as the screens see it, transparent edges included. */
  get width() {
    return this.entry.size[0];
  }
  get height() {
    return this.entry.size[1];
  }
}
export class SpriteAtlas extends Asset {
  frames: Readonly<Record<string, SpriteFrame>> = {};
}
/** A layout, ready for instantiate. */
export class Prefab extends Asset {
  data!: PrefabData;
  /** Layouts that it uses, by path. */
  nested = new Map<string, Prefab>();
  pictures: SpriteFrame[] = [];
}
export class JsonAsset extends Asset {
  // biome-ignore lint/suspicious/noExplicitAny: whatever the file holds
  json: any;
}
export class TextAsset extends Asset {
  text = '';
}
export class AudioClip extends Asset {
  seconds = 0;
  /** Null where nothing is heard. */
  sound: AudioBuffer | null = null;
}
export class Font extends Asset {
  family = '';
}
export class SkeletonData extends Asset {
  figure!: Figure;
  frame: SpriteFrame | null = null;
}
export class ParticleAsset extends Asset {
  settings!: ParticleSettings;
  frame: SpriteFrame | null = null;
}

/** A pair is a range out of which each particle draws its own. Lengths in design units, y upwards, degrees counter-clockwise. */
type Range = number | readonly [from: number, to: number];
export interface ParticleSettings {
  /** At most so many at once, and so many a second. */
  max: number;
  rate: number;
  /** Seconds that it gives off particles; 0: for ever. */
  duration?: number;
  /** Seconds that one lives. */
  life: Range;
  /** Where they begin, round the node. */
  area?: readonly [w: number, h: number];
  angle?: Range;
  speed?: Range;
  gravity?: readonly [x: number, y: number];
  /** Scale, turning a second, and opacity 0 to 1: at the beginning and at the end. */
  scale?: readonly [begin: Range, end: Range];
  spin?: Range;
  opacity?: readonly [begin: number, end: number];
  color?: string;
  /** Adds its light to what lies below. */
  light?: boolean;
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
/** The error, or what was asked for. */
export type Done<T> = (error: Error | null, result: T | null) => void;
