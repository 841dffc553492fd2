// What the shared pop-ups answer to the screens that ask them.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { engineOn } from '../../../tests/support/bundles';
import { prefabOf } from '../../../tests/support/layouts';
import { assets, Button, type Headless, instantiate, registerComponent, Sprite, scene } from '../../engine';
import type { Prefab } from '../../engine/layout';
import type { basetip } from '../../foundation/basetip';
import { clientdb } from '../../foundation/clientdb';
import { guide } from '../../foundation/ports';
import { ASK } from '../../foundation/tipsmanager';
import { advertbutton } from '../advertbutton';
import { c_clickcontinue } from '../icons/c_clickcontinue';
import goOn from '../icons/c_clickcontinue.prefab';
import { c_icon } from '../icons/c_icon';
import icon from '../icons/c_icon.prefab';
import pieces from '../icons/c_icon_pieces.prefab';
import { c_rewarditem } from '../icons/c_rewarditem';
import choice from '../icons/c_rewarditem.prefab';
import { rewardcell } from '../icons/rewardcell';
import reward from '../icons/rewardcell.prefab';
import { countpicker } from '../lists/countpicker';
import counter from '../lists/countpicker.prefab';
import { hvlistview } from '../lists/hvlistview';
import { buytip } from './buytip';
import buyLayout from './buytip.prefab';
import { choosetip } from './choosetip';
import chooseLayout from './choosetip.prefab';
import { confirmtip } from './confirmtip';
import confirmLayout from './confirmtip.prefab';
import { getrewardtip } from './getrewardtip';
import rewardLayout from './getrewardtip.prefab';
import { leveluptip } from './leveluptip';
import levelLayout from './leveluptip.prefab';
import { onekeychoosetip } from './onekeychoosetip';
import boxesLayout from './onekeychoosetip.prefab';

/**
 * The keys become the names under which the loop below registers the classes, so a changed key
 * registers another name.
 */
const classes = {
  c_clickcontinue,
  advertbutton,
  c_icon,
  c_rewarditem,
  rewardcell,
  countpicker,
  hvlistview,
  buytip,
  choosetip,
  confirmtip,
  getrewardtip,
  leveluptip,
  onekeychoosetip,
};
for (const [name, type] of Object.entries(classes)) registerComponent(name, type);

let engine: Headless;
let answers: unknown[] = [];
/**
 * The engine is started with an empty set of bundles, so complaints about these two kinds of asset
 * are expected. Other errors land in faults and fail the test in afterEach.
 */
const noPicture = /no bundle holds (SpriteFrame|SkeletonData)/;
const faults: unknown[] = [];
const answer = (...values: unknown[]) => void answers.push(...values);

beforeEach(() => {
  answers = [];
  engine = engineOn({}, { report: error => noPicture.test(String(error)) || faults.push(error) });
  // Three items are enough for the tests here: 43001 to 43003, named "thing 1" to "thing 3", all
  // of quality 1.
  clientdb.instance.setServerCfg({ control: {}, item: Object.fromEntries([1, 2, 3].map(n => [43000 + n, { ID: 43000 + n, name: `thing ${n}`, quality: 1 }])) });
  vi.spyOn(clientdb.instance, 'getCtrlCfgBtName').mockReturnValue(undefined);
});

afterEach(() => expect(faults).toEqual([]));

/**
 * Makes the pop-up the whole scene, so that scene.current is its root node, and lets half a second
 * pass before the test goes on. The layouts of the nested pieces are handed to prefabOf along with
 * its own.
 */
function open<T extends basetip>(type: new () => T, layout: Prefab): T {
  scene.run(instantiate(prefabOf(layout, icon, pieces, goOn, choice, reward, counter)));
  const tip = scene.current.get(type)!;
  tip.show();
  engine.run(0.5);
  return tip;
}
/**
 * Finds a part by name and clicks the Button on it or below it. The half second afterwards gives a
 * closing pop-up time to go, which isOpen relies on.
 */
const tap = (name: string) => {
  scene.current.find(name)!.getInChildren(Button)!.click();
  engine.run(0.5);
};
/**
 * The pop-up is the root of the scene, so a root that is no longer valid means that it has closed.
 */
const isOpen = () => scene.current.isValid;

test('a question is answered by 1 or 2, and closes', () => {
  open(confirmtip, confirmLayout).setData(answer);
  tap('btn_2');
  expect([answers, isOpen()]).toEqual([[2], false]);
});

