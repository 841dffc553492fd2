import { expect, test } from 'vitest';
import { visit } from '../../tests/support/testclient';
import { modules } from '../frame';

test.each([
  ['whoever has asked nobody in yet has the tutorial again', 0, 0],
  ['whoever is past its first steps keeps his peace', 1, -1],
])('in a save that calls the tutorial finished after its first sentence, %s', async (_, drawCount, step) => {
  const { p } = await visit('newcomer');
  p.my.Guide.id = -1;
  p.my.PetBox.drawCount = drawCount;
  modules.get('Guide')!.renew!(p);
  expect(p.my.Guide.id).toBe(step);
});
