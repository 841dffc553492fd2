// The login server: where the game and chat servers are, what is new, and who may log in. Plain GETs, answered in JSON.
import texts from '../../content/texts/server';
import { isPrivate } from '../../src/rules/passwords';
import { admitByTicket } from '../channels/tickets';
import { teamPower } from '../shared/heroes';
import type { Login } from './accounts';
import type { Caller } from './doorman';
import type { Game } from './game';

/** The id of the only game server. */
const SERVER_ID = 1;

/** The game server's name and the notices of the login screen, as ids of texts: the client knows its reader's language. */
const SERVER_NAME = idOf('lateLamp');
const WELCOME = notice('newsWelcomeTitle', 'newsWelcomeText', 'newsWelcomeAdvice');
const ACCOUNTS = notice('newsAccountsTitle', 'newsAccountsText', 'newsAccountsAdvice');
const NEIGHBOURS = notice('newsNeighboursTitle', 'newsNeighboursText', 'newsNeighboursAdvice');
/** For whoever can't use passwords, as phones without https: nothing that wants one. */
const GUESTS_NEWS = [notice('newsWelcomeTitle', 'newsWelcomeText'), notice('newsAccountsTitle', 'newsGuestsText'), NEIGHBOURS];

function notice(title: keyof typeof texts, words: keyof typeof texts, advice?: keyof typeof texts) {
  const ops = [{ insert: idOf(words) }, ...(advice ? [{ insert: '\n\n' }, { insert: idOf(advice), attributes: { color: '#b45309' } }] : [])];
  return { title: idOf(title), order: 1, edit_time: 0, content: JSON.stringify({ ops }) };
}
function idOf(name: keyof typeof texts): string {
  return String(texts[name][0]);
}

const ACCOUNT = '/Account/Login';

export const isOnLoginRoad = (pathname: string): boolean => pathname === ACCOUNT || pathname in roads;

/** Answers a GET that is on the login road; later, if a password has to be checked. `url` is whole, with the host by which the client reached us; `from` is where he comes from. */
export function loginRoad(game: Game, { url, from }: { url: string; from: string }, done: (text: string) => void): void {
  const reply = (code: string, data?: unknown) => done(JSON.stringify({ code, data }));
  const { pathname } = new URL(url);
  const caller = callerOf(url);
  const admitted = (answer: Login | string) => {
    // whoever has guessed wrong too often is told how long he has to wait
    if (answer === 'operating_too_fast' && caller) return reply(answer, { wait: game.doorman.waitOf(caller.name, from) });
    if (typeof answer === 'string') return reply(answer);
    let data = {};
    const error = caller?.registers ? undefined : game.step(() => void (data = withRoles(game, answer)), `The login of player ${answer.aUUID}`);
    reply(error ?? 'success', data);
  };
  if (pathname !== ACCOUNT) reply('success', roads[pathname](hereOf(url)));
  else if (!caller) reply('common_game_praram');
  else if (caller.channel === undefined) game.doorman.admit({ ...caller, from }, admitted);
  else admitted(admitByTicket(game, caller.channel, caller.ticket));
}

function hereOf(url: string): Here {
  const { protocol, host, hostname, port } = new URL(url);
  const isSecure = protocol === 'https:';
  return { http: `${protocol}//${host}`, ws: `${isSecure ? 'wss' : 'ws'}://${host}`, hostname, port: Number(port) || (isSecure ? 443 : 80) };
}

interface Here {
  http: string;
  ws: string;
  hostname: string;
  port: number;
}

const roads: Record<string, (here: Here) => unknown> = {
  '/world/update': ({ http }) => ({ worldInfo: `${http}/world/info` }),
  '/world/update2': ({ http }) => ({ worldInfo: `${http}/world/info` }),
  '/world/info': ({ http, ws, hostname, port }) => ({
    gameServerList: [{ gameID: SERVER_ID, name: SERVER_NAME, host: hostname, port, state: 2, activeState: 1, isNewState: 1 }],
    userProtoList: [],
    isRegister: 1,
    isOpenPay: 1,
    noticeList: { notice_url: `${http}/world/notices` },
    chatSvrList: { chat_svr_url: `${ws}/chat` },
  }),
  '/world/notices': ({ http }) => JSON.stringify(isPrivate(http) ? [WELCOME, ACCOUNTS, NEIGHBOURS] : GUESTS_NEWS),
};

function withRoles(game: Game, login: Login): object {
  const p = game.player(Number(login.aUUID));
  const { roleName, isNewPlayer } = p.my.Player;
  const hasRole = roleName && !isNewPlayer;
  return { ...login, role_list: hasRole ? { [SERVER_ID]: { power: teamPower(p) } } : {}, loginTrack: hasRole ? [SERVER_ID] : [] };
}

/** Somebody who logs in. With a channel, he comes from a publisher's platform and brings its ticket. */
type Comer = Omit<Caller, 'from'> & { channel?: number; ticket: string };

/** Reads the JSON between params= and the fixed rest of the query, whatever characters the password has. */
function callerOf(url: string): Comer | undefined {
  const [, params = ''] = url.match(/[?&]params=(.*?)(?:&uuid=.*)?$/) ?? [];
  try {
    const { act, aname, passwd, session, returns, channel, userId } = JSON.parse(decodeURIComponent(params));
    const registers = act === 'register';
    // The registration form's values are URL-encoded twice.
    const read = (value: unknown) => (registers ? decodeURIComponent(text(value)) : text(value));
    // One platform's login has no session: there the user's id is the ticket.
    const vouched = { channel: channel === undefined ? undefined : Number(channel), ticket: text(session) || text(userId) };
    return { name: read(aname), password: read(passwd), session: text(session), registers, returns: returns === true, ...vouched };
  } catch {
    // Malformed, so not from our client.
    return undefined;
  }
}

const text = (value: unknown): string => (typeof value === 'string' ? value : '');
