/*
 * Drives the recycling list with simulated touches in a headless engine and checks which cells
 * exist, what they show and where the list rests. Most tests make a list, hand it an array of cell
 * lengths through a delegate, scroll or refresh it, and then read the built indices back from the
 * content's children. The delegate reads that array anew at every question, so a test changes the
 * data by changing the array in place and calling updateAllItems(). Frames pass only when a test
 * steps the engine.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { engineOn } from '../../../tests/support/bundles';
import { Component, finger, type Headless, Label, Node, registerComponent, scene } from '../../engine';
import { guide } from '../../foundation/ports';
import { endAtList, endBelowList } from '../popups/fittolist';
import type { hvlistitem } from './hvlistitem';
import { DelegateType, hvlistview, UIListDirection } from './hvlistview';

class rowcell extends Component {
  text = '';
}
registerComponent('rowcell', rowcell);

let engine: Headless;
beforeEach(() => {
  engine = engineOn({});
  // The touch is shared by the tests, and the dragged case further down ends without lifting it.
  finger.cancel();
  scene.run(new Node('test'));
  engine.step();
});

function listOf(width = 600, height = 700, isHorizontal = false): hvlistview {
  const node = scene.current.addChild(new Node('list'));
  node.setSize(width, height);
  const list = node.add(hvlistview);
  // The setter also writes both scroll flags, from which prepare() later derives the direction
  // again, so the two agree.
  list.direction = isHorizontal ? UIListDirection.HORIZONTAL : UIListDirection.VERTICAL;
  engine.step();
  return list;
}
/**
 * addItem keeps the children in index order, so the first and last entries are the ends of the
 * built range.
 */
const built = (list: hvlistview) => (list.content.children as hvlistitem[]).map(cell => cell.itemIdx);
const textOf = (cell: hvlistitem) => cell.content!.get(Label)!.text;

/** A list of things that each know their length; tells which were filled. */
function fillWith(list: hvlistview, lengths: number[]) {
  // The caller gets this same array, which goes on growing with every fill; emptying it in place
  // starts a new record.
  const filled: number[] = [];
  list.setDelegate((_list, tag, index, cell) => {
    if (tag === DelegateType.COUNT_TAG) return lengths.length;
    filled.push(index);
    // A cell from the pool still has its content, so the label is made once and only its text
    // changes.
    if (!cell.content) {
      cell.content = new Node('cell');
      cell.content.add(Label);
    }
    cell.content.get(Label)!.text = `no ${index}`;
    cell.itemSize = list.vertical ? { width: 600, height: lengths[index]! } : { width: lengths[index]!, height: 100 };
    return cell;
  });
  return filled;
}

test('ten thousand rows: a fling builds no more than what is in sight, and every cell shows its own row', () => {
  const list = listOf();
  const filled = fillWith(list, Array(10000).fill(100));
  list.reload();
  // Row 7 would begin at 700, which is no longer before the end of the view, so seven rows are
  // enough.
  expect(built(list)).toEqual([0, 1, 2, 3, 4, 5, 6]);
  const times: number[] = [];
  let most = 0;
  for (let frame = 0; frame < 600; frame++) {
    // A new swipe of 600 every 20 frames makes 30 flings, with free running in between.
    if (frame % 20 === 0) {
      finger.down(0, -300);
      finger.move(0, 0);
      engine.step(1 / 60);
      finger.move(0, 300);
      engine.step(1 / 60);
      finger.up(0, 300);
    }
    const before = performance.now();
    engine.step(1 / 60);
    times.push(performance.now() - before);
    most = Math.max(most, built(list).length);
    for (const cell of list.content.children as hvlistitem[])
      if (textOf(cell) !== `no ${cell.itemIdx}`) throw new Error(`row ${cell.itemIdx} shows ${textOf(cell)}`);
  }
  expect(filled.at(-1)).toBeGreaterThan(500);
  // The view holds seven rows, but a row that just touches an edge isn't pooled: at offset 100,
  // row 0 ends at 100 and row 8 begins at 800, so nine can exist.
  expect(most).toBeLessThanOrEqual(7 + 2);
  // The median, so that a few slow frames don't fail the test.
  expect(times.sort((a, b) => a - b)[times.length >> 1]).toBeLessThan(4);
});

