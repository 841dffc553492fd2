import type { FriendData } from '../../../content/protocol/Friend';
import type { ById, Hot } from '../../../content/records';
import { basemanager, single } from '../../foundation/basemanager';
import { setting } from '../../foundation/clientdb';
import { server } from '../../foundation/ports';

/** Somebody as the lists show him. interval: seconds since he was last online. */
export interface ListedPerson extends Hot {
  ID: number;
  interval: number;
}
export interface PeopleRecord {
  members: number[];
  hots: ById<Hot>;
}

/** A list's people, the most recently online first. The time away is fixed when the list arrives: later, those who are online would seem to have left. */
function peopleOf({ members, hots }: PeopleRecord): ListedPerson[] {
  const now = server.getNowServerTime();
  const all = members.flatMap(ID => (hots[ID] ? [{ ...hots[ID], ID, interval: now - (hots[ID].heartbeat ?? 0) }] : []));
  return all.sort((a, b) => a.interval - b.interval);
}

/** The player's friends, those who ask to be, those whom he has blocked, and today's gifts. */
export class friendmanager extends basemanager {
  static get instance(): friendmanager {
    return single(friendmanager);
  }

  /** The ids as the server lists them; friends and blocked: what is known of these people. */
  private ids = { friends: [] as readonly number[], blocked: [] as readonly number[] };
  private friends: ListedPerson[] = [];
  private blocked: ListedPerson[] = [];
  private asking: ListedPerson[] = [];
  private recommended?: ListedPerson[];
  private gifts: FriendData['mpDB'] = { mpSend: [], mpRecv: [], mpNum: 0 };
  private recommendTime = 0;

  // ---- people; the server sends a list anew whenever it changes ----

  setFriendDBdata({ listDB, blacklistDB, mpDB, hots }: FriendData): void {
    this.ids = { friends: listDB, blocked: blacklistDB };
    this.friends = peopleOf({ members: listDB, hots });
    this.blocked = peopleOf({ members: blacklistDB, hots });
    this.gifts = mpDB;
  }
  setAskDBdata(record: PeopleRecord): void {
    this.asking = peopleOf(record);
  }
  setRecommendDBdata(record: PeopleRecord): void {
    this.recommended = peopleOf(record);
  }

  /** The friends; those who have had today's gift come first. */
  getFriendList(): ListedPerson[] {
    const hasHad = ({ ID }: ListedPerson) => Number(this.isAlreadySendMpToFriend(ID));
    return [...this.friends].sort((a, b) => hasHad(b) - hasHad(a));
  }
  getBlackList = (): readonly ListedPerson[] => this.blocked;
  getAskList = (): readonly ListedPerson[] => this.asking;
  /** Nothing until the server has recommended somebody. */
  getRecommendList = (): readonly ListedPerson[] | undefined => this.recommended;

  getFriendNum = (): number => this.ids.friends.length;
  getMaxFriendNum = (): number => setting('friend_list_max');
  isFriend = (roleID: number): boolean => this.ids.friends.includes(roleID);
  isFriendByName = (name: string): boolean => this.friends.some(friend => friend.name === name);
  isPlayerInBlacklist = (roleID: number): boolean => this.ids.blocked.includes(roleID);
  isPlayerInBlacklistByName(name: string): { isinBlack: boolean; playerID: number } {
    const playerID = this.blocked.find(blocked => blocked.name === name)?.ID ?? 0;
    return { isinBlack: playerID > 0, playerID };
  }
  getAskPlayerInfo = (roleID: number): ListedPerson | null => this.asking.find(({ ID }) => ID === roleID) ?? null;
  getRecommendPlayerInfo = (roleID: number): ListedPerson | null => this.recommended?.find(({ ID }) => ID === roleID) ?? null;

  /** Seconds since others were last recommended. */
  getTimeCD = (): number => Math.abs(server.getNowServerTime() - this.recommendTime);
  setRecommendTime(): void {
    this.recommendTime = server.getNowServerTime();
  }

  // ---- gifts ----

  isAlreadySendMpToFriend = (roleID: number): boolean => this.gifts.mpSend.includes(roleID);
  /** Whether a friend can be sent a gift: not two a day, and none while an earlier one waits. */
  mayHaveGift = (roleID: number): boolean => !this.isAlreadySendMpToFriend(roleID) && !this.gifts.mpWait?.includes(roleID);
  /** The friends whose gift waits. */
  getRecvMpList = (): ListedPerson[] => this.friends.filter(({ ID }) => this.gifts.mpRecv.includes(ID));
  getMaxSendMpNum = (): number => setting('friend_send_reward_max');
  getMaxDrawMpNum = (): number => setting('friend_receive_reward_max');
  maySend = (): boolean => this.gifts.mpSend.length < this.getMaxSendMpNum();
  mayClaim = (): boolean => this.gifts.mpNum < this.getMaxDrawMpNum();

  // ---- red points ----

  getFriendIsHasAsk = (): boolean => this.asking.length > 0;
  getFriendIsHasAward = (): boolean => this.mayClaim() && this.gifts.mpRecv.length > 0;
  /** How many friends can still have a gift today. */
  getFriendSendCount(): number {
    const left = this.getMaxSendMpNum() - this.gifts.mpSend.length;
    return Math.max(0, Math.min(left, this.ids.friends.filter(this.mayHaveGift).length));
  }
  /** Whether a gift can be claimed or sent. */
  hasGiftsToHandle = (): boolean => this.getFriendIsHasAward() || this.getFriendSendCount() > 0;
  isRedPoint = (): boolean => this.getFriendIsHasAsk() || this.hasGiftsToHandle();
}
