// A fighter's current attributes: his own, and what buffs add to them. Rates are in 1/10000.
import { attrdata } from '../../rules/attributes';
import type { soldiercfg } from './soldiercfg';

export class attrpart {
  /** The fighter's own attributes; nothing in the battle changes them. */
  readonly attr: Readonly<attrdata>;
  /** What buffs add. */
  private readonly add = new attrdata();
  private readonly base = new attrdata();
  private hp: number;

  constructor(cfg: soldiercfg) {
    this.attr = Object.assign(new attrdata(), cfg.attr);
    this.base._atk = this.getAtk();
    this.base._hp = this.getHp();
    this.base._def1 = this.getNorDef();
    this.base._def2 = this.getSpeDef();
    this.base._def = this.base._def1 + this.base._def2;
    this.base._subhurt = this.getSubHurtPer();
    this.base._addhurt = this.getAddHurtPer();
    this.hp = cfg.curHp === -1 ? this.getHp() : cfg.curHp;
  }

  /** The attributes at the start of the fight, for effects that go by growth. */
  getBaseAttr(): Readonly<attrdata> {
    return this.base;
  }
  getAddAttr(): attrdata {
    return this.add;
  }

  getCurHp() {
    return this.hp;
  }
  setCurHp(hp: number) {
    this.hp = hp;
  }

  /** Full hit points. */
  getHp() {
    return (this.attr._hp + this.add._hp) * (1 + this.add._hpper / 10000) + this.attr._addHp;
  }
  getAtk() {
    return (this.attr._atk + this.add._atk) * (1 + this.add._atkper / 10000) + this.attr._addAtk;
  }
  getNorDef() {
    return (this.attr._def1 + this.add._def1) * (1 + this.add._def1per / 10000) + this.attr._addDef;
  }
  getSpeDef() {
    return (this.attr._def2 + this.add._def2) * (1 + this.add._def2per / 10000) + this.attr._addDef;
  }
  getAtkSpeed() {
    return (this.attr._speed + this.add._speed) * (1 + this.add._speedper / 10000);
  }
  /** The chance to ignore defence: a fraction, unlike the other rates. */
  getIgnoreTargetDefRate() {
    return this.attr._ignoreTargetDefRate / 10000;
  }
  getInitAng() {
    return this.attr._ang;
  }
  getSpeedAng() {
    return this.attr._angAdd;
  }
  getExactPer() {
    return this.attr._exact + this.add._exact;
  }
  getDodgePer() {
    return this.attr._dodge + this.add._dodge;
  }
  getCritPer() {
    return this.attr._crit + this.add._crit;
  }
  getUnCritPer() {
    return this.attr._uncrit + this.add._uncrit;
  }
  getSubHurtPer() {
    return this.attr._subhurt + this.add._subhurt;
  }
  getAddHurtPer() {
    return this.attr._addhurt + this.add._addhurt;
  }
  /** More damage against a camp; there are three such attributes for four camps. */
  getRaceAddHurtPer(camp: number) {
    const field = ([undefined, '_addhurt1', '_addhurt2', '_addhurt3'] as const)[camp];
    return field ? this.attr[field] + this.add[field] : 0;
  }
  getAddFinalHurtPer() {
    return this.attr._addFinalHurt + this.add._addFinalHurt;
  }
  getSubFinalHurtPer() {
    return this.attr._subFinalHurt + this.add._subFinalHurt;
  }
  getCritHurt() {
    return this.attr._critHurt + this.add._critHurt;
  }
  getCritHurtSub() {
    return this.attr._critHurtSub + this.add._critHurtSub;
  }
  getSkillHurtForce() {
    return this.attr._skillHurtForce + this.add._skillHurtForce;
  }
  getSkillHurtForcePer() {
    return this.attr._skillHurtForcePer + this.add._skillHurtForcePer;
  }
  getSkillCureForce() {
    return this.attr._skillCureForce + this.add._skillCureForce;
  }
  getSkillCureForcePer() {
    return this.attr._skillCureForcePer + this.add._skillCureForcePer;
  }
  getPvpSubHurt() {
    return this.attr._pvpSubHurt + this.add._pvpSubHurt;
  }
  getPvpAddHurt() {
    return this.attr._pvpAddHurt + this.add._pvpAddHurt;
  }
}
