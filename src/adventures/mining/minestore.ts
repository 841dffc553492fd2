import type { DigRecord, Furnace } from '../../../content/protocol/Dig';
import { basemanager } from '../../foundation/basemanager';
import { clientdb, type costentry, type RowOf, rowsOf, setting } from '../../foundation/clientdb';
import { server } from '../../foundation/ports';
import type { attrdata } from '../../rules/attributes';
import { FURNACE_STATE, MINING_ITEM_TYPE } from '../../rules/constants';
import { attrOf, type ByType, listed } from '../../rules/effects';
import { findsAttr, fireNeeded, isComplete, PICKAXES, queueOf } from '../../rules/mine';

export interface furnacedb extends Furnace {
  /** One of FURNACE_STATE. */
  state: number;
  islock: boolean;
}
const UNDUG: DigRecord = { digNum: 0, digTime: 0, firstIds: [], curOutputID: 0, curOutputNum: 0, digCount: 0, buyNum: 0 };

/** What the mine holds: pickaxes, what lies dug up, the finds, and the furnaces. */
export abstract class minestore extends basemanager {
  private dig = UNDUG;
  private collectionAttr: ByType = {};
  private readonly furnaces: furnacedb[];

  constructor() {
    super();
    const unlocked = setting('shenbing_start_ronglu_num');
    const length = unlocked + setting('shenbing_ronglu_buy_max_num');
    this.furnaces = Array.from({ length }, (_, i) => ({ furnaceID: i + 1, materialID: 0, endTime: 0, state: FURNACE_STATE.NULL, islock: i >= unlocked }));
  }

  override setData(record?: Partial<DigRecord>): void {
    if (!record) return;
    this.dig = { ...UNDUG, ...record };
    this.updateCollectiuonAttr();
  }
  override updateData(record: Partial<DigRecord>): void {
    this.dig = { ...this.dig, ...record };
  }

  // ---- pickaxes ----

  private get pace() {
    return { most: this.getMaxDigNum(), seconds: setting('shenbing_pickaxe_recover_cd') };
  }
  getDigNum = (): number => PICKAXES.at(this.dig, server.getNowServerTime(), this.pace).digNum;
  getMaxDigNum = (): number => setting('shenbing_pickaxe_max');
  getOnceCostDigNum = (): number => setting('shenbing_pickaxe_use_num');
  canDig = (): boolean => this.getDigNum() >= this.getOnceCostDigNum();
  /** Milliseconds that a dig takes. */
  getOnceDigTime = (): number => setting('shenbing_auto_mining_cd');
  /** Seconds until the next pickaxe; 0: none is coming. */
  getTimeOnceTimes = (): number => PICKAXES.nextIn(this.dig, server.getNowServerTime(), this.pace);
  /** Seconds until the pickaxes have refilled completely. */
  getTimeToMaxDigTimes(): number {
    const next = this.getTimeOnceTimes();
    return next && next + this.pace.seconds * (this.getMaxDigNum() - this.getDigNum() - 1);
  }
  /** The price of pickaxes: itemNum of itemId for buyCount of them, at most buyTimes a day. No screen sells them. */
  getBuyDigCost = () => ({
    itemId: setting('shenbing_pickaxe_buy_item'),
    itemNum: setting('shenbing_pickaxe_buy_price'),
    buyTimes: setting('shenbing_pickaxe_buy_max'),
    buyCount: setting('shenbing_pickaxe_buy_num'),
  });
  getObtainWayIdToActivityGift = (): number => setting('shenbing_shiku_shikulibao_obtainwayID');

  // ---- what was dug up ----

  getLastOutPutID = (): number => this.dig.curOutputID;
  getLastOutPutNum = (): number => this.dig.curOutputNum || 1;
  /** The row of the thing that lies dug up; a plain item has none. */
  getOutputRow = () => clientdb.instance.getBaseVoById_not_Clone('shenbingminingitem', this.dig.curOutputID);
  isOutputOre = (): boolean => this.getOutputRow()?.type === MINING_ITEM_TYPE.ORE;
  isOutputNewFind = (): boolean => this.getOutputRow()?.type === MINING_ITEM_TYPE.COLLECTION && !this.collectionIsActivated(this.dig.curOutputID);

  // ---- finds ----

  getSets = (): RowOf<'shenbingtupu'>[] => rowsOf('shenbingtupu');
  collectionIsActivated = (id: number): boolean => this.dig.firstIds.includes(id);
  isSetComplete = (set: object): boolean => isComplete(set, this.dig.firstIds);
  /** Adds up anew what the complete sets give to every hero. */
  updateCollectiuonAttr(): void {
    this.collectionAttr = findsAttr(this.getSets(), this.dig.firstIds);
  }
  getCollectionAttr = (): attrdata => attrOf(listed(this.collectionAttr));

  // ---- furnaces ----

  setFurnaceDB(list: readonly Furnace[]): void {
    this.updateFurnaceDB(list);
  }
  updateFurnaceDB(list: readonly Furnace[]): void {
    for (const furnace of list) {
      const kept = this.furnaces.find(({ furnaceID }) => furnaceID === furnace.furnaceID);
      if (kept) Object.assign(kept, { islock: false }, furnace);
    }
  }

  /** All furnaces in their current state: the loaded ones in the order in which they finish, then the empty ones, then the locked ones. */
  getFurnaceList(): furnacedb[] {
    const queue = queueOf(this.furnaces, server.getNowServerTime());
    for (const furnace of this.furnaces) {
      if (!furnace.materialID) furnace.state = FURNACE_STATE.NULL;
      else if (!queue.includes(furnace)) furnace.state = FURNACE_STATE.COMPLETE;
      else furnace.state = furnace === queue[0] ? FURNACE_STATE.MELTING : FURNACE_STATE.WAIT;
    }
    return this.furnaces.toSorted((a, b) => Number(a.islock) - Number(b.islock) || Number(!a.materialID) - Number(!b.materialID) || a.endTime - b.endTime);
  }
  getFurnaceIn = (state: number): furnacedb | undefined => this.getFurnaceList().find(furnace => furnace.state === state && !furnace.islock);
  /** The id of an empty furnace; 0: there is none. */
  getNullFurnaceID = (): number => this.getFurnaceIn(FURNACE_STATE.NULL)?.furnaceID ?? 0;
  getToCompleteTime = (furnace: Furnace): number => fireNeeded(this.furnaces, furnace, server.getNowServerTime());

  // ---- ores ----

  getOres = (): RowOf<'shenbingsmelt'>[] => rowsOf('shenbingsmelt').sort((a, b) => a.id - b.id);
  /** What may come out of an ore. */
  getPossibleRewards(ore: number): number[] {
    const row = clientdb.instance.getBaseVoById_not_Clone('shenbingsmelt', ore);
    return row ? [row.showItem1, row.showItem2, row.showItem3, row.showItem4].filter(Boolean) : [];
  }
  /** The wedges that it takes to crack an ore. */
  getCrackPrice(ore: number): costentry {
    const { costItem, costItemNum } = clientdb.instance.getBaseVoById_not_Clone('shenbingsmelt', ore)!;
    return { itemId: costItem, need: costItemNum };
  }
}
