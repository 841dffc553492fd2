/*
 * Fills the page of applications and sends the officers' answers. The list arrives by the
 * ALLIANCE_APPLYLIST event and is kept in applications, from which updatePage draws the rows; each
 * row gets a callback that leads back to answer. After an answer the list is asked for anew
 * instead of being changed here, so what is shown comes from the server.
 */
import type { GuildApplication } from '../../../../content/protocol/Alliance';
import type { Reply } from '../../../../content/schema';
import type { Button, Label, Node, Part } from '../../../engine';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { OFFICE } from '../../../rules/guilds';
import { conditionText } from '../entryrules';
import { guildmanager } from '../guildmanager';
import { guildmemberapplycell } from './guildmemberapplycell';
import { hallpage } from './hallpage';

/** Who wants to join, and whom the guild lets in. */
export class guildmemberapplyview extends hallpage {
  node_none!: Part<Node>;
  text_condition!: Part<Label>;
  btn_condition!: Part<Button>;

  /**
   * Undefined until the first list arrives, which keeps "not known yet" apart from "nobody has
   * applied".
   */
  private applications?: GuildApplication[];

  override onLoad(): void {
    super.onLoad();
    this.btn_condition.onClick(() => {
      const { condition } = guildmanager.instance.getBaseInfo();
      // The condition is the one read at the click. Choosing the same one again sends no request.
      tipsmanager.instance.showGuildJoinConditionTip(condition, chosen => chosen !== condition && Server.Alliance.notice('', '', chosen));
    });
    this.addEvt(NET_EVT.ALLIANCE_APPLYLIST, ({ data }: Reply<'Alliance', 'onApplyList'>) => {
      this.applications = data;
    });
  }

  protected ask(): void {
    Server.Alliance.applyList(1);
  }

  protected updatePage(): void {
    const manager = guildmanager.instance;
    this.text_condition.text = text('labelled', text('guildEntryRule'), conditionText(manager.getBaseInfo().condition));
    this.btn_condition.node.active = manager.getOffice() === OFFICE.LEADER;
    // While the list is undefined the comparison gives false, so the notice doesn't flash up
    // before the server has replied.
    this.node_none.active = this.applications?.length === 0;
    // The closure ties each row to its own application, so the answer carries the right apply_id
    // even though cells know nothing of ids.
    this.rows.show(this.applications ?? [], guildmemberapplycell, (cell, application) =>
      cell.showApplication(application, isAccepted => this.answer(application, isAccepted)),
    );
  }

  /** Answers an application, and asks for the list again whatever the result: another officer may have been quicker. */
  private answer({ apply_id }: GuildApplication, isAccepted: boolean): void {
    // The reply may come after the page has gone, hence the check of isValid before asking again.
    askServer(
      `application ${apply_id}`,
      () => (isAccepted ? Server.Alliance.join(apply_id) : Server.Alliance.reject(apply_id)),
      () => this.isValid && this.askAnew(),
    );
  }
}
