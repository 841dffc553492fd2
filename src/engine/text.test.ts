/*
 * Checks how text breaks into lines, how marks change its style, and how labels, rich text and
 * layouts take their size from it. One real font goes into a headless device, on which the game
 * that all tests share is started. Chinese characters count as one em wide, so sizes can be worked
 * out by hand: five of size 20 fill a width of 100.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { expect, test } from 'vitest';
import { device } from '../../tools/device';
import { Label, Layout, Node, RichText, scene, startHeadless } from '.';
import { parseMarks } from './marks';
import { layOut } from './text';

const font = createRequire(import.meta.url).resolve('@fontsource/lxgw-wenkai/files/lxgw-wenkai-latin-700-normal.woff2');
const machine = device();
// Added before any text is laid out: letter widths are cached per family, so one measured without
// the font would stay until the widths are forgotten.
machine.addFont('text', readFileSync(font));
const game = startHeadless(machine);

const style = { size: 20, color: '#fff', font: 'text' };
const lines = (text: string, width: number) => layOut([{ text, style }], width, 26).lines.map(line => line.pieces.map(p => p.text).join(''));

// In the second case the sixth letter is a full stop, which may not begin a line, so the break
// moves back to before the fifth character. In the third, 六。 would be left on a line of its own,
// so the line above gives up its last character: 5 and 2 letters become 4 and 3.
test.each([
  ['between Chinese characters', '夜色渐深一盏孤灯', 100, ['夜色渐深一', '盏孤灯']],
  ['no line begins with a full stop or ends with an opening quote', '一二三四五。六七八“走”', 100, ['一二三四', '五。六七八', '“走”']],
  ['so that no character stands alone at the end', '一二三四五六。\n江湖夜雨十年', 100, ['一二三四', '五六。', '江湖夜雨', '十年']],
  ['between words, without the space', 'the long road home', 110, ['the long', 'road home']],
  ['within a word that is too long', 'aaaaaaaaaaaaaaaaaaaa', 100, ['aaaaaaaaaa', 'aaaaaaaaaa']],
  ['where the text says so', '一\n\n二', 0, ['一', '', '二']],
])('lines break %s', (_, text, width, expected) => {
  const found = lines(text, width);
  // How many of these letters fit depends on the font, so this asks only that none is lost and
  // that there is more than one line.
  if (text.startsWith('aaa')) expect([found.join(''), found.length > 1]).toEqual([text, true]);
  else expect(found).toEqual(expected);
});

test('marks change the style until they close; what is no mark stays', () => {
  const runs = parseMarks(
    "血<3 <color=FF0000>红<size=30>大</size><u>线</u></color><br/>&lt;b&gt;<outline color=#000 width=3>边</outline><img src='ui/x' width=40 height=20/>",
    style,
  );
  expect(runs.map(({ text, style: s, picture }) => [text, s.color, s.size, s.underline ?? s.outline?.width ?? picture?.path])).toEqual([
    ['血<3 ', '#fff', 20, undefined],
    ['红', '#FF0000', 20, undefined],
    ['大', '#FF0000', 30, undefined],
    ['线', '#FF0000', 20, true],
    ['\n', '#fff', 20, undefined],
    ['<b>', '#fff', 20, undefined],
    ['边', '#fff', 20, 3],
    ['', '#fff', 20, 'ui/x'],
  ]);
});

test('a label knows its size as soon as its text is set', () => {
  const label = new Node('l').add(Label);
  label.size = 20;
  label.text = '江湖';
  expect([label.node.width, label.node.height]).toEqual([40, 26]);
  label.text = '江湖夜雨十年灯\n二';
  expect([label.node.width, label.node.height]).toEqual([140, 52]);
  // Three characters of size 20 fit into 60, so the first paragraph takes three lines and the
  // second one: 4 times 26 is 104.
  Object.assign(label, { overflow: 'height', wrap: true });
  label.node.width = 60;
  expect([label.node.width, label.node.height]).toEqual([60, 104]);
  Object.assign(label, { overflow: 'shrink', wrap: false, text: '江湖夜雨十年灯' });
  label.node.setSize(70, 26);
  expect([label.node.width, label.node.height]).toEqual([70, 26]);
});

function boxed(text: string, width: number, height: number, holder = new Node('holder')) {
  const label = holder.addChild(new Node('l')).add(Label);
  Object.assign(label, { text, size: 28, overflow: 'shrink' });
  label.node.setSize(width, height);
  return label;
}

// Four characters fill 96 at size 24. Seven need 140 at size 20, so they wrap; six need 120 but
// have no height for a second line, and go down to 96 / 6 = 16.
test.each([
  ['shrinks', '江湖夜雨', 96, 30, 24, false],
  ['wraps at the smallest size', '江湖夜雨十年灯', 96, 42, 20, false],
  ['is too small where it can do neither', '江湖夜雨十年', 96, 30, 16, true],
])('a label that is too long %s', (_, text, width, height, size, isTooSmall) => {
  const label = boxed(text, width, height);
  expect([label.shownSize, label.isTooSmall]).toEqual([size, isTooSmall]);
});

test('a label on something scaled down keeps the smallest size', () => {
  const tile = new Node('tile');
  tile.restingScale = 0.5;
  // Seen at half scale, 40 looks like 20, the smallest size in the cases above, so the label even
  // exceeds the 28 it was given.
  expect(boxed('灯', 96, 30, tile).shownSize).toBe(40);
});

test('labels of one row share a size, also when their words change', () => {
  const row = scene.current.addChild(new Node('row'));
  const [short, long] = [boxed('灯', 96, 30, row), boxed('江湖夜雨', 96, 30, row)];
  game.run(0.1);
  expect(short.shownSize).toBe(24);
  long.text = '江湖';
  game.run(0.1);
  expect(short.shownSize).toBe(28);
});

test('a label wraps although its neighbour in the row is laid out first', () => {
  const row = new Node('row');
  const [short, long] = [boxed('灯', 96, 42, row), boxed('江湖夜雨十年灯', 96, 42, row)];
  // The short label must be asked first: its answer depends on the long one, which has not been
  // read yet and must still end up wrapped.
  expect(short.shownSize).toBe(20);
  expect(long.textWidth).toBeLessThanOrEqual(96);
});

test('rich text wraps to its width and types itself out', () => {
  const rich = new Node('r').add(RichText);
  Object.assign(rich, { size: 20, lineHeight: 30, maxWidth: 100, text: '<color=#f00>夜色渐深</color>一盏孤灯' });
  expect([rich.node.width, rich.node.height]).toEqual([100, 60]);
  scene.current.addChild(rich.node);
  let isDone = false;
  rich.typeOut(16, () => void (isDone = true));
  // Eight characters at 16 a second take 0.5 seconds, which lies between the checks at 0.4 and
  // 0.6.
  game.run(0.4);
  expect(isDone).toBe(false);
  game.run(0.2);
  expect(isDone).toBe(true);
});

test('a layout places its active children and grows with them', () => {
  const row = new Node('row');
  row.setAnchor(0, 0.5);
  const layout = row.add(Layout);
  Object.assign(layout, { spacingX: 10, resize: 'container', padding: [5, 0, 5, 0] });
  const [a, b, c] = ['一', '二三', '四'].map(text => {
    const label = row.addChild(new Node(text)).add(Label);
    Object.assign(label, { size: 20, text });
    return label;
  });
  // Three labels, two gaps of 10, and 5 of padding at either end. Positions are centres counted
  // from the row's left edge, where its anchor is: 5 + 10 = 15 for the first.
  expect(row.width).toBe(20 + 40 + 20 + 20 + 10);
  expect([a, b, c].map(l => l.node.x)).toEqual([15, 55, 95]);
  a.text = '一一一';
  b.node.active = false;
  expect(row.width).toBe(60 + 20 + 10 + 10);
  expect(c.node.x).toBe(5 + 60 + 10 + 10);
  // Three children in two columns make two rows: 26 + 4 + 26 = 56, with the first row on top.
  Object.assign(layout, { type: 'grid', columns: 2, spacingY: 4 });
  b.node.active = true;
  expect([row.height, a.node.y > c.node.y]).toEqual([56, true]);
});
