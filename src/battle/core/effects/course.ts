// Effects on the course of the battle: an extra skill, another place on the grid.
import { G_BATTLE_COL, SOLDIER_SIDE } from '../../../rules/battle';
import type { effectentity, effectkind } from '../effectentity';
import { column, row } from '../findtarget';

/** 11: by chance (p3) the bearer gains a turn with his normal (p1 = 1) or big skill (2) or another one (p2); p4: the effect is then used up. */
export const effectentitynextskill: effectkind = {
  active(e) {
    const { skill } = e.soldier;
    if (e.battle.dice.hits(e.p[3])) {
      skill.pushExtraSkill(e.p[1] === 1 ? skill.getNorSkill().getId() : e.p[1] === 2 ? skill.getBigSkill().getId() : e.p[2]);
      e.buff.chekShowArtifactSuitIcon();
    }
    if (e.p[4] === 1) e.removeSelf();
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

function move(e: effectentity) {
  if (e.p[1] === 1) step(e, 1, G_BATTLE_COL);
  else if (e.p[1] === 2) step(e, 2, -G_BATTLE_COL);
  else collect(e);
}

/** 14: knocks the bearer back, pulls him forward or gathers others behind him (p1), now and with every hit on him. */
export const effectentitychangepos: effectkind = { active: move, checkEffectBySelf: move };
