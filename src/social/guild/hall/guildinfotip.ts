/*
 * Shows the guild's standing at the top of the hall and switches between three pages below it. The
 * pages are loaded with the hall, and a tab only changes which of their nodes is active. The head
 * is drawn from guildmanager by showGuild on each redraw, whichever page is open.
 */
import type { Button, Label, Node, Part, ProgressBar, Sprite } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basetip } from '../../../foundation/basetip';
import { clientdb, text } from '../../../foundation/clientdb';
import { constants } from '../../../rules/constants';
import type { c_uitablist } from '../../../widgets/lists/c_uitablist';
import { guildmanager } from '../guildmanager';
import { levelText } from '../words';
import type { guildmemberapplyview } from './guildmemberapplyview';
import type { guildmemberview } from './guildmemberview';
import type { guildnoteview } from './guildnoteview';

/**
 * The order must match the page lists in onLoad and start, since a tab finds its page by index: 0
 * members, 1 log, 2 requests.
 */
const TABS = ['guildMembersTab', 'guildLogTab', 'guildRequestsTab'] as const;

/** The hall: how the guild stands, and below that its members, its log or who wants to join. */
export class guildinfotip extends basetip {
  panel!: Part<Sprite>;
  well!: Part<Sprite>;
  btn_close!: Part<Button>;
  text_name!: Part<Label>;
  text_level!: Part<Label>;
  text_exp!: Part<Label>;
  bar_exp!: Part<ProgressBar>;
  text_honor!: Part<Label>;
  text_members!: Part<Label>;
  tabs!: Part<c_uitablist>;
  point_requests!: Part<Node>;
  members!: Part<guildmemberview>;
  log!: Part<guildnoteview>;
  requests!: Part<guildmemberapplyview>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    // The grounds are handed over here, before start opens the first page.
    for (const page of [this.members, this.log, this.requests]) page.grounds = [this.panel.node, this.well.node];
  }

  override start(): void {
    super.start();
    this.tabs.setTabTitleList(TABS.map(name => text(name)));
    this.tabs.setTabClickFunc(chosen => {
      for (const [i, page] of [this.members, this.log, this.requests].entries()) page.node.active = i === chosen;
    });
    // The pages start hidden, so a first tab has to be chosen, and only after the click function
    // is set.
    this.tabs.gotoTab(0, true);
    this.keepDrawn(this.showGuild);
  }

  private showGuild(): void {
    const manager = guildmanager.instance;
    const amount = (n = 0) => intToString(n);
    const { alliance_name = '', level, exp = 0, member_num = 0 } = manager.getBaseInfo();
    // A need of 0 means the top level. Both uses below test for it, which also keeps the bar from
    // dividing by zero: 300 of 1200 gives 0.25, the top level a full bar.
    const need = manager.getNeedExp(level);
    this.text_name.text = alliance_name;
    this.text_level.text = levelText(level);
    this.text_exp.text = need
      ? text('labelled', text('guild') + text('guildExp'), `${amount(exp)}/${amount(need)}`)
      : text('labelled', text('guild'), text('barAtMaxLevel'));
    this.bar_exp.progress = need ? exp / need : 1;
    // The label is the donation item's own name from the client tables; missing honour is written
    // as 0 through the default in amount.
    this.text_honor.text = text('labelled', clientdb.instance.getDataByID(constants.ITEM_DONATE)?.getBase().name, amount(manager.getSelfInfo().honor));
    this.text_members.text = `${text('membersLabel')}${member_num}/${manager.getMaxMemberNum()}`;
    // Ordinary members don't get this point, as guildmanager requires a higher office besides
    // waiting applications.
    this.point_requests.active = manager.isAllianceApplyAvaliable();
  }
}
