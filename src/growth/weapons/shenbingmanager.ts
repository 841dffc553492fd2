/*
 * Keeps the player's weapons by server id and answers what screens ask about them: sorted lists,
 * usable materials, refunds and red points. Server records come in through setData or updateData,
 * which reuse the weapon objects already held. Lists and checks are worked out from the weapons at
 * each call, so they need no refresh after an update. The red points weigh a weapon's own limits
 * against the costs in the tables and the materials at hand.
 */
import type { Weapon } from '../../../content/protocol/ShenBing';
import type { ById } from '../../../content/records';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb, countOf } from '../../foundation/clientdb';
import type { petdata } from '../../heroes/petdata';
import { systemmanager } from '../../main/system/systemmanager';
import type { attrdata } from '../../rules/attributes';
import { attrOf, type ByType, listed } from '../../rules/effects';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { canPay } from '../../widgets/obtain/paying';
import { type StoneSlot, shenbingdata } from './shenbingdata';
import { stonemanager } from './stonemanager';

/** The player's fabled weapons, and what can be done with each. */
export class shenbingmanager extends basemanager {
  static get instance(): shenbingmanager {
    return single(shenbingmanager);
  }

  private readonly weapons = new Map<number, shenbingdata>();

  /** Updates the weapons in place, so that the objects that screens hold stay valid after a reconnection. */
  override setData(records: ById<Weapon>): void {
    // The records are the whole collection here, so a weapon that they lack is gone.
    this.deleteData([...this.weapons.keys()].filter(id => !records[id]));
    this.updateData(records);
  }
  /**
   * Takes a part of the collection: weapons that the records do not mention stay as they are.
   */
  override updateData(records: ById<Weapon>): void {
    for (const record of Object.values(records)) {
      const known = this.getObjBySvrId(record.weaponID);
      // An object's kind is fixed when it is made. So a record whose kind differs from that of the
      // known weapon goes to addObj, like a new id, and the new object takes the old one's place.
      if (known?.baseID === record.protoID) known.setData(record.weaponID, record);
      else this.addObj(record.protoID, record);
    }
  }
  /** A weapon of a kind that the tables lack is left out. */
  addObj(kind: number, record: Weapon): shenbingdata | undefined {
    const weapon = this.createObjByID(kind)?.setData(record.weaponID, record);
    if (weapon) this.weapons.set(record.weaponID, weapon);
    return weapon;
  }
  deleteData(ids: readonly number[]): void {
    for (const id of ids) this.weapons.delete(id);
  }

  /**
   * The weapon has no server id yet and is not among the player's. The table is checked first
   * because the constructor takes the row for granted.
   */
  createObjByID = (kind: number): shenbingdata | undefined =>
    clientdb.instance.getBaseVoById_not_Clone('shenbing', kind) ? new shenbingdata(kind) : undefined;
  getObjBySvrId = (id: number): shenbingdata | undefined => this.weapons.get(id);
  /**
   * An owner of 0 means nobody, so hero 0 must not be looked up: the first unworn weapon would
   * match.
   */
  getObjByPetId = (hero: number): shenbingdata | undefined => (hero ? this.all.find(({ owner }) => owner === hero) : undefined);
  getShenBingNum = (): number => this.weapons.size;
  /**
   * A hero without a weapon gets the attributes of an empty set.
   */
  getAttr = (hero: petdata): attrdata => attrOf(listed(this.getObjByPetId(hero.getID())?.getAttr() ?? {}));

  // ---- lists ----

  private get all(): shenbingdata[] {
    return [...this.weapons.values()];
  }

  /** The player's weapons: the worn ones first, then the better ones. type 0: all types. */
  getShenBingList = (type = 0): shenbingdata[] =>
    this.all
      .filter(weapon => !type || weapon.type === type)
      .sort(
        (a, b) =>
          Number(!a.owner) - Number(!b.owner) ||
          Number(b.isTrain) - Number(a.isTrain) ||
          b.starLevel - a.starLevel ||
          b.quenchLevel - a.quenchLevel ||
          b.level - a.level ||
          a.type - b.type ||
          a.baseID - b.baseID,
      );
  /**
   * Tempering takes spare weapons of the same type, whatever their kind.
   */
  getShenbingQuenchMaterialListByType = (type: number, except: number): shenbingdata[] => this.spare(except).filter(weapon => weapon.type === type);
  /**
   * A star takes only spare weapons of the very same kind.
   */
  getShenbingStarMaterialListByType = (kind: number, except: number): shenbingdata[] => this.spare(except).filter(({ baseID }) => baseID === kind);
  /**
   * The weapon that is to grow must be left out: while it has never been raised it may count as
   * spare itself, and would be offered as its own material.
   */
  private spare = (except: number): shenbingdata[] => this.all.filter(weapon => weapon.isSpare && weapon.getID() !== except);

