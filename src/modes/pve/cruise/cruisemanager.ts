import type { CruiseRecord } from '../../../../content/protocol/Cruise';
import { basemanager, single } from '../../../foundation/basemanager';
import { clientdb, type RowOf } from '../../../foundation/clientdb';
import { server } from '../../../foundation/ports';
import { playerdata } from '../../../main/player/playerdata';
import { PATROL_FULL, PATROL_POINT_SECONDS } from '../../../rules/challenges';

/** The Patrol: the chapter, how much of it is seen, and the points to go on with. */
export class cruisemanager extends basemanager {
  static get instance(): cruisemanager {
    return single(cruisemanager);
  }

  private _cruiseData: CruiseRecord = { chapter: 1, percent: 0, boss: 0 };

  setCruise(record: CruiseRecord): void {
    this._cruiseData = record;
  }
  getCruise = (): Readonly<CruiseRecord> => this._cruiseData;

  /** The row of the present chapter, or of the one `offset` after it. */
  getChapter = (offset = 0): RowOf<'activecruise'> | undefined => clientdb.instance.getActivecruise()[this._cruiseData.chapter + offset];
  isBossOut = (): boolean => this._cruiseData.percent >= PATROL_FULL && this._cruiseData.boss <= 0;

  getPoints = (): number => playerdata.instance.getRoleVo().cp ?? 0;
  /** Seconds until the next Patrol point; undefined while the points are at their cap. */
  getPointWait(): number | undefined {
    const me = playerdata.instance;
    if (this.getPoints() >= me.getCPMaxTimes()) return undefined;
    return Math.max(0, (me.getRoleVo().cpTime ?? 0) + PATROL_POINT_SECONDS - server.getNowServerTime());
  }

  isRedPoint = (): boolean => this.getPoints() > 0;
}
