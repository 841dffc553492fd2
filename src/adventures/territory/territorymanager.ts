import type { Building as territorybuild, Estate as territorydb } from '../../../content/protocol/Territory';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb, countOf, type RowOf } from '../../foundation/clientdb';
import { server } from '../../foundation/ports';
import { playerdata } from '../../main/player/playerdata';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import { COST_COUNT_TYPE } from '../../rules/constants';
import { BUILDING_STATE, buildingRowId, canBuild, secondsToHarvest } from '../../rules/homestead';

export type { territorybuild };

/** The Homestead: its buildings, the speed-ups, and what waits there. */
export class territorymanager extends basemanager {
  static get instance(): territorymanager {
    return single(territorymanager);
  }

  private _territoryDB: Partial<territorydb> = {};
  private _territoryDataCount = 0;
  private _territorySpeedFreeTimes = 0;
  private _territoryIsCanGet = 0;
  private _territoryIsCanUp = 0;

  setTerritoryDB(record: territorydb): void {
    this._territoryDB = record;
    this._territoryDataCount = Math.max(0, ...Object.values(clientdb.instance.getTerritory()).map(row => row.territoryNum));
  }

  updateTerritoryDB({ territory, ...counts }: Partial<territorydb>): void {
    Object.assign(this._territoryDB, counts, territory && { territory: { ...this.getTerritoryDB(), ...territory } });
    // the record is newer than the last summary, whose red point would stay for up to 20 seconds
    this._territorySpeedFreeTimes = Math.min(this._territorySpeedFreeTimes, this.getSpeedNum());
    this._territoryIsCanGet = 0;
    this._territoryIsCanUp = Number(this.isProduceTipRedpoint());
  }

  // ---- buildings ----

  getTerritoryDB = (): territorydb['territory'] | undefined => this._territoryDB.territory;
  getTerritoryDataCount = (): number => this._territoryDataCount;
  getNumbers = (): number[] => Array.from({ length: this._territoryDataCount }, (_, i) => i + 1);
  /** A building's record; undefined while the building is locked. */
  getBuilding = (id: number): territorybuild | undefined => this.getTerritoryDB()?.[id];
  getUnlocked = (): territorybuild[] => Object.values(this.getTerritoryDB() ?? {});

  /** The table row of a building's level; of level 1 while the building is locked. */
  getRow = (id: number): RowOf<'territory'> => clientdb.instance.getTerritory()[buildingRowId(id, this.getBuilding(id)?.level ?? 1)];
  /** The table row that unlocking or upgrading leads to; undefined at the last level. */
  getNextRow = (id: number): RowOf<'territory'> | undefined => clientdb.instance.getTerritory()[buildingRowId(id, (this.getBuilding(id)?.level ?? 0) + 1)];

  /** Whether a building that stands, or may be built now, yields this. */
  brings = (item: number): boolean =>
    this.getNumbers().some(id => this.getRow(id).rewardItem === item && this.getRow(id).lockLv <= playerdata.instance.getLevel());

  /** A building whose time is up becomes ready here, without waiting for the server to say so. */
  isReady(building: territorybuild): boolean {
    if (!secondsToHarvest(building, this.getRow(building.buildID).costTime, server.getNowServerTime())) building.state = BUILDING_STATE.READY;
    return building.state === BUILDING_STATE.READY;
  }
  canHarvest = (): boolean => this.getUnlocked().some(building => this.isReady(building));

  // ---- speed-ups ----

  getSpeedNum = (): number => this._territoryDB.speedNum ?? 0;
  getBuySpeed = (): number => this._territoryDB.buySpeed ?? 0;
  getCost = (): number => clientdb.instance.getCostCountByTypeAndTime(COST_COUNT_TYPE.TERRITORY_SPEED, this.getBuySpeed() + 1);

  // ---- red points ----

  setTerritorySpeedFreeTimes(count: number): void {
    this._territorySpeedFreeTimes = count;
  }
  setTerritoryIsCanGet(flag: number): void {
    this._territoryIsCanGet = flag;
  }
  setTerritoryIsCanUp(flag: number): void {
    this._territoryIsCanUp = flag;
  }

  canBuildNow = (id: number): boolean => canBuild(this.getNextRow(id), playerdata.instance.getLevel(), countOf);
  isProduceTipRedpoint = (): boolean => this.getNumbers().some(this.canBuildNow);

  isRedPoint(): boolean {
    if (this._territorySpeedFreeTimes > 0 || this._territoryIsCanGet === 1 || this._territoryIsCanUp === 1) return true;
    if (!this.getTerritoryDB()) askServer(this, () => Server.Territory.query());
    return this.canHarvest();
  }
}
