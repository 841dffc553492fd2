// Bundles: finds assets by kind and path and fetches what they need. Every load is answered, with an error when it failed.
import {
  type Asset,
  AudioClip,
  type Done,
  Font,
  JsonAsset,
  type Kind,
  type Kinds,
  ParticleAsset,
  Prefab,
  SkeletonData,
  SpriteAtlas,
  SpriteFrame,
  TextAsset,
} from './assets';
import type { BundleIndex } from './bundle';
import { decodeSound, Sheet } from './media';
import { repaintAll } from './paint';
import { platform } from './platform';
import { forgetWidths } from './text';
import { turns } from './turns';

const CLASSES: { [K in Kind]: new (kind: Kind, path: string, id: string) => Kinds[K] } = {
  SpriteFrame,
  SpriteAtlas,
  Prefab,
  JsonAsset,
  TextAsset,
  AudioClip,
  Font,
  SkeletonData,
  ParticleAsset,
};
type Filled = (error: Error | null) => void;

/** A package of assets. A picture's path may end in /spriteFrame. */
export class Bundle {
  private readonly loaded = new Map<string, Asset>();
  private readonly coming = new Map<string, { readonly asset: Asset; readonly answers: Done<never>[] }>();
  private readonly packs = new Map<number, Once<Record<string, unknown>>>();
  private readonly sheets: Sheet[];

  constructor(
    readonly name: string,
    private readonly index: BundleIndex,
  ) {
    this.sheets = index.sheets.map(s => new Sheet(`${name}/${s.file}`, s.scale));
  }

  private table(kind: Kind): Readonly<Record<string, unknown>> {
    const { frames, atlases, audio, fonts, json } = this.index;
    return { SpriteFrame: frames, SpriteAtlas: atlases, AudioClip: audio, Font: fonts }[kind as string] ?? json[kind] ?? {};
  }
  has(kind: Kind, path: string) {
    return Object.hasOwn(this.table(kind), plain(path));
  }
  hasDir(kind: Kind, dir: string) {
    return this.paths(kind, dir).length > 0;
  }
  /** The paths of all assets of a kind below a folder. */
  paths(kind: Kind, dir: string): string[] {
    const start = dir && !dir.endsWith('/') ? `${dir}/` : dir;
    return Object.keys(this.table(kind)).filter(path => path.startsWith(start));
  }
  /** What an asset's id stands for. */
  info(id: string): { kind: Kind; path: string } | null {
    const cut = id.indexOf(':');
    const kind = id.slice(0, cut) as Kind;
    const path = id.slice(cut + 1);
    return kind in CLASSES && this.has(kind, path) ? { kind, path } : null;
  }
  /** An asset that is loaded already, or null. */
  get<K extends Kind>(kind: K, path: string): Kinds[K] | null {
    return (this.loaded.get(`${kind}:${plain(path)}`) as Kinds[K]) ?? null;
  }

  get loadedCount() {
    return this.loaded.size;
  }
  get isLoading() {
    return this.coming.size > 0;
  }

  /** Loads an asset. Answers at once when it is loaded already, otherwise between two frames. */
  load<K extends Kind>(kind: K, path: string, done: Done<Kinds[K]>) {
    const id = `${kind}:${plain(path)}`;
    const known = this.get(kind, path);
    if (known) return done(null, known);
    const coming = this.coming.get(id);
    if (coming) {
      coming.answers.push(turns.keep(done as Done<never>));
      return this.hurry(kind, plain(path));
    }
    if (!this.has(kind, path)) return void platform.setTimeout(() => done(new Error(`${this.name} has no ${kind} ${path}`), null), 0);
    const answers = [turns.keep(done as Done<never>)];
    const asset = new CLASSES[kind](kind, plain(path), id);
    this.coming.set(id, { asset, answers });
    this.fill(asset, error => {
      this.coming.delete(id);
      if (!error) {
        this.loaded.set(id, asset);
        asset.release = () => this.drop(asset);
      } else if (!(asset instanceof SpriteFrame)) letGo(asset);
      for (const answer of answers) answer(error, (error ? null : asset) as never);
    });
  }
  loadDir<K extends Kind>(kind: K, dir: string, done: Done<Kinds[K][]>) {
    const paths = this.paths(kind, dir);
    const found: Kinds[K][] = [];
    const each = paths.map((path, i) => (ready: Filled) => {
      this.load(kind, path, (error, asset) => {
        if (asset) found[i] = asset;
        ready(error);
      });
    });
    together(each, error => done(error, error ? null : found));
  }
  /** Fetches ahead of use. */
  preload(kind: Kind, path: string, done?: Done<null>) {
    this.load(kind, path, error => done?.(error, null));
  }

