/*
 * Passes the server's answers about encounters on to the client: records go to mysterymanager,
 * rewards and the skip notice to tipsmanager, and events tell the listeners. An update is merged
 * before MYSTERY_UPDATE goes out, because the pop-up redraws from the manager's data. Setting the
 * whole record emits nothing.
 */
import type { Handles, Reply } from '../../../content/schema';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { mysterymanager } from './mysterymanager';

/** Answers to the server module of chance encounters. */
export class Mystery extends handler implements Handles<'Mystery'> {
  onSetMysteryDB({ data }: Reply<'Mystery', 'onSetMysteryDB'>): void {
    mysterymanager.instance.setMysteryDB(data);
  }
  onUpdateMysteryDB({ data }: Reply<'Mystery', 'onUpdateMysteryDB'>): void {
    mysterymanager.instance.updateMysteryDB(data);
    emit(NET_EVT.MYSTERY_UPDATE);
  }
  onQuery(): void {
    emit(NET_EVT.MYSTERY_QUERY);
  }
  onReward({ data }: Reply<'Mystery', 'onReward'>): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.MYSTERY_REWARD);
  }
  onSkip(): void {
    tipsmanager.instance.flyMsg(text('encounterSkipped'));
  }
}
