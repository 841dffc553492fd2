// A whole battle, decided by the two sides and a seed alone: big rounds, rounds, turns. A screen may show what happens (moments), nothing that
// it does can change it. Around this file: what a fighter does (basesoldier), his buffs (buffpart) and their effects (effects/),
// whom a skill reaches (findtarget) and how hard it hits (cacudamage).
import {
  G_BATTLE_HUER_COUNT,
  G_BATTLE_HUER_SOURCE,
  G_BATTLE_MAX_ROUND_COUNT,
  G_BATTLE_MAX_ROUND_COUNT_BOUNTY,
  G_BATTLE_MODE_TAB,
  G_BATTLE_PET_MAX_COUNT,
  G_BATTLE_TYPE_TAB,
  SOLDIER_SIDE,
} from '../../rules/battle';
import { OPPORTUNITY } from '../../rules/battleeffects';
import { basesoldier } from './basesoldier';
import type { battleconfig, Team } from './battleconfig';
import { cacuDamage, type SkillTargetData } from './cacudamage';
import { dice } from './dice';
import { find, type TargetSet } from './findtarget';
import type { Moment } from './moments';
import type { SkillLogic, skilldata } from './skilldata';

/** Most turns in one round: ends the loop of two fighters who counter each other for ever. */
const MAX_TURNS = 300;

/** What the battle's next step does. */
type Phase = 'field' | 'fight' | 'turns' | 'over';

export interface BattleRules {
  /** A fighter of attack mode ATKCOUNT counts one more attack, and may gain a skill by it. */
  addAtkCount?(soldier: basesoldier): void;
}

export class battlecore {
  readonly dice: dice;
  readonly battleType: number;
  readonly mode: number;
  readonly maxSmallRound: number;
  /** All fighters of this big round, ours first, the dead included. */
  soldierList: readonly basesoldier[] = [];
  bigRound = 0;
  smallRound = 1;
  /** Which big rounds were won. */
  readonly results: boolean[] = [];
  won = false;

  /** The log of all that happens; only kept when a screen or a test wants it. */
  moments: Moment[] | undefined;
  /** Fighters who fell in this action. */
  readonly fallen: basesoldier[] = [];

  private phase: Phase = 'field';
  private last: basesoldier | undefined;
  private turns = 0;
  private ourTeams: Team[];
  private enemyTeams: Team[];
  private readonly maxBigRound: number;
  /** The numbers of the current duellists, counted from 1. */
  private duellists: [ours: number, enemies: number] = [1, 1];

  constructor(
    private readonly config: battleconfig,
    seed: number,
    private readonly rules: BattleRules = {},
  ) {
    this.dice = new dice(seed);
    this.battleType = config.battleType;
    this.ourTeams = [...config.ourFightList];
    this.enemyTeams = [...config.enemyFightList];
    this.maxBigRound = this.enemyTeams.length;
    this.mode = getBattleMode(config);
    this.maxSmallRound = this.battleType === G_BATTLE_TYPE_TAB.BattleBounty ? G_BATTLE_MAX_ROUND_COUNT_BOUNTY : G_BATTLE_MAX_ROUND_COUNT;
  }

  /** Goes on by one piece: fighters take the field, the fight begins, a turn, the change of a round. False when the battle is over. */
  step(): boolean {
    if (this.phase === 'field') this.takeField();
    else if (this.phase === 'fight') this.startFight();
    else if (this.phase === 'turns') this.goOn();
    return this.phase !== 'over';
  }

  /** Fights to the end; answers whether our side won. */
  run(): boolean {
    while (this.step());
    return this.won;
  }

  get isOver() {
    return this.phase === 'over';
  }

  // ---- big rounds ----

