/*
 * Holds the client's copy of the Gauntlet's state and derives counts from it. The reply handlers
 * write the record, opponents and ranking; the screens read them through the getters. It sends no
 * requests itself, so a count changes here when a reply has been stored.
 */
import type { BreakRecord } from '../../../../content/protocol/BreakBattle';
import type { Ranked } from '../../../../content/records';
import type { battleenemyinfo } from '../../../battle/rivals';
import { vipmanager } from '../../../commerce/prestige/vipmanager';
import { basemanager, single } from '../../../foundation/basemanager';
import { type RowOf, rowsOf } from '../../../foundation/clientdb';
import { GAUNTLET_FREE_REFRESHES, GAUNTLET_PAY } from '../../../rules/contests';
import { arenaplayer } from '../arenaplayer';

export interface BreakRanking {
  rankList: readonly Ranked[];
  myInfo: Ranked;
}

/**
 * Stands in until the first record, so getters can count without checking for undefined. isOpen
 * looks at the field itself and stays false meanwhile.
 */
const NOTHING_YET: BreakRecord = { number: 0, buyNum: 0, refreshNum: 0, score: 0, box: 0 };

const rows = (): RowOf<'breakpvp'>[] => rowsOf('breakpvp');

/** The player's week in the Gauntlet: fights left, points, boxes, and today's opponents. */
export class breakbattlemanager extends basemanager {
  static get instance(): breakbattlemanager {
    return single(breakbattlemanager);
  }

  private _breakInfo?: BreakRecord;
  private challengeList: arenaplayer[] = [];
  private challengeInfo?: arenaplayer;
  /**
   * Set when a fight is ready, and read again when its result is reported.
   */
  private _battleEnemyInfo?: battleenemyinfo;
  private _rankList?: BreakRanking;

  setBreakInfo(record: BreakRecord): void {
    this._breakInfo = record;
  }
  /**
   * Lays the changes over a copy of the record; fields that are absent keep their values. Before
   * any record it starts from zeros, and isOpen is true from then on.
   */
  updateBreakInfo(changes: Partial<BreakRecord>): void {
    this._breakInfo = { ...this.getBreakInfo(), ...changes };
  }
  getBreakInfo = (): Readonly<BreakRecord> => this._breakInfo ?? NOTHING_YET;
  isOpen = (): boolean => !!this._breakInfo;
  isRedPoint = (): boolean => false;
  /** The player's rank; 0: not ranked. */
  getRank = (): number => this.getBreakInfo().myRank ?? 0;

  getFreeRefresh = (): number => GAUNTLET_FREE_REFRESHES;
  isRefreshFree = (): boolean => this.getBreakInfo().refreshNum < this.getFreeRefresh();
  /**
   * With 2 free, 3 more from vipmanager and 4 used, 2 + 3 - 4 = 1 is left. The result can fall
   * below 0, so callers clamp it or compare it with 1.
   */
  getRefreshesLeft = (): number => this.getFreeRefresh() + vipmanager.instance.getCountByType('breakpvpRefreshTimes') - this.getBreakInfo().refreshNum;
  getPurchasesLeft = (): number => vipmanager.instance.getCountByType('breakpvpTimes') - this.getBreakInfo().buyNum;

  /** Stores today's opponents, the strongest first. */
  setChallengeList(entries: readonly Ranked[]): void {
    // map makes a new array, so sorting leaves the order of the reply's own list alone.
    this.challengeList = entries.map(entry => arenaplayer.of(entry, arenaplayer.ArenaChallenge)).sort((a, b) => b._power - a._power);
  }
  getChallengeList = (): readonly arenaplayer[] => this.challengeList;

  /** Chooses an opponent of the list. Somebody who isn't on it changes nothing. */
  setChallengeInfo(roleID: number): arenaplayer | undefined {
    // For an unknown roleID the earlier choice is returned, perhaps one from a former list. A
    // result is therefore no proof that the roleID was found.
    this.challengeInfo = this.challengeList.find(({ _userid }) => _userid === roleID) ?? this.challengeInfo;
    return this.challengeInfo;
  }
  getChallengeInfo = (): arenaplayer | undefined => this.challengeInfo;
  setBattleEnemyInfo(enemy: battleenemyinfo): void {
    this._battleEnemyInfo = enemy;
  }
  getBattleEnemyInfo = (): battleenemyinfo | undefined => this._battleEnemyInfo;

  getScoreReward = () => rows().filter(({ type }) => type === GAUNTLET_PAY.BOX);
  /**
   * Whatever isn't a box row counts as a rank row, so a further type in the table would appear
   * among the rank prizes.
   */
  getRankReward = () => rows().filter(({ type }) => type !== GAUNTLET_PAY.BOX);

  setRankList(ranking: BreakRanking): void {
    this._rankList = ranking;
  }
  getRankList = (): BreakRanking | undefined => this._rankList;
}
