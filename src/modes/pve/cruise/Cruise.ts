/*
 * Takes the server's answers about the Patrol, stores what they bring and tells the views by
 * events. Records go to cruisemanager and playerdata before the event goes out, so that listeners
 * already read the new state.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { battlemanager } from '../../../battle/battlemanager';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { playerdata } from '../../../main/player/playerdata';
import { handler } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { cruisemanager } from './cruisemanager';

/** Answers about the Patrol. Its points come with the role's record. */
export class Cruise extends handler implements Handles<'Cruise'> {
  onSetCruiseDB({ data }: Reply<'Cruise', 'onSetCruiseDB'>): void {
    cruisemanager.instance.setCruise(data);
    emit(NET_EVT.CRUISE_UPDATE);
  }
  onUpdateCruiseDB(reply: Reply<'Cruise', 'onUpdateCruiseDB'>): void {
    // Listeners hear CRUISE_UPDATE first, then CRUISE_REWARD with the same record.
    this.onSetCruiseDB(reply);
    emit(NET_EVT.CRUISE_REWARD, reply.data);
  }
  onQuery({ data }: Reply<'Cruise', 'onQuery'>): void {
    cruisemanager.instance.setCruise(data.cruiseDB);
    // The role's record may be absent; if it comes, it brings the points that cruisemanager reads.
    if (data.roleDB) playerdata.instance.updateRoleData(data.roleDB);
    emit(NET_EVT.CRUISE_QUERY, data);
  }

  onCruise({ data }: Reply<'Cruise', 'onCruise'>): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.CRUISE_CRUISE, data);
  }
  onChallenge({ data }: Reply<'Cruise', 'onChallenge'>): void {
    // The event goes out before battlemanager gets the result.
    emit(NET_EVT.CRUISE_CHALLENGE, data);
    battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleCruise, data);
  }
}
