/*
 * Leads a player through the rows of the godtask table, one lamp level at a time. The save names
 * the present row by lamp and level and holds the state of its tasks. Deeds advance these tasks,
 * and reward pays each finished one once. When the last is taken, the next row in table order
 * replaces the whole record.
 */
import type { LampRecord } from '../../content/protocol/GodTask';
import godtask from '../../content/tables/godtask';
import { LAMP_TASKS, lampAttributes } from '../../src/rules/lamps';
import { type Player, refuse, serverModule } from '../frame';
import { give } from '../shared/holdings';
import { rowOf, rowsOf } from '../shared/tables';
import { begin, proceed, READY, resume, TAKEN } from '../shared/tasks';

/** The Twelve Lamps. Four tasks light the next level of a lamp, which brings the next four. */
serverModule('GodTask', {
  fresh: p => lamp(p, rowsOf(godtask)[0]!),
  renew(p) {
    const me = p.my.GodTask;
    const row = present(me);
    // Saved tasks are taken up again with the kind and goal that the table has now.
    for (const n of LAMP_TASKS) me.task[n] = resume(p, me.task[n]!, row[`taskType${n}`], row[`taskValue${n}`][0]!);
  },
  login: p => p.push.GodTask.onSetGodTaskDB(p.my.GodTask),
  changed: (p, fields) => p.push.GodTask.onUpdateGodTaskDB(fields),
  deed(p, kind, count, value) {
    const me = p.my.GodTask;
    const row = present(me);
    // A deed counts for every task of its kind, so one deed can advance several.
    for (const n of LAMP_TASKS) if (row[`taskType${n}`] === kind) me.task[n] = proceed(me.task[n]!, kind, row[`taskValue${n}`][0]!, count, value);
  },
  power: p => lampAttributes(rowsOf(godtask), p.my.GodTask),
  ready: {
    mid: p => void Object.assign(p.my.GodTask, lamp(p, rowsOf(godtask)[25]!)),
    full: p => void Object.assign(p.my.GodTask, lamp(p, rowsOf(godtask).at(-1)!)),
  },
  requests: {
    reward(p, godID, godLv, taskID) {
      const me = p.my.GodTask;
      const n = LAMP_TASKS.find(task => task === taskID);
      // The client names the lamp and level it shows. A request for a level that has since been
      // replaced is refused, as is a task that is unfinished or already taken.
      if (!n || godID !== me.godID || godLv !== me.godLv || me.task[n]?.s !== READY) refuse('mission_notachive');
      // Must be read before the record moves on, since the reward below belongs to this row and
      // not to the next.
      const row = present(me);
      me.task[n].s = TAKEN;
      if (LAMP_TASKS.every(task => me.task[task]!.s === TAKEN)) {
        const rows = rowsOf(godtask);
        const next = rows[rows.indexOf(row) + 1];
        // After the last row there is no next one: the record stays, with all its tasks taken.
        if (next) Object.assign(me, lamp(p, next));
      }
      p.push.GodTask.onReward({ dropData: give(p, { [row[`taskReward${n}`]]: row[`rewardNum${n}`] }) });
    },
  },
});

type Row = ReturnType<typeof rowsOf<typeof godtask.columns>>[number];
/**
 * Row ids join lamp and level: lamp 3 at level 7 is row 3007.
 */
const present = ({ godID, godLv }: LampRecord): Row => rowOf(godtask, 1000 * godID + godLv)!;
const lamp = (p: Player, row: Row): LampRecord => ({
  godID: row.godID,
  godLv: row.godLv,
  task: Object.fromEntries(LAMP_TASKS.map(n => [n, begin(p, row[`taskType${n}`], row[`taskValue${n}`][0]!)])),
});

declare module '../frame' {
  interface Save {
    GodTask: LampRecord;
  }
}
