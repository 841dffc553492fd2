// One stage with what the player has done there.
import type { StageState } from '../../../content/protocol/NorCopy';
import { basedata } from '../../foundation/basedata';
import { clientdb } from '../../foundation/clientdb';
import type { StageRow } from './levelmanager';

/**
 * Joins the fixed table row, read once in the constructor, with the player's record, which starts
 * at zeros until setData.
 */
export class leveldata extends basedata {
  private readonly row: StageRow | undefined;
  protected override _myData = { star: 0, times: 0, resettimes: 0 };
  /**
   * Kept apart from the record, so setData leaves it alone.
   */
  private isForbidden = false;

  constructor(id: number) {
    super();
    this.row = clientdb.instance.getBaseVoById('mapdata', id);
  }

  override getBase = (): StageRow | undefined => this.row;
  override getData = () => this._myData;
  /**
   * The first entry is skipped: [1, 3, 5, 0] gives 3 stars, 5 times and 0 resets. The record is
   * changed in place, so whoever holds the result of getData sees it.
   */
  setData([, star, times, resettimes]: StageState): void {
    Object.assign(this._myData, { star, times, resettimes });
  }

  /**
   * The names cross: the scene id is the row's mapNum, the level id its sceneNum.
   */
  getSceneID = (): number | undefined => this.row?.mapNum;
  getLevelID = (): number | undefined => this.row?.sceneNum;

  getStar = (): number => this._myData.star;
  setStar(star: number): void {
    this._myData.star = star;
  }
  getTimes = (): number => this._myData.times;
  setTimes(times: number): void {
    this._myData.times = times;
  }
  /**
   * A state that is too short makes setData store undefined here, which reads as 0.
   */
  getResetTimes = (): number => this._myData.resettimes ?? 0;
  setResetTimes(times: number): void {
    this._myData.resettimes = times;
  }

  getForbidFight = (): boolean => this.isForbidden;
  setForbidFight(isForbidden: boolean): void {
    this.isForbidden = isForbidden;
  }
}