  private takeField() {
    this.smallRound = 1;
    this.turns = 0;
    const kept = this.mode === G_BATTLE_MODE_TAB.MULTIP_TEAM ? [] : this.living();
    // nobody is left to act: else the new foes had a round to themselves
    if (kept.every(soldier => soldier.isTurnComplete || soldier.buff.isDizziness())) for (const soldier of kept) soldier.isTurnComplete = false;
    const stay = (side: number) => kept.filter(soldier => soldier.side === side);
    const come = (team: Team | undefined) => Object.values(team ?? []).flatMap(cfg => (cfg ? [new basesoldier(this, cfg)] : []));
    if (this.mode === G_BATTLE_MODE_TAB.TURN_TEAM) {
      const [ours, enemies] = [stay(SOLDIER_SIDE.OUR), stay(SOLDIER_SIDE.ENEMY)];
      this.soldierList = [...(ours.length ? ours : come(this.ourTeams[0])), ...(enemies.length ? enemies : come(this.enemyTeams[0]))];
    } else {
      const ours =
        this.mode === G_BATTLE_MODE_TAB.MULTIP_TEAM ? come(this.ourTeams[this.bigRound]) : this.bigRound ? stay(SOLDIER_SIDE.OUR) : come(this.ourTeams[0]);
      this.soldierList = [...ours, ...come(this.enemyTeams[this.bigRound])];
    }
    this.moments?.push({ is: 'field', bigRound: this.bigRound, soldiers: this.soldierList }, { is: 'round', round: 1, limit: this.maxSmallRound });
    if (this.living(SOLDIER_SIDE.ENEMY).length) {
      this.phase = 'fight';
      return;
    }
    this.decide(true);
    this.bigRound++;
    if (this.bigRound >= this.maxBigRound) this.goGameOver(this.isWonByCount());
  }

  private startFight() {
    this.phase = 'turns';
    this.moments?.push({ is: 'fight' });
    for (const soldier of this.soldierList) soldier.buff.checkTrigPassiveBuff();
    this.checkTrigZhenFaBuff();
    this.activeRoundBegin();
    this.clearFallen();
  }

  /** Gives the buffs of both sides' Formations. */
  private checkTrigZhenFaBuff() {
    for (const [index, side] of [SOLDIER_SIDE.OUR, SOLDIER_SIDE.ENEMY].entries()) {
      const owner = this.soldierList.find(soldier => soldier.side === side);
      for (const entry of (owner && this.config.battleZhenFaBuffList?.[index]?.[this.bigRound]) ?? []) {
        const found = this.findEnemy(owner!, entry.findType, entry.findCount, entry.findSide * side);
        for (const pos of found?.posList ?? []) {
          const soldier = this.getSoldierByBattlePos(pos);
          soldier?.buff.trigBuff(entry.buffID, entry.buffLevel, soldier);
        }
      }
    }
  }

  private decide(won: boolean) {
    this.results[this.bigRound] = won;
    this.moments?.push({ is: 'decided', bigRound: this.bigRound, won, dead: this.soldierList.filter(soldier => soldier.isDead) });
  }

  /** Whether the battle is won: the Grand Meet's by most of its big rounds, every other by all of them. */
  private isWonByCount(): boolean {
    const won = this.results.filter(Boolean).length;
    return this.battleType === G_BATTLE_TYPE_TAB.BattleOnline ? won > this.maxBigRound / 2 : won >= this.maxBigRound;
  }

  private goGameOver(won: boolean) {
    this.phase = 'over';
    this.won = won;
    this.moments?.push({ is: 'over', won });
  }

  /** Whether the big round is decided, and what follows from that. */
  private checkBattleFinish(): boolean {
    const won = !this.living(SOLDIER_SIDE.ENEMY).length;
    if (!won && this.living(SOLDIER_SIDE.OUR).length && this.smallRound <= this.maxSmallRound) return false;
    this.decide(won);
    this.phase = 'field';
    if (this.mode === G_BATTLE_MODE_TAB.TURN_TEAM) this.nextDuel();
    else if (this.bigRound + 1 >= this.maxBigRound) this.goGameOver(this.mode === G_BATTLE_MODE_TAB.MULTIP_TEAM ? this.isWonByCount() : won);
    else if (won || this.mode === G_BATTLE_MODE_TAB.MULTIP_TEAM) this.bigRound++;
    else this.goGameOver(false);
    return true;
  }

  /** Replaces the duel's loser with the next of his side. After the last round the one with fewer hit points loses, ours when equal. */
  private nextDuel() {
    const hp = (side: number) => this.soldierList.findLast(soldier => soldier.side === side)?.getCurHp() ?? 0;
    const leave = (side: number) => {
      if (side === SOLDIER_SIDE.OUR) this.ourTeams.shift();
      else this.enemyTeams.shift();
      this.duellists[side === SOLDIER_SIDE.OUR ? 0 : 1]++;
    };
    const beaten = [SOLDIER_SIDE.ENEMY, SOLDIER_SIDE.OUR].filter(side => !this.living(side).length);
    beaten.forEach(leave);
    this.bigRound++;
    for (const soldier of this.soldierList) {
      soldier.addEnergy(0, true);
      soldier.buff.clear(false);
      soldier.skill.clearExtraList();
    }
    if (!beaten.length) {
      const loser = hp(SOLDIER_SIDE.OUR) <= hp(SOLDIER_SIDE.ENEMY) ? SOLDIER_SIDE.OUR : SOLDIER_SIDE.ENEMY;
      leave(loser);
      for (const soldier of this.living(loser)) soldier.lose();
    }
    this.clearFallen();
    if (!this.ourTeams.length || !this.enemyTeams.length) this.goGameOver(!this.enemyTeams.length);
    else this.moments?.push({ is: 'duel', ours: this.duellists[0], enemies: this.duellists[1] });
  }

