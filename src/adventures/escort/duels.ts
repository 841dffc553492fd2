// The fight for a cart: one hero against one, each with his base attributes only.
import type { Hero } from '../../../content/protocol/Pet';
import type { BattleStart, BattleType } from '../../battle/battletypes';
import { heroes } from '../../battle/ports';
import { duellists } from '../../battle/specialteams';
import { player } from '../../foundation/ports';
import { scenemanager } from '../../foundation/scenemanager';
import { fighter } from '../../heroes/fighters';
import { petmanager } from '../../heroes/petmanager';
import { Server } from '../../net/csdefmanager';
import { SOLDIER_SIDE } from '../../rules/battle';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { bountymanager } from './bountymanager';

/**
 * Travels with the fight as its sceneParam, so that the result can be reported for the right job
 * and leave knows whose agency to open.
 */
export interface bountybattleparam {
  /** The owner of the job. */
  roleID: number;
  slot: number;
  horseNum: number;
  team: readonly number[];
}

/**
 * Both endings pass through here: win sends 1 and lose sends 0, with the values the fight was
 * started with.
 */
function report({ sceneParam }: BattleStart, result: 0 | 1): void {
  const { roleID, slot, horseNum, team }: bountybattleparam = sceneParam;
  Server.Bounty.startBattleTask(roleID, slot, horseNum, team, result);
}

export const duels: BattleType = {
  ours() {
    // A kind for which no hero is found becomes an empty array and drops out, so the team can be
    // shorter than the list.
    const team = bountymanager.instance.getMyTeamList().flatMap(kind => petmanager.instance.getPetByTypeID(kind) ?? []);
    // attr stands after the spread because it must replace the one that fighter may have set.
    const born = team.map(hero => ({ ...fighter(hero), attr: hero.getBaseAttr() }));
    return duellists(born, SOLDIER_SIDE.OUR);
  },
  enemies({ enemyData }, done) {
    // The cast checks nothing: whoever starts the fight must pass an array of heroes as enemyData.
    const guards = (enemyData as Hero[]).map(hero => heroes.readHero(hero.id, hero));
    done(duellists(guards, SOLDIER_SIDE.ENEMY));
  },
  panel: 'prefab/battle/duelpanel',
  rival: () => ({ name: bountymanager.instance.getBountyEnemyData()?.roleName ?? '' }),
  onDuel: (ours, enemies) => bountymanager.instance.setBountyBattleCount(ours, enemies),
  win: (_report, start) => report(start, 1),
  lose: (_report, start) => report(start, 0),
  spoils: () => ({ line: 'cartIsYours' }),
  leave(_options, { sceneParam: { roleID } }) {
    // A fight over the player's own job leads back to his own agency, any other to the agency of
    // the job's owner.
    if (roleID === player.getRoleID()) scenemanager.instance.changeViewBySysID(S.BOUNTY);
    else scenemanager.instance.changeViewBySysID(S.BOUNTY_OTHER, { roleID });
    // Puts the count back to 1 and 1, so that the numbers onDuel stored don't outlast this fight.
    bountymanager.instance.setBountyBattleCount(1, 1);
  },
};
