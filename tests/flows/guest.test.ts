// A guest's name is the only key to his game.
import { expect, test } from 'vitest';
import { arrive, type Player, play } from '../driver';
import { logInAs, reads } from '../support/gestures';

/**
 * Works from the start screen, the login screen or the open list, and again right after itself,
 * because each tap is made only when what it leads to is not in sight yet. It leaves the start
 * screen, so whatever a caller wants to see there has to be looked at first.
 */
function accounts(game: Player): string[] {
  game.seconds(1);
  if (!game.sees('btn_account')) game.tap('returnbtn');
  if (!game.sees('entry')) game.tap('btn_account');
  return game.texts('entry/name');
}

test('a guest is forgotten only after a question', async () => {
  const game = await arrive();
  game.see('startbtn');
  const [guest] = accounts(game);
  game.tap('entry/delete');
  // Button 1 keeps the account and button 2 deletes it, so the stored data are read after each
  // answer.
  game.tap('confirmtip/btn_1');
  expect(game.stored()).toContain(`id ${guest}`);
  game.tap('entry/delete');
  game.tap('confirmtip/btn_2');
  expect(game.stored()).not.toContain(`id ${guest}`);
  // and whoever has no account left begins anew
  game.tap('btn_login');
  game.see('startbtn');
  expect(accounts(game)).toEqual([expect.stringMatching(/^guest-/)]);
  // The pattern above would match the old guest as well, so the new name is also compared with
  // his.
  expect(accounts(game)).not.toEqual([guest]);
});

test('a guest whose game the server no longer has begins anew; whoever has a password is told to register', async () => {
  const game = await arrive('en');
  game.see('startbtn');
  const [guest] = accounts(game);
  // as the server answers an earlier login after a new save
  game.answer('/Account/Login', reply => (game.asked.at(-1)!.includes('session') ? { code: 'common_account_not_found' } : reply));
  game.restart();
  game.see('startbtn');
  // Only a login that sends a session is refused, so the guest gets in by another login and keeps
  // the name the device already had.
  expect(accounts(game)).toEqual([guest]);
  game.tap('btn_other');
  logInAs(game, 'ann', 'lantern');
  game.see('startbtn');
  game.restart();
  game.see('btn_account');
  game.seconds(1);
  expect(reads(game, 'No such account')).toBe(true);
  expect(game.sees('startbtn')).toBe(false);
});

test('a guest never sees the accounts on his way in, unless nobody lets him in', async () => {
  const game = await arrive();
  let isOpen = false;
  game.answer('/Account/Login', reply => (isOpen ? reply : { code: 'common_error' }));
  game.see('btn_account');
  isOpen = true;
  game.restart();
  // Steps of a tenth of a second catch even a button that flashes up briefly. The start button is
  // what ends this loop; there is no other limit.
  while (!game.sees('startbtn')) {
    game.seconds(0.1);
    expect(game.sees('btn_account')).toBe(false);
  }
});

test('where no password is taken, a guest comes back by his name, and a slip of the finger makes no new game', async () => {
  const game = await arrive('en');
  game.see('startbtn');
  const [guest] = accounts(game);
  const phone = await arrive('en');
  phone.address = 'http://192.168.0.5:8080/';
  phone.restart();
  phone.see('startbtn');
  phone.tap('returnbtn');
  phone.tap('btn_register');
  const tryName = (name: string) => {
    phone.type('edit_name', name);
    phone.tap('btn_login');
    phone.seconds(1);
  };
  tryName(`${guest}x`);
  expect([reads(phone, 'No such account'), phone.sees('startbtn')]).toEqual([true, false]);
  tryName(guest);
  // Array items are evaluated from left to right: the start button has to be looked for first,
  // since accounts() leaves that screen. Other guests of this phone may be in the list too, hence
  // arrayContaining.
  expect([phone.sees('startbtn'), accounts(phone)]).toEqual([true, expect.arrayContaining([guest])]);
});

test('a guest who logs in with his own name and a new password has his game on any device, and nobody else has', async () => {
  const game = await play('guest-abcdefghjk', 'en');
  game.type('edit_input', 'Ann');
  game.tap('btn_confirm');
  game.seconds(2);
  game.restart();
  game.see('startbtn');
  const other = await arrive('en');
  other.see('startbtn');
  // his name stands there already, and not on a device without a game
  const offered = [game, other].map(device => {
    device.tap('returnbtn');
    device.tap('btn_register');
    return device.text('edit_name');
  });
  expect(offered).toEqual(['guest-abcdefghjk', '']);
  // The order of these logins matters. While the name has no password, the other device gets in
  // but its password is not kept. The device with the game then sets 'lantern', and from there on
  // 'other' is refused.
  logInAs(other, 'guest-abcdefghjk', 'other');
  other.see('startbtn');
  expect(reads(other, 'Password not kept')).toBe(true);
  logInAs(game, 'guest-abcdefghjk', 'lantern');
  game.see('startbtn');
  expect(reads(game, 'Password not kept')).toBe(false);
  logInAs(other, 'guest-abcdefghjk', 'other');
  expect(reads(other, "doesn't match")).toBe(true);
  logInAs(other, 'guest-abcdefghjk', 'lantern');
  other.see('startbtn');
  other.enter();
  other.see('top/text_name');
  expect(other.text('top/text_name')).toBe('Ann');
});
