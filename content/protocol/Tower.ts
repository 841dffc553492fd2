/*
 * Defines the climb of towers: challenges, sweeps, rewards, ranks and the teams used. A challenge
 * sends the client's result along with the battle's check data, and the reply brings battleResult
 * and perhaps rewards. Progress comes apart from that, as TowerRecord rows.
 */
import type { BattleReply, ById, CheckList, Done, Dropped, Hot, LineUp, TeamAttributes } from '../records';
import { data, int, json, module } from '../schema';
import type { RoleDetail } from './Player';

/** challenges: won today. */
export interface TowerRecord {
  floor: number;
  challenges: number;
  sweeps: number;
  buySweeps: number;
  reward: number[];
}

/**
 * challenge lists towerID before type, but reward and sweeps list type first. Both are int, so the
 * types don't reveal a swap.
 */
const Tower = module(
  75,
  {
    challenge: [int('towerID', 0), int('type', 0), int('checkFP', 0), json<CheckList>('checkList'), json<TeamAttributes>('checkPetAttr'), int('result', 0)],
    reward: [int('type', 0), int('towerID', 0)],
    sweeps: [int('type', 0), int('towerID', 0)],
    getRank: [int('type', 0)],
    buySweepsCount: [],
    query: [],
    justFormation: [int('type', 0), json<LineUp>('formation')],
    lastFormationList: [int('type', 0), json<number>('floor')],
  },
  {
    onSetTowerDB: data<ById<TowerRecord>>(),
    onUpdateTowerDB: data<ById<TowerRecord>>(),
    onChallenge: data<BattleReply>(),
    onReward: data<Dropped>(),
    onSweeps: data<Dropped>(),
    onGetRank: data<{ rank: number[]; hots: ById<Hot>; myRank: number }>(),
    onBuySweepsCount: data<Done>(),
    onQuery: data<ById<LineUp>>(),
    onJustFormation: data<ById<LineUp>>(),
    onLastFormationList: data<Pick<RoleDetail, 'baseInfo'>[]>(),
  },
);
export default Tower;
declare module '../schema' {
  interface Protocol {
    Tower: typeof Tower;
  }
}
