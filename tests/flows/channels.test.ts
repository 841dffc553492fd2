// Every channel's build under its stand-in host: the way in, a payment, and what the publisher is told.
import { expect, test } from 'vitest';
import { EVENT_ID } from '../../content/events/calendar';
import { modules } from '../../server/frame';
import { configEnum, SDK_ENUM as ON } from '../../src/foundation/urlconfig';
import { ADVERT } from '../../src/rules/adverts';
import { AppHost, earlyAndroidApp } from '../../tools/hosts/app';
import type { MiniGameHost } from '../../tools/hosts/minigame';
import { arriveOn, type Build, type Player, server } from '../driver';
import { closeTip, reads } from '../support/gestures';

/**
 * Goes in as stored data before the client starts, for tests that do not begin at the agreement.
 * Stored values are text, hence 'true' in quotes.
 */
const AGREED = { xyIsGou: 'true' };
const TAUGHT = -1;
const LOGIN_FAILED = '登录没有成功，请再试一次';

/**
 * Counts attempts, refused and unanswered ones included, because it looks at what was asked and
 * not at what came back.
 */
const logins = (game: Player) => game.asked.filter(url => url.includes('/Account/Login'));
/**
 * The list runs from arrival on, so a count includes what the way in already called. A test that
 * wants later calls only has to empty hostCalls first.
 */
const calls = (game: Player, name: string) => game.hostCalls.filter(call => call === name).length;

/**
 * The host hands its records to a callback, so a tenth of a second is let pass before they are
 * returned. Without a host there is nobody to tell, and the list stays empty.
 */
function reported(game: Player) {
  let records: Record<string, unknown>[] = [];
  game.host?.reported(all => {
    records = all;
  });
  game.seconds(0.1);
  return records;
}

/** Agrees and logs in where the channel asks for it. */
function reachStart(game: Player) {
  // Thirty rounds of half a second give a channel 15 seconds of game time. A round under
  // loadingtip taps nothing, and one that finds startbtn returns at once. If the rounds run out,
  // the look at startbtn after the loop is what fails the test.
  for (let tries = 0; tries < 30; tries++) {
    game.seconds(0.5);
    if (game.sees('loadingtip')) continue;
    // Looked for before the buttons: when a round finds both the dialog and a login button, the
    // dialog has to be dealt with first.
    if (game.sees('xyconfirmtip')) {
      game.tap('xyconfirmtip/btn_2');
      game.tap('btn_gou');
    } else if (game.sees('startbtn')) return;
    else if (game.sees('btn_login')) game.tap('btn_login');
  }
  game.see('startbtn');
}

/**
 * Does not check that the name was accepted, so it also serves for a name that is to be refused.
 * The second at the end leaves time for the reply.
 */
function nameRole(game: Player, name: string) {
  game.see('edit_input');
  game.type('edit_input', name);
  game.tap('btn_confirm');
  game.seconds(1);
}

/**
 * Writes straight into the role's data on the server. Its callers let the player enter afterwards,
 * so the client starts with these values instead of having to notice the change.
 */
function teach({ role: { my } }: Player, level: number) {
  my.Guide.step = TAUGHT;
  Object.assign(my.Player, { level, daily_level: level });
}

/** A player with a role on the channel, past the tutorial. */
async function regular(channel: ON, more: Partial<Build> = {}, level = 1) {
  // Spread last, `more` can replace the stored data as well as add a user or a launch.
  const game = await arriveOn(channel, { stored: AGREED, ...more });
  reachStart(game);
  // The role can be written to only once reachStart has logged in. A name and isNewPlayer 0, set
  // before enter, keep the naming dialog away.
  Object.assign(game.role.my.Player, { roleName: more.user ?? 'ann', isNewPlayer: 0 });
  teach(game, level);
  // the events of his level begin with the next day
  game.jumpTo(new Date((game.role.now + 86_400) * 1000));
  game.enter();
  game.seconds(1);
  return game;
}

/**
 * Channels show one of two packs, so the one in sight is bought. The second afterwards lets a host
 * that agrees at once deliver the goods.
 */
function orderIngots(game: Player) {
  game.tap('btn_item_1');
  game.tap(`${game.sees('pack_201') ? 'pack_201' : 'pack_101'}/btn_buy`);
  game.seconds(1);
}

