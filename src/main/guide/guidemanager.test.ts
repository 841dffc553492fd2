/*
 * Drives guidemanager on a headless engine, with a small guide table and a mocked save call.
 * Before each test a new scene is built with the tutorial's layer, its touch catcher and its skip
 * node, and handed to the manager together with the two step prefabs. The tests then advance
 * engine time by hand, because a step's view appears only after its delay. They check which nodes
 * are active and which ids are saved.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { engineOn } from '../../../tests/support/bundles';
import { prefabOf } from '../../../tests/support/layouts';
import { Button, type Headless, Node, registerComponent, scene } from '../../engine';
import { startRole } from '../../foundation/basemanager';
import { clientdb } from '../../foundation/clientdb';
import { Server } from '../../net/csdefmanager';
import { sdkmanager } from '../../net/sdkmanager';
import { guideentityfinger } from './guideentityfinger';
import finger from './guideentityfinger.prefab';
import { guideentitytalk } from './guideentitytalk';
import talk from './guideentitytalk.prefab';
import { guidemanager } from './guidemanager';

registerComponent('guideentityfinger', guideentityfinger);
registerComponent('guideentitytalk', guideentitytalk);
/**
 * These must equal the dialogType values that guidemanager compares with; it doesn't export its
 * own constants.
 */
const [FINGER, TALK] = [1, 2];
/**
 * Later spreads win, so a call names only what differs from a forced talk step of group 1 with two
 * pages and a delay of half a second.
 */
const step = (ID: number, more: object) => ({
  ...{ ID, condType: 1, groupID: 1, condParam: 0, saveID: 0, UIID: 0, paramkey: '', paramValue: [], scroll_y: 0, delay: 0.5, forceGuide: 1, target: '' },
  ...{ fingerPos: [], clickSize: [], instruction: '', instructionPos: [], dialogType: TALK, dialogContent: 'a;b', station: [1], audio: '' },
  ...more,
});
/**
 * Rows 11 to 13 have consecutive ids because nextStep adds one to the id. After 13 it looks for
 * 14, finds no row and finishes. Row 21 is a lesson of a single step for screen 5400.
 */
const STEPS = [
  step(11, { saveID: 12 }),
  step(12, { dialogType: FINGER, clickSize: [192, 76], forceGuide: 0, UIID: 500, paramkey: 'type;page', paramValue: [3, 1] }),
  step(13, { saveID: -1 }),
  step(21, { condType: 2, groupID: 2, condParam: 5400 }),
];

const save = vi.fn();
let engine: Headless;
let layer: Node;
let role = 0;
/**
 * Twenty frames of 0.05 make a second, so wait(0.6) runs 12 frames and passes the delay of 0.5.
 */
const wait = (seconds: number) => {
  for (let frame = 0; frame < 20 * seconds; frame++) engine.step(0.05);
};
const entity = () => layer.child('guideEntity');
/**
 * Reads the node's own flag, not its parents', and counts a missing node as not shown.
 */
const shows = (name: string) => !!layer.child(name)?.active;

beforeEach(() => {
  // missing pictures don't matter here
  engine = engineOn({}, { report: () => {} });
  startRole(`pupil${++role}`);
  save.mockClear();
  // If either of these two checks were true, setUp would turn the tutorial off.
  vi.spyOn(sdkmanager.instance, 'getIsAudit').mockReturnValue(false);
  vi.spyOn(sdkmanager.instance, 'getIsIosCheck').mockReturnValue(false);
  Object.assign(Server, { Guide: { save } });
  clientdb.instance.setServerCfg({ control: [{ name: 'open_lv_tower', value: '12' }], guide: Object.fromEntries(STEPS.map(row => [row.ID, row])) });
  const root = new Node('mainscene');
  scene.run(root);
  layer = root.addChild(new Node('node_guide'));
  // The catcher needs its Button before setGuildNode runs, which attaches the click handler to it.
  layer.addChild(new Node('node_catch')).add(Button);
  layer.addChild(new Node('node_guideskip'));
  guidemanager.instance.setGuildNode(layer, prefabOf(finger), prefabOf(talk));
});

