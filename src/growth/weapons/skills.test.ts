/*
 * Checks by simulation that each weapon's skill at WEAPON_STARS is worth having. The same 100
 * seeds are fought without a skill and with each one, so the sums differ by the skill and not by
 * the choice of fights.
 */
import { beforeAll, expect, test } from 'vitest';
import shenbingstarlevel from '../../../content/tables/shenbingstarlevel';
import { weapons } from '../../../content/world/weapons';
import { readBattleTables } from '../../../server/shared/battletables';
import { rowOf } from '../../../server/shared/tables';
import { someBattle } from '../../../tests/support/battles';
import { battlecore } from '../../battle/core/battlecore';
import { buffRefs } from '../../battle/core/tables';
import { WEAPON_STARS } from '../../rules/weapons';

beforeAll(readBattleTables);

/** By how much life our side ends ahead, over many fights in which all of it has this skill. */
function lead(skill = ''): number {
  let sum = 0;
  for (let seed = 1; seed <= 100; seed++) {
    const config = someBattle(seed);
    for (const ours of config.ourFightList[0]) ours!.buffList = buffRefs(skill);
    const battle = new battlecore(config, seed);
    battle.run();
    // The first six soldiers count for us, the rest against. One of ours at half life and a foe at
    // a quarter add 0.5 - 0.25 = 0.25.
    for (const [i, soldier] of battle.soldierList.entries()) sum += ((i < 6 ? 1 : -1) * soldier.getCurHp()) / soldier.attr.getHp();
  }
  return sum;
}

test('the skill of every weapon helps in fights', () => {
  const bare = lead();
  for (const { id, state } of weapons) expect.soft(lead(rowOf(shenbingstarlevel, 100 * id + WEAPON_STARS)!.unlockSkillId), state).toBeGreaterThan(bare);
});
