// Finds the targets of a skill or an effect: thirty rules by number, over the two grids of two rows and three columns.
import { G_BATTLE_COL, SOLDIER_SIDE } from '../../rules/battle';
import type { basesoldier } from './basesoldier';

export interface TargetSet {
  /** Places struck, in the order in which they are struck. */
  readonly posList: number[];
  /** The place of the main target; undefined without targets. */
  readonly defPos?: number;
}

/** The column of a place: 1 to 3, from the top of the screen. */
export const column = (pos: number) => (pos % 100) % G_BATTLE_COL || G_BATTLE_COL;
/** The row of a place: 1 in front, 2 behind. */
export const row = (pos: number) => Math.ceil((pos % 100) / G_BATTLE_COL);

type List = readonly basesoldier[];
const place = (soldier: basesoldier) => soldier.getBattlePos();
/** Sorts fighters by a value, the highest first; equals keep their order. */
const byMost = (list: List, value: (soldier: basesoldier) => number) => {
  const keyed = list.map(soldier => ({ soldier, value: value(soldier) }));
  return keyed.sort((a, b) => b.value - a.value).map(({ soldier }) => soldier);
};
const byLeast = (list: List, value: (soldier: basesoldier) => number) => byMost(list, soldier => -value(soldier));
const percent = (soldier: basesoldier) => Math.ceil((soldier.getCurHp() / soldier.getTotalHp()) * 100);

/** The fighter who stands nearest to the searcher's own column, row by row. */
function nearest(searcher: basesoldier, list: List, backFirst = false): basesoldier | undefined {
  const own = column(place(searcher));
  for (const r of backFirst ? [2, 1] : [1, 2]) {
    for (const step of [0, -1, 1, -2, 2]) {
      const found = list.find(soldier => row(place(soldier)) === r && column(place(soldier)) === own + step);
      if (found) return found;
    }
  }
  return undefined;
}

/** What a rule answers: the fighters struck and, unless it is the first of them, the main one. */
type Found = readonly [struck: List, main?: basesoldier];
type Rule = (list: List, count: number, searcher: basesoldier) => Found;

const all: Rule = list => [list];
const most =
  (value: (soldier: basesoldier) => number, sort = byMost): Rule =>
  (list, count) => [sort(list, value).slice(0, count)];
/** A rule that lets choose pick `count` fighters; a side with no more than that is taken whole. */
const some =
  (choose: (list: List, count: number, searcher: basesoldier) => List): Rule =>
  (list, count, searcher) => [count >= list.length ? list : choose(list, count, searcher)];

const rowOf =
  (backFirst: boolean): Rule =>
  (list, count, searcher) => {
    const main = nearest(searcher, list, backFirst)!;
    const rest = list.filter(soldier => soldier !== main && row(place(soldier)) === row(place(main)));
    return [[main, ...rest.slice(0, Math.max(0, count - 1))], main];
  };
const cross = (list: List, main: basesoldier): Found => {
  const at = place(main);
  return [list.filter(soldier => row(place(soldier)) === row(at) || column(place(soldier)) === column(at)), main];
};
/** A rule that takes the front or the back fighter of each column, as sort has it. */
const endOfColumns =
  (sort: typeof byMost): Rule =>
  list => [
    [3, 1, 2].flatMap(c =>
      sort(
        list.filter(soldier => column(place(soldier)) === c),
        place,
      ).slice(0, 1),
    ),
  ];
/** Two of three columns, each from its last to its first; a side that fills fewer columns is taken whole. */
const twoColumns =
  (choose: (columns: number[], searcher: basesoldier) => number[]): Rule =>
  (list, _count, searcher) => {
    const columns = [...new Set(list.map(soldier => column(place(soldier))))];
    if (columns.length < G_BATTLE_COL) return [list];
    return [choose(columns, searcher).flatMap(c => list.filter(soldier => column(place(soldier)) === c).reverse())];
  };
const draw = (from: List, count: number, searcher: basesoldier) => {
  const left = [...from];
  return Array.from({ length: count }, () => left.splice(searcher.battle.dice.getRandomNum(0, left.length - 1), 1)[0]);
};

const highAttack = most(soldier => soldier.attr.getAtk());
const highMagicDefence = most(soldier => soldier.attr.getSpeDef());
const highDefence = most(soldier => soldier.attr.getNorDef());
const single: Rule = (list, _count, searcher) => [[nearest(searcher, list)!]];

const RULES: Readonly<Record<number, Rule>> = {
  2: single,
  3: (list, _count, searcher) => [list, nearest(searcher, list)],
  4: some(draw),
  5: some((list, count) => byLeast(list, soldier => soldier.getCurHp()).slice(0, count)),
  6: some((list, count) => byMost(list, soldier => soldier.getCurHp()).slice(0, count)),
  7: rowOf(false),
  8: rowOf(true),
  9: (list, _count, searcher) => {
    const main = nearest(searcher, list)!;
    return [[main, ...list.filter(soldier => soldier !== main && column(place(soldier)) === column(place(main)))], main];
  },
  10: (list, _count, searcher) => cross(list, nearest(searcher, list)!),
  11: (list, _count, searcher) => {
    const main = nearest(searcher, list)!;
    const at = place(main);
    const beside = [-1, -3, 1, 3].map(step => list.find(soldier => place(soldier) === at + step && (Math.abs(step) === 3 || row(place(soldier)) === row(at))));
    return [[main, ...beside.filter(soldier => soldier !== undefined)], main];
  },
  12: twoColumns((columns, searcher) => {
    const first = searcher.battle.dice.pick(columns);
    return [first, searcher.battle.dice.pick(columns.filter(c => c !== first))];
  }),
  13: all,
  14: endOfColumns(byLeast),
  15: all,
  16: twoColumns(() => [1, 3]),
  17: (list, _count, searcher) => {
    const main = searcher.battle.dice.pick(list);
    const c = column(place(main));
    return [
      [c - 1, c, c + 1].flatMap(near =>
        byLeast(
          list.filter(soldier => column(place(soldier)) === near),
          place,
        ),
      ),
      main,
    ];
  },
  18: highAttack,
  19: highMagicDefence,
  20: highDefence,
  21: (list, _count, searcher) => cross(list, searcher.battle.dice.pick(list)),
  22: endOfColumns(byMost),
  23: most(percent, byLeast),
  24: most(percent),
  25: highDefence,
  26: most(soldier => soldier.attr.getNorDef(), byLeast),
  27: highMagicDefence,
  28: most(soldier => soldier.attr.getSpeDef(), byLeast),
  29: highAttack,
  30: most(soldier => soldier.attr.getAtk(), byLeast),
};

/**
 * Targets of a rule on a side, as the caller sees the sides. Taunt is settled before, in battlecore.findEnemy;
 * chaos is settled here: a confused fighter strikes his own side and helps the other.
 */
export function find(order: number, count: number, searcher: basesoldier, soldiers: List, side: number): TargetSet | undefined {
  if (order === 1) return { posList: [place(searcher)], defPos: place(searcher) };
  const aim = searcher.buff.isChaos() ? (side === SOLDIER_SIDE.OUR ? SOLDIER_SIDE.ENEMY : SOLDIER_SIDE.OUR) : side;
  const list = soldiers.filter(soldier => soldier.side === aim && !soldier.isDead);
  if (!list.length) return order >= 4 && order <= 6 ? { posList: [] } : undefined;
  const [struck, main = struck[0]] = (RULES[order] ?? single)(list, count || 0, searcher);
  if (!main) return order >= 4 && order <= 6 ? { posList: [] } : undefined;
  return { posList: struck.map(place), defPos: place(main) };
}
