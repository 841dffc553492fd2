// The part of the roster that knows how far a hero may grow by hand: his level cap, his grade cap, his next bond.
import { clientdb, countOf, rowsOf, setting } from '../foundation/clientdb';
import { systems } from '../foundation/ports';
import { constants } from '../rules/constants';
import { cell } from '../rules/effects';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { awakeNeeded, BONDS, gradePrice } from '../rules/training';
import { petcollection } from './petcollection';
import type { petdata } from './petdata';

const OUT_OF_REACH = 9999;

/** A hero's quality; that of his kind for a record without server data. */
const qualityOf = (hero: petdata): number => hero.getBase().baseQuality;
const gradeLocks = () => rowsOf('petstarlockgrade');
function levelCap(quality: number, bigGrade: number): number | undefined {
  const row = rowsOf('petgradelocklv').find(({ gradeLv }) => gradeLv === bigGrade);
  return row && cell(row, `lockLv${quality}`);
}

export class petlimits extends petcollection {
  /** The largest value in a column of a table. */
  getMaxLevel = (table: object, column: string): number => Math.max(0, ...Object.values(table).map(row => cell(row, column)));
  getMaxLv = (hero: petdata): number => this.getMaxLvByGradeLv(qualityOf(hero), hero.getBigGrade());
  getMaxLvByGradeLv = (quality: number, gradeLv: number): number => levelCap(quality, gradeLv) ?? 1;

  /** The level that a hero needs to raise his grade. */
  getGradeNeedLv = (hero: petdata): number => levelCap(qualityOf(hero), hero.getBigGrade()) ?? OUT_OF_REACH;
  getGradeNeedAwake = (hero: petdata): number => awakeNeeded(gradeLocks(), qualityOf(hero), hero.getBigGrade());

  /** The highest big grade that his awakening allows, now and one level on. */
  getCurUnLockGradeLv = (hero: petdata): number => this.gradeCap(hero, hero.getAwake());
  getNextUnLockGradeLv = (hero: petdata): number => this.gradeCap(hero, hero.getAwake() + 1);
  private gradeCap = (hero: petdata, awake: number): number => cell(gradeLocks().find(row => row.starLv === awake) ?? {}, `lockGrade${qualityOf(hero)}`);

  /** The awakening level that unlocks a bond. */
  getDestinyOpenLv = (number: (typeof BONDS)[number]): number => setting(`petStarLv_Destiny_open${number}`);
  isPetCanUnLockDestinyByPetData(hero: petdata): boolean {
    if (!systems.isOpenSys(SYS_VIEW_ENUM.PET_DESTINY) || hero.getAwake() < setting('lock_pet_destiny_lv')) return false;
    return BONDS.slice(hero.getAllGroup().length).some(number => hero.getAwake() >= this.getDestinyOpenLv(number));
  }

  /** Whether the hero may take the next step of his grade, and the player can pay it. */
  isPetCanAdvancedByPetData(hero: petdata): boolean {
    const db = clientdb.instance;
    const step = db.getGradeNeed(hero.getBigGrade(), hero.getGrade() + 1);
    if (!step || !systems.isOpenSys(SYS_VIEW_ENUM.PET_ADVANCE) || hero.getBigGrade() >= (db.getPetMaxStarlv(hero.getBaseID()) ?? 0)) return false;
    const isPaid = gradePrice(step, qualityOf(hero)).every(({ itemId, need }) => countOf(itemId) >= need);
    return isPaid && hero.getLevel() >= this.getGradeNeedLv(hero) && hero.getAwake() >= this.getGradeNeedAwake(hero);
  }
  /** Whether the hero may rise by a level, and the player can pay it. */
  isPetCanGradeByPetData(hero: petdata): boolean {
    const db = clientdb.instance;
    const [level, quality] = [hero.getLevel(), qualityOf(hero)];
    const cap = Math.min(this.getMaxLv(hero) + this.getPetPanoramaAddLevel(), this.getMaxLevel(db.getData('petlevel'), 'level'));
    if (!systems.isOpenSys(SYS_VIEW_ENUM.PET_UPGRADE) || level >= cap) return false;
    return countOf(constants.ITEM_GOLD) >= db.getNeedGold(level, quality) && countOf(constants.ITEM_PETEXP) >= db.getNeedExp(level, quality);
  }
  isPetCanAwakeByPetData = (hero: petdata): boolean => hero.isAwakeNeedOK();

  // Whether anybody in the team can take a step now: unlock a bond, raise his grade, gain a level, awaken.
  isPetCanDestiny = (): boolean => this.getTeamPetList().some(hero => this.isPetCanUnLockDestinyByPetData(hero));
  isPetCanAdvanced = (): boolean => this.getTeamPetList().some(hero => this.isPetCanAdvancedByPetData(hero));
  isPetCanUpgrade = (): boolean => this.getTeamPetList().some(hero => this.isPetCanGradeByPetData(hero));
  isPetCanAwake = (): boolean => this.getTeamPetList().some(this.isPetCanAwakeByPetData);
}
