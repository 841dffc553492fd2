// The team that a fight is made for wins about three times in four: tried with the battle core, in each mode at three levels.
import { beforeAll, expect, test } from 'vitest';
import expeditionpettype from '../../../content/tables/expeditionpettype';
import pet from '../../../content/tables/pet';
import { drillFoes } from '../../../content/world/drills';
import { armyRows, barrierStrengthRows, raidRows, raidStrengthRows } from '../../../content/world/expedition';
import { heroes } from '../../../content/world/heroes';
import { FLOORS } from '../../../content/world/library';
import { patrolFoes } from '../../../content/world/patrol';
import { lateFactor, lineUp, stageFoes } from '../../../content/world/road';
import { crew, type FoeRow, inTurn } from '../../../content/world/teams';
import { foesOfFloor, towerFoes } from '../../../content/world/towers';
import { trialFoes } from '../../../content/world/trials';
import { range } from '../../../content/world/words';
import { readBattleTables } from '../../../server/shared/battletables';
import { rowOf } from '../../../server/shared/tables';
import { someone } from '../../../tests/support/battles';
import { battlecore } from '../../battle/core/battlecore';
import type { soldiercfg } from '../../battle/core/soldiercfg';
import type { attrdata } from '../../rules/attributes';
import { G_BATTLE_TYPE_TAB, SOLDIER_SIDE } from '../../rules/battle';
import { ROWS_A_LEVEL } from '../../rules/challenges';
import { MAPS } from '../../rules/pacing';
import { placesOf, scaledFoe } from '../../rules/scaledfoes';

/**
 * One fight moves a share by 1/150. Were the fights independent, a true share of 0.75 would
 * scatter by about 0.035, well inside the 0.15 that the tests allow.
 */
const FIGHTS = 150;
/** The foes of the nth fight near a level, the teams that come after them, and the level that they are made for. factor: how much stronger our team is. */
type Mode = (level: number, n: number) => { level: number; foes: soldiercfg[]; after?: soldiercfg[][]; factor?: number };

/**
 * Made at level 1, but attr then replaces the attributes of that level, so the foe has exactly
 * those that the caller worked out.
 */
const foeAt = (petID: number, place: number, attr: attrdata) => Object.assign(someone(rowOf(pet, petID)!, place, SOLDIER_SIDE.ENEMY, 1), { attr });

/**
 * Groups the rows by team once, then picks among the teams nearest to the level asked for. In an
 * id the last digit is the place and the rest the team: 1234 is place 4 of team 123.
 */
function fromTable(rows: readonly FoeRow[]): Mode {
  const teams = [...new Set(rows.map(({ id }) => Math.floor(id / 10)))].map(team => rows.filter(({ id }) => Math.floor(id / 10) === team));
  return (level, n) => {
    // Sorts a copy, as the grouped teams are used again for the next fight.
    const nearest = [...teams].sort((a, b) => Math.abs(a[0].level - level) - Math.abs(b[0].level - level));
    const team = inTurn(nearest.slice(0, 12), n);
    // Answers with the team's own level, not the one asked for, so that our team is built to match
    // these foes.
    return { level: team[0].level, foes: team.map(row => foeAt(row.petID, row.id % 10, scaledFoe(row, null, 0))) };
  };
}
/** One floor of a tower. */
const floor =
  (type: number, floor: number): Mode =>
  (_, n) =>
    fromTable(towerFoes(type).filter(({ id }) => Math.floor(id / 100) % 10_000 === floor))(0, n);
/**
 * Here the teams have no level of their own: the same line-up takes its strength from the row for
 * the level asked for.
 */
const scaled =
  (teams: readonly object[], column: string, strengths: readonly Record<string, number>[]): Mode =>
  (level, n) => ({
    level,
    foes: placesOf(inTurn(teams, n), column).map(([place, id]) => {
      const { petJobType, camp } = rowOf(pet, id)!;
      // Takes the last of a level's rows. With 2 rows a level, level 45 would read index 89, the
      // 90th row.
      return foeAt(id, place, scaledFoe(strengths[ROWS_A_LEVEL * level - 1], rowOf(expeditionpettype, petJobType), camp));
    }),
  });
/** The mode of the Library's floors that have this many teams in a row. */
const library =
  (teams: number): Mode =>
  (level, n) => {
    // filter makes a new array, so sorting leaves FLOORS in its order.
    const floors = FLOORS.filter(floor => floor.teams.length === teams).sort((a, b) => Math.abs(a.level - level) - Math.abs(b.level - level));
    const floor = inTurn(floors.slice(0, 12), n);
    // The first team opens the fight; the others follow through after.
    const [foes, ...after] = floor.teams.map(team => team.map(row => foeAt(row.petID, row.id % 10, scaledFoe(row, null, 0))));
    return { level: floor.level, foes, after };
  };

/**
 * n chooses the hero that the crew is built from, so the fights differ in our team as well as in
 * the foes.
 */
