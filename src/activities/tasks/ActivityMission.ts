/*
 * Takes the server's answers about the daily tasks and keeps their record in the store shared
 * through activitymamanager. A full record replaces missionDB and is then announced, a partial one
 * is merged in, and the answers to claims go out as events of their own.
 */
import type { MissionRecord } from '../../../content/protocol/ActivityMission';
import type { Handles, Reply } from '../../../content/schema';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { handler } from '../../net/csdefmanager';
import { type Added, activitymamanager, addToStore } from '../activitymamanager';
import { reward } from '../replies';

const missions = addToStore({
  missionDB: {} as Partial<MissionRecord>,

  setDailyMissonData(record: MissionRecord): void {
    this.missionDB = record;
  },
  // Fields missing from the update keep their old values; a field that is present replaces the old
  // one whole, even when it holds a list or an object.
  updateDailyMissonData(record: Partial<MissionRecord>): void {
    this.missionDB = { ...this.missionDB, ...record };
  },
});
declare module '../activitymamanager' {
  interface activitymamanager extends Added<typeof missions> {}
}

/** Answers about the daily tasks. */
export class ActivityMission extends handler implements Handles<'ActivityMission'> {
  onSetMissionDB({ data }: Reply<'ActivityMission', 'onSetMissionDB'>): void {
    activitymamanager.instance.setDailyMissonData(data);
    // Sent after the record is stored, so a listener that reads missionDB finds the new one.
    emit(NET_EVT.PLAYER_GET_INIT_DATA, data);
  }
  onUpdateMissionDB({ data }: Reply<'ActivityMission', 'onUpdateMissionDB'>): void {
    activitymamanager.instance.updateDailyMissonData(data);
  }
  onTakeAward = reward(NET_EVT.ACTIVITY_MISSION_TAKE_AWARD);
  onTakeBox = reward(NET_EVT.ACTIVITY_MISSION_TAKE_BOX);
}
