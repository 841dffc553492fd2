import type { KunlunRank } from '../../../../content/protocol/WorldBoss';
import type { Part, Sprite } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { text } from '../../../foundation/clientdb';
import { guildmanager } from '../../../social/guild/guildmanager';
import { powerLine, rivalrow } from '../../../widgets/ranks/rivalrow';

/** A player or a guild by the damage dealt. A guild has its emblem in place of a face. */
export class worldbossrankcell extends rivalrow {
  img_guild!: Part<Sprite>;

  setData(rank: number, { roleID = 0, name, face = 1, frame, power, damage = 0, symbol, allianceName = '', level }: Partial<KunlunRank>, isOwn = false): void {
    const note = roleID ? `${powerLine(power)}  ${allianceName}` : text('levelOf', level);
    this.showRival({ roleID, rank, name: name ?? allianceName, face, frame }, text('bossDamage') + intToString(damage), note.trim());
    this.ground_own.node.active ||= isOwn;
    this.head.node.active = !!roleID;
    this.img_guild.node.active = !roleID && !!symbol;
    if (symbol) this.img_guild.path = guildmanager.instance.getGuildSymbolRes(symbol);
  }
}
