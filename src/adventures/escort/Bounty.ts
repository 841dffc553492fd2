/*
 * Takes in the server's answers about escorts and passes them on. An answer that renews what
 * bountymanager holds is stored there first and then sent out as an event, because listeners may
 * read the manager to draw themselves. Others go out as an event alone, or straight to the reward
 * pop-up or the battle. Some also play a sound and show a short message through announce.
 */
import type { Handles, Reply } from '../../../content/schema';
import { battlemanager } from '../../battle/battlemanager';
import { audiomanager } from '../../foundation/audiomanager';
import { type TextName, text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { home } from '../../main/home';
import { handler } from '../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../rules/battle';
import { bountymanager } from './bountymanager';

function announce(words: TextName, sound: string): void {
  audiomanager.instance.playEffect(sound);
  tipsmanager.instance.flyMsg(text(words));
}

/** The server's answers about the Escort Agency. */
export class Bounty extends handler implements Handles<'Bounty'> {
  onQuery({ data }: Reply<'Bounty', 'onQuery'>): void {
    bountymanager.instance.setBountyDB(data);
    emit(NET_EVT.BOUNTY_QUERY, data);
  }
  onUpdateBounty({ data }: Reply<'Bounty', 'onUpdateBounty'>): void {
    bountymanager.instance.updateBountyBaseData(data);
    emit(NET_EVT.BOUNTY_UPDATE_BASEDATA, data);
  }
  onUpdateTaskList({ data }: Reply<'Bounty', 'onUpdateTaskList'>): void {
    bountymanager.instance.updateBountyTaskList(data);
    emit(NET_EVT.BOUNTY_UPDATE_TASK, data);
  }
  onBountyStatus({ data }: Reply<'Bounty', 'onBountyStatus'>): void {
    bountymanager.instance.setBountyStatus(data.bountyStatus);
    // Sends the status as the manager returns it, not the one from the answer, so listeners get
    // the same value as anyone who asks the manager.
    emit(NET_EVT.BOUNTY_REFRESH_STATUS, bountymanager.instance.getBountyStatus());
  }
  onReward({ data: { dropData } }: Reply<'Bounty', 'onReward'>): void {
    // Without dropData nothing is shown. The pop-up is handed over as a function, so home decides
    // when it opens.
    if (dropData) home.instance.answer(() => tipsmanager.instance.showGetRewardTip(dropData));
  }
  onBuyHorse({ data }: Reply<'Bounty', 'onBuyHorse'>): void {
    // Nothing is stored here: the purchase pop-up reads the number of horses bought from the
    // manager's base data, which onUpdateBounty renews.
    emit(NET_EVT.BOUNTY_BUY_HORSE, data);
    announce('oneMoreHorse', 'audio/ui/escort_horse');
  }
  onRefresh({ data }: Reply<'Bounty', 'onRefresh'>): void {
    emit(NET_EVT.BOUNTY_REFRESH_TASK, data);
    announce('escortsRefreshed', 'audio/ui/escort_notices');
  }

  // ---- others ----

  onQueryOtherBounty({ data }: Reply<'Bounty', 'onQueryOtherBounty'>): void {
    // Stored through a setter of its own, apart from the setBountyDB that onQuery uses for the
    // player's record.
    bountymanager.instance.setOtherBountyDB(data);
    emit(NET_EVT.BOUNTY_OTHER_QUERY, data);
  }
  onUpdateOtherTaskList({ data }: Reply<'Bounty', 'onUpdateOtherTaskList'>): void {
    bountymanager.instance.updateOtherBountyTaskList(data);
    emit(NET_EVT.BOUNTY_UPDATE_OTHER_TASK, data);
  }
  onBountyList({ data }: Reply<'Bounty', 'onBountyList'>): void {
    bountymanager.instance.setBountyListData(data);
    emit(NET_EVT.BOUNTY_LIST_QUERY, data);
  }
  onRefreshBountyList({ data }: Reply<'Bounty', 'onRefreshBountyList'>): void {
    // Uses the same setter as onBountyList; only the event and the message tell a refresh from a
    // first query.
    bountymanager.instance.setBountyListData(data);
    emit(NET_EVT.BOUNTY_LIST_REFRESH, data);
    announce('escortsRefreshed', 'audio/ui/escort_notices');
  }
  onLog({ data }: Reply<'Bounty', 'onLog'>): void {
    bountymanager.instance.setBountyRecordListData(data);
    emit(NET_EVT.BOUNTY_LOG_QUERY, data);
  }

  // ---- the road ----

  onGetTaskStatus({ data }: Reply<'Bounty', 'onGetTaskStatus'>): void {
    // Sends the bare status, not the whole answer, so a listener must not look for a taskStatus
    // field in it.
    emit(NET_EVT.BOUNT_TASK_STATUS, data.taskStatus);
  }
  onStartTask({ data }: Reply<'Bounty', 'onStartTask'>): void {
    announce('escortOnItsWay', 'audio/ui/escort_depart');
    emit(NET_EVT.BOUNTY_DISPATCH, data);
  }
  onTaskInfo({ data }: Reply<'Bounty', 'onTaskInfo'>): void {
    bountymanager.instance.setBountyEnemyData(data);
    emit(NET_EVT.BOUNTY_BATTLE_LIST, data);
  }
  onStartBattleTask({ data }: Reply<'Bounty', 'onStartBattleTask'>): void {
    // No event goes out; the battle type tells battlemanager which kind of battle the result
    // belongs to.
    battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleBounty, data);
  }
  onBountyInfo({ data }: Reply<'Bounty', 'onBountyInfo'>): void {
    bountymanager.instance.setBountyDetailListData(data);
    emit(NET_EVT.BOUNTY_DETAIL_QUERY, data);
  }
  onBountyBack({ data }: Reply<'Bounty', 'onBountyBack'>): void {
    // The answer to a recall brings the list again and is stored like that of onBountyInfo, so the
    // list is up to date before the event goes out.
    bountymanager.instance.setBountyDetailListData(data);
    emit(NET_EVT.BOUNTY_DETAIL_BACK, data);
    announce('escortRecalled', 'audio/ui/escort_recall');
  }
}
