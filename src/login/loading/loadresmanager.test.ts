/*
 * Starts loading twice with a reset between, and holds back the assets' callbacks to deliver them
 * late.
 */
import { expect, test, vi } from 'vitest';
import { resmanager } from '../../foundation/resmanager';
import { loadresmanager } from './loadresmanager';

test('what an abandoned entry has asked for does not move the bar of the next', () => {
  const arrivals: (() => void)[] = [];
  vi.spyOn(resmanager.instance, 'preloadResource').mockReturnValue();
  vi.spyOn(resmanager.instance, 'loadResource').mockImplementation((_kind, _path, done) => void arrivals.push(() => done?.(null, null)));
  const { instance } = loadresmanager;
  instance.loadAllRes();
  // splice also empties the array, so afterwards arrivals[0] belongs to the second entry.
  const late = arrivals.splice(0);
  instance.reset();
  instance.loadAllRes();
  for (const arrive of late) arrive();
  expect(instance.getloadIndex()).toBe(0);
  arrivals[0]();
  // The first request is a counted asset, which weighs 10.
  expect(instance.getloadIndex()).toBe(10);
});
