// Effects that hold a fighter in a state or protect him: buffpart asks them whenever it must know.
import { LOCK_END, MATCH, OF, OPPORTUNITY, STATE } from '../../../rules/battleeffects';
import type { EffectKind, effectentity } from '../effectentity';
import { matches, share } from './change';

/** Row of battleres: "immune". */
const IMMUNE = 11120;

/** Stun, petrify, silence, stopped energy, taunt, chaos, block or iron wall. */
export const effectentitycontrol: EffectKind<'control'> = {
  isBarred(e) {
    const isBarred = e.soldier.buff.isImmunityByType(e.p.state, e.atkSoldier);
    if (isBarred) e.buff.showEftRes(IMMUNE);
    return isBarred;
  },
  holds: (e, state) => e.p.state === state && (state !== STATE.CHAOS || e.battle.dice.hits(e.p.chance)),
  /** Iron wall: only the first blow of each attacker gets through. */
  isIronWall(e, atker) {
    if (e.p.state !== STATE.IRONWALL) return false;
    e.counts ??= {};
    const pos = atker.getBattlePos();
    e.counts[pos] = (e.counts[pos] ?? 0) + 1;
    return e.counts[pos] > 1;
  },
  /** Petrified fighters and those on guard take less; stone may also break more easily. */
  calcEffectDamage(e, { cacuData, dmgType, atker }) {
    const { state, source, lessRate, moreSource, moreRate, moreFlat } = e.p;
    if (state !== STATE.PETRIFY && state !== STATE.BLOCK) return 0;
    if (atker.buff.isImmunityByType(state) || atker.buff.checkIgnoreBuffByEffect(e, OPPORTUNITY.ignorebuff.ACTS)) return 0;
    const isLess = matches(source, dmgType);
    const less = isLess ? -share(cacuData.dmg, lessRate) : 0;
    if (state === STATE.PETRIFY) {
      if (isLess) e.buff.showEftRes(e.p.stoneLook);
      return matches(moreSource, dmgType) ? share(cacuData.dmg, moreRate) + moreFlat : less;
    }
    if (!isLess) return 0;
    e.buff.showEftRes(e.p.blockLook);
    e.value++;
    if (e.value === e.p.blocks) e.buff.removeSelf();
    return less;
  },
};

/** Immune to one state, or to shares of hit points, by chance. */
export const effectentityimmunity: EffectKind<'immunity'> = {
  active: e => e.buff.chekShowArtifactSuitIcon(),
  isImmunityByType: (e, type) => type === e.p.against && e.battle.dice.hits(e.p.chance),
};

/** Whether a disregard effect speaks of an id at all; a list that starts with 0 means everything. */
function disregards(e: effectentity<'ignorebuff'>, id: number, opportunity: number): boolean {
  const { match, chance, ids } = e.p;
  if (match === MATCH.OFF || !e.battle.dice.hits(chance) || opportunity !== e.p.opportunity) return false;
  return !ids[0] || ids.includes(id);
}

/** At an opportunity the bearer disregards some buffs or effects, by chance. */
export const effectentityignorebuff: EffectKind<'ignorebuff'> = {
  checkIgnoreBuffByBuff: (e, buff, opportunity) => disregards(e, buff.getBuffID(), opportunity),
  checkIgnoreBuffByEffect: (e, other, opportunity) =>
    disregards(e, e.p.match === MATCH.KIND ? other.getGroupID() : e.p.match === MATCH.EFFECT ? other.getEffectID() : -1, opportunity),
};

/** When a blow would bring the bearer below a threshold, it leaves him a fixed rest, by chance. */
export const effectentitylockhp: EffectKind<'lockhp'> = {
  calcLockHpDamage(e, damage) {
    const { chance, isFlat, threshold, isLastPoint, restRate, endsAt } = e.p;
    if (!e.battle.dice.hits(chance)) return 0;
    const full = e.soldier.getTotalHp();
    const cur = e.soldier.getCurHp();
    if (cur - damage >= (isFlat ? threshold : share(full, threshold))) return 0;
    const rest = isLastPoint ? 1 : share(full, restRate);
    if (e.p.isUsedUp) e.used = true;
    if (e.used && endsAt === LOCK_END.AT_ONCE) e.buff.removeSelf();
    e.buff.showEftRes(e.p.look);
    e.buff.chekShowArtifactSuitIcon();
    return Math.floor(cur - rest) - damage;
  },
  /** The end of a round: opportunity 1 before the buffs count down, 2 after it. */
  checkRemoveOpportunity(e, opportunity) {
    if (e.used && e.p.endsAt === (opportunity === 1 ? LOCK_END.BEFORE_COUNT : LOCK_END.AFTER_COUNT)) e.buff.removeSelf();
  },
};

function shieldBase({ p, soldier, atkSoldier }: effectentity<'shields'>): number {
  if (p.of === OF.shields.FULL) return soldier.getTotalHp();
  if (p.of === OF.shields.CASTERS_FULL) return atkSoldier.getTotalHp();
  return p.of === OF.shields.CASTERS_ATTACK ? atkSoldier.attr.getAtk() : 0;
}

/** A shield of a flat amount and a share. It takes up damage, and a part of that heals. */
export const effectentityshields: EffectKind<'shields'> = {
  active(e) {
    e.value = Math.max(0, share(shieldBase(e), e.p.rate, e.p.flat));
    e.soldier.refreshBar();
    e.buff.chekShowArtifactSuitIcon();
  },
  destroy: e => e.soldier.refreshBar(),
  calcShields(e, damage, hit) {
    if (e.value <= 0 || damage <= 0) return 0;
    const taken = Math.min(damage, e.value);
    e.value -= taken;
    const healed = share(taken, e.p.healRate);
    if (healed > 0) e.soldier.addHp(healed, hit.atker);
    else e.soldier.refreshBar();
    if (e.value === 0) {
      e.buff.clearAnimEftList(e.p.look);
      if (e.p.isBuffEnded) e.buff.removeSelf();
    }
    e.buff.showEftRes(e.p.look);
    return -taken;
  },
};
