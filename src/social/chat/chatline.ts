import { platform, type Socket } from '../../engine';
import { recordIn } from '../../foundation/formats';
import { player, server } from '../../foundation/ports';
import { logindata } from '../../net/logindata';
import { sdkmanager } from '../../net/sdkmanager';

export const kChatMsgTypeWorld = 1;
export const kChatMsgTypeLocal = 2;
export const kChatMsgTypeWhisper = 3;
export const kChatMsgTypeSystem = 10;
export const kChatMsgTypeHeart = 11;
export const kChatMsgTypeLogin = 100;
export const kChatMsgTypeOnline = 101;

/** What the chat server says: "success" with data, or the name of an error. */
export interface ChatReply {
  code: string;
  data?: Record<string, unknown>;
}

/** Times in seconds. Each failure in a row lengthens the wait before a retry, up to `most` times. */
const HEARTBEAT = 60;
const ANSWER_WITHIN = 63;
const WAKE_WITHIN = 3;
const RETRY = { after: 5, most: 20 };

/** The connection to the chat server: it logs in, keeps itself alive, and comes back when it is lost. */
export class chatline {
  private ws: Socket | null = null;
  private connectCount = 0;
  private openedAt = 0;
  private readonly timers = new Map<'heartbeat' | 'answer' | 'retry', number>();
  isOpen = false;

  constructor(private readonly hear: (reply: ChatReply) => void) {}

  connect(): void {
    this.close();
    const { chatUrl } = logindata.instance;
    if (!chatUrl) return;
    this.ws = sdkmanager.instance.initSocket(
      chatUrl,
      () => this.onOpen(),
      ({ data }) => this.onMessage(data),
      () => this.onClose(),
      () => this.onError(),
      true,
    );
  }

  /** Closes the connection; it stays closed until connect() is called. */
  close(): void {
    for (const timer of this.timers.values()) platform.clearTimeout(timer);
    this.timers.clear();
    this.isOpen = false;
    if (this.ws) Object.assign(this.ws, { onopen: null, onmessage: null, onclose: null, onerror: null }).close();
    this.ws = null;
  }

  write(msgType: number, message = '', recvID = 0, sign = ''): void {
    sdkmanager.instance.sendSocketMsg({ senderID: player.getRoleID(), recvID, msgType, message, time: server.getNowServerTime(), sign }, true);
  }

  private onOpen(): void {
    this.isOpen = true;
    this.openedAt = platform.now();
    this.connectCount = 0;
    const { time, loginToken } = logindata.instance.myData ?? {};
    this.write(kChatMsgTypeLogin, '', 0, `${time} ${loginToken}`);
    this.after('heartbeat', HEARTBEAT, this.onHeart);
  }

  /** Sends a heartbeat. The answer timeout of an earlier one keeps running, or a dead connection would never be noticed. */
  private onHeart(): void {
    this.write(kChatMsgTypeHeart);
    this.after('heartbeat', HEARTBEAT, this.onHeart);
    if (!this.timers.has('answer')) this.after('answer', ANSWER_WITHIN, this.connect);
  }

  /** The page is shown again: a connection that died while the phone slept is made anew. */
  wake(): void {
    if (this.timers.has('retry')) this.connect();
    if (!this.isOpen) return;
    this.write(kChatMsgTypeHeart);
    platform.clearTimeout(this.timers.get('answer') ?? 0);
    this.after('answer', WAKE_WITHIN, this.connect);
  }

  private onMessage(text: string): void {
    const reply = parse(text);
    if (Number(reply?.data?.msgType) === kChatMsgTypeHeart) {
      platform.clearTimeout(this.timers.get('answer') ?? 0);
      this.timers.delete('answer');
    } else if (reply) this.hear(reply);
  }

  /** Reconnects at once if the connection had lasted; if the server hung up right away, only after a wait. */
  private onClose(): void {
    if (this.isOpen && platform.now() - this.openedAt >= RETRY.after * 1000) this.connect();
    else this.onError();
  }

  private onError(): void {
    this.close();
    this.connectCount = Math.min(RETRY.most, this.connectCount + 1);
    this.after('retry', RETRY.after * this.connectCount, this.connect);
  }

  private after(name: 'heartbeat' | 'answer' | 'retry', seconds: number, run: () => void): void {
    this.timers.set(
      name,
      platform.setTimeout(() => run.call(this), seconds * 1000),
    );
  }
}

function parse(text: string): ChatReply | undefined {
  const reply = recordIn<ChatReply>(text);
  return typeof reply.code === 'string' ? (reply as ChatReply) : undefined;
}
