/*
 * Plays the friend requests of two players, ann and bob, against a real game on a test clock. The
 * shared variables are set anew before each test, so no friendship or gift carries over. Requests
 * go through ask, whose answers give the error codes, while friends, gifts and cards are mostly
 * read straight from the save. Where a test turns on daily limits, it moves the clock with
 * nextDay.
 */
import { beforeEach, expect, test } from 'vitest';
import type { FriendData } from '../../content/protocol/Friend';
import type { RedPoints } from '../../content/protocol/Player';
import activitymission from '../../content/tables/activitymission';
import { range } from '../../content/world/words';
import { constants } from '../../src/rules/constants';
import { FIRST_NEIGHBOUR } from '../../src/rules/neighbours';
import { ordinary } from '../../tests/support/ordinary';
import { errorOf, reply, testClock, testGame, type Visitor, visit } from '../../tests/support/testclient';
import type { Game } from '../core/game';
import { allGuilds } from '../shared/guilds/guilds';
import { countOf } from '../shared/holdings';
import { rowsOf, setting } from '../shared/tables';
import { READY } from '../shared/tasks';

/**
 * The item that claimed gifts are paid in, one for each gift, so its count shows how many were
 * really handed over.
 */
const FRIEND_CARD = 45003;

let clock: ReturnType<typeof testClock>;
let game: Game;
let ann: Visitor;
let bob: Visitor;

/**
 * The clock moves by 24 hours before the tick, so that the tick finds a new day. The tests rely on
 * this emptying sent and claimed, while gifts that wait stay.
 */
function nextDay() {
  clock.time += 86_400_000;
  game.tick();
}
/**
 * The order matters: agreeAskFor refuses unless ann's request is already in bob's list. It also
 * works after a friendship has ended, but not after blocking.
 */
function befriend() {
  ann.ask('Friend', 'askForFriend', bob.p.id);
  bob.ask('Friend', 'agreeAskFor', ann.p.id);
}

beforeEach(async () => {
  clock = testClock();
  game = await testGame(clock);
  for (const name of ['ann', 'bob']) await ordinary(game, name);
  [ann, bob] = [await visit('ann', game), await visit('bob', game)];
});

test('friendship takes two, and blocking ends it for both', () => {
  expect(errorOf(ann.ask('Friend', 'agreeAskFor', bob.p.id))).toBe('friend_agree_not_found');
  befriend();
  expect([ann, bob].map(({ p }) => p.my.Friend.friends)).toEqual([[bob.p.id], [ann.p.id]]);
  bob.ask('Friend', 'addBlacklist', ann.p.id);
  // The calls run in this order after bob has blocked ann. The friendship is gone, so her gift
  // fails first; then each side gets its own code for the same block. The last two have one
  // answer, for her own id and for an id that nobody can befriend.
  expect(
    [
      ann.ask('Friend', 'sendMP', bob.p.id),
      ann.ask('Friend', 'askForFriendEx', 'bob'),
      bob.ask('Friend', 'askForFriend', ann.p.id),
      ann.ask('Friend', 'askForFriend', ann.p.id),
      ann.ask('Friend', 'askForFriend', 1),
    ].map(errorOf),
  ).toEqual(['friend_givemp_friend', 'friend_is_in_blacklist', 'friend_is_in_my_blacklist', 'friend_ask_not_found', 'friend_ask_not_found']);
});

test('whoever ends a friendship that the other has just ended has his way', () => {
  befriend();
  // In the second round bob no longer has ann as a friend. He must still get the usual
  // confirmation instead of an error.
  for (const [one, other] of [
    [ann, bob],
    [bob, ann],
  ])
    expect(one.ask('Friend', 'delFriend', other.p.id).at(-1)).toEqual(['Friend.onDelFriend', other.p.id]);
});

test('who has given no name gets into no list of others, whatever his level', async () => {
  const { p, ask } = await visit('nameless', game);
  // With the level raised, only the missing name can cause the two refusals, although their codes
  // speak of conditions and level.
  game.step(() => Object.assign(p.my.Player, { level: 60 }));
  const guild = allGuilds(p).find(({ condition }) => condition === 1)!;
  bob.leave();
  const errors = [ask('Friend', 'askForFriend', bob.p.id), ask('Alliance', 'apply', guild.id)].map(errorOf);
  expect(errors).toEqual(['insufficient_conditions', 'alliacne_level_not_enough']);
  bob = await visit('bob', game);
  const lists = [bob.ask('Friend', 'queryAskDB'), bob.ask('Alliance', 'apply', guild.id), bob.ask('Alliance', 'members')];
  expect(lists.map(errorOf)).toEqual([undefined, undefined, undefined]);
});

// A name matches exactly or after plainName, in either language. Since a neighbour has no save to
// hold a request, asking leads straight to the friendship.
test.each(['~Tofu Wang', 'tofuwang', '豆腐王'])('a neighbour is found as %s and says yes at once', name => {
  ann.ask('Friend', 'askForFriendEx', name);
  expect(ann.p.my.Friend.friends).toEqual([FIRST_NEIGHBOUR]);
});

