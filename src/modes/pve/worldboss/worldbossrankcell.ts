/*
 * Draws one ranking row for a player or a guild, told apart by roleID: it defaults to 0, and 0
 * means a guild. Visibility is set both on and off, so a row filled again doesn't keep showing a
 * picture that its new entry lacks.
 */
import type { KunlunRank } from '../../../../content/protocol/WorldBoss';
import type { Label, Part, Sprite } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { text } from '../../../foundation/clientdb';
import { guildmanager } from '../../../social/guild/guildmanager';
import { powerLine, rivalrow } from '../../../widgets/ranks/rivalrow';

/** A player, with his guild, or a guild by the damage dealt. A guild has its emblem in place of a face. */
export class worldbossrankcell extends rivalrow {
  img_guild!: Part<Sprite>;
  /** A player's guild and level. */
  img_symbol!: Part<Sprite>;
  text_guild!: Part<Label>;
  text_level!: Part<Label>;

  setData(
    rank: number,
    { roleID = 0, name, face = 1, frame, lvl, power, damage = 0, symbol, allianceName = '', level }: Partial<KunlunRank>,
    isOwn = false,
  ): void {
    this.showRival(
      { roleID, rank, name: name ?? allianceName, face, frame },
      text('bossDamage') + intToString(damage),
      roleID ? powerLine(power) : text('levelOf', level).trim(),
    );
    // Adds to the mark that showRival may have set, and never clears it.
    this.ground_own.node.active ||= isOwn;
    this.head.node.active = !!roleID;
    this.img_guild.node.active = !roleID && !!symbol;
    this.img_symbol.node.active = !!roleID && !!symbol;
    // Both pictures get the same path; the two lines above decide which is seen, and without a
    // symbol neither is.
    if (symbol) this.img_guild.path = this.img_symbol.path = guildmanager.instance.getGuildSymbolRes(symbol);
    this.text_guild.text = roleID && symbol ? allianceName : '';
    this.text_level.text = roleID ? text('levelOf', lvl).trim() : '';
  }
}
