/*
 * Checks the order of the life cycle hooks, the reporting of errors, the timers and the removal of
 * pictures, in a game that moves only when a test steps it. Components write each hook they
 * receive into one log, which the tests read and empty in the same call. Game, scene, clock, log
 * and error list are shared by the tests, so each destroys its nodes and steps once more before
 * the next begins.
 */
import { expect, test } from 'vitest';
import { device } from '../../tools/device';
import { Component, clock, Graphics, Node, Sprite, scene, startHeadless } from '.';
import { platform, usePlatform } from './platform';

const errors: unknown[] = [];
const game = startHeadless(device({}, { report: e => void errors.push(e) }));
const log: string[] = [];

class Speaker extends Component {
  say(what: string) {
    log.push(`${this.node.name}.${what}`);
  }
  override __preload() {
    this.say('preload');
  }
  override onLoad() {
    this.say('load');
  }
  override onEnable() {
    this.say('enable');
  }
  override start() {
    this.say('start');
  }
  override update() {
    this.say('update');
  }
  override onDisable() {
    this.say('disable');
  }
  override onDestroy() {
    this.say('destroy');
  }
}
/**
 * Builds a flat family: the first name is the root and the others are its children. It isn't in
 * the scene yet, so no hook has run.
 */
function speakers(...names: string[]) {
  const [root, ...rest] = names.map(name => {
    const node = new Node(name);
    node.add(Speaker);
    return node;
  });
  for (const node of rest) root.addChild(node);
  return root;
}
/**
 * Empties the log as it reads it, so each expectation sees only what happened since the last one.
 */
const said = () => log.splice(0);

test('each stage is finished for the whole tree before the next begins', () => {
  const a = speakers('a', 'b');
  expect(said()).toEqual([]);
  scene.current.addChild(a);
  expect(said()).toEqual(['a.preload', 'b.preload', 'a.load', 'b.load', 'a.enable', 'b.enable']);
  game.step();
  expect(said()).toEqual(['a.start', 'b.start', 'a.update', 'b.update']);

  a.find('b')!.active = false;
  game.step();
  expect(said()).toEqual(['b.disable', 'a.update']);
  a.find('b')!.active = true;
  game.step();
  // No second start: b reached that stage in an earlier step and is only enabled again.
  expect(said()).toEqual(['b.enable', 'a.update', 'b.update']);

  a.destroy();
  // Validity ends at once for the whole subtree, while the hooks wait for the end of the next
  // step.
  expect([a.isValid, a.get(Speaker)!.isValid, a.find('b')!.isValid]).toEqual([false, false, false]);
  expect(said()).toEqual([]);
  game.step();
  // Updates run before the burial in a frame, so both nodes get a last one. Children are buried
  // before their parent.
  expect(said()).toEqual(['a.update', 'b.update', 'b.disable', 'b.destroy', 'a.disable', 'a.destroy']);
  expect(scene.current.children).not.toContain(a);
});

test('a component added at run time wakes at once, and one that is inactive when its turn comes waits', () => {
  class Opener extends Component {
    override onLoad() {
      this.node.find('later')!.active = false;
      this.node.find('now')!.add(Speaker);
    }
  }
  const root = speakers('root', 'later');
  root.addChild(new Node('now'));
  // Takes the root's own Speaker away, so that only the children write to the log.
  root.components.length = 0;
  root.add(Opener);
  scene.current.addChild(root);
  // Opener's onLoad comes between the stages: it switches off 'later', already preloaded, and the
  // Speaker added to 'now' runs through its three hooks within that call.
  expect(said()).toEqual(['later.preload', 'now.preload', 'now.load', 'now.enable']);
  root.find('later')!.active = true;
  // Waking resumes at the stage reached, so preload doesn't run twice.
  expect(said()).toEqual(['later.load', 'later.enable']);
  root.destroy();
  game.step();
  said();
});

test('an error in a hook is reported and stops nobody else', () => {
  class Broken extends Component {
    override onLoad() {
      throw new Error('broken');
    }
  }
  const root = new Node('root');
  root.add(Broken);
  root.add(Speaker);
  scene.current.addChild(root);
  expect(said()).toContain('root.enable');
  expect(errors.splice(0).map(String)).toEqual(['Error: broken']);
  root.destroy();
  game.step();
});

test('timers: seconds stay seconds, rest with their node, end with it', () => {
  const node = scene.current.addChild(new Node('timers'));
  const c = node.add(Component);
  const calls: Record<string, number[]> = { second: [], fast: [], once: [], three: [] };
  const note = (name: string) => (dt: number) => void calls[name].push(dt);
  c.schedule(note('second'), 1);
  c.schedule(note('fast'), 0.001);
  c.scheduleOnce(note('once'), 0.5);
  // The 2 counts repeats after the first call, which makes three calls.
  c.schedule(note('three'), 0.1, 2);
  game.run(10.01);
  expect(calls.second).toHaveLength(10);
  expect(calls.fast).toHaveLength(601); // at most once a frame, with the time that passed
  expect(calls.fast.reduce((a, b) => a + b)).toBeCloseTo(10.01);
  expect([calls.once.length, calls.three.length]).toEqual([1, 3]);

  node.active = false;
  game.run(5);
  expect(calls.second).toHaveLength(10);
  node.active = true;
  clock.timeScale = 2;
  game.run(1);
  clock.timeScale = 1;
  // One second at double speed counts as two, so 10 becomes 12; the five seconds at rest added
  // nothing.
  expect(calls.second).toHaveLength(12);
  const before = clock.timerCount;
  node.destroy();
  game.step();
  // Only 'second' and 'fast' were still running; the other two had ended by themselves.
  expect(clock.timerCount).toBe(before - 2);
});

test('a picture that goes alone leaves no gap below the children that come later', () => {
  const headless = platform;
  // Changes a copy, so the headless platform can be put back unaltered at the end.
  usePlatform({ ...headless, hasScreen: true });
  const node = scene.current.addChild(new Node('card'));
  const pictures = [node.add(Sprite), node.add(Graphics)];
  for (const picture of pictures) picture.destroy();
  game.step();
  const child = node.addChild(new Node('late'));
  expect(node.view.children).toEqual([child.view]);
  node.destroy();
  game.step();
  usePlatform(headless);
});
