import type { KeepsakeState } from '../../../content/protocol/SpecialEquip';
import type { ById } from '../../../content/records';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb, type costentry, rowsOf, setting } from '../../foundation/clientdb';
import type { petdata } from '../../heroes/petdata';
import { systemmanager } from '../../main/system/systemmanager';
import type { attrdata } from '../../rules/attributes';
import { attrOf, type ByType, type Effect, listed } from '../../rules/effects';
import { gradeEffects, keepsakeAttr, keepsakeSkill, paidFor, starEffects, UNTOUCHED } from '../../rules/keepsakes';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { costsIn } from '../../rules/weapons';
import { canPay } from '../../widgets/obtain/paying';

const STARS = [1, 2, 3, 4, 5];
/** Kinds of skills. */
export const [BASIC, BIG] = [1, 2];

/** The tables for one kind of hero. */
const tablesOf = (kind: number) => ({
  grade: (grade: number) => clientdb.instance.getBaseVoById_not_Clone('specialequiplevel', grade),
  quality: (quality: number) => clientdb.instance.getBaseVoById_not_Clone('specialequipquality', 100 * kind + quality),
  star: (star: number) => clientdb.instance.getBaseVoById_not_Clone('specialequipstar', 100 * kind + star),
});
const priceIn = (row: object | null | undefined): costentry[] | null =>
  row ? listed(costsIn(row)).map(({ type, value }) => ({ itemId: type, need: value })) : null;

/** A skill that a star puts in place of the hero's own. */
export interface SkillChange {
  skillType: number;
  id: number;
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
  /** Whether the hero's keepsake can be worked on. Without one there is no page to open. */
  isOpen = (hero: petdata): boolean =>
    systemmanager.instance.isOpenSys(S.SPECIAL_EQUIP) && hero.getQuality() >= setting('open_quality_specialequip') && this.isUnlocked(hero);
  getSpecialEquip = (hero: petdata): KeepsakeState => (this.isUnlocked(hero) && this.states[hero.getID()]) || UNTOUCHED;

  getCurQualityCfg = (hero: petdata, quality = this.getSpecialEquip(hero).quality) => tablesOf(hero.getBaseID()).quality(quality);
  getCurStarCfg = (hero: petdata, star = this.getSpecialEquip(hero).star) => tablesOf(hero.getBaseID()).star(star);

  // ---- what it gives ----

  getGradeEffectData = (hero: petdata, grade = this.getSpecialEquip(hero).grade, quality?: number): Effect[] =>
    gradeEffects(this.getCurQualityCfg(hero, quality), grade);
  getStarEffectData = (hero: petdata, star?: number): Effect[] => starEffects(this.getCurStarCfg(hero, star));
  getGradeAttr = (hero: petdata, grade?: number, quality?: number): attrdata => attrOf(this.getGradeEffectData(hero, grade, quality));
  getStarAttr = (hero: petdata, star?: number): attrdata => attrOf(this.getStarEffectData(hero, star));
  getAttr = (hero: petdata): attrdata => keepsakeAttr(tablesOf(hero.getBaseID()), this.getSpecialEquip(hero));

  /** The skills that the stars of a hero's keepsake bring, by rising star. */
  getActiveSkillCfg = (hero: petdata): SkillChange[] => this.getActiveSkillCfgByBaseID(hero.getBaseID(), this.getSpecialEquip(hero));
  getActiveSkillCfgByBaseID = (kind: number, { star: reached }: Pick<KeepsakeState, 'star'>): SkillChange[] =>
    STARS.flatMap(star => {
      const row = tablesOf(kind).star(star);
      const ids = [
        [BASIC, row?.skill1],
        [BIG, row?.skill2],
      ] as const;
      return ids.flatMap(([skillType, id]) => (id ? { skillType, id, star, desc: row!.skillDesc, isActive: star <= reached } : []));
    });
  getNextSkillChange = (hero: petdata): SkillChange | undefined => this.getActiveSkillCfg(hero).find(({ isActive }) => !isActive);

  getSkillIDByBaseID = (kind: number, skill: number, state: Pick<KeepsakeState, 'star'>): number => keepsakeSkill(tablesOf(kind), skill, state.star);
  getNorSkillID = (hero: petdata): number => this.getSkillIDByBaseID(hero.getBaseID(), BASIC, this.getSpecialEquip(hero));
  getBigSkillID = (hero: petdata): number => this.getSkillIDByBaseID(hero.getBaseID(), BIG, this.getSpecialEquip(hero));

  // ---- the next steps; a price is null where there is none ----

  private qualitiesOf = (hero: petdata) => rowsOf('specialequipquality').filter(({ petId }) => petId === hero.getBaseID());
  getMaxQuality = (hero: petdata): number => Math.max(0, ...this.qualitiesOf(hero).map(({ brokenMirror }) => brokenMirror));
  getMaxLevel = (hero: petdata): number => Math.max(0, ...this.qualitiesOf(hero).map(({ maxLv }) => maxLv));
  /** The row with the price of the next grade. */
  getGradeCostCfg = (hero: petdata) => tablesOf(hero.getBaseID()).grade(this.getSpecialEquip(hero).grade + 1);

  private isAtCap = (hero: petdata): boolean => this.getSpecialEquip(hero).grade >= (this.getCurQualityCfg(hero)?.maxLv ?? 0);
  /** Whether the keepsake is at its cap and has a breakthrough left. */
  isMaxLevelAndQuality = (hero: petdata): boolean => this.isAtCap(hero) && !!this.getCurQualityCfg(hero, this.getSpecialEquip(hero).quality + 1);

  getGradePrice = (hero: petdata) => priceIn(this.isAtCap(hero) ? null : this.getGradeCostCfg(hero));
  getQualityPrice = (hero: petdata) => priceIn(this.isMaxLevelAndQuality(hero) ? this.getCurQualityCfg(hero) : null);
  getStarPrice = (hero: petdata) => priceIn(this.getCurStarCfg(hero, this.getSpecialEquip(hero).star + 1));

  isCanGrade = (hero: petdata): boolean => canPay(this.getGradePrice(hero));
  isCanQuality = (hero: petdata): boolean => canPay(this.getQualityPrice(hero));
  isCanAwake = (hero: petdata): boolean => canPay(this.getStarPrice(hero));
  isRedPoint = (hero: petdata): boolean => this.isOpen(hero) && (this.isCanGrade(hero) || this.isCanQuality(hero) || this.isCanAwake(hero));

  getRebirthItemList = (hero: petdata): ByType => paidFor(tablesOf(hero.getBaseID()), this.getSpecialEquip(hero));
}
