import type { KeepsakeState } from '../../../content/protocol/SpecialEquip';
import type { ById } from '../../../content/records';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb, type costentry, setting } from '../../foundation/clientdb';
import type { petdata } from '../../heroes/petdata';
import { systemmanager } from '../../main/system/systemmanager';
import type { attrdata } from '../../rules/attributes';
import { type ByType, type Effect, listed } from '../../rules/effects';
import { gradeEffects, keepsakeAttr, paidFor, starEffects, UNTOUCHED } from '../../rules/keepsakes';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { costsIn } from '../../rules/weapons';
import { canPay } from '../../widgets/obtain/paying';

const STARS = [1, 2, 3, 4, 5];
/** Kinds of skills. */
export const [BASIC, BIG] = [1, 2];

/** The tables for one kind of hero. */
const rowsOf = (kind: number) => ({
  grade: (grade: number) => clientdb.instance.getBaseVoById_not_Clone('specialequiplevel', grade),
  quality: (quality: number) => clientdb.instance.getBaseVoById_not_Clone('specialequipquality', 100 * kind + quality),
  star: (star: number) => clientdb.instance.getBaseVoById_not_Clone('specialequipstar', 100 * kind + star),
});
const priceIn = (row: object | null | undefined): costentry[] | null =>
  row ? listed(costsIn(row)).map(({ type, value }) => ({ itemId: type, need: value })) : null;

/** What a star changes in the hero's skills. */
export interface skillchange {
  star: number;
  desc: string;
  isActive: boolean;
}

/** The heroes' keepsakes: how far each has come, what it gives, and what its next steps cost. */
export class specialequipmanager extends basemanager {
  static get instance(): specialequipmanager {
    return single(specialequipmanager);
  }

  /** The keepsakes' states, by the hero's server id. */
  private states: ById<KeepsakeState | undefined> = {};

  setSpecialEquipDB(states: ById<KeepsakeState>): void {
    this.states = states;
  }
  updateSpecialEquipDB(states: ById<KeepsakeState>): void {
    Object.assign(this.states, states);
  }
  delSpecialEquipDB(heroID: number | string): void {
    this.states[heroID] = undefined;
  }

  /** Whether the hero's kind has a keepsake, and he has awakened far enough for it. */
  isUnlocked(hero: petdata): boolean {
    const { unlockSpecialEquipLv } = hero.getBase();
    return unlockSpecialEquipLv > 0 && hero.getAwake() >= unlockSpecialEquipLv;
  }
  isOpen = (hero: petdata): boolean =>
    systemmanager.instance.isOpenSys(S.SPECIAL_EQUIP) && hero.getQuality() >= setting('open_quality_specialequip') && this.isUnlocked(hero);
  getSpecialEquip = (hero: petdata): KeepsakeState => (this.isUnlocked(hero) && this.states[hero.getID()]) || UNTOUCHED;

  getCurQualityCfg = (hero: petdata, quality = this.getSpecialEquip(hero).quality) => rowsOf(hero.getBaseID()).quality(quality);
  getCurStarCfg = (hero: petdata, star = this.getSpecialEquip(hero).star) => rowsOf(hero.getBaseID()).star(star);

  // ---- what it gives ----

  getGradeEffectData = (hero: petdata, grade = this.getSpecialEquip(hero).grade, quality?: number): Effect[] =>
    gradeEffects(this.getCurQualityCfg(hero, quality), grade);
  getStarEffectData = (hero: petdata, star?: number): Effect[] => starEffects(this.getCurStarCfg(hero, star));
  getAttr = (hero: petdata): attrdata => keepsakeAttr(rowsOf(hero.getBaseID()), this.getSpecialEquip(hero));

  /** The skill changes of a hero's keepsake, one for each star that has one. */
  getActiveSkillCfg = (hero: petdata): skillchange[] =>
    STARS.flatMap(star => {
      const row = this.getCurStarCfg(hero, star);
      return row?.skill1 || row?.skill2 ? { star, desc: row.skillDesc, isActive: star <= this.getSpecialEquip(hero).star } : [];
    });
  getNextSkillChange = (hero: petdata): skillchange | undefined => this.getActiveSkillCfg(hero).find(({ isActive }) => !isActive);

  /** The skill that replaces a hero's own, from the highest star reached that names one; 0: he keeps his own. */
  getSkillIDByBaseID(kind: number, skill: number, { star }: Pick<KeepsakeState, 'star'>): number {
    const ids = STARS.slice(0, star).map(reached => rowsOf(kind).star(reached)?.[skill === BASIC ? 'skill1' : 'skill2']);
    return ids.findLast(Boolean) ?? 0;
  }
  getNorSkillID = (hero: petdata): number => this.getSkillIDByBaseID(hero.getBaseID(), BASIC, this.getSpecialEquip(hero));
  getBigSkillID = (hero: petdata): number => this.getSkillIDByBaseID(hero.getBaseID(), BIG, this.getSpecialEquip(hero));

  // ---- the next steps; a price is null where there is none ----

  private isAtCap = (hero: petdata): boolean => this.getSpecialEquip(hero).grade >= (this.getCurQualityCfg(hero)?.maxLv ?? 0);
  /** Whether the keepsake is at its cap and has a breakthrough left. */
  isMaxLevelAndQuality = (hero: petdata): boolean => this.isAtCap(hero) && !!this.getCurQualityCfg(hero, this.getSpecialEquip(hero).quality + 1);

  getGradePrice = (hero: petdata) => priceIn(this.isAtCap(hero) ? null : rowsOf(hero.getBaseID()).grade(this.getSpecialEquip(hero).grade + 1));
  getQualityPrice = (hero: petdata) => priceIn(this.isMaxLevelAndQuality(hero) ? this.getCurQualityCfg(hero) : null);
  getStarPrice = (hero: petdata) => priceIn(this.getCurStarCfg(hero, this.getSpecialEquip(hero).star + 1));

  isCanGrade = (hero: petdata): boolean => canPay(this.getGradePrice(hero));
  isCanQuality = (hero: petdata): boolean => canPay(this.getQualityPrice(hero));
  isCanAwake = (hero: petdata): boolean => canPay(this.getStarPrice(hero));
  isRedPoint = (hero: petdata): boolean => this.isOpen(hero) && (this.isCanGrade(hero) || this.isCanQuality(hero) || this.isCanAwake(hero));

  getRebirthItemList = (hero: petdata): ByType => paidFor(rowsOf(hero.getBaseID()), this.getSpecialEquip(hero));
}
