import type { ById, Hot } from '../../../content/records';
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
  private _myRank = 0;
  private _myPraise = 0;
  private _praiseCnt = 0;
  private _praiseList: readonly number[] = [];
  private _luckSeat: readonly number[] = [];

  /** Stores a board. The player has a row of his own even when he isn't among the first; set his rank before. */
  setRankByType(type: number, rankArray: readonly number[], hots: ById<Hot>): void {
    const rows = rankArray.flatMap((ID, rank) => (hots[ID] ? { ...hots[ID], ID, rank } : []));
    const ID = player.getRoleID();
    this.boards.set(type, { rows, own: rows.find(row => row.ID === ID) ?? (hots[ID] && { ...hots[ID], ID, rank: this._myRank || -1 }) });
  }
  getRankByType = (type: number): readonly rankentry[] | undefined => this.boards.get(type)?.rows;
  getOwnRow = (type: number): rankentry | undefined => this.boards.get(type)?.own;
  getRole = (type: number, roleID: number): rankentry | undefined => this.getRankByType(type)?.find(({ ID }) => ID === roleID);

  /** The player's rank on the last board, counted from 0; 0 also stands for none. */
  setMyRank(rank: number): void {
    this._myRank = rank;
  }
  getMyRank = (): number => this._myRank;
  /** The likes that the player has received. */
  setMyPraise(likes: number): void {
    this._myPraise = likes;
  }
  getMyPraise = (): number => this._myPraise;

  /** The likes that the player may still give today. */
  setPraiseCount(left: number): void {
    this._praiseCnt = left;
  }
  getPraiseCount = (): number => this._praiseCnt;
  isRedPoint = (): boolean => this._praiseCnt > 0;

  /** The role ids of those whom the player has liked today. */
  setPraiseList(liked: readonly number[]): void {
    this._praiseList = liked;
  }
  getPraiseList = (): readonly number[] => this._praiseList;
  hasPraise = (roleID: number): boolean => this._praiseList.includes(roleID);

  setLuckSeat(seats: readonly number[] = []): void {
    this._luckSeat = seats;
  }
  getLuckSeat = (): readonly number[] => this._luckSeat;
  isLuckSeat = (seat: number): boolean => this._luckSeat.includes(seat);
}
