/*
 * Starts one real server on a temporary folder and talks to it over HTTP and WebSocket, from the
 * addresses it hands out to logins, files, foreign pages and floods. `get` sends raw requests,
 * `road` parses their answers and `login` builds on both. The server and its accounts last for the
 * whole run, so tests that register somebody use names of their own. `socketOf` adds a logged-in
 * socket for the test of the flood.
 */
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { WebSocket } from 'ws';
import Player from '../content/protocol/Player';
import texts from '../content/texts/server';
import { type RunningServer, startServer } from './index';

let folder: string;
let server: RunningServer;

beforeAll(async () => {
  folder = mkdtempSync(join(tmpdir(), 'game-'));
  mkdirSync(join(folder, 'client'));
  writeFileSync(join(folder, 'client', 'index.html'), 'the client');
  // Lies one level above the served folder, where a single `..` that got through would find it.
  writeFileSync(join(folder, 'secret.txt'), 'secret');
  // Port 0 lets the system choose a free one, so requests must use `server.port`. The capital in
  // the name checks that names are compared without regard to case.
  server = await startServer({ port: 0, names: ['Lamp.example'], folder: join(folder, 'save'), files: join(folder, 'client') });
});
afterAll(async () => {
  // The server goes first, as its save lies in the folder that is removed next.
  await server.close();
  rmSync(folder, { recursive: true });
});

/** Asks for a path as it stands; fetch would tidy it up. */
const get = (path: string, headers = {}) =>
  new Promise<{ status?: number; text: string }>((resolve, reject) => {
    // Resolves with any status, so a 404 is a result to compare; only a failed connection rejects.
    const asked = request({ port: server.port, path, headers }, response => {
      let text = '';
      response.on('data', part => {
        text += part;
      });
      response.on('end', () => resolve({ status: response.statusCode, text }));
    });
    asked.on('error', reject).end();
  });
const road = async (path: string) => JSON.parse((await get(path)).text);
const login = (params: object) => road(`/Account/Login?params=${encodeURIComponent(JSON.stringify(params))}&uuid=&token=&tm=1&ver=1`);

test('the road leads from the world to the servers and the notices', async () => {
  const { worldInfo } = (await road('/world/update?platform=web')).data;
  const { data } = await (await fetch(`${worldInfo}?gmaccount=new`)).json();
  expect(data.gameServerList[0]).toMatchObject({ host: 'localhost', port: server.port });
  // JSON within JSON: `data` is itself a text that holds the notices, and the `content` of each is
  // a text once more.
  const notices = JSON.parse((await (await fetch(data.noticeList.notice_url)).json()).data);
  expect(JSON.parse(notices[0].content).ops[0].insert).toBeTypeOf('string');
});

/**
 * A browser by its user agent. Without an origin, a referer or `sec-fetch-site`, such a request
 * counts as coming from a foreign page.
 */
const BROWSER = { 'user-agent': 'Mozilla/5.0' };
test.each([
  ['a proxy that tells', { host: 'lamp.example', 'x-forwarded-proto': 'https' }],
  ['a proxy that tells nothing', { ...BROWSER, host: 'localhost', referer: 'https://lamp.example/' }],
])('behind %s, all addresses are those of the page', async (_, headers) => {
  const ask = async (path: string) => JSON.parse((await get(path, headers)).text).data;
  expect(await ask('/world/update2')).toEqual({ worldInfo: 'https://lamp.example/world/info' });
  const { gameServerList, noticeList, chatSvrList } = await ask('/world/info');
  // Neither case names a port, so 443 has to follow from https. In the second, name and scheme can
  // only come from the referer, as the host says localhost.
  expect(gameServerList[0]).toMatchObject({ host: 'lamp.example', port: 443 });
  expect([noticeList.notice_url, chatSvrList.chat_svr_url]).toEqual(['https://lamp.example/world/notices', 'wss://lamp.example/chat']);
});

