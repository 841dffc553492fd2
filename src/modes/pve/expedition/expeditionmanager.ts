import type { ExpeditionRecord } from '../../../../content/protocol/Expedition';
import { basemanager, single } from '../../../foundation/basemanager';
import { clientdb, setting } from '../../../foundation/clientdb';
import { server } from '../../../foundation/ports';
import { BARRIERS } from '../../../rules/challenges';
import { COST_COUNT_TYPE } from '../../../rules/constants';
import { goodsOf } from '../../../rules/eventgoods';
import { type Army, armyOf } from '../pieces/army';

/** One of the armies at a barrier, as the player's boons leave it. */
export interface Opponent extends Army {
  barrier: number;
  sort: number;
  leader: number;
  goods: [id: number, count: number][];
}

/** The run that the player is on. */
export class expeditionmanager extends basemanager {
  static get instance(): expeditionmanager {
    return single(expeditionmanager);
  }

  /** Whether a barrier was fought since the last celebration. */
  private _battleResult = false;
  private _expeditionDB: ExpeditionRecord = { barrierID: 0, barrier: {}, buff: [], choose: [], refreshNum: 0, resetNum: 0, resetTime: 0 };

  setExpeditionDB(record: ExpeditionRecord): void {
    this._expeditionDB = record;
  }
  updateExpeditionDB(fields: Partial<ExpeditionRecord>): void {
    Object.assign(this._expeditionDB, fields);
  }
  getExpeditionDB = (): Readonly<ExpeditionRecord> => this._expeditionDB;
  /** How many barriers are cleared. */
  getBarrierID = (): number => this._expeditionDB.barrierID;

  setBattleResult(isFought: boolean): void {
    this._battleResult = isFought;
  }
  getBattleResult = (): boolean => this._battleResult;

  getExpeditionDataByLine = (army: number) => clientdb.instance.getBaseVoById_not_Clone('expeditiondata', army);

  /** The armies that hold a barrier; none beyond the last barrier. */
  getOpponents(barrier: number): Opponent[] {
    return Object.entries(this._expeditionDB.barrier[barrier] ?? {}).map(([sort, { army, level }]) => {
      const [kinds, strength] = [this.getExpeditionDataByLine(army)!, clientdb.instance.getBaseVoById_not_Clone('expeditiongroup', level)!];
      const foes = armyOf(kinds, 'monster', level, strength, this._expeditionDB.buff);
      return { ...foes, barrier, sort: Number(sort), leader: kinds.monster5, goods: goodsOf(strength, 'reward', 'num') };
    });
  }

  getRefreshCost = (): number => clientdb.instance.getCostCountByTypeAndTime(COST_COUNT_TYPE.EXPEDITION_BUFF_REFRESH, this._expeditionDB.refreshNum + 1);

  /** Seconds until the run may be reset. */
  getResetWait(): number {
    const { resetNum, resetTime } = this._expeditionDB;
    return resetNum > 0 ? 0 : Math.max(0, resetTime + setting('expedition_reset_times') - server.getNowServerTime());
  }

  isRedPoint = (): boolean => this._expeditionDB.resetNum > 0 || this.getBarrierID() < BARRIERS;
}