  // ---- rounds and turns ----

  private goOn() {
    // a side has fallen: no round ends any more, or a burn could still fell a victor
    if (this.checkBattleFinish() || this.activeRoundComplete()) return;
    const soldier = this.getCurrentRoundSoldider();
    if (!soldier) return;
    this.turns++;
    this.takeTurn(soldier);
    this.clearFallen();
  }

  /** Whose turn it is: the fastest; on a tie ours, then the lower place. A fighter who has just acted and gained a skill goes on; a stunned one is skipped. */
  private getCurrentRoundSoldider(): basesoldier | undefined {
    if (this.last && !this.last.isDead && this.last.skill.isHasExtraSkill() && this.soldierList.includes(this.last)) return this.last;
    const order = this.living().sort((a, b) => b.attr.getAtkSpeed() - a.attr.getAtkSpeed() || a.getBattlePos() - b.getBattlePos());
    this.last = order.find(soldier => {
      const isStunned = soldier.buff.isDizziness();
      if (isStunned) soldier.isTurnComplete = true;
      return !isStunned && (!soldier.isTurnComplete || soldier.skill.isHasExtraSkill());
    });
    return this.last;
  }

  private takeTurn(soldier: basesoldier) {
    if (soldier.isTurnComplete) {
      const skill = soldier.skill.popExtraSkill();
      if (!skill) return;
      soldier.buff.tell('onPersonCount', effect => effect.kind.onPersonCount!(effect, OPPORTUNITY.personcount.EXTRA_SKILL));
      soldier.activeSkill(skill, 'extra');
    } else if (soldier.isEnergyFull() && !soldier.buff.isSilence()) soldier.activeBigSkill();
    else soldier.activeNorSkill();
  }

  /** Counts a fighter's attack for those who act by the count of attacks. */
  countAttack(actor: basesoldier) {
    if (!this.rules.addAtkCount) return;
    for (const soldier of this.soldierList) if (soldier !== actor && soldier.isCounting && !soldier.isDead) this.rules.addAtkCount(soldier);
  }

  private activeRoundBegin() {
    if (this.rules.addAtkCount) {
      for (const soldier of this.soldierList.filter(one => one.isCounting && !one.isDead)) {
        for (let place = 1; place <= G_BATTLE_PET_MAX_COUNT; place++) {
          const facing = this.getSoldierByBattlePos(soldier.side === SOLDIER_SIDE.OUR ? place + 100 : place);
          if (!facing || facing.isDead) this.rules.addAtkCount(soldier);
        }
      }
    }
    for (const soldier of this.soldierList) {
      if (soldier.isDead) continue;
      soldier.buff.activePassive(OPPORTUNITY.passive.ROUND_BEGINS);
      soldier.buff.tell('onPersonCount', effect => effect.kind.onPersonCount!(effect, OPPORTUNITY.personcount.ROUND_BEGINS));
    }
  }

  /** When everybody has had his turn: buffs count down, and the next round begins if that has decided nothing. */
  private activeRoundComplete(): boolean {
    if (this.turns > MAX_TURNS) for (const soldier of this.soldierList) soldier.skill.clearExtraList();
    if (this.soldierList.some(soldier => !soldier.isDead && (!soldier.isTurnComplete || soldier.skill.isHasExtraSkill()))) return false;
    this.turns = 0;
    for (const soldier of this.soldierList) {
      if (soldier.isDead) continue;
      soldier.buff.checkRemoveOpportunity(1);
      soldier.buff.nextRound();
      soldier.buff.activePassive(OPPORTUNITY.passive.ROUND_ENDS);
      soldier.buff.checkRemoveOpportunity(2);
      soldier.isTurnComplete = false;
    }
    this.clearFallen();
    if (this.checkBattleFinish()) return true;
    this.smallRound++;
    if (this.checkBattleFinish()) return true;
    this.moments?.push({ is: 'round', round: this.smallRound, limit: this.maxSmallRound });
    this.activeRoundBegin();
    this.clearFallen();
    return true;
  }

