// Effects that hold a fighter in a state or protect him: buffpart asks them whenever it must know.
import { constants } from '../../../rules/constants';
import type { effectentity, effectkind } from '../effectentity';
import { numbers } from '../tables';
import { matches, share } from './change';

/** What a control effect (p1) holds its bearer in. */
export const STATE = { STUN: 1, PETRIFY: 2, SILENCE: 3, STOPANG: 4, TAUNT: 5, CHAOS: 6, BLOCK: 7, IRONWALL: 9 };
/** Row of battleres: "immune". */
const IMMUNE = 11120;

/** 2: stun, petrify, silence, stopped energy, taunt, chaos, block or iron wall. */
export const effectentitycontrol: effectkind = {
  isBarred(e) {
    const isBarred = e.soldier.buff.isImmunityByType(e.p[1], e.atkSoldier);
    if (isBarred) e.buff.showEftRes(IMMUNE);
    return isBarred;
  },
  holds: (e, state) => e.p[1] === state && (state !== STATE.CHAOS || e.battle.dice.hits(e.p[2])),
  /** Iron wall: only the first blow of each attacker gets through. */
  isIronWall(e, atker) {
    if (e.p[1] !== STATE.IRONWALL) return false;
    e.counts ??= {};
    const pos = atker.getBattlePos();
    e.counts[pos] = (e.counts[pos] ?? 0) + 1;
    return e.counts[pos] > 1;
  },
  /** Petrified fighters and those on guard take less; stone may also break more easily. */
  calcEffectDamage(e, { cacuData, dmgType, atker }) {
    const state = e.p[1];
    if (state !== STATE.PETRIFY && state !== STATE.BLOCK) return 0;
    if (atker.buff.isImmunityByType(state === STATE.PETRIFY ? constants.IM_PETRIFACTION : constants.IM_BLOCK) || atker.buff.checkIgnoreBuffByEffect(e, 1))
      return 0;
    const isLess = matches(e.p[2], dmgType);
    const less = isLess ? -share(cacuData.dmg, e.p[3]) : 0;
    if (state === STATE.PETRIFY) {
      if (isLess) e.buff.showEftRes(e.p[7]);
      return matches(e.p[4], dmgType) ? share(cacuData.dmg, e.p[5]) + e.p[6] : less;
    }
    if (!isLess) return 0;
    e.buff.showEftRes(e.p[4]);
    e.value++;
    if (e.value === e.p[5]) e.buff.removeSelf();
    return less;
  },
};

/** 17: immune to one type (p1), by chance (p2). */
export const effectentityimmunity: effectkind = {
  active: e => e.buff.chekShowArtifactSuitIcon(),
  isImmunityByType: (e, type) => type === e.p[1] && e.battle.dice.hits(e.p[2]),
};

/** Which match mode the list of a disregard effect has. */
const MATCH = { KIND: 1, EFFECT: 2, OFF: 3 };

/** Whether a disregard effect speaks of an id at all; a list that starts with 0 means everything. */
function disregards(e: effectentity, id: number, opportunity: number): boolean {
  if (e.p[2] === MATCH.OFF || !e.battle.dice.hits(e.p[4]) || opportunity !== e.p[1]) return false;
  const ids = numbers(e.text(3));
  return !ids[0] || ids.includes(id);
}

/** 22: at an opportunity (p1) the bearer disregards buffs or effects (p3), by chance (p4). */
export const effectentityignorebuff: effectkind = {
  checkIgnoreBuffByBuff: (e, buff, opportunity) => disregards(e, buff.getBuffID(), opportunity),
  checkIgnoreBuffByEffect: (e, other, opportunity) =>
    disregards(e, e.p[2] === MATCH.KIND ? other.getGroupID() : e.p[2] === MATCH.EFFECT ? other.getEffectID() : -1, opportunity),
};

/** 7: when a blow would bring the bearer below a threshold (p2, p3), it leaves him a fixed rest (p4, p5), by chance (p1). */
export const effectentitylockhp: effectkind = {
  calcLockHpDamage(e, damage) {
    if (!e.battle.dice.hits(e.p[1])) return 0;
    const full = e.soldier.getTotalHp();
    const cur = e.soldier.getCurHp();
    if (cur - damage >= (e.p[2] === 1 ? e.p[3] : share(full, e.p[3]))) return 0;
    const rest = e.p[4] === 1 ? 1 : share(full, e.p[5]);
    if (e.p[6] === 1) e.used = true;
    if (e.used && e.p[7] === 1) e.buff.removeSelf();
    e.buff.showEftRes(e.p[8]);
    e.buff.chekShowArtifactSuitIcon();
    return cur - rest - damage;
  },
  /** p7: when the buff goes after it has saved him: 2 before the round counts down, 3 after it. */
  checkRemoveOpportunity(e, opportunity) {
    if (e.used && e.p[7] === opportunity + 1) e.buff.removeSelf();
  },
};

/** 9: a shield of a flat amount (p1) and a share (p3) of p2; a share of what it takes up heals (p4); p5: the buff goes with it. */
export const effectentityshields: effectkind = {
  active(e) {
    const base = e.p[2] === 1 ? e.soldier.getTotalHp() : e.p[2] === 2 ? e.atkSoldier.getTotalHp() : e.p[2] === 3 ? e.atkSoldier.attr.getAtk() : 0;
    e.value = Math.max(0, share(base, e.p[3], e.p[1]));
    e.soldier.refreshBar();
    e.buff.chekShowArtifactSuitIcon();
  },
  destroy: e => e.soldier.refreshBar(),
  calcShields(e, damage, hit) {
    if (e.value <= 0 || damage <= 0) return 0;
    const taken = Math.min(damage, e.value);
    e.value -= taken;
    const healed = share(taken, e.p[4]);
    if (healed > 0) e.soldier.addHp(healed, hit.atker);
    else e.soldier.refreshBar();
    if (e.value === 0) {
      e.buff.clearAnimEftList(e.p[6]);
      if (e.p[5] === 1) e.buff.removeSelf();
    }
    e.buff.showEftRes(e.p[6]);
    return -taken;
  },
};
