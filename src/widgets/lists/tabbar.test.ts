/*
 * Checks both rows of tabs through their real layouts: which titles are in sight, which numbers
 * reach the click callback, and where the row stands. Touches go through each tab's Button, so
 * they take the same path as a player's, while gotoTab is also called directly.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { engineOn } from '../../../tests/support/bundles';
import { prefabOf } from '../../../tests/support/layouts';
import { Button, instantiate, type Node, registerComponent, scene } from '../../engine';
import { tipsmanager } from '../../foundation/tipsmanager';
import { labelOf } from '../icons/iconparts';
import { c_uitablist } from './c_uitablist';
import popupTabs from './c_uitablist.prefab';
import { c_uitablistNew } from './c_uitablistNew';
import viewTabs from './c_uitablistNew.prefab';

registerComponent('c_uitablist', c_uitablist);
registerComponent('c_uitablistNew', c_uitablistNew);
// void drops the engine, because vitest runs a function returned from beforeEach as clean-up.
beforeEach(() => void engineOn({}));

const title = (tab: Node) => labelOf(tab.child('node_nor')!, 'text').text;
/**
 * Sorted by x, since the order of the children need not be the order from left to right.
 */
const shown = (tabs: c_uitablist | c_uitablistNew) =>
  tabs.tab_list.children
    .filter(tab => tab.active)
    .sort((a, b) => a.x - b.x)
    .map(title);

test('tabs tell which page is wanted, once; a gray one says why not', () => {
  scene.run(instantiate(prefabOf(popupTabs)));
  const tabs = scene.current.get(c_uitablist)!;
  const pages: number[] = [];
  // Replaced by a stub, so that a refusal is only recorded.
  const refusals = vi.spyOn(tipsmanager.instance, 'flyMsg').mockImplementation(() => {});
  const touch = (index: number) => tabs.getTabButton(index)!.get(Button)!.click();
  tabs.setTabClickFunc(page => pages.push(page));
  tabs.setTabTitleList(['a', 'b', 'c']);
  tabs.setTabTitleList(['a', 'b']);
  expect(shown(tabs)).toEqual(['a', 'b']);
  // The tab hidden by the shorter list is used again, so the row still has three nodes.
  tabs.setTabTitleList(['a', 'b', 'c']);
  expect(tabs.tab_list.children.length).toBe(3);
  expect(tabs.getCurTabIdx()).toBe(-1);
  tabs.gotoTab(0, true);
  // Tab 0 is already chosen and a touch doesn't force, so the callback stays silent.
  touch(0);
  tabs.setBtnTabShowGray(1, true, 'later');
  // Gray without a message is only a look: tab 2 can still be chosen, while tab 1 answers with its
  // message.
  tabs.setBtnTabShowGray(2, true);
  touch(1);
  touch(2);
  // No tab has the number 7, and force doesn't help.
  tabs.gotoTab(7, true);
  expect(pages).toEqual([0, 2]);
  expect(refusals.mock.calls).toEqual([['later']]);
});

test('tabs of views begin at the left edge or end at the right one, in the same order', () => {
  scene.run(instantiate(prefabOf(viewTabs)));
  const tabs = scene.current.get(c_uitablistNew)!;
  const edges = () => {
    const xs = tabs.tab_list.children.map(tab => tab.x);
    // x is the middle of a tab, so half a width leads to its outer edge.
    const half = tabs.tab_list.children[0]!.width / 2;
    return [Math.min(...xs) - half, Math.max(...xs) + half];
  };
  tabs.setTabTitleList(['a', 'b', 'c']);
  expect([shown(tabs), edges()[0]]).toEqual([['a', 'b', 'c'], -360]);
  tabs.setTabTitleList(['a', 'b', 'c'], true);
  expect([shown(tabs), edges()[1]]).toEqual([['a', 'b', 'c'], 360]);
});
