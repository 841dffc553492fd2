// The strength of heroes (strength.ts) as the rest of the game asks for it: whole or in parts, and in a saved line-up. Tells the player when his team's has changed.
import { countCamps } from '../battle/halo';
import { basemanager, single } from '../foundation/basemanager';
import { rowsOf, text } from '../foundation/clientdb';
import { UI_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { AttrIDEnum, addAttr, attrdata, attrField, setTypeAttr } from '../rules/attributes';
import { attrOf } from '../rules/effects';
import { sumBy } from '../rules/maths';
import { fightPoint, readAttributes, type ServerAttributes, settle, sum } from '../rules/power';
import { awakeGains, gradeGains } from '../rules/training';
import type { petdata } from './petdata';
import { petmanager } from './petmanager';
import { powersOf } from './ports';
import { ALL, attrOfHalo, born, ownThings, strengthOf, WITHOUT_THINGS } from './strength';

export interface AttrOptions {
  /** Includes the halo that the team's camps give, as in battle. */
  isHalo?: boolean;
}
/** Places of the team whose things a hero of a saved line-up uses. */
export interface LentSlots {
  equip_slot?: number;
  holy_slot?: number;
  gangqi_slot?: number;
}

/** The attributes that the pop-up of changes lists, with their names. */
const SHOWN = [
  ['_hp', 'heroHp'],
  ['_atk', 'heroAttack'],
  ['_def1', 'heroOuterDefence'],
  ['_def2', 'heroInnerDefence'],
  ['_speed', 'heroSpeed'],
] as const;

export class petcalculatemanager extends basemanager {
  static get instance(): petcalculatemanager {
    return single(petcalculatemanager);
  }

  /** The team's totals when they were last shown; _power is its power. */
  private _recordAttr = new attrdata();

  // ---- attributes ----

  initAttr = (): attrdata => new attrdata();
  setTypeAttr = setTypeAttr;
  addAttr = addAttr;
  changeAttrBySvrAttr = (set?: ServerAttributes | null): attrdata => readAttributes(set);
  getValueByType(attr: Readonly<attrdata>, type: number): number | undefined {
    const field = attrField(type);
    return field && attr[field];
  }
  getTypeByAttrName = (name: string): number | undefined => Object.values(AttrIDEnum).find(type => attrField(type) === name);

  // ---- sums of one hero ----

  /** A hero's attributes from all sources. */
  getAttr(hero: petdata, { isHalo = false }: AttrOptions = {}): attrdata {
    return strengthOf(hero, ALL, isHalo ? petmanager.instance.getHaloByTeam() : undefined);
  }
  /** A hero's attributes without the worn things. */
  getAttrByBase = (hero: petdata): attrdata => strengthOf(hero, WITHOUT_THINGS);
  /** A hero's attributes from his base and his own growth only. */
  getPetOtherAttr(hero: petdata): attrdata {
    return settle(sum(born(hero), ...powersOf(['own'], hero, ownThings(hero))), false);
  }
  getPetBaseAttr = born;
  getBaseAttr = (hero: petdata): attrdata => hero.getBaseAttr();

  /** A hero's attributes in a saved line-up, with things lent from the team's places and the halo of his companions there. */
  getAttrByFormation(hero: petdata, slots: LentSlots, members: readonly petdata[] | undefined, { isHalo = false }: AttrOptions = {}): attrdata | undefined {
    if (!members) return undefined;
    const { equip_slot = 0, holy_slot = 0, gangqi_slot = 0 } = slots;
    const lent = { gear: equip_slot, chiOwner: petmanager.instance.getTeamPetByPos(holy_slot)?.getID() ?? 0, core: gangqi_slot };
    const halo = isHalo ? this.getHaloAttr(members) : undefined;
    return settle(sum(born(hero), ...powersOf(ALL, hero, lent), petmanager.instance.getPetPanoramaAttr(0), halo));
  }

  /** What the halo of the team, or of these heroes, gives each of them. */
  getHaloAttr(members?: readonly petdata[]): attrdata {
    return attrOfHalo(petmanager.instance.getHaloByTeam(members && countCamps(members.map(hero => hero.getBaseID()))));
  }

  // ---- gains of growing by hand; no sum adds them, since grades and awakening are in the base attributes and bonds add no power ----

  getGradeAttr(hero: petdata): attrdata {
    const steps = rowsOf('petgrade').filter(step => step.gradeType === hero.getBigGrade() && step.gradeTime <= hero.getGrade());
    return attrOf(steps.flatMap(step => gradeGains(step, hero.getBase().baseQuality)));
  }
  getAwakeAttr(hero: petdata): attrdata {
    const levels = rowsOf('petstarlv').filter(level => level.petId === hero.getBaseID() && level.awake <= hero.getAwake());
    return attrOf(levels.flatMap(awakeGains));
  }
  getDestinyAttr(hero: petdata): attrdata {
    const bonds = hero.getAllGroup().filter(({ isActive }) => isActive);
    return attrOf(bonds.flatMap(({ eftType, eftValue }) => eftType.map((type, i) => ({ type, value: eftValue[i] }))));
  }

  // ---- power ----

  getFightPointByAttr = (attr: Readonly<attrdata>): number => fightPoint(attr);
  getFightPoint = (hero: petdata, options?: AttrOptions): number => fightPoint(this.getAttr(hero, options));

  /** What a hero's power loses when this successor takes over his things: whoever has awakened less may not be fit for a Keepsake or a Maxim. */
  getLoss(hero: petdata, successor: petdata): number {
    if (successor.getAwake() >= hero.getAwake()) return 0;
    return this.getFightPoint(hero) - this.getFightPoint(hero.copyWith({ awake: successor.getAwake() }));
  }

  // ---- what has changed ----

  /** Tells the player how his team's power has changed since the last time. isSilent: only remembers it. */
  checkAttrTip(isSilent: boolean | number = false): void {
    const team = petmanager.instance.getTeamPetList().map(hero => hero.getSumAttr());
    const now = sum(...team);
    now._power = sumBy(team, attr => fightPoint(attr));
    const before = this._recordAttr;
    if (isSilent) {
      this._recordAttr = now;
    } else if (now._power !== before._power) {
      this.showChange(before, now, before._power, now._power);
      emit(UI_EVT.PLAYER_UPDATE_MSG);
      this._recordAttr = now;
    }
  }

  /** Shows how the base attributes change when one hero takes another's place. */
  checkBaseAttrChangeTip(before: petdata, after: petdata): void {
    const [old, attr] = [born(before), born(after)];
    this.showChange(old, attr, fightPoint(old), fightPoint(attr));
  }

  private showChange(old: attrdata, attr: attrdata, oldValue: number, value: number): void {
    const changes = SHOWN.map(([field, title]) => ({ title: text(title), value: attr[field] - old[field] })).filter(change => change.value !== 0);
    const title = { title: text('heroPower'), oldValue, value, addValue: value - oldValue };
    tipsmanager.instance.showAttrChangeTip(title, changes);
  }
}
