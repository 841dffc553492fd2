// The chat, which has its own connection and messages. Whoever connects gets the recent history.
import { refuse } from '../frame';
import { hasBlocked } from '../modules/Friend';
import { vipLevel } from '../modules/Topup';
import { setting } from '../shared/tables';
import { nameFor } from '../shared/wording';
import { isLoginValid } from './accounts';
import { Budget } from './budget';
import type { Game, Line, Peer } from './game';
import type { Role } from './player';

const WORLD = 1;
const LOCAL = 2;
const WHISPER = 3;
const HEART = 11;
const LOGIN = 100;

const REMEMBERED = 100;
const LONGEST_TEXT = 200;
/** The longest frame that is parsed at all, and that of whoever hasn't logged in. */
const LONGEST_FRAME = 4096;
const LONGEST_GREETING = 1024;
/** The rate limit: lines that a player may send at once, and per second after that. */
const BURST = 5;
const PER_SECOND = 0.5;

interface Outgoing {
  senderID: number;
  recvID: number;
  msgType: number;
  message: string;
  /** At the login: time and token of the sender's login to the game, with a blank between them. */
  sign: string;
}
type Said = ReturnType<Chat['compose']>;

/** The chat room: who is connected, the history, and the delivery of messages. */
export class Chat {
  private readonly lines = new Map<Role, ChatLine>();
  private history: Said[] = [];
  /** The rate limits, by player and not by connection, which he could open anew. */
  private readonly budgets = new Map<Role, Budget>();

  constructor(private readonly game: Game) {}

  join(role: Role, line: ChatLine): void {
    this.lines.set(role, line);
    // the whole history: only the client knows what it missed while it was disconnected
    for (const said of this.history) this.tell(role, said);
  }

  leave(role: Role, line: ChatLine): void {
    if (this.lines.get(role) === line) this.lines.delete(role);
  }

  /** Delivers a message. Returns an error code when it is refused. */
  say(role: Role, { msgType, recvID, message }: Outgoing): string | undefined {
    if (!this.mayTalk(role)) return 'operating_too_fast';
    const said = this.compose(role, msgType, message);
    if (msgType === WHISPER) {
      const receiver = this.game.everyone().find(({ id }) => id === recvID);
      if (!receiver || !this.lines.has(receiver)) return 'chat_recv_not_online';
      if (hasBlocked(receiver, role.id) || hasBlocked(role, recvID)) return 'chat_user_black_list';
      for (const each of new Set([receiver, role])) this.tell(each, said);
      return undefined;
    }
    if (vipLevel(role) < setting('chatdialog_viplevel') && role.my.Player.level < setting('chatdialog_rolelevel')) return 'insufficient_conditions';
    this.history = [...this.history, said].slice(-REMEMBERED);
    for (const each of this.lines.keys()) this.tell(each, said);
    return undefined;
  }

  private mayTalk(role: Role): boolean {
    const budget = this.budgets.get(role) ?? new Budget(BURST, PER_SECOND);
    this.budgets.set(role, budget);
    if (budget.waitFor(1, this.game.now)) return false;
    budget.spend(1);
    return true;
  }

  private tell(role: Role, said: Said): void {
    if (hasBlocked(role, said.senderID)) return;
    this.lines.get(role)?.answer({ ...said, senderNick: nameFor(role, this.game.player(said.senderID)) });
  }

  private compose(role: Role, msgType: number, message: string) {
    const { level, face, frame } = role.my.Player;
    return {
      msgType,
      senderID: role.id,
      senderLevel: level,
      senderImage: face,
      senderFrame: frame,
      senderVip: vipLevel(role),
      serverID: 1,
      recvOnline: 1,
      time: this.game.now,
      // line breaks would let one message fill everybody's screen
      message: message.replace(/\s+/g, ' ').slice(0, LONGEST_TEXT),
    };
  }
}

/** One client's chat connection. It speaks for the player who logged in on it, and only while he is in the game. */
export class ChatLine implements Line {
  private role?: Role;

  constructor(
    private readonly game: Game,
    private readonly peer: Peer,
  ) {}

  receive(text: string): void {
    if (text.length > (this.role ? LONGEST_FRAME : LONGEST_GREETING)) return;
    const error = this.game.step(() => this.hear(text), `The chat${this.role ? ` of player ${this.role.id}` : ''}`);
    if (error) this.peer.send(JSON.stringify({ code: error }));
  }

  private hear(text: string): void {
    const message = parse(text);
    if (!message) return;
    if (message.msgType === HEART) this.answer({ msgType: HEART });
    else if (message.msgType === LOGIN) this.login(message);
    else if ([WORLD, LOCAL, WHISPER].includes(message.msgType) && this.role?.online && message.message.trim()) {
      const refusal = this.game.chat.say(this.role, message);
      if (refusal) this.peer.send(JSON.stringify({ code: refusal }));
    }
  }

  closed(): void {
    if (this.role) this.game.chat.leave(this.role, this);
    this.role = undefined;
  }

  answer(data: object): void {
    this.peer.send(JSON.stringify({ code: 'success', data }));
  }

  /** Checks the game's login token: a player's id alone proves nothing, since every message shows its sender's. */
  private login({ senderID, sign }: Outgoing): void {
    this.closed();
    const [time, token] = sign.split(' ');
    if (!isLoginValid(this.game, senderID, time, token)) refuse('login_token_timeout');
    this.role = this.game.player(senderID);
    this.game.chat.join(this.role, this);
  }
}

function parse(text: string): Outgoing | undefined {
  try {
    const { senderID, recvID, msgType, message, sign } = JSON.parse(text);
    return { senderID: Number(senderID), recvID: Number(recvID), msgType: Number(msgType), message: String(message ?? ''), sign: String(sign ?? '') };
  } catch {
    return undefined;
  }
}
