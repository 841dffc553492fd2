import { expect, test } from 'vitest';
import { play } from '../driver';

const VISITS = 80;

test.each(['TEAM', 'EQUIP_GENIUS', 'BAG', 'prefab/tips/confirmtip'])('%s leaves nothing behind, however often it is opened', async screen => {
  const game = await play('mid');
  const alive = () => game.client.counters();
  const visit = (times: number) => {
    for (let i = 0; i < times; i++) {
      game.open(screen);
      game.open('ONHOOK', { isClearTips: true });
    }
    game.seconds(5);
    return alive();
  };
  const before = visit(3);
  game.open(screen);
  expect(alive().nodes - before.nodes, 'nodes that it adds').toBeGreaterThan(10);
  const after = visit(VISITS);
  // what flies about on the main scene comes and goes; a leak would be there once for each visit
  for (const key of Object.keys(before) as (keyof typeof before)[]) expect(after[key] - before[key], key).toBeLessThan(VISITS / 2);
});
