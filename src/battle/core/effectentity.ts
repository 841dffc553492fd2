// One effect of a buff. What it does stands in the hooks of its kind (effects/); here is only what every effect knows and keeps.
import type { EffectName } from '../../rules/battleeffects';
import type { basesoldier } from './basesoldier';
import type { buffentity } from './buffentity';
import type { SkillTargetData } from './cacudamage';
import type { Effect } from './tables';

/**
 * The hooks of a kind of effect. The first four belong to the buff's life; buffpart calls the others by name,
 * so a kind takes part in a step of the battle by having the hook for it.
 */
export interface EffectKind<K extends EffectName = EffectName> {
  /** Asked once, first: whether the fighter is immune to the effect. Then the whole buff is void. */
  isBarred?(e: effectentity<K>): boolean;
  /** The buff comes into force. */
  active?(e: effectentity<K>): void;
  /** The effect ends, however it comes about. */
  destroy?(e: effectentity<K>): void;
  /** End of a round. */
  update?(e: effectentity<K>): void;

  /** More or less damage of a hit on the bearer. */
  calcEffectDamage?(e: effectentity<K>, hit: SkillTargetData): number;
  /** The bearer was hit by a skill. */
  checkEffectBySelf?(e: effectentity<K>, hit: SkillTargetData): void;
  /** The bearer has hit somebody with a skill. */
  checkEffectByAtker?(e: effectentity<K>, defender: basesoldier, hit: SkillTargetData): void;
  /** Absorbs damage; returns minus the amount absorbed. */
  calcShields?(e: effectentity<K>, damage: number, hit: SkillTargetData): number;
  /** What to add to the damage, so that the bearer survives it. */
  calcLockHpDamage?(e: effectentity<K>, damage: number): number;
  /** The end of a round: opportunity 1 before the buffs count down, 2 after it. */
  checkRemoveOpportunity?(e: effectentity<K>, opportunity: number): void;
  /** What to add to a heal (a number below 0). */
  getCureResultValue?(e: effectentity<K>, heal: number): number;
  /** Scales the hit at the very end; role: ROLE. */
  calcFinalDamage?(e: effectentity<K>, hit: SkillTargetData, role: number): void;
  /** How much of the defence against a source (G_BATTLE_HUER_SOURCE) the bearer's blow ignores. */
  getNeglectDefResult?(e: effectentity<K>, defence: number, source: number): number;

  /** Whether the effect holds the bearer in this state (STATE). */
  holds?(e: effectentity<K>, state: number): boolean;
  isIronWall?(e: effectentity<K>, atker: basesoldier): boolean;
  isImmunityByType?(e: effectentity<K>, type: number): boolean;
  checkIgnoreBuffByBuff?(e: effectentity<K>, buff: buffentity, opportunity: number): boolean;
  checkIgnoreBuffByEffect?(e: effectentity<K>, other: effectentity, opportunity: number): boolean;

  activePassive?(e: effectentity<K>, opportunity: number, positions?: readonly number[]): void;
  /** This hook and the following ones are events, which only active effects get. */
  onHurtTotal?(e: effectentity<K>, dmg: number): void;
  /** One moment (BLOW) of a blow on hit; status: whether it was critical or killed, 1 or 0. */
  onBlow?(e: effectentity<K>, moment: number, status: number, hit: basesoldier): void;
  onHurtSource?(e: effectentity<K>, opportunity: number, dmgType: number, dmgCount: number): void;
  onCure?(e: effectentity<K>, healed: basesoldier, dmg: number): void;
  onPersonCount?(e: effectentity<K>, opportunity: number): void;
}
export type Hook = Exclude<keyof EffectKind, 'active' | 'destroy' | 'update' | 'isBarred'>;

const hooks = new Map<EffectKind, readonly Hook[]>(); // lasts: worked out from the kinds
/** The hooks by which buffpart finds the effects of a kind. */
export function hooksOf(kind: EffectKind): readonly Hook[] {
  let list = hooks.get(kind);
  if (!list) hooks.set(kind, (list = Object.keys(kind).filter((name): name is Hook => !['active', 'destroy', 'update', 'isBarred'].includes(name))));
  return list;
}

export class effectentity<K extends EffectName = EffectName> {
  /** Parameters by their names (BATTLE_EFFECTS). */
  readonly p: Effect<K>['p'];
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
    readonly effect: Effect<K>,
    readonly kind: EffectKind<K>,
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
