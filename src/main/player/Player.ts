// Answers to the server module Player: the role, its name, its standing and its looks.
import type { Handles, Reply } from '../../../content/schema';
import { text } from '../../foundation/clientdb';
import { commondefine } from '../../foundation/commondefine';
import { CITY_MSG, keyed, NET_EVT, UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { httpproxy } from '../../net/httpproxy';
import { GAME_EVT_DEF } from '../../rules/constants';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { summary } from '../ports';
import { systemmanager } from '../system/systemmanager';
import { playerdata } from './playerdata';

/**
 * The answers store their data in playerdata before they emit, because listeners read it from
 * there.
 */
export class Player extends handler implements Handles<'Player'> {
  onRoleCreate(): void {
    emit(NET_EVT.PLAYER_CREATE_ROLE);
    playerdata.instance.sdkUprole(commondefine.EVENT_ROLE.CREATE);
    httpproxy.instance.evtRequest(GAME_EVT_DEF.CREATE_ROLE);
  }

  onSetRoleDB({ data }: Reply<'Player', 'onSetRoleDB'>): void {
    playerdata.instance.setRoleData(data);
    // setRoleData emits no PLAYER_UPDATE_MSG itself, so it is done here; updateRoleData does,
    // which is why the next answer leaves it out. If the record shows a missed level, the events
    // of the level-up come first.
    emit(UI_EVT.PLAYER_UPDATE_MSG);
  }
  onUpdateRoleDB({ data }: Reply<'Player', 'onUpdateRoleDB'>): void {
    playerdata.instance.updateRoleData(data);
    // A name among the changes emits the same event as onRoleCreate, but without the reports to
    // the channel and over http.
    if (data.roleName) emit(NET_EVT.PLAYER_CREATE_ROLE);
    systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.TEAM);
  }

  onRedPoint({ data }: Reply<'Player', 'onRedPoint'>): void {
    // The summary is worked through first, so that listeners of RED_POINT find its results.
    summary.run(data);
    emit(CITY_MSG.RED_POINT);
  }

  onSetVipDB({ data }: Reply<'Player', 'onSetVipDB'>): void {
    playerdata.instance.setVipDB(data);
    // updateVipDB, which setVipDB calls, emits this only for a record with vipExp; here it goes
    // out in either case.
    emit(UI_EVT.PLAYER_UPDATE_MSG);
  }
  onUpdateVipDB({ data }: Reply<'Player', 'onUpdateVipDB'>): void {
    playerdata.instance.updateVipDB(data);
  }

  /** The details are also emitted under the role's id, for listeners that asked for this one role. */
  onQueryRoleDetailInfo({ data }: Reply<'Player', 'onQueryRoleDetailInfo'>): void {
    emit(NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO, { data });
    const roleID = data.baseInfo?.roleID;
    // Without a role id in the answer only the general event is emitted.
    if (roleID) emit(keyed(NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO, roleID), { data });
  }

  onModifyRoleFace({ data }: Reply<'Player', 'onModifyRoleFace'>): void {
    emit(NET_EVT.PLAYER_MODIFY_ROLE_FACE, { data });
  }
  /** A new frame emits the event of a new face: screens show both together. */
  onModifyRoleFrame({ data }: Reply<'Player', 'onModifyRoleFrame'>): void {
    emit(NET_EVT.PLAYER_MODIFY_ROLE_FACE, { data });
  }
  onSetFrameDB({ data }: Reply<'Player', 'onSetFrameDB'>): void {
    playerdata.instance.updateRoleData({ faceFramDB: data });
  }
  /**
   * The list replaces the old one, just as in onSetFrameDB: updateRoleData assigns whole fields
   * and does not join lists.
   */
  onUpdateFrameDB({ data }: Reply<'Player', 'onUpdateFrameDB'>): void {
    playerdata.instance.updateRoleData({ faceFramDB: data });
  }
  onModifyRoleName({ data }: Reply<'Player', 'onModifyRoleName'>): void {
    // Marks the first change of name as used before the event, so that getIsFirstChangeName
    // already answers false to its listeners. The new name itself is not stored here, only passed
    // on with the event.
    playerdata.instance.setIsNoFirstChangeName();
    tipsmanager.instance.flyMsg(text('nameChange') + text('successful'));
    emit(NET_EVT.PLAYER_MODIFY_ROLE_NAME, { data });
  }

  onGetArenaInfo({ data }: Reply<'Player', 'onGetArenaInfo'>): void {
    playerdata.instance.setFightData(data);
    emit(NET_EVT.PLAYER_FIGHT_INFO, { data });
  }
}

// The client keeps nothing of what this module and the next ones push.
export class BioCopy extends handler implements Handles<'BioCopy'> {
  /**
   * The empty method is there because Handles asks for one for this message; the same holds for
   * the classes below.
   */
  onSetBioDB(): void {}
}
export class EliteCopy extends handler implements Handles<'EliteCopy'> {
  onSetEliteMapDB(): void {}
}
export class TheFame extends handler implements Handles<'TheFame'> {
  onSetTheFameDB(): void {}
}
export class Title extends handler implements Handles<'Title'> {
  onSetTitleDB(): void {}
}