/** Records from now on the last text that each of the app's methods was given. */
function overhear(game: Player) {
  const texts: Record<string, string | undefined> = {};
  // Replaces the method and does not pass the call on, so the app never acts on it: a payment
  // overheard here is not carried out. Only for channels whose host is an AppHost.
  (game.host as AppHost).call = (method, text) => {
    texts[method] = text;
  };
  return texts;
}

/**
 * A row without `told` demands that the host is told nothing at all, since the test then compares
 * with an empty list.
 */
interface Row {
  channel: ON;
  /** An adapter to use in place of the channel's own adapter and host. */
  spare?: 'vantorAndroid' | 'jianrongtestsdk';
  /** The field that tells the reports apart, and its values for: server chosen, login, role made, next login, prestige, battle, level, exit. */
  told?: [field: string, values: unknown[]];
}
/**
 * Shorter than the list of events at `told`, because a channel need not report each of them.
 */
const VANTOR: Row['told'] = ['date_type', [1, 3, 2, 3, 5, 5, 4]];
const APP: Row['told'] = ['tagType', [5, 1, 2, 1, 6, 7, 3]];
/**
 * Eight values, one for each event in the order given at `told`: server chosen, login and next
 * login share 2, the role made is 1, and the exit is 4.
 */
const EARLY_APP: Row['told'] = ['tagType', [2, 2, 1, 2, 5, 6, 3, 4]];
/**
 * The last two rows repeat a channel with another adapter. That does no harm to the check for
 * completeness, which compares sets.
 */
const ROWS: Row[] = [
  { channel: ON.NONE },
  { channel: ON.Business },
  { channel: ON.Sylvek_android },
  { channel: ON.Vantor, told: VANTOR },
  { channel: ON.Vantor_new },
  { channel: ON.Vantor_IOS, told: ['tagType', [1, 1, 0, 1, 4, 1, 2, 3]] },
  { channel: ON.Vantor_H5, told: VANTOR },
  { channel: ON.Vantor_Android_DC, told: APP },
  { channel: ON.Vantor_H5_DC, told: ['isCreateRole', [true, false, false, false]] },
  { channel: ON.Ostrel_SQ },
  { channel: ON.Vantor_MT_Game, told: ['level', [1]] },
  { channel: ON.Vantor_QQGame },
  { channel: ON.Ostrel_QZ_WEB, told: ['action', [5, 2, 1, 2, 6, 7, 3]] },
  { channel: ON.Sylvek_tap_android, told: APP },
  { channel: ON.Sylvek_tap_android_ml, told: APP },
  { channel: ON.Sylvek_tap_android_yh, told: APP },
  { channel: ON.Sylvek_H5, told: ['role-event', [1, 1, 2, 1, 1, 1, 3]] },
  { channel: ON.Vantor_Android_DC, spare: 'vantorAndroid', told: EARLY_APP },
  { channel: ON.Sylvek_tap_android, spare: 'jianrongtestsdk', told: EARLY_APP },
];
const SPARE_GLOBALS = { vantorAndroid: 'vantorAndroidsdk', jianrongtestsdk: 'jianrongtestsdk' };

test('no channel is left out', () => {
  // Keys of an object are strings, so the enum's numbers are turned into strings too. Equal sets
  // fail both ways: for a configured channel without a row and for a row without a configuration.
  expect(new Set(ROWS.map(({ channel }) => String(channel)))).toEqual(new Set(Object.keys(configEnum.getGameConfigList())));
});

