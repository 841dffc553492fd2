import type { FriendGifts } from '../../content/protocol/Friend';
import { NEIGHBOUR_NAMES } from '../../content/world/neighbours';
import { constants } from '../../src/rules/constants';
import { FIRST_NEIGHBOUR, isNeighbour, isRobot } from '../../src/rules/neighbours';
import { type Player, refuse, serverModule } from '../frame';
import { hasLevel } from '../shared/allowances';
import { give } from '../shared/holdings';
import { cardOf, near, type Person, people, person, plainName } from '../shared/people';
import { setting } from '../shared/tables';
import { asIds } from '../shared/values';

const RECOMMENDED = 5;
const MOST_BLOCKED = 50;
/** The most friend requests kept; the oldest are dropped. */
const MOST_REQUESTS = 50;

/** Friends, requests, the blacklist and the daily gifts. A neighbour says yes at once and returns every gift. */
serverModule('Friend', {
  order: 20,
  fresh: () => ({ friends: [], blocked: [], requests: [], sent: [], waiting: [], claimed: 0 }),
  login(p) {
    sendFriends(p);
    sendRequests(p);
  },
  changed(p, { requests, ...others }) {
    if (requests) sendRequests(p);
    if (Object.keys(others).length) sendFriends(p);
  },
  midnight(p) {
    Object.assign(p.my.Friend, { sent: [], claimed: 0 });
    if (isOpen(p) && p.my.Friend.friends.length < setting('friend_send_reward_max')) neighbourAsks(p);
  },
  deed(p, kind, _count, level) {
    if (kind === constants.T_OWER_LEVEL && level === setting('open_lv_friend')) neighbourAsks(p);
  },
  shares: {
    redPoint: p => ({ friendIsHasAsk: p.my.Friend.requests.length, friendIsHasAward: Number(claimable(p).length > 0), friendSendCount: sendable(p).length }),
  },
  ready: { mid: p => fill(p, 12), full: p => fill(p, 24) },
  requests: {
    queryFriend: sendFriends,
    queryAskDB: sendRequests,
    recommend(p) {
      const members = strangers(p, RECOMMENDED).map(({ id }) => id);
      p.push.Friend.onRecommend({ members, hots: cards(p, members) });
    },
    askForFriend(p, id) {
      ask(p, other(p, id));
      p.push.Friend.onAskForFriend({});
    },
    askForFriendEx(p, name) {
      ask(p, other(p, named(p, name).id));
      p.push.Friend.onAskForFriendEx({});
    },
    agreeAskFor(p, id) {
      if (!p.my.Friend.requests.includes(id)) refuse('friend_agree_not_found');
      befriend(p, person(p, id));
      p.push.Friend.onAgreeAskFor({ targetID: id });
    },
    refuseAskFor(p, id) {
      if (!p.my.Friend.requests.includes(id)) refuse('friend_agree_not_found');
      p.my.Friend.requests = without(p.my.Friend.requests, id);
      p.push.Friend.onRefuseAskFor(id);
    },
    delFriend(p, id) {
      const who = person(p, id);
      // the other may have ended it while the player was asked whether he is sure
      if (p.my.Friend.friends.includes(id)) part(p, who);
      p.push.Friend.onDelFriend(id);
    },
    addBlacklist(p, id) {
      const who = other(p, id);
      if (hasBlocked(p, id)) refuse('friend_is_in_my_blacklist');
      if (p.my.Friend.blocked.length >= MOST_BLOCKED) refuse('friend_blacklist_max');
      part(p, who);
      p.my.Friend.blocked.push(id);
      p.push.Friend.onAddBlacklist(id);
    },
    delBlacklist(p, id) {
      if (!hasBlocked(p, id)) refuse('friend_add_not_found');
      p.my.Friend.blocked = without(p.my.Friend.blocked, id);
      p.push.Friend.onDelBlacklist(id);
    },
    sendMP(p, id) {
      if (!p.my.Friend.friends.includes(id)) refuse('friend_givemp_friend');
      if (p.my.Friend.sent.includes(id) || stillWaits(p, id)) refuse('friend_givemp_dup');
      if (!sendable(p).length) refuse('friend_cannot_onekeysendrecv');
      sendGift(p, id);
      p.push.Friend.onSendMP({ mpDB: gifts(p) });
    },
    recvMP(p, friendArr) {
      const ids = asIds(friendArr);
      if (!ids.length || ids.some(id => !p.my.Friend.waiting.includes(id))) refuse('friend_cannot_onekeysendrecv');
      if (ids.length > claimable(p).length) refuse('friend_recvmp_full');
      p.push.Friend.onRecvMP({ dropData: giveCards(p, takeGifts(p, ids)), mpDB: gifts(p) });
    },
    oneKeySendRecv(p) {
      // claim the waiting gifts first: only one can wait per friend, and a neighbour returns a gift at once
      const first = takeGifts(p, claimable(p));
      const receivers = sendable(p);
      if (!first && !receivers.length) refuse('friend_cannot_onekeysendrecv');
      for (const id of receivers) sendGift(p, id);
      const count = first + takeGifts(p, claimable(p));
      p.push.Friend.onOneKeySendRecv({ dropData: count ? giveCards(p, count) : undefined, mpDB: gifts(p) });
    },
  },
});

