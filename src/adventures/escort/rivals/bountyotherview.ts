/*
 * Shows the agency of the player whose role ID receive was given. receive stores the ID and
 * empties the task list, query asks the server for that agency, and updateView draws what
 * bountymanager holds.
 */
import type { Label, Part } from '../../../engine';
import { player } from '../../../foundation/ports';
import { scenemanager } from '../../../foundation/scenemanager';
import { Server } from '../../../net/csdefmanager';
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
  }

  override receive({ roleID = 0 }: { roleID?: number } = {}): void {
    this.roleID = roleID;
    // Without this the tasks of the agency seen before could show under the new owner.
    bountymanager.instance.setOtherBountyDB({ otherTaskList: [] });
  }

  protected query(): void {
    if (this.roleID) Server.Bounty.queryOtherBounty(this.roleID);
  }

  protected updateView(): void {
    const agency = bountymanager.instance.getOtherBountyBaseData();
    // While a known owner's data is missing nothing is redrawn. With role ID 0 query asks for
    // nothing, so the hall is drawn without an owner, at level 1.
    if (!agency && this.roleID) return;
    const tasks = bountymanager.instance.getOtherBountTaskList();
    // One cart held by the player is enough to mark all the tasks of this agency.
    const isRob = tasks.some(({ enemyRoleId }) => enemyRoleId === player.getRoleID());
    this.text_owner.text = agency?.roleName ?? '';
    this.showHall(
      agency?.level ?? 1,
      tasks.map(task => ({ ...task, roleID: this.roleID, isRob })),
    );
  }
}
