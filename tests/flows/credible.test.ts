// What the server believes of reported damage: it fights with the same teams as the player's device.
import { expect, test } from 'vitest';
import type { Player } from '../../server/frame';
import { foeOf } from '../../server/modules/GuildFight';
import { foeOf as bossOf } from '../../server/modules/WorldBoss';
import { battleAgainst } from '../../server/shared/battles';
import type { battleconfig } from '../../src/battle/core/battleconfig';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { play } from '../driver';

/** All that decides a battle, as plain values. The order in which buffs come differs. */
const plain = ({ ourFightList, enemyFightList, battleZhenFaBuffList }: battleconfig) => {
  const teams = [...ourFightList, ...enemyFightList].map(team =>
    team.flatMap(one => {
      // Empty places drop out and the list closes up. No gap is lost by it, since battlePos still
      // says where each hero stands.
      if (!one) return [];
      const { petID, attr, battlePos, side, curHp, battleType, atkMode, isBoss, buffList, norSkill, bigSkill } = one;
      const buffs = buffList.map(([id, level]) => `${id}+${level}`).sort();
      return { petID, attr: { ...attr }, battlePos, side, curHp, battleType, atkMode, isBoss, buffs, skills: [norSkill?.getId(), bigSkill?.getId()] };
    }),
  );
  // The trip through JSON leaves bare data: undefined fields go, and a missing skill becomes null,
  // so that a hero without a big skill has skills [id, null] on both sides.
  return JSON.parse(JSON.stringify([teams, battleZhenFaBuffList?.[0]?.[0]]));
};

const { BattleGuildFight, BattleWorldBoss } = G_BATTLE_TYPE_TAB;
/**
 * Keys that are whole numbers come in ascending order, so the last one is the highest: of '2' and
 * '10' it is 10.
 */
const raidFoe = (p: Player) => foeOf(Number(Object.keys(p.my.GuildFight.best).at(-1)));
/**
 * There must be a fight under way, for begun is read unchecked. The test therefore calls this
 * after btn_skip is seen.
 */
const kunlunFoe = (p: Player) => bossOf(p, p.fight.begun!.memo as Parameters<typeof bossOf>[1]);

test.each([
  ['mid', 'GUILD_COPY', 'btn_challenge', BattleGuildFight, raidFoe],
  ['full', 'GUILD_COPY', 'btn_challenge', BattleGuildFight, raidFoe],
  ['full', 'WORLDBOSS', 'btn_battle', BattleWorldBoss, kunlunFoe],
] as const)('%s fights in %s with the same teams on both sides', async (who, screen, button, type, foe) => {
  const game = await play(who, 'en');
  game.open(screen);
  game.tap(button);
  game.see('btn_skip');
  expect(plain(battleAgainst(game.role, type, foe(game.role)))).toEqual(plain(game.client.fights.sides()));
});
