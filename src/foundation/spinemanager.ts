// Creates animated figures and effects by their code.
import { loadShown, type Node, Skeleton, type TrackEntry, tween } from '../engine';
import { holdAsset } from './basecomponent';
import { HvNode, HvSprite } from './hvuitool';
import { AssetType, resmanager } from './resmanager';

export const SpineEvent = { START: 'START', END: 'END', COMPLETE: 'COMPLETE', EVENT: 'EVENT' } as const;

export interface SpineListenerData {
  type: keyof typeof SpineEvent;
  trackEntry: TrackEntry;
  /** The clip's name. */
  animation: string;
  /** The event's name; only for the type EVENT. */
  event?: string;
}

/** The skeleton of a node that features look up by this type. */
export class hvskeleton extends Skeleton {}

const pathOf = (code: string): string => `spine/${code}/${code}`;

/** A node with one figure, whose data must be loaded: see createSpine. */
export class spinebase extends HvNode {
  private readonly skeleton = this.add(hvskeleton);

  constructor(code: string) {
    super(code);
    this.skeleton.data = resmanager.instance.getResources(AssetType.SkeletonData, pathOf(code));
  }

  getSkeleton(): hvskeleton {
    return this.skeleton;
  }

  /** Where a joint is, seen from this node. */
  getPosByBoneName(name: string): { x: number; y: number } {
    const at = this.skeleton.bone(name);
    return at ? this.toLocal(at.x, at.y) : { x: 0, y: 0 };
  }

  /** Plays a clip from its beginning; its first frame shows at once. */
  setAnimation(track: number, name: string, loop: boolean): TrackEntry {
    const entry = this.skeleton.play(name, loop, track);
    this.skeleton.step(0);
    return entry;
  }

  getAnimation(track = 0): TrackEntry | null {
    return this.skeleton.playing(track);
  }

  updateAnimation(seconds: number): void {
    this.skeleton.step(seconds);
  }

  setSkin(name: string): void {
    this.skeleton.skin = name;
  }
}

type Created = (node: spinebase | null, error: Error | null) => void;

export class spinemanager {
  static readonly instance = new spinemanager();

  /** Loads a figure and hands over a node that shows it. With removeOnComplete the node goes when a clip has run through, and then onComplete is called. */
  createSpine(code: string, callback: Created, removeOnComplete = false, onComplete?: () => void, onEvent?: (name: string) => void): void {
    resmanager.instance.loadResource(AssetType.SkeletonData, pathOf(code), (error, data) => {
      if (!data) {
        callback(null, error);
        return;
      }
      const node = new spinebase(code);
      holdAsset(node, AssetType.SkeletonData, pathOf(code));
      this.registerSpineEventHandler(node.getSkeleton(), ({ type, event }) => {
        if (type === SpineEvent.EVENT) onEvent?.(event ?? '');
        else if (type === SpineEvent.COMPLETE && removeOnComplete && node.isValid) {
          node.destroy();
          onComplete?.();
        }
      });
      callback(node, null);
    });
  }

  /** The same for the figure that a node shall show, in place of the one it waits for. What a bad line has lost comes when it is back. */
  createShown(holder: Node, code: string, ready: (node: spinebase) => void): void {
    loadShown(holder, AssetType.SkeletonData, code && pathOf(code), (_error, data) => data && this.createSpine(code, node => node && ready(node)));
  }

  /** Fetches a figure ahead of its use; done is called in any case. */
  expectSpine(code: string, done: () => void): void {
    resmanager.instance.preloadResource(AssetType.SkeletonData, pathOf(code), done);
  }

  /** Sends all events of a skeleton to one handler, which replaces an earlier one. */
  registerSpineEventHandler(skeleton: Skeleton, handler: (data: SpineListenerData) => void): void {
    const tell = (type: keyof typeof SpineEvent) => (_clip: string, trackEntry: TrackEntry) => handler({ type, trackEntry, animation: trackEntry.name });
    for (const remove of registered.get(skeleton) ?? []) remove();
    registered.set(skeleton, [
      skeleton.onStart(tell('START')),
      skeleton.onEnd(tell('END')),
      skeleton.onComplete(tell('COMPLETE')),
      skeleton.onEvent((event, trackEntry) => handler({ type: 'EVENT', trackEntry, animation: trackEntry.name, event })),
    ]);
  }
}

/** For each skeleton, the functions that unregister its handler. */
const registered = new WeakMap<Skeleton, (() => void)[]>();

const picture = (path: string): HvSprite => {
  const node = new HvSprite(path);
  node.getSpriteComponent().type = 'simple';
  node.getSpriteComponent().sizeMode = 'raw';
  return node;
};

/** A hero's full picture, breathing; with fromScale it pops up first. */
export function createDrawPet(code: string, scale = 1, fromScale?: number): HvSprite {
  const node = picture(`icon/lihui/${code}`);
  const breathe = () =>
    tween(node)
      .to(1, { scale: 1.05 * scale })
      .to(1, { scale })
      .repeatForever()
      .start();
  node.setScale(fromScale ?? scale);
  if (fromScale === undefined) breathe();
  else tween(node).to(0.5, { scale }, { easing: 'backOut' }).call(breathe).start();
  return node;
}

/** A Fabled Weapon's picture: it grows, then floats. */
export function createDrawShenbing(code: string, scale = 0.5): HvNode {
  const holder = new HvNode('shenbing');
  const node = picture(`icon/treasure/${code}`);
  holder.addChild(node);
  node.setScale(0);
  const float = () => tween(node).to(1, { y: 20 }).to(1, { y: 0 }).repeatForever().start();
  tween(node).to(0.5, { scale }, { easing: 'backOut' }).call(float).start();
  return holder;
}