  /** Unloads all assets of the bundle. */
  unload() {
    for (const asset of [...this.loaded.values()]) this.drop(asset);
    this.packs.clear();
  }
  private drop(asset: Asset) {
    if (this.loaded.get(asset.id) !== asset) return; // released before; the path may have been loaded anew
    this.loaded.delete(asset.id);
    if (asset instanceof SpriteFrame) asset.sheet.leave();
    else letGo(asset);
  }

  /** A newer screen waits for an asset that is on its way, too: all that it still lacks moves up. */
  private hurry(kind: Kind, path: string) {
    const asset = this.coming.get(`${kind}:${path}`)?.asset;
    if (!asset) return;
    const { atlases, audio, fonts, json, packs } = this.index;
    if (asset instanceof SpriteFrame) platform.hurry(asset.sheet.file);
    else if (asset instanceof SpriteAtlas) for (const name of atlases[path]) this.hurry('SpriteFrame', `${path}/${name}`);
    else if (asset instanceof AudioClip || asset instanceof Font) platform.hurry(`${this.name}/${(asset instanceof Font ? fonts : audio)[path].file}`);
    else {
      const [pack] = json[kind][path];
      platform.hurry(`${this.name}/${packs[pack]}`);
      const hurryParts = () => {
        const { pictures, figures, prefabs } = (asset instanceof Prefab && asset.data) || { pictures: [path], figures: [], prefabs: [] };
        for (const [kind, paths] of Object.entries({ SpriteFrame: pictures, SkeletonData: figures, Prefab: prefabs }) as [Kind, string[]][])
          for (const part of paths) assets.find(kind, part)?.hurry(kind, part);
      };
      this.packs.get(pack)?.get(turns.keep(hurryParts));
    }
  }

  /** Fetches what the asset is made of. */
  private fill(asset: Asset, done: Filled) {
    const { path } = asset;
    if (asset instanceof SpriteFrame) {
      asset.entry = this.index.frames[path];
      asset.sheet = this.sheets[asset.entry.sheet];
      asset.sheet.join(done);
    } else if (asset instanceof SpriteAtlas) {
      const frames: Record<string, SpriteFrame> = {};
      const names = this.index.atlases[path];
      together(
        names.map(
          name => ready => this.load('SpriteFrame', `${path}/${name}`, (error, frame) => ready(error ?? ((frames[name] = frame!.use() && frame!) && null))),
        ),
        error => {
          asset.frames = frames;
          done(error);
        },
      );
    } else if (asset instanceof AudioClip) {
      const { file, seconds } = this.index.audio[path];
      asset.seconds = seconds;
      decodeSound(`${this.name}/${file}`, asset, done);
    } else if (asset instanceof Font) {
      const { file, family } = this.index.fonts[path];
      asset.family = family;
      platform.readFile(`${this.name}/${file}`, 'bytes', (error, bytes) => {
        if (error) return done(error);
        platform.addFont(family, bytes as ArrayBuffer, failed => {
          forgetWidths();
          repaintAll(); // letters that no font had until now
          done(failed);
        });
      });
    } else this.readJson(asset, done);
  }

