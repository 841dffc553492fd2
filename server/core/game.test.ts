/*
 * Plays a running game from the client's end and checks what the client hears, what the player's
 * documents hold and what survives a restart. Before each test `new` logs in to a fresh game, and
 * his first pushes are read away, so that later reads show only what the test caused. Tests move
 * `clock.time` by hand and let `game.tick()` act on it. Those about the save close the first
 * game's store and open a second game on the same folder.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { format } from 'node:util';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { EVENT_ID } from '../../content/events/calendar';
import type { moneyJar } from '../../content/events/funds';
import type { ShopRecord } from '../../content/protocol/Shop';
import { INITIAL_PUSHES } from '../../src/login/loading/initialpushes';
import { type Answer, type testClock as Clock, DAY_MS, errorOf, refusedAs, testClock, testGame, type Visitor, visit } from '../../tests/support/testclient';
import { modules, Refusal } from '../frame';
import { type Run, running } from '../shared/events';
import { give, take } from '../shared/holdings';
import { login } from './accounts';
import type { Game } from './game';
import { openGame } from './open';

let clock: ReturnType<typeof Clock>;
let game: Game;
let me: Visitor;

beforeEach(async () => {
  clock = testClock();
  game = await testGame(clock);
  me = await visit('new', game);
  me.news();
});

test.each(['new', 'mid', 'full', 'somebody'])('%s gets all initial data, each once, and is told when that was all', async account => {
  // each shop has a record of its own
  const pushes = (await visit(account, game)).news().map(([name, data]) => (name === 'Shop.onQuery' ? name + (data as ShopRecord).shopType : name));
  // An empty name marks the end of the initial data, so it must come last; taken off here, it
  // stays out of the comparisons below.
  expect(pushes.pop()).toBe('');
  expect(pushes).toEqual(expect.arrayContaining([...INITIAL_PUSHES]));
  expect(pushes).toEqual([...new Set(pushes)]);
});

describe('a stranger', () => {
  const frame = (...data: unknown[]) => JSON.stringify({ MSG_TYPE: 3, MSG_DATA: data });
  const guide = 'Guide';
  // The rows hold functions because Vitest reads the table while it collects the tests, when
  // `numberOf` is not yet initialised and no game exists. `text()` runs after `beforeEach`.
  test.each([
    ['no JSON', () => '{{{', 'common_game_proto'],
    ['null', () => 'null', 'common_game_proto'],
    ['no list', () => JSON.stringify({ MSG_TYPE: 3, MSG_DATA: { length: 9 } }), 'common_game_proto'],
    ['an unknown module', () => frame(9999, 0), 'common_game_proto'],
    ['an unknown request', () => frame(numberOf(guide), 99), 'common_game_proto'],
    ['a name of every object', () => frame(numberOf(guide), 'constructor'), 'common_game_proto'],
    ['a text for a number', () => frame(numberOf(guide), 0, '5'), 'common_game_praram'],
    ['half a number', () => frame(numberOf(guide), 0, 1.5), 'common_game_praram'],
    ['a negative id', () => frame(numberOf('AwardCenter'), 0, -1), 'common_game_praram'],
    ['an unknown id', () => frame(numberOf('AwardCenter'), 0, 77), 'awardcenter_not_found'],
    ['a huge message', () => frame(numberOf(guide), 0, 'x'.repeat(1e6)), 'common_game_proto'],
    ['a foreign order', () => frame(numberOf('Topup'), 0, { topupID: '__proto__' }), 'common_game_praram'],
  ])('sends %s: gets an error and changes nothing', (_, text, code) => {
    // Kept as text, since the documents change in place: a kept reference would equal itself
    // whatever happened.
    const before = JSON.stringify(me.p.my.Player) + JSON.stringify(me.p.my.Item);
    expect(me.send(text())).toEqual(refusedAs(code));
    expect(JSON.stringify(me.p.my.Player) + JSON.stringify(me.p.my.Item)).toBe(before);
  });
  const numberOf = (module: string) => game.protocol.definitions[module].number;

  test('needs a login before anything else, and a forged one is none', () => {
    const heard: string[] = [];
    const line = game.connect('/', { send: text => heard.push(text), close() {} });
    line.receive(frame(numberOf('Guide'), 0, 1));
    // `é` takes two bytes in UTF-8, so this token has 43 characters but 86 bytes. In the next
    // message `String({ toString: 1 })` would throw a TypeError and `Number({ valueOf: 1 })` is
    // NaN; both must end as an ordinary failed login.
    line.receive(JSON.stringify({ MSG_TYPE: 2, MSG_DATA: [3, String(me.p.id), game.now, 'é'.repeat(43), 1, ''] }));
    line.receive(JSON.stringify({ MSG_TYPE: 2, MSG_DATA: [3, { toString: 1 }, { valueOf: 1 }, 'x', 1, ''] }));
    expect(heard.map(text => JSON.parse(text).MSG_DATA)).toEqual(Array(3).fill([5, 3]));
  });
});

// Calls each request 20 times with random values picked by the declared type of its fields. A
// refusal is a fine answer. `common_game_interval` is what `Game.step` returns for any other
// error, so only that counts as broken, and all such calls are collected so that one run names
// them all.
test('no request of any module breaks on values that make no sense', async () => {
  const ask = (await visit('full', game)).ask as (module: string, request: string, ...values: unknown[]) => Answer[];
  const ids = [0, 1, 2, 3, 7, 101, 10001, 30001, 43001, 45002, 99999, 100001, 2 ** 31 - 1];
  const odd = [{}, [], [[]], 'x', '__proto__', 0, -1, 0.5, true, { id: -5 }, { 1: -1, x: {} }, [1, 1], [null], ['__proto__'], { num: 1e300 }];
  const pick = <T>(list: T[]) => list[Math.floor(clock.random() * list.length)];
  const value = {
    int: () => pick(ids),
    string: () => pick(['', 'x', '__proto__', '<b>', '名'.repeat(500)]),
    bool: () => true,
    array: () => [pick(odd)],
    json: () => pick(odd),
    data: () => pick(odd),
  };
  const broken = new Set<string>();
  for (const [module, { requests }] of Object.entries(game.protocol.definitions)) {
    for (const [request, fields] of Object.entries(requests)) {
      for (let i = 0; i < 20; i++) {
        const values = fields.map(({ type }) => value[type]());
        const answers = ask(module, request, ...values);
        if (answers.some(([, code]) => code === 'common_game_interval')) broken.add(`${module}.${request}(${JSON.stringify(values)})`);
      }
    }
  }
  expect([...broken]).toEqual([]);
});

test('what changes is told before the answer, and an action that fails changes and tells nothing', () => {
  const told = me.ask('AwardCenter', 'takeAward', 1).map(([name]) => name);
  expect(told).toContain('Item.onUpdateItemDB');
  expect(told.at(-1)).toBe('AwardCenter.onTakeAward');
  const other = game.player(me.p.id + 1);
  const [gold, own] = [other.my.Player.gold, me.p.my.Player.gold];
  // Both gifts are made before `take` refuses: the 200 of 45002 are there from the award, the 101
  // of 43501 are not. The rollback has to undo the gifts for both players, as one step covers
  // every document it touches.
  const code = game.step(() => {
    give(other, { 43001: 5, 45002: 5 });
    give(me.p, { 43001: 5 });
    take(me.p, { 45002: 200, 43501: 101 });
  });
  expect(code).toBe('item_not_enough');
  expect([other.my.Player.gold, me.p.my.Player.gold, me.p.my.Item[45002]]).toEqual([gold, own, 200]);
  expect(me.news()).toEqual([]);
});

test('the log says what failed, in a short line without what somebody has typed', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const fail = () => {
    throw new Error('!');
  };
  vi.spyOn(modules.get('Shop')!.requests!, 'buyAll').mockImplementation(fail);
  vi.spyOn(modules.get('Tower')!, 'midnight').mockImplementation(fail);
  // The key carries a format placeholder and a control character, the value a typed text. The log
  // keeps the key's `%o`, shows the control character as a dot and puts `…` for the text.
  expect(me.ask('Shop', 'buyAll', 1, [{ id: 7, '%o\x9b2J': 'my password' }] as never)).toEqual(refusedAs('common_game_interval'));
  me.ask('Shop', 'buyAll', 1, Array(1500).fill({ id: 1 }));
  clock.time += DAY_MS;
  game.tick();
  // Joins the words as console.error does and leaves out the stack. `step` passes `%s:` first, so
  // a `%o` in what follows is not taken for a placeholder.
  const lines = log.mock.calls.map(words => format(...words).split('\n')[0]!);
  expect(lines).toEqual([
    `Shop.buyAll(1,[{"id":7,"%o·2J":"…"}]) of player ${me.p.id}: Error: !`,
    expect.stringMatching(/^Shop\.buyAll\(.{200} …\) of player \d+: Error: !$/),
    `Tower.midnight of player ${me.p.id}: Error: !`,
  ]);
});

test('goods named twice are paid twice, and no count is negative', () => {
  me.p.my.Player.gold = 9;
  // With 9 gold either 5 could be paid alone, but together they make 10. Comparisons with NaN are
  // false, so a mere test for `count < 0` would let it through.
  const prices: [refusal: string, ...price: [number, number][]][] = [
    ['item_not_enough', [43001, 5], [43001, 5]],
    ['common_game_praram', [43001, -5]],
    ['common_game_praram', [43001, Number.NaN]],
  ];
  // No step surrounds `take` here to undo a half-paid price, so the gold stays 9 only if
  // everything is checked before anything is paid.
  for (const [refusal, ...price] of prices) expect(() => take(me.p, price)).toThrow(refusal);
  expect(me.p.my.Player.gold).toBe(9);
});

test('a second login of the same account sends the first one away', async () => {
  const second = await visit('new', game);
  expect(me.news()).toEqual(refusedAs('common_player_login_other_device'));
  expect(second.ask('Guide', 'save', 2).at(-1)).toEqual(['Guide.onSave', { id: 2 }]);
});

test('a day begins once, for who is here and for who comes later', async () => {
  const me = await visit('mid', game);
  me.p.my.Player.daily_level = 1;
  clock.time += 86_400_000;
  game.tick();
  expect(me.p.my.Player.daily_level).toBe(69);
  game.step(() => {
    // The day's begin has just set the level to 69. A second begin, by the tick or by the login,
    // would replace this 5 in the same way.
    me.p.my.Player.daily_level = 5;
  });
  game.tick();
  const again = await visit('mid', game);
  expect(again.p.my.Player.daily_level).toBe(5);
});

test('a clock that is set back and forth begins no date twice', async () => {
  const me = await visit('mid', game);
  const today = clock.time;
  // Marks the level with 1, moves the clock to that many days after `today` and tells whether the
  // tick replaced the mark, as the begin of a day does.
  const begins = (days: number) => {
    game.step(() => {
      me.p.my.Player.daily_level = 1;
    });
    clock.time = today + days * 86_400_000;
    game.tick();
    return me.p.my.Player.daily_level !== 1;
  };
  expect([1, 0, 1, 0, 1].map(begins)).toEqual([true, false, false, false, false]);
  // Day 2 begins although 365 came before it, since that date had not been used; day 1 had its
  // turn above. Accepting only dates later than the last one would hold the player up for a year.
  expect([365, 2, 1, 3].map(begins)).toEqual([true, true, false, true]);
});

test('everything is there after a restart', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'game-'));
  try {
    const first = await openGame({ clock, folder });
    const before = await visit('somebody', first);
    before.ask('Player', 'roleCreate', '灯下客人', 0, '');
    before.ask('AwardCenter', 'takeAward', 1);
    before.ask('AwardCenter', 'cleanAll');
    first.store.close();
    const { p } = await visit('somebody', await openGame({ clock, folder }));
    expect(p.my.Player.roleName).toBe('灯下客人');
    expect(p.my.Item[45002]).toBe(200);
    expect(p.my.AwardCenter.mails).toEqual([]);
  } finally {
    rmSync(folder, { recursive: true });
  }
});

test('a game that an earlier version has saved gets the fields that came later, and nothing that was used up', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'game-'));
  try {
    const first = await openGame({ clock, folder });
    const { p } = await visit('somebody', first);
    first.step(() => {
      // Uses up the last 46001, which removes its key from Item. The renewal at the next start
      // must not take that for a field that came later and hand the item out again.
      take(p, { 46001: 1 });
      // Deleted inside a step, so that the save itself lacks the fields. Opening it again has to
      // restore them, `costNum` even inside a nested object.
      for (const [part, field] of [
        [p.my.ActivityAchieve, 'deeds'],
        [p.my.PetBox.offlineData, 'costNum'],
        [p.my.GodTask, 'task'],
      ] as const)
        delete (part as Record<string, unknown>)[field];
    });
    first.store.close();
    const { my } = (await visit('somebody', await openGame({ clock, folder }))).p;
    expect([my.ActivityAchieve.deeds, my.PetBox.offlineData.costNum, Object.keys(my.GodTask.task)]).toEqual([{}, 0, ['1', '2', '3', '4']]);
    expect(my.Item[46001]).toBeUndefined();
  } finally {
    rmSync(folder, { recursive: true });
  }
});

test('nobody gets the game of another, though an account could not be saved', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'game-'));
  try {
    const first = await openGame({ clock, folder });
    // The refusal undoes the documents, but the Role made for `lost` stays in the game's map. Were
    // ids counted from that map, 4 saved players and the lost one would give `early` 100006; after
    // the restart 5 are saved, and `late` would get 100006 too.
    first.step(() => {
      login(first, 'lost');
      throw new Refusal('disk full');
    });
    const early = (await visit('early', first)).p.id;
    first.store.close();
    const late = (await visit('late', await openGame({ clock, folder }))).p.id;
    expect(late).not.toBe(early);
  } finally {
    rmSync(folder, { recursive: true });
  }
});

test('a clock that was a year ahead and is put right holds nothing up', async () => {
  const year = 365 * 86_400_000;
  clock.time += year;
  const { p, ask, news } = await visit('somebody', game);
  game.step(() => {
    Object.assign(p.my.PetBox, { progress: 1e6 });
  });
  ask('PetBox', 'advance');
  clock.time -= year;
  game.tick();
  // Read away, so that the award found below can only come from the tick nine hours later.
  news();
  clock.time += 9 * 3_600_000;
  game.tick();
  expect(news().map(([name]) => name)).toContain('Onhook.onHookAward');
  expect(ask('Mystery', 'query').at(-1)).toEqual(['Mystery.onQuery', {}]);
  expect(ask('PetBox', 'advanceEnd').at(-1)).toEqual(['PetBox.onAdvanceEnd', {}]);
});

test('what was claimed or begun while the clock was a year ahead counts as of today, and shuts nothing until then', async () => {
  const { p, ask } = await visit('full', game);
  const { CHECK_IN, HOT_SOUP, MONTH_CARD, MONEY_JAR } = EVENT_ID;
  // Gives one error code per claim, undefined where it was paid, so that four claims compare as
  // one list.
  const claim = () =>
    [
      ask('ActivityDaily', 'checkNormal', CHECK_IN),
      ask('ActivityDaily', 'getReward_Tp132', HOT_SOUP, 1),
      ask('ActivityDaily', 'takeMonthCardAward', MONTH_CARD, 1),
      ask('ActivityDaily', 'takeMonthFund', MONEY_JAR),
    ].map(errorOf);
  const year = 364 * DAY_MS;
  clock.time += year;
  game.tick();
  const paid = Array(4).fill(undefined);
  // cards and jar have run out by then, and begin anew
  const jar = running(p).find(({ event }) => event.id === MONEY_JAR)!.run as Run<unknown, ReturnType<typeof moneyJar>>;
  for (const order of [{ topupID: 102 }, { topupID: jar.rows.extra[1].cost, actID: MONEY_JAR }])
    ask('Topup', 'queryOrderID', { ...order, payplatform: 'android' });
  expect(claim()).toEqual(paid);
  clock.time -= year;
  game.tick();
  // All four are refused, because what was claimed ahead now counts as claimed today. One day
  // later they are open again, not after a year.
  expect(claim()).not.toContain(undefined);
  clock.time += DAY_MS;
  game.tick();
  expect(claim()).toEqual(paid);
  const { OnlineBattle, WorldBoss } = game.world;
  expect([OnlineBattle.season, WorldBoss.season].map(({ start }) => start <= game.now)).toEqual([true, true]);
  for (const { run } of running(p)) expect([run.id, run.from <= game.now]).toEqual([run.id, true]);
});

test('a clock that is put back by some hours of the same day holds nothing up either', async () => {
  const { p } = await visit('mid', game);
  game.tick();
  clock.time += 3_600_000;
  game.tick();
  game.step(() => Object.assign(p.my.OnlineBattle, { gatheredAt: game.now }));
  // The date stays the same, so no midnight helps. `tick` sees that now lies before the last pulse
  // and sets each role's day to 0, which makes `wake` begin the day again and so brings
  // `gatheredAt` back to now.
  clock.time -= 3_600_000;
  game.tick();
  expect(p.my.OnlineBattle.gatheredAt).toBe(game.now);
});

test('a connection that logs in for somebody else speaks for him alone', async () => {
  const other = await visit('somebody', game);
  let proof = { aUUID: '', time: 0, loginToken: '' };
  game.step(() => {
    proof = login(game, 'new');
  });
  // Sent over the line that so far spoke for `somebody`, who must then count as gone.
  other.send(JSON.stringify({ MSG_TYPE: 2, MSG_DATA: [3, proof.aUUID, proof.time, proof.loginToken, 1, ''] }));
  expect(other.p.online).toBe(false);
});

test('the save is copied an hour after the start and each midnight, also when nobody plays, and not at other times', async () => {
  const backUp = vi.fn();
  const left = await openGame({ clock, disk: { read: () => [], write() {}, backUp, close() {} } });
  // The ticks fall 0, 1, 2, 14, 26, 38 and 50 hours after the start. The copy at 1 is due by
  // `copyAt`, which `backUp` then sets to infinity, so 2 brings none. Those at 14 and 38 follow a
  // midnight; at 26 and 50 the date is still that of the tick before.
  const copies = [0, 1, 1, 12, 12, 12, 12].map(hours => {
    clock.time += hours * 3_600_000;
    left.tick();
    return backUp.mock.calls.length;
  });
  expect(copies).toEqual([0, 1, 1, 2, 2, 3, 3]);
});
