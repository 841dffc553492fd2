/*
 * Checks when a registered drawing runs again, in which order, and what holds it back. One helper
 * registers drawings that write their name into a shared list; another empties the list, steps the
 * engine once and returns what was written. Registering draws at once, so a test looks only at
 * what comes after the emptying.
 */
import { beforeEach, expect, test } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import { finger, type Headless, Node, scene } from '../engine';
import { basecomponent } from './basecomponent';
import { allIsNew, newsCame } from './current';
import { server } from './ports';

let engine: Headless;
let done: string[] = [];

/**
 * Plays the part of a component with a running result: while isRolling is true, nothing at its
 * node or below is drawn.
 */
class piece extends basecomponent {
  isRolling = false;
  override keepsStill = () => this.isRolling;
}
function draws(name: string, inside = scene.current): piece {
  const component = inside.addChild(new Node(name)).add(piece);
  component.keepDrawn(() => done.push(name));
  return component;
}
const frame = () => {
  // A new array, so that the list returned for an earlier frame keeps its content.
  done = [];
  engine.step(0.1);
  return done;
};

beforeEach(() => {
  engine = engineOn({ res: {} });
  scene.run(new Node('test'));
  engine.step(0.1);
});

test('after news all that can be seen is drawn once, the outer first', () => {
  const outer = draws('outer');
  const [inner, other] = [draws('inner', outer.node), draws('other', outer.node)];
  outer.keepDrawn(() => {
    done.push('outer');
    // Registering anew draws the inner one at once and marks it as up to date, so its own turn
    // later in the same frame is skipped.
    inner.keepDrawn(() => done.push('inner, filled anew'));
    other.node.destroy();
  });
  newsCame();
  newsCame();
  expect(frame()).toEqual(['outer', 'inner, filled anew']);
  expect(frame()).toEqual([]);
});

test.each<[string, (c: piece) => void, (c: piece) => void]>([
  ['it is switched off', c => (c.node.active = false), c => (c.node.active = true)],
  ['it lies below a pop-up', c => (c.node.opacity = 0), c => (c.node.opacity = 255)],
  ['its view is parked', c => (c.node.parent!.x = -99_999), c => (c.node.parent!.x = 0)],
  ['a result plays around it', c => (c.node.parent!.add(piece).isRolling = true), c => (c.node.parent!.get(piece)!.isRolling = false)],
  ['a finger is down', () => finger.down(0, 0), () => finger.up(0, 0)],
  ['an answer has come in part', () => server.fill({ isArriving: () => true }), () => server.fill({ isArriving: () => false })],
])('while %s it waits, and is drawn once afterwards', (_, begin, end) => {
  const component = draws('it', scene.current.addChild(new Node('view')));
  begin(component);
  newsCame();
  newsCame();
  expect(frame()).toEqual([]);
  end(component);
  expect([frame(), frame()]).toEqual([['it'], []]);
});

test('the rest of an answer is awaited for a frame, however long that is, but not without end', () => {
  draws('it');
  server.fill({ isArriving: () => true });
  const drawn = Array.from({ length: 4 }, () => {
    done = [];
    newsCame();
    // A step of 0.4 exceeds the patience of 0.2: the first frame waits and counts 0.4, the second
    // draws and sets the wait back to 0, and so on.
    engine.step(0.4);
    return done.length;
  });
  server.fill({ isArriving: () => false });
  expect(drawn).toEqual([0, 1, 0, 1]);
});

test('what was drawn before a long time in the background is drawn anew', () => {
  let now = 100;
  server.fill({ getNowServerTime: () => now });
  // Makes 100 the last second seen, so that going on to 101 is no absence, but the jump to 161 is.
  frame();
  draws('it');
  now += 1;
  expect(frame()).toEqual([]);
  now += 60;
  expect([frame(), frame()]).toEqual([['it'], []]);
});

test('news asks the server nothing; a midnight or a return does, once', () => {
  draws('it').keepAsked(() => done.push('?'));
  newsCame();
  expect(frame()).toEqual(['it']);
  allIsNew();
  expect([frame(), frame()]).toEqual([['?', 'it'], []]);
});
