/*
 * Defines a hunt on maps whose points are held by teams and fought over. The player's own maps and
 * his HuntRecord come whole in Set messages and in part later. Points with their holders come as
 * HuntPoint, a list through onLoadCrossMap and single ones through onUpdateCrossMap. A map update
 * is a list of partial rows, each with its mapId, by which it has to be merged.
 */
import type { BattleReply, Done, Drop, Dropped } from '../records';
import { data, int, module } from '../schema';
import type { RoleDetail } from './Player';

/** A place on the player's map, with its clue. status: TANBAO_STATUS. */
export interface HuntMap {
  mapId: number;
  lockDay: number;
  issueId: number;
  status: number;
  endTime: number;
  teamId: number;
  slotId: number;
  /** Seconds that may still be dug for this treasure. */
  time?: number;
}
export interface HuntRecord {
  /** Hunt Tokens. */
  item1: number;
  /** The week's Hunt Points. */
  item2: number;
  recoverTime: number;
  buyTimes: number;
  /**
   * An update that contains dailyTask replaces value and rewardList together, since
   * Partial<HuntRecord> is shallow.
   */
  dailyTask: { value: number; rewardList: number[] };
  weekTask: { value: number; taskId: number };
}
/**
 * pointInfo and the challenge calls give mapId and slotId together to name a point.
 */
export interface HuntPoint {
  slotId: number;
  mapId: number;
  /**
   * Optional because onLoadCrossMap gives one level beside its list; onUpdateCrossMap requires it
   * on the point.
   */
  level?: number;
  /** The holder of the point; absent when it is free. */
  tmpRoleInfo?: { roleId: number; name: string; serverId: number; allianceName: string; allianceId: number; petId: number; teamId: number };
}
/**
 * The other player's id is roleID here, but roleId in HuntPoint.
 */
export interface HuntLog {
  type: number;
  startTime: number;
  endTime: number;
  dropData: Drop[];
  /** Who has driven the team off; left out if nobody has. */
  tmpRoleInfo?: { roleID: number; face: number; frame?: number; name: string; serverId: number; symbol: number; allianceName: string };
}
/**
 * Only serverId, symbol, allianceName and score are certain; the fields about a player or an
 * alliance may be absent.
 */
export interface HuntRankEntry {
  roleID?: number;
  name?: string;
  face?: number;
  frame?: number;
  lvl?: number;
  power?: number;
  serverId: number;
  symbol: number;
  allianceName: string;
  score: number;
  level?: number;
  allianceLeaderName?: string;
  allianceMemberNum?: number;
}
export interface HuntRanks {
  type: number;
  rankList: HuntRankEntry[];
  /**
   * Entries of rankList carry no rank, so the player's own is given outright; his other fields may
   * be missing.
   */
  myRank: Partial<HuntRankEntry> & { rank: number };
}

/**
 * startChallenge is answered with a mere Done; the BattleReply comes with onChallengeInfo.
 */
const TreasureHunt = module(
  78,
  {
    query: [],
    rewardTask: [int('id'), int('kind')],
    buyItem: [],
    refreshMapData: [],
    queryMapData: [int('mapId')],
    rewardMapData: [int('mapId')],
    fallback: [int('mapId')],
    pointInfo: [int('mapId'), int('slotId')],
    startChallenge: [int('mapId'), int('slotId'), int('teamIdx')],
    challengeInfo: [int('constant'), int('mapId'), int('slotId'), int('teamIdx')],
    log: [],
    rankList: [int('type')],
  },
  {
    onSetMapDataDB: data<HuntMap[]>(),
    onSetTreasureHuntDB: data<HuntRecord>(),
    onUpdateMapDataDB: data<(Partial<HuntMap> & { mapId: number })[]>(),
    onUpdateTreasureHuntDB: data<Partial<HuntRecord>>(),
    onQuery: data<Done>(),
    onRewardTask: data<Dropped>(),
    onRefreshMapData: data<Done>(),
    onRewardMapData: data<Dropped>(),
    onRankList: data<HuntRanks>(),
    onLoadCrossMap: data<{ level: number; mapData: HuntPoint[] }>(),
    onUpdateCrossMap: data<HuntPoint & { level: number }>(),
    onQueryMapData: data<{ mapId: number }>(),
    onPointInfo: data<{ battleTeam?: RoleDetail }>(),
    onLog: data<HuntLog[]>(),
    onStartChallenge: data<Done>(),
    onChallengeInfo: data<BattleReply>(),
    onBuyItem: data<Done>(),
    onFallback: data<Dropped>(),
  },
);
export default TreasureHunt;
declare module '../schema' {
  interface Protocol {
    TreasureHunt: typeof TreasureHunt;
  }
}
