// What client and server agree on about the line that runs across the main scene.

/** The kinds of argument in a game message. */
export const BroadcastMsgType = {
  kBroadcastMsgTypeCommon: 1,
  kSocketMsgMsgTypeTextID: 2,
  kSocketMsgMsgTypePetName: 3,
  kSocketMsgMsgTypeActivity: 4,
  kSocketMsgMsgTypeObjNum: 5,
  kSocketMsgMsgTypeQuality: 6,
} as const;
