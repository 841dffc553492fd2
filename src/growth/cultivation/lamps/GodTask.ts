/*
 * Takes the server's messages about the lamps, passes the data to godtaskmanager and announces it
 * by events. The record is changed before anything is emitted, so listeners that read the manager
 * find the new state.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { petmanager } from '../../../heroes/petmanager';
import { systemmanager } from '../../../main/system/systemmanager';
import { handler } from '../../../net/csdefmanager';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { godtaskmanager } from './godtaskmanager';

/** Answers to the server module of the lamps. */
export class GodTask extends handler implements Handles<'GodTask'> {
  onSetGodTaskDB({ data }: Reply<'GodTask', 'onSetGodTaskDB'>): void {
    godtaskmanager.instance.setGodTaskDB(data);
    emit(NET_EVT.PLAYER_GET_INIT_DATA, data);
  }
  onUpdateGodTaskDB({ data }: Reply<'GodTask', 'onUpdateGodTaskDB'>): void {
    godtaskmanager.instance.updateGodTaskDB(data);
    // Has to follow the update of the record, because the lamps' attributes are worked out from
    // it. Changes without a level leave them as they were.
    if (data.godLv) petmanager.instance.updatePetAttInfo(); // a level is lit
    systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.MAIN);
    emit(NET_EVT.GODTASK_REWARD, data);
  }
  /**
   * Leaves the record alone and only hands on the data, under the same event as an update.
   */
  onReward({ data }: Reply<'GodTask', 'onReward'>): void {
    emit(NET_EVT.GODTASK_REWARD, data);
  }
}
