import type { ActivityControl, ServerTable } from '../../content/protocol/ActivityConfig';
import type { ActivityRecord } from '../../content/protocol/ActivityDaily';
import type { ById } from '../../content/records';
import { platform } from '../engine';
import { basemanager, single } from '../foundation/basemanager';
import { player } from '../foundation/ports';
import { EVENT, type EventType } from '../rules/events';
import { addMembers } from '../rules/registry';
import { isSameDay } from '../rules/time';

interface Parts extends ActivityRecord {
  activityControlConfig: ById<ActivityControl>;
  activityCaseConfig: ById<ServerTable>;
  activityExtraConfig: ById<ServerTable>;
}

/** Milliseconds after which the configuration counts as old. */
const FRESH_FOR = 7200;

/**
 * Which events run, how the server configures them, and how far the player is in each. It applies no times: what the server has sent runs.
 * What only one family of events needs stands in its folder, and is added from there: see addToStore().
 */
export class activitymamanager extends basemanager {
  static get instance(): activitymamanager {
    return single(activitymamanager);
  }

  activityControlConfig: ById<ActivityControl> = {};
  /** The rows of what each event offers, by event id. */
  private activityCaseConfig: ById<ServerTable> = {};
  /** Tables that several events may share, by an event's `extra`. */
  private activityExtraConfig: ById<ServerTable> = {};
  private configuredAt = 0;
  epicSuitAd = 0;

  /** Each part in `record` replaces the stored part of that name, whole. */
  override setData(record: Partial<Parts>): void {
    const before = Object.fromEntries(Object.keys(record).map(name => [name, this.getValue(name)]));
    super.setData(record);
    for (const { name, run } of arrivals) if (name in record) run(before[name] as never);
  }

  // ---- configuration ----

  get controls(): ActivityControl[] {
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

  part<K extends keyof ActivityRecord>(name: K): Partial<ActivityRecord[K]> {
    return this.getValue<ActivityRecord[K]>(name) ?? {};
  }
  getActivityDB = () => this.part('activityDB');
  getTopupDB = () => this.part('topupDB');
  getMonthDB = () => this.part('monthDB');
  getThemeDB = () => this.part('themeDB');
  getGoldMineDB = () => this.part('goldMineDB');
  getActVipDB = () => this.part('actVipDB');
  getFundDB = (activity: number) => (this.getActivityDB()[activity] as { fundRebate?: ById<unknown> } | undefined)?.fundRebate;
}

// ---- what the families of events add ----

/** What addToStore() adds to the store. */
export type Added<T> = { [K in keyof T]: T[K] };

/**
 * Gives the store the records of one family of events, and what others ask of them. Every player's records begin with the value that stands here, so it is frozen:
 * a record is replaced, not changed.
 *
 *     const week = addToStore({
 *       getSevenDayByAcitivityID(activity: number): SevenRecord | undefined {
 *         return this.getValue(String(activity));
 *       },
 *     });
 *     declare module '../activitymamanager' {
 *       interface activitymamanager extends Added<typeof week> {}
 *     }
 */
export function addToStore<T extends object>(list: T & ThisType<activitymamanager & T>): Added<T> {
  for (const value of Object.values(list)) if (typeof value === 'object') Object.freeze(value);
  return addMembers(activitymamanager.prototype, list);
}

const arrivals: { name: string; run: (before: never) => void }[] = []; // lasts: families of events register here

/** Runs this whenever the server has sent this part of the store, with what stood there before. */
export function onArrival<K extends keyof Parts>(name: K, run: (before: Parts[K] | undefined) => void): void {
  arrivals.push({ name, run });
}

/** The records with the changed fields of each. What is no record replaces the old value. */
export function merged<T>(records: ById<T>, changes: ById<T>): ById<T> {
  const changed = Object.entries(changes).map(([id, value]) => [id, value && typeof value === 'object' ? { ...records[id], ...value } : value]);
  return { ...records, ...Object.fromEntries(changed) };
}
