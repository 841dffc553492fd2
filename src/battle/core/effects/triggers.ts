// Effects that give further buffs when something happens in the battle.
import type { basesoldier } from '../basesoldier';
import { BLOW, type effectentity, type effectkind } from '../effectentity';
import { buffRefs, numbers } from '../tables';
import { matches } from './change';

/** Rolls for each buff of a list by itself and gives what hits; answers whether any did. A buff without a chance never comes. */
function give(e: effectentity, target: basesoldier, buffs: number, chances: number): boolean {
  const rates = numbers(e.text(chances));
  let hit = false;
  buffRefs(e.text(buffs)).forEach(([id, level], i) => {
    if (!e.battle.dice.hits(rates[i] ?? 0)) return;
    hit = true;
    target.buff.trigBuff(id, level, e.soldier);
  });
  return hit;
}

/** 8: who hits the bearer gets buffs (p3), or (p1 = 1) gives them to him; one chance (p2) for all. */
export const effectentitybyatkadd: effectkind = {
  checkEffectBySelf(e, { atker }) {
    if (!e.battle.dice.hits(e.p[2])) return;
    const [target, caster] = e.p[1] === 1 ? [e.soldier, atker] : [atker, e.soldier];
    for (const [id, level] of buffRefs(e.text(3))) {
      target.buff.trigBuff(id, level, caster);
      e.buff.chekShowArtifactSuitIcon();
    }
  },
};

/** 24: at an opportunity (p1) of a hit of a source (p2) and count (p3), some fighters (p4 to p6) get buffs (p7, p8); p9: once. */
export const effectentityhurtsource: effectkind = {
  onHurtSource(e, opportunity, dmgType, dmgCount) {
    if (opportunity !== e.p[1] || !matches(e.p[2], dmgType) || !matches(e.p[3], dmgCount)) return;
    for (const soldier of e.battle.findSoldiers(e.soldier, e.p[5], e.p[6], e.p[4] === 1 ? e.soldier.enemySide : e.soldier.side)) give(e, soldier, 8, 7);
    if (e.p[9] === 1) e.removeSelf();
  },
};

/** 15: after a blow that meets a condition (p1, p2) the bearer or (p3 = 1) who was hit gets buffs (p4, p5); p6: then the buff goes. */
export const effectentitystatus: effectkind = {
  onBlow(e, moment, status, hit) {
    const [, awaited, wanted] = e.p;
    if (moment !== awaited) return;
    const has = () => hit.buff.getBuffEntityList().some(buff => buff.getBuffID() === wanted);
    if (moment === BLOW.HAS_BUFF ? !has() : moment === BLOW.HAS_NO_BUFF ? has() : status !== wanted) return;
    if (give(e, e.p[3] === 1 ? hit : e.soldier, 4, 5)) e.buff.chekShowArtifactSuitIcon();
    if (e.p[6] === 1) e.buff.removeSelf();
  },
};

/** What a condition measures of a fighter. */
function measure(soldier: basesoldier, what: number): number {
  if (what === 1) return soldier.getCurHp() / soldier.getTotalHp();
  if (what === 2) return soldier.getEnergy();
  return what === 3 ? soldier.battle.soldierList.filter(one => !one.isDead).length : 0;
}

function meets(e: effectentity, soldier: basesoldier): boolean {
  const value = measure(soldier, e.p[3]);
  const threshold = e.p[3] === 1 ? e.p[5] / 10000 : e.p[5];
  return [false, threshold < value, threshold > value, threshold === value, threshold <= value, threshold >= value][e.p[4]] ?? false;
}

/** Whose condition (p2) counts: nobody's, the bearer's, that of a target, of somebody of either side. */
function isMet(e: effectentity, positions: readonly number[]): boolean {
  const { battle, soldier } = e;
  const meetsIt = (one: basesoldier | undefined) => !!one && meets(e, one);
  if (e.p[2] === 0) return true;
  if (e.p[2] === 1) return meets(e, soldier);
  if (e.p[2] === 2) return positions.map(pos => battle.getSoldierByBattlePos(pos)).some(one => !one?.isDead && meetsIt(one));
  const side = e.p[2] === 3 ? soldier.side : e.p[2] === 4 ? soldier.enemySide : 0;
  return battle.soldierList.some(one => one.side === side && meetsIt(one));
}

/** 18: at an opportunity (p1) and under a condition (p2 to p5), some fighters (p6 to p8) get buffs (p9, p10). */
export const effectentitypassive: effectkind = {
  activePassive(e, opportunity, positions = []) {
    if (opportunity !== e.p[1] || !isMet(e, positions)) return;
    const targets = e.battle.findSoldiers(e.soldier, e.p[7], e.p[8], e.p[6] === 1 ? e.soldier.enemySide : e.soldier.side);
    if (targets.map(target => give(e, target, 10, 9)).some(Boolean)) e.buff.chekShowArtifactSuitIcon();
  },
};
