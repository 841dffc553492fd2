// Effects that change attributes or energy: by an amount, by growth, by a share of somebody, by the number of fighters.
import { AttrIDEnum, attrField, setTypeAttr } from '../../../rules/attributes';
import { COUNTED, RECEIVER, SIDE } from '../../../rules/battleeffects';
import type { basesoldier } from '../basesoldier';
import type { EffectKind, effectentity } from '../effectentity';
import { changeAttr, chosen, isSparedBoss, share } from './change';

const { ATK, HP, DEF1, DEF2, DEF, ANG, HPPER, SUBHURT, ADDHURT } = AttrIDEnum;

function give(e: effectentity<'attr'>, value: number): boolean {
  const type = e.p.attribute;
  if (isSparedBoss(e.soldier, type)) return false;
  if (type === ANG) e.soldier.addEnergy(value);
  else changeAttr(e.soldier, type, value, e.atkSoldier);
  return true;
}

/** An attribute (or energy) changes by an amount that is drawn between the least and the most. */
export const effectentityattr: EffectKind<'attr'> = {
  active(e) {
    e.value = e.battle.dice.getRandomNum(e.p.least, e.p.most);
    if (give(e, e.value)) e.buff.chekShowArtifactSuitIcon();
  },
  destroy(e) {
    if (!e.soldier.isDead && e.p.isTakenBack) give(e, -e.value);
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

function followGrowth(e: effectentity<'attrchange'>) {
  const { watched, step, attribute, rate, look, secondLook } = e.p;
  if (e.value) changeAttr(e.soldier, attribute, -e.value, e.atkSoldier);
  const field = attrField(watched);
  const start = field ? e.soldier.attr.getBaseAttr()[field] : 0;
  // 30 % are three steps of 10 %, though the division says 2.9999…
  const steps = start && step ? Math.floor((now(e.soldier, watched, true) / start - 1) / (step / 10000) + 1e-9) : 0;
  e.value = steps > 0 ? share(now(e.soldier, attribute, false), rate) * steps : 0;
  if (!e.value) return;
  changeAttr(e.soldier, attribute, e.value, e.atkSoldier);
  e.buff.showEftRes(look);
  e.buff.showEftRes(secondLook);
  e.buff.chekShowArtifactSuitIcon();
}

/** For every step by which an attribute has grown since the start, another gains a share. */
export const effectentityattrchange: EffectKind<'attrchange'> = {
  active: followGrowth,
  update: followGrowth,
  destroy(e) {
    if (e.value) changeAttr(e.soldier, e.p.attribute, -e.value, e.atkSoldier);
  },
};

/** A share of an attribute that a fighter has of his own. */
const ownShare = (soldier: basesoldier, type: number, rate: number) => {
  const field = attrField(type);
  return field ? Math.floor((soldier.attr.attr[field] * rate) / 10000) : 0;
};

/** The caster lends a share of his attribute, and keeps it himself. */
export const effectentityattrshare: EffectKind<'attrshare'> = {
  active(e) {
    const { attribute, rate } = e.p;
    if (isSparedBoss(e.soldier, attribute)) return;
    e.value = ownShare(e.atkSoldier, attribute, rate);
    changeAttr(e.soldier, attribute, e.value, e.atkSoldier);
  },
  destroy(e) {
    if (!e.soldier.isDead && e.value && e.p.isTakenBack) changeAttr(e.soldier, e.p.attribute, -e.value, e.atkSoldier);
  },
};

function transform(e: effectentity<'attrtransform'>, sign: number) {
  changeAttr(e.soldier, e.p.to, sign * e.value, e.atkSoldier);
  if (e.p.isMoved) changeAttr(e.soldier, e.p.from, -sign * e.value, e.atkSoldier);
}

/** A share of one attribute strengthens another; the first may lose it. */
export const effectentityattrtransform: EffectKind<'attrtransform'> = {
  active(e) {
    e.value = ownShare(e.soldier, e.p.from, e.p.rate);
    transform(e, 1);
  },
  destroy(e) {
    if (e.p.isTakenBack) transform(e, -1);
  },
};

/** Moves an amount; for hit points both bars follow once both attributes have changed. */
function move(e: effectentity<'stealattr'>, from: basesoldier | undefined, to: basesoldier | undefined) {
  const { attribute, amount, lossLook, gainLook } = e.p;
  if (attribute === ANG) {
    from?.addEnergy(-amount);
    to?.addEnergy(amount);
    return;
  }
  const sides = [
    { soldier: from, value: -amount, look: lossLook },
    { soldier: to, value: amount, look: gainLook },
  ].flatMap(side => (side.soldier ? [{ ...side, soldier: side.soldier, full: side.soldier.getTotalHp() }] : []));
  for (const { soldier, value, look } of sides) {
    setTypeAttr(soldier.attr.getAddAttr(), value, attribute);
    if (look) soldier.battle.moments?.push({ is: 'float', soldier, id: look });
  }
  if (attribute === HP || attribute === HPPER) for (const { soldier, full } of sides) soldier.updateCurHpByBuff(full, e.atkSoldier);
}

/** By chance, takes an amount of an attribute (or energy) from the bearer, for the caster or for one of his side. */
export const effectentitystealattr: EffectKind<'stealattr'> = {
  active(e) {
    if (e.battle.dice.hits(e.p.chance) && !e.soldier.isDead) {
      const allies = e.p.receiver === RECEIVER.stealattr.ALLY_OF_CASTER ? e.battle.living(e.atkSoldier.side) : [];
      const soldier = allies.length ? e.battle.dice.pick(allies) : e.atkSoldier;
      e.changes = [{ soldier, value: e.p.amount }];
      move(e, e.soldier, soldier);
    }
    e.buff.chekShowArtifactSuitIcon();
  },
  destroy(e) {
    const receiver = e.changes?.[0].soldier;
    if (receiver && e.p.isTakenBack) move(e, receiver.isDead ? undefined : receiver, e.soldier.isDead ? undefined : e.soldier);
  },
};

function takeBack(e: effectentity<'personcount'>) {
  for (const { soldier, value } of e.changes ?? []) changeAttr(soldier, e.p.attribute, -value, e.atkSoldier);
  e.changes = [];
}

/** Some fighters gain an amount of an attribute for each living, or each fallen, fighter of a side. */
export const effectentitypersoncount: EffectKind<'personcount'> = {
  onPersonCount(e, opportunity) {
    if (opportunity !== e.p.opportunity) return;
    takeBack(e);
    const { side, enemySide } = e.soldier;
    const counted = e.p.counted === SIDE.FOES ? enemySide : side;
    const count = e.battle.soldierList.filter(soldier => soldier.side === counted && soldier.isDead === (e.p.condition !== COUNTED.LIVING)).length;
    const value = e.p.amount * count;
    e.changes = chosen(e).map(soldier => ({ soldier, value }));
    for (const { soldier } of e.changes) changeAttr(soldier, e.p.attribute, value, e.atkSoldier);
  },
  destroy: takeBack,
};
