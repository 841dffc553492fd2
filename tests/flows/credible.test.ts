// What the server believes of reported damage: it fights with the same teams as the player's device.
import { expect, test } from 'vitest';
import { foeOf } from '../../server/modules/GuildFight';
import { battleAgainst } from '../../server/shared/battles';
import type { battleconfig } from '../../src/battle/core/battleconfig';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { play } from '../driver';

/** All that decides a battle, as plain values. The order in which buffs come differs. */
const plain = ({ ourFightList, enemyFightList, battleZhenFaBuffList }: battleconfig) => {
  const teams = [...ourFightList, ...enemyFightList].map(team =>
    team.flatMap(one => {
      if (!one) return [];
      const { petID, attr, battlePos, side, curHp, battleType, atkMode, isBoss, buffList, norSkill, bigSkill } = one;
      const buffs = buffList.map(([id, level]) => `${id}+${level}`).sort();
      return { petID, attr: { ...attr }, battlePos, side, curHp, battleType, atkMode, isBoss, buffs, skills: [norSkill?.getId(), bigSkill?.getId()] };
    }),
  );
  return JSON.parse(JSON.stringify([teams, battleZhenFaBuffList?.[0]?.[0]]));
};

test.each(['mid', 'full'])('%s meets the raid boss with the same team on both sides', async who => {
  const game = await play(who, 'en');
  game.open('GUILD_COPY');
  game.tap('btn_challenge');
  game.see('btn_skip');
  const boss = Number(Object.keys(game.role.my.GuildFight.best).at(-1));
  const config = battleAgainst(game.role, G_BATTLE_TYPE_TAB.BattleGuildFight, foeOf(boss));
  expect(plain(config)).toEqual(plain(game.client.fights.sides()));
});
