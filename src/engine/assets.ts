// Assets: what bundles hold. An asset stays loaded while it is referenced or used.
import type { FrameEntry, PrefabData } from './bundle';
import type { Sheet } from './media';
import type { Figure } from './rig';

/** Base of all assets: counts references and uses, and is released when both are gone. */
export class Asset {
  /** The number of references taken by addRef. */
  refs = 0;
  /** The number of uses by the engine itself: a sprite uses its picture, a layout its pictures. */
  private uses = 0;
  /** Unloads the asset; set by its bundle. */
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
  /** Drops a reference. With the last one the asset is released, unless the engine still uses it. */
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

/** A picture: a rectangle on a sheet. */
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
/** A set of pictures by name. */
export class SpriteAtlas extends Asset {
  frames: Readonly<Record<string, SpriteFrame>> = {};
}
/** A layout, ready for instantiate. */
export class Prefab extends Asset {
  data!: PrefabData;
  /** The layouts that this one uses, by path. */
  nested = new Map<string, Prefab>();
  /** The pictures and figures that it shows; null when it is no longer loaded. */
  private shown: Asset[] | null = [];

  /** Some come only after the layout itself, and may find it gone. */
  hold(shown: Asset) {
    shown.use();
    if (this.shown) this.shown.push(shown);
    else shown.unuse();
  }
  letGo() {
    for (const held of [...this.nested.values(), ...(this.shown ?? [])]) held.unuse();
    this.shown = null;
  }
}
/** A JSON file. It is parsed when it is first read: many come in one pack, and most of them wait for long. */
export class JsonAsset extends Asset {
  text = '';
  // biome-ignore lint/suspicious/noExplicitAny: whatever the file holds
  private parsed: any;
  get json() {
    this.parsed ??= JSON.parse(this.text);
    return this.parsed;
  }
}
/** A text file. */
export class TextAsset extends Asset {
  text = '';
}
/** A sound or a piece of music. */
export class AudioClip extends Asset {
  seconds = 0;
  /** The decoded sound; null without a browser. */
  sound: AudioBuffer | null = null;
}
/** A loaded font. */
export class Font extends Asset {
  family = '';
}
/** A figure for Skeleton: its rig and its texture. */
export class SkeletonData extends Asset {
  figure!: Figure;
  frame: SpriteFrame | null = null;
}
/** A particle effect: its settings and its picture. */
export class ParticleAsset extends Asset {
  settings!: ParticleSettings;
  frame: SpriteFrame | null = null;
}

/** A number, or a range out of which each particle draws its own. Lengths in design units, y upwards, degrees counter-clockwise. */
type Range = number | readonly [from: number, to: number];
export interface ParticleSettings {
  /** The most particles alive at once. */
  max: number;
  /** How many particles are emitted a second. */
  rate: number;
  /** Seconds that particles are emitted for; 0: for ever. */
  duration?: number;
  /** Seconds that a particle lives. */
  life: Range;
  /** The area around the node in which particles start. */
  area?: readonly [w: number, h: number];
  angle?: Range;
  speed?: Range;
  gravity?: readonly [x: number, y: number];
  /** Scale, turning a second, and opacity 0 to 1: at the beginning and at the end. */
  scale?: readonly [begin: Range, end: Range];
  spin?: Range;
  opacity?: readonly [begin: number, end: number];
  color?: string;
  /** Additive blending: the particles brighten what lies below. */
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
/** A load's callback: the error, or what was asked for. */
export type Done<T> = (error: Error | null, result: T | null) => void;
