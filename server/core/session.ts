// One client's connection: handshake, login, and its requests one after the other.
import { modules, refuse } from '../frame';
import { isLoginValid } from './accounts';
import type { Game, Line, Peer } from './game';
import { timeZone } from './platform';
import type { Role } from './player';
import { inShort, type Request } from './protocol';

const HEART = 1;
const SYSTEM = 2;
const USER = 3;
/** The types of system frames. */
const HELLO = 1;
const RECONNECT = 2;
const LOGIN = 3;
const BEAT = 4;
const ERROR = 5;
const LOGIN_INVALID = 3;
const PARAMS_INVALID = 4;

/** The longest frame that is parsed at all; whoever isn't logged in has little to say. */
const LONGEST_FRAME = 65_536;
const LONGEST_GREETING = 1024;

/** Seconds after which a silent device counts as gone, though its line may have died unnoticed: each says something every minute. */
const LONGEST_SILENCE = 90;

interface Frame {
  MSG_TYPE?: number;
  CLIENT_ID?: number;
  MSG_DATA?: unknown;
  /** The number of a request that may come again, see reports.ts. */
  REPORT?: unknown;
}

/** Reads a client's frames, runs each request as a step, and sends the replies. */
export class Session implements Line {
  role?: Role;
  /** The client has had its initial data, so from now on it is told what changes. */
  entered = false;
  private comesBack = false;
  /** What its device logged in with, and shows again when it comes back. */
  private token: unknown;
  /** When its device last said something. */
  private heardAt = 0;
  private sent = 0;

  constructor(
    private readonly game: Game,
    private readonly peer: Peer,
    private readonly language: Role['language'],
  ) {}

  receive(text: string): void {
    this.heardAt = this.game.now;
    const frame = text.length > (this.role ? LONGEST_FRAME : LONGEST_GREETING) ? undefined : parse(text);
    if (frame?.MSG_TYPE === HEART) return;
    if (frame?.MSG_TYPE === SYSTEM) this.system(frame);
    else if (!this.role) this.sendSystem([ERROR, LOGIN_INVALID]);
    else this.request(this.role, frame?.MSG_TYPE === USER ? frame : {});
  }

  closed(): void {
    if (this.role?.session === this) this.role.session = undefined;
    this.role = undefined;
  }

  private system({ MSG_DATA, CLIENT_ID }: Frame): void {
    const [kind, ...values] = Array.isArray(MSG_DATA) ? MSG_DATA : [];
    if (kind === HELLO || kind === RECONNECT) {
      this.comesBack = kind === RECONNECT && !!CLIENT_ID;
      this.sendSystem([kind]);
    } else if (kind === LOGIN) this.login(values);
    else if (kind === BEAT) this.sendSystem([BEAT]);
    else this.sendSystem([ERROR, PARAMS_INVALID]);
  }

  private login([account, time, token]: unknown[]): void {
    if (!isLoginValid(this.game, account, time, token)) {
      this.sendSystem([ERROR, LOGIN_INVALID]);
      return;
    }
    const role = this.game.player(Number(account));
    // one connection, one player
    this.closed();
    // a device that wakes must not throw out the one on which he plays now
    if (this.comesBack && role.session?.isPlayedOn && role.session.token !== token) {
      this.replaced();
      return;
    }
    role.session?.replaced();
    this.token = token;
    this.role = role;
    role.session = this;
    this.entered = false;
    this.game.step(() => Object.assign(role.base, { language: this.language, seen: role.now }), `The login of player ${role.id}`);
    this.game.wake(role);
    this.entered = this.comesBack;
    this.sendSystem([LOGIN, role.id], { TIME_ZONE: timeZone(), KNOWS_REPORTS: true });
  }

  private get isPlayedOn(): boolean {
    return Math.abs(this.game.now - this.heardAt) < LONGEST_SILENCE;
  }

  /** The same account has logged in elsewhere. */
  private replaced(): void {
    this.sendError('common_player_login_other_device');
    this.closed();
    this.peer.close();
  }

  private request(role: Role, { MSG_DATA, REPORT }: Frame): void {
    this.game.wake(role);
    const sent = this.sent;
    let enters = false;
    let request: Request | undefined;
    const run = () => {
      const { module, name, values } = (request = this.game.protocol.request(MSG_DATA));
      const answer = modules.get(module)?.requests?.[name];
      if (module === 'Player' && name === 'enterGame') enters = true;
      else if (answer && Number.isSafeInteger(REPORT)) this.game.reports.answer(this, role.id, REPORT as number, () => answer(role, ...values));
      else if (answer) answer(role, ...values);
      else refuse('common_func_disable');
    };
    const error = this.game.step(run, () => `${request ? inShort(request) : 'A request'} of player ${role.id}`);
    if (enters) this.enter(role);
    if (error) this.sendError(error);
    // An empty frame says that the request is done: after entering, that no more initial data comes.
    else if (enters || this.sent === sent) this.send();
  }

  /** Sends every module's initial data. */
  private enter(role: Role): void {
    this.entered = false;
    this.game.runHooks('login', role);
    this.entered = true;
  }

  /** `more` are further keys of the frame. */
  private sendSystem(data: unknown[], more?: object): void {
    this.peer.send(JSON.stringify({ MSG_TYPE: SYSTEM, MSG_DATA: data, ...more }));
  }

  /** A message of a module; without one, the frame only says that the request is done. */
  send(message?: unknown[]): void {
    this.sent++;
    this.peer.send(JSON.stringify({ MSG_TYPE: USER, MSG_DATA: message, TIME: this.game.now }));
  }

  private sendError(code: string): void {
    this.send([...this.game.protocol.reply('ErrorCode', 'onErrorCode'), code]);
  }
}

function parse(text: string): Frame | undefined {
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
}
