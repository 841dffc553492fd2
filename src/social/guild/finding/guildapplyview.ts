import type { GuildEntry } from '../../../../content/protocol/Alliance';
import type { Reply } from '../../../../content/schema';
import type { Button, EditBox, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { type TextName, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { WAS_CLOSED } from '../../../rules/guilds';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { guildmanager } from '../guildmanager';
import { guildapplycell } from './guildapplycell';

const POLL_SECONDS = 5;

/** The guilds that a player without one can join. As soon as he is a member, it gives way to the guild's land. */
export class guildapplyview extends basetip {
  btn_close!: Part<Button>;
  edit_name!: Part<EditBox>;
  btn_search!: Part<Button>;
  btn_back!: Part<Button>;
  btn_create!: Part<Button>;
  lv_guilds!: Part<hvlistview>;
  node_none!: Part<Node>;

  protected override _isAnim = false;
  protected override _isCanTouchMask = false;
  private guilds?: GuildEntry[];
  /** The results of a search, which are shown in place of the list. */
  private found: GuildEntry[] = [];

  override onLoad(): void {
    super.onLoad();
    this.btn_close.onClick(() => this.goTo(SYS_VIEW_ENUM.MAIN));
    this.btn_search.onClick(this.search, this);
    this.btn_back.onClick(() => this.showFound([]));
    this.btn_create.onClick(() => tipsmanager.instance.showTip('prefab/guild/guildcreatetip'));
    this.addEvt(NET_EVT.ALLIANCE_LISTING, this.onListing);
    this.addEvt(NET_EVT.ALLIANCE_SEARCH, ({ data }: Reply<'Alliance', 'onSearch'>) =>
      data.length ? this.showFound(data) : tipsmanager.instance.refuse(text('noGuildOfThatName')),
    );
    this.addEvt(NET_EVT.ALLIANCE_APPLY, ({ data }: Reply<'Alliance', 'onApply'>) => {
      if (data.apply_id) this.noteApplication(data.allianceID, data.apply_id, 'applicationSent');
    });
    this.addEvt(NET_EVT.ALLIANCE_CANCEL, ({ data }: Reply<'Alliance', 'onCancel'>) =>
      this.noteApplication(data.allianceID, 0, data.isRefused ? 'applicationDeclined' : 'applicationWithdrawn'),
    );
    this.addEvt(NET_EVT.ALLIANCE_INFO, this.enterIfMember);
    this.schedule(() => Server.Alliance.info(), POLL_SECONDS);
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.showGuilds);
    this.keepAsked(() => Server.Alliance.listing());
    Server.Alliance.info();
  }

  /** He may have become a member while the founding form lay above. */
  override onEnable(): void {
    super.onEnable();
    this.scheduleOnce(this.enterIfMember);
  }

  private search(): void {
    const name = this.edit_name.text.trim();
    // half an emoji can't be encoded
    if (name) Server.Alliance.search(encodeURI(name.replace(/\p{Surrogate}/gu, '')));
  }

  private onListing({ data }: Reply<'Alliance', 'onListing'>): void {
    this.guilds = data.list;
    // what was found stays, with what has become of the player's applications
    this.found = this.found.map(found => data.list.find(({ alliance_id }) => alliance_id === found.alliance_id) ?? found);
    if (data.tips === WAS_CLOSED) tipsmanager.instance.refuse(text('guildClosedTooSmall'));
  }

  private showFound(found: GuildEntry[]): void {
    this.found = found;
    this.lv_guilds.scrollToTop();
    this.redraw();
  }

  private showGuilds(): void {
    const isSearching = this.found.length > 0;
    const shown = isSearching ? this.found : (this.guilds ?? []);
    this.btn_back.node.active = isSearching;
    this.btn_create.node.active = !isSearching;
    this.node_none.active = !!this.guilds && !shown.length;
    this.lv_guilds.show(shown, guildapplycell, (cell, guild) => cell.setData(guild));
  }

  private noteApplication(guildID: number, applyID: number, words: TextName): void {
    for (const guild of [...(this.guilds ?? []), ...this.found]) if (guild.alliance_id === guildID) guild.apply_id = applyID;
    tipsmanager.instance.flyMsg(text(words));
  }

  /** Enters the guild once the player is a member, but not while this pop-up is hidden: a founder is led there by the founding pop-up. */
  private enterIfMember(): void {
    if (!guildmanager.instance.isMember() || !this.node.active) return;
    tipsmanager.instance.flyMsg(text('guildWelcomesYou', guildmanager.instance.getBaseInfo().alliance_name));
    this.goTo(SYS_VIEW_ENUM.GUILD);
  }

  private goTo(system: number): void {
    this.hide();
    scenemanager.instance.changeViewBySysID(system, { isClearTips: true });
  }
}
