// Effects that hurt, or change how much blows hurt.
import { BATTLE_EFFECTS, BUFF_TYPE, OF, OPPORTUNITY, RELEASE } from '../../../rules/battleeffects';
import { constants } from '../../../rules/constants';
import type { basesoldier } from '../basesoldier';
import type { EffectKind, effectentity } from '../effectentity';
import type { BuffRow, Effect } from '../tables';
import { chosen, matches, share } from './change';

const ADDED = OF.added;

/** What a share is taken of; any other number: the caster's full hit points. */
function baseOf(e: effectentity<'added'>, which: number): number {
  const { soldier, atkSoldier } = e;
  if (which === ADDED.FULL) return soldier.getTotalHp();
  if (which === ADDED.PRESENT) return soldier.getCurHp();
  if (which === ADDED.CASTERS_ATTACK) return atkSoldier.attr.getAtk();
  return which === ADDED.LOST ? soldier.getTotalHp() - soldier.getCurHp() : atkSoldier.getTotalHp();
}

/** A share plus a flat part; only the flat part counts against a fighter who is immune to shares of hit points. */
const shareFor = (e: effectentity<'added'>, base: number, rate: number, flat: number, isOfHp: boolean) =>
  isOfHp && e.soldier.buff.isImmunityByType(constants.IM_PERHP) ? e.p.flat : share(base, rate, flat);

const capped = (e: effectentity<'added'>, amount: number, isOfHp = e.p.capOf !== ADDED.CASTERS_ATTACK) =>
  e.p.capOf > 0 ? Math.min(amount, shareFor(e, baseOf(e, e.p.capOf === ADDED.LOST ? 0 : e.p.capOf), e.p.capRate, 0, isOfHp)) : amount;

function tick(e: effectentity<'added'>) {
  const { of, rate, flat } = e.p;
  if (of === ADDED.TAKEN || of === ADDED.DEALT) return;
  const amount = capped(e, shareFor(e, baseOf(e, of), rate, flat, of !== ADDED.CASTERS_ATTACK));
  if (amount <= 0) return;
  e.buff.showEftRes(e.p.look);
  e.soldier.addHp(-amount, e.atkSoldier);
  e.buff.chekShowArtifactSuitIcon();
}

/** Hurts every round by a share and a flat amount, or adds them to the blows that the bearer takes or deals. */
export const effectentityadded: EffectKind<'added'> = {
  active(e) {
    if (e.p.isAtOnce) tick(e);
  },
  update: tick,
  checkEffectBySelf(e, hit) {
    if (e.p.of !== ADDED.TAKEN) return;
    e.soldier.addHp(-capped(e, share(hit.cacuData.dmg, e.p.rate, e.p.flat)), hit.atker);
    e.buff.chekShowArtifactSuitIcon();
  },
  checkEffectByAtker(e, defender, hit) {
    if (e.p.of !== ADDED.DEALT) return;
    const isOfHp = e.p.capOf !== ADDED.CASTERS_ATTACK && !e.soldier.buff.checkIgnoreBuffByEffect(e, OPPORTUNITY.ignorebuff.ACTS);
    defender.addHp(-capped(e, share(hit.cacuData.dmg, e.p.rate, e.p.flat), isOfHp), e.soldier);
    e.buff.chekShowArtifactSuitIcon();
  },
};

function bounceStat({ attr }: basesoldier, which: number): number {
  if (which === OF.bounce.OUTER_DEFENCE) return attr.getNorDef();
  if (which === OF.bounce.INNER_DEFENCE) return attr.getSpeDef();
  if (which === OF.bounce.ATTACK) return attr.getAtk();
  return which === OF.bounce.FULL ? attr.getHp() : 0;
}

/** Gives back a share of a blow and of the bearer's own strength, by chance. */
export const effectentitybounce: EffectKind<'bounce'> = {
  checkEffectBySelf(e, hit) {
    const { source, flat, rate, stat, statFlat, statRate, chance } = e.p;
    if (!matches(source, hit.dmgType)) return;
    const own = share(bounceStat(e.soldier, stat), statRate, statFlat);
    const amount = own + (hit.atker.buff.isImmunityByType(constants.IM_PERHP) ? 0 : share(hit.cacuData.dmg, rate, flat));
    if (!e.battle.dice.hits(chance) || amount <= 0) return;
    hit.atker.addHp(-amount, hit.atker);
    e.buff.showEftRes(e.p.look);
    e.buff.chekShowArtifactSuitIcon();
  },
};

/** Changes damage (and heals) that the bearer takes or deals, after everything else. */
export const effectentityhurtaddrelief: EffectKind<'hurtaddrelief'> = {
  calcFinalDamage(e, { cacuData, dmgType, dmgCount }, role) {
    if (role !== e.p.role || !matches(e.p.source, dmgType) || !matches(e.p.aimedAt, dmgCount)) return;
    cacuData.dmg += share(cacuData.dmg, e.p.rate);
    if (e.p.isOnce) e.removeSelf();
  },
};

/** A shield of a fixed amount, as a buff that no table knows. */
const SAVED: BuffRow = {
  buffID: 99999,
  buffType: BUFF_TYPE.PASSING,
  ReplaceRule: 4,
  MaxAddTimes: 1,
  level: 1,
  round: 99999,
  DispelBufByFlag: [],
  dispelPct: 0,
  effect: {},
  icon: '',
  bResID: 0,
  eResID: 0,
  endBuff: [],
  endPct: 0,
};
function shield(soldier: basesoldier, amount: number, caster: basesoldier) {
  const effect: Effect<'shields'> = {
    row: { effectID: 0, groupID: BATTLE_EFFECTS.shields.groupID },
    kind: 'shields',
    p: { flat: amount, of: 0, rate: 0, healRate: 0, isBuffEnded: true, look: 0 },
  };
  soldier.buff.addMade(SAVED, caster, [effect]);
}

/** Sums what the bearer suffers; at the end a share of it hurts, shields or heals some fighters. */
export const effectentityhurtchange: EffectKind<'hurtchange'> = {
  onHurtTotal(e, dmg) {
    e.value += dmg;
  },
  destroy(e) {
    const { count, release, isSplit, rate } = e.p;
    if (isSplit && !count) return;
    const amount = Math.floor((e.value * rate) / 10000 / (isSplit ? count : 1));
    for (const soldier of chosen(e)) {
      if (release === RELEASE.SHIELD) shield(soldier, amount, e.soldier);
      else soldier.addHp(release === RELEASE.DAMAGE ? -amount : amount, e.atkSoldier);
    }
  },
};

/** Blows of the bearer ignore a share of one or both defences, by chance. */
export const effectentityneglectdef: EffectKind<'neglectdef'> = {
  getNeglectDefResult(e, defence, source) {
    if (!matches(e.p.source, source) || !e.battle.dice.hits(e.p.chance)) return 0;
    e.buff.chekShowArtifactSuitIcon();
    return Math.floor((defence * e.p.rate) / 10000);
  },
};

/** Does nothing by itself. */
export const effectentityhurttransfer: EffectKind<'hurttransfer'> = {};
