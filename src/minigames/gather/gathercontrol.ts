import { clock, instantiate, type Node, screen } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { clientdb, type RowOf, text } from '../../foundation/clientdb';
import { AssetType } from '../../foundation/resmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { G_BATTLE_RESULT_TAB } from '../../rules/battle';
import { strike } from './damage';
import { enemyDataOf } from './enemies/enemyfactory';
import { normalfactory } from './enemies/normalfactory';
import { worldboss } from './enemies/worldboss';
import type { baseentity } from './entities/baseentity';
import { gathercache } from './gathercache';
import { gathercomponent } from './gathercomponent';
import { GATHER_BATTLE_TYPE, WIDEST } from './gatherdefine';
import { gathermanager } from './gathermanager';
import { nearest, type Point } from './geometry';

/** The longest frame in seconds. In a longer one bullets would jump over monsters. */
const LONGEST_FRAME = 0.05;
const SORT_EVERY = 2;
/** Before a map that didn't load is asked for again. */
const RETRY_SECONDS = 3;
/** The world boss's row of gathermonster. */
const WORLD_BOSS = 401;

const canBeFound = (entity: baseentity) => entity.isCanFound;

/** The frame loop: loads the map, ticks all systems in a fixed order, and keeps the layers in which they draw. */
export class gathercontrol extends gathercomponent {
  /** The layers, from the ground up: the map, shadows, effects below, entities, effects above. */
  node_map!: Node;
  node_di!: Node;
  node_eftBtm!: Node;
  node_entity!: Node;
  node_eftTop!: Node;

  /** Nothing is ticked before this is set. The world boss sets it after his entrance. */
  isStartFight = false;
  private _isPauseTime = false;
  private _updateLocalZOrderTime = 0;

  override onLoad(): void {
    super.onLoad();
    this.register('gathercontrol', this);
    gathermanager.instance.enterView();
    screen.widen(WIDEST);
    clock.longestFrame = LONGEST_FRAME;
  }

  override start(): void {
    const run = gathermanager.instance;
    run.playMusic();
    if (!run.isTeam) gathercache.instance.preloadRes();
    this.loadMap();
  }

  private loadMap(): void {
    const run = gathermanager.instance;
    this.loadResource(AssetType.Prefab, `prefab/minigame/gather/map/${run.getMapCfg().mapFile}`, (_error, prefab) => {
      if (!prefab) {
        tipsmanager.instance.flyMsg(text('didNotLoad'));
        this.scheduleOnce(this.loadMap, RETRY_SECONDS);
        return;
      }
      this.node_map.addChild(instantiate(prefab));
      if (run.battleType === GATHER_BATTLE_TYPE.世界BOSS) return this.bringWorldBoss();
      this.node.add(normalfactory);
      this.schedule(this.startWhenSeen);
    });
  }

  /** Nobody fights unseen: the run begins when the hero and the first monsters have their figures. */
  private startWhenSeen(): void {
    if (!this.rolesystem.isReady || !this.factory!.isReady) return;
    this.unschedule(this.startWhenSeen);
    this.isStartFight = true;
  }

  private bringWorldBoss(): void {
    const row = clientdb.instance.getBaseVoById('gathermonster', WORLD_BOSS)!;
    this.enemysystem.loadEnemyPrefab(row.code, prefab => {
      if (!prefab) return;
      const boss = instantiate(prefab).get(worldboss)!;
      this.addNodeToEntity(boss.node);
      boss.setData(row, enemyDataOf(row, true));
      boss.enter();
    });
  }

  override onDestroy(): void {
    super.onDestroy();
    audiomanager.instance.clearGatherEffectList();
    screen.widen();
    clock.longestFrame = Number.POSITIVE_INFINITY;
  }

  override update(dt: number): void {
    const run = gathermanager.instance;
    if (!this.isStartFight || run.pause) return;
    if (!this._isPauseTime) run.addTime(dt);
    if (!this.factory?.getFactoryLength() && !this.enemysystem.enemyNum) run.exitBattle(G_BATTLE_RESULT_TAB.Win);
    if (run.isGameOver) return;

    this.factory?.preloadEnemy(dt);
    this.gatherview.onTimer(dt);
    this.enemysystem.onTimer(dt);
    this.rolesystem.onTimer(dt);
    this.factory?.onTimer(dt);
    this.teamsyncsystem.onTimer(dt);
    this.bulletsystem.onTimer(dt);
    this.itemsystem.onTimer(dt);
    this.mapsystem.onTimer(dt);

    this._updateLocalZOrderTime += dt;
    if (this._updateLocalZOrderTime <= SORT_EVERY) return;
    this._updateLocalZOrderTime -= SORT_EVERY;
    this.updateLocalZOrder();
  }

  // ---- layers ----

  addImgDi(node: Node): void {
    this.node_di.addChild(node);
  }
  addNodeToBtmEft(node: Node, index?: number): void {
    this.node_eftBtm.addChild(node, index);
  }
  addNodeToEntity(node: Node, index?: number): void {
    this.node_entity.addChild(node, index);
  }
  addNodeToTopEft(node: Node, index?: number): void {
    this.node_eftTop.addChild(node, index);
  }

  /** Who stands lower on the screen is drawn in front; at one height, who stands further left. */
  updateLocalZOrder(): void {
    const sorted = [...this.node_entity.children].sort((a, b) => b.y - a.y || b.x - a.x);
    for (const [index, node] of sorted.entries()) node.siblingIndex = index;
  }

  // ---- bosses ----

  /** Holds the run's clock while a boss is on the field; everything else goes on. */
  set pauseTime(isHeld: boolean) {
    this._isPauseTime = isHeld;
  }
  get isPauseTime(): boolean {
    return this._isPauseTime;
  }

  /** Warns of a tide of monsters, or of a boss, who has the field to himself. */
  showRedBox(isBoss: boolean, done?: () => void): void {
    this.gatherview.showRedBox(isBoss, done);
    if (!isBoss) return;
    this.gatherview.showBossHpBar(true);
    this.enemysystem.removeEnemyByBoss();
  }

  bossDead(): void {
    this._isPauseTime = false;
    gathermanager.instance.bossDead();
    this.gatherview.showBossHpBar(false);
  }

  // ---- fighting ----

  cacudamage(atker: baseentity, defer: baseentity, skill: RowOf<'gatherskill'>): void {
    strike(atker, defer, skill);
  }

  /** Of the entities that `entity` may aim at, the nearest to a place. */
  getMinDisEntity(entity: baseentity, place: Point): baseentity | undefined {
    return nearest(entity.getFoundList(), place, canBeFound);
  }
}
