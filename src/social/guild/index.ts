// Guilds.
import { registerCurrency } from '../../foundation/clientdb';
import { commondefine } from '../../foundation/commondefine';
import { guild } from '../../foundation/ports';
import { guildmanager } from './guildmanager';

export function install(): void {
  registerCurrency(commondefine.ITEM_DONATE, () => guildmanager.instance.getSelfInfo().honor ?? 0);
  guild.fill({ isMember: () => !!guildmanager.instance.getBaseInfo().alliance_id });
}
