/*
 * Checks that the bodies of the Night Run's monsters have the clips wait, run and die. A spawner
 * is made for each table row except the world boss, and each spawner creates one monster.
 */
import { expect, test } from 'vitest';
import gathermonster from '../../content/tables/gathermonster';
import type { enemybody } from '../../src/minigames/gather/enemies/enemybody';
import { ENEMY_TYPE } from '../../src/minigames/gather/gatherdefine';
import { play } from '../driver';

test('every monster of the Night Run has a look that can stand, run and fall', async () => {
  const game = await play('mid');
  const { night } = game.client;
  night.run().onGatherStart();
  game.seconds(1);
  const spawners = gathermonster.rows.filter(row => row.type !== ENEMY_TYPE.世界BOSS).map(({ id }) => night.spawner({ id: id! }));
  game.seconds(1);
  const monsters = spawners.map(spawner => spawner.createEnemy());
  game.seconds(0.2);
  for (const monster of monsters) {
    // The cast reaches body, which the monster's own type doesn't offer here.
    const { body } = monster as unknown as { body: enemybody };
    for (const clip of ['wait', 'run', 'die']) expect(body.has(clip), `${monster.enemyCfg.code} ${clip}`).toBe(true);
  }
});
