// The remote file game.json: where each kind of channel looks for it, and what happens when it doesn't come.
import { expect, test } from 'vitest';
import { SDK_ENUM as ON } from '../../src/foundation/urlconfig';
import { arriveOn, type Player } from '../driver';

const stored = { xyIsGou: 'true' };
const askedFor = (game: Player, part: string) => game.asked.filter(url => url.includes(part));

// The last column tells whether the query must begin with 13 digits, the length of a time in
// milliseconds; here that holds for Ostrel_SQ alone.
test.each([
  ['Vantor', '/wechat/1.0.35/game.json', false],
  ['Ostrel_SQ', '/dravin_qq/1.0.3/game.json', true],
  ['Vantor_IOS', '/ios/release_100/game.json', false],
  ['Sylvek_tap_android_ml', '/sylvek_ml/android/release/game.json', false],
] as const)('%s reads %s, and goes to the login server that it names', async (channel, path, isTimed) => {
  const game = await arriveOn(ON[channel], { stored });
  game.answer(path, () => ({ svrUrl: '/second/' }));
  game.seconds(6);
  // The file has to be the very first request, since everything else depends on the server address
  // in it.
  const { pathname, search } = new URL(game.asked[0]);
  expect([pathname, /^\?\d{13}/.test(search)]).toEqual([path, isTimed]);
  expect(askedFor(game, '/second/world/update')).not.toEqual([]);
});

// The last column is the wait in seconds: silence shows itself only when the client gives up, a
// refusal much sooner.
test.each([
  ['never answers', (game: Player) => (game.unanswered = /game\.json/), 11],
  ["can't be reached", (game: Player) => game.answer('/ios/release_100/game.json', () => null), 2],
])('when its host %s, the player is told and may try again', async (_what, fail, seconds) => {
  const game = await arriveOn(ON.Vantor_IOS, { stored });
  fail(game);
  game.seconds(seconds);
  expect(game.text('loginerrortip/text_msg')).toContain('网络异常');
  expect(game.sees('loginview')).toBe(false);

  // Both kinds of failure are undone here, because one body serves both rows.
  game.unanswered = undefined;
  game.answer('/ios/release_100/game.json', file => file);
  game.tap('loginerrortip/btn_ok');
  game.see('startbtn');
  // One request failed and one came from the button, so the client didn't repeat it on its own.
  expect(askedFor(game, 'game.json')).toHaveLength(2);
});
