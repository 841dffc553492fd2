// Tasks that count a player's deeds. The totals of all deeds are kept, so that a task that begins later knows what is already done.
import type { TaskState } from '../../content/protocol/ActivityAchieve';
import { constants as K } from '../../src/rules/constants';
import { TASK } from '../../src/rules/tasks';
import type { Player } from '../frame';

/** The kinds of task that ask for a highest value, whenever it was reached. All others count deeds from the task's start on. */
const REACHED: ReadonlySet<number> = new Set([
  K.T_BATTLE_LEVEL,
  K.T_TOWER_LEVEL,
  K.T_OWER_LEVEL,
  K.T_OWER_STAR,
  K.T_OWER_FIGHT,
  K.T_PET_STRONGMASTER_LEVEL,
  K.T_VIP_LEVEL,
]);

/** How often each kind of deed was done, and the highest value reached by it. */
export type Deeds = Record<number, [times: number, highest: number]>;

export function remember(deeds: Deeds, kind: number, count: number, value: number): void {
  const deed = (deeds[kind] ??= [0, 0]);
  deed[0] += count;
  deed[1] = Math.max(deed[1], value);
}

const deedOf = (p: Player, kind: number): readonly [number, number] => p.my.ActivityAchieve.deeds[kind] ?? [0, 0];

export const { OPEN, READY, TAKEN } = TASK;

/** A task that counts all that he has ever done. */
export const soFar = (p: Player, kind: number, target: number): TaskState => state(deedOf(p, kind)[REACHED.has(kind) ? 1 : 0], target);
/** A task that begins now. */
export const begin = (p: Player, kind: number, target: number): TaskState => state(REACHED.has(kind) ? deedOf(p, kind)[1] : 0, target);
/** The task after another deed of its kind. */
export function proceed(task: TaskState, kind: number, target: number, count: number, value: number): TaskState {
  if (task.s !== OPEN) return task;
  return state(REACHED.has(kind) ? Math.max(task.v, value) : task.v + count, target);
}
/** Re-evaluates a saved task, whose row may ask for something else by now. */
export function resume(p: Player, task: TaskState, kind: number, target: number): TaskState {
  if (task.s !== OPEN) return task;
  return REACHED.has(kind) ? begin(p, kind, target) : state(task.v, target);
}
const state = (v: number, target: number): TaskState => ({ v: Math.min(v, target), s: v >= target ? READY : OPEN });
