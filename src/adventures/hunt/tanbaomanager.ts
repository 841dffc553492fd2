import type { HuntMap, HuntPoint, HuntRecord } from '../../../content/protocol/TreasureHunt';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb, type RowOf, rowsOf, setting } from '../../foundation/clientdb';
import { missionOf } from '../../foundation/missions';
import { server } from '../../foundation/ports';
import { formationmanager, heroOf } from '../../heroes/formationmanager';
import type { petdata } from '../../heroes/petdata';
import { FORMATION_TYP } from '../../rules/battle';
import { COST_COUNT_TYPE, constants, TANBAO_ISSUE_TYPE, TANBAO_STATUS } from '../../rules/constants';
import { HUNT_TOKENS, isRefreshable } from '../../rules/hunt';
import { cutTeam } from '../../rules/lineups';
import { isSameDay } from '../../rules/time';

export type tanbaomapdata = HuntMap & { name: string };
export type tanbaopointdata = HuntPoint;
/** One of the hunt's teams. Each place on the map unlocks one. */
export interface tanbaoteaminfo {
  /** The team's number, from 1. */
  index: number;
  /** The place that has unlocked the team; the same number. */
  teamId: number;
  /** The place where the team hunts; 0: it is at home. */
  mapId: number;
  lockDay: number;
}

const blankRecord = (): HuntRecord => ({
  item1: 0,
  item2: 0,
  recoverTime: 0,
  buyTimes: 0,
  dailyTask: { value: 0, rewardList: [] },
  weekTask: { value: 0, taskId: 1 },
});
const now = () => server.getNowServerTime();

/** The Treasure Hunt as the client knows it: tokens and tasks, the places on the map, and the points of the levels that were looked at. */
export class tanbaomanager extends basemanager {
  static get instance(): tanbaomanager {
    return single(tanbaomanager);
  }

  private _data = blankRecord();
  private readonly _mapData = new Map<number, tanbaomapdata>();
  /** The points, by level and then by slot. */
  private readonly _slotMapData = new Map<number, Map<number, tanbaopointdata>>();
  private _isIgnoreRefreshTip = false;
  private _lastUpdateTime = 0;

  constructor() {
    super();
    this.setMapData([]);
  }

  // ---- what the server tells ----

  override setData(record?: Partial<HuntRecord>): void {
    if (!record) return;
    this._data = blankRecord();
    this.updateData(record);
  }
  override updateData(record: Partial<HuntRecord>): void {
    Object.assign(this._data, record);
    this._lastUpdateTime = now();
  }
  isNeedToQuery = (): boolean => !isSameDay(this._lastUpdateTime, now());

  /** Updates the places' records in place, also after a reconnection, because open pop-ups hold them. */
  setMapData(maps: readonly HuntMap[]): void {
    for (const { ID: mapId, name } of rowsOf('tanbaomapentry')) {
      const blank = { mapId, name, lockDay: 0, issueId: 0, status: TANBAO_STATUS.WAIT, endTime: 0, teamId: 0, slotId: 0, time: 0 };
      this._mapData.set(mapId, Object.assign(this._mapData.get(mapId) ?? {}, blank));
    }
    this.updateMapData(maps);
  }
  updateMapData(maps: readonly (Partial<HuntMap> & { mapId: number })[]): void {
    for (const map of maps) Object.assign(this._mapData.get(map.mapId) ?? {}, map);
  }

  setSlotMapData({ level, mapData }: { level: number; mapData: readonly HuntPoint[] }): void {
    if (level) this._slotMapData.set(level, new Map(mapData.map(point => [point.slotId, point])));
  }
  updateSlotMapData(point: HuntPoint & { level: number }): void {
    this._slotMapData.get(point.level)?.set(point.slotId, point);
  }

  // ---- tokens ----

  private get pace() {
    return { most: this.getMaxDigNum(), seconds: setting('tanbao_xunyouling_recover_time') };
  }
  getDigNum = (): number => HUNT_TOKENS.at(this._data, now(), this.pace).item1;
  getMaxDigNum = (): number => setting('tanbao_xunyouling_max');
  /** Seconds until the next token; 0: none is coming. */
  getTimeOnceTimes = (): number => HUNT_TOKENS.nextIn(this._data, now(), this.pace);
  getBuyTimesCost() {
    const { buyTimes } = this._data;
    const itemNum = clientdb.instance.getCostCountByTypeAndTime(COST_COUNT_TYPE.TANBAO_TIMES, buyTimes + 1);
    return { itemId: constants.ITEM_DIAMOND, itemNum, buyTimes, buyCount: setting('tanbao_xunyouling_buy_num') };
  }

  // ---- the map ----

