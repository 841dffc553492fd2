/*
 * Fills a table through its event, taps its tabs and reads the entries back as a string. Each
 * letter is the record of one entry cell, so the joined records show which tab is on show and in
 * what order. The last part switches the node off and checks that neither the old cells nor a new
 * event leave anything behind.
 */
import { expect, test } from 'vitest';
import { engineOn, layoutOf } from '../../../tests/support/bundles';
import { Component, finger, Node, type Prefab, registerComponent, scene } from '../../engine';
import { WIDGET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tablescrollview } from './tablescrollview';

class anycell extends Component {
  record: unknown;
  canBeChosen = false;
  updateData(record: unknown) {
    this.record = record;
  }
  setselect(canBeChosen: boolean) {
    this.canBeChosen = canBeChosen;
  }
}
registerComponent('anycell', anycell);

test('a tab refills the cells that are there, and a table that is switched off holds nothing', () => {
  const engine = engineOn({});
  scene.run(new Node('test'));
  engine.step();
  const node = scene.current.addChild(new Node('table'));
  const [tablesv, showsv] = ['tabs', 'entries'].map(name => node.addChild(new Node(name)));
  // Stands in for a loaded prefab: use hands back the same object and unuse does nothing.
  const cell = { data: { root: layoutOf('cell', 'anycell') }, use: () => cell, unuse() {} } as unknown as Prefab;
  Object.assign(node.add(tablescrollview), { itemPrefab1: cell, itemPrefab2: cell, tablesv, showsv, scrollSpace1: 101, scrollSpace2: 120, scrollmod1: 1 });
  // The first entry now stands at 200 + 60 = 260, away from the taps at x 0.
  showsv.x = 200;
  const fill = () => emit(WIDGET_EVT.TABLE_VIEW, [anycell, anycell, ['abcde', 'fgh', 'ijklmno'].map(letters => ({ arr: [...letters] }))]);
  const shown = () => showsv.children.map(child => child.get(anycell)!.record).join('');
  function tap(tab: number) {
    // Tabs lie at -floor(101 / 2) - 101 * index, so tab 1 is touched at -151.
    finger.down(0, -50 - 101 * tab);
    finger.up(0, -50 - 101 * tab);
    engine.step();
  }

  fill();
  const [first] = showsv.children;
  expect(shown()).toBe('abcde');
  tap(1);
  expect([shown(), tablesv.children.map(child => child.get(anycell)!.canBeChosen)]).toEqual(['fgh', [true, false, true]]);
  tap(2);
  // Going from 3 entries to 7 keeps the first three cells and adds four; the seventh is at 60 + 6
  // * 120 = 780.
  expect([shown(), showsv.children[0] === first, showsv.children[6].x]).toEqual(['ijklmno', true, 780]);

  node.active = false;
  // onDisable has removed the listener as well as the cells, so this event must build nothing.
  fill();
  engine.step();
  expect([tablesv.children.length, shown()]).toEqual([0, '']);
});
