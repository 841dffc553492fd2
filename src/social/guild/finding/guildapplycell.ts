/*
 * Draws one guild that the player could join and lets him apply or withdraw his application.
 * setData keeps the entry and decides between the button to apply, the one to withdraw and the
 * stamp for a full guild. The listeners are registered once and read the entry when pressed, so
 * they follow the cell when it is given another guild.
 */
import type { GuildEntry } from '../../../../content/protocol/Alliance';
import type { Button, Label, Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { player } from '../../../foundation/ports';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { C } from '../../../rules/colours';
import { conditionText, levelToJoin } from '../entryrules';
import { guildmanager } from '../guildmanager';
import { confirm } from '../questions';
import { levelText } from '../words';

/** A guild in the list of those to join. */
export class guildapplycell extends basecomponent {
  img_symbol!: Part<Sprite>;
  text_name!: Part<Label>;
  text_level!: Part<Label>;
  text_leader!: Part<Label>;
  text_members!: Part<Label>;
  text_condition!: Part<Label>;
  img_full!: Part<Sprite>;
  btn_apply!: Part<Button>;
  btn_cancel!: Part<Button>;

  private guild!: GuildEntry;

  override onLoad(): void {
    super.onLoad();
    this.btn_apply.onClick(() => {
      // The button stays usable for a player of too low a level, so that pressing it tells him why
      // he can't apply; no request is sent.
      if (this.isTooLow) tipsmanager.instance.refuse(text('belowGuildEntryLevel'));
      else askServer(this.btn_apply, () => Server.Alliance.apply(this.guild.alliance_id));
    });
    this.btn_cancel.onClick(() => {
      // Taken out of the entry before the question opens. If the cell is given another guild while
      // the player decides, his answer still withdraws the application he was asked about.
      const { alliance_name, apply_id } = this.guild;
      confirm(text('askWithdrawApplication', alliance_name), () => Server.Alliance.cancel(apply_id));
    });
  }

  setData(guild: GuildEntry): void {
    // Must come first, because isTooLow, used below for the colour, reads the stored entry.
    this.guild = guild;
    const room = guildmanager.instance.getMaxMemberNum(guild.level);
    // The room depends on the guild's own level, not on that of the player's guild. With room for
    // 30, the guild counts as full from 30 members on.
    const isFull = guild.member_num >= room;
    this.img_symbol.path = guildmanager.instance.getGuildSymbolRes(guild.symbol);
    this.text_name.text = guild.alliance_name;
    this.text_level.text = levelText(guild.level);
    this.text_leader.text = text('labelled', text('guildLeader'), guild.leader_name);
    this.text_members.text = text('labelled', text('guildMembers'), `${guild.member_num}/${room}`);
    this.text_condition.text = text('labelled', text('guildEntryRule'), conditionText(guild.condition));
    this.text_condition.color = this.isTooLow ? C.shortInk : C.textSoft;
    this.img_full.node.active = isFull;
    // apply_id is 0 or empty while there is no application. A full guild shows the stamp alone,
    // even if an application is pending.
    this.btn_apply.node.active = !isFull && !guild.apply_id;
    this.btn_cancel.node.active = !isFull && guild.apply_id > 0;
  }

  private get isTooLow(): boolean {
    // A level equal to the rule is enough. For rules that don't go by level, levelToJoin gives 0,
    // so a player of level 1 or more passes.
    return player.getLevel() < levelToJoin(this.guild.condition);
  }
}
