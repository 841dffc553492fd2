// Effects on the course of the battle: an extra skill, another place on the grid.
import { G_BATTLE_COL, SOLDIER_SIDE } from '../../../rules/battle';
import { MOVE, SKILL } from '../../../rules/battleeffects';
import type { EffectKind, effectentity } from '../effectentity';
import { column, row } from '../findtarget';

/** By chance the bearer gains a turn with his normal skill, his big one or another. */
export const effectentitynextskill: EffectKind<'nextskill'> = {
  active(e) {
    const { skill } = e.soldier;
    const { type, chance } = e.p;
    if (e.battle.dice.hits(chance)) {
      skill.pushExtraSkill(type === SKILL.BASIC ? skill.getNorSkill().getId() : type === SKILL.BIG ? skill.getBigSkill().getId() : e.p.skill);
      e.buff.chekShowArtifactSuitIcon();
    }
    if (e.p.isOnce) e.removeSelf();
  },
};

const standing = (e: effectentity, pos: number) => e.battle.soldierList.find(one => !one.isDead && one.getCurBattlePos() === pos);

/** One row back or forward, when nobody stands there. */
function step(e: effectentity, fromRow: number, by: number) {
  const pos = e.soldier.getCurBattlePos();
  if (row(pos) === fromRow && !standing(e, pos + by)) e.soldier.setCurBattlePos(pos + by);
}

/** Neighbours close ranks on the bearer's column, unless he stands in front of somebody. */
function collect(e: effectentity) {
  const { side } = e.soldier;
  const pos = e.soldier.getCurBattlePos();
  const lane = column(pos);
  if (e.battle.living(side).some(one => column(one.getCurBattlePos()) === lane && one.getCurBattlePos() > pos)) return;
  const front = lane + (side === SOLDIER_SIDE.OUR ? 0 : 100);
  for (const empty of [front, front + G_BATTLE_COL]) {
    if (standing(e, empty)) continue;
    const beside = (at: number) => Math.abs(at - empty) === 1 && row(at) === row(empty);
    e.battle.soldierList.find(one => !one.isDead && beside(one.getCurBattlePos()))?.setCurBattlePos(empty);
  }
}

function move(e: effectentity<'changepos'>) {
  if (e.p.move === MOVE.BACK) step(e, 1, G_BATTLE_COL);
  else if (e.p.move === MOVE.FORWARD) step(e, 2, -G_BATTLE_COL);
  else collect(e);
}

/** Knocks the bearer back, pulls him forward or gathers others behind him, now and with every hit on him. */
export const effectentitychangepos: EffectKind<'changepos'> = { active: move, checkEffectBySelf: move };