test('steps follow each other, save what they are told to, and end with the group', () => {
  const tutorial = guidemanager.instance;
  tutorial.setGuideDB({});
  tutorial.setUp();
  // nobody touches anything until the step is there
  expect([tutorial.isFinished(), entity(), shows('node_catch')]).toEqual([false, null, true]);
  wait(0.6);
  expect([!!entity()!.get(guideentitytalk), shows('node_guideskip')]).toEqual([true, false]);
  tutorial.nextStep();
  wait(0.6);
  // Step 12 isn't forced, so it can be skipped, and as a finger step it lets touches through to
  // the screen below.
  expect([!!entity()!.get(guideentityfinger), shows('node_guideskip'), shows('node_catch')]).toEqual([true, true, false]);
  tutorial.nextStep();
  wait(0.6);
  tutorial.nextStep();
  expect([tutorial.isFinished(), layer.active]).toEqual([true, false]);
  tutorial.nextStep();
  // Step 11 saves 12, step 12 has saveID 0 and saves nothing, step 13 saves -1, and finish saves
  // -1 once more as no lesson waits. The last nextStep does nothing, since finish has set the step
  // id to 0.
  expect(save.mock.calls).toEqual([[12], [-1], [-1]]);
});

test('a player goes on where he was, on the screen that the step wants; one who has seen all is left alone', () => {
  const tutorial = guidemanager.instance;
  tutorial.setGuideDB({ id: 12 });
  tutorial.setUp();
  // Keys and values are paired by position: 'type;page' with [3, 1].
  expect(tutorial.getChangeSysCfg()).toEqual({ sysID: 500, params: { type: 3, page: 1 } });
  // No row has the id -1, so setUp goes straight to finish, which saves nothing when the record
  // already says -1.
  tutorial.setGuideDB({ id: -1 });
  tutorial.setUp();
  expect([tutorial.getChangeSysCfg(), tutorial.isFinished(), save.mock.calls]).toEqual([null, true, []]);
});

test('a step waits while something lies above it, also one that begins meanwhile', () => {
  const tutorial = guidemanager.instance;
  tutorial.setGuideDB({});
  tutorial.setUp();
  // Moves on to step 12 before step 11 has appeared. The delayed call for step 11 then finds
  // another current row and shows nothing.
  tutorial.nextStep();
  const reward = new Node();
  tutorial.pause(reward);
  wait(0.6);
  expect([shows('guideEntity'), shows('node_guideskip'), shows('node_catch')]).toEqual([false, false, true]);
  tutorial.resume(reward);
  expect([shows('guideEntity'), shows('node_guideskip'), shows('node_catch')]).toEqual([true, true, false]);
});

test('a step goes on when the last thing above it has gone, whichever way, and not because the line is back', () => {
  const tutorial = guidemanager.instance;
  tutorial.setGuideDB({});
  tutorial.setUp();
  wait(0.6);
  const [result, reward] = [new Node(), new Node()];
  for (const cover of [result, reward]) tutorial.pause(cover);
  tutorial.resume(result);
  // A record that comes again, as after a reconnection, must not resume a step that reward still
  // covers.
  tutorial.setGuideDB({});
  expect(shows('guideEntity')).toBe(false);
  // No resume is called here: pause listens for the cover's destroy event.
  reward.destroy();
  wait(0.1);
  expect(shows('guideEntity')).toBe(true);
});

// Keep this test last: setUp sets a static flag that the manager never clears, so tests after it
// would get no tutorial.
test('who checks the game for a store sees no tutorial', () => {
  vi.spyOn(sdkmanager.instance, 'getIsAudit').mockReturnValue(true);
  guidemanager.instance.setUp();
  expect([guidemanager.instance.isFinished(), guidemanager.instance.checkSystemGuide([5400])]).toEqual([true, false]);
});