  private readJson(asset: Asset, done: Filled) {
    const [pack, key] = this.index.json[asset.kind][asset.path];
    const path = `${this.name}/${this.index.packs[pack]}`;
    const file = this.packs.get(pack) ?? new Once(ready => readJson<Record<string, unknown>>(path, ready));
    this.packs.set(pack, file);
    platform.hurry(path); // another screen may have asked for it before
    file.get(
      turns.keep((error, all) => {
        if (!all || !Object.hasOwn(all, key)) {
          if (error) this.packs.delete(pack); // the next load tries again
          return done(error ?? new Error(`${this.name}: no ${key} for ${asset.path}`));
        }
        const data = all[key];
        if (asset instanceof JsonAsset || asset instanceof TextAsset) asset.text = data as string;
        else if (asset instanceof Prefab) {
          asset.data = data as Prefab['data'];
          return gather(asset, done);
        } else if (asset instanceof SkeletonData) asset.figure = data as SkeletonData['figure'];
        else if (asset instanceof ParticleAsset) asset.settings = data as ParticleAsset['settings'];
        if (!(asset instanceof SkeletonData || asset instanceof ParticleAsset)) return done(null);
        this.load('SpriteFrame', asset.path, (failed, frame) => {
          asset.frame = frame?.use() ?? null;
          done(failed);
        });
      }),
    );
  }
}

/** Releases the assets that an asset is made of. */
function letGo(asset: Asset) {
  if (asset instanceof SpriteAtlas) for (const frame of Object.values(asset.frames)) frame.unuse();
  else if (asset instanceof SkeletonData || asset instanceof ParticleAsset) asset.frame?.unuse();
  else if (asset instanceof Prefab) asset.letGo();
}

/** Milliseconds that a layout waits for its figures when it has all else. Later ones appear when they come. */
const PATIENCE = 5000;

/** Loads what a layout shows. A missing picture or figure is reported and leaves a gap; a missing layout within is an error. */
function gather(prefab: Prefab, done: Filled) {
  const { pictures, figures, prefabs } = prefab.data;
  const show = (kind: Kind, path: string) => (ready: Filled) => {
    assets.load(kind, path, (error, asset) => {
      if (asset) prefab.hold(asset);
      else platform.report(error);
      ready(null);
    });
  };
  const figuresCome = new Once<null>(ready =>
    together(
      figures.map(path => show('SkeletonData', path)),
      () => ready(null, null),
    ),
  );
  const looks = (ready: Filled) =>
    together(
      pictures.map(path => show('SpriteFrame', path)),
      () =>
        atMost(
          PATIENCE,
          come => figuresCome.get(come),
          () => ready(null),
        ),
    );
  const layouts = prefabs.map(path => (ready: Filled) => {
    assets.load('Prefab', path, (error, nested) => {
      if (nested) prefab.nested.set(path, nested.use());
      ready(error);
    });
  });
  together([looks, ...layouts], done);
}

/** Answers once, when a task has ended or has taken so many milliseconds. */
function atMost(ms: number, task: (ended: () => void) => void, done: () => void) {
  let isOver = false;
  const end = () => {
    if (isOver) return;
    isOver = true;
    platform.clearTimeout(late);
    done();
  };
  const late = platform.setTimeout(end, ms);
  task(end);
}

/** Starts all tasks; answers once, after the last, with the first error. */
function together(tasks: readonly ((ready: Filled) => void)[], done: Filled) {
  let left = tasks.length;
  let first: Error | null = null;
  if (!left) return done(null);
  for (const task of tasks) {
    task(error => {
      first ??= error;
      if (--left === 0) done(first);
    });
  }
}

/** A fetch that runs once and answers all who ask for it. */
export class Once<T> {
  private waiting: Done<T>[] | null = [];
  private error: Error | null = null;
  private result: T | null = null;
  constructor(fetch: (ready: Done<T>) => void) {
    fetch((error, result) => {
      const all = this.waiting!;
      this.waiting = null;
      this.error = error;
      this.result = result;
      for (const done of all) done(error, result);
    });
  }
  get(done: Done<T>) {
    if (this.waiting) this.waiting.push(done);
    else done(this.error, this.result);
  }
}

function readJson<T>(path: string, done: Done<T>) {
  platform.readFile(path, 'text', (error, text) => {
    if (error) return done(error, null);
    let data: T;
    try {
      data = JSON.parse(text as string);
    } catch (broken) {
      return done(new Error(`${path}: ${(broken as Error).message}`), null);
    }
    done(null, data);
  });
}

