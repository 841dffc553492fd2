/*
 * Checks the store's cached results, its joint writes and what follows a refused write, on a fake
 * disk that records what it is given. Paying commits at once; a change through the purse stays
 * open until a commit or rollback.
 */
import { expect, test, vi } from 'vitest';
import { Store } from './store';

function open() {
  const writes: object[] = [];
  // A commit hands over the live working copy, so it is cloned before later payments change it.
  const disk = { read: () => [], write: vi.fn((documents: object) => void writes.push(structuredClone(documents))), close() {} };
  const store = new Store(disk);
  const purse = (key: string) => store.get(key, () => ({ coins: 0 }));
  const pay = (key: string, coins: number) => {
    purse(key).coins += coins;
    store.commit();
  };
  return { store, disk, writes, purse, pay };
}

test('what is remembered follows every change of what it has read, and outlives no undone step', () => {
  const { store, purse, pay } = open();
  const work = vi.fn(() => purse('ann').coins);
  const doubled = () => store.remembered('doubled', () => 2 * store.remembered('coins', work));
  pay('ann', 1);
  expect(doubled()).toBe(2);
  pay('bob', 5);
  expect(doubled()).toBe(2);
  expect(work).toHaveBeenCalledOnce();

  pay('ann', 1);
  // Renewing the inner result first must not hide the change from the outer one, which has taken
  // over its sources.
  store.remembered('coins', work);
  expect(doubled()).toBe(4);
  // Not committed: 100 is worked out but not cached, so the 4 is still there after the rollback.
  purse('ann').coins = 50;
  expect(doubled()).toBe(100);
  store.rollback();
  expect(doubled()).toBe(4);
});

test('steps in one write reach the disk together, without those that were undone', () => {
  const { store, writes, purse, pay } = open();
  store.inOneWrite(() => {
    pay('ann', 1);
    store.inOneWrite(() => pay('bob', 2));
    purse('ann').coins = 99;
    store.rollback();
  });
  expect(writes).toEqual([{ ann: { coins: 1 }, bob: { coins: 2 } }]);
});

test('what the disk has refused of them goes with the next step', () => {
  const { store, disk, writes, pay } = open();
  disk.write.mockImplementationOnce(() => {
    throw new Error('full');
  });
  // The step stays committed in memory and is still marked as unwritten, so Bob's payment takes it
  // along.
  expect(() => store.inOneWrite(() => pay('ann', 1))).toThrow('full');
  pay('bob', 2);
  expect(writes).toEqual([{ ann: { coins: 1 }, bob: { coins: 2 } }]);
});
