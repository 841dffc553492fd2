/*
 * Holds the player's active treasures and shard counts, and answers what they cost, whether they
 * can grow and which attributes they give to a hero. Server records come in through the set,
 * update and add methods, which fill one map of treasures and one of shards. Prices and red points
 * are worked out from these on each call. Attributes are cached instead, so a change to the
 * treasures has to go through forgetGains, or heroes would keep their old bonuses.
 */
import type { ById } from '../../../content/records';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb, countOf, type RowOf, rowsOf, setting, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { tipsmanager } from '../../foundation/tipsmanager';
import type { petdata } from '../../heroes/petdata';
import { playerdata } from '../../main/player/playerdata';
import { systemmanager } from '../../main/system/systemmanager';
import type { attrdata } from '../../rules/attributes';
import { attrOf, type Effect } from '../../rules/effects';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { starCost, suitEffects, suitStar, TOP_STAR } from '../../rules/treasures';
import { draws } from '../itemdraws/ports';
import { treasuredata, treasurefragment } from './treasuredata';

/**
 * The id is the treasure's row in the table; the server's own id is not in the record but comes as
 * its key or as a separate argument.
 */
interface TreasureRecord {
  id: number;
  star: number;
}

/** The player's treasures and shards, and what they give his heroes. */
export class treasuremanager extends basemanager {
  static get instance(): treasuremanager {
    return single(treasuremanager);
  }

  /** The active treasures, by their id in the table. */
  private readonly _treasureList = new Map<number, treasuredata>();
  /**
   * Counts by the id that getTreasureFragmentByTypeID is asked for; a missing entry reads as 0.
   */
  private _treasureFragment: ById<{ number: number }> = {};
  /** What the treasures give, by kind of hero, and what their sets give everybody: worked out once after each change. */
  private readonly gains = new Map<number, attrdata>();
  /**
   * Undefined means not worked out yet; an empty array is a valid result and stays cached.
   */
  private fromSuits?: Effect[];

  /**
   * Replaces the whole collection. Without records it changes nothing, while an empty object
   * empties it.
   */
  setTreasureDB(records?: ById<TreasureRecord> | null): void {
    if (!records) return;
    this._treasureList.clear();
    // Needed here although addTreasure does it too: with an empty set of records the loop never
    // runs, and the old gains would survive.
    this.forgetGains();
    for (const [id, record] of Object.entries(records)) this.addTreasure(Number(id), record);
  }
  /**
   * A known treasure is changed in place, so those who hold the object see the new star; an
   * unknown server id is added as a new treasure.
   */
  updateTreasure(svrID: number, record: TreasureRecord): void {
    this.forgetGains();
    const known = this.getTreasureBySvrID(svrID);
    if (known) known.setData(svrID, record);
    else this.addTreasure(svrID, record);
  }
  /**
   * A record whose id has no row in the table is reported on screen and left out, so the stored
   * treasures all have a base row.
   */
  addTreasure(svrID: number, record: TreasureRecord): treasuredata | undefined {
    const treasure = this.createTreasureByID(record.id);
    if (!treasure.getBase()) {
      tipsmanager.instance.flyMsg(`${text('cannotShow')}${record.id}`);
      return undefined;
    }
    this.forgetGains();
    // The key is the table id, not the server id, so a second record of the same treasure replaces
    // the first.
    this._treasureList.set(treasure.getTypeID(), treasure.setData(svrID, record));
    return treasure;
  }

  setFragmentDB(records?: ById<{ number: number }> | null): void {
    if (records) this._treasureFragment = records;
  }
  /**
   * The count is the new total, not an increase: 5 followed by 3 leaves 3.
   */
  updateFragment(id: number, count: number): void {
    this._treasureFragment[id] = { number: count };
  }
  /**
   * The same function under a second name, so it too overwrites the total. It must be called on
   * the manager, because it uses this.
   */
  addFragment = this.updateFragment;
  delFragment(id: number): void {
    delete this._treasureFragment[id];
  }

