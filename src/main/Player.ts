// Answers to the server module Player: the role, its name and its standing.
import type { Handles, Reply } from '../../content/schema';
import { commondefine, GAME_EVT_DEF } from '../foundation/commondefine';
import { CITY_MSG, NET_EVT, UI_EVT } from '../foundation/eventdef';
import { eventmanager } from '../foundation/eventmanager';
import { handler } from '../net/csdefmanager';
import { httpproxy } from '../net/httpproxy';
import { sdkmanager } from '../net/sdkmanager';
import { playerdata } from './playerdata';

const emit = (name: string, ...values: unknown[]) => eventmanager.getInstance().emit(name, ...values);

/**
 * Where an answer carries data, it goes into playerdata before any event goes out, so a listener
 * that reads playerdata finds the new values.
 */
export class Player extends handler implements Handles<'Player'> {
  onRoleCreate(): void {
    emit(NET_EVT.PLAYER_CREATE_ROLE);
    sdkmanager.instance.sdkUprole(commondefine.EVENT_ROLE.CREATE);
    httpproxy.instance.evtRequest(GAME_EVT_DEF.CREATE_ROLE);
  }
  onSetRoleDB({ data }: Reply<'Player', 'onSetRoleDB'>): void {
    playerdata.instance.setRoleData(data);
    emit(UI_EVT.PLAYER_UPDATE_MSG);
  }
  /**
   * A change with a role name also emits PLAYER_CREATE_ROLE, as onRoleCreate does, but without the
   * calls to sdkmanager and httpproxy. If the name is missing or empty, only playerdata changes.
   */
  onUpdateRoleDB({ data }: Reply<'Player', 'onUpdateRoleDB'>): void {
    playerdata.instance.updateRoleData(data);
    if (data.roleName) emit(NET_EVT.PLAYER_CREATE_ROLE);
  }
  onSetVipDB({ data }: Reply<'Player', 'onSetVipDB'>): void {
    playerdata.instance.setVipDB(data);
    emit(UI_EVT.PLAYER_UPDATE_MSG);
  }
  /**
   * Stores the change and emits nothing here, unlike onSetVipDB.
   */
  onUpdateVipDB({ data }: Reply<'Player', 'onUpdateVipDB'>): void {
    playerdata.instance.updateVipDB(data);
  }
  onRedPoint(): void {
    emit(CITY_MSG.RED_POINT);
  }
}
