import { basemanager } from '../../../foundation/basemanager';
import { rowsOf } from '../../../foundation/clientdb';
import type { GatherMember } from './teammanager';

/** What the server knows of the player's runs: knights met, and the rewards for them that he has taken. */
export interface GatherRecord {
  ks?: number;
  ksr?: number[];
}

/** What is kept from run to run for those who play in teams: the server's record, what they look for, and who was asked to join. */
export class teamrecords extends basemanager {
  private _gatherServerData?: GatherRecord;
  private _matchSetting?: unknown;
  private beRecruited?: Record<number, GatherMember>;

  setServerData(data: GatherRecord): void {
    this._gatherServerData = data;
  }
  updataServerData(changes: GatherRecord): void {
    this._gatherServerData = { ...this._gatherServerData, ...changes };
  }
  getServerData(): GatherRecord | undefined {
    return this._gatherServerData;
  }
  /** Whether a reward for knights met can be claimed. */
  getXiaYiIsRed(): boolean {
    const { ks = 0, ksr = [] } = this._gatherServerData ?? {};
    return ks > 0 && rowsOf('knightreward').some(row => row.knightNum <= ks && !ksr.includes(row.ID));
  }

  upMatchSetting(setting: unknown): void {
    this._matchSetting = setting;
  }
  getMatchSetting(): unknown {
    return this._matchSetting;
  }

  addBeRecruited(one: GatherMember): void {
    (this.beRecruited ??= {})[one.roleId] = one;
  }
  deteleBeRecruited(one: GatherMember): void {
    delete this.beRecruited?.[one.roleId];
  }
  getBeRecruited(): Readonly<Record<number, GatherMember>> | undefined {
    return this.beRecruited;
  }
}
