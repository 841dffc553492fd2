/*
 * Steps the clock by hand to drive the preload queue, with a stubbed preloadResource that notes
 * each path and finishes only when the test calls arrive().
 */
import { afterEach, expect, test, vi } from 'vitest';
import { assets, clock, type Platform } from '../engine';
import { usePlatform } from '../engine/platform';
import { preloadLater } from './preloadlater';
import { resmanager } from './resmanager';

afterEach(() => vi.restoreAllMocks());

test('one asset is fetched at a time, when the screen has all it shows, and what was asked for last comes first', () => {
  // Without a screen, preloadLater would skip the queue and ask for both paths at once.
  usePlatform({ hasScreen: true } as Platform);
  const asked: string[] = [];
  let arrive = () => {};
  vi.spyOn(resmanager.instance, 'preloadResource').mockImplementation((_kind, path, done) => {
    asked.push(path);
    arrive = () => done!(null, null);
  });
  const seconds = (count: number) => {
    for (let step = 0; step < 10 * count; step++) clock.step(0.1);
  };

  const others = vi.spyOn(assets, 'isLoading', 'get').mockReturnValue(true);
  preloadLater('Prefab', ['town/shop', 'town/guild']);
  seconds(5);
  expect(asked).toEqual([]);
  others.mockReturnValue(false);
  seconds(5);
  expect(asked).toEqual(['town/shop']);
  preloadLater('Prefab', ['team/gear', 'town/guild']);
  seconds(5);
  expect(asked).toHaveLength(1);
  // Five arrivals for three assets: the surplus ones repeat the last callback and find nothing
  // waiting, so town/guild, though queued twice, is fetched once.
  for (let left = 5; left > 0; left--) {
    arrive();
    seconds(1);
  }
  expect(asked).toEqual(['town/shop', 'team/gear', 'town/guild']);
});
