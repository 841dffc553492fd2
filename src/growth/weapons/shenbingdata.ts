import type { Weapon } from '../../../content/protocol/ShenBing';
import { clientdb, type RowOf } from '../../foundation/clientdb';
import type { ByType } from '../../rules/effects';
import { effectsIn, hasGrown, levelAttr, levelCap, refundOf, type Track, WEAPON_QUALITY, type WeaponRows, weaponAttr } from '../../rules/weapons';

const TABLES = { breakLv: 'shenbingrefinelevel', quenchLv: 'shenbingquenching', starLv: 'shenbingstarlevel' } as const;
const rows: WeaponRows = {
  kind: id => clientdb.instance.getBaseVoById_not_Clone('shenbing', id),
  level: level => clientdb.instance.getBaseVoById_not_Clone('shenbinglevel', level),
  step: (track, kind, level) => clientdb.instance.getBaseVoById_not_Clone(TABLES[track], kind, level),
  stone: id => clientdb.instance.getBaseVoById_not_Clone('shenbingzhushi', id),
};

/** A weapon's place for a stone. stoneId 0: it is empty. */
export interface stoneslot {
  shenbing: shenbingdata;
  posIndex: number;
  needType: readonly number[];
  needQuenchLv: number;
  stoneId: number;
  /** Icon of the empty place. */
  addResName: string;
  unLock: boolean;
}

/** One fabled weapon; it stays the same object while it grows. Without a server id it only shows its kind. */
export class shenbingdata {
  private readonly row: RowOf<'shenbing'>;
  private record: Weapon;

  constructor(
    readonly baseID: number,
    starLv = 0,
  ) {
    this.row = clientdb.instance.getBaseVoById_not_Clone('shenbing', baseID)!;
    this.record = { weaponID: 0, protoID: baseID, level: 0, starLv, owner: 0, islock: 0, stone: {} };
  }

  setData(record: Weapon): this {
    this.record = { ...record, stone: record.stone ?? {} };
    return this;
  }

  // ---- what it is ----

  getID = (): number => this.record.weaponID;
  /** The weapon's table row, with the quality of its tempering and the pictures of its stars. */
  getBase() {
    const { icon = '', painting = '' } = this.getStarRow() ?? {};
    return { ...this.row, quality: this.getQuality(), code: icon, painting };
  }
  getStarRow = (star = this.starLevel) => clientdb.instance.getBaseVoById_not_Clone('shenbingstarlevel', this.baseID, star);
  getQuality = (): number => WEAPON_QUALITY + this.quenchLevel;
  get name(): string {
    return this.row.name;
  }
  get type(): number {
    return this.row.type;
  }
  /** Server id of the hero who wears the weapon; 0: nobody. */
  get owner(): number {
    return this.record.owner ?? 0;
  }
  get isLock(): boolean {
    return this.record.islock === 1;
  }

  // ---- how far it has grown ----

  get level(): number {
    return this.record.level ?? 0;
  }
  get breakLevel(): number {
    return this.record.breakLv ?? 0;
  }
  get quenchLevel(): number {
    return this.record.quenchLv ?? 0;
  }
  get starLevel(): number {
    return this.record.starLv ?? 0;
  }
  getLevel = (): number => this.level;
  getStarLevel = (): number => this.starLevel;
  get isTrain(): boolean {
    return hasGrown(this.record);
  }
  /** Whether the weapon may be used up as material: not worn, not locked and never raised. */
  get isSpare(): boolean {
    return !this.owner && !this.isLock && !this.isTrain;
  }

  /** The level cap until the next breakthrough. */
  get maxLevel(): number {
    return levelCap(rows, this.record);
  }
  get maxBreakLevel(): number {
    return clientdb.instance.getShenbingMaxBreakLevelByID(this.baseID);
  }
  get maxQuenchLevel(): number {
    return clientdb.instance.getShenbingMaxQuenchLevelByID(this.baseID);
  }
  get maxStarLevel(): number {
    return clientdb.instance.getShenbingMaxStarLevelByID(this.baseID);
  }
  getRefund = (): ByType => refundOf(rows, this.record);

  // ---- what it gives ----

  getAttr = (): ByType => weaponAttr(rows, this.record);
  get baseAttr(): ByType {
    return effectsIn(this.row);
  }
  getStrongAttrByLv = (level: number): ByType => levelAttr(this.row, level);
  getBreakAttrByLv = (level: number): ByType => this.attrAt('breakLv', level);
  getQuenchAttrByLv = (level: number): ByType => this.attrAt('quenchLv', level);
  getStarAttrByLv = (level: number): ByType => this.attrAt('starLv', level);
  private attrAt = (track: Track, level: number): ByType => effectsIn(rows.step(track, this.baseID, level));

  get starBuffList(): string[] {
    return [this.getStarRow()?.unlockSkillId ?? ''];
  }

  /** The weapon's stone slots: the open ones, and the first locked one. */
  get stoneList(): stoneslot[] {
    const slots = Object.values(clientdb.instance.getData('shenbingzhushiunlock')?.[this.type] ?? {}).map(({ posIndex, needType, needQuenchLv = 0, icon }) => ({
      shenbing: this,
      posIndex,
      needType,
      needQuenchLv,
      stoneId: this.record.stone[posIndex] ?? 0,
      addResName: icon,
      unLock: needQuenchLv <= this.quenchLevel,
    }));
    return slots.slice(0, slots.findIndex(({ unLock }) => !unLock) + 1 || undefined);
  }
}
