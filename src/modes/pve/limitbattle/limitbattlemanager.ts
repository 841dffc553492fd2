import type { TimedRaid } from '../../../../content/protocol/LimitBattle';
import { activitymamanager } from '../../../activities/activitymamanager';
import { basemanager, single } from '../../../foundation/basemanager';
import { clientdb, type RowOf } from '../../../foundation/clientdb';
import { activitySeconds } from '../../../foundation/formats';
import { server } from '../../../foundation/ports';
import { RAID_EVENT } from '../../../rules/challenges';
import { type Army, armyOf } from '../pieces/army';

/** The Timed Raid: whether it is on, how far the player has come, and who was first at each stage. */
export class limitbattlemanager extends basemanager {
  static get instance(): limitbattlemanager {
    return single(limitbattlemanager);
  }

  private limitBattleDB: TimedRaid = { limitDB: { stage: 0 }, passList: {} };

  setLimitBattleDB(record: TimedRaid): void {
    this.limitBattleDB = record;
  }
  updateLimitBattleDB(fields: Partial<TimedRaid>): void {
    Object.assign(this.limitBattleDB, fields);
  }
  /** Sets only the stage, which is all that the summary of red points has. */
  setStage(stage: number): void {
    this.limitBattleDB.limitDB.stage = stage;
  }
  getLimitBattleDB = (): Readonly<TimedRaid> => this.limitBattleDB;
  getLimitBattleData = (stage: number): RowOf<'limittimeboss'> | undefined => clientdb.instance.getLimitTimeBoss()[stage];
  /** The stage to fight next; one beyond the last when all are passed. */
  getNextStage = (): number => this.limitBattleDB.limitDB.stage + 1;

  getArmy(row: RowOf<'limittimeboss'>): Army {
    const strengths = clientdb.instance.getLimitTimeBossData();
    const level = Math.min((this.limitBattleDB.limitDB.level ?? 1) + row.petLv, Object.keys(strengths).length);
    return armyOf(row, 'petId', level, strengths[level]);
  }

  /** The raid's start and end time; 0 and 0 without a raid. */
  getTimes(): number[] {
    const control = activitymamanager.instance.getActivityConfigByID(RAID_EVENT);
    return control ? [control.start_time, control.to_end_time].map(time => activitySeconds(time ?? '')) : [0, 0];
  }
  isOpen(): boolean {
    const [start, end] = this.getTimes();
    const now = server.getNowServerTime();
    return start <= now && now < end;
  }
  isRedPoint = (): boolean => this.isOpen() && !!this.getLimitBattleData(this.getNextStage());
}
