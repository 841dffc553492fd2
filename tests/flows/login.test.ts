// The way from the address bar into the game, and each refusal on it.
import { expect, test } from 'vitest';
import { arrive, type Player, play } from '../driver';
import { logInAs, reads } from '../support/gestures';

test('a newcomer names the role and is back with one tap', async () => {
  const game = await arrive();
  game.see('startbtn');
  game.tap('startbtn');
  game.see('edit_input');
  expect(game.text('edit_input')).toMatch(/^[\u4e00-\u9fa5]{3,}$/);
  // The blanks, even the one inside, and the `&` are dropped from the name, which leaves
  // `WanDeng`.
  game.type('edit_input', ' Wan Deng& ');
  game.tap('btn_confirm');
  game.seconds(2);
  expect(game.sees('rolecreatetip')).toBe(false);
  expect(game.text('top/text_name')).toBe('WanDeng');

  game.restart();
  game.see('startbtn');
  game.tap('startbtn');
  game.see('top/text_name');
  expect(game.text('top/text_name')).toBe('WanDeng');
  expect(game.sees('rolecreatetip')).toBe(false);
});

test('an account is registered only with the same password twice', async () => {
  const game = await arrive('en');
  game.see('startbtn');
  game.client.innards.showRegistration();
  // The repeat has two letters swapped, so the first tap must keep the form open and say exactly
  // one thing.
  for (const [name, words] of Object.entries({ edit_name: 'ann', edit_password: 'lantern', edit_repeat: 'lantren' })) game.type(name, words);
  game.tap('btn_login');
  expect([game.sees('edit_repeat'), game.client.said.length]).toEqual([true, 1]);
  game.type('edit_repeat', 'lantern');
  game.tap('btn_login');
  // The tap that completes the registration doesn't bring the start button yet; it takes a second
  // one on the same button to log in.
  expect(game.sees('startbtn')).toBe(false);
  game.tap('btn_login');
  game.see('startbtn');
  game.tap('returnbtn');
  expect(game.text('text_account')).toBe('ann');
});

test('a server is chosen from its tab', async () => {
  const game = await arrive();
  game.see('startbtn');
  game.tap('qufubtn');
  game.see('servercell');
  // Read before the tap, since the list is gone once a server is chosen.
  const name = game.text('servercell/text_name');
  game.tap('servercell');
  game.seconds(1);
  expect(game.sees('serverlist')).toBe(false);
  expect(game.text('qufuname')).toBe(name);
  game.tap('qufubtn');
  game.see('servercell');
  game.tap('tabs/sidetab'); // those played on: none yet
  expect(game.sees('servercell')).toBe(false);
});

test.each([
  ['btn_notice', 'noticetips'],
  ['qufubtn', 'serverlist'],
])('%s opens a pop-up in the middle of the screen, and a tap just below it closes it', async (button, tip) => {
  const game = await arrive();
  game.see('startbtn');
  game.tap(button);
  game.see(tip);
  const { x, y, h } = game.client.innards.nodeNamed(tip).child('panel')!.worldBox();
  // `y` is the lower edge and 0 the middle of the screen, so half the height on top of it must
  // come out near 0: an edge at -300 and a height of 600 give exactly 0. The touch below then
  // lands 20 under that edge, outside the panel.
  expect(Math.abs(y + h / 2)).toBeLessThan(20);
  game.touch(x + 100, y - 20);
  expect(game.sees(tip)).toBe(false);
});

