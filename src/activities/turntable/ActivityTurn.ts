import type { TurnRecord } from '../../../content/protocol/ActivityTurn';
import type { ById } from '../../../content/records';
import type { Handles, Reply } from '../../../content/schema';
import { NET_EVT } from '../../foundation/eventdef';
import { handOver } from '../../main/gains';
import { handler } from '../../net/csdefmanager';
import { type Added, activitymamanager, addToStore, merged } from '../activitymamanager';
import { notice, reward } from '../replies';

const turntables = addToStore({
  turnDB: {} as ById<Partial<TurnRecord>>,

  setTurnDB(records: ById<TurnRecord>): void {
    this.turnDB = records;
  },
  updateTurnDB(records: ById<Partial<TurnRecord>>): void {
    this.turnDB = merged(this.turnDB, records);
  },
  /** A turntable's record; all of them if there is none, or without an id. */
  getTurnDB(activity = 0): Partial<TurnRecord> {
    return this.turnDB[activity] ?? this.turnDB;
  },
});
declare module '../activitymamanager' {
  interface activitymamanager extends Added<typeof turntables> {}
}

/** The turntable's answers. What a spin has won is shown by its pop-up, once the light has stopped. */
export class ActivityTurn extends handler implements Handles<'ActivityTurn'> {
  onSetTurnDB({ data }: Reply<'ActivityTurn', 'onSetTurnDB'>): void {
    activitymamanager.instance.setTurnDB(data);
  }
  onUpdateTurnDB({ data }: Reply<'ActivityTurn', 'onUpdateTurnDB'>): void {
    activitymamanager.instance.updateTurnDB(data);
  }
  onTurn({ data }: Reply<'ActivityTurn', 'onTurn'>): void {
    handOver(NET_EVT.ACTIVITYTURN_TURN, data);
  }
  onReward = reward(NET_EVT.ACTIVITYTURN_REWARD);
  onQuery = notice(NET_EVT.ACTIVITYTURN_QUERY);
}
