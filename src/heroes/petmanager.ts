// The player's heroes, and what screens ask about them: who may join the team, who is free, what the team is worth.
import { countCamps, haloOf } from '../battle/halo';
import { single } from '../foundation/basemanager';
import { clientdb, text } from '../foundation/clientdb';
import { player } from '../foundation/ports';
import { scenemanager } from '../foundation/scenemanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { uihelper } from '../foundation/uihelper';
import { constants } from '../rules/constants';
import type { Halo } from '../rules/halo';
import { sumBy } from '../rules/maths';
import { fightPoint } from '../rules/power';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { LEAVES_BELOW } from '../rules/training';
import type { AttrOptions } from './petcalculatemanager';
import type { petdata } from './petdata';
import { petlimits } from './petlimits';
import { inLineups, isWaiting } from './ports';
import { ALL, strengthOf, WITHOUT_THINGS } from './strength';

/** A sort key of a hero. */
type Key = (hero: petdata) => number;
const by =
  (...keys: Key[]) =>
  (a: petdata, b: petdata): number => {
    for (const key of keys) if (key(a) !== key(b)) return key(a) - key(b);
    return 0;
  };
const less =
  (key: Key): Key =>
  hero =>
    -key(hero);
const awake: Key = hero => hero.getAwake();
const grade: Key = hero => hero.getGrade();
const level: Key = hero => hero.getLevel();
const quality: Key = hero => hero.getBase().quality;
const camp: Key = hero => hero.getBase().camp;
const dummy: Key = hero => hero.getBase().expItem;
const kind: Key = hero => hero.getBaseID();

const isCommon = (hero: petdata): boolean => quality(hero) >= 3 && quality(hero) < LEAVES_BELOW;

export class petmanager extends petlimits {
  static get instance(): petmanager {
    return single(petmanager);
  }

  private _fightPoint?: number;
  private _petchooseRecord = 1;
  private _petChooseHandBookRecord = 0;
  private _showPetSelectTip = false;
  private _guniusHeroListReprotData?: number;

  // ---- lists to choose from ----

  /** The usual order of heroes: the most grown first. */
  comp = by(less(awake), less(grade), less(level), less(quality), less(camp), less(kind));

  /** The heroes who may join the team: those whose kind isn't in it yet. For the place of `hero`, others of his kind may, too, unless isAnybody. */
  getUnTeamPetList(hero?: petdata | null, isAnybody = false): petdata[] {
    return this.getFreePetList(hero && !isAnybody ? hero.getBaseID() : 0)
      .sort(this.comp)
      .sort(by(less(one => one.getSvrPower())));
  }
  /** Who may join the team for somebody of this kind, in no order. */
  private getFreePetList(replaced: number): petdata[] {
    return this.getPetList().filter(one => one.getTeamPos() === 0 && this.isHaveTypeIDPetInTeam(one.getBaseID()) === (one.getBaseID() === replaced));
  }
  getUnFormationPetList(camps?: readonly number[]): petdata[] {
    return this.getSellHeroList()
      .filter(hero => !camps || camps.includes(camp(hero)))
      .sort(this.comp);
  }
  /** Everybody outside the team. */
  getSellHeroList = (): petdata[] => this.getPetList().filter(hero => hero.getTeamPos() === 0);
  /** The heroes of these camps whose kind isn't in the line-up. */
  getTowerUnFormationPetList(camps: readonly number[], lineUp: Readonly<Record<number, { petID: number } | null>>): petdata[] {
    const placed = Object.values(lineUp).map(entry => this.getPetBySvrID(entry?.petID ?? 0)?.getBaseID());
    return this.getPetList()
      .filter(hero => camps.includes(camp(hero)) && !placed.includes(kind(hero)))
      .sort(this.comp);
  }
  /** Training dummies first, then who has most to gain from them. */
  getUpGradeList = (): petdata[] => [...this.getPetList()].sort(by(less(dummy), less(quality), level, less(kind)));
  /** Everybody but training dummies, the team first. */
  getNotExpItem = (): petdata[] => [...this.getTeamPetList(), ...this.getUnFormationPetList()].filter(hero => hero.getBase().expItem !== 1);
  sortArtifactExplorePetList = (list: petdata[]): petdata[] => list.sort(by(less(quality), less(awake), grade, level, kind));

