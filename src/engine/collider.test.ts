/*
 * Checks contacts between colliders through a headless game: the tests place circles in groups,
 * step one frame and compare the begin and end lines that both sides wrote to a shared log.
 * Reading the log empties it, so each check covers only what came since the last one.
 */
import { beforeEach, expect, test } from 'vitest';
import { device } from '../../tools/device';
import { Collider, letTouch, Node, scene, startHeadless } from '.';

const game = startHeadless(device({}));
const [HERO, FOE, SHOT, PET, WAITING] = [2, 4, 8, 16, 32];
// Foes meet heroes and shots, but hero and shot are not paired; WAITING appears in no pair, so
// moving there ends a contact.
letTouch(FOE, HERO, SHOT);
letTouch(PET, PET);
let log: string[] = [];

function circle(name: string, group: number, x: number, parent = scene.current) {
  const collider = parent.addChild(new Node(name)).add(Collider);
  collider.group = group;
  collider.node.x = x;
  collider.onBegin((self, other) => log.push(`${self.node.name}+${other.node.name}`));
  collider.onEnd((self, other) => log.push(`${self.node.name}-${other.node.name}`));
  return collider;
}
/**
 * Sorted, so that the tests don't depend on which side hears first.
 */
function heard() {
  game.step();
  return log.splice(0).sort();
}
beforeEach(() => {
  scene.run(new Node());
  game.step();
  log = [];
});

test('both sides hear once of the beginning and of the end, and only groups that touch', () => {
  const hero = circle('hero', HERO, 0);
  circle('foe', FOE, 19);
  circle('friend', FOE, 25);
  circle('shot', SHOT, -5);
  circle('cat', PET, 0);
  circle('dog', PET, 5);
  expect(heard()).toEqual(['cat+dog', 'dog+cat', 'foe+hero', 'hero+foe']);
  expect(heard()).toEqual([]);
  // Now 21 apart instead of 19, which is just out of reach.
  hero.node.x = -2;
  expect(heard()).toEqual(['foe-hero', 'hero-foe']);
});

test.each<[string, (foe: Collider) => unknown]>([
  ['switched off', foe => (foe.enabled = false)],
  ['hidden', foe => (foe.node.active = false)],
  ['taken out', foe => foe.node.removeFromParent()],
  ['destroyed', foe => foe.node.destroy()],
  ['of another group', foe => (foe.group = WAITING)],
])('a contact ends when one is %s', (_, end) => {
  const hero = circle('hero', HERO, 0);
  const foe = circle('foe', FOE, 5);
  heard();
  end(foe);
  expect(heard()).toEqual(['foe-hero', 'hero-foe']);
  expect(hero.touching).toEqual([]);
  expect(heard()).toEqual([]);
});

test('a shot that is spent on its first foe meets no second', () => {
  const shot = circle('shot', SHOT, 0);
  shot.onBegin(() => shot.node.destroy());
  circle('a', FOE, 5);
  circle('b', FOE, -5);
  expect(heard().filter(line => line.startsWith('shot+'))).toEqual(['shot+a']);
});

test('a circle grows, mirrors and turns with the nodes above it', () => {
  const arm = scene.current.addChild(new Node());
  arm.setScale(-2, 2);
  // Its centre lands at -2 * (30 + 20) = -100. The foe at -129 is 29 away, too far for unscaled
  // circles, so the radius must have grown, too.
  circle('shot', SHOT, 30, arm).offsetX = 20;
  circle('left', FOE, -129);
  circle('below', FOE, 0).node.y = -129;
  expect(heard()).toEqual(['left+shot', 'shot+left']);
  // The quarter turn carries the centre from (-100, 0) to (0, -100).
  arm.angle = 90;
  expect(heard()).toEqual(['below+shot', 'left-shot', 'shot+below', 'shot-left']);
});
