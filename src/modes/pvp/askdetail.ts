// Before a fight, and for some profiles, a screen needs the server's full record of somebody.
import type { RoleDetail } from '../../../content/protocol/Player';
import type { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askServer, waitsForServer } from '../../net/waiting';

/** The two requests for a player's record: with his team of six, or with his three teams of the Grand Meet. */
const SOURCES = {
  team: { event: NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO, ask: (roleID: number) => Server.Player.queryRoleDetailInfo(roleID) },
  meet: { event: NET_EVT.OB_ROLEINFO, ask: (roleID: number) => Server.OnlineBattle.queryRoleInfo(roleID) },
};

/** Asks for a player's record. `then` runs once, and only for that player: a face touched meanwhile may have asked for another's. */
export function askDetail(screen: basecomponent, source: keyof typeof SOURCES, roleID: number, then: (detail: RoleDetail) => void): void {
  if (waitsForServer(screen)) return;
  const { event, ask } = SOURCES[source];
  let detail: RoleDetail | undefined;
  screen.addEvt(event, ({ data }: { data: RoleDetail }) => {
    if (Number(data.baseInfo?.roleID) === roleID) detail = data;
  });
  askServer(
    screen,
    () => ask(roleID),
    isAnswered => {
      screen.removeEvt(event);
      if (detail) then(detail);
      else if (isAnswered) tipsmanager.instance.flyMsg(text('couldNotLoadOpponent'));
    },
  );
}
