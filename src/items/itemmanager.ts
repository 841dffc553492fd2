// The player's items, as the server last counted them. Screens ask here at the moment in which they show a count.
import type { ById } from '../../content/records';
import { basemanager, single } from '../foundation/basemanager';
import { clientdb, type RowOf, setting } from '../foundation/clientdb';
import { commondefine as D } from '../foundation/commondefine';
import { CITY_MSG, UI_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { petmanager } from '../heroes/petmanager';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { itemdata } from './itemdata';

/** Items of this type stand in for any hero's shards. */
const WILD_SHARD = 22;
/** The cards for draws; a change of their count updates a red point. */
const DRAWS: readonly number[] = [D.ITEM_JUNIOR_CALL, D.ITEM_MEDIUM_CALL];

export class itemmanager extends basemanager {
  static get instance(): itemmanager {
    return single(itemmanager);
  }

  private _itemList: itemdata[] = [];

  // ---- what the server says ----

  /** Takes all items; they come again after a reconnection. Known records are kept and updated, since pop-ups may be holding them. */
  setItemDB(db?: ById<number>): void {
    if (!db) return;
    for (const item of this._itemList) item.setCount(db[item.getID()] ?? 0);
    this._itemList = this._itemList.filter(item => item.getID() in db);
    for (const [id, count] of Object.entries(db)) if (!this.getMyItemByTypeID(id)) this.addItem(id, count);
  }

  /** Adds an item to the bag; one without a table row is left out. */
  addItem(id: number | string, count = 0): itemdata | null {
    const item = new itemdata(Number(id));
    if (!item.getBase()) return null;
    item.setCount(count);
    this._itemList.push(item);
    return item;
  }

  updateItem(id: number | string, count = 0): void {
    const item = this.getMyItemByTypeID(id) ?? this.addItem(id);
    item?.setCount(count);
    if (DRAWS.includes(Number(id))) emit(CITY_MSG.RED_POINT, { sysID: SYS_VIEW_ENUM.SHOP });
    if (item?.getBase().itemType === WILD_SHARD) emit(CITY_MSG.RED_POINT, { sysID: SYS_VIEW_ENUM.PET_LIST });
    if (Number(id) === setting('petbox_cost_item')) emit(UI_EVT.RECRUIT_ITEM_UPDATE);
  }

  delItem(id: number | string): void {
    const item = this.getMyItemByTypeID(id);
    if (item) this._itemList.splice(this._itemList.indexOf(item), 1);
  }

  // ---- what the game asks ----

  getItemList = (): itemdata[] => this._itemList;
  getBagItemList = (): itemdata[] => this._itemList.filter(item => item.getBase().isHide !== 1);
  getNeedSummonItemList = (): itemdata[] => this._itemList.filter(item => item.getBase().itemType === WILD_SHARD);

  /** Whether the player has enough shards to summon a hero. */
  isMergeSummonItem(): boolean {
    const wildShards = this.getNeedSummonItemList().some(item => item.getCount() >= item.getBase().compoundCostNum);
    return wildShards || petmanager.instance.getSpiriteList().some(shards => shards.getCount() >= shards.getBase().soulNum);
  }

  /** The player's record of an item, or one with a count of 0. */
  getItem = (id: number | string): itemdata => this.getMyItemByTypeID(id) ?? this.createItemByTypeID(id);
  getMyItemByTypeID = (id: number | string): itemdata | null => this._itemList.find(item => item.getID() === Number(id)) ?? null;
  createItemByTypeID = (id: number | string): itemdata => new itemdata(Number(id));
  getItemItem = (id: number): RowOf<'item'> | undefined => clientdb.instance.getBaseVoById('item', id);
}
