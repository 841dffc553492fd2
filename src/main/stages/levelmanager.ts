// How far the player has come on the road: the stage he stands on, the next one, and the boxes that wait beside it.
import type { StageState } from '../../../content/protocol/NorCopy';
import type { ById } from '../../../content/records';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb, type RowOf } from '../../foundation/clientdb';

export type StageRow = RowOf<'mapdata'>;
export type mapdb = { map: ById<StageState> };

/** The states of a stage's reward box. */
export const BOX = { TAKEN: 1, READY: 2, AHEAD: 3 } as const;
export type BoxState = (typeof BOX)[keyof typeof BOX];
export type StageBox = StageRow & { rewardBoxStatu: BoxState };
/** The number of boxes that the list shows at once. */
const BOXES = 11;

const FIRST = 101;
const rowOf = (id: number): StageRow | undefined => clientdb.instance.getBaseVoById_not_Clone('mapdata', id);

export class levelmanager extends basemanager {
  static get instance(): levelmanager {
    return single(levelmanager);
  }

  private stages: ById<StageState> = {};
  /** The id of the current stage; 0 before the server's first message. */
  private current = 0;
  private next: StageRow | undefined;
  private fought: StageRow | undefined;
  /** The travel pop-up is to reopen once the fight is over. */
  isShowTravelTip = false;

  setLevelData({ map }: mapdb): void {
    this.stages = {};
    this.current = 0;
    this.updateLevelData({ map });
  }

  updateLevelData({ map }: mapdb): void {
    Object.assign(this.stages, map);
    this.current = Math.max(this.current, ...Object.keys(map).map(Number));
    this.next = this.rowAfter(rowOf(this.current));
  }

  /** The next stage's row: the first stage when there is no current one, and the current one again after the last. */
  private rowAfter(current: StageRow | undefined): StageRow | undefined {
    if (!current) return rowOf(FIRST);
    const next = this.getNextMapDataCfgByID(current.ID);
    return next?.mapdataID === current.mapdataID + 1 ? next : current;
  }

  // ---- the road ----

  getCurMapDataCfg = (): StageRow | undefined => rowOf(this.current) ?? this.next;
  getNextMapDataCfg = (): StageRow | undefined => this.next;
  /** The last stage of the road is cleared. */
  isAtEnd = (): boolean => this.next?.ID === this.current;

  /** The stage after this one: the next scene of the map, or the first of the next map. */
  getNextMapDataCfgByID(id: number): StageRow | null {
    const map = Math.floor(id / 100);
    return rowOf(id + 1) ?? rowOf(100 * (map + 1) + 1) ?? null;
  }
  getMaxSceneNumByID = (mapNum: number): number => clientdb.instance.getData('mapmaxscene')?.[mapNum] ?? 0;

  // ---- the boxes ----

  levelBoxStatus(id: number): BoxState {
    const stage = this.stages[id];
    if (!stage) return BOX.AHEAD;
    const [cleared, , , , box] = stage;
    if (box === 1) return BOX.TAKEN;
    return cleared > 0 ? BOX.READY : BOX.AHEAD;
  }
  isGotBarrierBoxReward = (id: number): boolean => this.levelBoxStatus(id) === BOX.TAKEN;
  isRewardBoxCanGetInLevel = (id: number): boolean => this.levelBoxStatus(id) === BOX.READY;

  /** The next boxes that are not taken, the nearest first. */
  getMapRewardTenData(): StageBox[] {
    const list: StageBox[] = [];
    for (const row of Object.values(clientdb.instance.getMapRewardTab())) {
      const rewardBoxStatu = this.levelBoxStatus(row.ID);
      if (rewardBoxStatu !== BOX.TAKEN) list.push({ ...row, rewardBoxStatu });
      if (list.length === BOXES) break;
    }
    return list;
  }
  isRedPoint = (): boolean => this.getMapRewardTenData()[0]?.rewardBoxStatu === BOX.READY;

  // ---- the fight under way ----

  saveFightMapData(row: StageRow): void {
    this.fought = row;
  }
  getFightMapNum = (): number => this.fought?.mapNum ?? 0;
  getFightSceneID = (): number => this.fought?.sceneNum ?? 0;
  getFightMapdataID = (): number => this.fought?.mapdataID ?? 0;
}