test('a name that is refused says why, and no role is made of it', async () => {
  // The role of this account is called 灯下客, so playing it first is what makes the last name in the
  // list a taken one.
  await play('mid');
  const game = await arrive();
  game.see('startbtn');
  game.tap('startbtn');
  game.see('edit_input');
  for (const [name, words] of [
    ['   ', '请输入名称'],
    ['灯'.repeat(19), '姓名长度不能超过'],
    ['<u>灯</u>', '名字只能用汉字、字母和数字'],
    ['灯下客', '角色昵称已被使用'],
  ]) {
    game.type('edit_input', name);
    game.tap('btn_confirm');
    expect(reads(game, words), `${name}: ${game.client.hands.read()}`).toBe(true);
  }
  // A role that had been made would lead straight into the game after a restart, as it does for
  // the newcomer above. Being asked for a name again proves that none of the four tries left one.
  game.restart();
  game.see('startbtn');
  game.tap('startbtn');
  game.see('edit_input');
});

test('a wrong password lets nobody in; the right one does, without being kept', async () => {
  const owner = await arrive();
  owner.see('startbtn');
  // `#`, `&`, `%` and `+` have a meaning of their own in addresses and form data, so a password
  // sent without proper encoding would arrive as another one.
  const right = 'r#1&100%+?';
  logInAs(owner, 'ann', right);
  owner.see('startbtn');

  const other = await arrive();
  other.see('startbtn');
  logInAs(other, 'ann', 'wrong');
  expect(reads(other, '密码错误')).toBe(true);
  other.seconds(5);
  expect(other.sees('startbtn')).toBe(false);
  // nor does a mistyped name take the place of the account that he has
  other.tap('btn_close');
  expect(other.text('text_account')).toContain('guest');
  other.tap('btn_register');
  logInAs(other, 'ann', right);
  other.see('startbtn');
  expect(other.stored()).not.toContain(right);

  const guesser = await arrive('en');
  guesser.see('startbtn');
  for (let tries = 0; tries < 6; tries++) logInAs(guesser, 'ann', 'guess');
  // Only the beginning of the sentence is compared, because the time to wait follows it.
  expect(reads(guesser, 'Too many wrong passwords. Try again in')).toBe(true);
  logInAs(guesser, 'an na', 'guess');
  expect(reads(guesser, 'letters, digits, symbols only')).toBe(true);

  // the device is known from now on
  other.restart();
  // No password is typed here: the login made before the restart is enough, even after the six
  // wrong tries on the other device.
  other.see('startbtn');
});

test('whoever comes back after more than a month is asked for his password, where one is taken', async () => {
  const game = await arrive('en');
  game.see('startbtn');
  logInAs(game, 'ann', 'lantern');
  game.see('startbtn');
  // 40 days of 86,400 seconds each, which is past the month after which a login runs out.
  game.world.sleep(40 * 86_400);
  game.address = 'http://192.168.0.5:8080/';
  game.restart();
  game.see('btn_login');
  // Over plain http on a network address no password is asked for; the player is pointed to https
  // and still has the account button. On localhost, which is plain http as well, the form does
  // appear, with the name filled in.
  expect([reads(game, 'Log in by https'), game.sees('btn_account')]).toEqual([true, true]);

  game.address = 'http://localhost:8080/';
  game.restart();
  game.see('edit_password');
  expect([reads(game, 'Your login has expired'), game.text('edit_name')]).toEqual([true, 'ann']);
  game.type('edit_password', 'lantern');
  game.tap('btn_login');
  game.see('startbtn');
});

test('a login or a connection that the player has turned away from leads nowhere', async () => {
  const game = await arrive();
  game.see('startbtn');
  logInAs(game, 'ann', 'lantern');
  game.see('startbtn');
  // Slows the answers down, so that the player is back at the login before the start has gone
  // through. The two seconds afterwards give the late answer time to arrive and do harm if it
  // could.
  game.lag = 1000;
  game.tap('startbtn');
  game.tap('returnbtn');
  game.seconds(2);
  expect(game.sees('btn_account')).toBe(true);

  game.tap('btn_account');
  // The second press follows while the login is still under way. Its late answer must neither
  // replace the guest account nor bring the start button.
  game.client.hands.press('btn_login');
  game.client.hands.press('entry');
  game.seconds(1);
  expect(game.text('text_account')).toContain('guest');
  expect(game.sees('startbtn')).toBe(false);
});

