// Answers to the server modules that configure events and keep the player's progress in them.
import type { Dropped } from '../../content/records';
import type { Handles, Reply } from '../../content/schema';
import { clientdb, text } from '../foundation/clientdb';
import { CITY_MSG, NET_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { systemmanager } from '../main/system/systemmanager';
import { handler } from '../net/csdefmanager';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { activitymamanager } from './activitymamanager';

/** Something was claimed: shows what it brought, and tells whoever waits for it. */
function paid(event: string, data: Dropped): void {
  tipsmanager.instance.showGetRewardTip(data.dropData);
  emit(event, { data });
}

export class ActivityConfig extends handler implements Handles<'ActivityConfig'> {
  onSetActivityControlConfig({ data }: Reply<'ActivityConfig', 'onSetActivityControlConfig'>): void {
    activitymamanager.instance.activityControlConfig = data;
    emit(CITY_MSG.UPDATE_ACTIVITY_ICON);
  }
  onSetActivityCaseConfig({ data }: Reply<'ActivityConfig', 'onSetActivityCaseConfig'>): void {
    activitymamanager.instance.activityCaseConfig = clientdb.instance.checkTabToTextConfig(data);
  }
  onActivityExtraConfig({ data }: Reply<'ActivityConfig', 'onActivityExtraConfig'>): void {
    activitymamanager.instance.activityExtraConfig = data;
  }
  onSetExtReward({ data }: Reply<'ActivityConfig', 'onSetExtReward'>): void {
    clientdb.instance.setExtReward(data);
  }
  onSetActivityAnywayConfig({ data }: Reply<'ActivityConfig', 'onSetActivityAnywayConfig'>): void {
    clientdb.instance.setServerCfg(clientdb.instance.checkTabToTextConfig(data));
  }
}

export class ActivityDaily extends handler implements Handles<'ActivityDaily'> {
  onSetDailyDB({ data }: Reply<'ActivityDaily', 'onSetDailyDB'>): void {
    activitymamanager.instance.dailyDB = data;
  }
  onUpdateDailyDB({ data }: Reply<'ActivityDaily', 'onUpdateDailyDB'>): void {
    Object.assign(activitymamanager.instance.dailyDB, data);
  }
  onUseGiftCode({ data }: Reply<'ActivityDaily', 'onUseGiftCode'>): void {
    paid(NET_EVT.ACTIVITY_USE_GIFT_CODE, data);
  }
}

export class ActivityMission extends handler implements Handles<'ActivityMission'> {
  onSetMissionDB({ data }: Reply<'ActivityMission', 'onSetMissionDB'>): void {
    activitymamanager.instance.missionDB = data;
  }
  onUpdateMissionDB({ data }: Reply<'ActivityMission', 'onUpdateMissionDB'>): void {
    Object.assign(activitymamanager.instance.missionDB, data);
    systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.TASK);
  }
  onTakeAward({ data }: Reply<'ActivityMission', 'onTakeAward'>): void {
    paid(NET_EVT.ACTIVITY_MISSION_TAKE_AWARD, data);
  }
  onTakeBox({ data }: Reply<'ActivityMission', 'onTakeBox'>): void {
    paid(NET_EVT.ACTIVITY_MISSION_TAKE_BOX, data);
  }
}

export class ActivityAchieve extends handler implements Handles<'ActivityAchieve'> {
  onSetAchieveDB({ data }: Reply<'ActivityAchieve', 'onSetAchieveDB'>): void {
    activitymamanager.instance.achieveDB = data;
  }
  onUpdateAchieveDB({ data }: Reply<'ActivityAchieve', 'onUpdateAchieveDB'>): void {
    Object.assign(activitymamanager.instance.achieveDB, data);
    systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.TASK);
  }
  onTakeAward({ data }: Reply<'ActivityAchieve', 'onTakeAward'>): void {
    paid(NET_EVT.ACTIVITY_ACHIEVE_TAKE_AWARD, data);
  }
  onUpdateAchieveLv({ data }: Reply<'ActivityAchieve', 'onUpdateAchieveLv'>): void {
    tipsmanager.instance.flyMsg(text(101138) + text(102078));
    emit(NET_EVT.ACTIVITY_ACHIEVE_UPDATE_ACHIEVELV, { data });
  }
  onTakeDayAchieve({ data }: Reply<'ActivityAchieve', 'onTakeDayAchieve'>): void {
    paid(NET_EVT.ACTIVITY_ACHIEVE_TAKE_DAY_ACHIEVE, data);
  }
}

export class ActivitySeven extends handler implements Handles<'ActivitySeven'> {
  onSetSevenDB({ data }: Reply<'ActivitySeven', 'onSetSevenDB'>): void {
    activitymamanager.instance.sevenDB = { ...data.sevenDB };
  }
  onUpdateSevenDB({ data }: Reply<'ActivitySeven', 'onUpdateSevenDB'>): void {
    Object.assign(activitymamanager.instance.sevenDB, data.sevenDB);
  }
}

export class ActivityFirstRecharge extends handler implements Handles<'ActivityFirstRecharge'> {
  onSetFirstRechargeDB({ data }: Reply<'ActivityFirstRecharge', 'onSetFirstRechargeDB'>): void {
    activitymamanager.instance.firstGiftDB = data;
  }
  onUpdateFirstRechargeDB({ data }: Reply<'ActivityFirstRecharge', 'onUpdateFirstRechargeDB'>): void {
    Object.assign(activitymamanager.instance.firstGiftDB, data);
  }
}

export class ActivityTurn extends handler implements Handles<'ActivityTurn'> {
  onSetTurnDB({ data }: Reply<'ActivityTurn', 'onSetTurnDB'>): void {
    activitymamanager.instance.turnDB = data;
  }
  onUpdateTurnDB({ data }: Reply<'ActivityTurn', 'onUpdateTurnDB'>): void {
    const { turnDB } = activitymamanager.instance;
    for (const [activity, changes] of Object.entries(data)) turnDB[activity] = { ...turnDB[activity], ...changes };
  }
}
