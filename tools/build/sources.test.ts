/*
 * Checks on a small graph which changes of code alter the hash that printOf gives for tower.
 */
import { expect, test } from 'vitest';
import { type Bundled, printOf } from './sources';
import type { Graph } from './vite';

/**
 * tower and ways import each other, so the walk must end on a cycle; mine is out of tower's reach.
 */
const ART: Graph = {
  tower: { code: 'a', imports: ['ways'] },
  ways: { code: 'b', imports: ['systems', 'tower'] },
  systems: { code: 'c', imports: [] },
  mine: { code: 'd', imports: ['systems'] },
};
const print = (changes: Graph = {}) => printOf({ graph: { ...ART, ...changes } } as Bundled, 'tower');

test("a file's print changes with all that it can reach, and with nothing else", () => {
  expect(print({ mine: { code: 'other', imports: [] } })).toBe(print());
  expect(print({ systems: { code: 'other', imports: [] } })).not.toBe(print());
});
