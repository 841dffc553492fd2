/*
 * Checks what a tile shows for different kinds of object and what a touch on it does. Each test
 * builds an icon from its two layouts, feeds it small hand-made records through setItem, then
 * reads the result back from the node tree: picture numbers through pictures, words through said.
 * Several tests use the same icon twice, because lists do so and leftovers of the last object must
 * not show.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { noteAskedPictures } from '../../../tests/support/askedpictures';
import { engineOn } from '../../../tests/support/bundles';
import { prefabOf } from '../../../tests/support/layouts';
import { Button, instantiate, Label, type Node, registerComponent, scene } from '../../engine';
import type { iconrecord } from '../../foundation/basedata';
import { clientdb } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { c_icon } from './c_icon';
import layout from './c_icon.prefab';
import pieces from './c_icon_pieces.prefab';

registerComponent('c_icon', c_icon);
const tips = tipsmanager.instance;
let icon: c_icon;
let pictureOf: ReturnType<typeof noteAskedPictures>;

beforeEach(() => {
  engineOn({});
  pictureOf = noteAskedPictures();
  clientdb.instance.setServerCfg({ control: {}, equip: { 30001: { ID: 30001, quality: 4, code: 'cap', name: 'Cap' } } });
  vi.spyOn(clientdb.instance, 'getCtrlCfgBtName').mockReturnValue(undefined);
  // Texts come back as their key followed by their values, so expected words below are keys, not
  // translations.
  vi.spyOn(clientdb.instance, 'getTextByID').mockImplementation((id, ...values) => [id, ...values].join(' '));
  scene.run(instantiate(prefabOf(layout, pieces)));
  icon = scene.current.get(c_icon)!;
});

/**
 * The row holds what the object's table would say, with quality 3 unless overridden; more adds the
 * record's own methods, whose presence alone changes what c_icon draws.
 */
const recordOf = (row: object, more: Partial<iconrecord> = {}): iconrecord => ({ getBase: () => ({ quality: 3, code: 'x', ...row }), ...more });
/** Pictures below a piece that are on, by the last number of their paths. */
function pictures(name: string, prefix: string): number[] {
  const piece = icon.node.child(name);
  const on = (node: Node): Node[] => (node.active ? [node, ...node.children.flatMap(on)] : []);
  // Branches that are switched off are skipped whole. A matching node whose path has no number
  // yields NaN, so it fails the comparison instead of going unnoticed.
  return piece ? on(piece).flatMap(node => (node.name.startsWith(prefix) ? [Number(/\d+$/.exec(pictureOf(node) ?? '')?.[0])] : [])) : [];
}
/**
 * Gives an empty string for a piece that was never built, one that is hidden and one whose label
 * is empty alike.
 */
const said = (name: string) => {
  const piece = icon.node.child(name);
  return piece?.active ? piece.getInChildren(Label)!.text : '';
};

// Gear shows ((level - 1) % 5) + 1 stars of tier 4 + ceil(level / 5): level 6 gives one star of
// tier 6, level 15 five of tier 7. Other kinds keep tier 5 and count in sixes: exactly 6 shows
// none, 8 leaves 2.
test.each([
  ['gear at star 5', recordOf({ ID: 30002 }, { getStarLevel: () => 5 }), [1405, 1405, 1405, 1405, 1405]],
  ['gear at star 6', recordOf({ ID: 30002 }, { getStarLevel: () => 6 }), [1406]],
  ['gear at star 15', recordOf({ ID: 30002 }, { getStarLevel: () => 15 }), Array(5).fill(1407)],
  ['gear without stars', recordOf({ ID: 30002 }, { getStarLevel: () => 0 }), []],
  ['a manual', recordOf({ ID: 60001, starNum: 3 }), [1405, 1405, 1405]],
  ['an awakened manual', recordOf({ ID: 60001, starNum: 6 }), []],
  ['a divine weapon past awakening', recordOf({ ID: 200001 }, { getStarLevel: () => 8 }), [1405, 1405]],
])('stars of %s', (_name, record, stars) => {
  icon.setItem(record);
  expect(pictures('node_star', 'img_star')).toEqual(stars);
});

