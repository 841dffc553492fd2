// The player's own role, as the server last sent it: level, currencies, looks, Prestige. Every screen reads them here.
import type { AwardMail } from '../../../content/protocol/AwardCenter';
import type { ArenaInfo, Role, Vip } from '../../../content/protocol/Player';
import type { DrawRecord } from '../../../content/protocol/Recruit';
import type { Order, OrderQuery } from '../../../content/protocol/Topup';
import { battlemanager } from '../../battle/battlemanager';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb, type RowOf, rowsOf, setting } from '../../foundation/clientdb';
import { commondefine } from '../../foundation/commondefine';
import { CITY_MSG, NET_EVT, UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { guide, server } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { sdkmanager } from '../../net/sdkmanager';
import { G_BATTLE_TYPE_TAB } from '../../rules/battle';
import { PRIVILEGE } from '../../rules/privileges';
import { privileges } from '../ports';
import { systemmanager } from '../system/systemmanager';
import { askForOrder, payOrder } from './purchase';

/** The server's record of what was paid, with the row of the prestige that follows from it. */
export type vipdb = Partial<Vip> & { getBase(): RowOf<'vip'> | undefined };

export class playerdata extends basemanager {
  static get instance(): playerdata {
    return single(playerdata);
  }

  private _roleData: Partial<Role> = {};
  private _beforeExp?: number;
  private _beforeLevel?: number;
  private _vipData: Partial<Vip> = {};
  private _myVipLevel = 0;
  private _drawData?: DrawRecord & { serverTime: number };
  private _fightData: Partial<ArenaInfo> = {};
  private _awardCenterDB?: readonly AwardMail[];
  private _isNewPlayer = false;
  private _isLevelUp = false;

  // ---- the role ----

  getRoleVo = (): Partial<Role> => this._roleData;
  getRoleID = (): number => this._roleData.roleID ?? 0;
  getRoleName = (): string => this._roleData.roleName ?? '';
  getLevel = (): number => this._roleData.level ?? 1;
  getExp = (): number => this._roleData.exp ?? 0;
  getBeforeLevel = (): number => this._beforeLevel ?? 0;
  getBeforeExp = (): number => this._beforeExp ?? 0;
  getDiamond = (): number | undefined => this._roleData.diamond;
  getGold = (): number | undefined => this._roleData.gold;
  getBattlePetCoin = (): number | undefined => this._roleData.battlepet_coin;
  getSpirit = (): number => this._roleData.spirit ?? 0;
  getHonor = (): number => this._roleData.honor ?? 0;
  getPetExp = (): number => this._roleData.petExp ?? 0;
  getFaceID = (): number | undefined => this._roleData.face;
  getFaceFrameID = (): number => this._roleData.frame || 1;
  /** Frames that the player owns. */
  getFaceFrameDB = (): readonly number[] | undefined => this._roleData.faceFramDB;
  getIsFirstChangeName = (): boolean => !this._roleData.isModifiedName;
  getMaxRoleLevel = (): number => clientdb.instance.getMaxRoleLevel();
  /** The most Patrol points that the player can hold. */
  getCPMaxTimes = (): number => setting('cruise_Times_Num') + privileges.sum(PRIVILEGE.PATROL_POINTS);

  setRoleData(record?: Role): void {
    if (!record) return;
    const { roleID, level = 0 } = this._roleData;
    this._roleData = { ...record, frame: record.frame || 1 };
    if (record.isNewPlayer === 1) this._isNewPlayer = true;
    // a level-up was missed while the connection was down
    if (roleID === record.roleID && record.level > level) {
      this._beforeLevel = level;
      this.levelUp();
    }
  }

  /** Takes the changed values; a new level opens screens and is celebrated. */
  updateRoleData(changes: Partial<Role>): void {
    const { level, exp } = this._roleData;
    if (changes.exp !== undefined) this._beforeExp = exp;
    if (changes.level !== undefined) this._beforeLevel = level;
    Object.assign(this._roleData, changes);
    if (changes.level !== undefined && changes.level !== level) this.levelUp();
    emit(UI_EVT.PLAYER_UPDATE_MSG);
  }

  private levelUp(): void {
    emit(CITY_MSG.UPDATE_ACTIVITY_ICON);
    emit(NET_EVT.PLAYER_LEVEL_UP);
    this.startSystemGuide();
    // a lesson of what has opened begins later, at home
    if (guide.isFinished()) {
      // during a stage fight the level-up waits for the result
      if (battlemanager.instance.getBattleType() === G_BATTLE_TYPE_TAB.BattleLevel) this._isLevelUp = true;
      else tipsmanager.instance.showLevelUpTip();
    }
    this.sdkUprole(commondefine.EVENT_ROLE.LEVELUP);
    systemmanager.instance.dispathRedPoint();
  }

  /** Has the lesson of the first newly opened screen that has one begin. */
  private startSystemGuide(): void {
    for (let level = this.getBeforeLevel() + 1; level <= this.getLevel(); level++) {
      const opened = systemmanager.instance.getOpenSysIDByLevel(level);
      if (opened.length && guide.checkSystemGuide(opened)) return;
    }
  }

  setIsNoFirstChangeName(): void {
    this._roleData.isModifiedName = true;
  }

  /** The role was made in this login and has no name yet. */
  isNewPlayer = (): boolean => this._isNewPlayer;
  setNewPlayer(isNew: boolean): void {
    this._isNewPlayer = isNew;
  }

  /** The level rose during a stage fight; it is shown with the fight's result. */
  getIsLevelUp = (): boolean => this._isLevelUp;
  setIsLevelUp(isUp: boolean): void {
    this._isLevelUp = isUp;
  }

  /** Tells the publisher's channel what the role did: EVENT_ROLE. */
  sdkUprole(event: number): void {
    sdkmanager.instance.sdkUprole(event);
  }

  // ---- prestige ----

  getMyVipLevel = (): number => this._myVipLevel;
  getVipDB = (): vipdb => ({ ...this._vipData, getBase: () => clientdb.instance.getBaseVoById('vip', this._myVipLevel + 1) });

  setVipDB(record: Vip): void {
    this._vipData = {};
    this.updateVipDB(record);
  }

  updateVipDB(changes: Partial<Vip>): void {
    Object.assign(this._vipData, changes);
    if (changes.vipExp === undefined) return;
    const { vipExp } = changes;
    const rows = rowsOf('vip');
    const level = rows.findLast(row => row.exp <= vipExp)?.lv ?? 0;
    const hasRisen = level > this._myVipLevel;
    this._myVipLevel = level;
    if (hasRisen) this.sdkUprole(commondefine.EVENT_ROLE.VIPLEVELUP);
    emit(UI_EVT.PLAYER_UPDATE_MSG);
  }

  // ---- draws ----

  getDrawDB = () => this._drawData;

  setDrawDB(record: DrawRecord): void {
    this._drawData = { ...record, serverTime: server.getNowServerTime() };
  }

  updateDrawDB(changes: Partial<DrawRecord>): void {
    this._drawData = Object.assign(this._drawData ?? ({} as DrawRecord), changes, { serverTime: server.getNowServerTime() });
  }

  /** Seconds until the next free draw for a Plain Card and for a Calling Card; 0 or less: it is ready. undefined: none is left today. */
  getFreeDraws(): { junior?: number; medium?: number } {
    if (!this._drawData) return {};
    const { serverTime, juniorFreeCount, juniorFreeTime, mediumFreeTime } = this._drawData;
    const elapsed = server.getNowServerTime() - serverTime;
    const isLeft = setting('draw_junior_free_time') > juniorFreeCount;
    return { junior: isLeft ? juniorFreeTime - elapsed : undefined, medium: mediumFreeTime - elapsed };
  }
  isRecruitHasFreeCount(): boolean {
    const { junior = 1, medium = 1 } = this.getFreeDraws();
    return junior <= 0 || medium <= 0;
  }

  // ---- fights against others ----

  getFightData = (): Partial<ArenaInfo> => this._fightData;

  setFightData(record: Partial<ArenaInfo>): void {
    this._fightData = record;
  }

  /** Merges changes into the data of fights against others: known records take the changed fields, new ones are taken whole. */
  updateFightData(changes: Partial<ArenaInfo>): void {
    const data = this._fightData as Record<string, unknown>;
    for (const [key, value] of Object.entries(changes)) {
      if (typeof data[key] === 'object' && data[key]) Object.assign(data[key], value);
      else data[key] = value;
    }
  }

  // ---- letters with gifts ----

  getAwardCenterDB = (): readonly AwardMail[] => this._awardCenterDB ?? [];

  setAwardCenterDB(list?: readonly AwardMail[]): void {
    this._awardCenterDB = list ?? [];
    emit(CITY_MSG.UPDATE_MAIN_ICON);
  }

  awardCenterIsRedPoint = (): boolean => this.getAwardCenterDB().some(({ take }) => take === commondefine.MAIL_STATE.UNREAD);

  // ---- purchases ----

  /** Starts a purchase of a row of table topup: for vouchers if there are enough, else for money. */
  queryOrderID(query: Omit<OrderQuery, 'payplatform'>): void {
    askForOrder(query);
  }
  onQueryOrderID(order: Order): void {
    payOrder(order);
  }
  onQueryTopup(_result: object): void {}
}