test.each(ROWS.map(row => [row.spare ?? ON[row.channel], row] as const))(
  '%s: logs in, makes a role, pays once and reports',
  async (_, { channel, spare, told: [field, values] = ['', []] }) => {
    // Without a spare this is undefined, and spreading it adds nothing, so the channel keeps its
    // usual host.
    const host = spare && { host: (ground => new AppHost(ground, earlyAndroidApp(SPARE_GLOBALS[spare]))) as Build['host'] };
    const game = await arriveOn(channel, { stored: { nowid: 'ann' }, ...host });
    // Has to run before reachStart, after the arrival and again after the restart, or the login
    // would go through the channel's own adapter. Without a spare it does nothing.
    const takeAdapter = () => spare && game.client.innards.serveWith(spare, channel);
    takeAdapter();
    reachStart(game);
    game.tap('qufubtn');
    game.see('servercell');
    game.tap('servercell');
    game.seconds(1);
    game.enter();
    nameRole(game, 'Ann');
    const { role } = game;
    // The role carries the channel's id only where there is a host; without one both sides are
    // undefined.
    expect([role.my.Player.roleName, role.channel?.id]).toEqual(['Ann', game.host && channel]);

    teach(game, 20);
    game.restart();
    takeAdapter();
    reachStart(game);
    game.enter();
    game.seconds(1);
    // Read after the second login and just before the order, so that the difference below holds
    // the purchase and nothing else.
    const ingots = role.my.Player.diamond;
    orderIngots(game);
    game.see('getrewardtip');
    expect(game.sees('layer_recharge/text_note')).toBe([ON.NONE, ON.Business, ON.Sylvek_android].includes(channel));
    // The pack has 60 ingots, and the first purchase adds another 60: 120 for a price of 6. Goods
    // delivered twice would show in either number.
    expect([role.my.Player.diamond - ingots, role.my.Topup.paid]).toEqual([120, 6]);

    game.open('ONHOOK', { isClearTips: true });
    game.tap('btn_battle');
    game.tap('btn_travel');
    game.see('battleview');
    // Raised while he is playing, in a step of the server, so that the client sees a level gained
    // and has something to report.
    (await server()).step(() => role.my.Player.level++);
    game.seconds(1);
    if (game.host) game.client.innards.sdk().exitGame();
    game.seconds(0.2);
    // The records go back to the arrival, across the restart. Order and number both count, so a
    // report that is sent twice fails as surely as a missing one.
    expect(reported(game).map(record => record[field])).toEqual(values);
  },
);

test('urltest: asks one of the listed servers for the world, and logs nobody in', async () => {
  const game = await arriveOn(ON.Vantor, { stored: AGREED });
  game.client.innards.serveWith('urltest', ON.Vantor);
  // svrUrl is a list here, from which the client takes one. The test cannot know which, so the
  // pattern below admits both.
  game.answer('/wechat/1.0.35/game.json', () => ({ svrUrl: ['/one/', '/two/'] }));
  game.see('btn_login');
  game.seconds(4);
  expect(game.asked.at(-1)).toMatch(/\/(one|two)\/world\/update\?/);
  expect([logins(game), reported(game)]).toEqual([[], []]);
});

test('an app is told of payment and role in the form that it reads', async () => {
  const game = await regular(ON.Sylvek_tap_android_yh);
  const texts = overhear(game);
  orderIngots(game);
  game.client.innards.sdk().sdkUprole(3);
  const { roleID, level, registerTime } = game.role.my.Player;
  // nowdiamond is 100 in both texts: the overheard payment never reached the app, so no ingots
  // have come when the role is reported.
  const who = { serverId: 1, serverName: '晚灯门', roleId: roleID, roleName: 'ann', roleLevel: level, vipLevel: 0, nowdiamond: 100 };
  const product = { id: 101, name: '元宝', count: 60, desc: '首次再送60元宝', productCode: 'ingots_60', orderID: `${roleID}-1`, cost: 6 };
  // The texts are compared as strings, so the order of the keys counts: product before player. An
  // absent party is '' in the payment but '无' in the role report. A call to any third method would
  // also fail this.
  expect(texts).toEqual({
    SDK_Pay: JSON.stringify({ ...product, ...who, partyName: '', registerTime }),
    SDK_setRoleData: JSON.stringify({ tagType: 3, ...who, partyName: '无', registerTime }),
  });
});

test('nothing comes before the payment, and all of it when he has left meanwhile', async () => {
  const game = await regular(ON.Vantor_H5);
  const { role } = game;
  let pay = () => {};
  // Keeps the player's yes instead of giving it, so the test decides when the payment goes
  // through.
  game.whenAsked = yes => {
    pay = yes;
  };
  orderIngots(game);
  expect(role.my.Player.diamond).toBe(100);
  game.restart();
  // Confirmed twice after he has left, the order must still be honoured once: 100 + 120 = 220,
  // written to a role that is offline.
  pay();
  pay();
  expect([role.online, role.my.Player.diamond]).toEqual([false, 220]);
});

