import type { Hot, Ranked } from '../../../content/records';
import { text } from '../../foundation/clientdb';
import { player } from '../../foundation/ports';
import type { Rival } from '../../widgets/ranks/rivalrow';

/** A player's name, after his server's number where the list gives one. */
export const nameWithServer = (name = '', serverID = 0): string => (serverID > 0 ? text('opponentServer', serverID) + name : name);

/** One player in a list of the Arena, the Gauntlet or the Grand Meet. */
export class arenaplayer {
  static readonly ArenaSelf = 0;
  static readonly ArenaTop = 1;
  static readonly ArenaChallenge = 2;
  /** An opponent ranked below the player, whom the Arena sweeps without a fight. */
  static readonly ArenaLoser = 3;

  _name = '';
  _level = 0;
  _face = 0;
  _power = 0;
  _frame = 1;
  _ytdRank?: number;
  _score = 0;
  _serverID?: number;

  /** A rank of 0 means not ranked. */
  constructor(
    readonly _userid: number,
    readonly _rank: number,
    readonly _challengeType: number,
  ) {}

  static of = (entry: Ranked, kind: number): arenaplayer => new arenaplayer(entry.roleID, entry.rank ?? 0, kind).setData(entry);

  /** The player's own entry, with his current name and looks. */
  static own(rank: number, power: number, score = 0): arenaplayer {
    const looks = { name: player.getRoleName(), level: player.getLevel(), face: player.getFaceID(), frame: player.getFaceFrameID() };
    return arenaplayer.of({ roleID: player.getRoleID(), rank, power, score, ...looks }, arenaplayer.ArenaSelf);
  }

  setData(entry: Hot): this {
    this._name = entry.name;
    this._level = entry.lvl || entry.level || 0;
    this._face = entry.face;
    this._frame = entry.frame || 1;
    this._power = entry.power ?? 0;
    this._ytdRank = entry.ytdRank;
    this._score = entry.score ?? 0;
    this._serverID = entry.serverID;
    return this;
  }

  get isPlayer(): boolean {
    return this._userid === player.getRoleID();
  }

  /** The entry in the form that a rivalrow shows. */
  get rival(): Rival {
    return { roleID: this._userid, rank: this._rank, name: nameWithServer(this._name, this._serverID), face: this._face, frame: this._frame };
  }
}
