// Guilds.
import { guild } from '../../foundation/ports';
import { guildmanager } from './guildmanager';

export function install(): void {
  guild.fill({ isMember: () => !!guildmanager.instance.getBaseInfo().alliance_id });
}