  /** The heroes who are neither in the team nor in any line-up. sort 1: the least grown first; all 1: those of line-ups, too. */
  getUnFormationAndUnAllyPetList(sort = 0, all = 0): petdata[] {
    const busy = all === 1 ? new Set<number>() : inLineups();
    const free = this.getSellHeroList().filter(hero => !busy.has(hero.getID()));
    return sort === 1 ? free.sort(by(awake, grade, level, kind)) : free;
  }
  getQualityForPet = (qualities: readonly number[]): petdata[] => this.getUnFormationAndUnAllyPetList().filter(hero => qualities.includes(quality(hero)));
  /** Whether he is one of the heroes that every player starts with; they can't be dismissed. */
  isNewbie = (hero: petdata): boolean => (clientdb.instance.getCtrlCfgBtName('newbie_pet_id')?.value ?? '').split(';').includes(String(kind(hero)));
  /** The heroes who may be dismissed. */
  getDecomposeAvaliablePetList(): petdata[] {
    const mayLeave = (hero: petdata) =>
      !clientdb.instance.isExpPet(hero.getBaseID()) && quality(hero) < LEAVES_BELOW && !this.isNewbie(hero) && hero.getLevel() <= 1;
    return this.sortDecomposePetList(this.getUnFormationAndUnAllyPetList().filter(mayLeave));
  }
  sortDecomposePetList = (list: petdata[]): petdata[] => list.sort(by(quality, grade, level, kind));
  /** The common, ungrown heroes who can be dismissed automatically, and the number of ungrown ones below quality 3. */
  getAutoDecomposeAvaliablePetList(): [heroes: petdata[], lesser: number] {
    const untouched = this.getUnFormationAndUnAllyPetList().filter(hero => hero.isCanAutoRecycle());
    return [this.sortDecomposePetList(untouched.filter(isCommon)), untouched.filter(hero => quality(hero) < 3).length];
  }
  /** The heroes for whom a rebirth would refund something. */
  getRebornAvaliablePetList(): petdata[] {
    const hasGrown = (hero: petdata) => hero.getLevel() > 1 || hero.getGrade() > 0 || (hero.getAwake() > 0 && !hasKeepsake(hero));
    return this.getUnFormationAndUnAllyPetList()
      .filter(hasGrown)
      .sort(by(quality, less(grade), less(level), kind));
  }
  getRebornSpecialEquipPetList = (): petdata[] =>
    this.getPetList()
      .filter(hasKeepsake)
      .sort(by(less(quality), less(kind), grade, level));

  // ---- who can be spared ----

  /** How many other heroes of this hero's kind are outside the team. */
  getNumOfID(id: number): number {
    const his = this.getPetBySvrID(id)?.getBaseID();
    return this.getSellHeroList().filter(hero => kind(hero) === his && hero.getID() !== id).length;
  }
  isEnoughRecycle = (): boolean => this.getSellHeroList().filter(hero => quality(hero) > 3).length >= 3;
  isDecomposeRedPointAvaliable = (): boolean => this.getUnFormationAndUnAllyPetList().filter(isCommon).length >= 5;
  /** Whether a hero outside the team is below this quality. */
  isUnposPetHighQuality = (wanted: number): boolean => this.getSellHeroList().some(hero => !dummy(hero) && quality(hero) < wanted);

  // ---- the team ----

