// Effects that change attributes or energy: by an amount, by growth, by a share of somebody, by the number of fighters.
import { AttrIDEnum, attrField, setTypeAttr } from '../../../rules/attributes';
import type { basesoldier } from '../basesoldier';
import type { effectentity, effectkind } from '../effectentity';
import { changeAttr, isSparedBoss, share } from './change';

const { ATK, HP, DEF1, DEF2, DEF, ANG, HPPER, SUBHURT, ADDHURT } = AttrIDEnum;

function give(e: effectentity, value: number): boolean {
  const type = e.p[1];
  if (isSparedBoss(e.soldier, type)) return false;
  if (type === ANG) e.soldier.addEnergy(value);
  else changeAttr(e.soldier, type, value, e.atkSoldier);
  return true;
}

/** 1: an attribute (or energy) changes by an amount from p2 to p3; p4: it is taken back at the end. */
export const effectentityattr: effectkind = {
  active(e) {
    e.value = e.battle.dice.getRandomNum(e.p[2], e.p[3]);
    if (give(e, e.value)) e.buff.chekShowArtifactSuitIcon();
  },
  destroy(e) {
    if (!e.soldier.isDead && e.p[4] === 1) give(e, -e.value);
  },
};

/** An attribute as it is now; the growth of hit points goes by the present ones. */
function now({ attr }: basesoldier, type: number, isGrowth: boolean): number {
  if (type === ATK) return attr.getAtk();
  if (type === HP) return isGrowth ? attr.getCurHp() : attr.getHp();
  if (type === DEF1) return attr.getNorDef();
  if (type === DEF2) return attr.getSpeDef();
  if (type === DEF) return attr.getNorDef() + attr.getSpeDef();
  if (type === SUBHURT) return attr.getSubHurtPer();
  return type === ADDHURT ? attr.getAddHurtPer() : 0;
}

function followGrowth(e: effectentity) {
  const [, watched, step, shown, type, rate, shownToo] = e.p;
  if (e.value) changeAttr(e.soldier, type, -e.value, e.atkSoldier);
  const field = attrField(watched);
  const start = field ? e.soldier.attr.getBaseAttr()[field] : 0;
  // 30 % are three steps of 10 %, though the division says 2.9999…
  const steps = start && step ? Math.floor((now(e.soldier, watched, true) / start - 1) / (step / 10000) + 1e-9) : 0;
  e.value = steps > 0 ? share(now(e.soldier, type, false), rate) * steps : 0;
  if (!e.value) return;
  changeAttr(e.soldier, type, e.value, e.atkSoldier);
  e.buff.showEftRes(shown);
  e.buff.showEftRes(shownToo);
  e.buff.chekShowArtifactSuitIcon();
}

/** 10: for every step (p2) by which an attribute (p1) has grown since the start, another (p4) gains a share (p5). */
export const effectentityattrchange: effectkind = {
  active: followGrowth,
  update: followGrowth,
  destroy(e) {
    if (e.value) changeAttr(e.soldier, e.p[4], -e.value, e.atkSoldier);
  },
};

/** A share of an attribute that a fighter has of his own. */
const ownShare = (soldier: basesoldier, type: number, rate: number) => {
  const field = attrField(type);
  return field ? Math.floor((soldier.attr.attr[field] * rate) / 10000) : 0;
};

/** 23: the caster lends a share (p2) of his attribute (p1); p3: until the end. */
export const effectentityattrshare: effectkind = {
  active(e) {
    if (isSparedBoss(e.soldier, e.p[1])) return;
    e.value = ownShare(e.atkSoldier, e.p[1], e.p[2]);
    changeAttr(e.soldier, e.p[1], e.value, e.atkSoldier);
  },
  destroy(e) {
    if (!e.soldier.isDead && e.value && e.p[3] === 1) changeAttr(e.soldier, e.p[1], -e.value, e.atkSoldier);
  },
};

function transform(e: effectentity, sign: number) {
  changeAttr(e.soldier, e.p[3], sign * e.value, e.atkSoldier);
  if (e.p[4] === 1) changeAttr(e.soldier, e.p[1], -sign * e.value, e.atkSoldier);
}

/** 19: a share (p2) of one attribute (p1) strengthens another (p3); p4: the first loses it, p5: until the end. */
export const effectentityattrtransform: effectkind = {
  active(e) {
    e.value = ownShare(e.soldier, e.p[1], e.p[2]);
    transform(e, 1);
  },
  destroy(e) {
    if (e.p[5] === 1) transform(e, -1);
  },
};

/** Moves an amount; for hit points both bars follow once both attributes have changed. */
function move(e: effectentity, from: basesoldier | undefined, to: basesoldier | undefined) {
  const [, type, amount, , , , lost, gained] = e.p;
  if (type === ANG) {
    from?.addEnergy(-amount);
    to?.addEnergy(amount);
    return;
  }
  const sides = [
    { soldier: from, value: -amount, shown: lost },
    { soldier: to, value: amount, shown: gained },
  ].flatMap(side => (side.soldier ? [{ ...side, soldier: side.soldier, full: side.soldier.getTotalHp() }] : []));
  for (const { soldier, value, shown } of sides) {
    setTypeAttr(soldier.attr.getAddAttr(), value, type);
    if (shown) soldier.battle.moments?.push({ is: 'float', soldier, id: shown });
  }
  if (type === HP || type === HPPER) for (const { soldier, full } of sides) soldier.updateCurHpByBuff(full, e.atkSoldier);
}

/** 16: takes an amount (p2) of an attribute (p1) by chance (p3) for the caster, or (p4 = 2) for one of his side; p5: until the end. */
export const effectentitystealattr: effectkind = {
  active(e) {
    if (e.battle.dice.hits(e.p[3]) && !e.soldier.isDead) {
      const allies = e.p[4] === 2 ? e.battle.living(e.atkSoldier.side) : [];
      const soldier = allies.length ? e.battle.dice.pick(allies) : e.atkSoldier;
      e.changes = [{ soldier, value: e.p[2] }];
      move(e, e.soldier, soldier);
    }
    e.buff.chekShowArtifactSuitIcon();
  },
  destroy(e) {
    const receiver = e.changes?.[0].soldier;
    if (receiver && e.p[5] === 1) move(e, receiver.isDead ? undefined : receiver, e.soldier.isDead ? undefined : e.soldier);
  },
};

function takeBack(e: effectentity) {
  for (const { soldier, value } of e.changes ?? []) changeAttr(soldier, e.p[7], -value, e.atkSoldier);
  e.changes = [];
}

/** 27: some fighters (p4 to p6) gain an attribute (p7) by the number of living or fallen (p3) ones of a side (p2). */
export const effectentitypersoncount: effectkind = {
  onPersonCount(e, opportunity) {
    if (opportunity !== e.p[1]) return;
    takeBack(e);
    const { side, enemySide } = e.soldier;
    const counted = e.p[2] === 1 ? enemySide : side;
    const count = e.battle.soldierList.filter(soldier => soldier.side === counted && soldier.isDead === (e.p[3] !== 1)).length;
    const value = e.p[8] * count;
    e.changes = e.battle.findSoldiers(e.soldier, e.p[5], e.p[6], e.p[4] === 1 ? enemySide : side).map(soldier => ({ soldier, value }));
    for (const { soldier } of e.changes) changeAttr(soldier, e.p[7], value, e.atkSoldier);
  },
  destroy: takeBack,
};
