import type { SyncFields, SyncRecord, SyncType } from '../../../../content/protocol/SceneGather';
import { NET_EVT } from '../../../foundation/eventdef';
import { takeOut } from '../../../foundation/lists';
import { player } from '../../../foundation/ports';
import { Server } from '../../../net/csdefmanager';
import type { enemy } from '../enemies/enemy';
import { gathercomponent } from '../gathercomponent';
import { BOSS_AHEAD, COLLIDER_TYPE } from '../gatherdefine';
import { gathermanager } from '../gathermanager';
import { distance } from '../geometry';
import type { role } from '../heroes/role';
import { teammanager } from './teammanager';

/** Seconds between two reports of the hero's place, and between two looks whether the team is ready for its bosses. */
const EVERY = { report: 0.1, bossCheck: 5 };
/** Seconds after which a mate who isn't ready for the bosses counts as fallen: his connection is gone. His next report brings him back. */
const PATIENCE = 15;

/** Keeps the runs of a team in step: tells the others of the player's hero, moves theirs, and lets bosses appear for all at once. In any run it ends the boss phase. */
export class teamsyncsystem extends gathercomponent {
  private _roleSyncTime = 0;
  private reported = { x: 0, y: 0, hp: 0 };
  /** A team's bosses until they have faded. */
  private readonly _bossList: enemy[] = [];
  /** The team's bosses that have yet to appear. */
  private readonly awaited: enemy[] = [];
  private _bossFlagID = 1001;
  /** The role ids of the players who are ready for the bosses. */
  private readonly _createBossFlag = new Set<number>();

  override onLoad(): void {
    super.onLoad();
    this.register('teamsyncsystem', this);
    this.addEvt(NET_EVT.GATHER_SYNC_INFO, this.onSyncInfo);
  }

  override onTimer(dt: number): void {
    if (gathermanager.instance.isTeam) this.syncRoleInfo(dt);
  }

  // ---- telling the others; alone, nothing is sent ----

  syncRoleInfo(dt: number): void {
    const hero = this.rolesystem.getMyRole();
    if (!hero || hero.isDead || (this._roleSyncTime += dt) < EVERY.report) return;
    this._roleSyncTime -= EVERY.report;
    const { x, y } = hero.node;
    const hp = hero.attrPart.curHp;
    if (x === this.reported.x && y === this.reported.y && hp === this.reported.hp) return;
    this.reported = { x, y, hp };
    this.send('roleInfo', { curHp: hp, posX: x, posY: y, angle: hero.angle });
  }

  syncRoleDead(): void {
    this.send('roleDead', { curHp: 0 });
  }
  syncRoleRevive(): void {
    this.send('roleRevive', {});
  }
  syncSkillUp(id: number, level: number): void {
    this.send('skillUp', { id, level });
  }
  syncUseSkill(skillID: number): void {
    this.send('useSkill', { skillID });
  }
  syncBattleTime(): void {
    this.send('battleTime', { time: gathermanager.instance.getBattleTime() });
  }
  syncBossHp({ flagID, attrPart }: enemy): void {
    if (teammanager.instance.isTeamLeader) this.send('boss_hp', { flagID, curHp: attrPart.curHp });
  }

  private send<T extends SyncType>(type: T, fields: SyncFields[T]): void {
    if (gathermanager.instance.isTeam) Server.SceneGather.callPlayerSync({ type, roleID: player.getRoleID(), ...fields } as SyncRecord);
  }

  // ---- hearing them ----

  /** The server passes on the records of all teams: only those of the player's mates count. */
  onSyncInfo(record: SyncRecord): void {
    const mate = this.rolesystem.getRoleByID(record.roleID);
    if (!mate || mate.isMySelf || gathermanager.instance.isGameOver) return;
    if (record.type === 'roleInfo') this.follow(mate, record);
    else if (record.type === 'roleDead') this.setLife(mate, record.curHp);
    else if (record.type === 'roleRevive') mate.onRevive();
    else if (record.type === 'skillUp') this.rolesystem.onSkillUP({ ...record, roleId: mate.roleID });
    else if (record.type === 'useSkill') mate.skillPart.useEquipSkill(record.skillID);
    else if (record.type === 'battleTime') gathermanager.instance.setBattleTime(record.time);
    else if (record.type === 'boss_create') this.markReady(mate.roleID);
    else if (record.type === 'boss_hp') this.woundBoss(record);
  }

  private follow(mate: role, { curHp, posX: x, posY: y, angle }: SyncFields['roleInfo']): void {
    mate.angle = angle;
    this.setLife(mate, curHp);
    if (!mate.isDead && distance(mate.node, { x, y }) > 0) mate.moveToTarget({ x, y });
  }

  private setLife(mate: role, curHp: number): void {
    mate.attrPart.curHp = curHp;
    mate.updateHpBar();
    mate.checkDead();
  }

  /** Lowers a boss's life to what it is on the leader's field. His position isn't synced: each field moves him after the same heroes. */
  private woundBoss({ flagID, curHp, roleID: leader }: SyncRecord<'boss_hp'>): void {
    const boss = this._bossList.find(listed => listed.flagID === flagID);
    if (!boss || boss.isDead || boss.attrPart.curHp <= curHp) return;
    boss.attrPart.curHp = Math.max(0, curHp);
    boss.updateBossHp();
    if (boss.isDead) boss.checkDead(leader);
  }

  // ---- bosses ----

  /** Lists a boss and gives him the number by which the players of a team know him. */
  addBoss(boss: enemy): void {
    boss.flagID = this._bossFlagID++;
    this._bossList.push(boss);
    this.awaited.push(boss);
  }

  /** The last boss of a wave has been made. The check is repeated for the case that a mate falls before he is ready. */
  syncBossCreate(): void {
    this.send('boss_create', {});
    this.schedule(this.checkCreateBoss, EVERY.bossCheck);
    this.scheduleOnce(this.giveUpOnMates, PATIENCE);
    this.markReady(player.getRoleID());
  }

  private giveUpOnMates(): void {
    for (const hero of this.rolesystem.roleList) if (!this._createBossFlag.has(hero.roleID)) this.setLife(hero, 0);
    this.checkCreateBoss();
  }

  private markReady(roleID: number): void {
    this._createBossFlag.add(roleID);
    this.checkCreateBoss();
  }

  checkCreateBoss(): void {
    const isAllReady = this.rolesystem.roleList.every(hero => hero.isDead || this._createBossFlag.has(hero.roleID));
    if (!this.awaited.length || !isAllReady || gathermanager.instance.isGameOver) return;
    this._createBossFlag.clear();
    this.unschedule(this.checkCreateBoss);
    this.unschedule(this.giveUpOnMates);
    this.createBoss();
  }

  /** The team meets in the middle of the map, and its bosses appear before it. */
  createBoss(): void {
    const place = { x: 0, y: BOSS_AHEAD };
    this.rolesystem.resetRolePos();
    this.rolesystem.resetAnimalPos();
    for (const boss of this.awaited.splice(0)) this.enemysystem.showBossCreateEft(() => boss.release(place, COLLIDER_TYPE.ENEMY), place);
  }

  /** Called when a boss has faded. */
  removeBoss(boss: enemy): void {
    takeOut(this._bossList, boss);
    takeOut(this.awaited, boss);
    if (!this._bossList.length) this.enemysystem.bossDead();
  }
}
