/*
 * Takes the server's answers about the Trials, stores them in trialroadmanager and tells the
 * screens by events. Where a handler does both, it stores first, so that a listener which reads
 * the manager finds the new data. Rewards and fight results are not stored here but passed
 * straight on to the tip and the battle manager.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { battlemanager } from '../../../battle/battlemanager';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { handler } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { trialroadmanager } from './trialroadmanager';

/** Answers about the Trials. */
export class ConditionMap extends handler implements Handles<'ConditionMap'> {
  onSetConditionMapDB({ data }: Reply<'ConditionMap', 'onSetConditionMapDB'>): void {
    // Clears the chapters and stages known so far before filling them, unlike the updates below.
    trialroadmanager.instance.setSvrData(data);
    emit(NET_EVT.PLAYER_GET_INIT_DATA, data);
    emit(NET_EVT.TRIALROAD_REWARD, data);
  }
  onUpdateChapterDB({ data }: Reply<'ConditionMap', 'onUpdateChapterDB'>): void {
    // Merged by chapter id: chapters that the answer leaves out keep their records.
    trialroadmanager.instance.updateEliteListData(data);
    emit(NET_EVT.TRIALROAD_REWARD, data);
  }
  onUpdateProgressDB({ data }: Reply<'ConditionMap', 'onUpdateProgressDB'>): void {
    // Merged by stage in the same way, and no event is sent from here.
    trialroadmanager.instance.updateMapListData(data);
  }
  onUpdateSweepsDB({ data }: Reply<'ConditionMap', 'onUpdateSweepsDB'>): void {
    // The count is of sweeps already used; getSweepsTimes subtracts it from the day's allowance.
    trialroadmanager.instance.setSweeps(data);
    emit(NET_EVT.TRIALROAD_SWEEPS);
  }
  onUpdateStarDB({ data }: Reply<'ConditionMap', 'onUpdateStarDB'>): void {
    trialroadmanager.instance.updateStarCount(data.star);
  }

  /** The rewards of boxes and of sweeps both come here. */
  onTakeAward({ data }: Reply<'ConditionMap', 'onTakeAward'>): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
  }
  onChallenge({ data }: Reply<'ConditionMap', 'onChallenge'>): void {
    // The type must be the one trialbattle is registered under in index.ts.
    battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleTrialRoad, data);
  }
}
