// Answers to the server modules that configure events and keep the player's progress in them.
import type { Handles, Reply } from '../../content/schema';
import { platform } from '../engine';
import { clientdb, text } from '../foundation/clientdb';
import { NET_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { handler } from '../net/csdefmanager';
import { activitymamanager } from './activitymamanager';
import { notice, reward } from './replies';

/** Stores the events' configuration as the server sends it. */
export class ActivityConfig extends handler implements Handles<'ActivityConfig'> {
  /**
   * The key `activityControlConfig` is the one that iconentries.ts registers for with onArrival;
   * there the icon list is rebuilt and the event types send their queries.
   */
  onSetActivityControlConfig({ data }: Reply<'ActivityConfig', 'onSetActivityControlConfig'>): void {
    // The time of receipt is noted before the data is stored, so code that runs on the data's
    // arrival can already read the new time.
    activitymamanager.instance.setQueryActivityConfigTimestamp(platform.now());
    activitymamanager.instance.setData({ activityControlConfig: data });
  }
  onSetActivityCaseConfig({ data }: Reply<'ActivityConfig', 'onSetActivityCaseConfig'>): void {
    // The cases go through checkTabToTextConfig first, whereas the control records and the extra
    // configuration are stored just as they arrive.
    activitymamanager.instance.setData({ activityCaseConfig: clientdb.instance.checkTabToTextConfig(data) });
  }
  onActivityExtraConfig({ data }: Reply<'ActivityConfig', 'onActivityExtraConfig'>): void {
    activitymamanager.instance.setData({ activityExtraConfig: data });
  }
  /**
   * These rewards go to clientdb and not to the store of the events.
   */
  onSetExtReward({ data }: Reply<'ActivityConfig', 'onSetExtReward'>): void {
    clientdb.instance.setExtReward(data);
  }
  /**
   * Uses the same conversion as the cases do, but hands the result to clientdb as server
   * configuration.
   */
  onSetActivityAnywayConfig({ data }: Reply<'ActivityConfig', 'onSetActivityAnywayConfig'>): void {
    clientdb.instance.setServerCfg(clientdb.instance.checkTabToTextConfig(data));
  }
}

/** Answers about the daily tasks. */
export class ActivityMission extends handler implements Handles<'ActivityMission'> {
  onSetMissionDB({ data }: Reply<'ActivityMission', 'onSetMissionDB'>): void {
    // The store is filled before the event goes out, so a listener that reads the store finds the
    // tasks it is being told about.
    activitymamanager.instance.setDailyMissonData(data);
    emit(NET_EVT.PLAYER_GET_INIT_DATA, data);
  }
  /**
   * Passes a change to the store only; unlike the full set above, it emits no event itself.
   */
  onUpdateMissionDB({ data }: Reply<'ActivityMission', 'onUpdateMissionDB'>): void {
    activitymamanager.instance.updateDailyMissonData(data);
  }
  /**
   * Claims need no method body: `reward` makes the handler from the event's id, and replies.ts
   * decides what happens with the reply. The field's name has to be that of the server's method,
   * as with the methods above.
   */
  onTakeAward = reward(NET_EVT.ACTIVITY_MISSION_TAKE_AWARD);
  onTakeBox = reward(NET_EVT.ACTIVITY_MISSION_TAKE_BOX);
}

/** Answers about achievements and ranks of fame. */
export class ActivityAchieve extends handler implements Handles<'ActivityAchieve'> {
  onSetAchieveDB({ data }: Reply<'ActivityAchieve', 'onSetAchieveDB'>): void {
    activitymamanager.instance.setDailyAchieve(data);
  }
  onUpdateAchieveDB({ data }: Reply<'ActivityAchieve', 'onUpdateAchieveDB'>): void {
    activitymamanager.instance.updateDailyAchieve(data);
  }
  onTakeAward = reward(NET_EVT.ACTIVITY_ACHIEVE_TAKE_AWARD);
  /**
   * The player sees a flying message made of two texts joined without a space, and then the data
   * goes to the listeners. Nothing is written to the store here.
   */
  onUpdateAchieveLv({ data }: Reply<'ActivityAchieve', 'onUpdateAchieveLv'>): void {
    tipsmanager.instance.flyMsg(text('upgrade') + text('successful'));
    emit(NET_EVT.ACTIVITY_ACHIEVE_UPDATE_ACHIEVELV, data);
  }
  onTakeDayAchieve = reward(NET_EVT.ACTIVITY_ACHIEVE_TAKE_DAY_ACHIEVE);
}

/** Answers about the tasks of the first week. */
export class ActivitySeven extends handler implements Handles<'ActivitySeven'> {
  onSetSevenDB({ data }: Reply<'ActivitySeven', 'onSetSevenDB'>): void {
    activitymamanager.instance.setSeverActivity(data);
  }
  onUpdateSevenDB({ data }: Reply<'ActivitySeven', 'onUpdateSevenDB'>): void {
    activitymamanager.instance.updateSeverActivity(data);
  }
  /**
   * `notice` serves the reply to a query, `reward` the replies to taking or buying something; both
   * turn an event's id into a handler.
   */
  onQuerySevenDB = notice(NET_EVT.ACTIVITY_SEVEN_QUERY);
  onTakeAward = reward(NET_EVT.ACTIVITY_SEVEN_TAKE_AWARD);
  onBuyHalf = reward(NET_EVT.ACTIVITY_SEVEN_BUY_HALF);
  onProgressAward = reward(NET_EVT.ACTIVITY_SEVEN_PROGRESS_AWARD);
}

/** Answers about the gifts for the first top-up. */
export class ActivityFirstRecharge extends handler implements Handles<'ActivityFirstRecharge'> {
  onSetFirstRechargeDB({ data }: Reply<'ActivityFirstRecharge', 'onSetFirstRechargeDB'>): void {
    activitymamanager.instance.setFirstGiftDB(data);
  }
  onUpdateFirstRechargeDB({ data }: Reply<'ActivityFirstRecharge', 'onUpdateFirstRechargeDB'>): void {
    activitymamanager.instance.updateFirstGiftDB(data);
  }
  onReward = reward(NET_EVT.ACTIVITY_FIRSTGIFT_REWARD);
  onQuery = notice(NET_EVT.ACTIVITY_FIRSTGIFT_QUERY);
}

// Server modules that no screen uses. A class puts its module into the registry; a reply without a method has no effect.
export class ActivityHalfMonth extends handler {}
export class ActivityLuckCircleTurn extends handler {}
export class ActivityRank extends handler {}
export class ActivityTimeMagicClock extends handler {}