const ourTeam = (level: number, n: number, factor = 1) =>
  lineUp(crew(inTurn(heroes, n), heroes, 'ours', n)).map(([place, who]) => {
    const one = someone(rowOf(pet, who.id)!, place, SOLDIER_SIDE.OUR, level);
    // Only these four attributes grow with factor; the others stay as the level gives them.
    for (const value of ['_atk', '_hp', '_def1', '_def2'] as const) one.attr[value] *= factor;
    return one;
  });

/**
 * near is only a wish: our team gets the level that the mode answers with. n picks both teams and
 * also goes to battlecore.
 */
function shareWon(mode: Mode, near: number): number {
  const won = Array.from({ length: FIGHTS }, (_, n) => {
    const { level, foes, after = [], factor } = mode(near, n);
    return new battlecore({ battleType: G_BATTLE_TYPE_TAB.BattleLevel, ourFightList: [ourTeam(level, n, factor)], enemyFightList: [foes, ...after] }, n).run();
  });
  return won.filter(Boolean).length / FIGHTS;
}

// The tables of modes are built while tests are collected, before this runs. Fights must therefore
// stay inside the tests.
beforeAll(readBattleTables);

test.each<[string, Mode]>([
  ['Lamp Tower', fromTable(towerFoes(1))],
  ['Flame Tower', fromTable(towerFoes(3))],
  ['Daily Drills', fromTable(drillFoes)],
  ['Trials', fromTable(trialFoes)],
  ['Patrol', fromTable(patrolFoes)],
  ['Lost Library', library(1)],
  ['Lost Library, two teams', library(2)],
  ['Lost Library, three teams', library(3)],
  ['Expedition', scaled(armyRows, 'monster', barrierStrengthRows)],
  ['Timed Raid', scaled(raidRows, 'petId', raidStrengthRows)],
])('%s', (_, mode) => {
  // Passes from 91 to 134 wins of 150, that is, between 0.6 and 0.9. The message names the level,
  // since one test tries three.
  for (const level of [45, 95, 150]) expect(Math.abs(shareWon(mode, level) - 0.75), `level ${level}`).toBeLessThan(0.15);
});

// each had been won one time in four: by whoever came weeks later than to the floors behind it
test.each<[string, Mode]>([
  ['Pine Tower, floor 184', floor(2, 184)],
  ['Flame Tower, floor 214', floor(3, 214)],
  ['Tide Tower, floor 200', floor(4, 200)],
  ['four armies of the Expedition', (_, n) => scaled(armyRows, 'monster', barrierStrengthRows)(150, [2, 8, 10, 13][n % 4] - 1)],
])('no wall: %s', (_, mode) => {
  // Only a lower bound, 61 wins of 150. The modes above ignore the 150 handed to them, as their
  // floors or armies are fixed.
  expect(shareWon(mode, 150)).toBeGreaterThan(0.4);
});

test('no map of the road is a wall for the team that it is made for, or a walk', () => {
  const odd = range(MAPS - 1, 2).flatMap(map => {
    // The map is the two digits above the last four: id 1030005 belongs to map 3.
    const rows = stageFoes.filter(({ id }) => Math.floor(id / 10_000) % 100 === map);
    const mode = fromTable(rows);
    // Adds the factor for the level of the map's first row, which also decides the teams that are
    // nearest.
    const share = shareWon((level, n) => ({ ...mode(level, n), factor: lateFactor(level) }), rows[0].level);
    const [least, most] = map < 9 ? [0.6, 0.95] : [0.55, 0.8];
    // flatMap drops the empty arrays, so odd holds only the maps outside their bounds, and one
    // failure lists them all.
    return share < least || share > most ? `map ${map}: ${share}` : [];
  });
  expect(odd).toEqual([]);
}, 60_000);

// the second team is a little behind the first: in a camp's tower, with two camps to choose from, further
test.each([
  ['Lamp Tower', 1, [100, 150, 200, 250], 12, 0.95],
  ['Flame Tower', 3, [80, 160, 240], 40, 0.9],
])('%s, two teams against two', (_, type, floors, firstLevel, behind) => {
  const won = Array.from({ length: FIGHTS }, (_, n) => {
    const floor = inTurn(floors, n);
    const rows = foesOfFloor(type, floor);
    // Split by order, not by id: the first six rows must be the first team.
    const foes = [rows.slice(0, 6), rows.slice(6)].map(team => team.map(row => foeAt(row.petID, row.id % 10, scaledFoe(row, null, 0))));
    const level = firstLevel + floor / 2;
    // Floor 100 of the Lamp Tower gives level 12 + 50 = 62, and 0.95 of it, rounded, 59 for the
    // second team. n + 1 starts that team from another pick.
    const ours = [ourTeam(level, n), ourTeam(Math.round(behind * level), n + 1)];
    return new battlecore({ battleType: G_BATTLE_TYPE_TAB.BattleTower, ourFightList: ours, enemyFightList: foes }, n).run();
  });
  expect(Math.abs(won.filter(Boolean).length / FIGHTS - 0.75)).toBeLessThan(0.15);
});