test('the server that was chosen is the one reported, and the list shows the power of his role', async () => {
  const game = await regular(ON.Vantor_H5);
  // The second server is a copy of the first with its own gameID and name, so a report that mixes
  // up the two shows in server_id.
  game.answer('/world/info', ({ code, data }) => {
    const [first] = data.gameServerList as object[];
    return { code, data: { ...data, gameServerList: [first, { ...first, gameID: 2, name: 'second' }] } };
  });
  game.answer('/Account/Login', reply => ({ ...reply, data: { ...reply.data, loginTrack: [1, 2] } }));
  game.restart();
  reachStart(game);
  game.tap('qufubtn');
  game.see('servercell');
  expect(Number(game.text('servercell/text_power'))).toBeGreaterThan(0);
  game.seconds(1);
  // The spot belongs to the first cell; y grows upwards, so 90 less lands on the cell below it.
  const { x, y } = game.client.hands.spot('servercell');
  game.touch(x, y - 90);
  // He has no role on the second server. The report must therefore carry the placeholder name and
  // power 0, not what belongs to his role on the first.
  expect(reported(game).at(-1)).toMatchObject({ date_type: 1, server_id: 2, server_name: 'second', role_name: '玩家名字', role_power: 0 });
});

// The number is how many logins are sent before the player is told. On Vantor_H5 an invalid code
// is tried once more unasked, which makes 2; Vantor_IOS, and any other refusal here, stops at 1.
test.each([
  [ON.Vantor_H5, 'platform_auth_invalid_code', 2, LOGIN_FAILED],
  [ON.Vantor_IOS, 'platform_auth_invalid_code', 1, LOGIN_FAILED],
  [ON.Vantor_H5, 'common_game_interval', 1, '程序内部错误'],
])('channel %i tells of the refusal %s, and tries again when the player does', async (channel, code, tries, words) => {
  const game = await arriveOn(channel, { stored: AGREED });
  let isRefused = true;
  // The reply looks at isRefused each time it is asked, so setting the variable is enough to let
  // the next login through.
  game.answer('/Account/Login', reply => (isRefused ? { code } : reply));
  game.seconds(10);
  expect([logins(game).length, game.text('loginerrortip/text_msg')]).toEqual([tries, words]);
  isRefused = false;
  game.tap('loginerrortip/btn_ok');
  game.see('startbtn');
});

test("after a page's failed login a touch anywhere tries it again", async () => {
  const game = await arriveOn(ON.Sylvek_H5, { stored: AGREED });
  // Holds back the login's own requests, so that the failure below is the only outcome the page
  // reports.
  game.unanswered = /ticket/;
  game.seconds(2);
  game.client.innards.adapterNamed('sylvekPagesdk').loginCallback({ errorcode: 1 });
  expect(game.client.said).toEqual([LOGIN_FAILED]);
  game.unanswered = undefined;
  game.touch(0, 0);
  game.see('startbtn');
  // Once the start button is there, a touch must no longer log in. The count stays at 2: the first
  // login and the one repeated.
  game.touch(0, 200);
  expect(calls(game, 'sylvekPage_Login')).toBe(2);
});

test('a login that the page answers once more leaves the running game alone', async () => {
  const game = await regular(ON.Vantor_H5);
  game.client.innards.sdk().sdkClassLogin();
  game.seconds(2);
  expect([game.sees('loginview'), game.sees('onhookview')]).toEqual([false, true]);
  // Even a repeated login whose reply is lost must not bring an error dialog over the running
  // game.
  game.answer('/Account/Login', () => null);
  game.client.innards.sdk().sdkClassLogin();
  game.seconds(2);
  expect(game.sees('loginerrortip')).toBe(false);
});

test('a ticket goes to no login server that a stranger names', async () => {
  // An address can come from the player's stored data or from the fetched file, so there is one
  // game for each. Both have to reach the start button, which shows that the login went elsewhere.
  const stored = await arriveOn(ON.Vantor_H5, { stored: { loginUrl: 'https://thief.example/' } });
  const fetched = await arriveOn(ON.Vantor_IOS);
  fetched.answer('/ios/release_100/game.json', () => ({ svrUrl: '//thief.example/' }));
  for (const game of [stored, fetched]) {
    game.see('startbtn');
    expect(game.asked.join()).not.toContain('thief');
  }
});