  getMapList = (): tanbaomapdata[] => [...this._mapData.values()];
  getMapDataByMapId = (mapId: number): tanbaomapdata | undefined => this._mapData.get(mapId);
  getIssueCfgById = (issueId: number) => clientdb.instance.getBaseVoById_not_Clone('tanbaoissue', issueId);
  hasIssue = ({ issueId }: HuntMap, type: number): boolean => this.getIssueCfgById(issueId)?.type === type;
  /** Whether a place's team has finished or was driven off, so that its gains can be collected. One whose time is up finishes here, without waiting for the server to say so. */
  isOver(map: HuntMap): boolean {
    if (map.status === TANBAO_STATUS.ING && map.endTime > 0 && map.endTime <= now()) Object.assign(map, { status: TANBAO_STATUS.COMPLETE, endTime: 0 });
    return map.status === TANBAO_STATUS.COMPLETE || map.status === TANBAO_STATUS.BREAK;
  }

  /** Tokens that a refresh costs for each place. */
  getOnceCostNum = (): number => setting('tanbao_refresh_cost');
  getRefreshCost = (): number => this.getMapList().filter(isRefreshable).length * this.getOnceCostNum();
  isIgnoreRefreshTip = (): boolean => this._isIgnoreRefreshTip;
  setIgnoreRefreshTip(isIgnored: boolean): void {
    this._isIgnoreRefreshTip = isIgnored;
  }

  // ---- points and teams ----

  getSlotMapDataByLv = (level: number): tanbaopointdata[] => [...(this._slotMapData.get(level)?.values() ?? [])].sort((a, b) => a.slotId - b.slotId);
  getPointCfgBySlotId = (slotId: number) => clientdb.instance.getBaseVoById_not_Clone('tanbaowei', slotId)!;
  /** Seconds of one period of yield. */
  getOutputRateNum = (): number => setting('tanbao_tanbaowei_reward_time');

  getTeamInfoList(): tanbaoteaminfo[] {
    const maps = this.getMapList();
    return maps.map(({ mapId, lockDay }, i) => ({
      index: i + 1,
      teamId: mapId,
      lockDay,
      mapId: maps.findLast(({ teamId }) => teamId === i + 1)?.mapId ?? 0,
    }));
  }
  /** A team's line-up, renumbered to the slots 1 to 6. */
  getLineUp = (team: number) => cutTeam(formationmanager.instance.getFormationDB()[FORMATION_TYP.BATTLETANBAO] ?? {}, team);
  getTeamInfoByTeamIdx = (team: number) => Object.values(this.getLineUp(team));
  /** A team's first hero. */
  getCaptain = (team: number): petdata | undefined => this.getTeamInfoByTeamIdx(team).map(heroOf).find(Boolean);
  getCaptainBaseIdByTeamId = (team: number): number => this.getCaptain(team)?.getBaseID() ?? 0;
  getTeamPowerByTeamIdx = (team: number): number => formationmanager.instance.calculatePowerByFormationType(FORMATION_TYP.BATTLETANBAO, team);

  // ---- tasks ----

  getCruiseScoreNum = (): number => this._data.item2;
  getDailyTask = () => this._data.dailyTask;
  getMaxJoinTimes = (): number => setting('tanbao_join_issue_max');
  getCanJoinTimes = (): number => Math.max(0, this.getMaxJoinTimes() - this._data.dailyTask.value);
  getDailyTaskCfgByID = (id: number) => clientdb.instance.getBaseVoById_not_Clone('tanbaodailyaward', id);
  getDailyTaskCfgList = (): RowOf<'tanbaodailyaward'>[] => rowsOf('tanbaodailyaward');

  getWeekTask = () => this._data.weekTask;
  getWeekTaskCurId = (): number => this._data.weekTask.taskId;
  getWeekTaskCfgByID = (id: number) => clientdb.instance.getBaseVoById_not_Clone('tanbaoweekmission', id);
  /** The task of the week with its words and progress; undefined when all are done. */
  getWeekMission() {
    const { value } = this.getWeekTask();
    const row = this.getWeekTaskCfgByID(this.getWeekTaskCurId());
    if (!row) return undefined;
    const mission = missionOf(row.missionCond, value, row.param);
    return { row, ...mission, isDone: mission.prgNum >= mission.totalNum };
  }

  isRedPoint(): boolean {
    const { value, rewardList } = this._data.dailyTask;
    return (
      this.getMapList().some(map => this.isOver(map) || (this.hasIssue(map, TANBAO_ISSUE_TYPE.NORMAL) && this.getCanJoinTimes() > 0)) ||
      !!this.getWeekMission()?.isDone ||
      this.getDailyTaskCfgList().some(({ ID, eventNum }) => eventNum <= value && !rewardList.includes(ID))
    );
  }
}
