import type { Label, Part } from '../../../engine';
import { NET_EVT } from '../../../foundation/eventdef';
import { player } from '../../../foundation/ports';
import { scenemanager } from '../../../foundation/scenemanager';
import { Server } from '../../../net/csdefmanager';
import { queryServer } from '../../../net/waiting';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import { agencyhall } from '../agencyhall';
import { bountymanager } from '../bountymanager';

/** Somebody else's agency, seen by a robber. */
export class bountyotherview extends agencyhall {
  text_owner!: Part<Label>;

  private roleID = 0;

  override onLoad(): void {
    super.onLoad();
    this.node_basetop.setReturnClick(() => scenemanager.instance.changeViewBySysID(S.BOUNTY));
    this.addEvt([NET_EVT.BOUNTY_OTHER_QUERY, NET_EVT.BOUNTY_DISPATCH, NET_EVT.BOUNTY_UPDATE_OTHER_TASK], this.updateView);
    // after a lost connection the server resends only the player's own agency, so ask for this one again
    this.addEvt(NET_EVT.BOUNTY_QUERY, this.ask);
  }

  override receive({ roleID = 0 }: { roleID?: number } = {}): void {
    this.roleID = roleID;
    bountymanager.instance.setOtherBountyDB({ otherTaskList: [] });
  }

  protected query(): void {
    if (this.roleID) queryServer(() => Server.Bounty.queryOtherBounty(this.roleID));
    else this.showHall(1, []);
  }

  private updateView(): void {
    const agency = bountymanager.instance.getOtherBountyBaseData();
    if (!agency) return;
    const tasks = bountymanager.instance.getOtherBountTaskList();
    const isRob = tasks.some(({ enemyRoleId }) => enemyRoleId === player.getRoleID());
    this.text_owner.text = agency.roleName;
    this.showHall(
      agency.level,
      tasks.map(task => ({ ...task, roleID: this.roleID, isRob })),
    );
  }
}