test('closed doors say so', async () => {
  const game = await arrive();
  game.see('startbtn');
  game.tap('btn_gou');
  game.tap('startbtn');
  expect(reads(game, '请先勾选同意协议')).toBe(true);
  // Ticks the box again; otherwise the refusals below would be hidden by the one about the
  // agreement.
  game.tap('btn_gou');

  // The account has no role yet, so closed registration stops it at the start button and it stays
  // in the login scene.
  game.answer('/world/info', reply => ({ ...reply, data: { ...reply.data, isRegister: 0 } }));
  game.restart();
  game.see('startbtn');
  game.tap('startbtn');
  expect(reads(game, '关闭新玩家注册')).toBe(true);
  expect(game.client.hands.scene()).toBe('loginscene');

  // Keeps just the first server of the real reply and sets its state to 0, so there is no other
  // one to fall back on.
  game.answer('/world/info', reply => ({ ...reply, data: { ...reply.data, gameServerList: [{ ...(reply.data.gameServerList as object[])[0], state: 0 }] } }));
  game.restart();
  game.see('startbtn');
  game.tap('startbtn');
  expect(reads(game, '服务器维护中')).toBe(true);

  // Replaces the whole reply instead of changing it. This refusal comes before the start button,
  // so the test waits for the error pop-up.
  game.answer('/world/update', () => ({ code: 'common_game_maintain' }));
  game.restart();
  game.see('loginerrortip');
  expect(game.text('text_msg')).toContain('2026/01/05');
});

test('whoever logs in elsewhere takes the place of the first, who is told and comes back by himself', async () => {
  const first = await play('mid');
  first.seconds(2);
  const second = await play('mid');
  first.seconds(2);
  expect(reads(first, '用户在其它设备登陆')).toBe(true);
  expect(second.sees('confirmtip')).toBe(false);
  first.tap('confirmtip/btn_2');
  first.see('startbtn');
  // Coming back is a login like any other, so now the second device is the one that has to give
  // way.
  first.enter();
  first.seconds(2);
  expect(reads(second, '用户在其它设备登陆')).toBe(true);
});

test('a device that wakes is told that he plays elsewhere, and doesn’t throw him out there', async () => {
  const tablet = await play('mid', 'en');
  tablet.isOffline = true;
  // Being offline already when the line breaks, the tablet cannot reconnect by itself and stays at
  // the pop-up until it is tapped.
  tablet.break('closed');
  tablet.seconds(2);
  const phone = await play('mid', 'en');
  tablet.isOffline = false;
  // `btn_1` tries to go on with the old session and is turned down while the phone plays. `btn_2`
  // further down leads back to the start button, and entering from there does take the place of
  // the phone.
  tablet.tap('confirmtip/btn_1');
  tablet.see('confirmtip');
  expect([reads(tablet, 'logged in on another device'), phone.sees('confirmtip')]).toEqual([true, false]);
  // nor does the phone lose its place by a moment without a line
  phone.break('closed');
  phone.seconds(3);
  expect([phone.sees('confirmtip'), phone.role.online]).toEqual([false, true]);
  tablet.tap('confirmtip/btn_2');
  tablet.see('startbtn');
  tablet.enter();
  phone.see('confirmtip');
});

test('a device that wakes comes in where he no longer plays on the other, and is not thrown out when that one wakes', async () => {
  const tablet = await play('mid', 'en');
  tablet.goOffline();
  const phone = await play('mid', 'en');
  // out of the house, unnoticed by the server
  phone.goOffline();
  // The tablet is let in only because the phone no longer counts as playing by then; in the test
  // above, where it still does, the tablet is refused.
  phone.seconds(120);
  const wake = (device: Player) => {
    device.isOffline = false;
    device.tap('confirmtip/btn_1');
    device.seconds(3);
  };
  wake(tablet);
  expect([tablet.sees('confirmtip'), tablet.role.online]).toEqual([false, true]);
  // The order of waking decides: the tablet came first and holds the place, so the phone gets the
  // message.
  wake(phone);
  expect([reads(phone, 'logged in on another device'), tablet.sees('confirmtip')]).toEqual([true, false]);
});

