// The accounts mid and full are what the README says, and fit the world around them.
import { expect, test } from 'vitest';
import { usualPower } from '../../src/rules/neighbours';
import { stageNumber } from '../../src/rules/pacing';
import { visit } from '../../tests/support/testclient';
import { teamPower } from '../shared/heroes';
import { lastStage } from '../shared/income';
import { READY } from '../shared/tasks';

test.each([
  ['mid', 294, { 4: 25, 5: 23 }, [0.9, 1.1]],
  // full has nearly everything, so he is stronger than the usual player of his level
  ['full', 1599, { 8: 75 }, [1.1, 1.4]],
])('%s has one hero of each kind, tasks to take, and about the power of his neighbours', async (account, stage, qualities, [least, most]) => {
  const { p } = await visit(account);
  const heroes = Object.values(p.my.Pet.heroes);
  const counts: Record<number, number> = {};
  for (const { quality } of heroes) counts[quality] = (counts[quality] ?? 0) + 1;
  expect([stageNumber(lastStage(p)), counts]).toEqual([stage, qualities]);
  expect(new Set(heroes.map(({ id }) => id)).size).toBe(heroes.length);
  expect(Object.values(p.my.ActivityMission.data).filter(({ s }) => s === READY)).toHaveLength(4);

  const share = teamPower(p) / usualPower(p.my.Player.level);
  expect(share).toBeGreaterThan(least);
  expect(share).toBeLessThan(most);
});
