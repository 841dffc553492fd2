import type { ArenaOpponents } from '../../../../content/protocol/Arena';
import type { MeetRecord, MeetReport } from '../../../../content/protocol/OnlineBattle';
import type { LineUp, Ranked } from '../../../../content/records';
import type { Team } from '../../../battle/core/battleconfig';
import type { soldiercfg } from '../../../battle/core/soldiercfg';
import type { battleenemyinfo } from '../../../battle/rivals';
import { vipmanager } from '../../../commerce/prestige/vipmanager';
import { basemanager, single } from '../../../foundation/basemanager';
import { clientdb } from '../../../foundation/clientdb';
import { clone } from '../../../foundation/formats';
import { formationmanager } from '../../../heroes/formationmanager';
import { SOLDIER_SIDE } from '../../../rules/battle';
import { scoreForSlot } from '../../../rules/contests';
import { arenaplayer } from '../arenaplayer';

/** The player's week in the Grand Meet: his score, his three teams, the ranking, and whom he may fight. */
export class onlinebattlemanager extends basemanager {
  static get instance(): onlinebattlemanager {
    return single(onlinebattlemanager);
  }

  private record: MeetRecord = { score: 0, rank: 0, currency: 0, number: 0, startTime: 0, endTime: 0 };
  /** The line-up of the three teams, which the editors change in place. */
  private readonly formationDB: LineUp = {};
  /** The line-up as the server has it. */
  private savedLineUp: LineUp = {};
  private rankListDB: arenaplayer[] = [];
  private challengeList: arenaplayer[] = [];
  private records: readonly MeetReport[] = [];
  // the fight under way, or the last one
  private challengeInfo: arenaplayer | null = null;
  private _battleEnemyInfo?: battleenemyinfo;
  private readonly scoreList: Record<number, number | undefined> = {};
  private readonly fightList: Record<number, readonly Team[] | undefined> = {};

  setOnlineBattleDB(changes: Partial<MeetRecord>): void {
    this.record = { ...this.record, ...changes };
  }
  getOnlineBattleDB = (field: keyof MeetRecord): number => this.record[field];
  isInSeason = (now: number): boolean => this.record.startTime <= now && now < this.record.endTime;
  getFreeBattle = (): number => vipmanager.instance.getCountByType('serverpvpTimes') - this.record.number;
  isRedPoint = (): boolean => this.getFreeBattle() > 0;

  // ---- the line-up ----

  /** Takes the line-up that the server has. Teams that the player is arranging stay as they are. */
  setFormationDB(lineUp: LineUp): void {
    const isArranging = JSON.stringify(this.formationDB) !== JSON.stringify(this.savedLineUp);
    this.savedLineUp = { ...this.savedLineUp, ...lineUp };
    if (!isArranging) this.revertFormation();
  }
  /** Drops the changes that the server hasn't saved. */
  revertFormation(): void {
    for (const slot of Object.keys(this.formationDB)) delete this.formationDB[slot];
    Object.assign(this.formationDB, clone(this.savedLineUp));
  }
  getFormationDB = (): LineUp => this.formationDB;

  /** The score that unlocks a slot; 0: it is open. */
  getLockScore(slot: number): number {
    const needed = scoreForSlot(slot, name => clientdb.instance.getCtrlCfgBtName(name)?.value);
    return needed > this.record.score ? needed : 0;
  }
  /** Swaps the heroes of two slots, if both are open. */
  changePetTeamDB(lineUp: LineUp | undefined, a: number, b: number): void {
    if (lineUp && !this.getLockScore(a) && !this.getLockScore(b)) exchangeHeroes(lineUp, a, b);
  }
  /** The power and attributes of the hero in a slot; without the halo. */
  calculatePowerByPet = (slot: number) => formationmanager.instance.calculatePowerByPet(this.formationDB, slot);
  /** The power of one team as it would fight now, or of all for 0; without the halo. */
  calculatePowerByFormation = (team = 0): number => formationmanager.instance.calculatePowerByFormation(this.savedLineUp, team);

  // ---- the others ----

  setRankListDB(entries?: readonly Ranked[]): void {
    if (entries) this.rankListDB = entries.map(entry => arenaplayer.of(entry, arenaplayer.ArenaTop)).sort((a, b) => a._rank - b._rank);
  }
  getRankListDB = (): readonly arenaplayer[] => this.rankListDB;

  /** Stores the opponents, the highest score first. Those below the player are fought like those above. */
  setChallengeList({ frontN, backN, hots }: ArenaOpponents): void {
    this.challengeList = Object.entries({ ...frontN, ...backN })
      .filter(([id, { rank }]) => hots[id] && rank > 0)
      .map(([id, { rank }]) => new arenaplayer(Number(id), rank, id in backN ? arenaplayer.ArenaLoser : arenaplayer.ArenaChallenge).setData(hots[id]))
      .filter(who => !who.isPlayer)
      .sort((a, b) => b._score - a._score);
  }
  getChallengeList = (): readonly arenaplayer[] => this.challengeList;

  setOnlineBattleRecord(records: readonly MeetReport[]): void {
    this.records = records;
  }
  getOnlineBattleRecord = (): readonly MeetReport[] => this.records;

  // ---- the fight ----

  setChallengeInfo(opponent: arenaplayer): void {
    this.challengeInfo = opponent;
  }
  getChallengeInfo = (): arenaplayer | null => this.challengeInfo;
  setBattleEnemyInfo(enemy: battleenemyinfo): void {
    this._battleEnemyInfo = enemy;
  }
  getBattleEnemyInfo = (): battleenemyinfo | undefined => this._battleEnemyInfo;
  /** The scores before the fight: 1 is the player's, 2 his opponent's. */
  setScoreList(key: number, score: number): void {
    this.scoreList[key] = score;
  }
  getScoreList = (key: number): number | undefined => this.scoreList[key];

  setFightList(ours: readonly Team[], enemies: readonly Team[]): void {
    Object.assign(this.fightList, { [SOLDIER_SIDE.OUR]: ours, [SOLDIER_SIDE.ENEMY]: enemies });
  }
  /** One side's fighters in a bout, from 0. */
  getFightList(side: number, bout: number): soldiercfg[] {
    return (this.fightList[side]?.[bout] ?? []).flatMap(fighter => fighter ?? []);
  }
}

/** Swaps the heroes of two slots; what each slot lends its hero stays there. */
export function exchangeHeroes(lineUp: LineUp, a: number, b: number): void {
  [lineUp[a].petID, lineUp[b].petID] = [lineUp[b].petID, lineUp[a].petID];
}
