/*
 * Takes the server's replies about idling, copies their values into handupmanager, and then shows
 * rewards and emits events. The values are stored first, so that listeners find the new state
 * there. Rewards for idling and for the chest wait in home until the player is on the idle screen,
 * while those of a speed-up are shown at once.
 */
import type { Handles, Reply } from '../../../content/schema';
import { text } from '../../foundation/clientdb';
import { NET_EVT, UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { home } from '../home';
import { handupmanager } from './handupmanager';

/**
 * The default covers only an undefined list, which then shows as no drops.
 */
const showGains = (drops: Reply<'Onhook', 'onHookAward'>['data']['dropData'] = []): void =>
  tipsmanager.instance.showTip('prefab/onhook/onhookrewardtip', drops);

/** Answers to the server module of idling. */
export class Onhook extends handler implements Handles<'Onhook'> {
  onSyncHookDB({ data }: Reply<'Onhook', 'onSyncHookDB'>): void {
    const idle = handupmanager.instance;
    idle.setOnHookTime(data.startTime ?? 0);
    idle.setBoxTime(data.boxTime);
    idle.setBoxStatus(data.boxStatus);
    idle.setSpeedRewardTimes(data.speedNum);
    idle.setFreeTimes(data.freeNum);
    emit(UI_EVT.ONHOOK_UPDATE_TIME);
  }

  onHookAward({ data }: Reply<'Onhook', 'onHookAward'>): void {
    handupmanager.instance.setOnHookTime(data.startTime ?? 0);
    // Each reply makes a new function, so home's set keeps two awards apart and shows both. The
    // event below doesn't wait for the tip.
    home.instance.tell(() => showGains(data.dropData));
    emit(NET_EVT.ONHOOK_LOGOUT_AWARD, { data });
  }

  onBoxAward({ data }: Reply<'Onhook', 'onBoxAward'>): void {
    handupmanager.instance.setBoxTime(data.boxTime);
    handupmanager.instance.setBoxStatus(data.boxStatus);
    home.instance.tell(() => {
      tipsmanager.instance.showGetRewardTip(data.dropData);
      // The message about the chest appears only if the reply carries drops.
      if (data.dropData) tipsmanager.instance.flyMsg(text('travelChestOpened'));
    });
    emit(NET_EVT.ONHOOK_BOX_AWARD, { data });
  }

  onSpeedAward({ data }: Reply<'Onhook', 'onSpeedAward'>): void {
    handupmanager.instance.setSpeedRewardTimes(data.speedNum);
    handupmanager.instance.setFreeTimes(data.freeNum);
    showGains(data.dropData);
    emit(NET_EVT.ONHOOK_SPEED_AWARD, { dropData: data.dropData });
  }
}
