// Guild, friends and chat, as players on one server meet in them.
import { expect, onTestFinished, test, vi } from 'vitest';
import { EVENT_ID } from '../../content/events/calendar';
import { modules, refuse } from '../../server/frame';
import { admit } from '../../server/shared/guilds/guildlife';
import { guildOf } from '../../server/shared/guilds/guilds';
import { countOf } from '../../server/shared/holdings';
import { type Player, play, server } from '../driver';
import { closeTip, loseAnswer, tapAll } from '../support/gestures';
import { ordinary } from '../support/ordinary';

/**
 * Sets up the named players on one server, one after the other, and returns them in the order of
 * the names. Each role exists and has its money before its client comes in.
 */
async function players(...names: string[]): Promise<Player[]> {
  const game = await server();
  const all: Player[] = [];
  for (const name of names) {
    const role = await ordinary(game, name);
    // The amount is fixed, so that a test can tell what was paid: after the founding of a guild
    // 500 are left.
    game.step(() => Object.assign(role.my.Player, { diamond: 1000 }));
    all.push(await play(name, 'en'));
  }
  return all;
}

const lastSaid = (game: Player) => game.client.said.at(-1);
const confirm = (game: Player) => game.tap('confirmtip/btn_2');
/**
 * Neither waits nor checks whether the line went out. The tests look at the field, the button and
 * the last message for that.
 */
function say(game: Player, line: string) {
  game.type('edit_msg', line);
  game.tap('btn_send');
}
/**
 * The lines in the chat as this player sees them, top to bottom, his own among them.
 */
const heard = (game: Player) => game.texts('chatcell/text_message');

test('three players found, join, promote, kick and disband; each sees it as it happens', async () => {
  const [ann, bob, cat] = await players('ann', 'bob', 'cat');
  ann.open('GUILD');
  ann.tap('btn_create');
  ann.type('guildcreatetip/edit_name', 'a_b');
  ann.tap('guildcreatetip/btn_create');
  expect(lastSaid(ann)).toBe('Letters, digits and Chinese only');
  // The space is dropped rather than refused: the guild is called Lamps below, whereas the
  // underscore above was turned down.
  ann.type('guildcreatetip/edit_name', 'La mps');
  // The condition is chosen in a tip of its own, which has to be closed before the founding goes
  // on. Bob and cat then have to apply and wait for an answer.
  ann.tap('btn_condition');
  ann.tap('btn_option_6');
  ann.tap('guildjoinconditiontip/btn_close');
  ann.tap('guildcreatetip/btn_create');
  confirm(ann);
  ann.see('guildmainview');
  expect([ann.text('guildmainview/text_name'), lastSaid(ann)]).toEqual(['Lamps', 'Your guild is founded']);

  ann.tap('hall');
  ann.tap('tab_2');
  // Three neighbours have asked to join already. They are turned away first, so that the buttons
  // tapped below belong to bob's or cat's application.
  for (let neighbours = 0; neighbours < 3; neighbours++) ann.tap('btn_reject');
  for (const game of [bob, cat]) {
    game.open('GUILD');
    // Part of the name in small letters is enough to find Lamps.
    game.type('edit_name', 'lamp');
    game.tap('btn_search');
    game.tap('btn_apply');
    expect(game.sees('btn_cancel')).toBe(true);
    // Ann stays on her list and reloads nothing: the application has to appear there by itself,
    // and the refusal has to reach the applicant in the same way. He may then apply again.
    ann.tap('btn_reject');
    expect(lastSaid(game)).toBe('A guild has declined your application');
    game.tap('btn_apply');
    ann.tap('btn_accept');
    game.see('guildmainview');
    game.tap('hall');
  }
  ann.tap('tab_0');
  expect(bob.texts('guildmembercell/text_name')).toEqual(['ann', 'bob', 'cat']);
  // The leader comes first and the one who looks comes next, before the others. That is why bob
  // and cat see different orders of the same three.
  expect(cat.texts('guildmembercell/text_name')).toEqual(['ann', 'cat', 'bob']);
  expect(bob.sees('btn_appoint')).toBe(false);

  ann.tap('btn_appoint');
  ann.tap('btn_promote');
  confirm(ann);
  // Two entries for three members: cat has no office. Her open list shows bob's new one without
  // being opened again.
  expect(cat.texts('guildmembercell/img_office')).toEqual(['Leader', 'Deputy']);
  bob.tap('btn_appoint');
  // A deputy may remove a member, as the next taps show, but not promote one.
  expect(bob.sees('btn_promote')).toBe(false);
  bob.tap('btn_kick');
  confirm(bob);
  // Cat has tapped nothing. Being removed takes her out of the guild's screens by itself.
  cat.see('guildapplyview');
  expect(ann.texts('guildmembercell/text_name')).toEqual(['ann', 'bob']);

  bob.tap('tab_1');
  // The line carries markup, which the pattern strips to leave the plain words.
  expect(bob.text('guildnotecell/text_line').replace(/<.*?>/g, '')).toBe('bob removed cat from the guild');
  // The leader leaves while bob is still a member, and the guild ends for both: bob is led out as
  // well.
  ann.tap('btn_quit');
  confirm(ann);
  for (const game of [ann, bob]) game.see('guildapplyview');

  // an open guild is entered at once, also from the land of the one that is gone
  bob.tap('btn_apply');
  // The old screen has to be gone and not just covered, so the whole list of open screens is
  // searched for it.
  expect([bob.client.hands.screens().includes('guildapplyview'), bob.text('guildmainview/text_name')]).toEqual([false, '~Still Lit']);
});