  /** Removes the fallen fighters in the order in which they fell; that may fell others. */
  private clearFallen() {
    for (let soldier = this.fallen.shift(); soldier; soldier = this.fallen.shift()) soldier.onDie();
  }

  // ---- what fighters and effects ask ----

  /** The living of one side, or all. */
  living(side?: number): basesoldier[] {
    return this.soldierList.filter(soldier => !soldier.isDead && (side === undefined || soldier.side === side));
  }
  getSoldierByBattlePos(pos: number): basesoldier | undefined {
    return this.soldierList.find(soldier => soldier.getBattlePos() === pos);
  }

  /** The targets that a fighter's search finds. A taunted fighter finds only the taunter, for attacks and for help alike. */
  findEnemy(searcher: basesoldier, order: number, count: number, side: number): TargetSet | undefined {
    const taunter = searcher.buff.getTauntSoldier();
    if (taunter && !taunter.isDead) return { posList: [taunter.getBattlePos()], defPos: taunter.getBattlePos() };
    return find(order, count, searcher, this.soldierList, side);
  }
  /** The fighters whom a search finds. */
  findSoldiers(searcher: basesoldier, order: number, count: number, side: number): basesoldier[] {
    return (this.findEnemy(searcher, order, count, side)?.posList ?? []).flatMap(pos => this.getSoldierByBattlePos(pos) ?? []);
  }

  /** The hits of a cast, computed once: allies first, group by group. */
  getSkillTargetDataList(atker: basesoldier, skill: skilldata) {
    const skillTargetDataList: SkillTargetData[] = [];
    const deferPosList: number[] = [];
    let targetDefer: basesoldier | undefined;
    for (const logic of skill.getLogics()) {
      if (!logic.order) continue;
      const found = this.findEnemy(atker, logic.order, logic.count, logic.ally ? atker.side : atker.enemySide);
      if (!found?.posList.length) continue;
      const dmgType = sourceOf(logic);
      const dmgCount = logic.count > 1 ? G_BATTLE_HUER_COUNT.GROUP : G_BATTLE_HUER_COUNT.SINGLE;
      atker.buff.tell('onHurtSource', effect => effect.kind.onHurtSource!(effect, OPPORTUNITY.hurtsource.BEFORE_OWN, dmgType, dmgCount));
      targetDefer = this.getSoldierByBattlePos(found.defPos!);
      for (const pos of found.posList) {
        const defer = this.getSoldierByBattlePos(pos)!;
        deferPosList.push(pos);
        skillTargetDataList.push({ cacuData: cacuDamage(atker, defer, skill, logic), atker, defer, skill, dmgType, dmgCount });
        defer.buff.tell('onHurtSource', effect => effect.kind.onHurtSource!(effect, OPPORTUNITY.hurtsource.BEFORE_TAKEN, dmgType, dmgCount));
      }
    }
    return { skillTargetDataList, targetDefer, deferPosList };
  }

  /** Tells all buffs that a fighter is healed; dmg is below 0. */
  tellCure(healed: basesoldier, dmg: number) {
    for (const soldier of this.soldierList) soldier.buff.tell('onCure', effect => effect.kind.onCure!(effect, healed, dmg));
  }
}

function sourceOf(logic: SkillLogic): number {
  if (logic.ally || logic.attType === 3) return G_BATTLE_HUER_SOURCE.CURE;
  if (logic.attType === 1) return G_BATTLE_HUER_SOURCE.PHYSICS;
  return logic.attType === 2 ? G_BATTLE_HUER_SOURCE.MAGIC : G_BATTLE_HUER_SOURCE.ALL;
}

/** The battle's mode (G_BATTLE_MODE_TAB): how the teams of both sides meet. */
export function getBattleMode({ battleType, ourFightList, enemyFightList }: battleconfig): number {
  if (battleType === G_BATTLE_TYPE_TAB.BattleBounty) return G_BATTLE_MODE_TAB.TURN_TEAM;
  if (enemyFightList.length <= 1 || !ourFightList.length) return G_BATTLE_MODE_TAB.SINGLE_TEAM;
  return ourFightList.length > 1 ? G_BATTLE_MODE_TAB.MULTIP_TEAM : G_BATTLE_MODE_TAB.ENEMY_MULTIP_TEAM;
}