test.each([
  [1, '服务器人满了'],
  [3, '登录已过期'],
  [5, '已关闭注册'],
  [7, '服务器已关闭'],
  [99, '连接出了点问题'],
])('the game server refuses with %i', async (code, words) => {
  const game = await play('mid');
  game.hear(JSON.stringify({ MSG_TYPE: 2, MSG_DATA: [5, code] }));
  game.seconds(1);
  expect(reads(game, words)).toBe(true);
  game.tap('confirmtip/btn_2');
  game.see('startbtn');
});

test('the next account on the same device sees nothing of the last one', async () => {
  const game = await play('mid');
  game.see('top/text_name');
  expect(game.text('top/text_name')).toBe('灯下客');
  // Gives this account a chat message, so that the empty chat at the end proves something. The
  // next line then ends the session from the side of the server.
  game.hear(JSON.stringify({ code: 'success', data: { msgType: 1, senderID: 100_500, time: 1, message: '只有他听到' } }));
  game.hear(JSON.stringify({ MSG_TYPE: 2, MSG_DATA: [5, 7] }));
  game.seconds(1);
  game.tap('confirmtip/btn_2');
  game.see('startbtn');
  logInAs(game, 'bob', 'secret');
  game.see('startbtn');
  game.tap('startbtn');
  game.see('edit_input');
  expect(reads(game, '灯下客')).toBe(false);
  game.type('edit_input', 'Bob');
  game.tap('btn_confirm');
  game.seconds(2);
  expect(game.text('top/text_name')).toBe('Bob');
  game.open('prefab/chat/chattip');
  expect(game.sees('chattip/node_none')).toBe(true);
  game.open('prefab/friend/friendview');
  expect(game.text('text_count')).toBe('好友数量：0/50');
});

// `test.each` spreads the inner array over the parameters, so the list of roads needs a second
// pair of brackets to arrive as one argument.
test.each([[['/world/update']], [['/world/info']], [['/Account/Login']], [['/world/update', '/Account/Login']]])(
  'the login server is out of reach at %s until the player tries again',
  async roads => {
    const game = await arrive();
    let isBroken = true;
    // The reply is looked at anew for each request, so setting `isBroken` to false mends all the
    // roads without registering them again.
    for (const road of roads) game.answer(road, reply => (isBroken ? null : reply));
    game.see('loginerrortip');
    expect(game.text('text_msg')).toContain('网络异常');
    isBroken = false;
    game.tap('loginerrortip/btn_ok');
    game.see('startbtn');
    game.tap('startbtn');
    game.see('edit_input');
  },
);

test.each(['script/layouts', 'en/index', 'en/texts', 'login/layouts'])('a start without %s waits for it, and speaks the language of the device', async file => {
  const game = await arrive('en-GB');
  game.lost = new RegExp(`^${file}`);
  game.seconds(3);
  expect(game.sees('startbtn')).toBe(false);
  game.lost = undefined;
  game.see('startbtn');
  expect(game.text('startbtn')).toBe('Set out');
});

test.each(['tables', 'protocol'])('without the %s of the game nobody is let in; once they arrive the way is free', async pack => {
  const game = await arrive();
  game.see('startbtn');
  // Set only after the start button shows: the login has loaded by then, and the loss hits just
  // what is fetched on entering. The dot makes the pattern match the full name of the pack.
  game.lost = new RegExp(`/${pack}\\.`);
  game.tap('startbtn');
  game.see('loginerrortip');
  game.lost = undefined;
  game.tap('loginerrortip/btn_ok');
  game.see('startbtn');
  game.tap('startbtn');
  game.see('edit_input');
});
