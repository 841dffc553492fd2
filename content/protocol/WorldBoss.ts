/*
 * Defines the fight against a boss and its damage ranking. query tells the boss's state and the
 * free challenges; challenge sends the attack value with the battle's check data.
 */
import type { CheckList, Dropped, TeamAttributes } from '../records';
import { data, int, json, module, signed } from '../schema';

export interface KunlunState {
  worldBoss?: { bossID: number; attack: number; hp: number; curHp: number };
  /** 0 closed, 1 open, 2 defeated. */
  worldBossStatus?: number;
  worldBossRoleInfo?: { freeChallengeNum: number };
}
export interface KunlunRank {
  roleID?: number;
  name?: string;
  face?: number;
  frame?: number;
  lvl?: number;
  level?: number;
  power?: number;
  /**
   * The one field that is certain in a list entry; in myInfo even this may be absent, but rank is
   * not.
   */
  damage: number;
  symbol?: number;
  allianceName?: string;
}

/**
 * battleResult may be missing from onChallenge, unlike in BattleReply. callRevive is answered
 * through SceneGather.
 */
const WorldBoss = module(
  80,
  {
    query: [],
    challenge: [int('bossLevel', 10), signed('atkValue', 0), int('checkFP', 0), json<CheckList>('checkList'), json<TeamAttributes>('checkPetAttr')],
    getRank: [int('type', 10)],
    callRevive: [],
  },
  {
    onQuery: data<KunlunState>(),
    onChallenge: data<Dropped & { battleResult?: 0 | 1 }>(),
    onGetRank: data<{ list: KunlunRank[]; myInfo: Partial<KunlunRank> & { rank: number } }>(),
  },
);
export default WorldBoss;
declare module '../schema' {
  interface Protocol {
    WorldBoss: typeof WorldBoss;
  }
}
