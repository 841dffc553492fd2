/*
 * Runs components, pop-ups and the waiting mask on a headless engine, whose time the tests move on
 * with engine.run() and engine.step(). Callbacks push strings into told, so one comparison checks
 * what was called, how often and in which order. beforeEach() gives each test a new engine, scene
 * and told, and clears the event bus they share.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { engineOn, layoutOf } from '../../tests/support/bundles';
import { Button, type Headless, Node, platform, registerComponent, scene } from '../engine';
import { basecomponent } from './basecomponent';
import { basetip } from './basetip';
import { UI_EVT } from './eventdef';
import { eventmanager } from './eventmanager';
import { server } from './ports';
import { AssetType, resmanager } from './resmanager';
import { tipsmanager } from './tipsmanager';

const { instance: res } = resmanager;
const bus = eventmanager.getInstance();
let engine: Headless;
let told: string[] = [];

class loadingtip extends basetip {}
registerComponent('loadingtip', loadingtip);

beforeEach(() => {
  engine = engineOn({
    res: {
      JsonAsset: { 'config/a': 'a', 'config/b': 'b' },
      Prefab: { 'prefab/tips/loadingtip': layoutOf('loadingtip', 'loadingtip'), 'prefab/tips/other': layoutOf('other') },
    },
  });
  res.init();
  res.loadBundle('res');
  engine.run(0.1);
  scene.run(new Node('test'));
  bus.clearAll();
  told = [];
});

function component<C extends basecomponent>(type: new () => C) {
  return scene.current.addChild(new Node()).add(type);
}
function load(c: basecomponent, path: string) {
  // Records the error's message or else the asset's content, so a successful load of 'config/a'
  // adds 'a'.
  c.loadResource(AssetType.JsonAsset, path, (error, asset) => told.push(error?.message ?? asset!.json));
}

test('answers wait while the node is switched off, and come in their order', () => {
  const c = component(basecomponent);
  c.node.active = false;
  load(c, 'config/b');
  load(c, 'config/a');
  engine.run(0.1);
  expect(told).toEqual([]);
  // Switching the node on runs onEnable(), which hands out the queued results in the order in
  // which they finished. No frame has to pass before the check.
  c.node.active = true;
  expect(told).toEqual(['b', 'a']);
});

test.each([
  ['still running', 0],
  ['waiting', 0.1],
])('a load that is %s when its component goes gives the asset back', (_, seconds) => {
  const c = component(basecomponent);
  // With 0 the node stays on and the load is unfinished at destroy(). With 0.1 the node is off, so
  // the finished result sits in the queue that onDestroy() empties. Both ways end in the same
  // error.
  c.node.active = seconds === 0;
  load(c, 'config/a');
  engine.run(seconds);
  c.node.destroy();
  engine.run(0.1);
  expect(told).toEqual(['<-- 组件已被销毁 -->']);
  // Both ways hand the asset to the removal list; 20 passed as the elapsed time outlasts what it
  // has left there.
  res.checkRemoveCacheSchedule(20);
  expect(res.getResources(AssetType.JsonAsset, 'config/a')).toBeNull();
});

test('a place shows the layout that was wanted last, also when the line had lost it', () => {
  // Taken before the spy replaces it, so that the line can be restored below.
  const { readFile } = platform;
  const line = vi.spyOn(platform, 'readFile').mockImplementation((path, _as, done) => done(new Error(path), null));
  const c = component(basecomponent);
  const place = c.node.addChild(new Node());
  const show = (path: string) => c.loadLayout(place, path, ({ name }) => told.push(name));
  show('prefab/tips/loadingtip');
  show('prefab/tips/other');
  engine.run(1);
  line.mockImplementation(readFile);
  engine.run(10);
  expect([told, place.data.isIncomplete]).toEqual([['other'], false]);
});

test('a component listens once to a name, and no longer once it is gone', () => {
  const c = component(basecomponent);
  const complaints = vi.spyOn(console, 'error').mockImplementation(() => {});
  const first = () => told.push('first');
  c.addEvt(UI_EVT.ON_TIMER, first);
  // The same callback again replaces its own listener silently; a different one is reported and
  // wins.
  c.addEvt(UI_EVT.ON_TIMER, first);
  expect(complaints).not.toHaveBeenCalled();
  c.addEvt(UI_EVT.ON_TIMER, () => told.push('second'));
  expect(complaints).toHaveBeenCalledTimes(1);
  bus.emit(UI_EVT.ON_TIMER);
  c.node.destroy();
  engine.step();
  bus.emit(UI_EVT.ON_TIMER);
  expect(told).toEqual(['second']);
});

test('a tap beside a pop-up closes it once it can have been seen, and only once', () => {
  const tip = component(basetip);
  engine.step();
  tip.setClickCloseCallFunc(() => told.push('clicked'));
  tip.setHideCallFunc(() => told.push('hidden'));
  tip.show();
  const tapBeside = () => {
    engine.tap(300, 500);
    engine.step();
  };
  // The opening animation ends after 0.15 seconds, yet a tap at 0.3 still does nothing. After 0.5
  // more a tap counts, unless setCanTouchMask(false) makes onTouchMask() return early.
  engine.run(0.3);
  tapBeside();
  expect(told).toEqual([]);
  engine.run(0.5);
  tip.setCanTouchMask(false);
  tapBeside();
  expect(told).toEqual([]);
  tip.setCanTouchMask(true);
  tapBeside();
  // The first tap has started the closing, so this one adds no second 'clicked'. 'hidden' comes
  // only after the 0.2 seconds of shrinking.
  tapBeside();
  expect(told).toEqual(['clicked']);
  engine.run(0.3);
  expect(told).toEqual(['clicked', 'hidden']);
  expect(tip.isValid).toBe(false);
});

test('a pop-up that its own callback has closed tells so once', () => {
  const tip = component(basetip);
  engine.step();
  tip.setHideCallFunc(() => told.push('hidden'));
  tip.setClickCloseCallFunc(() => {
    // Without animation hide() destroys the node at once, so the hide() that close() itself calls
    // next finds the pop-up invalid and returns.
    tip.setAnimEnabled(false);
    tip.hide();
  });
  tip.close();
  expect(told).toEqual(['hidden']);
});

test.each([true, false])('more taps on a button that closes its pop-up reach neither it nor what lies beneath; animated: %s', isAnimated => {
  const add = (to: Node, said: string, then?: () => void) => {
    const button = to.addChild(new Node(said));
    button.setSize(100, 50);
    button.add(Button).onClick(() => {
      told.push(said);
      then?.();
    });
  };
  add(scene.current, 'beneath');
  const tip = component(basetip);
  tip.setAnimEnabled(isAnimated);
  add(tip.node, 'paid', () => tip.close());
  tip.show();
  engine.run(0.8);
  const tap = () => {
    engine.tap(0, 0);
    engine.step();
  };
  // The first tap pays and closes. The other two hit the same spot, where 'beneath' lies too, and
  // must reach neither button, even when no animation keeps the pop-up there.
  for (let taps = 0; taps < 3; taps++) tap();
  expect(told).toEqual(['paid']);
  engine.run(0.6);
  tap();
  expect(told).toEqual(['paid', 'beneath']);
});

test('the waiting mask closes when it is asked to, even before it has come', () => {
  bus.on(UI_EVT.ADD_TIP, ({ rootNode }: { rootNode: Node }) => void scene.current.addChild(rootNode), bus);
  const masks = () => scene.current.children.filter(node => node.isValid).length;
  const { instance: tips } = tipsmanager;
  tips.showLoadingTip();
  tips.showLoadingTip();
  engine.run(0.1);
  expect(masks()).toBe(1);
  // One call closes the mask although it was asked for twice: requests aren't counted.
  tips.hideLoadingTip();
  engine.run(1);
  expect(masks()).toBe(0);
  tips.showLoadingTip();
  tips.hideLoadingTip();
  engine.run(1);
  expect(masks()).toBe(0);
  // a change of view closes every pop-up, but the server still owes its answer
  tips.showLoadingTip();
  engine.run(0.1);
  scene.current.children.at(-1)!.destroy();
  engine.step();
  tips.showLoadingTip();
  engine.run(0.1);
  expect(masks()).toBe(1);
  tips.hideLoadingTip();
});

test("each second of the server's clock is told in the frame in which it begins, and the latest to a component that comes back", () => {
  let now = 100.75;
  server.fill({ getNowServerTime: () => Math.floor(now) });
  const c = component(basecomponent);
  c.eachSecond(() => told.push(String(now)));
  const pass = (frames: number) => {
    for (; frames > 0; frames--) {
      now += 0.25;
      engine.step(0.25);
    }
  };
  // Six steps lead from 100.75 to 102.25 and tell 101 and 102, each without a fraction because it
  // is told in the very step that reaches it.
  pass(6);
  c.node.active = false;
  pass(6);
  // The clock went on to 103.75 while the node was off, and 103 was not told. The next step
  // reaches 104 and tells just that.
  c.node.active = true;
  pass(1);
  expect(told).toEqual(['101', '102', '104']);
});