test('on a slow line, one tap after the other lets in all who ask to join', async () => {
  const [ann] = await players('ann');
  ann.open('GUILD');
  ann.tap('btn_create');
  ann.type('guildcreatetip/edit_name', 'Lamps');
  ann.tap('guildcreatetip/btn_create');
  confirm(ann);
  ann.see('guildmainview');
  ann.tap('hall');
  ann.tap('tab_2');
  ann.seconds(1);
  // Slow from here on, after the guild is founded and the list is up. The answers to the touches
  // below come late, so the next touch does not wait for the one before.
  ann.tunnel(3);
  const { x, y } = ann.client.hands.spot('btn_accept');
  // Places are touched, not names, because a finger goes by where the rows were. Rows lie 110
  // apart. The last touch hits the first row again while its answer may still be due.
  for (const row of [0, 1, 2, 0]) ann.touch(x, y - 110 * row);
  ann.seconds(8);
  // Four members are ann and the three who asked. The last message is still that of the founding,
  // so the doubled touch brought no complaint.
  expect([Object.keys(guildOf(ann.role, ann.role.id)!.members).length, ann.sees('btn_accept'), lastSaid(ann)]).toEqual([4, false, 'Your guild is founded']);
});

test('on a slow line, a friend request can be accepted in the row of another whose answer is still due', async () => {
  const [ann] = await players('ann');
  const game = await server();
  // Promise.all returns the ids in the order of the names, whichever role is ready first, so bob,
  // cat and dan can be told apart below.
  const [bob, cat, dan] = await Promise.all(['bob', 'cat', 'dan'].map(async name => (await ordinary(game, name)).id));
  ann.change(({ my }) => void (my.Friend.requests = [bob, cat, dan]));
  ann.open('FRIEND');
  ann.tap('tab_1');
  ann.seconds(1);
  const { x, y } = ann.client.hands.spot('btn_agree');
  // Bob's request goes out with a delay of 4 and cat's with 12. After five seconds bob's row is
  // gone while cat's answer is still on its way.
  for (const [row, delay] of [4, 12].entries()) {
    ann.tunnel(delay);
    ann.touch(x, y - 124 * row);
  }
  ann.tunnel(0);
  ann.seconds(5);
  // With bob gone the rows have moved up: cat is in the first, and dan is where cat was touched
  // before. What is remembered about a row that waits must follow the person, not the place, or
  // this touch would be lost.
  ann.touch(x, y - 124);
  ann.seconds(10);
  // Dan stands before cat, although he was accepted later: his request went out on the fast line
  // and overtook hers.
  expect(ann.role.my.Friend.friends).toEqual([bob, dan, cat]);
});