  getTreasureIDs = (): number[] => Object.keys(clientdb.instance.getData('treasure')).map(Number);
  /** The ids of the treasures that belong to no set. */
  getSingleIDs = (): number[] => this.getTreasureIDs().filter(id => !this.getTreasureByTypeID(id).getBase().suitId);
  getSuits = (): RowOf<'treasuresuit'>[] => rowsOf('treasuresuit');
  createTreasureByID = (id: number): treasuredata => new treasuredata(id);
  /** The treasure, or null for a server id that the player lacks. */
  getTreasureBySvrID = (svrID: number): treasuredata | null => [...this._treasureList.values()].find(treasure => treasure.getID() === Number(svrID)) ?? null;
  /**
   * For a treasure that the player lacks this gives a new object that is not stored, so callers
   * need no null check, but whatever is set on it is lost.
   */
  getTreasureByTypeID = (id: number): treasuredata => this._treasureList.get(id) ?? this.createTreasureByID(id);
  getTreasureFragmentByTypeID = (id: number): treasurefragment => new treasurefragment(id, this._treasureFragment[id]?.number ?? 0);
  getActiveStarBySuitID = (suitID: number): number =>
    suitStar(clientdb.instance.getBaseVoById_not_Clone('treasuresuit', suitID)!, id => this.getTreasureByTypeID(id).star);
  isOpenTreasureRecruit = (): boolean => playerdata.instance.getLevel() >= setting('open_lv_fabao_draw');

  /** The price of activating a treasure or of its next star; empty at the last star. */
  getCosts(treasure: treasuredata): { itemId: number; need: number }[] {
    // An inactive treasure costs compoundNum of its shards and no coins; an active one below
    // TOP_STAR costs shards and coins by its present star.
    const row = treasure.getBase();
    if (!treasure.isActive()) return [{ itemId: row.chipId, need: row.compoundNum }];
    if (treasure.star >= TOP_STAR) return [];
    const { shards, coins } = starCost(row, treasure.star);
    return [
      { itemId: row.chipId, need: shards },
      { itemId: D.ITEM_GOLD, need: coins },
    ];
  }
  private canPay(treasure: treasuredata): boolean {
    // An empty price means the last star. Since every() is true for an empty list, without the
    // length test a finished treasure would count as payable and light the red points.
    const costs = this.getCosts(treasure);
    return costs.length > 0 && costs.every(({ itemId, need }) => countOf(itemId) >= need);
  }
  isCanActive = (id: number): boolean => !this._treasureList.has(id) && this.canPay(this.getTreasureByTypeID(id));
  isCanUpgrade = (treasure: treasuredata): boolean => treasure.isActive() && this.canPay(treasure);
  /**
   * At most one side can hold: the first needs the treasure to be missing from the map, the second
   * needs it active.
   */
  canGrow = (id: number): boolean => this.isCanActive(id) || this.isCanUpgrade(this.getTreasureByTypeID(id));

  getTreasureRed = (): boolean => this.getTreasureIDs().some(this.canGrow);
  getTreasureCallRed = (): boolean => draws.isTreasureWaiting();
  /** part: 1 for the treasures, 2 for the draw; any other for both. */
  isRedPoint(part = 0): boolean {
    if (!systemmanager.instance.isOpenSys(SYS_VIEW_ENUM.TREASURE_LIST)) return false;
    return (part !== 2 && this.getTreasureRed()) || (part !== 1 && this.getTreasureCallRed());
  }

  /**
   * The result is shared by all heroes of one base id, hence Readonly: a change made by one caller
   * would reach the others.
   */
  getAttr(hero: petdata): Readonly<attrdata> {
    const kind = hero.getBaseID();
    if (!this.gains.has(kind)) {
      const own = [...this._treasureList.values()].flatMap(treasure => treasure.getEffects(kind));
      // The sets' share does not depend on the hero, so it is worked out for the first kind asked
      // about and reused for the rest.
      this.fromSuits ??= this.getSuits().flatMap(suit => suitEffects(suit, this.getActiveStarBySuitID(suit.ID)));
      this.gains.set(kind, attrOf([...own, ...this.fromSuits]));
    }
    return this.gains.get(kind)!;
  }
  /**
   * Both caches go together, since a new star can alter a treasure's own effects and its set's
   * tier. Shard counts do not enter the gains, so their updates skip this.
   */
  private forgetGains(): void {
    this.gains.clear();
    this.fromSuits = undefined;
  }
}
