import { instantiate, type Node, type Prefab } from '../../../engine';
import { takeOut } from '../../../foundation/lists';
import { AssetType } from '../../../foundation/resmanager';
import type { baseentity } from '../entities/baseentity';
import { gathercache } from '../gathercache';
import { gathercomponent } from '../gathercomponent';
import { ENEMY_STATUS, HULAN_TYPE } from '../gatherdefine';
import { type Bound, distance, keepInside, type Point } from '../geometry';
import { type enemy, SMOKE } from './enemy';

/** The share of a push by which a monster is moved. */
const GIVE = 0.9;
/** The distance from one fence post to the next. */
const POST = 74;
/** How far a post may stand beyond the walkable bound. */
const POST_BEYOND = 20;
/** Seconds from the smoke to the boss. */
const ARRIVAL = 0.4;

/** The monsters on the field: ticks them, keeps them apart and inside the fence, and clears the field for a boss. */
export class enemysystem extends gathercomponent {
  /** The template of all shadows. */
  img_di!: Node;
  prefab_enemy_hulan!: Prefab;
  /** The monsters in the order in which they came, the dying included. */
  readonly enemyList: enemy[] = [];
  readonly enemyPrefabList: Record<string, Prefab> = {};
  private readonly posts: Node[] = [];
  private fence?: Bound;

  override onLoad(): void {
    super.onLoad();
    this.register('enemysystem', this);
  }

  get enemyNum(): number {
    return this.enemyList.length;
  }

  override onTimer(dt: number): void {
    const all = this.enemyList;
    for (let i = all.length - 1; i >= 0; i--) if (all[i].node.active) all[i].onTimer(dt);
    this.collidersystem.updateEnemyAreaPos(all, GIVE);
  }

  /** Loads a monster's layout. */
  loadEnemyPrefab(code: string, done: (prefab: Prefab | null) => void): void {
    this.loadResource(AssetType.Prefab, `prefab/minigame/gather/enemy/${code}`, (_error, prefab) => {
      if (prefab) this.enemyPrefabList[code] = prefab;
      done(prefab);
    });
  }

  /** Waits for a layout's figure, which may come after it: the first monster of its kind would be invisible for a while. `done`: it is there, or can't be loaded. */
  loadLook({ data }: Prefab, done: () => void): void {
    const { Skeleton, enemy: own } = Object.fromEntries(data.root.components ?? []);
    if (own?.animAtlas) this.loadResource(AssetType.SpriteAtlas, String(own.animAtlas), done);
    else this.loadResource(AssetType.SkeletonData, String(Skeleton?.path ?? ''), done);
  }

  addEnemy(monster: enemy): void {
    this.enemyList.push(monster);
  }

  removeEnemy(monster: enemy): void {
    takeOut(this.enemyList, monster);
    gathercache.instance.recoverEnemy(monster.enemyCfg.code, monster);
    this.collidersystem.removeEnemyArea(monster);
  }

  /** A shadow on the ground for a monster or a pet, who moves, shows and destroys it. */
  createShadow({ node, size }: baseentity): Node {
    const shadow = this.img_di.clone();
    shadow.scale = (0.8 * size.width) / shadow.width;
    shadow.setPosition(node.x, node.y);
    this.gathercontrol.addImgDi(shadow);
    return shadow;
  }

  // ---- bosses ----

  /** Kills all monsters to clear the field for a boss, without kills or drops. */
  removeEnemyByBoss(): void {
    for (const monster of this.enemyList) monster.status = ENEMY_STATUS.DIE;
    gathercache.instance.clearEnemy();
  }

  /** Smoke shows where a boss is about to stand. */
  showBossCreateEft(done: () => void, place: Point): void {
    for (const dx of [-70, 0, 70]) this.eftsystem.createHurtEft(SMOKE, { x: place.x + dx, y: place.y + 100 - Math.abs(dx) });
    this.scheduleOnce(done, ARRIVAL);
  }

  bossDead(): void {
    this.gathercontrol.bossDead();
    this.cleanHuLan();
  }

  // ---- the fence ----

  /** Fences the fight in, with all heroes inside. Only a square has posts. */
  createHuLan(kind: number, half: number, centre: Point): void {
    this.cleanHuLan();
    for (const { node } of this.rolesystem.roleList) if (distance(node, centre) > half) node.setPosition(centre.x, centre.y);
    if (kind !== HULAN_TYPE.方形) return;
    const last = Math.ceil((2 * half) / POST) - 1;
    const left = centre.x - half;
    const top = centre.y + half;
    for (let column = 0; column <= last; column++) {
      const isSide = column === 0 || column === last;
      for (let row = 0; row <= last; row += isSide ? 1 : last) this.putPost(left + column * POST, top - row * POST);
    }
    this.fence = { top: top - 20, bottom: top - last * POST + 40, left: left + POST / 2, right: left + last * POST - POST / 2 };
  }

  private putPost(x: number, y: number): void {
    const open = this.mapsystem.getMapTouchBound();
    if (Math.max(open.left - x, x - open.right, open.bottom - y, y - open.top) > POST_BEYOND) return;
    const post = instantiate(this.prefab_enemy_hulan);
    this.gathercontrol.addNodeToEntity(post);
    post.setPosition(x, y);
    this.posts.push(post);
  }

  cleanHuLan(): void {
    for (const post of this.posts.splice(0)) post.destroy();
    this.fence = undefined;
  }

  checkHuLanBound(entity: baseentity): void {
    this.checkOutHuLanBound(entity.node);
  }

  /** Moves the point inside the fence, if there is one. */
  checkOutHuLanBound<P extends Point>(point: P): P {
    return this.fence ? keepInside(point, this.fence) : point;
  }
}
