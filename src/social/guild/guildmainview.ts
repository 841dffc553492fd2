/*
 * Shows the guild's land to a member and opens its parts. Loading gives each house an action and a
 * way to ask whether something waits there; after that, showGuild fills the strip with the guild's
 * particulars and refreshes the houses' marks on each redraw. The data comes from guildmanager,
 * which this screen keeps up to date by asking the server for guild info. The base class handles
 * the loss of membership.
 */
import type { Label, Node, Part, Sprite } from '../../engine';
import type { basetopview } from '../../foundation/basetopview';
import { text } from '../../foundation/clientdb';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { type hubhouse, showWaiting } from '../../main/city/hubhouse';
import { Server } from '../../net/csdefmanager';
import { SHOP } from '../../rules/shops';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { BUILDING, guildmanager } from './guildmanager';
import { guildview } from './guildview';
import { levelText, officeText } from './words';

/** The guild's land: five houses, each the door to a part of it. */
export class guildmainview extends guildview {
  node_top!: Part<basetopview>;
  hall!: Part<hubhouse>;
  ranking!: Part<hubhouse>;
  check_in!: Part<hubhouse>;
  shop!: Part<hubhouse>;
  raid!: Part<hubhouse>;
  node_guild!: Part<Node>;
  img_symbol!: Part<Sprite>;
  text_name!: Part<Label>;
  text_level!: Part<Label>;
  text_members!: Part<Label>;
  text_office!: Part<Label>;

  /**
   * Filled by addHouse while loading and read by showGuild, so a house that is not added there
   * gets no waiting mark from it.
   */
  private houses: hubhouse[] = [];

  override onLoad(): void {
    super.onLoad();
    // Both helpers return a handler instead of acting at once, so nothing opens until the house or
    // the return button is used.
    const popUp = (name: string) => () => tipsmanager.instance.showTip(`prefab/guild/${name}`);
    const go =
      (system: number, params = {}) =>
      () =>
        scenemanager.instance.changeViewBySysID(system, { ...params });
    this.addHouse(this.hall, BUILDING.HALL, popUp('guildinfotip'));
    this.addHouse(this.ranking, BUILDING.RANKING, popUp('guildranktip'));
    this.addHouse(this.check_in, BUILDING.CHECK_IN, popUp('guilddonatetip'));
    this.addHouse(this.shop, BUILDING.SHOP, go(S.SHOP2, { shopType: SHOP.GUILD }));
    this.addHouse(this.raid, BUILDING.RAID, go(S.GUILD_COPY));
    this.node_top.setHelpCfg(S.GUILD);
    this.node_top.setReturnClick(go(S.MAIN));
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.showGuild);
    this.keepAsked(() => Server.Alliance.info());
  }

  private addHouse(house: hubhouse, kind: number, enter: () => void): void {
    // The house gets a function, not a result, since the answer changes with applications,
    // check-in and raid fights.
    house.setData(enter, () => guildmanager.instance.isWaiting(kind));
    this.houses.push(house);
  }

  /** A new member, or a new office, can change the red points. */
  protected override onGuildChanged(): void {
    Server.Player.queryRedPoint();
  }

  private showGuild(): void {
    const manager = guildmanager.instance;
    // The record is empty for a player without a guild, so the name and the member count need
    // defaults here.
    const { alliance_name = '', symbol, level, member_num = 0 } = manager.getBaseInfo();
    // whoever has just left sees the list of guilds above this
    this.node_guild.active = manager.isMember();
    this.img_symbol.path = manager.getGuildSymbolRes(symbol);
    this.text_name.text = alliance_name;
    this.text_level.text = levelText(level);
    // Called without a level, getMaxMemberNum takes the guild's own: 12 members at a level with
    // room for 30 read "12/30".
    this.text_members.text = `${text('guildMemberCount')}${member_num}/${manager.getMaxMemberNum()}`;
    this.text_office.text = officeText(manager.getOffice());
    showWaiting(this.houses);
  }
}