export const hasBlocked = (p: Player, id: number): boolean => p.my.Friend.blocked.includes(id);

const isOpen = (p: Player) => hasLevel(p, 'open_lv_friend');
const without = (ids: readonly number[], id: number) => ids.filter(other => other !== id);

// ---- finding people ----

/** The person of this id, if he can be the player's friend; refuses otherwise. */
function other(p: Player, id: number): Person {
  if (!isOpen(p)) refuse('insufficient_conditions');
  return id === p.id || isRobot(id) ? refuse('friend_ask_not_found') : person(p, id);
}

/** Finds somebody by name. A player of exactly this name comes first; a neighbour matches in either language. */
function named(p: Player, name: string): Person {
  const all = people(p);
  const names = (who: Person) => (who.player ? [who.name] : NEIGHBOUR_NAMES[who.id - FIRST_NEIGHBOUR]);
  const isAlike = (who: Person) => who.id !== p.id && names(who).some(own => plainName(own) === plainName(name));
  return all.find(who => names(who).includes(name)) ?? all.find(isAlike) ?? refuse('friend_ask_not_found');
}

function strangers(p: Player, count: number, isWanted = (_: Person) => true): Person[] {
  const { friends, blocked, requests } = p.my.Friend;
  const known = new Set([...friends, ...blocked, ...requests]);
  const takesRequest = ({ player }: Person) => !player || !(hasBlocked(player, p.id) || player.my.Friend.requests.includes(p.id));
  return near(p, count, setting('open_lv_friend'), who => !known.has(who.id) && takesRequest(who) && isWanted(who));
}
const strangeNeighbours = (p: Player, count: number) => strangers(p, count, ({ player }) => !player);

// ---- adding and removing friends ----

const isFull = (p: Player) => p.my.Friend.friends.length >= setting('friend_list_max');

function ask(p: Player, who: Person): void {
  if (p.my.Friend.friends.includes(who.id)) refuse('friend_ask_already');
  if (hasBlocked(p, who.id)) refuse('friend_is_in_my_blacklist');
  if (who.player && hasBlocked(who.player, p.id)) refuse('friend_is_in_blacklist');
  if (isFull(p)) refuse('friend_ask_friend_max');
  // if the other has asked already, they become friends at once
  if (who.player && !p.my.Friend.requests.includes(who.id)) addRequest(who.player, p.id);
  else befriend(p, who);
}

function addRequest(p: Player, from: number): void {
  p.my.Friend.requests = [...without(p.my.Friend.requests, from), from].slice(-MOST_REQUESTS);
}

function neighbourAsks(p: Player): void {
  for (const { id } of strangeNeighbours(p, 1)) addRequest(p, id);
}

/** The saves to change for a friendship: the player's and, if the other is a real player, his too; each with the other's id. */
const sides = (p: Player, who: Person) => [{ own: p.my.Friend, id: who.id }, ...(who.player ? [{ own: who.player.my.Friend, id: p.id }] : [])];