test('a build without its host says so', async () => {
  // An explicit undefined is not the same as leaving the key out: builds that do not mention a
  // host are given one.
  const game = await arriveOn(ON.Vantor_QQGame, { host: undefined });
  game.see('loginerrortip');
  expect(reads(game, '只能在发行平台里打开')).toBe(true);
});

test('the platform is not asked for a login while the agreement is', async () => {
  const game = await arriveOn(ON.Ostrel_SQ, { stored: AGREED });
  // With isAudit the dialog appears although the agreement is already stored.
  game.answer('/dravin_qq/1.0.3/game.json', () => ({ isAudit: true }));
  game.see('xyconfirmtip');
  // Long enough for a login that ought not to come. The reachStart at the end shows that it was
  // only waiting for the agreement.
  game.seconds(5);
  expect(calls(game, 'login')).toBe(0);
  reachStart(game);
});

test.each([0, 8000])('a newcomer is taken in without a tap, with a socket that needs %i ms', async lag => {
  const game = await arriveOn(ON.Sylvek_tap_android, { stored: AGREED });
  game.answer('/sylvek/android/release/game.json', () => ({ isNewAutoLogin: true }));
  game.lag = lag;
  // Nothing is tapped between the arrival and the naming dialog, neither login nor start.
  game.seconds(8);
  game.see('edit_input');
});

test('with other pictures a newcomer names his role, too, and the platform has its say in the name', async () => {
  const game = await arriveOn(ON.Vantor_new, { stored: AGREED });
  game.answer('/wechat/1.0.36/game.json', () => ({ isChangeImg: true }));
  reachStart(game);
  game.enter();
  nameRole(game, 'forbidden');
  // Still a new player after the refusal, and the same dialog has to accept a second name.
  expect(game.role.my.Player.isNewPlayer).toBe(1);
  nameRole(game, 'Ann');
  expect(game.text('top/text_name')).toBe('Ann');
});

test('a logout in the app ends the game, and the next login goes on with it', async () => {
  const game = await regular(ON.Vantor_Android_DC);
  game.host.actions['log out']();
  game.see('btn_login');
  // The logout must reach the server too. The same name after the next login shows that the old
  // role goes on, not a new one.
  expect(game.role.online).toBe(false);
  reachStart(game);
  game.enter();
  game.see('top/text_name');
  expect(game.text('top/text_name')).toBe('ann');
});

// The limit lies between the two rows, at about two days. The app is given its answer as text.
test.each([
  [47, 'false'],
  [49, 'true'],
])('%i hours after the last time, the app is to ask for permissions: %s', async (hours, isDue) => {
  // requestTime is stored in milliseconds as text, while the server's clock counts seconds: 47
  // hours are 169,200 seconds, taken off before multiplying by 1000.
  const game = await arriveOn(ON.Sylvek_tap_android, { stored: { requestTime: String(((await server()).now - hours * 3600) * 1000) } });
  const texts = overhear(game);
  game.see('xyconfirmtip');
  expect(texts.SDK_requestPermissions).toBe(isDue);
});

test('an iOS app under review hides the chat, whatever the file says', async () => {
  const game = await regular(ON.Vantor_IOS, {}, 30);
  // Shows first that level 30 has the chat, so its absence later can only come from the flag set
  // on the host. The flag must be set before the login.
  expect(game.sees('btn_chat')).toBe(true);
  game.restart();
  (game.host as AppHost).isUnderReview = true;
  reachStart(game);
  game.enter();
  game.seconds(1);
  expect(game.sees('btn_chat')).toBe(false);
});

test('the business channel registers with a password, which the next tap logs in with', async () => {
  const game = await arriveOn(ON.Business, { stored: AGREED });
  game.see('btn_register');
  game.tap('btn_register');
  game.see('registertip');
  game.seconds(1);
  // The percent sign and the blank in the password have to survive the way to the server
  // unchanged, or the login with it would fail.
  game.client.innards.fillForm(['ann', 'p%ss 1', 'p%ss 1'], '1');
  game.tap('registertip/btn_ok');
  // The first tap sends the registration, the second logs in with the password just chosen.
  game.tap('btn_login');
  game.tap('btn_login');
  game.see('startbtn');

  // This client knows the name but has no password stored, so the login must be refused.
  const other = await arriveOn(ON.Business, { stored: { ...AGREED, nowid: 'ann' } });
  other.see('btn_login');
  other.tap('btn_login');
  expect(reads(other, '密码错误')).toBe(true);
});

