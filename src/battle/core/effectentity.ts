// One effect of a buff. What it does stands in the hooks of its kind (effects/); here is only what every effect knows and keeps.
import type { basesoldier } from './basesoldier';
import type { buffentity } from './buffentity';
import type { SkillTargetData } from './cacudamage';
import type { Effect } from './tables';

/** Moments of a landed blow that kind 15 waits for. */
export interface BlowNews {
  readonly hit: basesoldier;
  readonly crit: boolean;
  readonly killed: boolean;
  /** Whether the bearer of the effect struck; otherwise he was struck. */
  readonly dealt: boolean;
}

/**
 * What a kind of effect answers to. The first four belong to the buff's life; the container asks the others by name
 * (buffpart), so a kind takes part in a step of the battle by having the hook for it.
 */
export interface effectkind {
  /** Asked once before all: whether the fighter is immune to it. Then the whole buff doesn't come about. */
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
  /** Takes up damage; answers minus what it took. */
  calcShields?(e: effectentity, damage: number, hit: SkillTargetData): number;
  calcLockHpDamage?(e: effectentity, damage: number): number;
  checkRemoveOpportunity?(e: effectentity, opportunity: number): void;
  /** What to add to a heal (a number below 0). */
  getCureResultValue?(e: effectentity, heal: number): number;
  /** Scales the hit at the very end; role 1: the bearer takes it, 2: he deals it. */
  calcFinalDamage?(e: effectentity, hit: SkillTargetData, role: number): void;
  /** How much of a defence the bearer's blow passes by. */
  getNeglectDefResult?(e: effectentity, defence: number, kind: number): number;

  /** Holds the bearer in a state. */
  holds?(e: effectentity, state: number): boolean;
  isIronWall?(e: effectentity, atker: basesoldier): boolean;
  isImmunityByType?(e: effectentity, type: number): boolean;
  checkIgnoreBuffByBuff?(e: effectentity, buff: buffentity, opportunity: number): boolean;
  checkIgnoreBuffByEffect?(e: effectentity, other: effectentity, opportunity: number): boolean;

  activePassive?(e: effectentity, opportunity: number, positions?: readonly number[]): void;
  /** Something that only effects in force hear of. */
  onHurtTotal?(e: effectentity, dmg: number): void;
  onBlow?(e: effectentity, news: BlowNews): void;
  onHurtSource?(e: effectentity, opportunity: number, dmgType: number, dmgCount: number): void;
  onCure?(e: effectentity, healed: basesoldier, dmg: number): void;
  onPersonCount?(e: effectentity, opportunity: number): void;
}
export type Hook = Exclude<keyof effectkind, 'active' | 'destroy' | 'update' | 'isBarred'>;

const hooks = new Map<effectkind, readonly Hook[]>();
/** The hooks by which the container finds effects of a kind. */
export function hooksOf(kind: effectkind): readonly Hook[] {
  let list = hooks.get(kind);
  if (!list) hooks.set(kind, (list = Object.keys(kind).filter((name): name is Hook => !['active', 'destroy', 'update', 'isBarred'].includes(name))));
  return list;
}

export class effectentity {
  /** Parameters as numbers; p[1] is param1. */
  readonly p: readonly number[];
  /** In force: after its activation, until its end. */
  isActive = false;
  isEnded = false;

  // What a kind keeps: an amount given or left, whom it gave to, how often each attacker came.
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

  /** Who carries the buff. */
  get soldier() {
    return this.buff.soldier;
  }
  /** Who cast it. */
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
  /** A parameter that is a list. */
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