  /**
   * Worn weapons are included. Higher types come first, and among equals the lower level.
   */
  getCanResetList = (): shenbingdata[] =>
    this.all
      .filter(({ isLock, isTrain }) => isTrain && !isLock)
      .sort((a, b) => b.type - a.type || b.baseID - a.baseID || b.starLevel - a.starLevel || b.quenchLevel - a.quenchLevel || a.level - b.level);
  /**
   * An id that is not held gives an empty refund.
   */
  getResetItemList = (id: number): ByType => this.getObjBySvrId(id)?.getRefund() ?? {};

  // ---- red points ----

  isHaveIdelShenbing = (): boolean => this.all.some(({ owner }) => !owner);
  isCanUpgrade = ({ level, maxLevel }: shenbingdata): boolean => level < maxLevel && canPay(clientdb.instance.getShenbingStrongCost(level));
  /**
   * Needs the level cap to be reached, where isCanUpgrade needs room below it, so at most one of
   * the two holds for a weapon.
   */
  isCanBreak = ({ baseID, level, maxLevel, breakLevel, maxBreakLevel }: shenbingdata): boolean =>
    level >= maxLevel && breakLevel < maxBreakLevel && canPay(clientdb.instance.getShenbingBreakCost(baseID, breakLevel));

  isCanQuench(weapon: shenbingdata): boolean {
    // Stones and spare weapons count alike: 3 stones and 2 weapons meet a need of 5. Without a
    // cost there is no next step and the answer is false.
    const [cost] = clientdb.instance.getShenbingQuenchCost(weapon.baseID, weapon.quenchLevel);
    return !!cost && countOf(cost.itemId) + this.getShenbingQuenchMaterialListByType(weapon.type, weapon.getID()).length >= cost.need;
  }
  /**
   * The cap is checked first, so no cost is looked up for a star that does not exist.
   */
  isCanStar = (weapon: shenbingdata): boolean =>
    weapon.starLevel < weapon.maxStarLevel &&
    this.getShenbingStarMaterialListByType(weapon.baseID, weapon.getID()).length >= clientdb.instance.getShenbingStarCostNum(weapon.baseID, weapon.starLevel);

  /**
   * The shown slots may end with a locked one, which hasBetterStone rules out.
   */
  isCanEquipStone = (weapon: shenbingdata): boolean => weapon.getShownSlots().some(slot => this.hasBetterStone(slot));
  /** Whether an open slot is empty and a stone fits, or a higher stone of the same type is free. */
  hasBetterStone({ unLock, needType, stoneId }: StoneSlot): boolean {
    const set = stonemanager.instance.createObjByID(stoneId)?.base;
    // The slot's types narrow the candidates first. With a level 3 stone set, a free level 4 of
    // its type counts, but a level 9 of another type does not, even if it fits.
    return unLock && stonemanager.instance.getStoneListByTypeArray(needType).some(({ base }) => !set || (base.type === set.type && base.level > set.level));
  }

  getIsRedPoint(tab: number, weapon: shenbingdata): boolean {
    // A system that is not open shows no point, whatever the weapon could do.
    if (!systemmanager.instance.isOpenSys(tab)) return false;
    if (tab === S.SHENBING_CONTENT_UPGRADE) return this.isCanUpgrade(weapon) || this.isCanBreak(weapon);
    if (tab === S.SHENBING_CONTENT_QUENCH) return this.isCanQuench(weapon);
    if (tab === S.SHENBING_CONTENT_STAR) return this.isCanStar(weapon);
    return tab === S.SHENBING_CONTENT_STONE && this.isCanEquipStone(weapon);
  }

  isRedPoint(hero: number): boolean {
    const worn = this.getObjByPetId(hero);
    // For a hero without a weapon, one that nobody wears is enough, even a locked one.
    if (!worn) return this.isHaveIdelShenbing();
    return [S.SHENBING_CONTENT_UPGRADE, S.SHENBING_CONTENT_QUENCH, S.SHENBING_CONTENT_STAR, S.SHENBING_CONTENT_STONE].some(tab =>
      this.getIsRedPoint(tab, worn),
    );
  }
}
