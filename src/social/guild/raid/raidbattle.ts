// A fight of the Guild Raid. Won or lost, its damage is reported and paid.
import type { BattleReport, BattleType } from '../../../battle/battletypes';
import { loadFoes } from '../../../battle/fightlists';
import { asGreatFoes } from '../../../battle/specialteams';
import { scenemanager } from '../../../foundation/scenemanager';
import { Server } from '../../../net/csdefmanager';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { guildmanager } from '../guildmanager';
import { hurtLevel } from './chests';

const BACKGROUND = 4004;
/**
 * Used for a win and a loss alike, and has to equal the path under which the tip's prefab is
 * defined.
 */
export const RESULT_TIP = 'prefab/guild/guildcopywintip';

/**
 * Serves as both win and lose. The damage sent is the total kept in guildmanager, not a figure
 * from the battle report, so nothing may reset it before the fight has been reported.
 */
function report({ power, checkList, attrs }: BattleReport): void {
  const manager = guildmanager.instance;
  Server.GuildFight.challenge(manager.getGuildBoss(), manager.getBossHurt(), power, checkList, attrs);
}

function addHurt(damage: number): void {
  const manager = guildmanager.instance;
  // Fractions are cut per hit: 10.6 is passed on as 10.
  manager.updateBossHurt(Math.floor(damage));
  // Must follow the damage update, since the level is worked out from the damage just stored.
  manager.updateBossHurtLevel(hurtLevel(manager.getGuildBoss(), manager.getBossHurt()));
}

/** enemyData is the foes by place. */
export const raidbattle: BattleType = {
  enemies({ enemyData }, done) {
    // Clears what the previous fight left, before any hit of this one can be counted.
    guildmanager.instance.resetBossHurt();
    // Adds no damage, but works out the level for the current boss, so a fight without a single
    // hit on the boss still ends with a level of its own.
    addHurt(0);
    // loadFoes takes a list of teams, so the single team is wrapped. The fight gets its foes
    // through done, once they are loaded.
    loadFoes([enemyData], teams => done(asGreatFoes(teams)));
  },
  background: () => BACKGROUND,
  panel: 'prefab/battle/guildbossbar',
  // Only changes to a boss's health count; those of other soldiers are ignored.
  onHp: ({ soldier, dg }) => soldier.soldierCfg.isBoss && addHurt(dg),
  win: report,
  lose: report,
  resultTip: { win: RESULT_TIP, lose: RESULT_TIP },
  leave() {
    const guild = guildmanager.instance;
    // whoever was removed during the fight can't go back to the raid
    if (guild.isMember()) scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.GUILD_COPY, { boss: guild.getGuildBoss() });
    else scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.MAIN);
  },
};
