/*
 * Gathers during a fight what the star conditions depend on, and puts those conditions into words.
 * The heroes are fixed when the judge is made; rounds, deaths and the health at the end are
 * reported to it, and getStarConditions hands them all to isMet. Deaths pile up and are never
 * cleared, so each fight needs a judge of its own.
 */
import type { basesoldier } from '../../../battle/core/basesoldier';
import type { HpMoment } from '../../../battle/core/moments';
import type { BattleCondition } from '../../../battle/result/conditionline';
import { clientdb, text } from '../../../foundation/clientdb';
import { format } from '../../../foundation/formats';
import { SOLDIER_SIDE } from '../../../rules/battle';
import { sumBy } from '../../../rules/maths';
import { conditionsOf, type Death, isMet, STAR_FOR, type StarCondition, type TeamMember } from '../../../rules/trials';
import { nameOfKind } from '../pieces/screens';
import type { TrialRow } from './trialroadmanager';

/** What fills the blanks of a condition's words. */
function valuesOf({ kind, params }: StarCondition): unknown[] {
  // second gets no default here because the kinds differ: a camp falls back to 1, a row to 0.
  const [first = 0, second, third = 0] = params;
  // The words show a hundredth of the parameter, rounded down: 5000 becomes 50.
  if (kind === STAR_FOR.HEALTH) return [Math.floor(first / 100)];
  if (kind === STAR_FOR.CAMP) return [first, text(`trialCamp${second ?? 1}`)];
  if (kind === STAR_FOR.HEROES) return [params.map(nameOfKind).join(',')];
  if (kind === STAR_FOR.EARLY_KILLS_IN_ROW) return [first, text(`trialRow${second ?? 0}`), third];
  return kind === STAR_FOR.ROW_STANDS ? [text(`trialRow${first}`)] : [first];
}

/** A stage's conditions in words. */
export const describeConditions = (row: TrialRow): string[] => conditionsOf(row).map((one, i) => format([row.desc1, row.desc2, row.desc3][i], valuesOf(one)));

const isOurs = ({ soldierCfg }: basesoldier) => soldierCfg.side === SOLDIER_SIDE.OUR;

/** Watches one fight of the Trials, and says afterwards which conditions it has met. */
export class starjudge {
  private readonly team: TeamMember[];
  private readonly deaths: Death[] = [];
  /**
   * Deaths reported before the first setRound count as round 1.
   */
  private round = 1;
  /**
   * Our side's share of health left, from 0 to 1. It stays 0 until setSoldierList runs, so
   * conditions judged before that would see a team without health.
   */
  private health = 0;

  /** kinds: the heroes who fight. */
  constructor(kinds: readonly number[]) {
    // A hero without a row in the pet table gets camp 0 and still counts as a member.
    this.team = kinds.map(petID => ({ petID, camp: clientdb.instance.getBaseVoById_not_Clone('pet', petID)?.camp ?? 0 }));
  }

  setRound(round: number): void {
    this.round = round;
  }
  setDeadRecord({ soldier, atker }: HpMoment): void {
    // The round is stamped at the moment of death, so setRound has to be called before the deaths
    // of that round. Both sides are recorded, told apart by isOurs.
    this.deaths.push({ round: this.round, isOurs: isOurs(soldier), battlePos: soldier.getBattlePos(), killer: atker.soldierCfg.petID });
  }
  setSoldierList(soldiers: readonly basesoldier[]): void {
    const total = (of: (soldier: basesoldier) => number) => sumBy(soldiers.filter(isOurs), soldier => of(soldier));
    // Sums are divided, not shares averaged: 300 of 400 and 100 of 600 give 400 / 1000 = 0.4.
    this.health = total(soldier => soldier.getCurHp()) / total(soldier => soldier.getTotalHp());
  }

  /** The stage's conditions, each with whether the fight met it. Call it only after a victory. */
  getStarConditions(row: TrialRow): BattleCondition[] {
    const { team, round, deaths, health } = this;
    // Words and conditions both come from conditionsOf(row) in the same order, so index i fits
    // both.
    const words = describeConditions(row);
    return conditionsOf(row).map((one, i) => ({ desc: words[i], isMet: isMet(one, { team, round, deaths, health }) }));
  }
}
