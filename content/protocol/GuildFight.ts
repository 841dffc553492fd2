/*
 * Declares the messages for guild bosses, where fighting, sweeping and ranking each name a bossID.
 * Updates of GuildRaid are Partial and have to be merged. onChallenge adds myHurt and hurtLevel to
 * the battle reply, and either may be absent.
 */
import type { BattleReply, ById, CheckList, Done, Dropped, TeamAttributes } from '../records';
import { data, int, json, module } from '../schema';

/** By boss number: the fights that are left today (challengeNum), and the best damage. */
export interface GuildRaid {
  challengeNum: ById<number>;
  damage: ById<number>;
}

const GuildFight = module(
  43,
  {
    query: [],
    challenge: [int('bossID'), int('hurt'), int('checkFP'), json<CheckList>('checkList'), json<TeamAttributes>('checkPetAttr')],
    sweep: [int('bossID')],
    rankList: [int('bossID')],
    buyNumber: [],
  },
  {
    onSetAllianceFightDB: data<GuildRaid>(),
    onUpdateAllianceFightDB: data<Partial<GuildRaid>>(),
    onQuery: data<Done>(),
    onChallenge: data<BattleReply & { myHurt?: number; hurtLevel?: number }>(),
    onSweep: data<Dropped>(),
    onRankList: data<{ list: { name: string; face: number; ID: number; lvl: number; damage: number }[] }>(),
    onBuyNumber: data<Done>(),
  },
);
export default GuildFight;
declare module '../schema' {
  interface Protocol {
    GuildFight: typeof GuildFight;
  }
}
