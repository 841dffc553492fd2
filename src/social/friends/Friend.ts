/*
 * Receives the server's replies about friends and passes them on as events. The three list replies
 * first put their data into friendmanager and then emit, so a listener can already read the new
 * lists there. The remaining handlers are made by told or gifted, which store nothing themselves;
 * a change in the lists reaches friendmanager through the list replies.
 */
import type { Dropped } from '../../../content/records';
import type { Handles, Reply } from '../../../content/schema';
import { NET_EVT } from '../../foundation/eventdef';
import { type EventName, emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { friendmanager } from './friendmanager';

const told =
  (event: EventName) =>
  ({ data }: { data: unknown }): void =>
    emit(event, data);

/**
 * Like told, but shows the goods in the reply's dropData before the event goes out.
 */
const gifted =
  (event: EventName) =>
  ({ data }: { data: Dropped }): void => {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(event, data);
  };

/** Answers about friends. The lists come whole at the login and after every change, whoever made it; the other replies only say that it is done. */
export class Friend extends handler implements Handles<'Friend'> {
  onQueryFriend({ data }: Reply<'Friend', 'onQueryFriend'>): void {
    friendmanager.instance.setFriendDBdata(data);
    emit(NET_EVT.FRIEND_QUERY_FRIEND, data);
  }
  onQueryAskDB({ data }: Reply<'Friend', 'onQueryAskDB'>): void {
    const record = { members: data.askDB, hots: data.hots };
    friendmanager.instance.setAskDBdata(record);
    emit(NET_EVT.FRIEND_QUERY_ASKDB, record);
  }
  onRecommend({ data }: Reply<'Friend', 'onRecommend'>): void {
    friendmanager.instance.setRecommendDBdata(data);
    emit(NET_EVT.FRIEND_RECOMMEND, data);
  }

  onAskForFriend = told(NET_EVT.FRIEND_ASK_FOR_FRIEND);
  onAskForFriendEx = told(NET_EVT.FRIEND_ASK_FOR_FRIEND_EX);
  onAgreeAskFor = told(NET_EVT.FRIEND_AGREE_ASK_FOR);
  onRefuseAskFor = told(NET_EVT.FRIEND_REFUSE_ASK_FOR);
  onDelFriend = told(NET_EVT.FRIEND_DEL_FRIEND);
  onAddBlacklist = told(NET_EVT.FRIEND_ADD_BLACKLIST);
  onDelBlacklist = told(NET_EVT.FRIEND_DEL_BLACKLIST);
  onSendMP = gifted(NET_EVT.FRIEND_SEND_MP);
  onRecvMP = gifted(NET_EVT.FRIEND_RECV_MP);
  /**
   * This reply shares the event of onRecvMP, so a listener to FRIEND_RECV_MP hears both and can't
   * tell them apart by the event.
   */
  onOneKeySendRecv = gifted(NET_EVT.FRIEND_RECV_MP);
}
