/*
 * Takes the server's answers about the drills and passes each one on. Records go to
 * dailycopymanager, fight results to battlemanager, and the remaining answers become sounds,
 * reward tips and events. Nothing is kept here, and only the two DB answers change the stored
 * record.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { battlemanager } from '../../../battle/battlemanager';
import { audiomanager } from '../../../foundation/audiomanager';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { handler } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { dailycopymanager } from './dailycopymanager';

/** Answers about the Daily Drills. */
export class DailyCopy extends handler implements Handles<'DailyCopy'> {
  onSetDailyCopyDB({ data }: Reply<'DailyCopy', 'onSetDailyCopyDB'>): void {
    dailycopymanager.instance.setSvrDailyMapData(data);
  }
  /**
   * Merges just the fields that were sent. The merge is shallow, so a map such as dc_record
   * replaces the old one whole and drops drills it doesn't list.
   */
  onUpdateDailyCopyDB({ data }: Reply<'DailyCopy', 'onUpdateDailyCopyDB'>): void {
    dailycopymanager.instance.updateSvrDailyMapData(data);
  }

  /**
   * Only announces the start; the fight itself is begun by the callback that dailycopyview hands
   * to askServer.
   */
  onStartChallenge(): void {
    audiomanager.instance.playEffect('audio/ui/drill_begin');
    emit(NET_EVT.DAILYCOPY_STARCHALLENGE);
  }
  onChallenge({ data }: Reply<'DailyCopy', 'onChallenge'>): void {
    battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleDailyCopy, data);
  }
  onReward({ data }: Reply<'DailyCopy', 'onReward'>): void {
    audiomanager.instance.playEffect('audio/ui/challenge_sweep');
    tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.DAILYCOPY_REWARD);
  }
  onBuy(): void {
    emit(NET_EVT.DAILYCOPY_BUY);
  }
}