test('whoever becomes a member while the founding form is open is led into his guild', async () => {
  const [ann, bob] = await players('ann', 'bob');
  const openForm = (game: Player) => {
    game.open('GUILD');
    game.tap('btn_create');
    game.type('guildcreatetip/edit_name', 'Lamps');
  };
  for (const game of [ann, bob]) openForm(game);
  // The guild is founded on the server, but ann's client does not hear of it. It has to find out
  // by itself that she is a member now.
  loseAnswer(ann, 'Alliance', 'create');
  ann.tap('guildcreatetip/btn_create');
  confirm(ann);
  ann.seconds(8);
  // 1000 less 500: she has paid once, so the lost answer did not lead to a second founding.
  expect([ann.sees('guildmainview'), ann.sees('guildcreatetip'), ann.role.my.Player.diamond]).toEqual([true, false, 500]);
  // Admitted on the server while his own form is still open and filled in. Bob's client has asked
  // for nothing, so the news has to close the form.
  (await server()).step(() => admit(bob.role, guildOf(bob.role, ann.role.id)!, bob.role.id));
  bob.seconds(1);
  expect([bob.sees('guildmainview'), bob.sees('guildcreatetip'), bob.text('guildmainview/text_name')]).toEqual([true, false, 'Lamps']);
});

test('a check-in pays, and its red point goes when the chests are taken', async () => {
  const game = await play('mid', 'en');
  // four others have given the most
  game.change(p => Object.assign(guildOf(p, p.id)!.checkedIn, [3, 3, 3, 3]));
  game.open('GUILD');
  game.tap('check_in');
  game.tap('btn_sign');
  expect(lastSaid(game)).toBe('Choose one of the three first');
  // Strips everything but digits, which works as long as the text holds a single number.
  const progress = () => Number(game.text('text_point').replace(/\D/g, ''));
  const before = progress();
  game.tap('nodeList_2');
  game.tap('btn_sign');
  expect([game.sees('btn_sign'), game.text('text_given'), progress() - before]).toEqual([false, 'Given today: 300', 15]);
  // The check-in is done, but the chests are still waiting, so the point stays until the last of
  // the four is taken.
  expect(game.sees('check_in/redPoint')).toBe(true);
  for (const box of [1, 2, 3, 4]) {
    game.tap(`btn_box${box}`);
    closeTip(game);
  }
  expect(game.sees('check_in/redPoint')).toBe(false);
  expect(countOf(game.role, 43553)).toBe(1400 + 300 + 500);
});

test('a raid is fought, skipped without a rain of chests, and swept for the same pay; a refused sweep gives the buttons back', async () => {
  const [game] = await players('ann');
  game.open('GUILD_COPY');
  game.tap('btn_apply');
  game.tap('raid');
  game.tap('btn_sweep');
  expect(lastSaid(game)).toBe('Challenge this boss once, then sweep');
  game.tap('btn_challenge');
  game.see('btn_skip');
  game.lookAt('btn_skip');
  // Counts the chests lying on the screen now, unlike the number in the tip, which is what the
  // fight pays.
  const fallen = () => game.client.hands.count('node_fallen/chest');
  const before = fallen();
  game.client.hands.press('btn_skip');
  game.see('guildcopywintip');
  // Skipping must not drop the rest of the chests at once: as many lie there as before the press.
  // They are paid all the same, hence the higher number in the tip.
  expect(fallen()).toBe(before);
  const chests = Number(game.text('guildcopywintip/text_count').slice(1));
  expect(chests).toBeGreaterThan(before);
  expect(game.text('guildbossbar/text_hurt')).toBe(game.text('guildcopywintip/text_hurt'));
  closeTip(game, 'guildcopywintip');
  expect(game.text('text_fights')).toBe('Attempts: 2/3');

  // Refuses one sweep, and the next goes to the real handler. The restore is registered at once,
  // so that it also happens when a check fails on the way.
  const spy = vi.spyOn(modules.get('GuildFight')!.requests!, 'sweep').mockImplementationOnce(() => refuse('common_func_disable'));
  onTestFinished(() => spy.mockRestore());
  game.tap('btn_sweep');
  game.seconds(2);
  // Counted between the refused sweep and the real one, so the difference is the pay of one sweep.
  const stones = countOf(game.role, 40571);
  game.tap('btn_sweep');
  closeTip(game, 'guildcopywintip');
  // Ten stones a chest: 7 chests would bring 70. The attempts fall from 2 to 1 over two taps, so
  // the refused sweep took none.
  expect([countOf(game.role, 40571) - stones, game.text('text_fights')]).toEqual([10 * chests, 'Attempts: 1/3']);
  game.tap('guildcopyview/btn_left');
  game.tap('btn_challenge');
  expect(lastSaid(game)).toBe('You have outgrown this boss. Try the next.');
});

