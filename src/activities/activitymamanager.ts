import type { AchieveRecord, TaskState } from '../../content/protocol/ActivityAchieve';
import type { ActivityControl, ServerTable } from '../../content/protocol/ActivityConfig';
import type { ActivityRecord } from '../../content/protocol/ActivityDaily';
import type { FirstRecharge } from '../../content/protocol/ActivityFirstRecharge';
import type { MissionRecord } from '../../content/protocol/ActivityMission';
import type { PuzzleSlot } from '../../content/protocol/ActivityPuzzle';
import type { SevenData, SevenRecord } from '../../content/protocol/ActivitySeven';
import type { TurnRecord } from '../../content/protocol/ActivityTurn';
import type { ById } from '../../content/records';
import { platform } from '../engine';
import { basemanager, single } from '../foundation/basemanager';
import { clientdb } from '../foundation/clientdb';
import { CITY_MSG, NET_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { player, server } from '../foundation/ports';
import { EVENT, type EventType } from '../rules/events';
import { GIFT_WAITS } from '../rules/prestige';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { isSameDay } from '../rules/time';
import { activitydata } from './activitydata';
import { type activityiconentry, byGroupSort, iconEntries } from './iconentries';
import { openDays } from './sevenday/days';
import { hasAchieveReward, hasMissionReward, STATE } from './tasks/taskbook';
import { activityType } from './types';

interface Configuration {
  activityControlConfig: ById<ActivityControl>;
  activityCaseConfig: ById<ServerTable>;
  activityExtraConfig: ById<ServerTable>;
}
/** A gift on offer: how often it may still be bought, and since when. */
export interface offer {
  num: number;
  time: number;
}
export const SEVEN_PROGRESS = { BELOW: 1, REACHED: 2, TAKEN: 3 } as const;

/** Seconds for which a timed gift stays when its pack doesn't say. */
export const STAY = 7200;
/** Milliseconds after which the configuration counts as old. */
const FRESH_FOR = 7200;
const RECHARGE_PAGE = { PRESTIGE: 2, DAILY_PACKS: 3 };

/** Which events run, how the server configures them, and how far the player is in each. It applies no times: what the server has sent runs. */
export class activitymamanager extends basemanager {
  static get instance(): activitymamanager {
    return single(activitymamanager);
  }

  activityControlConfig: ById<ActivityControl> = {};
  /** The rows of what each event offers, by event id. */
  private activityCaseConfig: ById<ServerTable> = {};
  /** Tables that several events may share, by an event's `extra`. */
  private activityExtraConfig: ById<ServerTable> = {};
  private iconList: activityiconentry[] = [];
  private configuredAt = 0;

  missionDB: Partial<MissionRecord> = {};
  achieveDB: Partial<AchieveRecord> = {};
  private firstGiftDB: ById<FirstRecharge> = {};
  private turnDB: ById<Partial<TurnRecord>> = {};

  /** How many timed gifts are new or have grown since their pop-up was last opened. */
  limitedTip = 0;
  /** While this is above 0 the top bar opens the one-time gift; its pop-up sets it to 0. */
  limitedOneTip = 1;
  epicSuitAd = 0;

  // ---- filling ----

  /** Each part in `record` replaces the stored part of that name, whole. */
  override setData(record: Partial<Configuration & ActivityRecord>): void {
    const { activityControlConfig, limitedDB, limitedOnceDB } = record;
    const before = this.part('limitedDB');
    if (Object.entries(limitedDB ?? {}).some(([id, { num }]) => num > (before[id]?.num ?? 0))) this.limitedTip++;
    super.setData(record);
    if (activityControlConfig) {
      this.updateIconList();
      emit(CITY_MSG.UPDATE_ACTIVITY_ICON);
      for (const { tp, activity } of this.controls) activityType(tp).query?.(new activitydata(activity));
    }
    if (limitedDB) emit(NET_EVT.ACTIVITY_LIMIT_GIFT_REFRESH);
    if (limitedOnceDB) emit(NET_EVT.ACTIVITY_LIMIT_ONCE_GIFT_REFRESH);
  }

  setDailyMissonData(record: MissionRecord): void {
    this.missionDB = record;
  }
  updateDailyMissonData(record: Partial<MissionRecord>): void {
    Object.assign(this.missionDB, record);
  }
  setDailyAchieve(record: AchieveRecord): void {
    this.achieveDB = record;
  }
  updateDailyAchieve(record: Partial<AchieveRecord>): void {
    Object.assign(this.achieveDB, record);
  }
  /** Keeps each record of a first week as the value named by its event's id. */
  setSeverActivity({ sevenDB }: SevenData): void {
    super.setData(sevenDB);
  }
  updateSeverActivity(changed: SevenData): void {
    this.setSeverActivity(changed);
  }
  setFirstGiftDB(records: ById<FirstRecharge>): void {
    this.firstGiftDB = records;
  }
  updateFirstGiftDB(records: ById<FirstRecharge>): void {
    merge(this.firstGiftDB, records);
  }
  setTurnDB(records: ById<TurnRecord>): void {
    this.turnDB = records;
  }
  updateTurnDB(records: ById<Partial<TurnRecord>>): void {
    merge(this.turnDB, records);
  }
  /** Merges changed strips of the puzzle. A plain number in place of a slot sets only its lock. */
  updatePuzzleDB(slots: ById<PuzzleSlot | number>): void {
    const all = this.getValue<ById<Partial<PuzzleSlot>>>('puzzleDB') ?? {};
    for (const [key, slot] of Object.entries(slots)) all[key] = typeof slot === 'object' ? slot : { ...all[key], lock: slot };
    this.setValue('puzzleDB', all);
  }

  // ---- configuration ----

  private get controls(): ActivityControl[] {
    return Object.values(this.activityControlConfig);
  }
  getActivityConfigByID = (activity: number): ActivityControl | undefined => this.controls.find(record => Number(record.activity) === Number(activity));
  getActivityConfigByTp = (tp: EventType): ActivityControl | undefined => this.controls.find(record => Number(record.tp) === Number(tp));
  getActivityActID = (tp: EventType): number | undefined => this.getActivityConfigByTp(tp)?.activity;
  getActivityCaseConfig = (activity: number): ServerTable | undefined => this.activityCaseConfig[activity];
  getActivityCaseConfigByTp = (tp: EventType): ServerTable => this.getActivityCaseConfig(this.getActivityActID(tp) ?? 0) ?? {};
  getActivityExtraConfig = (extra: string | number): ServerTable | undefined => this.activityExtraConfig[extra];

  isActivityOpen = (tp: EventType): boolean => this.controls.some(record => Number(record.tp) === tp && Number(record.needLevel) <= player.getLevel());
  isDrawItemOpen = (): boolean => this.isActivityOpen(EVENT.CHI_DRAW);

  setQueryActivityConfigTimestamp(milliseconds: number): void {
    this.configuredAt = milliseconds;
  }
  needRefreshQueryActivityConfig(): boolean {
    const now = platform.now();
    return now - this.configuredAt > FRESH_FOR || !isSameDay(now / 1000, this.configuredAt / 1000);
  }

  // ---- progress ----

  private part<K extends keyof ActivityRecord>(name: K): Partial<ActivityRecord[K]> {
    return this.getValue<ActivityRecord[K]>(name) ?? {};
  }
  getActivityDB = () => this.part('activityDB');
  getTopupDB = () => this.part('topupDB');
  getMonthDB = () => this.part('monthDB');
  getThemeDB = () => this.part('themeDB');
  getGoldMineDB = () => this.part('goldMineDB');
  getActVipDB = () => this.part('actVipDB');
  getFundDB = (activity: number) => new activitydata<{ fundRebate: ById<unknown> }>(activity).progress.fundRebate;
  getFirstGiftDB = (): ById<FirstRecharge> => this.firstGiftDB;
  /** A turntable's record; all of them if there is none, or without an id. */
  getTurnDB = (activity = 0): Partial<TurnRecord> => this.turnDB[activity] ?? this.turnDB;
  getDailyData = () => ({ missionDB: this.missionDB, achieveDB: this.achieveDB });

  getSevenDayByAcitivityID = (activity: number): SevenRecord | undefined => this.getValue(String(activity));
  /** The tasks of one day and tab; their keys are day × 10000 + tab × 100 + n. */
  getSevenDayActivity(activity: number, day: number, tab: number): ById<TaskState> {
    const tasks = day >= 1 && day <= 7 ? Object.entries(this.getSevenDayByAcitivityID(activity)?.data ?? {}) : [];
    return Object.fromEntries(tasks.filter(([key]) => Math.floor(Number(key) / 100) === 100 * day + tab));
  }
  getSevenActivityProgressByID(activity: number, extra: string | number, progressID: number): number {
    const { percent = 0, award = {} } = this.getSevenDayByAcitivityID(activity) ?? {};
    if (!(percent >= Number(this.getActivityExtraConfig(extra)?.[progressID]?.progress))) return SEVEN_PROGRESS.BELOW;
    return award[progressID] === 1 ? SEVEN_PROGRESS.TAKEN : SEVEN_PROGRESS.REACHED;
  }

  // ---- offers ----

  /** The timed gifts that can still be bought. Expired and sold-out ones are deleted here. */
  getLimitedDB(): (offer & { id: number })[] {
    const offers = this.part('limitedDB') as ById<offer>;
    for (const [id, { num, time }] of Object.entries(offers)) {
      const stays: number = clientdb.instance.getGiftRewardByGiftPack(Number(id))?.stayTimes || STAY;
      if (!(num > 0 && server.getNowServerTime() - time < stays)) delete offers[id];
    }
    return Object.entries(offers).map(([id, gift]) => ({ id: Number(id), ...gift }));
  }
  /** The rows of the one-time gifts that may still be bought. */
  getLimitedOnceDB(): (offer & { number_1: number; giftId: number })[] {
    const offers = this.part('limitedOnceDB');
    const rows = Object.values(this.getActivityCaseConfigByTp(EVENT.ONE_OFF)) as { number_1: number; giftId: number }[];
    return rows
      .map(row => ({ ...row, num: 0, time: 0, ...offers[row.giftId] }))
      .filter(({ num }) => num > 0)
      .sort((a, b) => a.number_1 - b.number_1);
  }

  // ---- icons and groups ----

  /** The events that the player's prestige lets him see. */
  private get reached(): ActivityControl[] {
    return this.controls.filter(({ VIPlevel = 0 }) => VIPlevel <= player.getMyVipLevel());
  }
  updateIconList(): void {
    this.iconList = iconEntries(this.reached.filter(({ tp }) => activityType(tp).isListed?.() ?? true));
  }
  getActivityIconList(): activityiconentry[] {
    const isShown = ({ tp, activity, showLevel }: ActivityControl) =>
      Number(showLevel) <= player.getLevel() && (activityType(tp).isShown?.(new activitydata(activity)) ?? true);
    return this.iconList.filter(({ dataList }) => dataList.some(isShown));
  }
  getGroupActivityList({ groupID, secGroupID }: ActivityControl): ActivityControl[] {
    return this.reached.filter(other => groupID && other.groupID === groupID && (!secGroupID || other.secGroupID === secGroupID)).sort(byGroupSort);
  }

  // ---- red points; each type registers its own rule ----

  isActivityPrizeByActID = (tp: EventType, activity: number): boolean => !!activityType(tp).isPrize?.(new activitydata(activity));
  /** Whether any of these events still runs and has a red point. */
  isPrizeIn = (records: readonly ActivityControl[]): boolean =>
    records.some(({ tp, activity }) => this.getActivityConfigByID(activity) && this.isActivityPrizeByActID(tp, activity));
  /** Whether any event has a red point; with `indexType`, any event of that category. */
  isActivityPrize = (indexType?: number): boolean => this.isPrizeIn(this.controls.filter(record => indexType === undefined || record.indexType === indexType));

  /** Whether a page of the top-up view (from 1) has a red point; without `page`, whether any has. */
  isRechargePrize(page?: number): boolean {
    if (page === undefined) return Object.values(RECHARGE_PAGE).some(each => this.isRechargePrize(each));
    if (page === RECHARGE_PAGE.PRESTIGE) {
      const { vipDaily, vipWeekly = [] } = this.getActVipDB();
      return vipDaily === GIFT_WAITS || Array.from({ length: player.getMyVipLevel() + 1 }).some((_, level) => !vipWeekly.includes(level));
    }
    const packs = this.controls.findLast(({ indexType }) => indexType === SYS_VIEW_ENUM.RECHARGE);
    return page === RECHARGE_PAGE.DAILY_PACKS && !!packs && this.isActivityPrizeByActID(EVENT.DAILY_PACKS, packs.activity);
  }

  /** Whether a first week has a box to claim, or a task of today or an earlier day. */
  isSevenDayPrize(activity: number, extra: string | number): boolean {
    const control = this.getActivityConfigByID(activity);
    const record = this.getSevenDayByAcitivityID(activity);
    if (!control || !record) return false;
    const today = openDays(control);
    const boxes = Object.keys(this.getActivityExtraConfig(extra) ?? {});
    return (
      Object.entries(record.data ?? {}).some(([key, { s }]) => s === STATE.READY && Math.floor(Number(key) / 10_000) <= today) ||
      boxes.some(box => this.getSevenActivityProgressByID(activity, extra, Number(box)) === SEVEN_PROGRESS.REACHED)
    );
  }

  /** Something can be claimed: 0 for daily tasks, 1 for achievements, any of both without a number. */
  isDailyTaskPrize(which?: number): boolean {
    const tests = [hasMissionReward, hasAchieveReward];
    return which === undefined ? tests.some(test => test()) : !!tests[which]?.();
  }
}

/** Merges the changed fields into the records of the same id. What is no record replaces the old value. */
function merge<T>(records: ById<T>, changes: ById<T>): void {
  for (const [id, value] of Object.entries(changes)) records[id] = value && typeof value === 'object' ? { ...records[id], ...value } : value;
}
