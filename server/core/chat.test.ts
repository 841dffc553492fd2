/*
 * Drives the chat through JSON frames on a game made anew before each test, and judges it by what
 * the connections get back. `join` opens a connection, logs in and gathers the answers in `heard`,
 * which goes on filling while the test speaks through `say`. Answers come within the call, so
 * `heard` can be compared right after it.
 */
import { beforeEach, expect, test } from 'vitest';
import { testClock, testGame, type Visitor, visit } from '../../tests/support/testclient';
import type { Game } from './game';

let clock: ReturnType<typeof testClock>;
let game: Game;
let mid: Visitor;
let full: Visitor;

beforeEach(async () => {
  clock = testClock();
  game = await testGame(clock);
  [mid, full] = [await visit('mid', game), await visit('full', game)];
});

/** Joins the chat and answers what was said there, as "name: text", and the codes of errors. */
function join({ p, sign }: Pick<Visitor, 'p' | 'sign'>) {
  const heard: string[] = [];
  const line = game.connect('ws://localhost:1/chat', {
    close() {},
    send(text) {
      const { code, data } = JSON.parse(text);
      heard.push(code === 'success' ? `${data.senderNick}: ${data.message}` : code);
    },
  });
  const say = (msgType: number, message: string, recvID = 0) => line.receive(JSON.stringify({ senderID: p.id, recvID, msgType, message, time: 0, sign }));
  // The login ties the line to the player and replays the history, so `heard` holds that before
  // `join` returns.
  say(100, '');
  return { heard, say };
}

test('the public hears what is said, also who comes later; a whisper reaches two', async () => {
  const [a, b] = [join(mid), join(full)];
  a.say(1, '灯亮了');
  a.say(3, '只告诉你', full.p.id);
  expect(b.heard).toEqual(['灯下客: 灯亮了', '灯下客: 只告诉你']);
  expect(a.heard).toEqual(b.heard);
  a.say(3, '有人吗', mid.p.id - 1);
  expect(a.heard.at(-1)).toBe('chat_recv_not_online');
  // a name that the game gave comes in the reader's language
  expect(join(await visit('new', game, 'en')).heard).toEqual(['Lodger: 灯亮了']);
});

test('whoever comes in hears what was said lately, but nothing of those whom he has blocked', () => {
  join(mid).say(1, '一');
  const b = join(full);
  join(mid).say(1, '二');
  expect(b.heard).toEqual(['灯下客: 一', '灯下客: 二']);
  full.ask('Friend', 'addBlacklist', mid.p.id);
  // Blocks are checked at delivery, so this one also hides the two lines already in the history.
  expect(join(full).heard).toEqual([]);
  const a = join(mid);
  a.say(3, '喂', full.p.id);
  expect(a.heard.at(-1)).toBe('chat_user_black_list');
});

test('nobody speaks for another', () => {
  const thief = join({ p: full.p, sign: mid.sign });
  thief.say(1, '钱放门口');
  // One code only: the failed login leaves the line without a player, and the chat ignores the
  // text that follows without an answer.
  expect(thief.heard).toEqual(['login_token_timeout']);
  expect(join(mid).heard).toEqual([]);
});

test('a flood is cut short, also over new connections, and its sender is heard again soon', () => {
  const listener = join(full);
  for (let i = 0; i < 1000; i++) join(mid).say(1, '喂');
  expect(listener.heard).toHaveLength(5);
  const a = join(mid);
  a.say(1, '喂');
  expect(a.heard.at(-1)).toBe('operating_too_fast');
  // Two seconds at 0.5 a second give back exactly one line. The refused tries have cost nothing.
  clock.time += 2000;
  a.say(1, '是我');
  expect(listener.heard.at(-1)).toBe('灯下客: 是我');
});

test('beginners listen', async () => {
  const a = join(await visit('new', game));
  a.say(1, '你好');
  expect(a.heard).toEqual(['insufficient_conditions']);
});

test.each([
  ['the chat', '/chat', { msgType: 11 }, 1],
  ['the game', '/', { MSG_TYPE: 2, MSG_DATA: [4] }, 2],
])('what a stranger says at length is not even read by %s', (_, url, beat, answers) => {
  const heard: string[] = [];
  const line = game.connect(url, { send: text => heard.push(text), close() {} });
  // The second frame exceeds the 1024 characters allowed before a login. The chat drops it without
  // an answer, so one is expected there and two from the game.
  for (const more of ['', 'x'.repeat(2000)]) line.receive(JSON.stringify({ ...beat, more }));
  expect(heard).toHaveLength(answers);
  expect(heard.at(-1)).toContain(answers === 2 ? '[5,3]' : 'success');
});