const plain = (path: string) => (path.endsWith('/spriteFrame') ? path.slice(0, -'/spriteFrame'.length) : path);

export const assets = {
  /** Loaded bundles; the last one that holds a path answers. */
  bundles: [] as Bundle[],

  /** Indexes that are fetched, or on their way, before anybody has asked for their bundles. */
  indexes: new Map<string, Once<BundleIndex>>(),

  /** Fetches a bundle's index ahead of its use. */
  expectBundle(name: string): Once<BundleIndex> {
    const index = this.indexes.get(name) ?? new Once<BundleIndex>(ready => readJson(`${name}/index.json`, ready));
    this.indexes.set(name, index);
    return index;
  },
  /** Fetches the index; the assets follow when they are asked for. */
  loadBundle(name: string, done: Done<Bundle>) {
    const known = this.bundles.find(b => b.name === name);
    if (known) return done(null, known);
    this.expectBundle(name).get((error, index) => {
      this.indexes.delete(name); // the next time it may be another release's, or arrive at last
      if (!index) return done(error, null);
      const bundle = this.bundles.find(b => b.name === name) ?? new Bundle(name, index); // another call may have been faster
      if (!this.bundles.includes(bundle)) this.bundles.push(bundle);
      done(null, bundle);
    });
  },
  unloadBundle(bundle: Bundle) {
    this.bundles = this.bundles.filter(b => b !== bundle);
    bundle.unload();
  },
  /** Whether anything is on its way. */
  get isLoading() {
    return this.bundles.some(bundle => bundle.isLoading);
  },
  /** The bundle that answers a path. */
  find(kind: Kind, path: string): Bundle | null {
    return this.bundles.findLast(b => b.has(kind, path)) ?? null;
  },
  load<K extends Kind>(kind: K, path: string, done: Done<Kinds[K]>) {
    const bundle = this.find(kind, path);
    if (bundle) bundle.load(kind, path, done);
    else platform.setTimeout(() => done(new Error(`no bundle holds ${kind} ${path}`), null), 0);
  },
};

/** Milliseconds until what a bad line has lost is asked for again: at first, and at most, since a file may be gone for good. */
const AGAIN = { first: 5000, most: 30_000 };
/** Milliseconds for which a place goes on showing the last thing. Whoever sees it for longer takes it for the new one; what comes sooner leaves no gap. */
const GLANCE = 100;
/** The latest wish of each place that shows something. */
const wishes = new WeakMap<object, object>();
/** What has come in vain goes, unless somebody else has waited for it, too, and takes it now. */
const giveBack = (asset: Asset) => platform.setTimeout(() => asset.use().unuse(), 0);

/**
 * Loads what a sprite, a figure or another place shows, instead of what it waits for; without a path, nothing. What takes longer than a glance is answered with null
 * first, so that the last thing goes. What the line has lost leaves a gap and is asked for again, until it comes or the place is gone. Only the first failure is told.
 */
export function loadShown<K extends Kind>(
  place: { readonly isValid: boolean },
  kind: K,
  path: string,
  done: Done<Kinds[K]>,
  load: (kind: K, path: string, done: Done<Kinds[K]>) => void = (...asked) => assets.load(...asked),
): void {
  const wish = {};
  wishes.set(place, wish);
  const isWanted = () => place.isValid && wishes.get(place) === wish;
  let isAnswered = false;
  const ask = (pause: number) => {
    if (!isWanted()) return;
    load(kind, path, (error, asset) => {
      if (!isWanted()) return void (asset && giveBack(asset));
      isAnswered = true;
      if (!error || pause === AGAIN.first) done(error, asset);
      if (error && assets.find(kind, path)) platform.setTimeout(() => ask(Math.min(2 * pause, AGAIN.most)), pause);
    });
  };
  if (!path) return;
  ask(AGAIN.first);
  if (!isAnswered) platform.setTimeout(() => isAnswered || !isWanted() || done(null, null), GLANCE);
}
