// The login server: where the game and chat servers are, what is new, and who may log in. Plain GETs, answered in JSON.

import { refuse } from '../frame';
import { type Login, login, register } from './accounts';
import type { Game } from './game';

/** The one game server that there is. */
const SERVER_ID = 1;

/** In both languages: nobody knows yet which one the reader speaks. */
const NOTICES = [
  notice(
    '欢迎 Welcome',
    '灯亮着，门开着。点“踏入江湖”，起个名字，就能出发。\nThe lamp is lit and the door is open. Tap "Set out", choose a name, and off you go.\n\n',
    '想先四处看看？用账号 mid 或 full 登录，密码随便填。\nJust looking around? Log in as mid or full, with any password.',
  ),
  notice(
    '账号 Accounts',
    '这台设备会记住你的账号，下次一点就回来。换设备前，请用名字和密码注册一个。\nThis device remembers your account, so one tap brings you back. Before you change devices, register one with a name and a password.\n\n',
    '密码只有你知道，我们不会来问。\nYour password is yours alone. We never ask for it.',
  ),
];
function notice(title: string, words: string, advice: string) {
  return { title, order: 1, edit_time: 0, content: { ops: [{ insert: words }, { insert: advice, attributes: { color: '#b45309' } }] } };
}

/** Answers a GET, or undefined when the path is none of the login server's. `url` is whole, with the host by which the client reached us. */
export function loginRoad(game: Game, url: string): { status: number; text: string } | undefined {
  const { protocol, host, hostname, port, pathname } = new URL(url);
  const answer = roads[pathname];
  if (!answer) return undefined;
  const isSecure = protocol === 'https:';
  const here: Here = { url, http: `${protocol}//${host}`, ws: `${isSecure ? 'wss' : 'ws'}://${host}`, hostname, port: Number(port) || (isSecure ? 443 : 80) };
  let data: unknown;
  const error = game.step(() => {
    data = answer(game, here);
  });
  return { status: 200, text: JSON.stringify(error ? { code: error } : { code: 'success', data }) };
}

interface Here {
  url: string;
  http: string;
  ws: string;
  hostname: string;
  port: number;
}

const roads: Record<string, (game: Game, here: Here) => unknown> = {
  '/world/update': (_, { http }) => ({ worldInfo: `${http}/world/info` }),
  '/world/update2': (_, { http }) => ({ worldInfo: `${http}/world/info` }),
  '/world/info': (_, { http, ws, hostname, port }) => ({
    gameServerList: [{ gameID: SERVER_ID, name: '晚灯门 Late Lamp', host: hostname, port, state: 2, activeState: 1, isNewState: 1 }],
    userProtoList: [],
    isRegister: 1,
    isOpenPay: 1,
    noticeList: { notice_url: `${http}/world/notices` },
    chatSvrList: { chat_svr_url: `${ws}/chat` },
  }),
  '/world/notices': () => JSON.stringify(NOTICES.map(notice => ({ ...notice, content: JSON.stringify(notice.content) }))),
  '/Account/Login': (game, { url }) => account(game, paramsOf(url)),
};

function account(game: Game, { act, aname, passwd, session }: Record<string, unknown>): object {
  const name = text(aname);
  if (act === 'register') {
    // The form's values come encoded once more.
    register(game, decoded(name), decoded(text(passwd)));
    return {};
  }
  const answer: Login = login(game, name, text(passwd), text(session));
  const { roleName, isNewPlayer } = game.player(Number(answer.aUUID)).my.Player;
  const hasRole = roleName && !isNewPlayer;
  return { ...answer, role_list: hasRole ? { [SERVER_ID]: { power: 0 } } : {}, loginTrack: hasRole ? [SERVER_ID] : [] };
}

/** The JSON between params= and the fixed rest of the query, whatever signs a password may have. */
function paramsOf(url: string): Record<string, unknown> {
  const [, params = ''] = url.match(/[?&]params=(.*?)(?:&uuid=.*)?$/) ?? [];
  try {
    const values = JSON.parse(decoded(params));
    if (typeof values === 'object' && values) return values;
  } catch {
    // Not a client of ours.
  }
  return refuse('common_game_praram');
}

function decoded(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return refuse('common_game_praram');
  }
}

const text = (value: unknown): string => (typeof value === 'string' ? value : '');
