// Fights that the server fights itself, with the core that the players' devices use. Reports are believed; where others compete for what hangs on one,
// these fights tell how much of it can be true.
import pet from '../../content/tables/pet';
import petstarlv from '../../content/tables/petstarlv';
import type { battleconfig, Team } from '../../src/battle/core/battleconfig';
import { battlecore } from '../../src/battle/core/battlecore';
import { skilldata } from '../../src/battle/core/skilldata';
import { soldiercfg } from '../../src/battle/core/soldiercfg';
import { buffRefs } from '../../src/battle/core/tables';
import { MAIN_SLOT } from '../../src/rules/arrays';
import type { attrdata } from '../../src/rules/attributes';
import { SOLDIER_SIDE } from '../../src/rules/battle';
import { sumBy } from '../../src/rules/maths';
import { readAttributes, writeAttributes } from '../../src/rules/power';
import { awakenedSkills } from '../../src/rules/training';
import { modules, type Player } from '../frame';
import { readBattleTables } from './battletables';
import { fieldedTeam, ownThings } from './heroes';
import { rowOf, rowsOf } from './tables';

/** The fights that are tried, and how much further than the best of them a real one may go: of 25,000, none went beyond 1.8 times. */
const FIGHTS = 8;
const MARGIN = 2;

/** A great foe, who stands alone. */
export interface GreatFoe {
  petID: number;
  attr: attrdata;
  /** Hit points that others have left him; without them, all. */
  curHp?: number;
  place?: number;
}

/** The player's team of six against a great foe, as his device has them. */
export function battleAgainst(p: Player, battleType: number, { petID, attr, curHp = -1, place = 1 }: GreatFoe): battleconfig {
  readBattleTables();
  const ours = fieldedTeam(p, battleType).map(([id, hero, attr]) => {
    const arms = [...modules.values()].flatMap(module => module.arms?.(p, id, ownThings(id, hero)) ?? []);
    const skills = awakenedSkills(rowsOf(petstarlv), rowOf(pet, hero.id)!, hero.awake).map(
      ({ skillID }, i) => new skilldata(arms.map(({ skills }) => skills?.[i]).find(Boolean) ?? skillID),
    );
    const buffList = arms.flatMap(({ buffs }) => buffRefs(buffs));
    const places = { teamPos: hero.formation, battlePos: hero.formation_p, side: SOLDIER_SIDE.OUR };
    return new soldiercfg({
      petID: hero.id,
      level: hero.level,
      battleType,
      attr: readAttributes(writeAttributes(attr)),
      buffList,
      norSkill: skills[0],
      bigSkill: skills[1],
      ...places,
    });
  });
  const { skill, skill1 } = rowOf(pet, petID)!;
  const skills = { norSkill: new skilldata(skill), bigSkill: new skilldata(skill1) };
  const foe = new soldiercfg({ petID, attr, curHp, battleType, ...skills, teamPos: place, battlePos: 100 + place, side: SOLDIER_SIDE.ENEMY, isBoss: true });
  return {
    battleType,
    ourFightList: [ours],
    enemyFightList: [[foe]] satisfies Team[],
    battleZhenFaBuffList: [[[...modules.values()].flatMap(module => module.teamBuffs?.(p, MAIN_SLOT) ?? [])], []],
  };
}

/** The damage that the great foe takes in one fight. What heals him isn't taken off. */
export function damageIn(config: battleconfig, seed: number): number {
  const battle = new battlecore(config, seed);
  battle.moments = [];
  battle.run();
  return sumBy(battle.moments, moment => (moment.is === 'hp' && moment.soldier.soldierCfg.isBoss ? Math.max(0, Math.floor(moment.dg)) : 0));
}

/** What is believed of the damage that a player reports: no more than his team can do. */
export function credibleDamage(p: Player, battleType: number, foe: GreatFoe, reported: number): number {
  const config = battleAgainst(p, battleType, foe);
  let most = 0;
  for (let seed = 1; seed <= FIGHTS && most < reported; seed++) most = Math.max(most, Math.ceil(MARGIN * damageIn(config, seed)));
  return Math.max(0, Math.min(reported, most));
}
