// Guilds. finding/ is for who has none; guildmainview is the guild's land, with hall/, checkin/, raid/ and the ranking behind its doors.
import { registerBattleType } from '../../battle/battletypes';
import { registerCurrency } from '../../foundation/clientdb';
import { commondefine } from '../../foundation/commondefine';
import { guild } from '../../foundation/ports';
import { summary } from '../../main/ports';
import { registerSystem } from '../../main/system/systemmanager';
import { G_BATTLE_TYPE_TAB } from '../../rules/battle';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { guildmanager } from './guildmanager';
import { raidbattle } from './raid/raidbattle';

/**
 * Connects the guild to the rest of the game, which then reaches it through registries and ports.
 * What is registered are functions, so guildmanager is asked for its state at the time of each
 * call and not once during installation.
 */
export function install(): void {
  // Makes the player's honor in the guild the amount of ITEM_DONATE; while it isn't known, the
  // amount is 0.
  registerCurrency(commondefine.ITEM_DONATE, () => guildmanager.instance.getSelfInfo().honor ?? 0);
  // Fills the port through which others can ask about the guild without importing this folder.
  guild.fill({ isMember: () => guildmanager.instance.isMember(), getBaseInfo: () => guildmanager.instance.getBaseInfo() });
  registerSystem(SYS_VIEW_ENUM.GUILD, { hub: SYS_VIEW_ENUM.MAIN, isRedPoint: () => guildmanager.instance.isRedPoint() });
  registerBattleType(G_BATTLE_TYPE_TAB.BattleGuildFight, raidbattle);
  // Shares out the guild's values in a summary: applications, raid fights and contributions go to
  // separate parts of the manager.
  summary.add(({ allianceApplyNum, challengeNum, chargeAward, chargeLvl, point }) => {
    // Looked up on each summary, not when the callback is added.
    const manager = guildmanager.instance;
    manager.setAllianceApplyNum(allianceApplyNum);
    manager.updateFightDB({ challengeNum });
    manager.updateChargeInfo({ chargeAward, chargeLvl, point });
  });
}
