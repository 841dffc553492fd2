// Effects that hurt, or change how much blows hurt.
import { constants } from '../../../rules/constants';
import type { basesoldier } from '../basesoldier';
import { buffentity } from '../buffentity';
import type { effectentity, effectkind } from '../effectentity';
import type { BuffRow } from '../tables';
import { matches, share } from './change';

/** The values of p1 for kind 6: what the added damage is a share of, or which blows it adds to. */
const ADDED = { FULL: 1, PRESENT: 2, ATTACK: 3, TAKEN: 4, DEALT: 6, LOST: 7 };

/** What a share is taken of; any other number: the caster's full hit points. */
function baseOf(e: effectentity, which: number): number {
  const { soldier, atkSoldier } = e;
  if (which === ADDED.FULL) return soldier.getTotalHp();
  if (which === ADDED.PRESENT) return soldier.getCurHp();
  if (which === ADDED.ATTACK) return atkSoldier.attr.getAtk();
  return which === ADDED.LOST ? soldier.getTotalHp() - soldier.getCurHp() : atkSoldier.getTotalHp();
}

/** A share plus a flat part; only the flat part counts against a fighter who is immune to shares of hit points. */
const shareFor = (e: effectentity, base: number, rate: number, flat: number, isOfHp: boolean) =>
  isOfHp && e.soldier.buff.isImmunityByType(constants.IM_PERHP) ? e.p[3] : share(base, rate, flat);

const capped = (e: effectentity, amount: number, isOfHp = e.p[5] !== ADDED.ATTACK) =>
  e.p[5] > 0 ? Math.min(amount, shareFor(e, baseOf(e, e.p[5] === ADDED.LOST ? 0 : e.p[5]), e.p[6], 0, isOfHp)) : amount;

function tick(e: effectentity) {
  const mode = e.p[1];
  if (mode === ADDED.TAKEN || mode === ADDED.DEALT) return;
  const amount = capped(e, shareFor(e, baseOf(e, mode), e.p[2], e.p[3], mode !== ADDED.ATTACK));
  if (amount <= 0) return;
  e.buff.showEftRes(e.p[4]);
  e.soldier.addHp(-amount, e.atkSoldier);
  e.buff.chekShowArtifactSuitIcon();
}

/** 6: hurts every round, or adds a share (p2) and a flat amount (p3) to blows taken or dealt (p1); p5 and p6 cap it, p7: also at once. */
export const effectentityadded: effectkind = {
  active(e) {
    if (e.p[7] === 1) tick(e);
  },
  update: tick,
  checkEffectBySelf(e, hit) {
    if (e.p[1] !== ADDED.TAKEN) return;
    e.soldier.addHp(-capped(e, share(hit.cacuData.dmg, e.p[2], e.p[3])), hit.atker);
    e.buff.chekShowArtifactSuitIcon();
  },
  checkEffectByAtker(e, defender, hit) {
    if (e.p[1] !== ADDED.DEALT) return;
    const isOfHp = e.p[5] !== ADDED.ATTACK && !e.soldier.buff.checkIgnoreBuffByEffect(e, 1);
    defender.addHp(-capped(e, share(hit.cacuData.dmg, e.p[2], e.p[3]), isOfHp), e.soldier);
    e.buff.chekShowArtifactSuitIcon();
  },
};

function bounceStat({ attr }: basesoldier, which: number): number {
  if (which === 1) return attr.getNorDef();
  if (which === 2) return attr.getSpeDef();
  if (which === 3) return attr.getAtk();
  return which === 4 ? attr.getHp() : 0;
}

/** 4: gives back a share (p3) of a blow and of the bearer's own strength (p4 to p6), by chance (p8). */
export const effectentitybounce: effectkind = {
  checkEffectBySelf(e, hit) {
    if (!matches(e.p[1], hit.dmgType)) return;
    const own = share(bounceStat(e.soldier, e.p[4]), e.p[6], e.p[5]);
    const amount = own + (hit.atker.buff.isImmunityByType(constants.IM_PERHP) ? 0 : share(hit.cacuData.dmg, e.p[3], e.p[2]));
    if (!e.battle.dice.hits(e.p[8]) || amount <= 0) return;
    hit.atker.addHp(-amount, hit.atker);
    e.buff.showEftRes(e.p[7]);
    e.buff.chekShowArtifactSuitIcon();
  },
};

/** 26: finally changes, by p4, damage (and heals) taken or dealt (p1) of a source (p2) and count (p3); p5: once. */
export const effectentityhurtaddrelief: effectkind = {
  calcFinalDamage(e, { cacuData, dmgType, dmgCount }, role) {
    if (role !== e.p[1] || !matches(e.p[2], dmgType) || !matches(e.p[3], dmgCount)) return;
    cacuData.dmg += share(cacuData.dmg, e.p[4]);
    if (e.p[5] === 1) e.removeSelf();
  },
};

/** A shield of a fixed amount, as a buff that no table knows. */
const SAVED: BuffRow = {
  buffID: 99999,
  buffType: 1,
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
  soldier.buff.add(new buffentity(SAVED, soldier, caster, 0, [{ row: { effectID: 0, groupID: 9 }, p: [0, amount, 0, 0, 0, 1, 0, 0, 0, 0, 0] }]));
}

/** 21: sums what the bearer suffers; at the end a share (p6) of it hurts, shields or heals (p4) some fighters (p1 to p3). */
export const effectentityhurtchange: effectkind = {
  onHurtTotal(e, dmg) {
    e.value += dmg;
  },
  destroy(e) {
    const [, side, order, count, release, isSplit, rate] = e.p;
    if (isSplit === 1 && !count) return;
    const amount = Math.floor((e.value * rate) / 10000 / (isSplit === 1 ? count : 1));
    for (const soldier of e.battle.findSoldiers(e.soldier, order, count, side === 1 ? e.soldier.enemySide : e.soldier.side)) {
      if (release === 2) shield(soldier, amount, e.soldier);
      else soldier.addHp(release === 1 ? -amount : amount, e.atkSoldier);
    }
  },
};

/** 12: blows of the bearer ignore a share (p3) of one or both defences (p2), by chance (p1). */
export const effectentityneglectdef: effectkind = {
  getNeglectDefResult(e, defence, kind) {
    if (!matches(e.p[2], kind) || !e.battle.dice.hits(e.p[1])) return 0;
    e.buff.chekShowArtifactSuitIcon();
    return Math.floor((defence * e.p[3]) / 10000);
  },
};

/** 20: does nothing by itself. */
export const effectentityhurttransfer: effectkind = {};
