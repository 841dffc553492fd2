// One effect of a buff. What it does stands in the hooks of its kind (effects/); here is only what every effect knows and keeps.
import type { basesoldier } from './basesoldier';
import type { buffentity } from './buffentity';
import type { SkillTargetData } from './cacudamage';
import type { Effect } from './tables';

/** What a landed blow tells effects of kind 15, by their param1. IS_KILLED goes to who was struck, all else to who struck. */
export const BLOW = { KILLS: 1, HITS: 2, CRITS: 3, IS_KILLED: 4, HAS_BUFF: 5, HAS_NO_BUFF: 6 };

/**
 * The hooks of a kind of effect. The first four belong to the buff's life; buffpart calls the others by name,
 * so a kind takes part in a step of the battle by having the hook for it.
 */
export interface effectkind {
  /** Asked once, first: whether the fighter is immune to the effect. Then the whole buff is void. */
  isBarred?(e: effectentity): boolean;
  /** The buff comes into force. */
  active?(e: effectentity): void;
  /** The effect ends, however it comes about. */
  destroy?(e: effectentity): void;
  /** End of a round. */
  update?(e: effectentity): void;

  /** More or less damage of a hit on the bearer. */
  calcEffectDamage?(e: effectentity, hit: SkillTargetData): number;
  /** The bearer was hit by a skill. */
  checkEffectBySelf?(e: effectentity, hit: SkillTargetData): void;
  /** The bearer has hit somebody with a skill. */
  checkEffectByAtker?(e: effectentity, defender: basesoldier, hit: SkillTargetData): void;
  /** Absorbs damage; returns minus the amount absorbed. */
  calcShields?(e: effectentity, damage: number, hit: SkillTargetData): number;
  calcLockHpDamage?(e: effectentity, damage: number): number;
  checkRemoveOpportunity?(e: effectentity, opportunity: number): void;
  /** What to add to a heal (a number below 0). */
  getCureResultValue?(e: effectentity, heal: number): number;
  /** Scales the hit at the very end; role 1: the bearer takes it, 2: he deals it. */
  calcFinalDamage?(e: effectentity, hit: SkillTargetData, role: number): void;
  /** How much of a defence the bearer's blow ignores. */
  getNeglectDefResult?(e: effectentity, defence: number, kind: number): number;

  /** Whether the effect holds the bearer in this state (STATE). */
  holds?(e: effectentity, state: number): boolean;
  isIronWall?(e: effectentity, atker: basesoldier): boolean;
  isImmunityByType?(e: effectentity, type: number): boolean;
  checkIgnoreBuffByBuff?(e: effectentity, buff: buffentity, opportunity: number): boolean;
  checkIgnoreBuffByEffect?(e: effectentity, other: effectentity, opportunity: number): boolean;

  activePassive?(e: effectentity, opportunity: number, positions?: readonly number[]): void;
  /** This hook and the following ones are events, which only active effects get. */
  onHurtTotal?(e: effectentity, dmg: number): void;
  /** One moment (BLOW) of a blow on hit; status: whether it was critical or killed, 1 or 0. */
  onBlow?(e: effectentity, moment: number, status: number, hit: basesoldier): void;
  onHurtSource?(e: effectentity, opportunity: number, dmgType: number, dmgCount: number): void;
  onCure?(e: effectentity, healed: basesoldier, dmg: number): void;
  onPersonCount?(e: effectentity, opportunity: number): void;
}
export type Hook = Exclude<keyof effectkind, 'active' | 'destroy' | 'update' | 'isBarred'>;

const hooks = new Map<effectkind, readonly Hook[]>();
/** The hooks by which buffpart finds the effects of a kind. */
export function hooksOf(kind: effectkind): readonly Hook[] {
  let list = hooks.get(kind);
  if (!list) hooks.set(kind, (list = Object.keys(kind).filter((name): name is Hook => !['active', 'destroy', 'update', 'isBarred'].includes(name))));
  return list;
}

export class effectentity {
  /** Parameters as numbers; p[1] is param1. */
  readonly p: readonly number[];
  /** Whether the effect is in force: after its activation, until its end. */
  isActive = false;
  isEnded = false;

  // State that a kind keeps: an amount given or left, whom it gave to, how often each attacker struck.
  value = 0;
  used = false;
  changes: { soldier: basesoldier; value: number }[] | undefined;
  counts: Record<number, number> | undefined;

  constructor(
    readonly buff: buffentity,
    readonly effect: Effect,
    readonly kind: effectkind,
  ) {
    this.p = effect.p;
  }

  /** The fighter who carries the buff. */
  get soldier() {
    return this.buff.soldier;
  }
  /** The fighter who cast the buff. */
  get atkSoldier() {
    return this.buff.atkSoldier;
  }
  get battle() {
    return this.buff.soldier.battle;
  }
  getGroupID() {
    return this.effect.row.groupID;
  }
  getEffectID() {
    return this.effect.row.effectID;
  }
  /** Parameter n as the table has it, for those that hold a list. */
  text(n: number): unknown {
    return (this.effect.row as unknown as Record<string, unknown>)[`param${n}`];
  }

  active() {
    this.isActive = true;
    this.kind.active?.(this);
  }
  destroy() {
    if (this.isEnded) return;
    this.isEnded = true;
    const wasActive = this.isActive;
    this.isActive = false;
    if (wasActive) this.kind.destroy?.(this);
  }
  /** Takes the effect out of its buff; the buff stays. */
  removeSelf() {
    this.buff.removeEffect(this);
  }
}
