/*
 * Takes in the server's messages for the Treasure Hunt and passes them on. The set, update and
 * load messages at the top of the class write into tanbaomanager. The others answer a request:
 * most emit an event with the answer's data for whoever listens, some after a sound or a reward
 * pop-up, and the result of a challenge goes to battlemanager instead.
 */
import type { Dropped } from '../../../content/records';
import type { Handles, Reply } from '../../../content/schema';
import { battlemanager } from '../../battle/battlemanager';
import { audiomanager } from '../../foundation/audiomanager';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../rules/battle';
import { TANBAO_STATUS } from '../../rules/constants';
import { tanbaomanager } from './tanbaomanager';

type Answer<R extends keyof Handles<'TreasureHunt'>> = Reply<'TreasureHunt', R>;

/**
 * An absent drop and an empty one are treated alike: a short message instead of the reward pop-up.
 */
function showGains({ dropData }: Dropped): void {
  if (dropData?.length) tipsmanager.instance.showGetRewardTip(dropData);
  else tipsmanager.instance.flyMsg(text('backWithEmptyHands'));
}

/** Answers of the Treasure Hunt. Only the pushes change what the client keeps. */
export class TreasureHunt extends handler implements Handles<'TreasureHunt'> {
  onSetTreasureHuntDB({ data }: Answer<'onSetTreasureHuntDB'>): void {
    tanbaomanager.instance.setData(data);
  }
  onUpdateTreasureHuntDB({ data }: Answer<'onUpdateTreasureHuntDB'>): void {
    tanbaomanager.instance.updateData(data);
  }
  onSetMapDataDB({ data }: Answer<'onSetMapDataDB'>): void {
    tanbaomanager.instance.setMapData(data);
  }
  onUpdateMapDataDB({ data }: Answer<'onUpdateMapDataDB'>): void {
    tanbaomanager.instance.updateMapData(data);
    // Comes after updateMapData, so that a listener finds the new state in the manager. A push
    // with two broken maps emits two events, one for each mapId.
    for (const { mapId, status } of data) if (status === TANBAO_STATUS.BREAK) emit(NET_EVT.TANBAO_BEBREAK, mapId);
  }
  onLoadCrossMap({ data }: Answer<'onLoadCrossMap'>): void {
    tanbaomanager.instance.setSlotMapData(data);
  }
  onUpdateCrossMap({ data }: Answer<'onUpdateCrossMap'>): void {
    tanbaomanager.instance.updateSlotMapData(data);
  }

  onQuery(): void {
    emit(NET_EVT.TANBAO_DATA_QUERY, 1);
  }
  onRewardTask({ data }: Answer<'onRewardTask'>): void {
    // Unlike showGains this says nothing when there is no drop.
    if (data.dropData?.length) tipsmanager.instance.showGetRewardTip(data.dropData);
    // The data goes out wrapped in an object, as for the log and the ranks. TANBAO_BUY_TIMES and
    // others send it bare, so a listener must know which form its event has.
    emit(NET_EVT.TANBAO_TASK_REWARD, { data });
  }
  onBuyItem({ data }: Answer<'onBuyItem'>): void {
    emit(NET_EVT.TANBAO_BUY_TIMES, data);
  }
  onRefreshMapData(): void {
    audiomanager.instance.playEffect('audio/ui/hunt_refresh');
    emit(NET_EVT.TANBAO_REFRESH);
  }
  onRewardMapData({ data }: Answer<'onRewardMapData'>): void {
    showGains(data);
    emit(NET_EVT.TANBAO_MAP_REWARD);
  }

  onQueryMapData({ data }: Answer<'onQueryMapData'>): void {
    emit(NET_EVT.TANBAO_MAP_QUERY, data);
  }
  onPointInfo({ data }: Answer<'onPointInfo'>): void {
    emit(NET_EVT.TANBAO_POINT_INFO, data);
  }
  onStartChallenge({ data }: Answer<'onStartChallenge'>): void {
    audiomanager.instance.playEffect('audio/ui/hunt_dig');
    emit(NET_EVT.TANBAO_START_CHALLENGE, data);
  }
  /**
   * Handed over under the battle type that install registers in index.ts; the request behind it is
   * sent by that type's win.
   */
  onChallengeInfo({ data }: Answer<'onChallengeInfo'>): void {
    battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleTanBao, data);
  }
  onFallback({ data }: Answer<'onFallback'>): void {
    showGains(data);
    // The same event as in onStartChallenge, so its listeners receive the data of both answers.
    emit(NET_EVT.TANBAO_START_CHALLENGE, data);
  }

  onLog({ data }: Answer<'onLog'>): void {
    emit(NET_EVT.TANBAO_LOG_QUERY, { data });
  }
  onRankList({ data }: Answer<'onRankList'>): void {
    emit(NET_EVT.TANBAO_RANK_QUERY, { data });
  }
}
