// One fighter in the battle's core: his hit points, energy and casts. Rounds are battlecore's job, his buffs buffpart's.
import { G_BATTLE_ATK_MODE_TAB, G_BATTLE_HUER_SOURCE } from '../../rules/battle';
import { BLOW, OPPORTUNITY } from '../../rules/battleeffects';
import { constants } from '../../rules/constants';
import { clamp } from '../../rules/maths';
import { attrpart } from './attrpart';
import type { battlecore } from './battlecore';
import { buffpart } from './buffpart';
import type { CacuData, SkillTargetData } from './cacudamage';
import type { CastMoment } from './moments';
import type { skilldata } from './skilldata';
import { skillpart } from './skillpart';
import type { soldiercfg } from './soldiercfg';
import { type BuffRef, type PetRow, tables } from './tables';

const { BEFORE_TAKEN, AFTER_TAKEN } = OPPORTUNITY.hurtsource;

export class basesoldier {
  readonly baseData: PetRow;
  readonly side: number;
  readonly attr: attrpart;
  readonly buff: buffpart;
  readonly skill: skillpart;
  /** Physical or magic damage, by the hero's kind. */
  readonly damageType: number;

  private curBattlePos: number;
  private energy = 0;
  private isFallen = false;
  private hasHadTurn = false;
  private startBuffs: readonly BuffRef[];

  constructor(
    readonly battle: battlecore,
    readonly soldierCfg: soldiercfg,
  ) {
    this.baseData = tables.pet(soldierCfg.petID) ?? NOBODY;
    this.side = soldierCfg.side;
    this.curBattlePos = soldierCfg.battlePos;
    this.startBuffs = soldierCfg.buffList ?? [];
    this.damageType = this.baseData.deviation === 1 || this.baseData.deviation === 3 ? G_BATTLE_HUER_SOURCE.PHYSICS : G_BATTLE_HUER_SOURCE.MAGIC;
    this.attr = new attrpart(soldierCfg);
    this.buff = new buffpart(this);
    this.skill = new skillpart(this);
    this.addEnergy(Math.max(0, this.attr.getInitAng()));
  }

  get enemySide() {
    return -this.side;
  }
  getTeamPos() {
    return this.soldierCfg.teamPos;
  }
  /** Place by which targets are found and turns are ordered; never changes. */
  getBattlePos() {
    return this.soldierCfg.battlePos;
  }
  /** Place where he stands now. */
  getCurBattlePos() {
    return this.curBattlePos;
  }
  setCurBattlePos(pos: number) {
    this.curBattlePos = pos;
    this.battle.moments?.push({ is: 'move', soldier: this, pos });
  }

  get isDead() {
    return this.isFallen || this.attr.getCurHp() <= 0;
  }
  getCurHp() {
    return this.attr.getCurHp();
  }
  getTotalHp() {
    return this.attr.getHp();
  }
  /** Hands over the buffs with which the fighter enters; only the first call gets them. */
  takeStartBuffs(): readonly BuffRef[] {
    const buffs = this.startBuffs;
    this.startBuffs = [];
    return buffs;
  }

  /** Acts only through skills gained by the count of the others' attacks: no turns, no energy. */
  get isCounting() {
    return this.soldierCfg.atkMode === G_BATTLE_ATK_MODE_TAB.ATKCOUNT;
  }
  get isTurnComplete() {
    return this.hasHadTurn || this.isCounting;
  }
  set isTurnComplete(done: boolean) {
    this.hasHadTurn = done;
  }

  // ---- energy ----

  getEnergy() {
    return this.energy;
  }
  isEnergyFull() {
    return this.energy !== 0 && this.energy >= this.baseData.energyMax;
  }
  addEnergy(amount: number, isReset = false) {
    if (this.isCounting || this.buff.isStopAng()) return;
    this.energy = isReset ? 0 : clamp(this.energy + amount, 0, this.baseData.energyMax);
    this.battle.moments?.push({ is: 'energy', soldier: this, energy: this.energy });
  }

