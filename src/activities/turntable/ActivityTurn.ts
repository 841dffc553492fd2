import type { Handles, Reply } from '../../../content/schema';
import { NET_EVT } from '../../foundation/eventdef';
import { handOver } from '../../main/gains';
import { handler } from '../../net/csdefmanager';
import { activitymamanager } from '../activitymamanager';
import { notice, reward } from '../replies';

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
