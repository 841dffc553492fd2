/*
 * Drives a paged view of 600 by 400 with a simulated finger and checks where its pages come to
 * rest. viewOf builds the view and logs its events, pull drags and hands back the release, and
 * settle runs frames until a slide is over. The page index changes on arrival, so tests settle
 * before they read it.
 */
import { beforeEach, expect, test } from 'vitest';
import { engineOn } from '../../../tests/support/bundles';
import { finger, type Headless, Node, scene } from '../../engine';
import { hvpageview, type PageViewParams } from './hvpageview';

let engine: Headless;
beforeEach(() => {
  engine = engineOn({});
  // pull can leave the finger down, so a touch from the test before is ended first.
  finger.cancel();
  scene.run(new Node('test'));
  engine.step();
});

function viewOf(items: number, params: PageViewParams = {}) {
  const view = new hvpageview({ viewRect: { x: -300, y: -200, width: 600, height: 400 }, ...params });
  scene.current.addChild(view);
  const heard: string[] = [];
  for (let i = 0; i < items; i++) view.addItem(view.newItem());
  view.onTouch(({ name }) => heard.push(name)).reload();
  return { view, heard };
}
const settle = () => {
  for (let frame = 0; frame < 30; frame++) engine.step();
};
/** Moves the finger from the middle, step by step, and leaves it down. */
function pull(steps: readonly number[], axis: 'x' | 'y' = 'x') {
  const at = { x: 0, y: 0 };
  finger.down(0, 0);
  for (const step of steps) {
    at[axis] += step;
    finger.move(at.x, at.y);
  }
  return () => finger.up(at.x, at.y);
}

test('items fill their pages from the top left', () => {
  // A cell is (600 - 2 * 15) / 3 = 190 wide, so item 5, in the third column, has its middle at 2 *
  // 205 + 95 = 505.
  const { view } = viewOf(13, { row: 2, column: 3, columnSpace: 15, padding: { top: 20 } });
  const placeOf = (i: number) => [view.getItemByIdx(i)!.parent!.name, view.getItemByIdx(i)!.x, view.getItemByIdx(i)!.y];
  expect(view.getPageCount()).toBe(3);
  expect([placeOf(5), placeOf(12)]).toEqual([
    ['1501', 505, 95],
    ['1503', 95, 285],
  ]);
});

// The limit is half of 600: 311 passes it, 101 doesn't. The closing -1 keeps these two from being
// flicks, which need a last move over 10. In [120, -30] the first move is halved to 60, and the
// offset of 30 that is left brings in the page before.
test.for<[string, PageViewParams, number[], number]>([
  ['a long drag turns', {}, [-310, -1], 1],
  ['a short one falls back', {}, [-100, -1], 0],
  ['a flick turns', {}, [-40], 1],
  ['nothing is before the first page', {}, [40], 0],
  ['in a circle the last one is', { bCirc: true }, [40], 4],
  ['the offset chooses the side, not the flick', { bCirc: true }, [120, -30], 4],
  ['downwards is forwards', { direction: hvpageview.DIRECTION_VERTICAL }, [-40], 1],
])('%s', ([, params, steps, page]) => {
  const { view } = viewOf(5, params);
  pull(steps, params.direction ? 'y' : 'x')();
  settle();
  expect(view.getCurPageIdx()).toBe(page);
  expect(view.children.filter(({ active }) => active).map(({ name, x, y }) => [name, x, y])).toEqual([[String(1501 + page), -300, -200]]);
});

test.for([
  [true, -280],
  [false, -300],
] as const)('a drag beyond the first page, bouncing %s', ([bounces, x]) => {
  const { view } = viewOf(3);
  view.setBounceable(bounces);
  // At the first page a bouncing drag from rest counts half, 40 / 2 = 20, so x is -300 + 20;
  // without bounce it counts 0.
  pull([40]);
  expect(view.children[0].x).toBe(x);
});

test('a tap is told at once, the end of the snap later', () => {
  const { heard } = viewOf(3);
  // Even a tap snaps, by 0 pages, which is why pageChange follows.
  pull([])();
  expect(heard).toEqual(['began', 'clicked']);
  settle();
  expect(heard).toEqual(['began', 'clicked', 'pageChange']);
});

test.for([
  [false, -900],
  [true, 2100],
] as const)('in a circle gotoPage takes the shorter way unless told to go forward: %s', ([isForward, x]) => {
  const { view } = viewOf(5, { bCirc: true });
  // Page 4 of 5 is one step back, at -300 - 600, or four forward, at -300 + 4 * 600.
  view.gotoPage(4, true, isForward);
  expect(view.children[4].x).toBe(x);
  settle();
  expect(view.getCurPageIdx()).toBe(4);
});