test('a gift waits for who is away; parting and meeting again allows no second one', async () => {
  befriend();
  ann.ask('Friend', 'sendMP', bob.p.id);
  bob.leave();
  nextDay();
  bob = await visit('bob', game);
  // The second claim fails because the first took the gift off the waiting list.
  expect([1, 2].map(() => errorOf(bob.ask('Friend', 'recvMP', [ann.p.id])))).toEqual([undefined, 'friend_cannot_onekeysendrecv']);
  expect(countOf(bob.p, FRIEND_CARD)).toBe(1);
  ann.ask('Friend', 'sendMP', bob.p.id);
  // Ending the friendship hands over the gift that still waits, which makes bob's second card. The
  // record in ann's sent list stays, so the new friendship below can't bring another gift today.
  ann.ask('Friend', 'delFriend', bob.p.id);
  expect([countOf(bob.p, FRIEND_CARD), bob.p.my.Friend.waiting]).toEqual([2, []]);
  befriend();
  expect(errorOf(ann.ask('Friend', 'sendMP', bob.p.id))).toBe('friend_givemp_dup');
});

test('a friendship that ends after the last gift of the day brings no further ones', () => {
  const most = setting('friend_receive_reward_max');
  const friends = range(most + 2, FIRST_NEIGHBOUR);
  // All of the day's claims are used up, yet parting hands over one more gift, so claimed ends one
  // above the limit. The remainder is then -1 and must count as 0: a slice up to -1 would offer
  // nearly all the other gifts.
  game.step(() => void Object.assign(ann.p.my.Friend, { friends, waiting: friends, claimed: most }));
  ann.ask('Friend', 'delFriend', FIRST_NEIGHBOUR);
  expect(errorOf(ann.ask('Friend', 'recvMP', [FIRST_NEIGHBOUR + 1]))).toBe('friend_recvmp_full');
});

test('while a gift waits, no other can be sent: not alone, not with all, and nothing asks for it', () => {
  befriend();
  ann.ask('Friend', 'askForFriend', FIRST_NEIGHBOUR);
  const gifts = () => reply<FriendData>(ann.ask('Friend', 'queryFriend'), 'onQueryFriend').mpDB;
  const red = () => reply<RedPoints>(ann.ask('Player', 'queryRedPoint'), 'onRedPoint').friendSendCount;
  ann.ask('Friend', 'sendMP', bob.p.id);
  ann.ask('Friend', 'sendMP', FIRST_NEIGHBOUR);
  nextDay();
  expect([gifts(), red()]).toMatchObject([{ mpSend: [], mpWait: [bob.p.id, FIRST_NEIGHBOUR] }, 0]);
  expect([bob.p.id, FIRST_NEIGHBOUR].map(id => errorOf(ann.ask('Friend', 'sendMP', id)))).toEqual(['friend_givemp_dup', 'friend_givemp_dup']);
  // the neighbour's is claimed, then he gets one and returns it
  ann.ask('Friend', 'oneKeySendRecv');
  // The two cards are the neighbour's return from yesterday and the one from today. Bob isn't in
  // sent, since his gift from yesterday still waits.
  expect([ann.p.my.Friend.sent, countOf(ann.p, FRIEND_CARD)]).toEqual([[FIRST_NEIGHBOUR], 2]);
  bob.ask('Friend', 'recvMP', [ann.p.id]);
  // The entries are evaluated from left to right, so the red point still counts bob as 1 before
  // the gift to him is sent.
  expect([gifts().mpWait, red(), errorOf(ann.ask('Friend', 'sendMP', bob.p.id))]).toEqual([[], 1, undefined]);
});

test('fifty friends at most, and twenty gifts a day each way', () => {
  const answers = Array.from({ length: 51 }, (_, n) => errorOf(ann.ask('Friend', 'askForFriend', FIRST_NEIGHBOUR + n)));
  expect(answers.slice(49)).toEqual([undefined, 'friend_ask_friend_max']);
  ann.ask('Friend', 'oneKeySendRecv');
  expect(countOf(ann.p, FRIEND_CARD)).toBe(20);
  // The 20 gifts went to the lowest ids, so this friend has had none and nothing of his waits.
  // What stops the gift is the daily limit: 20 - 20 leaves no receivers.
  expect(errorOf(ann.ask('Friend', 'sendMP', FIRST_NEIGHBOUR + 40))).toBe('friend_cannot_onekeysendrecv');
  nextDay();
  ann.ask('Friend', 'oneKeySendRecv');
  expect(countOf(ann.p, FRIEND_CARD)).toBe(40);
  const { data } = ann.p.my.ActivityMission;
  // Looks only among the tasks that ann's save holds, as the table may list others of this kind.
  const task = rowsOf(activitymission).find(({ ID, condType }) => data[ID] && condType === constants.T_FRIEND_SEND_CNT)!;
  expect(data[task.ID].s).toBe(READY);
  // only who has few friends is asked by a neighbour each day
  expect([ann, bob].map(({ p }) => p.my.Friend.requests.length)).toEqual([0, 1]);
});
