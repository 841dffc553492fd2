// Effects that heal, or change how much heals bring.
import { HEALED, OF } from '../../../rules/battleeffects';
import type { EffectKind, effectentity } from '../effectentity';
import { share } from './change';

function cureBase({ p, soldier, atkSoldier }: effectentity<'cure'>): number {
  if (p.of === OF.cure.FULL) return soldier.getTotalHp();
  return p.of === OF.cure.CASTERS_ATTACK ? atkSoldier.attr.getAtk() : soldier.getTotalHp() - soldier.getCurHp();
}

function heal(e: effectentity<'cure'>) {
  const { soldier, atkSoldier } = e;
  const amount = share(cureBase(e), e.p.rate, e.p.flat);
  if (amount <= 0) return;
  soldier.addHp(amount, atkSoldier);
  e.buff.chekShowArtifactSuitIcon();
}

/** Heals at once and at the end of every round, by a share and a flat amount. */
export const effectentitycure: EffectKind<'cure'> = { active: heal, update: heal };

/** Heals bring more or less. */
export const effectentitycureadd: EffectKind<'cureadd'> = {
  getCureResultValue(e, amount) {
    e.buff.chekShowArtifactSuitIcon();
    return share(amount, e.p.rate);
  },
};

/** When somebody of a side is healed, the bearer loses a share of it, or gains one when the rate is below 0. */
export const effectentitycuretransform: EffectKind<'curetransform'> = {
  onCure(e, healed, dmg) {
    if (healed.side !== (e.p.healed === HEALED.ALLY ? e.soldier.side : e.p.healed === HEALED.FOE ? e.soldier.enemySide : 0)) return;
    e.soldier.addHp(share(Math.ceil(dmg), e.p.rate), e.soldier, true);
  },
};

/** Every blow heals the bearer, by a share and a flat amount. */
export const effectentitygetblood: EffectKind<'getblood'> = {
  checkEffectByAtker(e, _defender, hit) {
    const { soldier } = e;
    const { of, rate, flat } = e.p;
    const { BLOW, ATTACK, FULL } = OF.getblood;
    const base = of === BLOW ? hit.cacuData.dmg : of === ATTACK ? soldier.attr.getAtk() : of === FULL ? soldier.getTotalHp() : 0;
    const amount = share(base, rate, flat);
    if (amount > 0) soldier.addHp(amount, soldier);
    e.buff.chekShowArtifactSuitIcon();
  },
};
