// Battles without a game around them: the battle's tables straight from their sources, and teams drawn from all heroes and foes.
import activeskill from '../../content/tables/activeskill';
import buff from '../../content/tables/buff';
import effect from '../../content/tables/effect';
import pet from '../../content/tables/pet';
import petstarlv from '../../content/tables/petstarlv';
import { type FullRow, rowOf, rowsOf } from '../../server/tables';
import type { battleconfig } from '../../src/battle/core/battleconfig';
import { battlecore } from '../../src/battle/core/battlecore';
import { dice } from '../../src/battle/core/dice';
import { skilldata } from '../../src/battle/core/skilldata';
import { soldiercfg } from '../../src/battle/core/soldiercfg';
import { type BuffRow, type PetRow, type SkillRow, tables } from '../../src/battle/core/tables';
import { mergeBuffs } from '../../src/foundation/lookups';
import { attrdata } from '../../src/rules/attributes';
import { G_BATTLE_TYPE_TAB, SOLDIER_SIDE } from '../../src/rules/battle';
import { fighter, JOB_NAMES, JOBS } from '../../src/rules/fighters';

const copies = (rows: readonly object[]) => Object.fromEntries(rows.map((row, i) => [i, { ...row }]));

/** Gives the battle its rows. */
export function readBattleTables() {
  const buffs = mergeBuffs(copies(rowsOf(buff)), copies(rowsOf(effect)));
  tables.fill({
    pet: id => rowOf(pet, id) as unknown as PetRow | undefined,
    skill: id => rowOf(activeskill, id) as unknown as SkillRow | undefined,
    buff: (id, level) => buffs[id]?.[level] as BuffRow | undefined,
  });
}

type Hero = FullRow<typeof pet.columns>;

/** A fighter of a kind, as strong as the road wants him at a level; awakened or not. */
export function someone(who: Hero, place: number, side: number, level: number, isAwake = false): soldiercfg {
  const { factors, speed } = JOBS[JOB_NAMES[who.petJobType - 1]];
  const { atk, hp, def } = fighter(level);
  const [a, h, d1, d2] = factors.map(factor => (1 + factor) / 2);
  const own = { _atk: atk * a, _hp: hp * h, _def1: def * d1, _def2: def * d2, _speed: speed, _ang: 2, _crit: 500, _exact: 300, _dodge: 300 };
  const risen = isAwake ? rowsOf(petstarlv).filter(row => row.petId === who.ID) : [];
  const last = (column: 'skill1' | 'skill2') => risen.findLast(row => row[column])?.[column];
  return new soldiercfg({
    petID: who.ID,
    attr: Object.assign(new attrdata(), own),
    level,
    side,
    teamPos: place,
    battlePos: side === SOLDIER_SIDE.OUR ? place : place + 100,
    battleType: G_BATTLE_TYPE_TAB.BattleLevel,
    norSkill: new skilldata(last('skill1') || who.skill),
    bigSkill: new skilldata(last('skill2') || who.skill1),
  });
}

/** Six against six (or as many as asked for), drawn by a seed from all heroes and foes, at some level. */
export function someBattle(seed: number, size = 6): battleconfig {
  const draw = new dice(seed);
  const level = draw.getRandomNum(1, 160);
  const team = (side: number) => Array.from({ length: size }, (_, i) => someone(draw.pick(rowsOf(pet)), i + 1, side, level, draw.getRandomNum(0, 1) === 1));
  return { battleType: G_BATTLE_TYPE_TAB.BattleLevel, ourFightList: [team(SOLDIER_SIDE.OUR)], enemyFightList: [team(SOLDIER_SIDE.ENEMY)] };
}

/** Whole battles of six against six that this machine computes in a second, without a screen. */
export function fights(seconds = 2): number {
  readBattleTables();
  const configs = Array.from({ length: 50 }, (_, i) => someBattle(i + 1));
  for (const [i, config] of configs.entries()) new battlecore(config, i).run(); // warm up
  let count = 0;
  const start = performance.now();
  while (performance.now() - start < seconds * 1000) new battlecore(configs[count % configs.length], count++).run();
  return Math.round((1000 * count) / (performance.now() - start));
}
