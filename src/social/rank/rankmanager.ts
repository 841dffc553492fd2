import type { RankList } from '../../../content/protocol/Rank';
import type { Hot } from '../../../content/records';
import { basemanager, single } from '../../foundation/basemanager';
import { player } from '../../foundation/ports';

/** A row of a board. */
export interface rankentry extends Hot {
  ID: number;
  /** The rank, counted from 0; -1: not ranked. */
  rank: number;
}

/** The three boards (BOARD) as they were last seen, and the player's likes of the day. */
export class rankmanager extends basemanager {
  static get instance(): rankmanager {
    return single(rankmanager);
  }

  private readonly boards = new Map<number, { rows: rankentry[]; own?: rankentry }>();
  private _praiseCnt = 0;
  private _praiseList: readonly number[] = [];

  /** The player has a row of his own even when he isn't among the first. */
  setRankByType(type: number, { rankArray, hots, myRank }: RankList): void {
    const rows = rankArray.flatMap((ID, rank) => (hots[ID] ? { ...hots[ID], ID, rank } : []));
    const ID = player.getRoleID();
    this.boards.set(type, { rows, own: rows.find(row => row.ID === ID) ?? (hots[ID] && { ...hots[ID], ID, rank: myRank || -1 }) });
  }
  getRankByType = (type: number): readonly rankentry[] => this.boards.get(type)?.rows ?? [];
  getOwnRow = (type: number): rankentry | undefined => this.boards.get(type)?.own;

  setPraiseCount(left: number): void {
    this._praiseCnt = left;
  }
  getPraiseCount = (): number => this._praiseCnt;

  setPraiseList(liked: readonly number[]): void {
    this._praiseList = liked;
  }
  hasPraise = (roleID: number): boolean => this._praiseList.includes(roleID);
}
