import { instantiate, type Prefab, screen } from '../../../engine';
import { clientdb, type RowOf } from '../../../foundation/clientdb';
import { clamp } from '../../../rules/maths';
import { attrSet } from '../entities/attributes';
import { AIType, type MonsterData, MonsterType } from '../field/waves';
import { gathercache } from '../gathercache';
import { gathercomponent } from '../gathercomponent';
import { BOSS_AHEAD, COLLIDER_TYPE, FULL, GATHER_BATTLE_TYPE, HULAN_TYPE } from '../gatherdefine';
import { gathermanager } from '../gathermanager';
import { angleTo, type Point } from '../geometry';
import { type EnemyData, enemy } from './enemy';
import { enemyaipart1, enemyaipart2 } from './enemyaipart';

const MOST_ENEMIES = 200;
/** The last milliseconds of a wave, in which each monster is released at once. */
const LAST_CALL = 2000;
/** Milliseconds after its end at which a wave gives up on monsters that haven't come. */
const GRACE = 5000;
/** Milliseconds before its wave that a monster is fetched: all at once would hold up the start of the run. */
const AHEAD = 15_000;
const LAYERS: Record<number, number> = { 1: COLLIDER_TYPE.ENEMY, 2: COLLIDER_TYPE.ENEMY2, 3: COLLIDER_TYPE.ENEMY3 };
const FENCE_HALF = 720;
const SKILL_COLUMNS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

const now = (): number => gathermanager.instance.getBattleTime() * 1000;

/** The shared data of monsters of this kind, at the level of the run's map. */
export function enemyDataOf(row: RowOf<'gathermonster'>, isBoss: boolean): EnemyData {
  const level = clientdb.instance.getBaseVoById_not_Clone('gathermonsterlv', gathermanager.instance.getMapCfg().level)!;
  const attr = attrSet({
    ATTR_1: (level.hp * row.hp) / FULL,
    ATTR_2: (level.attack * row.attack) / FULL,
    ATTR_3: (level.def * row.def) / FULL,
    ATTR_1030: row.speed,
  });
  for (const id of [1001, 1003, 1005, 1008, 1022, 1023] as const) attr[`ATTR_${id}`] = level[`effect_${id}`];
  const skillList = SKILL_COLUMNS.flatMap(n => clientdb.instance.getSkillByCfgID(Number(row[`skill${n}`])) ?? []);
  return { attr, isBoss, type: row.type, skillList };
}

/** The spawner of one wave: makes its monsters at its rate and lets them set out in batches. It stands on no node. */
export class enemyfactory extends gathercomponent {
  /** Monsters still to come. */
  count: number;
  private readonly enemyData: EnemyData;
  /** Milliseconds from one monster to the next. */
  private readonly interval: number;
  /** Milliseconds since the last monster. */
  private time = 0;
  private prefab_enemy?: Prefab;
  /** Whether its monster's figure is there. One that can't be loaded holds nobody up. */
  private hasLook = false;
  private isAsked = false;
  private _isShowWarned = false;
  private _isShowBossWarning = false;
  private initMapScaled = false;
  private posIdx = 0;
  private readonly waitAtkEnemyList: enemy[] = [];

  constructor(
    private readonly wave: MonsterData,
    private readonly enemyCfg: RowOf<'gathermonster'>,
  ) {
    super();
    const { time_s, time_e, time_interval, count } = wave;
    this.count = !time_interval || this.isBoss ? count : Math.max(Math.floor(((time_e - time_s) / time_interval) * count), 1);
    this.interval = time_interval / count;
    this.enemyData = enemyDataOf(enemyCfg, this.isBoss);
    this.loadInTime();
  }

  private loadInTime(): void {
    if (this.isAsked || now() < this.wave.time_s - AHEAD) return;
    this.isAsked = true;
    this.enemysystem.loadEnemyPrefab(this.enemyCfg.code, prefab => {
      this.prefab_enemy = prefab ?? undefined;
      const ready = () => void (this.hasLook = true);
      if (prefab) this.enemysystem.loadLook(prefab, ready);
      else ready();
    });
  }

  /** Nothing is in the way of a wave that is due. */
  get isReady(): boolean {
    return this.hasLook || now() < this.wave.time_s;
  }

  private get isBoss(): boolean {
    return this.wave.monsterType === MonsterType.boss;
  }

  /** A wave whose monster never loads isn't over: the run isn't won by missing art. */
  get isOver(): boolean {
    return this.count <= 0 || (!!this.prefab_enemy && now() > this.wave.time_e + GRACE);
  }

  override onTimer(dt: number): void {
    this.loadInTime();
    if (!this.prefab_enemy || !this.hasLook || now() < this.wave.time_s) return;
    if (!this._isShowWarned) this.announce();
    if (this._isShowBossWarning) return;
    if (!this.initMapScaled) this.mapsystem.mapScale = this.wave.mapScale;
    this.initMapScaled = true;
    if ((this.gathercontrol.isPauseTime && !this.isBoss) || this.enemysystem.enemyNum >= MOST_ENEMIES) return;
    this.time += dt * 1000;
    if (this.time <= this.interval) return;
    this.time -= this.interval;
    this.createEnemy();
  }

