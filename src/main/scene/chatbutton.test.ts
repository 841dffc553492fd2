/*
 * Runs the real chat button in a headless engine, with a simulated finger, and checks where it
 * comes to rest. Each test builds a new scene through button(), but the stored position outlasts
 * the scene. That is why later tests reckon from the node's own x and y instead of fixed numbers.
 */
import { beforeEach, expect, test } from 'vitest';
import { device } from '../../../tools/device';
import { Button, finger, Label, Node, ProgressBar, scene, startHeadless } from '../../engine';
import { tipsmanager } from '../../foundation/tipsmanager';
import { chatbutton } from './chatbutton';

const game = startHeadless(device());
const opened: string[] = [];
// Records the path instead of opening the pop-up, so a test can tell a tap from a drag.
tipsmanager.instance.showTip = ((path: string) => opened.push(path)) as never;

/**
 * The order matters twice: view comes before btn_chat because freeSpot looks only at earlier
 * siblings, and Button comes before chatbutton, whose onLoad fetches it.
 */
function button(): Node {
  scene.run(new Node('test'));
  scene.current.addChild(new Node('view'));
  const node = scene.current.addChild(new Node('btn_chat'));
  node.setSize(64, 64);
  node.setPosition(320, 100);
  node.add(Button);
  node.add(chatbutton);
  game.step();
  return node;
}
beforeEach(() => opened.splice(0));

test('it settles at the edge where it was left, also the next time, and a drag opens nothing', () => {
  const node = button();
  finger.down(320, 100);
  // The finger goes 420 to the left and 50 down, far beyond the 64 that make a drag. The button is
  // let go at x -100, left of the middle, and so settles at -320.
  finger.move(-100, 50);
  finger.up(-100, 50);
  game.run(1);
  expect([node.x, Math.round(node.y)]).toEqual([-320, 50]);
  expect(opened).toEqual([]);
  // A new button in a new scene reads the stored place.
  expect(button().x).toBe(-320);
});

test('a touch opens the chat', () => {
  const { x, y } = button();
  finger.down(x, y);
  finger.up(x, y);
  expect(opened).toEqual(['prefab/chat/chattip']);
});

test('it steps aside while it would hide a button, and a touch there does not change its home', () => {
  const node = button();
  const { x, y } = node;
  const other = scene.current.child('view')!.addChild(new Node('btn_go'));
  other.setSize(160, 64);
  other.setPosition(x, y);
  other.add(Button);
  // One second leaves room for several looks, 0.25 seconds apart; two that agree are needed before
  // the button glides for 0.2 seconds.
  game.run(1);
  expect(finger.under(x, y)).toBe(other);
  finger.down(node.x, node.y);
  finger.up(node.x, node.y);
  other.active = false;
  game.run(1);
  expect([node.x, node.y]).toEqual([x, y]);
});

test('it hides no corner of a button, and no part of a long upright gauge', () => {
  const node = button();
  const { x, y } = node;
  const other = scene.current.child('view')!.addChild(new Node('btn_claim'));
  other.setSize(160, 64);
  // Only the corners meet: the other button ends 20 left of the middle and begins 20 above it,
  // while the chat button reaches 32 each way. That makes an overlap of 12 by 12.
  other.setPosition(x - 100, y + 52);
  other.add(Button);
  game.run(1);
  expect(node.y).not.toBe(y);
  other.destroy();
  const gauge = scene.current.child('view')!.addChild(new Node('bar'));
  gauge.setSize(380, 40);
  gauge.setPosition(x, y);
  gauge.angle = 90;
  gauge.add(ProgressBar);
  game.run(1);
  // Turned upright, the gauge reaches 190 up and down from the old place, so the button has to go
  // further than that.
  expect(Math.abs(node.y - y)).toBeGreaterThan(190);
});

test.each([
  ['right', false],
  ['left', true],
] as const)('words at the %s end of a wide label leave it at home: %s', (align, isAtHome) => {
  const node = button();
  const { x, y } = node;
  const line = scene.current.child('view')!.addChild(new Node('text_price'));
  Object.assign(line.add(Label), { text: '12,000', overflow: 'shrink', align });
  line.setSize(680, 30);
  // The label runs from x - 650 to x + 30. Words at its right end lie under the button, those at
  // its left end far away, though the label's box covers the button both times.
  line.setPosition(x - 310, y);
  game.run(1);
  expect(node.y === y).toBe(isAtHome);
});

test('beside a list that leaves no room it draws half behind the edge', () => {
  const node = button();
  const { x, y } = node;
  const list = scene.current.child('view')!.addChild(new Node('list'));
  // Tiles of 100 at steps of 110 leave gaps of 10, too small for a button 64 high.
  for (let top = -600; top <= 600; top += 110) {
    const tile = list.addChild(new Node('tile'));
    tile.setSize(100, 100);
    tile.setPosition(Math.sign(x) * 280, top);
    tile.add(Button);
  }
  game.run(1);
  // At 356 the button still covers a strip of a tile 6 wide, at most 384 of its 10,000, which is
  // within the allowed share of 0.12.
  expect([node.x, node.y]).toEqual([Math.sign(x) * 356, y]);
  list.active = false;
  game.run(1);
  expect([node.x, node.y]).toEqual([x, y]);
});