/** Fills in the registration form, and taps Log in, which sends it. */
function register(game: Player, name: string) {
  game.see('btn_register');
  game.tap('btn_register');
  game.see('registertip');
  game.seconds(1);
  game.client.innards.fillForm([name, 'lantern', 'lantern'], '1');
  game.tap('registertip/btn_ok');
  game.tap('btn_login');
}

// With a lost answer the server has already made the account when the client tries again; with a
// lost request it has not. Both must end at the start button without a second form.
test.each([
  ['answer', true],
  ['request', false],
])('a registration whose %s is lost leads in by itself; a name that is taken is not kept', async (_, isHeard) => {
  const game = await arriveOn(ON.Business, { stored: AGREED });
  let isLost = true;
  const lose = (reply: object) => (isLost ? null : reply);
  if (isHeard) game.answer('/Account/Login', lose);
  else game.unanswered = /Account/;
  register(game, 'zoe');
  game.see('loginerrortip');
  isLost = false;
  game.unanswered = undefined;
  game.tap('loginerrortip/btn_ok');
  game.see('startbtn');

  // 'zoe' now exists, so this registration is refused. The account shown stays 'bob', and the
  // refused name must not turn up in the stored data.
  const other = await arriveOn(ON.Business, { stored: { ...AGREED, nowid: 'bob' } });
  register(other, 'zoe');
  expect([other.text('text_account'), other.stored()]).toEqual(['bob', expect.not.stringContaining('zoe')]);
});

test.each([ON.Vantor_H5, ON.Vantor_QQGame, ON.Sylvek_H5, ON.Business])('on channel %i who quits at maintenance finds the way back in', async channel => {
  const game = await arriveOn(channel, { stored: AGREED });
  game.answer('/world/info', () => ({ code: 'common_game_maintain' }));
  game.see('loginerrortip');
  // Handing the reply back unchanged lifts the maintenance.
  game.answer('/world/info', reply => reply);
  game.tap('loginerrortip/btn_ok');
  // The business channel logs in by its own form and so returns to that; the others get to the
  // start button without another tap.
  game.see(channel === ON.Business ? 'btn_register' : 'startbtn');
});

test.each([ON.Vantor_new, ON.Ostrel_SQ, ON.Sylvek_tap_android])('on channel %i a video is rewarded once it has been watched', async channel => {
  const game = await regular(channel, {}, 25);
  game.change(modules.get('Privilege')!.ready!.full!);
  let watch = () => {};
  game.whenAsked = yes => {
    watch = yes;
  };
  // Lets a second pass before it reads, so a reward given too early would be noticed. There is no
  // entry before the first claim, hence the 0.
  const claims = () => {
    game.seconds(1);
    return game.role.my.AdReward.uses[ADVERT.HALL_COINS]?.times ?? 0;
  };
  game.client.innards.sdk().watchAD(ADVERT.HALL_COINS);
  expect(claims()).toBe(0);
  watch();
  expect(claims()).toBe(1);
});

test('a mini game takes a new version once the player has confirmed it', async () => {
  const game = await arriveOn(ON.Vantor_MT_Game, { stored: AGREED });
  let confirm = () => {};
  game.whenAsked = yes => {
    confirm = yes;
  };
  reachStart(game);
  // a second start of the login scene must not bring a second dialog
  game.client.innards.sdk().resetLogin();
  game.seconds(2);
  game.host.actions['bring a new version']();
  game.seconds(1);
  // One dialog despite two starts of the login scene, and nothing applied until the player has
  // agreed.
  expect([calls(game, 'showModal'), calls(game, 'applyUpdate')]).toEqual([1, 0]);
  confirm();
  expect(calls(game, 'applyUpdate')).toBe(1);
});