test.each([1, 0])('a sweep shows the chests that it pays, also when only %i of the team is left', async left => {
  const game = await play('mid', 'en');
  game.open('GUILD_COPY');
  // The number of chests before the team shrinks. It is kept to show at the end that the tip does
  // not simply repeat it.
  const record = game.text('guildcopyview/text_count');
  game.change(({ my }) => {
    const team = Object.values(my.Pet.heroes).filter(({ formation }) => formation);
    // The slice skips the first heroes, as many as are to be left: with 1 the first one stays,
    // with 0 the whole team is taken out.
    for (const hero of team.slice(left)) hero.formation = 0;
  });
  const stones = countOf(game.role, 40571);
  game.tap('btn_sweep');
  game.see('guildcopywintip');
  const shown = game.text('guildcopywintip/text_count');
  // The number in the tip is checked against the stones that arrived, at ten a chest: 30 stones
  // must read x3.
  expect(shown).toBe(`x${(countOf(game.role, 40571) - stones) / 10}`);
  expect(shown).not.toBe(record);
});

test('the raid shows a record that comes while it is open', async () => {
  const game = await play('mid', 'en');
  game.open('GUILD_COPY');
  // Changed while the raid is open, and not opened again afterwards: both texts have to follow by
  // themselves.
  game.change(({ my: { GuildFight } }) => {
    for (const boss in GuildFight.best) GuildFight.best[boss] = 123;
  });
  expect([game.text('text_best').replace(/\D/g, ''), game.text('guildcopyview/text_hurt').split('/')[0]]).toEqual(['123', '123']);
});

test('a Patron gets one more raid, and the guild shop takes Contribution and leads back', async () => {
  const game = await play('full', 'en');
  game.open('GUILD');
  game.tap('raid');
  game.tap('btn_ad');
  // The count may exceed its maximum: the extra raid is added to what is left, and the 8 stays.
  expect(game.text('text_fights')).toBe('Attempts: 9/8');
  game.tap('btn_return');
  game.tap('shop');
  game.tap('btn_buy');
  game.tap('buyshoptip3/btn_buy');
  closeTip(game);
  game.tap('btn_return');
  game.see('guildmainview');
  // Looks for a whole line among those on the screen. Contribution spent in the shop has to show
  // in the guild after coming back, without opening it anew.
  expect(game.client.hands.read()).toContain('9,649');
});

test('a neighbour who agrees at once is a friend, and is called one', async () => {
  const [ann] = await players('ann');
  ann.open('FRIEND');
  tapAll(ann, 'btn_recommend', 'friendcell2/btn_add');
  // The neighbour's consent comes with the answer, so the row has to skip the state of being asked
  // and show the friend at once.
  expect([lastSaid(ann), ann.sees('img_friend'), ann.sees('img_asked')]).toEqual([expect.stringContaining('is your friend now'), true, false]);
});

