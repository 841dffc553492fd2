/*
 * Checks where the parts of a layout stand once the screen is taller than the design. Each test
 * compiles its parts and runs them as the scene, enlarges the screen before or after that, and
 * reads edges back by part name. The screen is shared, so its size is reset after each test.
 */
import { afterEach, expect, test } from 'vitest';
import { device } from '../../tools/device';
import { instantiate, type Node, type Prefab, ScrollView, scene, screen, startHeadless } from '.';
import { compile } from './compile';
import { type AnySpec, prefab, type Seam } from './layout';
import { label, node, scroll, sprite } from './specs';

const game = startHeadless(device());
afterEach(() => screen.fit(720, 1280, 1));

/**
 * Of the 280 extra, 140 fall above the design and 140 below; the insets leave 80 and 100.
 */
const tall = () => screen.fit(720, 1560, 1, { top: 60, bottom: 40 });
function open(parts: Record<string, AnySpec>, seam?: Seam): Node {
  const data = compile(prefab('prefab/view', parts, { name: '', seam }));
  scene.run(instantiate({ data, nested: new Map() } as unknown as Prefab));
  return scene.current;
}
/** Top and bottom on the design screen. */
function span(name: string) {
  // World y runs upwards from the middle, so a negative result lies above the design's upper edge.
  const { y, h } = scene.current.find(name)!.worldBox();
  return [640 - y - h, 640 - y];
}
const words = (y: number, more = {}) => label({ box: [0, y, 100, 40], overflow: 'shrink', ...more });
const listed = {
  title: words(20),
  panel: sprite('', { box: [0, 100, 720, 1160], type: 'sliced' }),
  caption: words(120, { in: 'panel' }),
  rows: scroll({ box: [0, 200, 720, 900], content: [720, 3000] }),
  row: words(200, { in: 'rows' }),
  ok: words(1200, { in: 'panel' }),
};
/**
 * Being taller than 1280, the painting gives the layout a seam in the middle of rows: (200 + 1100)
 * / 2 = 650.
 */
const painted = { painting: sprite('', { size: [720, 1600] }), ...listed };

test.each([
  ['opened on a tall phone', () => [tall(), open(painted)]],
  ['when the window grows', () => [open(painted), tall()]],
])('a screen opens in its list, inside the safe area: %s', (_, show) => {
  show();
  // The panel and rows span the seam and grow both ways; row just follows the top of its list.
  expect(['title', 'panel', 'caption', 'rows', 'row', 'ok'].map(span)).toEqual([
    [-60, -20],
    [20, 1360],
    [40, 80],
    [120, 1200],
    [120, 160],
    [1300, 1340],
  ]);
  expect(scene.current.find('rows')!.get(ScrollView)!.getOffset().y).toBe(0);
  screen.fit(720, 1280, 1);
  expect(span('rows')).toEqual([200, 1100]);
});

test('a list that was scrolled to its end still ends at the foot when the window grows', () => {
  open(painted);
  const rows = scene.current.find('rows')!.get(ScrollView)!;
  rows.scrollToBottom();
  tall();
  game.step();
  expect(rows.getOffset().y).toBe(3000 - 1080);
});

test('a pop-up stays as it is', () => {
  tall();
  open(listed);
  expect(span('panel')).toEqual([100, 1260]);
});

// The layer covers the design, so it stays and its parts are asked singly: foot has its middle at
// 1020, past 800, and sinks by 100.
test('between two lines parts stay in the middle, also in a layer, unless they say otherwise', () => {
  tall();
  const layer = node({ box: [0, 0, 720, 1280] });
  open({ layer, head: words(20, { in: 'layer' }), hero: words(500), tool: words(400, { hold: 'top' }), foot: words(1000, { in: 'layer' }) }, [200, 800]);
  expect(['head', 'hero', 'tool', 'foot'].map(name => span(name)[0])).toEqual([-60, 500, 320, 1100]);
});

// A share of 1/3 rises by 80 * 2/3 - 100 * 1/3 = 20, so a goes from 100 to 80.
test('cards that hold to shares part the extra room evenly', () => {
  tall();
  open({ a: words(100, { hold: 1 / 3 }), b: words(200, { hold: 2 / 3 }) });
  // the top has risen by 80, the foot has sunk by 100
  expect(['a', 'b'].map(name => Math.round(span(name)[0]))).toEqual([80, 240]);
});
