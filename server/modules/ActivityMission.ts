import type { TaskState } from '../../content/protocol/ActivityAchieve';
import type { MissionRecord } from '../../content/protocol/ActivityMission';
import activitymission from '../../content/tables/activitymission';
import activitymissionscore from '../../content/tables/activitymissionscore';
import { constants } from '../../src/rules/constants';
import { enhanceCap, GEAR_KINDS } from '../../src/rules/gear';
import { sumBy } from '../../src/rules/maths';
import { type Player, refuse, serverModule } from '../frame';
import { give, goods, pairs } from '../shared/holdings';
import { rowOf, rowsOf } from '../shared/tables';
import { begin, proceed, READY, TAKEN } from '../shared/tasks';
import { sendDaily } from './AwardCenter';

/** The letter that brings what was left at midnight. */
const LEFT_ON_THE_TABLE = 24;

/** Daily tasks: each pays, and brings points that open boxes. */
serverModule('ActivityMission', {
  fresh: p => today(p),
  /** If the table's tasks have changed, the saved day goes on with the new ones. */
  renew(p) {
    const me = p.my.ActivityMission;
    me.data = Object.fromEntries(Object.entries(today(p, me.level).data).map(([id, task]) => [id, me.data[id] ?? task]));
  },
  login: p => p.push.ActivityMission.onSetMissionDB(p.my.ActivityMission),
  changed: (p, fields) => p.push.ActivityMission.onUpdateMissionDB(fields),
  midnight(p) {
    if (!p.isReadyMade) sendLeft(p);
    Object.assign(p.my.ActivityMission, today(p));
    if (p.isReadyMade) doHalf(p);
  },
  deed(p, kind, count, value) {
    const { data } = p.my.ActivityMission;
    for (const { ID, condType, condParam } of rowsOf(activitymission))
      if (condType === kind && data[ID]) data[ID] = proceed(data[ID], kind, condParam[0]!, count, value);
  },
  requests: {
    takeAward(p, id) {
      const me = p.my.ActivityMission;
      const row = rowOf(activitymission, id);
      const task = me.data[id];
      if (!row || task?.s !== READY) refuse('activity_mission_not_completed');
      task.s = TAKEN;
      me.score += row.score;
      p.did(constants.T_DAILY_TASK_CNT);
      p.push.ActivityMission.onTakeAward({ dropData: give(p, goods(row.awardObjID, row.awardObjNum)) });
    },
    takeBox(p, id) {
      const me = p.my.ActivityMission;
      const row = rowOf(activitymissionscore, id);
      if (!row || me.score < row.score) refuse('activity_mission_box_score');
      if (me.box.includes(id)) refuse('activity_mission_box_dup');
      me.box.push(id);
      p.push.ActivityMission.onTakeBox({ dropData: give(p, goods(row.awardObjID, row.awardObjNum)) });
    },
  },
});

/** The tasks for the level at which the day begins. */
function today(p: Player, level = p.my.Player.level): MissionRecord {
  const rows = rowsOf(activitymission).filter(({ levelMin, levelMax }) => level >= levelMin && level <= levelMax);
  return { level, score: 0, box: [], data: Object.fromEntries(rows.map(row => [row.ID, beginToday(p, row.condType, row.condParam[0]!)])) };
}

/** A task for gear that can't be enhanced so often counts as done. Nothing is noted for it, so no letter pays it. */
const beginToday = (p: Player, kind: number, times: number): TaskState =>
  kind === constants.T_EQUIP_STRONG_CNT && stepsLeft(p) < times ? { v: 0, s: READY } : begin(p, kind, times);
const stepsLeft = (p: Player) => sumBy(Object.values(p.my.Equip), ({ enhance }) => enhanceCap(p.my.Player.level) - enhance) / GEAR_KINDS;

/** Sends what he could still have taken: for tasks that he has done, and out of the boxes that their points would have opened. */
function sendLeft(p: Player): void {
  const { data, score, box } = p.my.ActivityMission;
  const tasks = rowsOf(activitymission).filter(({ ID, condParam }) => data[ID]?.s === READY && data[ID].v >= condParam[0]!);
  const points = score + sumBy(tasks, task => task.score);
  const boxes = rowsOf(activitymissionscore).filter(row => row.score <= points && !box.includes(row.ID));
  const left = pairs([...tasks, ...boxes].flatMap(({ awardObjID, awardObjNum }) => goods(awardObjID, awardObjNum)));
  sendDaily(p, 1, LEFT_ON_THE_TABLE, left);
}

/** The day of a ready-made account begins with every other task done, so that there is something to take. */
function doHalf(p: Player): void {
  const { data } = p.my.ActivityMission;
  for (const { ID, order, condParam } of rowsOf(activitymission)) if (data[ID] && order % 2) data[ID] = { v: condParam[0]!, s: READY };
}

declare module '../frame' {
  interface Save {
    ActivityMission: MissionRecord;
  }
}
