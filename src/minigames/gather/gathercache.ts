import type { Node } from '../../engine';
import { basemanager, single } from '../../foundation/basemanager';
import { AssetType, resmanager } from '../../foundation/resmanager';
import type { enemy } from './enemies/enemy';
import { GAME_OVER } from './openers';

/** The most pickups that the pool keeps. */
const MOST_ITEMS = 501;

/** A pool of things to use again, a stack for each kind. */
class pool<Kind, T> {
  private readonly stacks = new Map<Kind, T[]>();

  constructor(private readonly nodeOf: (thing: T) => Node) {}

  list(kind: Kind): T[] {
    let stack = this.stacks.get(kind);
    if (!stack) this.stacks.set(kind, (stack = []));
    return stack;
  }

  take(kind: Kind): T | undefined {
    const thing = this.stacks.get(kind)?.pop();
    if (thing) this.nodeOf(thing).active = true;
    return thing;
  }

  dropDestroyed(): void {
    for (const [kind, stack] of this.stacks) {
      const whole = stack.filter(thing => this.nodeOf(thing).isValid);
      this.stacks.set(kind, whole);
    }
  }

  /** Destroys the pooled things of one kind, or of all. */
  clear(kind?: Kind): void {
    for (const stack of kind === undefined ? this.stacks.values() : [this.list(kind)]) for (const thing of stack.splice(0)) this.nodeOf(thing).destroy();
  }
}

const nodes = <Kind>() => new pool<Kind, Node>(node => node);
/** The key in a pool that has only one kind. */
const ANY = 0;

/** Keeps what a run has used up and hands it out again, so that nothing is built anew for every hit and every monster. */
export class gathercache extends basemanager {
  static get instance(): gathercache {
    return single(gathercache);
  }

  private readonly _labelRecoverPoolMap = nodes<number>();
  private readonly _deadRecoverPool = nodes<typeof ANY>();
  private readonly _eftRecoverPool = nodes<string>();
  private readonly _warnRecoverPool = nodes<number>();
  private readonly _enemyRecoverPool = new pool<string, enemy>(monster => monster.node);
  private readonly _itemRecoverPool = nodes<typeof ANY>();

  private get pools() {
    return [this._labelRecoverPoolMap, this._deadRecoverPool, this._eftRecoverPool, this._warnRecoverPool, this._enemyRecoverPool, this._itemRecoverPool];
  }

  getRecoverLabel(kind: number): Node | undefined {
    return this._labelRecoverPoolMap.take(kind);
  }
  /** Puts a floating number back into the pool of its node.data.labelType. */
  recoverlabel(node: Node): void {
    this._labelRecoverPoolMap.list(node.data.labelType).push(node);
  }

  getRecoverDeadEft(): Node | undefined {
    return this._deadRecoverPool.take(ANY);
  }
  recoverDeadEft(node: Node): void {
    this._deadRecoverPool.list(ANY).push(node);
    node.removeFromParent();
  }

  getRecoverEft(name: string): Node | undefined {
    return this._eftRecoverPool.take(name);
  }
  recoverEft(name: string, node: Node): void {
    this._eftRecoverPool.list(name).push(node);
    node.active = false;
  }

  getRecoverBulletWarn(shape: number): Node | undefined {
    return this._warnRecoverPool.take(shape);
  }
  /** Puts a warning back into the pool of its node.data.warnType. */
  recoverBulletWarn(node: Node): void {
    this._warnRecoverPool.list(node.data.warnType).push(node);
    node.removeFromParent();
  }

  /** A pooled monster as it was handed in: whoever takes it puts it on the field. */
  getRecoverEnemy(code: string): enemy | undefined {
    return this._enemyRecoverPool.list(code).pop();
  }
  recoverEnemy(code: string, monster: enemy): void {
    this._enemyRecoverPool.list(code).push(monster);
    monster.node.removeFromParent();
  }
  getRecoverEnemyList(code: string): readonly enemy[] {
    return this._enemyRecoverPool.list(code);
  }
  /** Destroys the pooled monsters of one code; without a code, all. */
  clearEnemy(code?: string): void {
    this._enemyRecoverPool.clear(code);
  }

  getRecoverItem(): Node | undefined {
    return this._itemRecoverPool.take(ANY);
  }
  recoverItem(node: Node): void {
    const waiting = this._itemRecoverPool.list(ANY);
    if (waiting.length >= MOST_ITEMS) node.destroy();
    else {
      waiting.push(node);
      node.active = false;
    }
  }
  getRecoverItemList(): readonly Node[] {
    return this._itemRecoverPool.list(ANY);
  }

  /** Drops pooled things that were destroyed elsewhere. */
  updateCache(): void {
    for (const each of this.pools) each.dropDestroyed();
  }

  clear(): void {
    for (const each of this.pools) each.clear();
  }

  /** Loads the result pop-up before the run ends. */
  preloadRes(): void {
    resmanager.instance.preloadResource(AssetType.Prefab, GAME_OVER);
  }
}
