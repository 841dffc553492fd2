import type { DigRecord, Furnace } from '../../../content/protocol/Dig';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb, type costentry, type RowOf, rowsOf, setting } from '../../foundation/clientdb';
import { server } from '../../foundation/ports';
import type { attrdata } from '../../rules/attributes';
import { FURNACE_STATE, MINING_ITEM_TYPE } from '../../rules/constants';
import { attrOf, listed } from '../../rules/effects';
import { findsAttr, fireNeeded, isComplete, pickaxesAt, queueOf } from '../../rules/mine';

export interface furnacedb extends Furnace {
  /** One of FURNACE_STATE. */
  state: number;
  islock: boolean;
}
const UNDUG: DigRecord = { digNum: 0, digTime: 0, firstIds: [], curOutputID: 0, curOutputNum: 0, digCount: 0, buyNum: 0 };

/** The mine: pickaxes, what lies dug up, the finds, and the furnaces. */
export class miningmanager extends basemanager {
  static get instance(): miningmanager {
    return single(miningmanager);
  }

  private dig = UNDUG;
  /** The furnaces that the player has unlocked. */
  private readonly furnaces = new Map<number, Furnace>();

  override setData(record: Partial<DigRecord>): void {
    this.dig = { ...UNDUG, ...record };
  }
  override updateData(record: Partial<DigRecord>): void {
    this.dig = { ...this.dig, ...record };
  }

  // ---- pickaxes ----

  private get pickaxes() {
    return pickaxesAt(this.dig, server.getNowServerTime(), this.getMaxDigNum(), setting('shenbing_pickaxe_recover_cd'));
  }
  getDigNum = (): number => this.pickaxes.digNum;
  getMaxDigNum = (): number => setting('shenbing_pickaxe_max');
  getOnceCostDigNum = (): number => setting('shenbing_pickaxe_use_num');
  canDig = (): boolean => this.getDigNum() >= this.getOnceCostDigNum();
  /** Milliseconds that a dig takes. */
  getOnceDigTime = (): number => setting('shenbing_auto_mining_cd');
  /** Seconds until the next pickaxe; 0: none is coming. */
  getTimeOnceTimes(): number {
    const { digNum, digTime } = this.pickaxes;
    return digTime && digNum < this.getMaxDigNum() ? Math.max(0, digTime + setting('shenbing_pickaxe_recover_cd') - server.getNowServerTime()) : 0;
  }
  /** Seconds until the pickaxes have refilled completely. */
  getTimeToMaxDigTimes(): number {
    const next = this.getTimeOnceTimes();
    return next && next + setting('shenbing_pickaxe_recover_cd') * (this.getMaxDigNum() - this.getDigNum() - 1);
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
  getCollectionAttr = (): attrdata => attrOf(listed(findsAttr(this.getSets(), this.dig.firstIds)));

  // ---- furnaces ----

  setFurnaceDB(list: readonly Furnace[]): void {
    this.furnaces.clear();
    this.updateFurnaceDB(list);
  }
  updateFurnaceDB(list: readonly Furnace[]): void {
    for (const furnace of list) this.furnaces.set(furnace.furnaceID, furnace);
  }

  /** All furnaces in their current state: the loaded ones in the order in which they finish, then the empty ones, then the locked ones. */
  getFurnaceList(): furnacedb[] {
    const queue = queueOf([...this.furnaces.values()], server.getNowServerTime());
    const stateOf = (furnace?: Furnace) => {
      if (!furnace?.materialID) return FURNACE_STATE.NULL;
      if (!queue.includes(furnace)) return FURNACE_STATE.COMPLETE;
      return furnace === queue[0] ? FURNACE_STATE.MELTING : FURNACE_STATE.WAIT;
    };
    const length = setting('shenbing_start_ronglu_num') + setting('shenbing_ronglu_buy_max_num');
    return Array.from({ length }, (_, i) => {
      const furnace = this.furnaces.get(i + 1);
      return { furnaceID: i + 1, materialID: 0, endTime: 0, ...furnace, state: stateOf(furnace), islock: !furnace };
    }).sort((a, b) => Number(a.islock) - Number(b.islock) || Number(!a.materialID) - Number(!b.materialID) || a.endTime - b.endTime);
  }
  getFurnaceIn = (state: number): furnacedb | undefined => this.getFurnaceList().find(furnace => furnace.state === state && !furnace.islock);
  /** The id of an empty furnace; 0: there is none. */
  getNullFurnaceID = (): number => this.getFurnaceIn(FURNACE_STATE.NULL)?.furnaceID ?? 0;
  getToCompleteTime = (furnace: Furnace): number => fireNeeded([...this.furnaces.values()], furnace, server.getNowServerTime());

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
