/*
 * Throws real coins in a headless engine and checks that they neither arrive too early nor more
 * than once, and that they remove themselves.
 */
import { beforeEach, expect, test } from 'vitest';
import { engineOn } from '../../../tests/support/bundles';
import { type Headless, Node, scene } from '../../engine';
import { dropgold } from './dropgold';

let engine: Headless;
beforeEach(() => {
  engine = engineOn({}, { report: () => {} }); // it has no picture here
  scene.run(new Node('test'));
});

test.each([
  ['nowhere', null, 1 / 60],
  ['a goal', { x: 50, y: 300 }, 1 / 60],
  ['a goal on a slow device', { x: 50, y: 300 }, 1 / 8],
])('a coin on its way to %s comes to rest, arrives once and is gone', (_, goal, frame) => {
  const arrivals: { x: number; y: number }[] = [];
  // Each throw draws random speeds, so one coin would prove little.
  for (let i = 0; i < 20; i++) {
    const coin = new dropgold('icon/coin');
    scene.current.addChild(coin);
    coin.setData({ x: 0, y: 0 }, goal, at => arrivals.push(at));
  }
  // After one second even the weakest throw is still bouncing.
  engine.run(1, frame);
  expect(arrivals).toEqual([]);
  // Sixteen seconds in all, enough for the bounces and the flight or fade.
  engine.run(15, frame);
  expect(arrivals.length).toBe(20);
  if (goal) expect(arrivals[0]).toEqual(goal);
  expect(scene.current.children).toEqual([]);
});
