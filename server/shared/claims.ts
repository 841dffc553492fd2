// The two ways in which events keep rows that are claimed once: one count for all rows, or a task for each.
import type { Pay, Rows } from '../../content/events/rows';
import type { TaskState } from '../../content/protocol/ActivityAchieve';
import type { ById, Drop } from '../../content/records';
import { goodsOf } from '../../src/rules/eventgoods';
import { type Player, refuse } from '../frame';
import type { Run } from './events';
import { mustBeDue } from './fair';
import { give } from './holdings';
import { OPEN, proceed, READY, TAKEN } from './tasks';

type WithRows<Row> = Rows & { cases: ById<Row> };

/** have: the count. taken: the rows that are claimed, by their key. */
export interface Climb {
  have: number;
  taken: number[];
}
export const climb = (have = 0): Climb => ({ have, taken: [] });
/** Claimed rows in the form that the client wants for some events: { key: 1 }. */
export const marked = (keys: readonly number[]): ById<number> => Object.fromEntries(keys.map(key => [key, 1]));

/** Rows that one count reaches in turn. */
export function ladder<Row extends object>(needOf: (row: Row) => number, payOf: (row: Row) => Pay = goodsOf) {
  type Climbed = Run<Climb, WithRows<Row>>;
  return {
    claim(p: Player, { state, rows }: Climbed, key: number): { dropData: Drop[] } {
      const row = rows.cases[key] ?? refuse('common_game_praram');
      mustBeDue(state.have >= needOf(row), state.taken.includes(key));
      state.taken.push(key);
      return { dropData: give(p, payOf(row)) };
    },
    owed: ({ state, rows }: Climbed): Pay =>
      Object.entries(rows.cases).flatMap(([key, row]) => (state.have >= needOf(row) && !state.taken.includes(Number(key)) ? payOf(row) : [])),
    isDone: ({ state, rows }: Climbed): boolean => state.taken.length === Object.keys(rows.cases).length,
  };
}

/** Makes the `deed` hook of a run that counts deeds of one kind, each worth `worth`. */
export const counting =
  (wanted: number, worth = 1) =>
  (_p: Player, { state }: Run<{ have: number }>, kind: number, count: number, value: number): void => {
    if (kind === wanted) state.have = proceed({ v: state.have, s: OPEN }, kind, Infinity, worth * count, value).v;
  };

/** Rows that each count a deed of their own. */
export function taskList<Row extends object>(taskOf: (row: Row) => readonly [kind: number, target: number], payOf: (row: Row) => Pay = goodsOf) {
  type Listed = Run<{ tasks: ById<TaskState> }, WithRows<Row>>;
  return {
    deed(_p: Player, { state: { tasks }, rows }: Listed, kind: number, count: number, value: number): void {
      for (const [key, row] of Object.entries(rows.cases)) {
        const [wanted, target] = taskOf(row);
        if (wanted === kind) tasks[key] = proceed(tasks[key] ?? { v: 0, s: OPEN }, kind, target, count, value);
      }
    },
    claim(p: Player, { state: { tasks }, rows }: Listed, key: number): { dropData: Drop[] } {
      mustBeDue(tasks[key]?.s === READY, tasks[key]?.s === TAKEN);
      tasks[key].s = TAKEN;
      return { dropData: give(p, payOf(rows.cases[key])) };
    },
    owed: ({ state: { tasks }, rows }: Listed): Pay => Object.entries(rows.cases).flatMap(([key, row]) => (tasks[key]?.s === READY ? payOf(row) : [])),
  };
}
export const noTasks = () => ({ tasks: {} as ById<TaskState> });
