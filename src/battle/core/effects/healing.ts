// Effects that heal, or change how much heals bring.
import type { effectentity, effectkind } from '../effectentity';
import { share } from './change';

function heal(e: effectentity) {
  const { soldier, atkSoldier } = e;
  const base = e.p[1] === 1 ? soldier.getTotalHp() : e.p[1] === 2 ? atkSoldier.attr.getAtk() : soldier.getTotalHp() - soldier.getCurHp();
  const amount = share(base, e.p[2], e.p[3]);
  if (amount <= 0) return;
  soldier.addHp(amount, atkSoldier);
  e.buff.chekShowArtifactSuitIcon();
}

/** 5: heals at once and at the end of every round by a share (p2) of p1 and a flat amount (p3). */
export const effectentitycure: effectkind = { active: heal, update: heal };

/** 13: heals bring more or less by p1. */
export const effectentitycureadd: effectkind = {
  getCureResultValue(e, amount) {
    e.buff.chekShowArtifactSuitIcon();
    return share(amount, e.p[1]);
  },
};

/** 25: when somebody of a side (p1) is healed, the bearer gains or loses a share (p2) of it. */
export const effectentitycuretransform: effectkind = {
  onCure(e, healed, dmg) {
    if (healed.side !== (e.p[1] === 1 ? e.soldier.side : e.p[1] === 2 ? e.soldier.enemySide : 0)) return;
    e.soldier.addHp(share(Math.ceil(dmg), e.p[2]), e.soldier, true);
  },
};

/** 3: every blow heals the bearer by a share (p3) of p1 and a flat amount (p2). */
export const effectentitygetblood: effectkind = {
  checkEffectByAtker(e, _defender, hit) {
    const { soldier } = e;
    const base = e.p[1] === 1 ? hit.cacuData.dmg : e.p[1] === 2 ? soldier.attr.getAtk() : e.p[1] === 3 ? soldier.getTotalHp() : 0;
    const amount = share(base, e.p[3], e.p[2]);
    if (amount > 0) soldier.addHp(amount, soldier);
    e.buff.chekShowArtifactSuitIcon();
  },
};