  private announce(): void {
    this._isShowWarned = true;
    if (this.wave.monsterType === MonsterType.怪物潮) this.gathercontrol.showRedBox(false);
    if (!this.isBoss) return;
    this._isShowBossWarning = true;
    this.gathercontrol.showRedBox(true, () => (this._isShowBossWarning = false));
    this.gathercontrol.pauseTime = true;
  }

  createEnemy(): enemy {
    const { wave, enemyCfg } = this;
    const monster = gathercache.instance.getRecoverEnemy(enemyCfg.code) ?? instantiate(this.prefab_enemy!).get(enemy)!;
    this.gathercontrol.addNodeToEntity(monster.node);
    monster.clearAIPart();
    if (wave.aiType === AIType.定向移动) monster.addAIPart(monster.node.add(enemyaipart2))!.setData(wave.maxDis, wave.lead);
    else monster.addAIPart(monster.node.add(enemyaipart1))!.keepDis = wave.keepDis;
    monster.circleCollider.group = COLLIDER_TYPE.ENEMY_CREATE;
    monster.setData(enemyCfg, this.enemyData);
    this.enemysystem.addEnemy(monster);
    monster.createPos = this.getCreatePos();
    monster.node.setPosition(monster.createPos.x, monster.createPos.y);
    monster.isWaitCreate = true;
    this.count--;
    if (this.isBoss) this.bringBoss(monster);
    else if (this.waitAtkEnemyList.push(monster) >= wave.atkCount || this.count <= 0 || now() >= wave.time_e - LAST_CALL) this.releaseWaiting();
    return monster;
  }

  /** Releases the waiting monsters from their places around the hero. */
  releaseWaiting(): void {
    const centre = this.centre;
    for (const monster of this.waitAtkEnemyList.splice(0).reverse()) {
      // a boss may have cleared the field meanwhile, and the pool have handed it to another wave
      if (monster.isDead || !monster.isWaitCreate || monster.enemyData !== this.enemyData) continue;
      monster.release({ x: centre.x + monster.node.x, y: centre.y + monster.node.y }, this.group);
      monster.angle = angleTo(monster.node, this.rolesystem.getMyRole()!.node);
    }
  }

  /** What the wave surrounds. Waves that run straight on see by themselves where the hero is going. */
  private get centre(): Point {
    const centre = this.getEnemyCreateCenter();
    const { lead, aiType } = this.wave;
    if (!lead || aiType === AIType.定向移动) return centre;
    const hero = this.rolesystem.getMyRole()!;
    const [now, then] = [hero.placeIn(0), hero.placeIn(lead)];
    return { x: centre.x + then.x - now.x, y: centre.y + then.y - now.y };
  }

  private get group(): number {
    return LAYERS[this.wave.group] ?? COLLIDER_TYPE.ENEMY;
  }

  private bringBoss(boss: enemy): void {
    if (gathermanager.instance.isTeam) {
      this.teamsyncsystem.addBoss(boss);
      if (this.count <= 0) this.teamsyncsystem.syncBossCreate();
      return;
    }
    const centre = this.getEnemyCreateCenter();
    const place = { x: centre.x, y: centre.y + BOSS_AHEAD };
    this.enemysystem.showBossCreateEft(() => boss.release(place, this.group), place);
  }

  /** The wave's places in turn; without any, the one where a boss appears. */
  getCreatePos(): Point {
    const places = this.wave.node_pos;
    return places[this.posIdx++ % places.length] ?? { x: 0, y: BOSS_AHEAD };
  }

  /** The middle of a screen around the hero, pushed inside the map. */
  getEnemyCreateCenter(): Point {
    const { x, y } = this.rolesystem.getMyRole()!.node;
    const { top, bottom, left, right } = this.mapsystem.getMapTouchBound();
    return { x: clamp(x, left + screen.width / 2, right - screen.width / 2), y: clamp(y, bottom + screen.height / 2, top - screen.height / 2) };
  }

  /** Fences the fight in: around the hero, or around the middle of the map where that doesn't fit or a team plays. */
  createHuLan(): void {
    const run = gathermanager.instance;
    if (run.battleType === GATHER_BATTLE_TYPE.巡游挑战) return;
    const { x, y } = this.getEnemyCreateCenter();
    const { top, bottom, left, right } = this.mapsystem.getMapTouchBound();
    const fitted = (at: number, low: number, high: number) => (run.isTeam || at - FENCE_HALF < low || at + FENCE_HALF > high ? 0 : at);
    this.enemysystem.createHuLan(HULAN_TYPE.方形, FENCE_HALF, { x: fitted(x, left, right), y: fitted(y, bottom, top) });
  }
}
