import type { TowerRecord } from '../../../../content/protocol/Tower';
import type { ById, LineUp } from '../../../../content/records';
import { basemanager, single } from '../../../foundation/basemanager';
import { clientdb, type RowOf, rowsOf, setting } from '../../../foundation/clientdb';
import { player, server } from '../../../foundation/ports';
import { formationmanager, heroOf } from '../../../heroes/formationmanager';
import { LAMP_TOWER, TOWER_TYPES, towerFormation, weekdayOf } from '../../../rules/challenges';
import { pays } from '../../../rules/eventgoods';
import { blankEntry, slotsOf } from '../../../rules/lineups';

export type TowerFloorRow = RowOf<'towerchallenge'>;
const UNTOUCHED: TowerRecord = { floor: 0, challenges: 0, sweeps: 0, buySweeps: 0, reward: [] };
const typesOf = (type?: number): readonly number[] => (type ? [type] : TOWER_TYPES);

/** How far the player has climbed each tower, and with whom. */
export class towermanager extends basemanager {
  static get instance(): towermanager {
    return single(towermanager);
  }

  private _towerDB: ById<TowerRecord> = {};
  private _formationDB: ById<LineUp> = {};
  private readonly _towerConfigData: ById<ById<TowerFloorRow>> = {};

  // ---- what the server tells ----

  setTowerDB(records: ById<TowerRecord>): void {
    this._towerDB = records;
  }
  updateTowerDB(records: ById<TowerRecord>): void {
    Object.assign(this._towerDB, records);
  }
  /** Replaces the line-ups of all towers; a missing one counts as empty. */
  setFormationDB(lineups: ById<LineUp>): void {
    this._formationDB = lineups;
  }

  // ---- floors ----

  getTowerDB = (type: number): TowerRecord => this._towerDB[type] ?? UNTOUCHED;
  getTypeRow = (type: number): RowOf<'towertype'> => clientdb.instance.getBaseVoById_not_Clone('towertype', type)!;
  /** A tower's rows by floor. */
  getTowerConfigData(type: number): ById<TowerFloorRow> {
    const floors = () => rowsOf('towerchallenge').filter(({ towerType }) => towerType === type);
    return (this._towerConfigData[type] ??= Object.fromEntries(floors().map(row => [row.floor, row])));
  }
  getFloor = (type: number, floor: number): TowerFloorRow | undefined => this.getTowerConfigData(type)[floor];
  /** The row of the floor to fight next; undefined at the top. */
  getNextFloor = (type: number): TowerFloorRow | undefined => this.getFloor(type, this.getTowerDB(type).floor + 1);
  /** The next floor, or at the top the last one, if several teams wait there. */
  getTeamsFloor(type: number): TowerFloorRow | undefined {
    const row = this.getNextFloor(type) ?? this.getFloor(type, this.getTowerDB(type).floor);
    return row && row.monstercount > 1 ? row : undefined;
  }

  hasCampTowers = (): boolean => player.getLevel() >= setting('open_lv_racetower');
  isUnlocked = (type: number): boolean => type === LAMP_TOWER || this.hasCampTowers();
  isOpenToday = (type: number): boolean => this.getTypeRow(type).openTime.includes(weekdayOf(server.getNowServerTime()));
  getFightsLeft = (type: number): number => Math.max(0, this.getTypeRow(type).towerChallengeTimes - this.getTowerDB(type).challenges);

  /** The floors whose gift isn't taken yet, reached or not, the lowest first. */
  getMilestones(type: number): TowerFloorRow[] {
    const { reward } = this.getTowerDB(type);
    return Object.values(this.getTowerConfigData(type)).filter(row => row.specialReward1 && !reward.includes(row.floor));
  }

  /** Whether the next floor, a sweep or a milestone of any open tower pays this. */
  brings = (item: number): boolean =>
    TOWER_TYPES.filter(this.isUnlocked).some(
      type =>
        pays(item, this.getNextFloor(type), 'reward', 'num') ||
        pays(item, this.getFloor(type, this.getTowerDB(type).floor), 'cleanReward', 'cleanNum') ||
        this.getMilestones(type).some(row => pays(item, row, 'specialReward', 'specialNum')),
    );

  /** Whether a tower can be swept; without a type, whether any can. */
  isCanSweeps(type?: number): boolean {
    return typesOf(type)
      .map(this.getTowerDB)
      .some(({ sweeps, floor }) => sweeps > 0 && floor > 0);
  }
  /** Whether a milestone's gift waits in a tower; without a type, in any. */
  isCanGetReward(type?: number): boolean {
    return typesOf(type).some(one => this.getMilestones(one).some(({ floor }) => floor <= this.getTowerDB(one).floor));
  }
  /** Whether a tower has a red point; one that is closed today has none. */
  hasWaiting = (type: number): boolean => this.isOpenToday(type) && (this.isCanSweeps(type) || this.isCanGetReward(type));
  isRedPoint = (): boolean => TOWER_TYPES.some(this.hasWaiting);

  // ---- line-ups ----

  /** An editable copy of a tower's line-up, with all six slots. The slot of a hero who has left is empty. */
  getFormationDB(type: number): LineUp {
    const entries = slotsOf(1).map(slot => {
      const entry = { ...blankEntry(slot), ...this._formationDB[type]?.[slot] };
      return [slot, heroOf(entry) ? entry : { ...entry, petID: 0 }];
    });
    return Object.fromEntries(entries);
  }
  /** Who would fight next in a camp's tower: its own six, or its saved line-up of several teams. */
  getClimbers = (type: number): LineUp =>
    this.getTeamsFloor(type) ? (formationmanager.instance.getFormationByType(towerFormation(type)) ?? {}) : this.getFormationDB(type);
  getPlacedHeroes = (): number[] => Object.values(this._formationDB).flatMap(lineup => Object.values(lineup).map(({ petID }) => petID));
  calculatePowerByFormation = (type: number): number => formationmanager.instance.calculatePowerByFormation(this.getClimbers(type));
}
