/*
 * Checks how ways are sorted and which are dropped, with a small obtainway table and stubbed ports
 * in place of the game. The player is at level 20, and each row of the table stands for one rule.
 */
import { beforeEach, expect, test } from 'vitest';
import { clientdb } from '../../foundation/clientdb';
import { activities, player, shops, systems } from '../../foundation/ports';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { obtainmanager } from './obtainmanager';

const { instance } = obtainmanager;
const way = (id: number, jump: number, openLevel: number, jumpParam = '') => ({ id, jump, openLevel, jumpParam, name: '', descr: '', folder: '', code: '' });

beforeEach(() => {
  clientdb.instance.setServerCfg({
    obtainway: {
      1: way(1, S.ARENA, 50),
      2: way(2, S.TOWER_MAIN, 5),
      3: way(3, S.SHOP, 99, '{"shopType":101}'),
      4: way(4, S.SHOP, 1, '{"shopType":102}'),
      5: way(5, S.DAILY_ACTIVITY, 1, '{"activity":301}'),
      6: way(6, S.DAILY_ACTIVITY, 1, '{"activity":302}'),
      7: way(7, S.TEAM, 1, 'no JSON'),
      8: way(8, S.GUILD, 1),
    },
  });
  player.fill({ getLevel: () => 20 });
  systems.fill({ isOpenSys: id => id !== S.GUILD });
  shops.fill({ isShopOpen: type => ({ isOpen: type === 101, openLv: 0 }) });
  // needLevel equals the player's level, so 301 is just open; 302 has no configuration and its way
  // is dropped.
  activities.fill({ getActivityConfigByID: activity => (activity === 301 ? { activity, showLevel: 1, needLevel: 20 } : null) });
});

test('open ways come first; shops and activities decide for themselves; what the server does not run is left out', () => {
  const ways = instance.sorted([1, 2, 3, 4, 5, 6, 7, 8, 99], 43001);
  // Closed ways are written as negative ids. Way 99 has no row and is missing too.
  expect(ways.map(({ row, isOpen }) => (isOpen ? row.id : -row.id))).toEqual([2, 3, 5, 7, -1, -4, -8]);
});
