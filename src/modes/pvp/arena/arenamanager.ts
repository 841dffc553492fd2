import type { ArenaData } from '../../../../content/protocol/Arena';
import type { Ranked } from '../../../../content/records';
import type { battleenemyinfo } from '../../../battle/rivals';
import { basemanager, single } from '../../../foundation/basemanager';
import { player } from '../../../foundation/ports';
import { arenaplayer } from '../arenaplayer';

const { ArenaSelf, ArenaTop, ArenaChallenge, ArenaLoser } = arenaplayer;

/** The player's place on the Arena's ladder, who stands around him and who at its top. */
export class arenamanager extends basemanager {
  static get instance(): arenamanager {
    return single(arenamanager);
  }

  /** rank 0: not ranked. topRank: the sum of the places that the player has climbed. */
  private standing = { rank: 0, topRank: 0 };
  /** The standing when the player chose his opponent. */
  private oldStanding = this.standing;
  private _freeBattle = 0;
  private _playerList = new Map<number, arenaplayer>();
  private _rankList: arenaplayer[] = [];
  private _battleEnemyInfo?: battleenemyinfo;

  setArenaData({ rank = 0, topRank = 0, freeBattle = 0, frontN = {}, backN = {}, hots = {} }: Partial<ArenaData>): void {
    const own = rank || Number.POSITIVE_INFINITY;
    const kindAt = (other: number) => (other === own ? ArenaSelf : other > own ? ArenaLoser : ArenaChallenge);
    const list = (id: number, at: number, kind: number) => hots[id] && this._playerList.set(id, new arenaplayer(id, at, kind).setData(hots[id]));
    this.standing = { rank, topRank };
    this._freeBattle = freeBattle;
    this._playerList = new Map();
    for (const [id, entry] of Object.entries({ ...frontN, ...backN })) if (entry) list(Number(id), entry.rank, kindAt(entry.rank));
    list(player.getRoleID(), rank, ArenaSelf);
  }
  /** The listed players by rank; an unranked one comes first. */
  getArenaPlayers = (): arenaplayer[] => [...this._playerList.values()].sort((a, b) => a._rank - b._rank);

  setTopRankList({ topn, rank, topRank }: { topn: readonly Ranked[]; rank?: number; topRank?: number }): void {
    this._rankList = topn.map(entry => arenaplayer.of(entry, ArenaTop));
    this.standing = { rank: rank || this.standing.rank, topRank: topRank || this.standing.topRank };
  }
  getTopRankList = (): readonly arenaplayer[] => this._rankList;

  setCurOpponent(roleID: number): arenaplayer | undefined {
    this.oldStanding = this.standing;
    return this._playerList.get(roleID);
  }
  getRank = () => this.standing;
  getOldRank = () => this.oldStanding;
  getHonor = (): number => player.getRoleVo().honor ?? 0;

  setFreeBattle(count: number): void {
    this._freeBattle = count;
  }
  getFreeBattle = (): number => this._freeBattle;
  isRedPoint = (): boolean => this._freeBattle > 0;

  setBattleEnemyInfo(enemy: battleenemyinfo): void {
    this._battleEnemyInfo = enemy;
  }
  getBattleEnemyInfo = (): battleenemyinfo | undefined => this._battleEnemyInfo;

  /** Drops the lists; the next screen that shows them asks for them again. */
  clear(): void {
    this._playerList = new Map();
    this._rankList = [];
  }
}