  /** Whether some hero could take a free place in the team, or this one. */
  isPetCanIntoTeam(place?: number): boolean {
    if (place && place <= constants.PET_ARRAY_NUM && this.getTeamPetByPos(place)) return false;
    if (!this.getUnTeamPetList().length) return false;
    const open = uihelper.instance.getMaxTeamPosCount();
    const size = this.getTeamPetList().length;
    return size < open && size < this.getPetList().filter(hero => !hero.getBase().expItem).length && (place ?? open) <= open;
  }
  /** The place in battle that somebody new takes. */
  getFreeBattlePos(): number {
    const taken = this.getTeamPetList().map(hero => hero.getBattlePos());
    return constants.G_DEFUALT_BATTLE_POS_TAB.find(place => !taken.includes(place)) ?? 0;
  }
  isRedPoint = (): boolean => this.isPetCanIntoTeam() || this.getTeamPetList().some(hero => this.isRedPointByPet(hero));
  isRedPointByPet = (hero: petdata): boolean => isWaiting(hero);

  /** The halo for these numbers of heroes by camp; without any, the team's. */
  getHaloByTeam(counts?: Readonly<Record<number, number>>): Halo {
    return haloOf(counts && Object.keys(counts).length ? counts : countCamps(this.getTeamPetList().map(kind)));
  }

  /** The team's power; without refresh, as it was last computed. */
  getTeamFightPoint(refresh?: unknown, { isHalo }: AttrOptions = {}): number {
    if (refresh || this._fightPoint === undefined) {
      const halo = isHalo ? this.getHaloByTeam() : undefined;
      this._fightPoint = sumBy(this.getTeamPetList(), hero => fightPoint(strengthOf(hero, ALL, halo)));
    }
    return this._fightPoint;
  }
  /** Whether a free hero is at least twice as strong as this one without his worn things. */
  getMoreStrongPet(hero?: petdata | null): boolean {
    if (!hero) return false;
    const free = this.getFreePetList(hero.getBaseID());
    const best = free.length && free.reduce((best, one) => (one.getSvrPower() > best.getSvrPower() ? one : best));
    return !!best && fightPoint(strengthOf(best)) >= 2 * fightPoint(strengthOf(hero, WITHOUT_THINGS));
  }

  // ---- room in the house ----

  /** The most heroes that the player may have; undefined: no limit. */
  getPetsMaxNum(): number | undefined {
    const level = Math.min(player.getLevel(), clientdb.instance.getMaxRoleLevel());
    return clientdb.instance.getBaseVoById_not_Clone('playerlv', level)?.petCountLimit || undefined;
  }
  /** Whether there is no room for this many more heroes; if so, tells the player and offers to dismiss some. */
  isPetBagFull(coming = 1): boolean {
    const room = this.getPetsMaxNum();
    if (room === undefined || this.getPetsNum() + coming <= room) return false;
    const answer = (button: number) => {
      if (button === 2) scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ALTAR_PET_REMOVE);
    };
    tipsmanager.instance.showConfirm(answer, '', text('noRoomForHeroes'), text('later'), text('goDismissHeroes'));
    return true;
  }

  // ---- what screens remember ----

  /** Place selected on the team screen. */
  getPetChooseRecord = (): number => this._petchooseRecord || 1;
  setPetChooseRecord(place: number): void {
    this._petchooseRecord = place;
  }
  /** Tab of the hero list. */
  getPetChooseHandBookRecord = (): number => this._petChooseHandBookRecord;
  setPetChooseHandBookRecord(tab: number): void {
    this._petChooseHandBookRecord = tab;
  }
  /** Whether the team screen opens the chooser again when it comes back. */
  getPetSelRecord = (): boolean => this._showPetSelectTip;
  setPetSelRecord(isOpen: boolean): void {
    this._showPetSelectTip = isOpen;
  }
  /** How far the hero list was scrolled. */
  getGuniusHeroListReprotData = (): number | undefined => this._guniusHeroListReprotData;
  saveGuniusHeroListReprotData(offset?: number): void {
    this._guniusHeroListReprotData = offset;
  }
}

export function hasKeepsake(hero: petdata): boolean {
  const { grade, quality, star } = hero.getSpecialEquip();
  return grade > 0 || quality > 0 || star > 0;
}