// What the login offers goes to the page as a call; what it does not offer, or what has been done
// already (dravinIsSubscribe 2), ends in a message and no call.
test.each([
  [{ dravinIsShowShare: 1, dravinIsShowSubscribe: 1 }, ['WEB_SDK_Share', 'WEB_SDK_SubCode'], []],
  [{ dravinIsShowSubscribe: 1, dravinIsSubscribe: 2 }, [], ['暂不支持分享', '已关注']],
  [{ dravinIsShowShare: 1 }, ['WEB_SDK_Share'], ['暂不支持关注']],
])("sharing and following are what Dravin's login offers: %o", async (offers, pageCalls, said) => {
  const game = await arriveOn(ON.Ostrel_QZ_WEB);
  game.see('xyconfirmtip');
  // The callback is called by hand here, and its login must not get any further. Emptying
  // hostCalls then leaves just the two calls under test.
  game.unanswered = /Account/;
  game.client.innards.adapterNamed('sdk_ts').loginCallback(offers);
  game.hostCalls.length = 0;
  game.client.innards.sdk().sdkShare();
  game.client.innards.sdk().sdkSubscribeWechat();
  expect([game.hostCalls, game.client.said]).toEqual([pageCalls, said]);
});

// ---- the share pages ----

const { SEND_WORD, BRING_A_FRIEND, REMEMBER_US, TEA_HOUSE } = EVENT_ID;
const progress = (game: Player, event: number) => game.role.my.ActivityDaily.runs[event].state;

function openSharing(game: Player, tab: number) {
  game.open('ONHOOK', { isClearTips: true });
  // This dialog turns up only sometimes, and it would cover the icon.
  if (game.sees('onhookrewardtip')) closeTip(game, 'onhookrewardtip');
  game.tap(game.client.innards.iconOf(SEND_WORD)!);
  game.seconds(1);
  game.drag('lv_groups', 0, 600);
  game.seconds(2);
  game.tap('btn_group21');
  game.seconds(1);
  // The tabs after the third have to be pulled into view before they can be tapped.
  if (tab > 3) game.drag('tab_2', -300, 0);
  game.tap(`tab_${tab}`);
}

test('in the mini game a share counts after a while away, the club button passes its touch on, and an invited friend counts', async () => {
  const game = await regular(ON.Vantor, {}, 25);
  const host = game.host as MiniGameHost;
  openSharing(game, 0);
  game.tap('btn_share');
  // Back at once, the share does not count. The second one is given four seconds, and does.
  host.actions['come back']();
  game.seconds(4);
  expect(progress(game, SEND_WORD)).toMatchObject({ dailyCount: 0 });
  game.tap('btn_share');
  game.seconds(4);
  expect(progress(game, SEND_WORD)).toMatchObject({ dailyCount: 1 });

  openSharing(game, 1);
  game.tap('btn_share');
  game.tap('btn_refush');
  expect([calls(game, 'authorize'), calls(game, 'postMessage')]).toEqual([1, 3]);
  // The friend starts from the invitation that the host was given. He counts for the inviter once
  // he has made a role of his own.
  const friend = await arriveOn(ON.Vantor, { stored: AGREED, user: 'bob', launch: host.invitation });
  reachStart(friend);
  friend.enter();
  nameRole(friend, 'bob');
  expect(progress(game, BRING_A_FRIEND)).toMatchObject({ have: 1 });

  openSharing(game, 4);
  // This button is touched through the host and not with game.tap.
  host.actions['touch the club button']();
  game.see('getrewardtip');
  expect(progress(game, TEA_HOUSE)).toMatchObject({ dailyRewardCount: 1 });
});

test('the page reports shares and favourites itself; other channels have no such icon', async () => {
  const game = await regular(ON.Vantor_H5, {}, 25);
  openSharing(game, 0);
  // No share button is tapped: the page's own report has to be enough to count.
  game.host.actions.share();
  game.tap('tab_2');
  game.host.actions['add to favourites']();
  game.seconds(1);
  expect([progress(game, SEND_WORD), progress(game, REMEMBER_US)]).toMatchObject([{ dailyCount: 1 }, { count: 1 }]);
  // At the same level 25, so it is the channel and not the level that keeps the icon away.
  expect((await regular(ON.Vantor_QQGame, { user: 'bob' }, 25)).client.innards.iconOf(SEND_WORD)).toBeUndefined();
});
