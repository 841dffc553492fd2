/*
 * Turns a holiday task and its progress into the values that a claim row shows, and gives the row
 * the request that collects the reward.
 */
import { missionOf } from '../../foundation/missions';
import { Server } from '../../net/csdefmanager';
import { goodsOf } from '../../rules/eventgoods';
import { claimrow } from '../pieces/claimrow';
import type { HolidayTask } from './holidayevent';

/** One of the holiday's tasks. */
export class guoqingtaskcell extends claimrow {
  setData(task: HolidayTask, activity: number): void {
    const { ID, mssionDescID: kind, missionProb, obtainwayID, v, s } = task;
    const { str, prgNum, totalNum } = missionOf(kind, v, [missionProb]);
    // Progress is capped at the target, so 7 out of 5 is shown as 5 out of 5.
    this.show({
      words: str,
      have: Math.min(prgNum, totalNum),
      need: totalNum,
      goods: goodsOf(task, 'rewardID', 'rewardNum'),
      state: s,
      way: obtainwayID,
      claim: () => Server.ActivityDaily.takeMissionReward(activity, ID),
    });
  }
}
