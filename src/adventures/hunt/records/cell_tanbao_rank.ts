/*
 * Fills a ranking row for either a player or a guild, told apart by whether the entry has a
 * roleID. Both go through the shared showRival with different words; the pictures, score and
 * server name are then set here.
 */
import type { HuntRankEntry } from '../../../../content/protocol/TreasureHunt';
import type { Label, Part, Sprite } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { text } from '../../../foundation/clientdb';
import { logindata } from '../../../net/logindata';
import { constants } from '../../../rules/constants';
import { guildmanager } from '../../../social/guild/guildmanager';
import { rivalrow } from '../../../widgets/ranks/rivalrow';
import { showIcon } from '../../../widgets/showicon';

/** A player or a guild by the week's Hunt Points. A guild has its emblem in place of a face. */
export class cell_tanbao_rank extends rivalrow {
  img_guild!: Part<Sprite>;
  img_symbol!: Part<Sprite>;
  text_score!: Part<Label>;
  text_server!: Part<Label>;

  setData(rank: number, entry: Partial<HuntRankEntry>, isOwn: boolean): void {
    // The entry may be partial, so missing fields get defaults. A guild's entry ends up with
    // roleID 0, which selects the guild branch below.
    const { roleID = 0, name = '', face = 1, frame, symbol, allianceName = '', level, score = 0 } = entry;
    const guilds = guildmanager.instance;
    if (roleID) this.showRival({ roleID, rank, name, face, frame }, text('levelOf', entry.lvl).trim(), allianceName);
    else {
      // A guild shows its members against the most its level allows, such as 24/30, where a player
      // shows his guild's name.
      const members = `${text('membersLabel')}${entry.allianceMemberNum}/${guilds.getMaxMemberNum(level)}`;
      this.showRival({ roleID, rank, name: `${allianceName} ${text('levelOf', level).trim()}`, face }, text('leaderLabel') + entry.allianceLeaderName, members);
    }
    // Each part is switched both on and off, since the same row can show a player and later a
    // guild, as the player's own row does when the tab changes.
    this.ground_own.node.active = isOwn;
    this.head.node.active = !!roleID;
    this.img_guild.node.active = !roleID;
    this.img_symbol.node.active = !!roleID && !!symbol;
    // Both pictures get the same path, as only one is visible: the small one beside a player's
    // face, the large one for a guild.
    if (symbol) this.img_guild.path = this.img_symbol.path = guilds.getGuildSymbolRes(symbol);
    showIcon(this.text_score, constants.ITEM_CRUISESCORE);
    this.text_score.text = intToString(score, 100_000);
    this.text_server.text = logindata.instance.getGameServerName(entry.serverId);
  }
}
