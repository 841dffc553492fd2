// Teams out of the ordinary: one great foe, and duellists who come one after the other.
import { attrdata } from '../rules/attributes';
import { G_BATTLE_ATK_MODE_TAB, SOLDIER_ENTER_STYLE, SOLDIER_SIDE } from '../rules/battle';
import type { Team } from './core/battleconfig';
import { soldiercfg } from './core/soldiercfg';
import { createFighter, createMonsterFighter } from './fightlists';
import type { FieldedHero } from './ports';

/** A great foe's hit points are shown by a panel of the battle screen instead of a bar above him. */
const GREAT = { isBoss: true, isShowHP: false };

/** The world boss, with the hit points that the other players have left him. */
export function worldBoss({ petID, attack, hp, curHp }: { petID: number; attack: number; hp: number; curHp: number }): Team[] {
  const attr = Object.assign(new attrdata(), { _atk: attack, _hp: hp });
  const boss = createFighter(petID, { attr, curHp, centerPosOffset: { x: -140, y: 100 }, ...GREAT }, { teamPos: 1 });
  return [boss ? [boss] : []];
}

/** Foes of a table as great ones: they stand there when the fight begins, and far enough from the edge for their size. */
export function asGreatFoes(teams: Team[]): Team[] {
  for (const foe of teams.flat()) if (foe) Object.assign(foe, GREAT, { centerPosOffset: { x: -80, y: 100 }, style: SOLDIER_ENTER_STYLE.NONE });
  return teams;
}

/** A foe who takes no turns: he answers the count of attacks. scale changes his strengths. His monster table is loaded already. */
export function countingBoss(monsterID: number, scale?: (value: number) => number): Team[] {
  const boss = createMonsterFighter(monsterID, { teamPos: 1 }, scale);
  if (!boss) return [[]];
  boss.attr._speed = 9_999_999_999;
  boss.atkMode = G_BATTLE_ATK_MODE_TAB.ATKCOUNT;
  return asGreatFoes([[boss]]);
}

type Duellist = Pick<FieldedHero, 'petID' | 'level' | 'quality' | 'attr' | 'norSkill' | 'bigSkill'>;
/** Makes each duellist a team of his own, in the middle of the front row. */
export const duellists = (heroes: readonly Duellist[], side: number): soldiercfg[][] =>
  heroes.map(hero => [new soldiercfg({ ...hero, side, teamPos: 2, battlePos: side === SOLDIER_SIDE.OUR ? 2 : 102, style: SOLDIER_ENTER_STYLE.MOVE_IN })]);
