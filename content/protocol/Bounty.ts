/*
 * Declares the messages for jobs that a team and its horses carry out: reading one's own or
 * another player's tasks, starting one, fighting for one and getting heroes back. BountyTask is
 * the common shape, which BountyInfo and BountyFight extend with a role or a guard. The calls
 * about a single job name it by tmpRid and slot together, so a slot alone is not enough. onQuery
 * brings the base and the whole task list; later updates carry the base or one task.
 */
import type { BattleReply, Done, Dropped } from '../records';
import { array, data, int, module } from '../schema';
import type { Hero } from './Pet';

/** status: see JOB in src/rules/escorts.ts. */
export interface BountyTask {
  slot: number;
  taskId: number;
  star: number;
  /**
   * Members are given by baseId and quality alone; full Hero data comes in BountyFight.battle.
   */
  team: { baseId: number; quality: number }[];
  horseNum: number;
  status: number;
  startTime: number;
  endTime: number;
  /**
   * Optional, so readers have to cope with a task that names no enemy.
   */
  enemyRoleId?: number;
}
export interface BountyBase {
  level: number;
  exp: number;
  horseNum: number;
  buyTimes: number;
  fatigue: number;
  freeTimes: number;
  usePetIds: number[];
  refresh: number;
  config: { horseNum: number; fatigue: number };
  battleCd: { roleId: number; cd: number }[];
}
export interface BountyTarget {
  roleId: number;
  roleName: string;
  face: number;
  frame: number;
  power: number;
  rewardList: { star: number; objectID: number; objectCount: number }[];
}
/** A cart that the player's heroes are with; roleId is whose job it is. */
export interface BountyInfo extends BountyTask {
  roleId: number;
  roleName: string;
}
/** A job, and the guard that has to be beaten for it, with the name of the guard's owner. */
export interface BountyFight extends BountyTask {
  battle: Hero[];
  roleName: string;
}
export interface BountyLog {
  type: number;
  roleId: number;
  roleName: string;
  serverId: number;
  face: number;
  frame: number;
  createTime: number;
}

/**
 * startBattleTask repeats the four arguments of startTask in the same order and adds result, so
 * keep the shared ones in step. onUpdateTaskList holds a single BountyTask, not an array, despite
 * its name.
 */
const Bounty = module(
  23,
  {
    query: [int('roleID')],
    queryOtherBounty: [int('roleID')],
    buyHorse: [],
    refresh: [],
    taskInfo: [int('tmpRid'), int('slot')],
    startTask: [int('tmpRid'), int('slot'), int('horseNum'), array<number>('team')],
    bountyList: [],
    refreshBountyList: [],
    bountyInfo: [],
    bountyBack: [int('tmpRid'), int('slot'), int('status')],
    log: [],
    startBattleTask: [int('tmpRid'), int('slot'), int('horseNum'), array<number>('team'), int('result')],
    getTaskStatus: [int('tmpRid'), int('slot'), int('status'), int('taskId')],
  },
  {
    onQuery: data<{ bounty: BountyBase; taskList: BountyTask[] }>(),
    onQueryOtherBounty: data<{ otherBounty: { level: number; roleName: string }; otherTaskList: BountyTask[] }>(),
    onUpdateOtherTaskList: data<BountyTask>(),
    onUpdateBounty: data<BountyBase>(),
    onUpdateTaskList: data<BountyTask>(),
    onReward: data<Dropped>(),
    onBuyHorse: data<Done>(),
    onRefresh: data<Done>(),
    onStartTask: data<Done>(),
    onTaskInfo: data<BountyFight>(),
    onBountyList: data<BountyTarget[]>(),
    onRefreshBountyList: data<BountyTarget[]>(),
    onBountyInfo: data<BountyInfo[]>(),
    onBountyBack: data<BountyInfo[]>(),
    onLog: data<BountyLog[]>(),
    onStartBattleTask: data<BattleReply>(),
    onBountyStatus: data<{ bountyStatus: number }>(),
    onGetTaskStatus: data<{ taskStatus: number }>(),
  },
);
export default Bounty;
declare module '../schema' {
  interface Protocol {
    Bounty: typeof Bounty;
  }
}
