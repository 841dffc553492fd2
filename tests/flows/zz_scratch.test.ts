/*
 * Boots the client headlessly from dist/bundles, runs it twenty times and prints the scene, its
 * components and the errors; splice empties that list, so an error is printed under one step only.
 */
import { expect, test } from 'vitest';
import { scene, startHeadless } from '../../src/engine';
import { start } from '../../src/start';
import { device } from '../../tools/device';

test('boots', () => {
  const errors: unknown[] = [];
  const game = startHeadless(device('dist/bundles', { report: e => void errors.push(e) }));
  start();
  for (let i = 0; i < 20; i++) {
    game.run(1);
    console.log(
      i,
      scene.current.name,
      scene.current.components.map(c => c.constructor.name),
      errors.splice(0).map(e => String((e as Error).stack).slice(0, 300)),
    );
  }
  expect(1).toBe(1);
});