test.each([false, true])('goes to any row and keeps its place when the data changes (horizontal: %s)', isHorizontal => {
  const list = isHorizontal ? listOf(700, 100, true) : listOf();
  const lengths = Array(50).fill(100);
  fillWith(list, lengths);
  const offset = () => (isHorizontal ? list.getOffset().x : list.getOffset().y);
  // There is no reload() before this: the list builds row 20 first to learn the length of 100,
  // then places itself at 20 * 100.
  list.scrollToItem(20);
  expect([offset(), built(list)[0]]).toEqual([2000, 20]);
  lengths.push(100, 100);
  list.updateAllItems();
  expect([offset(), built(list).at(-1)]).toEqual([2000, 26]);
  // An index past the end counts as the last row, and the offset stops where that row ends the
  // view.
  list.scrollToItem(99);
  expect(offset()).toBe(5200 - 700);
  lengths.length = 10;
  list.updateAllItems();
  // Ten rows leave only 1000 - 700 = 300 to scroll, less than the 4500 where the list stood, so it
  // returns to its start and not to the new end.
  expect([offset(), built(list)[0]]).toEqual([0, 0]);
  lengths.length = 0;
  list.updateAllItems();
  expect(built(list)).toEqual([]);
});

// Each case gives the row length, how far the finger moves, the offset to rest at, and whether the
// list is hidden instead of refreshed. 4300 is 50 * 100 - 700.
test.each([
  ['refreshed while it is pulled past its start', 100, -200, 0],
  ['refreshed while it is pulled past its end', 100, 200, 4300],
  ["refreshed at its end, with lengths that don't add up exactly", 33.33, 0, 50 * 33.33 - 700],
  ['hidden while it is pulled past its end', 100, 200, 4300, true],
])('a list that is %s rests at that edge', (_name, length, pull, rest, isHidden = false) => {
  const list = listOf();
  fillWith(list, Array(50).fill(length));
  list.reload();
  // A negative pull drags the first row away from its edge, so that case has to begin at the
  // start.
  if (pull >= 0) list.scrollToBottom();
  finger.down(0, 0);
  finger.move(0, pull / 2);
  finger.move(0, pull);
  finger.up(0, pull);
  engine.step(1 / 60);
  if (isHidden) list.node.active = false;
  else list.updateAllItems();
  list.node.active = true;
  engine.step(1);
  expect(list.getOffset().y).toBeCloseTo(rest, 3);
});

test('a short list that is pulled out of sight comes back with all its cells', () => {
  // Two cells of 86 make 172, just 2 more than the view, so both are in sight wherever the list
  // comes to rest.
  const list = listOf(170, 100, true);
  fillWith(list, [86, 86]);
  list.reload();
  finger.down(0, 0);
  for (let x = 0; x >= -600; x -= 60) finger.move(x, 0);
  engine.step(1 / 60);
  finger.up(-600, 0);
  for (let frame = 0; frame < 120; frame++) engine.step(1 / 60);
  expect(built(list)).toEqual([0, 1]);
});

test('sections: cells of different lengths lie end to end, and one that grows pushes the others on', () => {
  const list = listOf();
  fillWith(list, [60, 100, 100, 60, 100, 100, 60, 300]);
  list.reload();
  // A cell's y is minus the distance to its middle, so half its length is taken off to get its
  // start.
  const tops = () => (list.content.children as hvlistitem[]).map(cell => -cell.y - cell.height / 2);
  expect(tops()).toEqual([0, 60, 160, 260, 320, 420, 520, 580]);
  // Growing from 100 to 330 makes the setter lay out all cells again: the next one starts at 60 +
  // 330 = 390, and the content gains 230.
  list.getItemByIdx(1)!.itemSize = { width: 600, height: 330 };
  expect(tops().slice(0, 4)).toEqual([0, 60, 390, 490]);
  expect(list.content.height).toBe(880 + 230);
});

