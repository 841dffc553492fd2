import type { CoreRecord, CoreSlot } from '../../../../content/protocol/DanTian';
import type { ById } from '../../../../content/records';
import { type BuffRef, buffRefs } from '../../../battle/core/tables';
import { clock } from '../../../engine';
import { basemanager, single } from '../../../foundation/basemanager';
import { clientdb, setting } from '../../../foundation/clientdb';
import { server } from '../../../foundation/ports';
import { Server } from '../../../net/csdefmanager';
import type { attrdata } from '../../../rules/attributes';
import { ALL_POINTS, CELLS, CORE_TYPES, type CoreTables, cellsOf, coreAttributes, currentID, MERGED, TOP_CURRENT, unityLevel } from '../../../rules/core';
import { gangqidata } from './gangqidata';

export type CoreStream = CoreSlot['list'][number];
export interface DanTianSlotData {
  slotId: number;
  /** The points in all elements of the Core. */
  total: number;
  /** How many cells of the Core are filled. */
  filled: number;
  /** The Core's streams, by element. */
  list: ById<CoreStream>;
}

const TABLES: CoreTables = {
  current: id => clientdb.instance.getBaseVoById_not_Clone('dantiangangqi', id) ?? undefined,
  orbit: type => clientdb.instance.getBaseVoById_not_Clone('dantianzhoutian', type) ?? undefined,
};
const LEVELS = Array.from({ length: TOP_CURRENT }, (_, i) => i + 1);
/** Seconds before a point that is overdue is asked for again. */
const ASK_AGAIN = 0.5;

/** The Cores of the team's six places, the points that come by the clock, and the Currents that are not set. */
export class dantianmanager extends basemanager {
  static get instance(): dantianmanager {
    return single(dantianmanager);
  }

  /** overTime: seconds until the next point; it stays 0 while none is awaited. */
  readonly backpack = { remain: 0, total: 0, next: 0, overTime: 0 };
  private isLoaded = false;
  private readonly slots = new Map<number, DanTianSlotData>();
  private readonly counts = new Map<number, number>();

  // ---- what the server says ----

  /** Before the Core opens there is no backpack, and nothing to keep. */
  setDanTianDB(record: Partial<CoreRecord>): void {
    if (!record.backpack) return;
    this.isLoaded = true;
    this.updataDanTianDB(record);
  }

  updataDanTianDB({ backpack, slots = [], gangqis = [] }: Partial<CoreRecord>): void {
    if (backpack) {
      Object.assign(this.backpack, backpack, { overTime: Math.max(0, backpack.next - server.getNowServerTime()) });
      clock.unschedule(this.askForPoints, this);
      if (!this.hasAllPoints && !this.backpack.overTime) clock.scheduleOnce(this.askForPoints, ASK_AGAIN, this);
    }
    for (const { slotId, status, list } of slots) {
      const streams = Object.fromEntries(list.map(stream => [stream.type, stream]));
      this.slots.set(slotId, { slotId, ...status, list: { ...this.slots.get(slotId)?.list, ...streams } });
    }
    for (const { gangqiId, num } of gangqis) this.counts.set(gangqiId, num);
  }

  /** Requests the whole Core record when a level-up has just opened the feature. */
  checkSyncAll(before: number, now: number): void {
    const opens = setting('open_lv_dantian');
    if (!this.isLoaded && before < opens && opens <= now) Server.DanTian.callSync(['backpack', 'slots', 'gangqis']);
  }

  // ---- points ----

  getMaxDanTianCount = (): number => ALL_POINTS;
  get hasAllPoints(): boolean {
    return this.backpack.total >= ALL_POINTS;
  }
  readonly askForPoints = (): void => Server.DanTian.callSync(['backpack']);

  /** Counts down to the next point, every frame. When it is due, asks the server once and waits until that names the next. */
  countDownDantianNext(): void {
    const { backpack } = this;
    if (!backpack.overTime || this.hasAllPoints) return;
    backpack.overTime = Math.max(0, backpack.next - server.getNowServerTime());
    if (!backpack.overTime) this.askForPoints();
  }

  // ---- the Core of a place ----

  getSlotData = (place: number): DanTianSlotData | undefined => this.slots.get(place);
  getStream = (place: number, type: number): CoreStream => this.slots.get(place)?.list[type] ?? { type, num: 0, gangqiIds: [] };
  private streamsOf = (place: number): CoreStream[] => CORE_TYPES.map(type => this.getStream(place, type));

  getAttr = (place: number): attrdata => coreAttributes(TABLES, this.streamsOf(place));
  /** How many cells of an element are filled. */
  getEquipDanTianCount = (place: number, type: number): number => Math.min(CELLS, cellsOf(TABLES, this.getStream(place, type).gangqiIds));
  getFreeCells = (place: number, type: number): number => this.getStream(place, type).num - this.getEquipDanTianCount(place, type);
  getYiQiLevel = (place: number): number => unityLevel(this.streamsOf(place));
  getBuff = (place: number): readonly BuffRef[] => buffRefs(clientdb.instance.getBaseVoById_not_Clone('dantianyiqi', this.getYiQiLevel(place))?.buffID);

  // ---- Currents ----

  /** A new record of a kind of Current, with how many the player has. */
  createGangQiByTypeID = (id: number): gangqidata => new gangqidata(id, this.counts.get(id));
  /** A kind that the player has, or had once. */
  getGangQiBySvrID = (id: number): gangqidata | undefined => (this.counts.has(id) ? this.createGangQiByTypeID(id) : undefined);
  /** The five kinds of an element, level 1 first; without `type`, all that the player has or had. */
  getGangQiList(type?: number): gangqidata[] {
    const ids = type ? LEVELS.map(level => currentID(type, level)) : [...this.counts.keys()];
    return ids.map(this.createGangQiByTypeID);
  }

  /** The Currents to choose from, one entry each: those that are set, then the others, the smallest first. */
  getGangQiSelectListByType(place: number, type: number): { data: gangqidata; isUsed: boolean }[] {
    const set = this.getStream(place, type).gangqiIds.map(id => ({ data: this.createGangQiByTypeID(id), isUsed: true }));
    const spare = this.getGangQiList(type).sort((a, b) => a.dantianNum - b.dantianNum);
    return [...set, ...spare.flatMap(data => Array.from({ length: data.num }, () => ({ data, isUsed: false })))];
  }

  // ---- what can be done ----

  isCanAlloc = (place: number): boolean => this.backpack.remain > 0 && (this.slots.get(place)?.total ?? Number.POSITIVE_INFINITY) < CELLS * CORE_TYPES.length;
  /** Whether a Current can be set into this element of a Core; without `type`, into any. */
  isCanEquip(place: number, type?: number): boolean {
    if (!type) return CORE_TYPES.some(each => this.isCanEquip(place, each));
    const free = this.getFreeCells(place, type);
    return this.getGangQiList(type).some(({ num, dantianNum }) => num > 0 && dantianNum <= free);
  }
  isCanUpgrade(type?: number): boolean {
    if (!type) return CORE_TYPES.some(each => this.isCanUpgrade(each));
    return this.getGangQiList(type).some(({ level, num }) => level < TOP_CURRENT && num >= MERGED);
  }
  isCanFill = (place: number): boolean => this.isCanAlloc(place) || this.isCanEquip(place);
  isRedPoint = (place: number): boolean => this.isCanFill(place) || this.isCanUpgrade();
}
