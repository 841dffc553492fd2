import { scene } from '../../engine';
import { clientdb, setting, text } from '../../foundation/clientdb';
import { CHAT_MSG } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { format } from '../../foundation/formats';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { player } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { errorcodedef } from '../../net/errorcodedef';
import { sdkmanager } from '../../net/sdkmanager';
import { type ChatReply, chatline, kChatMsgTypeLocal, kChatMsgTypeSystem, kChatMsgTypeWhisper, kChatMsgTypeWorld } from './chatline';

export const kChatMsgContentTypeText = 1;

export interface ChatMessage {
  msgType: number;
  contentType: number;
  senderID: number;
  senderNick: string;
  senderImage: number;
  senderFrame: number;
  time: number;
  message: string;
}

const PUBLIC = [kChatMsgTypeWorld, kChatMsgTypeLocal];
/** How many messages are kept of each channel, and of each player's whispers. */
const KEPT = 500;

function messageOf(data: Record<string, unknown>): ChatMessage {
  const number = (key: string) => Number(data[key]) || 0;
  const words = String(data.message ?? '');
  return {
    msgType: number('msgType'),
    contentType: kChatMsgContentTypeText,
    senderID: number('senderID'),
    senderNick: String(data.senderNick ?? ''),
    senderImage: number('senderImage'),
    senderFrame: number('senderFrame'),
    time: number('time'),
    // an announcement may name a hero, in the reader's language
    message: number('pet') ? format(words, [clientdb.instance.getConfigTextByID(number('pet'))]) : words,
  };
}

const seenKey = (type: number) => `mgTime${player.getRoleID()}${type}`;

/** What has been said in the chat, what of it the player has read, and whether he may speak. There is one for the whole process, like its connection. */
export class chatmanager {
  static readonly instance = new chatmanager(); // lasts: enter() clears it for each player

  readonly line = new chatline(reply => this.onMessage(reply));
  private readonly msgs = new Map<number, ChatMessage[]>();
  private readonly whisperMsgs = new Map<number, ChatMessage[]>();
  private readonly unread = new Set<number>();

  /** A role has entered the game. Nothing of the last one stays; the server tells anew what was said lately. */
  enter(): void {
    for (const kept of [this.msgs, this.whisperMsgs, this.unread]) kept.clear();
    emit(CHAT_MSG.READ_STATUS);
    this.setForeground(true);
  }

  /** Connects in the foreground and closes in the background. A build under a store's review gets no chat. */
  setForeground(isOn: boolean): void {
    if (!isOn) this.line.close();
    else if (scene.current.name === 'mainscene' && !sdkmanager.instance.getIsAudit()) this.line.connect();
  }

  /** When a beginner may talk in public; '' for everybody else. */
  opensAt(): string {
    const [vip, level] = [setting('chatdialog_viplevel'), setting('chatdialog_rolelevel')];
    return player.getMyVipLevel() < vip && player.getLevel() < level ? text('chatOpensAt', vip, clientdb.instance.playerLvToLvStr(level)) : '';
  }

  /** Sends a message. Returns false if it hasn't gone out; the player has then been told why. */
  send(type: number, words: string, recvID = 0): boolean {
    const why = (PUBLIC.includes(type) && this.opensAt()) || (this.line.isOpen ? '' : text('chatNotSent'));
    if (why) tipsmanager.instance.refuse(why);
    else this.line.write(type, words, recvID);
    return !why;
  }

  /** A channel's messages, the oldest first. Whispers are kept by their sender's id; the player's own under 0. */
  getMessages(type: number, roleID = 0): readonly ChatMessage[] {
    return (type === kChatMsgTypeWhisper ? this.whisperMsgs.get(roleID) : this.msgs.get(type)) ?? [];
  }

  /** Whether a channel has unread messages; without a type, whether any public one has. */
  isMsgUnread = (type?: number): boolean => (type ? [type] : PUBLIC).some(channel => this.unread.has(channel));

  /** Marks a channel as read. The device remembers the time, so that messages resent after the next login aren't new. */
  markRead(type: number): void {
    const last = this.getMessages(type).at(-1);
    if (last) localstoragemanager.instance.setItem(seenKey(type), String(last.time));
    this.unread.delete(type);
    emit(CHAT_MSG.READ_STATUS);
  }

  private onMessage({ code, data }: ChatReply): void {
    if (code !== 'success') tipsmanager.instance.flyMsg(errorcodedef.instance.getTextByErrorCode(code) || text('chatNotSent'));
    else if (data) this.insertMsg(messageOf(data));
  }

  private insertMsg(message: ChatMessage): void {
    const { msgType, senderID } = message;
    const isOwn = senderID === player.getRoleID();
    const [lists, key] = msgType === kChatMsgTypeWhisper ? [this.whisperMsgs, isOwn ? 0 : senderID] : [this.msgs, msgType];
    const list = lists.get(key) ?? [];
    // the server resends its last messages after every reconnection
    if (list.some(known => known.time === message.time && known.senderID === senderID && known.message === message.message)) return;
    lists.set(key, [...list, message].slice(-KEPT));
    if (!isOwn && this.isNew(message)) {
      this.unread.add(msgType === kChatMsgTypeSystem ? kChatMsgTypeWorld : msgType);
      emit(CHAT_MSG.READ_STATUS, { data: message });
    }
    emit(CHAT_MSG.MESSAGE, { data: message });
  }

  private isNew({ msgType, time }: ChatMessage): boolean {
    return !time || time > Number(localstoragemanager.instance.getItem(seenKey(msgType)));
  }
}
