/*
 * Passes the server's messages about privilege packs on to privilegemanager, and announces updates
 * and answers to queries. The manager is changed before the event goes out, so a listener that
 * reads it finds the new states.
 */
import type { Handles, Reply } from '../../../content/schema';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { privilegemanager } from './privilegemanager';

/** What the server says of the player's privilege packs. */
export class Privilege extends handler implements Handles<'Privilege'> {
  onSetPrivilegeDB({ data }: Reply<'Privilege', 'onSetPrivilegeDB'>): void {
    privilegemanager.instance.setPrivilegeData(data);
  }
  onUpdatePrivilegeDB({ data }: Reply<'Privilege', 'onUpdatePrivilegeDB'>): void {
    // May itself emit PRIVILEGE_STATE_CHANGE, which listeners then get before PRIVILEGE_UPDATE.
    privilegemanager.instance.updatePrivilegeData(data);
    emit(NET_EVT.PRIVILEGE_UPDATE, data);
  }
  onQueryPrivilege({ data }: Reply<'Privilege', 'onQueryPrivilege'>): void {
    privilegemanager.instance.setPrivilegeData(data);
    emit(NET_EVT.PRIVILEGE_QUERY, data);
  }
  /**
   * Shows the goods only; the pack's dailyReward changes when one of the other messages brings a
   * new state.
   */
  onGetDailyReward({ data }: Reply<'Privilege', 'onGetDailyReward'>): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
  }
}