function befriend(p: Player, who: Person): void {
  if (isFull(p)) refuse('friend_agree_friend_max');
  if (who.player && isFull(who.player)) refuse('friend_agree_target_max');
  for (const { own, id } of sides(p, who)) Object.assign(own, { friends: [...own.friends, id], requests: without(own.requests, id) });
}

/**
 * Ends a friendship. Gifts that wait are handed over, since their row goes. Today's sent gifts stay recorded, or removing and adding a friend would allow a
 * second gift.
 */
function part(p: Player, who: Person): void {
  if (p.my.Friend.waiting.includes(who.id)) giveCards(p, takeGifts(p, [who.id]));
  if (who.player?.my.Friend.waiting.includes(p.id)) giveCards(who.player, takeGifts(who.player, [p.id]));
  for (const { own, id } of sides(p, who)) for (const list of ['friends', 'requests'] as const) own[list] = without(own[list], id);
}

// ---- gifts ----

/** Where a gift to this friend waits, and from whom: a neighbour returns it at once. */
const giftTo = (p: Player, id: number) => (isNeighbour(id) ? { receiver: p, giver: id } : { receiver: p.player(id), giver: p.id });
/** Whether an earlier gift to this friend hasn't been claimed: another one would be lost. */
function stillWaits(p: Player, id: number): boolean {
  const { receiver, giver } = giftTo(p, id);
  return receiver.my.Friend.waiting.includes(giver);
}

/** The friends who can still get a gift today; players before neighbours. */
function sendable(p: Player): number[] {
  const { friends, sent } = p.my.Friend;
  const open = friends.filter(id => !sent.includes(id) && !stillWaits(p, id)).sort((a, b) => a - b);
  return open.slice(0, setting('friend_send_reward_max') - sent.length);
}
/** The gifts that can still be claimed today. More may have been: a friendship that ends hands over its own. */
const claimable = ({ my }: Player) => my.Friend.waiting.slice(0, Math.max(0, setting('friend_receive_reward_max') - my.Friend.claimed));

function sendGift(p: Player, id: number): void {
  p.my.Friend.sent.push(id);
  const { receiver, giver } = giftTo(p, id);
  receiver.my.Friend.waiting.push(giver);
  p.did(constants.T_FRIEND_SEND_CNT);
}

function takeGifts(p: Player, ids: readonly number[]): number {
  const own = p.my.Friend;
  own.waiting = own.waiting.filter(id => !ids.includes(id));
  own.claimed += ids.length;
  return ids.length;
}
const giveCards = (p: Player, count: number) => give(p, { [constants.ITEM_FRIEND_CALL]: count });

// ---- what the client is told ----

function gifts(p: Player): FriendGifts {
  const { friends, sent, waiting, claimed } = p.my.Friend;
  return { mpSend: sent, mpWait: friends.filter(id => stillWaits(p, id)), mpRecv: waiting, mpNum: claimed };
}
const cards = (p: Player, ids: readonly number[]) => Object.fromEntries(ids.map(id => [id, cardOf(p, person(p, id))]));

function sendFriends(p: Player): void {
  const { friends, blocked } = p.my.Friend;
  p.push.Friend.onQueryFriend({ listDB: friends, blacklistDB: blocked, mpDB: gifts(p), hots: cards(p, [...friends, ...blocked]) });
}
function sendRequests(p: Player): void {
  p.push.Friend.onQueryAskDB({ askDB: p.my.Friend.requests, hots: cards(p, p.my.Friend.requests) });
}

/** Fills a ready-made account: so many friends, some with a gift waiting, one request and one blocked neighbour. */
function fill(p: Player, count: number): void {
  const [blocked, asking, ...friends] = strangeNeighbours(p, count + 2).map(({ id }) => id);
  Object.assign(p.my.Friend, { friends, blocked: [blocked], requests: [asking], waiting: friends.filter((_, i) => i % 3 === 0) });
}

declare module '../frame' {
  interface Save {
    /** Ids of people. sent and claimed count today's gifts; waiting: whose gift has not been claimed, from whatever day. */
    Friend: { friends: number[]; blocked: number[]; requests: number[]; sent: number[]; waiting: number[]; claimed: number };
  }
}
