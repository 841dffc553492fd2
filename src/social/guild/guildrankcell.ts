/*
 * Fills one ranking row from a guild's record, both for the rows of the list and for the player's
 * own row beneath it.
 */
import type { GuildEntry } from '../../../content/protocol/Alliance';
import type { Label, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { C } from '../../rules/colours';
import type { rankplace } from '../../widgets/ranks/rankplace';
import { guildmanager } from './guildmanager';
import { levelText } from './words';

/** A guild in the ranking; the player's own is gold. */
export class guildrankcell extends basecomponent {
  ground_own!: Part<Sprite>;
  place!: Part<rankplace>;
  img_symbol!: Part<Sprite>;
  text_name!: Part<Label>;
  text_leader!: Part<Label>;
  text_members!: Part<Label>;

  setData(rank: number, guild: Partial<GuildEntry>, isOwn: boolean): void {
    // The defaults cover fields that are undefined, as in the empty record of a player without a
    // guild: he gets the substitute text for both names, level 1 and one member.
    const { alliance_name = text('noGuildLeader'), leader_name = text('noGuildLeader'), level = 1, member_num = 1, symbol } = guild;
    const room = guildmanager.instance.getMaxMemberNum(level);
    this.ground_own.node.active = isOwn;
    this.place.show(rank);
    this.img_symbol.path = guildmanager.instance.getGuildSymbolRes(symbol);
    this.text_name.text = `${alliance_name}  ${levelText(level)}`;
    this.text_leader.text = text('leaderLabel') + leader_name;
    this.text_members.text = `${member_num}/${room}`;
    // A full guild counts as short of room: 29/30 is drawn in the gain ink, 30/30 in the short
    // one.
    this.text_members.color = member_num < room ? C.gainInk : C.shortInk;
  }
}
