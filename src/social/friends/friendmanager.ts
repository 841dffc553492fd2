import type { FriendData } from '../../../content/protocol/Friend';
import type { ById, Hot } from '../../../content/records';
import { basemanager, single } from '../../foundation/basemanager';
import { setting } from '../../foundation/clientdb';
import { server } from '../../foundation/ports';

/** Somebody as the lists show him. interval: seconds since he was last online. */
export interface friend extends Hot {
  ID: number;
  interval: number;
}
export interface peoplerecord {
  members: number[];
  hots: ById<Hot>;
}

/** A list's people, the most recently online first. The time away is fixed when the list arrives: later, those who are online would seem to have left. */
function peopleOf({ members, hots }: peoplerecord): friend[] {
  const now = server.getNowServerTime();
  const all = members.flatMap(ID => (hots[ID] ? [{ ...hots[ID], ID, interval: now - (hots[ID].heartbeat ?? 0) }] : []));
  return all.sort((a, b) => a.interval - b.interval);
}

/** The player's friends, those who ask to be, those whom he has blocked, and today's gifts. */
export class friendmanager extends basemanager {
  static get instance(): friendmanager {
    return single(friendmanager);
  }

  private friends: friend[] = [];
  private blocked: friend[] = [];
  private asking: friend[] = [];
  private recommended: friend[] = [];
  private gifts: FriendData['mpDB'] = { mpSend: [], mpRecv: [], mpNum: 0 };
  private recommendTime = 0;

  // ---- people; the server sends a list anew whenever it changes ----

  setFriendDBdata({ listDB, blacklistDB, mpDB, hots }: FriendData): void {
    this.friends = peopleOf({ members: listDB, hots });
    this.blocked = peopleOf({ members: blacklistDB, hots });
    this.gifts = mpDB;
  }
  setAskDBdata(record: peoplerecord): void {
    this.asking = peopleOf(record);
  }
  setRecommendDBdata(record: peoplerecord): void {
    this.recommended = peopleOf(record);
  }

  /** The friends; those who have had today's gift come first. */
  getFriendList(): friend[] {
    const hasHad = ({ ID }: friend) => Number(this.isAlreadySendMpToFriend(ID));
    return [...this.friends].sort((a, b) => hasHad(b) - hasHad(a));
  }
  getBlackList = (): readonly friend[] => this.blocked;
  getAskList = (): readonly friend[] => this.asking;
  getRecommendList = (): readonly friend[] => this.recommended;

  getFriendNum = (): number => this.friends.length;
  getMaxFriendNum = (): number => setting('friend_list_max');
  isFriend = (roleID: number): boolean => this.friends.some(({ ID }) => ID === roleID);
  isFriendByName = (name: string): boolean => this.friends.some(friend => friend.name === name);
  isPlayerInBlacklist = (roleID: number): boolean => this.blocked.some(({ ID }) => ID === roleID);
  isPlayerInBlacklistByName = (name: string): boolean => this.blocked.some(blocked => blocked.name === name);

  /** Seconds since others were last recommended. */
  getTimeCD = (): number => Math.abs(server.getNowServerTime() - this.recommendTime);
  setRecommendTime(): void {
    this.recommendTime = server.getNowServerTime();
  }

  // ---- gifts ----

  isAlreadySendMpToFriend = (roleID: number): boolean => this.gifts.mpSend.includes(roleID);
  hasGiftFrom = (roleID: number): boolean => this.gifts.mpRecv.includes(roleID);
  maySend = (): boolean => this.gifts.mpSend.length < setting('friend_send_reward_max');
  mayClaim = (): boolean => this.gifts.mpNum < setting('friend_receive_reward_max');

  // ---- red points ----

  getFriendIsHasAsk = (): boolean => this.asking.length > 0;
  /** Whether a gift can be claimed or sent. */
  hasGiftsToHandle = (): boolean =>
    (this.mayClaim() && this.gifts.mpRecv.length > 0) || (this.maySend() && this.friends.some(({ ID }) => !this.isAlreadySendMpToFriend(ID)));
  isRedPoint = (): boolean => this.getFriendIsHasAsk() || this.hasGiftsToHandle();
}