test('a pop-up ends below the last row of its page, and a touch there closes it', async () => {
  const ann = await play('full', 'en');
  const visits: [name: string, short: string, open: () => void][] = [
    ['friendview', 'tab_1', () => ann.open('FRIEND')],
    ['guildinfotip', 'tab_2', () => ann.open('prefab/guild/guildinfotip')],
    ['sevendayview', 'tab_3', () => ann.client.hands.openEvent(EVENT_ID.FIRST_WEEK)],
  ];
  for (const [name, short, open] of visits) {
    open();
    ann.seconds(1);
    // Touches the same point on whichever page is chosen. It lies inside the long page, where a
    // touch does nothing, and below the short one, where it closes the pop-up.
    const isOpenAfterTouch = (tab: string) => {
      ann.tap(tab);
      ann.touch(0, -400);
      ann.seconds(1);
      return ann.sees(name);
    };
    // Starting from the short page makes the first check harder: the pop-up has to grow again for
    // tab_0. The short page is checked last, since that touch closes the pop-up and leaves nothing
    // to tap.
    ann.tap(short);
    expect([name, isOpenAfterTouch('tab_0'), isOpenAfterTouch(short)]).toEqual([name, true, false]);
  }
});

test('two become friends, give and spar; who is blocked is no longer heard', async () => {
  const [ann, bob, cat] = await players('ann', 'bob', 'cat');
  for (const game of [ann, bob]) game.open('FRIEND');
  ann.tap('btn_add');
  ann.type('edit_name', 'bob');
  ann.tap('friendadd/btn_add');
  // Bob's screen was open before the request came, and the point lights up without a reload.
  expect(bob.sees('point_requests')).toBe(true);
  bob.tap('tab_1');
  bob.tap('btn_agree');
  ann.tap('btn_send');
  bob.tap('tab_0');
  bob.tap('btn_claim');
  closeTip(bob);
  expect(countOf(bob.role, 45003)).toBe(1);

  ann.tap('friendcell1/head');
  ann.tap('btn_fight');
  ann.see('battleview');
  bob.tap('friendcell1/head');
  bob.tap('btn_lineup');
  bob.tap('opponentinfo/btn_block');
  confirm(bob);
  // Blocking ends the friendship on both sides: ann's list is empty too, though she did nothing.
  expect([lastSaid(bob), bob.sees('opponentinfo/btn_block'), ann.role.my.Friend.friends]).toEqual(['ann is now on your blacklist', false, []]);

  bob.open('MAIN');
  for (const game of [ann, bob, cat]) game.tap('btn_chat');
  say(ann, 'Anybody there?');
  say(cat, 'Me.');
  // Bob misses ann's line but hears cat's, so the block is about one person and not the whole
  // chat. Cat hears both.
  expect([heard(bob), heard(cat)]).toEqual([['Me.'], ['Anybody there?', 'Me.']]);
});

test('a line arrives as it was typed, lights the button, and is told once whatever happens to the connection', async () => {
  const [ann, bob] = await players('ann', 'bob');
  // Each piece could be taken for something else on its way: size markup, a placeholder, an
  // ampersand and brackets. It has to come out as plain text.
  const line = '<size=90>Hello, 你好！</size> {0} & [x]';
  ann.tap('btn_chat');
  say(ann, 'g a m e-master');
  // Spaces and a hyphen do not hide a bad word. The refused line stays in the field, so that it
  // can be reworded.
  expect([lastSaid(ann), ann.text('edit_msg')]).toEqual(["Some words won't do. Please rephrase.", 'g a m e-master']);
  say(ann, line);
  // Once a line is out, the button shows a number instead of its word, the wait until the next
  // one. A word there would give NaN and fail.
  expect([ann.text('edit_msg'), Number(ann.text('btn_send')) > 7]).toEqual(['', true]);
  expect(bob.sees('btn_chat/redPoint')).toBe(true);
  bob.break('closed');
  bob.seconds(10);
  bob.tap('btn_chat');
  // After the lost connection the chat is fetched again, and the line must not appear twice.
  // Opening the chat puts out the point.
  expect([heard(bob), bob.sees('btn_chat/redPoint')]).toEqual([[line], false]);
  ann.tap('tab_1');
  say(ann, 'Next door');
  // A line in the other tab lights that tab's point and does not mix with the lines on show.
  expect([heard(bob), bob.sees('point_local')]).toEqual([[line], true]);

  bob.restart();
  bob.enter();
  bob.tap('btn_chat');
  // Even a new start neither doubles the line nor forgets that the other tab is unread.
  expect([heard(bob), bob.sees('point_local')]).toEqual([[line], true]);
});