// With quality 3, four steps give ((4 - 1) % 3) + 1 = 1 mark of tier 3 + ceil(4 / 3) - 1 = 4,
// hence 1904. Forty steps reach tier 16, yet the picture stays at 1908.
test.each([
  [0, []],
  [3, [1903, 1903, 1903]],
  [4, [1904]],
  [7, [1905]],
  [40, [1908]],
])('gear refined %i times', (steps, marks) => {
  icon.setItem(recordOf({ ID: 30002 }, { getAdvance: () => steps }));
  expect(pictures('node_equip', 'img_refined1')).toEqual(marks);
});

test.each([
  [0, ''],
  [-3, ''],
  [undefined, ''],
  ['many', ''],
  [2.7, 'x2'],
  [999999, 'x999999'],
  [1000000, 'xtenThousands 100'],
])('a count of %s reads %s', (count, words) => {
  icon.setItem(recordOf({ ID: 40001 }));
  // Builds and shows the piece first, so the empty cases prove that a bad count hides it again.
  icon.setCount(5);
  icon.setCount(count);
  expect(said('node_count')).toBe(words);
});

// Quality 0 switches off the quality picture and the frame but not the camp seal. The second
// record reuses the piece, so the pictures of the first must go.
test('a hero of the player shows his quality, one of the book only his camp', () => {
  icon.setItem(recordOf({ ID: 10001, camp: 2 }, { getQuality: () => 5 }));
  expect(pictures('node_pet', 'img_')).toEqual([1105, 1602, 2305]);
  icon.setItem(recordOf({ ID: 10001, camp: 2 }, { getQuality: () => 0 }));
  expect(pictures('node_pet', 'img_')).toEqual([1602]);
});

// node_eft_2 is no optional piece, so initHiddeNode leaves it alone; it goes off because drawTile
// finds that 40001 is not gear.
test('nothing of the last object stays when a list uses the icon again', () => {
  icon.setItem(recordOf({ ID: 30002, quality: 7 }, { getStarLevel: () => 3, getLevel: () => 9 }));
  icon.setCount(5);
  icon.setChecked(true);
  icon.setItem(recordOf({ ID: 40001 }));
  const shown = icon.node.children.filter(node => node.active).map(node => node.name);
  expect(shown).toEqual(['img_bg', 'img_icon', 'node_eft']);
});

test('a touch tells about the object, unless the screen wants something else or nothing is known', () => {
  const told: unknown[] = [];
  vi.spyOn(tips, 'showIconInfoTip').mockImplementation(record => void told.push(record));
  vi.spyOn(tips, 'flyMsg').mockImplementation(words => void told.push(words));
  const touch = () => icon.node.get(Button)!.click();
  const item = recordOf({ ID: 40001 });
  icon.setItem(item);
  touch();
  icon.enableIconClick(record => void told.push(['mine', record]));
  touch();
  // The callback outlives setItem, but a record without a row is checked first, so this touch
  // gives the message and the callback isn't run.
  icon.setItem({ getBase: () => undefined });
  touch();
  expect(told).toEqual([item, ['mine', item], 'nothingWrittenYet']);
});

test('gear that nobody owns shows as what it is', () => {
  expect(icon.setItemId(30001)?.getBase().name).toBe('Cap');
  expect(pictureOf(icon.img_icon.node)).toContain('cap');
  expect(said('node_equip')).toBe('');
});

// A tick at the foot has y -34 and moves to 40 when a count or stars are on. setCount moves a tick
// that is already there; drawing stars does not, so setChecked follows setItem, which also hid the
// tick.
test('the tick leaves the foot of the tile to counts and stars, whichever comes first', () => {
  const tickIsAbove = () => icon.node.child('node_sel')!.child('tick')!.y > 0;
  icon.setItem(recordOf({ ID: 43001 }));
  icon.setChecked(true);
  expect(tickIsAbove()).toBe(false);
  icon.setCount(420);
  expect(tickIsAbove()).toBe(true);
  icon.setItem(recordOf({ ID: 30002 }, { getStarLevel: () => 5 }));
  icon.setChecked(true);
  expect(tickIsAbove()).toBe(true);
});
