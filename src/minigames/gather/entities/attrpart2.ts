import { FULL } from '../gatherdefine';
import { type AttrSet, attrKey, attrSet } from './attributes';
import { basepart } from './basepart';

const RESTORE_EVERY_MS = 5000;

/** An entity's life and attributes: its own values, and what buffs add to them. */
export class attrpart2 extends basepart {
  /** The current life. 0 is dead, as every entity is until it has its values. */
  curHp = 0;
  private _baseAttr = attrSet();
  private _addAttr = attrSet();
  /** The own values as they were given. */
  private _reportBaseAttr = attrSet();
  private _restoreTime = RESTORE_EVERY_MS;

  /** Sets the entity's own values, and fills its life. */
  setBaseAttr(attrs: Partial<AttrSet>): void {
    this._baseAttr = attrSet(attrs);
    this._reportBaseAttr = { ...this._baseAttr };
    this.curHp = this.hp;
  }

  get baseAttr(): AttrSet {
    return this._baseAttr;
  }

  /** Drops what buffs have added, and what was changed in the own values since they were given. */
  resetAttr(): void {
    this._addAttr = attrSet();
    this._baseAttr = { ...this._reportBaseAttr };
  }

  /** Adds a buff's amount to an attribute; a negative one takes it back. */
  addAttr(id: number, value: number): void {
    this._addAttr[attrKey(id)] += value;
  }

  getAddAttr(): AttrSet {
    return this._addAttr;
  }

  /** Changes the current life, within 0 and the maximum. */
  changeHp(by: number): void {
    this.curHp = Math.max(0, Math.min(this.curHp + by, this.hp));
  }

  override onTimer(dt: number): void {
    if (this._restoreTime <= 0) return;
    this._restoreTime -= dt * 1000;
    if (this._restoreTime > 0) return;
    if (this.restore > 0) this.bindEntity.addHp(this.restore, this.bindEntity);
    this._restoreTime += RESTORE_EVERY_MS;
  }

  // ---- values that buffs also raise by a share ----

  /** The maximum life. */
  get hp(): number {
    return this.raised('ATTR_1', 'ATTR_101');
  }
  get atk(): number {
    return this.raised('ATTR_2', 'ATTR_201');
  }
  get def(): number {
    return this.raised('ATTR_3', 'ATTR_301');
  }
  /** Life that comes back every five seconds. */
  get restore(): number {
    return this.raised('ATTR_1008', 'ATTR_1009');
  }
  /** Walking speed in units a second. */
  get moveSpeed(): number {
    return this.raised('ATTR_1030', 'ATTR_1031');
  }
  /** Added to a hit of the hero's own kind of weapon: sabre, staff, fan, sword, hammer. */
  get daoHurt(): number {
    return this.raised('ATTR_1012', 'ATTR_1017');
  }
  get zhangHurt(): number {
    return this.raised('ATTR_1013', 'ATTR_1018');
  }
  get shanHurt(): number {
    return this.raised('ATTR_1014', 'ATTR_1019');
  }
  get jianHurt(): number {
    return this.raised('ATTR_1015', 'ATTR_1020');
  }
  get chuiHurt(): number {
    return this.raised('ATTR_1016', 'ATTR_1021');
  }

  // ---- plain sums ----

  /** A hit lands with the chance of 100 % + hit − dodge. */
  get dodge(): number {
    return this.sum('ATTR_1001');
  }
  get hit(): number {
    return this.sum('ATTR_1002');
  }
  /** A hit is critical with the chance of cirt − uncirt. */
  get cirt(): number {
    return this.sum('ATTR_1003');
  }
  get uncirt(): number {
    return this.sum('ATTR_1004');
  }
  /** A critical hit deals 140 % + cirtHurt − cirtResist. */
  get cirtHurt(): number {
    return this.sum('ATTR_1005');
  }
  get cirtResist(): number {
    return this.sum('ATTR_1006');
  }
  /** Chance that a hero fells a minion outright. */
  get execute(): number {
    return this.sum('ATTR_1007');
  }
  /** Share of a hit that now and then heals the attacker. */
  get vampirism(): number {
    return this.sum('ATTR_1010');
  }
  /** Lengthens the stuns that the entity deals. */
  get controlAdd(): number {
    return this.sum('ATTR_1011');
  }
  /** More damage dealt and less taken: from all, then by the rank of the monster. */
  get hurtAdd(): number {
    return this.sum('ATTR_1022');
  }
  get hurtReduction(): number {
    return this.sum('ATTR_1023');
  }
  get littleHurtAdd(): number {
    return this.sum('ATTR_1024');
  }
  get littleHurtReduction(): number {
    return this.sum('ATTR_1025');
  }
  get eliteHurtAdd(): number {
    return this.sum('ATTR_1026');
  }
  get eliteHurtReduction(): number {
    return this.sum('ATTR_1027');
  }
  get bossHurtAdd(): number {
    return this.sum('ATTR_1028');
  }
  get bossHurtReduction(): number {
    return this.sum('ATTR_1029');
  }
  get expAdd(): number {
    return this.sum('ATTR_1032');
  }
  get pickingRegion(): number {
    return this.sum('ATTR_1033');
  }
  /** Shortens the time between the launchers' firings. */
  get coolReduce(): number {
    return this.sum('ATTR_1034');
  }
  get skillHurt(): number {
    return this.sum('ATTR_1035');
  }
  /** Lengthens the knock-backs that the entity deals. */
  get repel(): number {
    return this.sum('ATTR_1036');
  }
  /** Lengthens the life of the entity's bullets. */
  get skillTime(): number {
    return this.sum('ATTR_1037');
  }
  get hurtRegion(): number {
    return this.sum('ATTR_1038');
  }
  get bulletSpeed(): number {
    return this.sum('ATTR_1039');
  }
  /** Adds bullets to a volley. */
  get fireCount(): number {
    return this.sum('ATTR_1040');
  }
  get buletScale(): number {
    return this.sum('ATTR_1041');
  }
  get reboundCount(): number {
    return this.sum('ATTR_1042');
  }
  get pierceCount(): number {
    return this.sum('ATTR_1043');
  }
  /** Further shortens the time between firings, for weapons only. */
  get atkSpeed(): number {
    return this.sum('ATTR_1044');
  }
  get startLevel(): number {
    return this.sum('ATTR_2001');
  }
  /** What the fire gauge starts with. */
  get anger(): number {
    return this.sum('ATTR_2003');
  }

  private sum(key: keyof AttrSet): number {
    return this._baseAttr[key] + this._addAttr[key];
  }

  private raised(key: keyof AttrSet, share: keyof AttrSet): number {
    return this.sum(key) * (1 + this._addAttr[share] / FULL);
  }
}
