// Changing an attribute of a fighter while a buff lasts, as most kinds of effects do it.
import { AttrIDEnum, setTypeAttr } from '../../../rules/attributes';
import { G_IS_BOSS_BATTLE_TYPE_TAB, SOLDIER_SIDE } from '../../../rules/battle';
import { SIDE } from '../../../rules/battleeffects';
import type { basesoldier } from '../basesoldier';
import type { effectentity } from '../effectentity';

const isHp = (type: number) => type === AttrIDEnum.HP || type === AttrIDEnum.HPPER;

/** Adds to an attribute; with the full hit points the present ones change in proportion. */
export function changeAttr(soldier: basesoldier, type: number, value: number, source: basesoldier) {
  const full = isHp(type) ? soldier.getTotalHp() : 0;
  setTypeAttr(soldier.attr.getAddAttr(), value, type);
  if (isHp(type)) soldier.updateCurHpByBuff(full, source);
}

/** The great foe of a boss battle keeps his hit points, whatever effects say. */
export const isSparedBoss = (soldier: basesoldier, type: number) =>
  isHp(type) && soldier.side === SOLDIER_SIDE.ENEMY && !!G_IS_BOSS_BATTLE_TYPE_TAB[soldier.battle.battleType];

/** The fighters whom an effect concerns. */
export const chosen = ({ soldier, p: { side, order, count } }: effectentity<'hurtchange' | 'hurtsource' | 'passive' | 'personcount'>) =>
  soldier.battle.findSoldiers(soldier, order, count, side === SIDE.FOES ? soldier.enemySide : soldier.side);

/** Whether a source or count of damage is the wanted one; 1 stands for any. */
export const matches = (wanted: number, given: number) => wanted === 1 || wanted === given;

/** A share in 1/10000, rounded up, and a flat part. */
export const share = (base: number, rate: number, flat = 0) => Math.ceil((base * rate) / 10000 + flat);
