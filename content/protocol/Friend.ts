/*
 * Declares the messages for friends, requests, the blacklist and gifts. People are listed by
 * number alone, and their details come beside the lists in hots, so the two have to be joined.
 * Sending or claiming gifts returns Dropped together with a full FriendGifts.
 */
import type { ById, Done, Dropped, Hot } from '../records';
import { array, data, int, module, string } from '../schema';

export interface FriendGifts {
  /** Who has had a gift today. */
  mpSend: number[];
  /** Who hasn't claimed an earlier one, and can't get another. */
  mpWait?: number[];
  mpRecv: number[];
  mpNum: number;
}
export interface FriendData {
  listDB: number[];
  blacklistDB: number[];
  mpDB: FriendGifts;
  hots: ById<Hot>;
}

/**
 * askForFriend takes a number and askForFriendEx a nickname. The replies to refusing, deleting and
 * blacklisting are a bare number, but onAgreeAskFor wraps it in an object as targetID.
 * 'onQueryAskDB#2' has the payload of onQueryAskDB under a key of its own, since an object literal
 * can't hold the same key twice.
 */
const Friend = module(
  39,
  {
    queryFriend: [],
    queryAskDB: [],
    askForFriend: [int('targetID', 0)],
    askForFriendEx: [string('nickname', 0)],
    agreeAskFor: [int('targetID', 0)],
    refuseAskFor: [int('targetID', 0)],
    delFriend: [int('friendID', 0)],
    addBlacklist: [int('friendID', 0)],
    delBlacklist: [int('friendID', 0)],
    sendMP: [int('friendID', 0)],
    recvMP: [array<number>('friendArr')],
    oneKeySendRecv: [],
    recommend: [],
  },
  {
    onQueryFriend: data<FriendData>(),
    onQueryAskDB: data<{ askDB: number[]; hots: ById<Hot> }>(),
    'onQueryAskDB#2': data<{ askDB: number[]; hots: ById<Hot> }>(),
    onAskForFriend: data<Done>(),
    onAskForFriendEx: data<Done>(),
    onAgreeAskFor: data<{ targetID: number }>(),
    onRefuseAskFor: data<number>(),
    onDelFriend: data<number>(),
    onAddBlacklist: data<number>(),
    onDelBlacklist: data<number>(),
    onSendMP: data<Dropped & { mpDB: FriendGifts }>(),
    onRecvMP: data<Dropped & { mpDB: FriendGifts }>(),
    onOneKeySendRecv: data<Dropped & { mpDB: FriendGifts }>(),
    onRecommend: data<{ members: number[]; hots: ById<Hot> }>(),
  },
);
export default Friend;
declare module '../schema' {
  interface Protocol {
    Friend: typeof Friend;
  }
}