  // ---- casting ----

  /** Casts the normal attack; its energy comes when the blow begins, before it lands. */
  activeNorSkill() {
    this.activeSkill(this.skill.getNorSkill(), 'normal', () => {
      if (!this.isEnergyFull()) this.addEnergy(1 + this.attr.getSpeedAng());
      this.battle.countAttack(this);
    });
  }
  activeBigSkill() {
    this.battle.countAttack(this); // while the banner shows
    this.activeSkill(this.skill.getBigSkill(), 'big', () => this.addEnergy(-this.baseData.energyMax));
  }
  /** Casts a skill; begun runs when the targets are chosen and the blow begins. */
  activeSkill(skill: skilldata, way: 'normal' | 'big' | 'extra', begun?: () => void) {
    const { moments } = this.battle;
    const cast: CastMoment = { is: 'cast', soldier: this, skill, way, targets: [] };
    moments?.push(cast);
    const { skillTargetDataList, targetDefer, deferPosList } = this.battle.getSkillTargetDataList(this, skill);
    this.buff.activePassive(OPPORTUNITY.passive.TARGETS_CHOSEN, deferPosList);
    this.isTurnComplete = true;
    begun?.();
    if (!targetDefer) return;
    cast.main = targetDefer;
    if (moments) cast.targets = skillTargetDataList.map(data => data.defer);
    skillTargetDataList.forEach((data, index) => {
      moments?.push({ is: 'land', index });
      data.defer.onDamage(data);
    });
    moments?.push({ is: 'landed' });
    if (!this.isDead) this.buff.activePassive(OPPORTUNITY.passive.BLOW_OVER, deferPosList);
  }

  // ---- hit points ----

  /** Takes a hit of a skill; answers the amount dealt. */
  onDamage(data: SkillTargetData): number {
    if (this.isDead) return 0;
    const { atker, cacuData } = data;
    data.dmgType = atker.damageType;
    let amount = Math.floor(this.buff.checkBuffEffect(data));
    if (amount > 0 && this.buff.isIronWall(atker)) amount = 0;
    cacuData.dmg = amount;
    const before = this.getCurHp();
    const isDodged = cacuData.specialTyp === constants.T_DODGE;
    if (this.isDead || isDodged || amount === 0) {
      if (isDodged) this.battle.moments?.push({ is: 'dodge', soldier: this });
      else this.checkTrigBuff(data, before);
      return 0;
    }
    const dealt = this.changeHp(amount, data);
    this.checkTrigBuff(data, before);
    this.buff.tell('onHurtSource', effect => effect.kind.onHurtSource!(effect, AFTER_TAKEN, data.dmgType, data.dmgCount));
    return dealt;
  }

  /** Healing (above 0) or damage (below 0) by a buff. A heal caused by another heal is quiet (isQuiet), or the two would trigger each other for ever. */
  addHp(amount: number, source: basesoldier, isQuiet = false) {
    let dmg = -Math.floor(amount);
    if (this.isDead || (dmg > 0 && this.buff.isIronWall(source))) return;
    if (!dmg) return;
    const data: SkillTargetData = { cacuData: plain(dmg), atker: source, defer: this, dmgType: G_BATTLE_HUER_SOURCE.BUFF, dmgCount: 1 };
    this.buff.tell('onHurtSource', effect => effect.kind.onHurtSource!(effect, BEFORE_TAKEN, data.dmgType, 1));
    dmg = this.buff.checkBuffEffect(data);
    if (this.isDead) return; // an effect of the buffs has killed him already
    const dealt = this.changeHp(dmg, data, isQuiet);
    this.buff.tell('onHurtTotal', effect => effect.kind.onHurtTotal!(effect, dealt));
    this.buff.tell('onHurtSource', effect => effect.kind.onHurtSource!(effect, AFTER_TAKEN, data.dmgType, 1));
  }

