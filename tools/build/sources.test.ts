import { expect, test } from 'vitest';
import { type Bundled, printOf } from './sources';
import type { Graph } from './vite';

const ART: Graph = {
  tower: { code: 'a', imports: ['ways'] },
  ways: { code: 'b', imports: ['screens', 'tower'] },
  screens: { code: 'c', imports: [] },
  mine: { code: 'd', imports: ['screens'] },
};
const print = (changes: Graph = {}, screens = [1]) => printOf({ graph: { ...ART, ...changes } } as Bundled, 'tower', { screens });

test("a file's print changes with all that it can reach, and with nothing else", () => {
  expect(print({ mine: { code: 'other', imports: [] } })).toBe(print());
  expect(print({ screens: { code: 'other', imports: [] } })).not.toBe(print());
  expect(print({}, [1, 2])).not.toBe(print());
});
