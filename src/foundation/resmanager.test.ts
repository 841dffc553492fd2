/*
 * Checks on a headless engine which bundle answers a path and how references to an asset are
 * counted and given back. Three bundles hold config/a with different contents, so the answer
 * itself tells where it came from. The tests share one manager, which is therefore emptied and
 * given its bundles again before each of them.
 */
import { beforeEach, expect, test } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import type { Headless } from '../engine';
import { AssetType, resmanager } from './resmanager';

const { instance: res } = resmanager;
const { JsonAsset, TextAsset } = AssetType;
let engine: Headless;

beforeEach(() => {
  engine = engineOn({
    login: { JsonAsset: { 'config/a': 'login', 'config/b': 'login' } },
    res: { JsonAsset: { 'config/a': 'res' }, TextAsset: { 'config/a': 'text', 'protocol/Guide': '{}', 'protocol/Pet': '{}' } },
    en: { JsonAsset: { 'config/a': 'en' } },
  });
  res.init();
  for (const name of ['login', 'res', 'en']) {
    // Each bundle must have arrived before the next is asked for, since the order of arrival
    // decides which one wins.
    res.loadBundle(name);
    engine.step();
    engine.step();
  }
});

function load(path: string, kind: 'JsonAsset' | 'TextAsset' = JsonAsset) {
  let answer: unknown;
  res.loadResource(kind, path, (error, asset) => (answer = error ? error.message : asset));
  engine.run(0.1);
  return answer;
}
const refs = () => res.getResources(JsonAsset, 'config/a')?.refs ?? 0;
const handIn = (assetType: 'JsonAsset' | 'TextAsset' = JsonAsset) => res.addRemoveResCache({ assetPath: 'config/a', assetType, time: 20 });

test('the bundle that came last answers a path', () => {
  expect(load('config/a')).toMatchObject({ json: 'en' });
  expect(load('config/b')).toMatchObject({ json: 'login' });
  expect(load('config/c')).toBe('遍历bundle，未发现资源----> config/c');
  expect(load('')).toBe('path is null');
  // This must also drop the cached asset of en with its references, or the next load would be
  // answered from the cache.
  res.removeBundle('en');
  expect(load('config/a')).toMatchObject({ json: 'res' });
});

test('two loads at once count twice and keep one asset; each hand-in gives back one', () => {
  const found: unknown[] = [];
  // The engine doesn't run between the two, so neither finds the asset cached.
  for (let i = 0; i < 2; i++) res.loadResource(JsonAsset, 'config/a', (_error, asset) => found.push(asset));
  engine.run(0.1);
  expect(found[0]).toBe(found[1]);
  expect(refs()).toBe(2);
  handIn();
  res.checkRemoveCacheSchedule(15);
  expect(refs()).toBe(2);
  handIn(); // the first goes at once, the wait begins again
  expect(refs()).toBe(1);
  // The second hand-in set the wait back to 20 seconds: 15 leave 5, and the 5 below bring it to 0,
  // which releases the last reference.
  res.checkRemoveCacheSchedule(15);
  expect(refs()).toBe(1);
  res.checkRemoveCacheSchedule(5);
  expect(res.getResources(JsonAsset, 'config/a')).toBeNull();
});

test('assets of two kinds under one path wait apart', () => {
  load('config/a');
  load('config/a', TextAsset);
  handIn();
  // The kind is part of the key, so this starts a wait of its own instead of releasing the JSON
  // asset at once.
  handIn(TextAsset);
  expect(refs()).toBe(1);
  expect(res.getResources(TextAsset, 'config/a')?.refs).toBe(1);
});

test('a folder is loaded as a whole and found by name', () => {
  res.loadResourceAll(TextAsset, 'protocol');
  engine.run(0.1);
  expect(res.getResources(TextAsset, 'protocol/Guide')?.refs).toBe(1);
});

test.each([
  ['ui/common/common_102', 'common_102'],
  ['ui/common/common_102.png', 'common_102'],
  ['ui/common/common_102/spriteFrame', 'common_102'],
  ['alone', 'alone'],
  [null, ''],
])('the name of %s is %s', (path, name) => {
  expect(res.getResourcesName(path)).toBe(name);
});
