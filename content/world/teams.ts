// Helpers for the tables of the challenge modes: teams of foes, and pay in numbered columns.
import { FIRST_ENERGY, foe, JOBS, placed, times } from '../../src/rules/fighters';
import { diceOf } from '../../src/rules/neighbours';
import { idle } from '../../src/rules/pacing';
import type { Foe, Hero } from './fighter';
import { foes } from './foes';
import { MONEY } from './money';
import { foeId, foeRow, lineUp } from './road';

export type Fighter = Hero | Foe;
export type Pay = readonly (readonly [id: number, count: number])[];

// ---- teams ----

/** All foes of a rank but the Peak Lords, who stay on their peaks. */
export const ofRank = (rank: Foe['rank']): Foe[] => foes.filter(who => who.rank === rank && who.belongs !== 'peaks');
/** The nth element of a list, from 0, wrapping around at its end. */
export const inTurn = <T>(all: readonly T[], n: number): T => all[n % all.length];

/** A leader and five different followers. The same keys always bring the same ones. */
export function crew(leader: Fighter, followers: readonly Fighter[], ...keys: readonly (string | number)[]): Fighter[] {
  const dice = diceOf(...keys);
  const left = followers.filter(who => who !== leader);
  return [leader, ...Array.from({ length: 5 }, () => left.splice(Math.floor(dice() * left.length), 1)[0])];
}
/** Her cheer lets a whole team strike first, which outweighs many levels. */
export const LUO_CANG = 10057;
const isSwift = ({ id, job }: Fighter) => job === 'prowler' || id === LUO_CANG;
/** A leader with common foes. Prowlers follow only a slower one: teams that strike first together held up a climber for weeks, before ten easy floors. */
export const gang = (leader: Fighter, ...keys: readonly (string | number)[]): Fighter[] =>
  crew(leader, isSwift(leader) ? ofRank('common').filter(({ job }) => job !== 'prowler') : ofRank('common'), ...keys);

/** A team made for a level, as rows of a table of foes. */
export const teamRows = (team: readonly Fighter[], level: number, at: { table: number; row: number; team?: number }, factor = 1) =>
  lineUp(team).map(([place, who]) => foeRow(foeId(at.table, at.row, place, at.team), who, level, placed(times(foe(level), factor), place)));
export type FoeRow = ReturnType<typeof foeRow>;

/** The ids of a team's rows as columns for its places: monster1, monster2 … */
export const placeCells = (column: string, team: readonly FoeRow[], cell = (row: FoeRow) => row.id) =>
  Object.fromEntries(team.map(row => [`${column}${row.id % 10}`, cell(row)]));

/** A team by kinds alone, its leader in the middle of the back row and the slowest in front. */
export function kindCells(column: string, [leader, ...followers]: readonly Fighter[]) {
  const [a, b, c, d, e] = followers.sort((one, other) => JOBS[one.job].speed - JOBS[other.job].speed);
  return Object.fromEntries([b, a, c, d, leader, e].map((who, i) => [`${column}${i + 1}`, who.id]));
}

/** One row of strength for a whole team of heroes, made for a level; their jobs scale it. */
export function strengthCells(level: number) {
  const { atk, hp, def } = foe(level);
  return { speed: 100, attr1: Math.round(atk), attr2: Math.round(hp), attr3: Math.round(def), attr4: Math.round(def), attr6: FIRST_ENERGY };
}

// ---- pay ----

/** The Coins of so many idle minutes at a level. */
export const minutes = (count: number, level: number) => [MONEY.COINS, 10 * Math.round((count * idle(level).coins) / 10)] as const;

/** Goods as reward1, num1, reward2 …; those with a count of 0 are left out. */
export const goodsCells = (goods: Pay, id = 'reward', count = 'num') =>
  Object.fromEntries(
    goods
      .filter(([, amount]) => amount > 0)
      .flatMap(([good, amount], i) => [
        [`${id}${i + 1}`, good],
        [`${count}${i + 1}`, amount],
      ]),
  );

/** The item ids of the Rough, Fine, Water and Moon Hone. */
export const HONES = [45505, 45510, 45515, 45520] as const;
export const GOODS = {
  STAR_SAND: 40581,
  OLD_THREAD: 40582,
  FINE_PATCH: 40583,
  CURRENT_FLASK: 40703,
  PLAIN_CARD: 45001,
  TREASURE_TICKET: 45005,
  WOODEN_CHEST: 46001,
  HORSESHOE: 46104,
} as const;
