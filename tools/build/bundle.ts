// Writes one bundle: takes assets by kind and path, and writes an index and a few files.
import { createHash } from 'node:crypto';
import { mkdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { BundleIndex, FrameEntry } from '../../src/engine/bundle';
import { sweep, writeWhole } from '../files';

export interface Sheet {
  /** File ending: png or webp. */
  type: string;
  data: Uint8Array;
  /** Pixels per design pixel. */
  scale: number;
  frames: Record<string, Omit<FrameEntry, 'sheet'>>;
}

export interface Font {
  /** File ending: woff2 or ttf. */
  type: string;
  data: Uint8Array;
}

/** Collects the assets of a bundle and writes them to the disk. */
export class BundleWriter {
  private readonly index: BundleIndex;
  private readonly packs = new Map<string, Record<string, unknown>>();
  private readonly files = new Map<string, string | Uint8Array>();

  constructor(readonly name: string) {
    this.index = { name, sheets: [], frames: {}, atlases: {}, packs: [], json: {}, audio: {}, fonts: {} };
  }

  /** Small JSON assets that are needed at the same time share a pack. */
  addJson(kind: 'Prefab' | 'JsonAsset' | 'TextAsset' | 'SkeletonData' | 'ParticleAsset', path: string, value: unknown, pack: string) {
    if (!this.packs.has(pack)) this.packs.set(pack, {});
    const key = `${kind}:${path}`;
    this.packs.get(pack)![key] = kind === 'JsonAsset' ? JSON.stringify(value) : value;
    (this.index.json[kind] ??= {})[path] = [[...this.packs.keys()].indexOf(pack), key];
  }
  addSheet(sheet: Sheet, name: string) {
    const number = this.index.sheets.push({ file: this.addFile(name, sheet.type, sheet.data), scale: sheet.scale }) - 1;
    for (const [path, frame] of Object.entries(sheet.frames)) this.index.frames[path] = { sheet: number, ...frame };
  }
  /** Pictures that are loaded together, by their names below the atlas's path. */
  addAtlas(path: string, names: string[]) {
    this.index.atlases[path] = names;
  }
  addAudio(path: string, data: Uint8Array, seconds: number) {
    this.index.audio[path] = { file: this.addFile(path, 'mp3', data), seconds };
  }
  addFont(path: string, { type, data }: Font, family: string) {
    this.index.fonts[path] = { file: this.addFile('font', type, data), family };
  }

  /** Adds a file with a hash of its content in its name, so that browsers may cache it for good. */
  private addFile(name: string, type: string, data: string | Uint8Array): string {
    const hash = createHash('sha1').update(data).digest('hex').slice(0, 8);
    const file = `${name.replaceAll('/', '_')}.${hash}.${type}`;
    this.files.set(file, data);
    return file;
  }

  /** Writes what has changed and removes what is gone. Returns the size of all files. */
  write(folder: string): number {
    const target = join(folder, this.name);
    mkdirSync(target, { recursive: true });
    this.index.packs = [...this.packs].map(([name, assets]) => this.addFile(name, 'json', JSON.stringify(assets)));
    // the size tells a damaged file
    const isWritten = (file: string, size: number) => statSync(join(target, file), { throwIfNoEntry: false })?.size === size;
    for (const [file, data] of this.files) if (!isWritten(file, Buffer.byteLength(data))) writeWhole(join(target, file), data);
    writeWhole(join(target, 'index.json'), JSON.stringify(this.index));
    sweep(target, new Set(['index.json', ...this.files.keys()]));
    return [...this.files.values()].reduce((sum, data) => sum + data.length, 0);
  }
}