test('signs and smileys are no bad words, and full-width letters and accents hide none', async () => {
  const [ann] = await players('ann');
  ann.tap('btn_chat');
  const lines = ['?', '👍', '……'];
  for (const line of lines) {
    say(ann, line);
    // Long enough for the wait after a line to run out; otherwise the next one would be held back
    // and the list would fall short.
    ann.seconds(9);
  }
  // Wide letters, and an accent added as a character of its own. Folded to plain letters they
  // spell the refused word of the test above.
  say(ann, 'ｇａ\u0301ｍｅｍａｓｔｅｒ');
  expect([heard(ann), lastSaid(ann)]).toEqual([lines, "Some words won't do. Please rephrase."]);
});

test('whoever may not talk in public yet reads in the empty chat when he may', async () => {
  const [ann] = await players('ann');
  ann.change(p => Object.assign(p.my.Player, { level: 9, exp: 0 }));
  ann.tap('btn_chat');
  const advice = ann.text('node_none');
  say(ann, 'Hello?');
  expect(advice).toMatch(/^Chat opens at Prestige/);
  // The refusal uses the very words that the empty chat showed beforehand.
  expect(lastSaid(ann)).toBe(advice);
});

test('a line that is typed while the chat is down stays in the field, and goes out when it is back', async () => {
  const game = await server();
  // Bound before the spy takes its place. Calling game.connect inside the spy would call the spy
  // again without end.
  const connect = game.connect.bind(game);
  const down = vi.spyOn(game, 'connect').mockImplementation((url, peer) => {
    // Only the chat is hung up on; other connections go through as usual. The spy has to be in
    // place before ann arrives, or her chat would already be up.
    if (url.includes('/chat')) peer.close();
    return connect(url, peer);
  });
  const [ann] = await players('ann');
  ann.tap('btn_chat');
  say(ann, 'Hello?');
  // The button still reads Send: a line that did not go out costs no wait.
  expect([lastSaid(ann), ann.text('edit_msg'), ann.text('btn_send')]).toEqual(['Not sent: the chat is out of reach for now', 'Hello?', 'Send']);
  down.mockRestore();
  // Time for the client to try again by itself. Ann then sends the line from the field without
  // typing it anew.
  ann.seconds(6);
  ann.tap('btn_send');
  expect(heard(ann)).toEqual(['Hello?']);
});

test('a line that was given back, and arrives after all, is gone from the field: it would be said twice', async () => {
  const [ann] = await players('ann');
  ann.tap('btn_chat');
  ann.tunnel(10);
  say(ann, 'Hello?');
  ann.seconds(7);
  // After 7 seconds of a delay of 10 the client has given up on the line and put it back, although
  // it is still travelling.
  expect([heard(ann), ann.text('edit_msg')]).toEqual([[], 'Hello?']);
  ann.seconds(5);
  // At 12 seconds it has arrived. Left in the field, it would invite a second sending.
  expect([heard(ann), ann.text('edit_msg')]).toEqual([['Hello?'], '']);
});

test('a chat that has fallen silent is noticed, and gives back the line that it has swallowed', async () => {
  const [ann, bob] = await players('ann', 'bob');
  for (const game of [ann, bob]) game.tap('btn_chat');
  // Silent, not closed: the client gets no sign of the end and can tell only by the answer that
  // does not come.
  ann.break('silent');
  say(ann, 'Hello?');
  say(bob, 'Still there?');
  for (const game of [ann, bob]) game.seconds(6);
  // Bob's empty field shows that the chat itself works, and that the trouble is on ann's line
  // alone.
  expect([lastSaid(ann), ann.text('edit_msg'), bob.text('edit_msg')]).toEqual(['Not sent: the chat is out of reach for now', 'Hello?', '']);
  ann.tap('chattip/btn_close');
  ann.seconds(125);
  // Bob's line was said while ann heard nothing. The point shows that her chat has come back and
  // fetched what she missed.
  expect(ann.sees('btn_chat/redPoint')).toBe(true);
});
