// The part of the roster that knows how far a hero may grow by hand: his level cap, his grade cap, his next bond.
import { clientdb, setting } from '../foundation/clientdb';
import { systems } from '../foundation/ports';
import { cell } from '../rules/effects';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { awakeNeeded, BONDS } from '../rules/training';
import { petcollection } from './petcollection';
import type { petdata } from './petdata';

const OUT_OF_REACH = 9999;

const gradeLocks = () => Object.values(clientdb.instance.getData('petstarlockgrade'));
function levelCap(quality: number, bigGrade: number): number | undefined {
  const row = Object.values(clientdb.instance.getData('petgradelocklv')).find(({ gradeLv }) => gradeLv === bigGrade);
  return row && cell(row, `lockLv${quality}`);
}

export class petlimits extends petcollection {
  getMaxLv = (hero: petdata): number => this.getMaxLvByGradeLv(hero.getQuality(), hero.getBigGrade());
  getMaxLvByGradeLv = (quality: number, gradeLv: number): number => levelCap(quality, gradeLv) ?? 1;

  /** What he needs to raise his grade. */
  getGradeNeedLv = (hero: petdata): number => levelCap(hero.getQuality(), hero.getBigGrade()) ?? OUT_OF_REACH;
  getGradeNeedAwake = (hero: petdata): number => awakeNeeded(gradeLocks(), hero.getQuality(), hero.getBigGrade());

  /** The highest big grade that his awakening allows, now and one level on. */
  getCurUnLockGradeLv = (hero: petdata): number => this.gradeCap(hero, hero.getAwake());
  getNextUnLockGradeLv = (hero: petdata): number => this.gradeCap(hero, hero.getAwake() + 1);
  private gradeCap = (hero: petdata, awake: number): number => cell(gradeLocks().find(row => row.starLv === awake) ?? {}, `lockGrade${hero.getQuality()}`);

  /** The awakening level that unlocks a bond. */
  getDestinyOpenLv = (number: (typeof BONDS)[number]): number => setting(`petStarLv_Destiny_open${number}`);
  isPetCanUnLockDestinyByPetData(hero: petdata): boolean {
    if (!systems.isOpenSys(SYS_VIEW_ENUM.PET_DESTINY) || hero.getAwake() < setting('lock_pet_destiny_lv')) return false;
    return BONDS.slice(hero.getAllGroup().length).some(number => hero.getAwake() >= this.getDestinyOpenLv(number));
  }
}
