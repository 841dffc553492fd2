/*
 * Defines how a player enters the game, creates and changes his role, and looks at others. Role
 * and Vip each come whole in a Set message and later as a Partial in an Update, so the fields
 * present have to be merged into the record held. RoleDetail is built from the records of other
 * modules, so a change to Hero or EquipRecord also changes what is known of another player. The
 * imports from those modules are types only and load nothing at run time.
 */
import type { ById, Done, LineUp } from '../records';
import { data, int, module, string } from '../schema';
import type { ArtifactRecord } from './Artifact';
import type { CoreSlot } from './DanTian';
import type { EquipRecord } from './Equip';
import type { holyrecord } from './Holy';
import type { Hero } from './Pet';
import type { KeepsakeState } from './SpecialEquip';
import type { ArrayState } from './ZhenFa';

/**
 * The player's own record. All fields are required here, but onUpdateRoleDB may send just some of
 * them.
 */
export interface Role {
  roleID: number;
  roleName: string;
  level: number;
  exp: number;
  diamond: number;
  gold: number;
  battlepet_coin: number;
  face: number;
  frame: number;
  /**
   * Type arguments are erased, so data<Role>() knows no field names at run time. A key renamed
   * here would simply cease to match the message.
   */
  faceFramDB: number[];
  spirit: number;
  honor: number;
  petExp: number;
  isModifiedName: boolean;
  isNewPlayer: number;
  registerTime: number;
  createTime: number;
  cp: number;
  cpTime: number;
  mp: number;
  hp: number;
  wp: number;
  titan: number;
  starCoin: number;
  prestige: number;
  medal: number;
  daily_level: number;
  newbieCamp: number;
}
export interface Vip {
  vipExp: number;
  /** The rows of topup that have had their first purchase. */
  first?: number[];
  package: number[];
  /**
   * Entries are unknown, so a reader has to narrow them before use; the same goes for accelerate.
   */
  mcard: ById<unknown>;
  accelerate?: unknown;
}
/** What the red points of several features need to know. */
export interface RedPoints {
  /**
   * Each field may be absent, so a reader has to allow for undefined as well as 0.
   */
  bountyStatus?: number;
  worldBossStatus?: number;
  worldBossTimes?: number;
  praiseCnt?: number;
  allianceApplyNum?: number;
  challengeNum?: ById<number>;
  chargeAward?: number[];
  chargeLvl?: number;
  point?: number;
  limitBattleStage?: number;
  arenaFreeTimes?: number;
  territorySpeedFreeTimes?: number;
  territoryIsCanGet?: number;
  territoryIsCanUp?: number;
  friendIsHasAsk?: number;
  friendIsHasAward?: number;
  friendSendCount?: number;
}
/** Another player with all that his battles need. */
export interface RoleDetail {
  /**
   * Tower's onLastFormationList sends this part alone, so a change here reaches that list too. The
   * level is called lvl here, but level in Role.
   */
  baseInfo: {
    roleID: number;
    name: string;
    face: number;
    frame: number;
    lvl: number;
    power: number;
    fight?: number;
    alliance_id?: number;
    alliance_name?: string;
    title?: number;
    vip?: number;
    heartbeat?: number;
  };
  pet: ById<Hero>;
  /**
   * Only id, enhance and owner are certain; code written for a full EquipRecord has to guard the
   * other fields.
   */
  equip?: ById<Pick<EquipRecord, 'id' | 'enhance' | 'owner'> & Partial<EquipRecord>>;
  holy?: ById<Pick<holyrecord, 'id' | 'enhance' | 'owner'>>;
  /** The kind of Chi at each place of his team. */
  holyFormation?: ById<number>;
  artifact?: ById<ArtifactRecord>;
  /** His weapons, by hero. */
  shenbingDB?: ById<{ baseID: number; starLevel?: number }>;
  /**
   * A list whose entries name their hero in owner, where shenbingDB has the hero as its key.
   */
  heartLawArr?: { owner: number; protoID: number }[];
  dantian?: { slots: CoreSlot[] };
  specialEquipDB?: ById<KeepsakeState>;
  /** The formations that his teams carry, by slot. */
  zhenfaDB?: ById<ArrayState>;
  onlineBattleFormationDB?: LineUp;
}
/** A player's ranks in the three contests, 0 for none, and when their seasons run. */
export interface ArenaInfo {
  arenaRank: number;
  /**
   * myRank may be left out, as may onlineRank below, so absence has to be handled beside 0.
   * arenaRank is required.
   */
  breakData: { myRank?: number; startTime?: number; endTime?: number };
  onlineData: { onlineRank?: number; onlineStartTime?: number; onlineEndTime?: number };
}

/**
 * The answer to queryRedPoint is named onRedPoint, without the Query that onQueryRoleDetailInfo
 * keeps.
 */
const Player = module(
  61,
  {
    enterGame: [string('aUUID'), int('serverID')],
    roleCreate: [string('name'), int('camp'), string('deviceID')],
    queryRedPoint: [],
    queryRoleDetailInfo: [int('roleID')],
    modifyRoleFace: [int('faceID')],
    modifyRoleFrame: [int('frameID')],
    modifyRoleName: [string('name')],
    getArenaInfo: [],
  },
  {
    onRoleCreate: data<Done>(),
    onSetRoleDB: data<Role>(),
    onUpdateRoleDB: data<Partial<Role>>(),
    onRedPoint: data<RedPoints>(),
    onSetVipDB: data<Vip>(),
    onUpdateVipDB: data<Partial<Vip>>(),
    onQueryRoleDetailInfo: data<RoleDetail>(),
    onModifyRoleFace: data<Done>(),
    onSetFrameDB: data<number[]>(),
    onUpdateFrameDB: data<number[]>(),
    onModifyRoleFrame: data<Done>(),
    onModifyRoleName: data<Done>(),
    onGetArenaInfo: data<ArenaInfo>(),
  },
);
export default Player;
declare module '../schema' {
  interface Protocol {
    Player: typeof Player;
  }
}