// Both modes are tried, and both buttons are looked at each time: the gold face has to move to the
// other button, not appear on two.
test.each([
  [ASK.SECOND_GOLDEN, 'btn_2', 'btn_1'],
  [ASK.FIRST_GOLDEN, 'btn_1', 'btn_2'],
])('of two answers, mode %i shows %s in gold', (mode, golden, other) => {
  open(confirmtip, confirmLayout).setShowMode(mode);
  const faceOf = (name: string) => scene.current.find(name)!.get(Sprite)!.path;
  expect([faceOf(golden), faceOf(other)]).toEqual(['ui/kit/button_primary', 'ui/kit/button_secondary']);
});

test('buying goes on as long as the screen allows it', () => {
  // The 2 allows two purchases: after the first tap the pop-up still stands, after the second it
  // is gone, and the callback has run once for each.
  open(buytip, buyLayout).setData('', '', () => answer('bought'), 2);
  tap('btn_buy');
  expect(isOpen()).toBe(true);
  tap('btn_buy');
  expect([answers, isOpen()]).toEqual([['bought', 'bought'], false]);
});

test('the first thing that can be given is chosen; the answer is its place in the whole list', () => {
  // 43001 has no count and can't be given, so 43002 is chosen. The answer is 2, its place counted
  // from 1 in the whole list; among the two that can be given it would be 1.
  open(choosetip, chooseLayout).receive({ data: [{ id: 43001 }, { id: 43002, count: 1 }, { id: 43003, count: 1 }], func: answer });
  tap('btn_ok');
  expect(answers).toEqual([2]);
});

test('a pop-up that is as tall as its list shrinks and grows with it', () => {
  const tip = open(choosetip, chooseLayout);
  // Refills the same pop-up each time instead of opening a new one, so a height left over from the
  // call before would show.
  const height = (count: number) => {
    tip.receive({ data: Array.from({ length: count }, () => ({ id: 43001, count: 1 })) });
    return tip.node.child('panel')!.height;
  };
  const [few, many] = [height(1), height(30)];
  expect(many).toBeGreaterThan(few);
  // The second round goes from thirty back to one and up again. Equal heights prove that the size
  // is worked out afresh and doesn't add up over several requests.
  expect([height(1), height(30)]).toEqual([few, many]);
});

test.each([
  ['of three boxes no more than three are opened', [1, 1, 1], [1, 3]],
  ['the answer is a place in the list of the box, with what is empty there', [0, 0, 1], [2, 3]],
])('%s', (_, previewShowCount, told) => {
  // getCount says that three boxes are owned. The tap on btn_more10 asks for more than that, and
  // the last number told is still 3.
  const row = { previewShowIcon: [43001, 43002, 43003], previewShowCount };
  open(onekeychoosetip, boxesLayout).receive({ data: { getBase: () => row, getCount: () => 3 }, func: answer });
  tap('btn_more10');
  tap('btn_ok');
  expect(answers).toEqual(told);
});

test('few rewards stand in the middle, many in rows of five; the tutorial waits until they are closed', () => {
  const pause = vi.spyOn(guide, 'pause');
  const drops = (count: number) => Array.from({ length: count }, () => ({ objectID: 43001, objectCount: 1 }));
  // Reads where the visible cells of one line stand, as x measured from its middle.
  const columns = () =>
    scene.current
      .find('line')!
      .children.filter(cell => cell.active)
      .map(cell => cell.x);
  const tip = open(getrewardtip, rewardLayout);
  tip.setData(drops(3), () => answer('closed'));
  // Cells stand 128 apart around 0, so three begin at -128. Of six drops the line holds five, from
  // -256 to 256, and the sixth isn't in it.
  expect(columns()).toEqual([-128, 0, 128]);
  tip.hide();
  engine.run(0.5);
  // What guide.pause was given must have become invalid by now, since the tutorial waits for as
  // long as it is there.
  expect([answers, pause.mock.lastCall?.[0].isValid]).toEqual([['closed'], false]);
  open(getrewardtip, rewardLayout).setData(drops(6));
  expect(columns()).toEqual([-256, -128, 0, 128, 256]);
});

test('a new level is named also while its light is on the way', () => {
  // The replaced load never calls back, so the light stays on its way for the whole test. The
  // level has to show after 0.6 seconds without it.
  vi.spyOn(assets, 'load').mockImplementation(() => {});
  const tip = scene.current.addChild(instantiate(prefabOf(levelLayout))).get(leveluptip)!;
  engine.run(0.6);
  expect(tip.text_level.node.active).toBe(true);
});