test('the news advise to use a password only where one may be sent', async () => {
  const news = async (headers: object) => JSON.parse((await get('/world/notices', headers)).text).data;
  const [advice, account] = [texts.newsWelcomeAdvice, texts.newsAccountsText].map(([id]) => String(id));
  // Both notes appear on a direct connection to this machine and behind https. Under the same
  // outside name without https, neither may.
  for (const headers of [{}, { host: 'lamp.example', 'x-forwarded-proto': 'https' }]) expect(await news(headers)).toMatch(new RegExp(`${advice}.*${account}`));
  expect(await news({ host: 'lamp.example' })).not.toMatch(new RegExp(`${advice}|${account}`));
});

test('an account with a password opens to the password or to an earlier login, and to nothing else', async () => {
  // Registered in encoded form, then used below as plain text, and both must mean the same
  // password. It contains `%+`, which `decodeURIComponent` rejects, so decoding the plain form
  // blindly would throw.
  const passwd = encodeURIComponent('a&b#%+?');
  expect(await login({ aname: 'owner', passwd, act: 'register' })).toEqual({ code: 'success', data: {} });
  expect((await login({ aname: 'owner', passwd, act: 'register' })).code).toBe('player_register_name_dup');
  const { code, data } = await login({ aname: 'owner', passwd: 'a&b#%+?' });
  expect([code, data.role_list]).toEqual(['success', {}]);
  const session = `${data.time} ${data.loginToken}`;
  // `forged` lacks the last character of the token. `older` has the true token with another time,
  // so the token must hold for its own time only. All refusals share one code and do not tell what
  // was wrong.
  const attempts = {
    none: {},
    wrong: { passwd: 'a' },
    session: { session },
    forged: { session: session.slice(0, -1) },
    older: { session: `1 ${data.loginToken}` },
  };
  const codes = await Promise.all(Object.entries(attempts).map(async ([name, more]) => [name, (await login({ aname: 'owner', ...more })).code]));
  const refused = 'common_game_token';
  expect(Object.fromEntries(codes)).toEqual({ none: refused, wrong: refused, session: 'success', forged: refused, older: refused });
});

test('a guesser makes nobody wait who comes from elsewhere through the same proxy', async () => {
  await login({ aname: 'dad', passwd: 'right', act: 'register' });
  const from = async (address: string, passwd: string) => {
    // Registered as `dad` and asked for as `Dad`: the case of a name does not matter.
    const params = encodeURIComponent(JSON.stringify({ aname: 'Dad', passwd }));
    return JSON.parse((await get(`/Account/Login?params=${params}`, { 'x-forwarded-for': `made up, ${address}` })).text).code;
  };
  // The seven addresses differ only after their first 64 bits, which one household can vary at
  // will, so they have to be counted together. The part before the comma is what a client may
  // write itself; the proxy adds the last entry.
  const guesses = await Promise.all(Array.from({ length: 7 }, (_, i) => from(`2001:db8:1:2:${i}::7`, 'guess')));
  expect(guesses).toContain('operating_too_fast');
  expect(await from('203.0.113.9', 'right')).toBe('success');
});

test.each([
  ['/', 200, 'the client'],
  ['/missing.js', 404, ''],
  ['/../secret.txt', 404, ''],
  ['/..%2fsecret.txt', 404, ''],
  ['/%2e%2e/%2e%2e/secret.txt', 404, ''],
  ['/%', 400, ''],
  ['/%00', 404, ''],
  ['/publisher/ticket?channel=2000006&phrase=ann', 404, ''],
  ['/Account/Login?params=%7B', 200, '{"code":"common_game_praram"}'],
  ['/Account/Login?params=%7B%22act%22:%22register%22,%22aname%22:%22%25%22%7D', 200, '{"code":"common_game_praram"}'],
])('GET %s', async (path, status, text) => {
  // The paths go out undecoded. A lone `%` cannot be decoded and gives 400, while the ways up to
  // `secret.txt` end in 404 although that file exists. Bad login parameters are answered with 200
  // and a code in the body.
  expect(await get(path)).toEqual({ status, text });
});