test('things in columns: the last line stays open at its end, cells that grow make their line longer', () => {
  const list = listOf(600, 700);
  const cell = new Node('cell');
  cell.setSize(180, 90);
  cell.add(rowcell);
  // The list has no cell layout here, and newCell() would throw without one.
  vi.spyOn(list as unknown as { newCell(): Node }, 'newCell').mockImplementation(() => cell.clone());
  Object.assign(list, { columns: 3, gap: 10 });
  const show = (words: string[]) =>
    list.show(words, rowcell, (row, word) => {
      row.text = word;
      row.node.height = word === 'tall' ? 190 : 90;
    });
  show(['a', 'b', 'c', 'tall', 'e']);
  const lines = list.content.children as hvlistitem[];
  const shown = () => lines.map(line => line.content!.children.filter(c => c.active).map(c => c.get(rowcell)!.text));
  expect(shown()).toEqual([
    ['a', 'b', 'c'],
    ['tall', 'e'],
  ]);
  // A line adds the gap to its longest cell: 90 + 10, and 190 + 10 for the tall one.
  expect(lines.map(line => line.height)).toEqual([100, 200]);
  // The step is the cell's width plus the gap, 180 + 10, counted from the middle column.
  expect(lines[0]!.content!.children.map(c => c.x)).toEqual([-190, 0, 190]);
  // One word needs a single line; its two other cells are switched off, not removed, which is why
  // shown() filters by active.
  show(['a']);
  expect(shown()).toEqual([['a']]);
});

test('a list made during the tutorial stands still until the tutorial is over', () => {
  let isOver = false;
  // This must come before the list is made, since prepare() asks only once whether to hold it. A
  // held list asks again at each attempt to move.
  guide.fill({ isFinished: () => isOver });
  const list = listOf();
  fillWith(list, Array(50).fill(100));
  list.reload();
  const drag = () => {
    finger.down(0, -100);
    finger.move(0, 100);
    finger.up(0, 100);
    return list.getOffset().y > 0;
  };
  expect(drag()).toBe(false);
  isOver = true;
  expect(drag()).toBe(true);
});

test('a panel ends at the last row, which stays in sight; without a row or with many it has its full height', () => {
  const list = listOf();
  const panel = scene.current.addChild(new Node('panel'));
  panel.setSize(600, 800);
  const lengths = [100, 100];
  fillWith(list, lengths);
  list.reload();
  endAtList(list, panel);
  list.scrollToOffset({ y: 200 });
  engine.run(1);
  // The panel keeps the 100 that it had beyond the list: 800 - 700 + 200 = 300.
  expect([panel.height, list.node.height, built(list)]).toEqual([300, 200, [0, 1]]);
  lengths.length = 0;
  list.updateAllItems();
  endAtList(list, panel);
  expect(panel.height).toBe(800);
  lengths.push(...Array(10).fill(100));
  list.updateAllItems();
  endAtList(list, panel);
  expect([panel.height, list.node.height, built(list)]).toEqual([800, 700, [0, 1, 2, 3, 4, 5, 6]]);
});

test.each(['dragged', 'flung'])('a list that is %s while its screen closes builds nothing more', how => {
  // Counted before the list exists, so an equal count at the end shows that its cells, pooled ones
  // too, went with it.
  const alive = Node.alive;
  const list = listOf();
  const filled = fillWith(list, Array(100).fill(100));
  list.reload();
  finger.down(0, -300);
  finger.move(0, 0);
  engine.step();
  if (how === 'flung') finger.up(0, 0);
  // From here on the record holds only rows that are filled after the list is destroyed.
  filled.length = 0;
  list.node.destroy();
  for (let y = 200; y < 1000; y += 200) {
    finger.move(0, y);
    engine.step();
  }
  expect([filled, Node.alive]).toEqual([[], alive]);
});

test('the panel of a whole screen, which goes on below its foot, ends right below the last row or its note all the same', () => {
  const list = listOf();
  const panel = scene.current.addChild(new Node('panel'));
  panel.setSize(600, 1000);
  const lengths = [100, 100];
  fillWith(list, lengths);
  list.reload();
  const foot = ({ y, height }: Node) => y - height / 2;
  const note = scene.current.addChild(new Node('note'));
  note.setSize(600, 40);
  note.y = foot(list.node) - 50;
  // The second round shows that the distances don't add up when the same screen is drawn again.
  for (const _ of ['drawn', 'drawn anew']) {
    endBelowList(list, panel, note);
    expect([foot(list.node) - note.y, foot(note) - foot(panel)]).toEqual([50, 30]);
  }
  // A hidden note takes no room, so the margin of 30 is measured from the list itself.
  note.active = false;
  endBelowList(list, panel, note);
  expect(foot(list.node) - foot(panel)).toBe(30);
  lengths.push(...Array(10).fill(100));
  list.updateAllItems();
  endBelowList(list, panel);
  expect(panel.height).toBe(1000);
});
