import type { Weapon } from '../../../content/protocol/ShenBing';
import { clientdb, type RowOf } from '../../foundation/clientdb';
import { type ByType, type Effect, listed, sumOf } from '../../rules/effects';
import { effectsIn, hasGrown, levelAttr, levelCap, refundOf, type Track, WEAPON_QUALITY, type WeaponRows, weaponAttr } from '../../rules/weapons';

const TABLES = { breakLv: 'shenbingrefinelevel', quenchLv: 'shenbingquenching', starLv: 'shenbingstarlevel' } as const;
const rows: WeaponRows = {
  kind: id => clientdb.instance.getBaseVoById_not_Clone('shenbing', id),
  level: level => clientdb.instance.getBaseVoById_not_Clone('shenbinglevel', level),
  step: (track, kind, level) => clientdb.instance.getBaseVoById_not_Clone(TABLES[track], kind, level),
  stone: id => clientdb.instance.getBaseVoById_not_Clone('shenbingzhushi', id),
};

/** A weapon's place for a stone. stoneId 0: it is empty. */
export interface StoneSlot {
  shenbing: shenbingdata;
  posIndex: number;
  needType: readonly number[];
  needQuenchLv: number;
  stoneId: number;
  /** Icon of the empty place. */
  addResName: string;
  unLock: boolean;
}

const UNTOUCHED = { level: 0, breakLv: 0, quenchLv: 0, starLv: 0, owner: 0, islock: 0, stone: {} };

/** One fabled weapon; it stays the same object while it grows. Without a server id it only shows its kind. */
export class shenbingdata {
  private readonly row: RowOf<'shenbing'>;
  private record: Required<Weapon>;

  constructor(readonly baseID: number) {
    this.row = clientdb.instance.getBaseVoById_not_Clone('shenbing', baseID)!;
    this.record = { ...UNTOUCHED, weaponID: 0, protoID: baseID };
  }

  /** What the record leaves out is 0. */
  setData(svrID: number, record: Partial<Weapon>): this {
    this.record = { ...UNTOUCHED, ...record, weaponID: Number(svrID), protoID: this.baseID };
    return this;
  }

  // ---- what it is ----

  /** Server id; 0 for a weapon that only shows its kind. */
  get svrID(): number {
    return this.record.weaponID;
  }
  getID(): number {
    return this.svrID;
  }
  /** The weapon's table row, with the quality of its tempering and the pictures of its stars. */
  get base() {
    const { icon = '', painting = '' } = this.getStarRow() ?? {};
    return { ...this.row, quality: this.getQuality(), code: icon, painting };
  }
  getBase() {
    return this.base;
  }
  getStarRow(star = this.starLevel) {
    return clientdb.instance.getBaseVoById_not_Clone('shenbingstarlevel', this.baseID, star);
  }
  getQuality(): number {
    return WEAPON_QUALITY + this.quenchLevel;
  }
  get name(): string {
    return this.row.name;
  }
  get type(): number {
    return this.row.type;
  }
  getType(): number {
    return this.type;
  }
  /** Server id of the hero who wears the weapon; 0: nobody. */
  get owner(): number {
    return this.record.owner;
  }
  getOwner(): number {
    return this.owner;
  }
  get isLock(): boolean {
    return this.record.islock === 1;
  }

  // ---- how far it has grown ----

  get level(): number {
    return this.record.level;
  }
  get breakLevel(): number {
    return this.record.breakLv;
  }
  get quenchLevel(): number {
    return this.record.quenchLv;
  }
  get starLevel(): number {
    return this.record.starLv;
  }
  /** For a weapon that only shows its kind, such as a rival's. */
  set starLevel(star: number) {
    this.record = { ...this.record, starLv: star };
  }
  getLevel(): number {
    return this.level;
  }
  getEnhance(): number {
    return this.level;
  }
  getStarLevel(): number {
    return this.starLevel;
  }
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
  getRefund(): ByType {
    return refundOf(rows, this.record);
  }

  // ---- what it gives ----

  getAttr(): ByType {
    return weaponAttr(rows, this.record);
  }
  get baseAttr(): ByType {
    return effectsIn(this.row);
  }
  /** By type, what the weapon gives at first, and what a hundred levels add. */
  get baseAttrCfg(): Record<number, Effect & { grow: number }> {
    const grow = levelAttr(this.row, 100);
    return Object.fromEntries(listed(this.baseAttr).map(effect => [effect.type, { ...effect, grow: grow[effect.type] }]));
  }
  getStrongAttrByLv(level: number): ByType {
    return levelAttr(this.row, level);
  }
  getBreakAttrByLv(level: number): ByType {
    return this.attrAt('breakLv', level);
  }
  getQuenchAttrByLv(level: number): ByType {
    return this.attrAt('quenchLv', level);
  }
  getStarAttrByLv(level: number): ByType {
    return this.attrAt('starLv', level);
  }
  private attrAt(track: Track, level: number): ByType {
    return effectsIn(rows.step(track, this.baseID, level));
  }

  // each way of growing: what it gives now, and after the next step
  get strongAttr(): ByType {
    return this.getStrongAttrByLv(this.level);
  }
  get nextStrongAttr(): ByType {
    return this.getStrongAttrByLv(this.level + 1);
  }
  get breakAttr(): ByType {
    return this.getBreakAttrByLv(this.breakLevel);
  }
  get nextBreakAttr(): ByType {
    return this.getBreakAttrByLv(this.breakLevel + 1);
  }
  get quenchAttr(): ByType {
    return this.getQuenchAttrByLv(this.quenchLevel);
  }
  get nextQuenchAttr(): ByType {
    return this.getQuenchAttrByLv(this.quenchLevel + 1);
  }
  get starAttr(): ByType {
    return this.getStarAttrByLv(this.starLevel);
  }
  get nextStarAttr(): ByType {
    return this.getStarAttrByLv(this.starLevel + 1);
  }
  get stoneAttr(): ByType {
    return sumOf(...Object.values(this.record.stone).map(id => effectsIn(rows.stone(id))));
  }

  get starBuffList(): string[] {
    return [this.getStarRow()?.unlockSkillId ?? ''];
  }

  /** The weapon's places for stones, by position. */
  get stoneList(): Record<number, StoneSlot> {
    const slots = Object.values(clientdb.instance.getData('shenbingzhushiunlock')?.[this.type] ?? {}).map(({ posIndex, needType, needQuenchLv = 0, icon }) => ({
      shenbing: this,
      posIndex,
      needType,
      needQuenchLv,
      stoneId: this.record.stone[posIndex] ?? 0,
      addResName: icon,
      unLock: needQuenchLv <= this.quenchLevel,
    }));
    return Object.fromEntries(slots.map(slot => [slot.posIndex, slot]));
  }
  /** The places that screens show: the open ones, and the first locked one. */
  getShownSlots(): StoneSlot[] {
    const slots = Object.values(this.stoneList);
    return slots.slice(0, slots.findIndex(({ unLock }) => !unLock) + 1 || undefined);
  }
}
