/*
 * Declares protocol module 16: founding, finding and running a guild, with its daily check-in. The
 * guild and the player's membership arrive in separate messages and together in onInfo, typed
 * Partial each time, so no field of either may be taken for granted. Applications are handled by
 * their own id, but the answers to join and reject name the applicant's role.
 */
import type { Done, Dropped } from '../records';
import { data, int, module, string } from '../schema';

/** condition: row of guildjoinset; symbol: 1 to 3. */
export interface Guild {
  alliance_id: number;
  alliance_name: string;
  leader_name: string;
  level: number;
  exp: number;
  member_num: number;
  symbol: number;
  condition: number;
}
/** rank: 0 member, 1 Deputy, 2 Leader; honor: Contribution. */
export interface Membership {
  rank: number;
  honor: number;
}
/**
 * A guild as onListing and onSearch show it, with apply_id and without exp. onSearch brings the
 * bare array, while onListing wraps it in an object with optional tips, so the two need different
 * unpacking.
 */
export interface GuildEntry {
  alliance_id: number;
  alliance_name: string;
  level: number;
  symbol: number;
  leader_name: string;
  member_num: number;
  condition: number;
  apply_id: number;
}
export interface GuildMember {
  roleID: number;
  name: string;
  rank: number;
  lvl: number;
  power: number;
  face: number;
  frame: number;
  vip: number;
  charge: number;
  honor: number;
  /**
   * GuildApplication has a field of the same name that holds the time of applying, so the two must
   * not be formatted by the same rule.
   */
  heartbeat: number;
  join_time: number;
}
/** heartbeat: when he applied. */
export interface GuildApplication {
  apply_id: number;
  roleID: number;
  name: string;
  heartbeat: number;
}
/** chargeLvl: 0 not checked in today, else the check-in's row, 1 to 3. */
export interface GuildCharge {
  /**
   * onChargeInfo brings all four fields, but onCharge and onChargeAward may bring just some, which
   * have to be merged over what is already held.
   */
  point: number;
  chargeLvl: number;
  chargeAward: number[];
  chargeList: unknown[];
}

/**
 * onJoin and onReject carry applyRoleID, not the applyID that the call was given, so a page that
 * drops the handled application from its list has to find it by roleID. Rows of onLeaderBoards
 * have no alliance_id and cannot be used as they are to open or join a guild.
 */
const Alliance = module(
  16,
  {
    create: [string('name', 32), int('symbol', 10), int('condition', 10)],
    info: [],
    listing: [],
    search: [string('name', 32)],
    apply: [int('alliance_id', 32)],
    cancel: [int('applyID', 32)],
    applyList: [int('page', 10)],
    join: [int('applyID', 32)],
    reject: [int('applyID', 32)],
    symbol: [int('symbol', 10), int('frame', 10)],
    promote: [int('target_id', 32), int('rank', 10)],
    leave: [],
    kick: [int('kick_id', 32)],
    disband: [],
    notice: [string('external_notice', 50), string('internal_notice'), int('condition', 10)],
    impeachment: [],
    transfer: [int('target_id', 32)],
    recordEvent: [],
    members: [],
    chargeInfo: [],
    charge: [int('level', 10)],
    chargeAward: [int('box', 10)],
    leaderBoards: [int('type', 10)],
  },
  {
    onSetAllianceDB: data<Partial<Guild>>(),
    onUpdateAllianceDB: data<Partial<Guild>>(),
    onSetMemberDB: data<Partial<Membership>>(),
    onUpdateMemberDB: data<Partial<Membership>>(),
    onSetCityDB: data<Done>(),
    onUpdateCityDB: data<Done>(),
    onCreate: data<Done>(),
    onInfo: data<{ allianceDB: Partial<Guild>; memberDB: Partial<Membership> }>(),
    onListing: data<{ list: GuildEntry[]; tips?: number }>(),
    onSearch: data<GuildEntry[]>(),
    onApply: data<{ allianceID: number; apply_id?: number }>(),
    /** isRefused: the guild has ended the application, not the player. */
    onCancel: data<{ allianceID: number; isRefused?: boolean }>(),
    onApplyList: data<GuildApplication[]>(),
    onJoin: data<{ applyRoleID: number }>(),
    onReject: data<{ applyRoleID: number }>(),
    onSymbol: data<Done>(),
    onPromote: data<Done>(),
    onLeave: data<Done>(),
    onKick: data<Done>(),
    onDisband: data<Done>(),
    onNotice: data<Done>(),
    onImpeachment: data<Partial<Membership>>(),
    onTransfer: data<Done>(),
    onRecordEvent: data<Record<string, number>>(),
    onMembers: data<GuildMember[]>(),
    onChargeInfo: data<GuildCharge>(),
    onCharge: data<Partial<GuildCharge>>(),
    onChargeAward: data<Partial<GuildCharge> & Dropped>(),
    onLeaderBoards: data<{ list: { alliance_name: string; level: number; symbol: number; leader_name: string; member_num: number }[]; myrank: number }>(),
  },
);
export default Alliance;
declare module '../schema' {
  interface Protocol {
    Alliance: typeof Alliance;
  }
}
