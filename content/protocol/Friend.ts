import { array, data, int, module, string } from '../schema';

const Friend = module(
  39,
  {
    queryFriend: [],
    queryAskDB: [],
    askForFriend: [int('targetID')],
    askForFriendEx: [string('nickname')],
    agreeAskFor: [int('targetID')],
    refuseAskFor: [int('targetID')],
    delFriend: [int('friendID')],
    addBlacklist: [int('friendID')],
    delBlacklist: [int('friendID')],
    sendMP: [int('friendID')],
    recvMP: [array<any>('friendArr')],
    oneKeySendRecv: [],
    recommend: [],
  },
  {
    onQueryFriend: data<any>(),
    onQueryAskDB: data<any>(),
    onAskForFriend: data<any>(),
    onAskForFriendEx: data<any>(),
    onAgreeAskFor: data<any>(),
    onRefuseAskFor: data<any>(),
    onDelFriend: data<any>(),
    onAddBlacklist: data<any>(),
    onDelBlacklist: data<any>(),
    onSendMP: data<any>(),
    onRecvMP: data<any>(),
    onOneKeySendRecv: data<any>(),
    onRecommend: data<any>(),
  },
);
export default Friend;
declare module '../schema' {
  interface Protocol {
    Friend: typeof Friend;
  }
}
