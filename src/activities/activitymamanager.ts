// Which events run, how the server configures them, and how far the player is in each.
import type { AchieveRecord } from '../../content/protocol/ActivityAchieve';
import type { ActivityControl, ServerTable } from '../../content/protocol/ActivityConfig';
import type { ActivityRecord } from '../../content/protocol/ActivityDaily';
import type { FirstRecharge } from '../../content/protocol/ActivityFirstRecharge';
import type { MissionRecord } from '../../content/protocol/ActivityMission';
import type { TurnRecord } from '../../content/protocol/ActivityTurn';
import type { ById } from '../../content/records';
import { basemanager, single } from '../foundation/basemanager';
import { hasAchieveReward, hasMissionReward } from './tasks/taskbook';

export class activitymamanager extends basemanager {
  static get instance(): activitymamanager {
    return single(activitymamanager);
  }

  activityControlConfig: ById<ActivityControl> = {};
  /** By event: what it offers. */
  activityCaseConfig: ById<ServerTable> = {};
  /** By the `extra` of an event: what several may share. */
  activityExtraConfig: ById<ServerTable> = {};
  /** Whole parts of it are replaced at a time. */
  dailyDB: Partial<ActivityRecord> = {};
  missionDB: Partial<MissionRecord> = {};
  achieveDB: Partial<AchieveRecord> = {};
  sevenDB: ById<unknown> = {};
  firstGiftDB: ById<FirstRecharge> = {};
  turnDB: ById<Partial<TurnRecord>> = {};

  getActivityConfigByID(activity: number): ActivityControl | undefined {
    return Object.values(this.activityControlConfig).find(record => Number(record.activity) === Number(activity));
  }
  getActivityConfigByTp(tp: number): ActivityControl | undefined {
    return Object.values(this.activityControlConfig).find(record => Number(record.tp) === Number(tp));
  }
  /** Something can be claimed: 0 for daily tasks, 1 for achievements, any of both without a number. */
  isDailyTaskPrize(which?: number): boolean {
    const tests = [hasMissionReward, hasAchieveReward];
    return which === undefined ? tests.some(test => test()) : !!tests[which]?.();
  }
  getActivityCaseConfig = (activity: number): ServerTable | undefined => this.activityCaseConfig[activity];
  getActivityExtraConfig = (extra: string | number): ServerTable | undefined => this.activityExtraConfig[extra];
}