test('a message beyond all bounds ends its connection, not the server', async () => {
  const socket = new WebSocket(`ws://localhost:${server.port}`);
  await new Promise(resolve => socket.once('open', resolve));
  // 2 << 20 is 2,097,152 characters. Close code 1009 stands for a message that is too big.
  socket.send('x'.repeat(2 << 20));
  expect(await new Promise(resolve => socket.once('close', resolve))).toBe(1009);
  expect((await get('/')).status).toBe(200);
});

test.each([
  ['its own page', 200, { host: 'localhost:8080', origin: 'http://localhost:8080' }],
  ['its own page, known by the referer', 200, { ...BROWSER, host: '127.0.0.1:8080', referer: 'http://127.0.0.1:8080/play.html' }],
  ['a name of the setting', 200, { host: 'lamp.example', origin: 'https://lamp.example' }],
  ['a foreign name that resolves to this machine', 403, { host: 'evil.example:8080', origin: 'http://evil.example:8080' }],
  ['a foreign page', 403, { origin: 'https://evil.example' }],
  ['a page on another port', 403, { host: 'localhost:8080', origin: 'http://localhost:3000' }],
  ['a sandboxed page', 403, { origin: 'null' }],
  ['a picture on a foreign page', 403, { 'sec-fetch-site': 'cross-site' }],
  ['a page that hides its address', 403, BROWSER],
])('%s gets %i on the login road and at the socket', async (_, status, headers) => {
  expect((await get(`/Account/Login?params=${encodeURIComponent('{"aname":"mid"}')}`, headers)).status).toBe(status);
  const socket = new WebSocket(`ws://localhost:${server.port}`, { headers });
  // A refused handshake raises an error, which makes `once` reject; its text contains the status.
  // So both outcomes become something in which to look for the expected number.
  const opened = await once(socket, 'open').then(() => 200, String);
  expect(String(opened)).toContain(String(status));
  socket.terminate();
});

/** A socket on which somebody has logged in. */
async function socketOf(aname: string): Promise<WebSocket> {
  const { data } = await login({ aname });
  const socket = new WebSocket(`ws://localhost:${server.port}`);
  await once(socket, 'open');
  // The login must be answered before the socket is handed out, or that answer would be taken for
  // one to a later message.
  socket.send(JSON.stringify({ MSG_TYPE: 2, MSG_DATA: [3, data.aUUID, data.time, data.loginToken] }));
  await once(socket, 'message');
  return socket;
}
const BEAT = JSON.stringify({ MSG_TYPE: 2, MSG_DATA: [4] });

test('others are served in the midst of a flood, and nothing of a burst is dropped', async () => {
  const [flooder, other] = [await socketOf('full'), await socketOf('mid')];
  let entered = 0;
  flooder.on('message', text => {
    if (!JSON.parse(String(text)).MSG_DATA) entered++;
  });
  // A request goes by its position among the keys of `Player.requests`, so their order is part of
  // the protocol.
  const enter = JSON.stringify({ MSG_TYPE: 3, MSG_DATA: [Player.number, Object.keys(Player.requests).indexOf('enterGame')] });
  for (let i = 0; i < 1500; i++) flooder.send(enter);
  // The first answer shows that the flood is being worked on; only then does the other player
  // send.
  await once(flooder, 'message');
  other.send(BEAT);
  await once(other, 'message');
  // When the other has his answer, fewer than 50 of the 1500 may be done, so he did not wait
  // behind the queue.
  expect(entered).toBeLessThan(50);
  flooder.terminate();

  let answers = 0;
  const begin = performance.now();
  for (let i = 0; i < 350; i++) other.send(BEAT);
  // Ends at the 350th answer. If one were dropped, this would never resolve and the test would
  // time out.
  await new Promise<void>(resolve => other.on('message', () => ++answers === 350 && resolve()));
  // what is over the budget comes at a hundred a second
  expect(performance.now() - begin).toBeGreaterThan(800);
  other.terminate();
});