  /** Brings an amount that has passed all buffs to the hit points. */
  private changeHp(amount: number, data: SkillTargetData, isQuiet = false): number {
    if (amount < 0 && !isQuiet) this.battle.tellCure(this, amount);
    if (this.isDead) return 0; // some heals hurt
    const before = this.getCurHp();
    const left = clamp(Math.floor(before - amount), 0, this.getTotalHp());
    const dealt = left > 0 ? amount : Math.floor(before);
    if (left <= 0) this.fall();
    this.attr.setCurHp(left);
    this.battle.moments?.push({
      is: 'hp',
      soldier: this,
      atker: data.atker,
      dg: dealt,
      change: left - before,
      curHp: left,
      hp: this.getTotalHp(),
      shields: this.buff.getShields(),
      skill: data.skill,
      specialTyp: data.cacuData.specialTyp,
      isDead: left <= 0,
    });
    return dealt;
  }

  private fall() {
    this.isFallen = true;
    this.battle.fallen.push(this);
  }
  /** Makes the fighter fall, having lost a duel on points. */
  lose() {
    if (!this.isDead) this.fall();
  }

  /** What a landed hit brings besides its damage: its buffs, then what waits for blows, moment by moment, so that a later one sees what an earlier one gave. */
  private checkTrigBuff(data: SkillTargetData, before: number) {
    const { atker, cacuData } = data;
    for (const { time, ref } of cacuData.buffList) if (time === 1) this.buff.trigBuff(ref[0], ref[1], atker);
    if (cacuData.dmg <= 0) return;
    if (atker.buff.hears('onBlow') || this.buff.hears('onBlow')) {
      const killed = Number(before - cacuData.dmg <= 0);
      const tell = (to: basesoldier, moment: number, status = 0) => to.buff.tell('onBlow', effect => effect.kind.onBlow!(effect, moment, status, this));
      tell(atker, BLOW.HITS);
      tell(atker, BLOW.CRITS, Number(cacuData.specialTyp === constants.T_CRIT));
      tell(atker, BLOW.KILLS, killed);
      tell(this, BLOW.IS_KILLED, killed);
      tell(atker, BLOW.HAS_BUFF);
      tell(atker, BLOW.HAS_NO_BUFF);
    }
    this.buff.tell('onHurtTotal', effect => effect.kind.onHurtTotal!(effect, cacuData.dmg));
  }

  /** Keeps the share of hit points when the maximum changes; the difference passes through the buffs like any damage. */
  updateCurHpByBuff(fullBefore: number, source: basesoldier) {
    if (this.isDead || !(fullBefore > 0)) return;
    const cur = this.getCurHp();
    const full = this.getTotalHp();
    const scaled = Math.ceil((cur * full) / fullBefore);
    const change = this.buff.checkBuffEffect({ cacuData: plain(cur - scaled), atker: source, defer: this, dmgType: G_BATTLE_HUER_SOURCE.BUFF, dmgCount: 0 });
    this.attr.setCurHp(Math.max(0, full > 0 ? Math.min(full, cur - change) : cur - change));
    if (this.getCurHp() <= 0) this.fall();
    this.refreshBar();
  }
  refreshBar() {
    this.battle.moments?.push({ is: 'bar', soldier: this, curHp: this.getCurHp(), hp: this.getTotalHp(), shields: this.buff.getShields() });
  }

  /** Removes a fallen fighter, once the action that felled him is over. */
  onDie() {
    this.battle.moments?.push({ is: 'die', soldier: this, round: this.battle.smallRound });
    this.isTurnComplete = true;
    this.buff.clear(true);
    this.addEnergy(0, true);
  }
}

const plain = (dmg: number): CacuData => ({ dmg, isCrit: false, buffList: [] });
/** Stands in for a hero whom the tables lack, so that the fight goes on. */
const NOBODY: PetRow = { ID: 0, energyMax: 4, deviation: 1, camp: 0, skill: 0, skill1: 0 };
