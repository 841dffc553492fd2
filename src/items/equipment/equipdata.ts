// One piece of gear: its row, how far it has grown, and what it gives.
import type { EquipRecord } from '../../../content/protocol/Equip';
import type { iconrecord } from '../../foundation/basedata';
import { clientdb, type RowOf } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { type Effects, enhancedValue, type GearTables, pieceEffects, refinedEffects, soulEffects, starEffects, type Worn } from '../../rules/gear';

/** The tables of gear in the form that src/rules/gear.ts takes. */
export function gearTables(): GearTables {
  // Each call builds new arrays from the tables, and a missing table becomes an empty array. The
  // masters stand in the order of kinds 1, 2 and 3, the numbers that MASTERY in equipmanager uses.
  const db = clientdb.instance;
  return {
    equip: Object.values(db.getEquipConfig() ?? {}),
    stars: Object.values(db.getEquipStarlv() ?? {}),
    souls: Object.values(db.getData('equipforgesoul') ?? {}),
    masters: [
      Object.values(db.getEquipMasterConfig(1) ?? {}),
      Object.values(db.getEquipMasterConfig(2) ?? {}),
      Object.values(db.getEquipMasterConfig(3) ?? {}),
    ],
  };
}

export class equipdata implements iconrecord {
  /**
   * Type, quality and basic price are read from this row, so they change with it when refining
   * makes the piece another one.
   */
  private _base: RowOf<'equip'>;
  /** The piece's id on the server. */
  private _id = 0;
  private _enhance = 0;
  /**
   * Kept apart from _advance: worn() and getAdvanceValue() use _advance, and this number takes no
   * part in them.
   */
  private _refine = 0;
  /** Refining steps within the piece's quality. */
  private _advance = 0;
  private _exp = 0;
  /** Place of the team that wears it, 1 to 6; 0: none. */
  private _owner = 0;
  private _star = 0;
  private _soulLevel = 0;
  private feeds: Partial<EquipRecord['feeds']> = { gold: 0 };

  constructor(configID: number) {
    // The row must exist, because the getters read it without a check. equipmanager.addEquip looks
    // it up before it creates a piece.
    this._base = clientdb.instance.getBaseVoById('equip', configID)!;
  }

  /** Takes the server's record; refining may have made it another piece. */
  setData(serverID: number | string, record: Partial<EquipRecord>): void {
    // Ids that were keys of a record arrive as strings, while the searches in equipmanager compare
    // numbers.
    this._id = Number(serverID);
    // The record replaces the old state and is not merged into it: a field that it lacks goes back
    // to 0.
    this._enhance = record.enhance || 0;
    this._refine = record.refine || 0;
    this._advance = record.advance || 0;
    this._exp = record.exp || 0;
    this._owner = record.owner || 0;
    this._star = record.star || 0;
    this._soulLevel = record.soulLevel || 0;
    this.feeds = record.feeds ?? { gold: 0 };
    // An id without a row leaves the old row in place, so the piece can still be shown.
    if (record.id) this._base = clientdb.instance.getBaseVoById('equip', record.id) ?? this._base;
  }

  // ---- what it is ----

  getID = (): number => this._id;
  setID(id: number): void {
    this._id = id;
  }
  getBase = (): RowOf<'equip'> => this._base;
  getOwner = (): number => this._owner;
  getQuality = (): number => this._base.quality;
  getType = (): number => this._base.type;
  /**
   * A piece whose row says 500 and whose feeds hold 200 gold has a price of 700.
   */
  getPrice = (): number => this._base.sellGold + (this.feeds.gold || 0);
  setFeeds(feeds: Partial<EquipRecord['feeds']>): void {
    this.feeds = feeds;
  }

  // ---- how far it has grown ----

  getEnhance = (): number => this._enhance;
  getLevel = (): number => this._enhance;
  setEnhance(level: number): void {
    this._enhance = level;
  }
  getAdvance = (): number => this._advance;
  /**
   * prices.refine takes 0 here to mean that there is no next step.
   */
  getMaxAdvanceLevel = (): number => this._base.qualityNum;
  getStarLevel = (): number => this._star;
  getMaxStarLevel = (): number => D.EQUIP_STAR_MAX;
  isMaxStarLevel = (): boolean => this._star >= D.EQUIP_STAR_MAX;
  getSoullevel = (): number => this._soulLevel;
  setSoulLevel(level: number): void {
    this._soulLevel = level;
  }
  getExp = (): number => this._exp;
  setExp(exp: number): void {
    this._exp = exp;
  }
  getRefine = (): number => this._refine;
  setRefine(refine: number): void {
    this._refine = refine;
  }

  // ---- what it gives; without a level, or with 0, at its own ----

  getEffectValue = (level?: number): number => enhancedValue(this._base, level || this._enhance);
  getAdvanceValue = (steps?: number): Effects => refinedEffects(gearTables().equip, this._base, steps || this._advance);
  getStarValue = (stars?: number): Effects => starEffects(gearTables().stars, this._base.type, stars || this._star);
  getSoulValue = (): Effects => soulEffects(gearTables().souls, this._base.type, this._soulLevel);
  /**
   * Another level or number of steps can be tried here without changing the piece; stars and soul
   * stay at their own.
   */
  getAllValue = (level?: number, steps?: number): Effects => pieceEffects(gearTables(), this.worn(level, steps));

  worn = (level?: number, steps?: number): Worn => ({
    row: this._base,
    enhance: level || this._enhance,
    advance: steps || this._advance,
    star: this._star,
    soulLevel: this._soulLevel,
  });
}
