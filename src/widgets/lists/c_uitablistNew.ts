import type { Node, Part } from '../../engine';
import { type TabTitles, tabbar } from './tabbar';

const GAP = 4;
const WIDEST = 200;

/** Tabs of full-screen views: used as c_uitablist. They begin at the left edge, or end at the right one. */
export class c_uitablistNew extends tabbar {
  /** The template of a tab. */
  tab_cell!: Part<Node>;

  setTabTitleList(titles: TabTitles, isRightToLeft = false): void {
    const tabs = this.showTitles(titles, this.tab_cell, isRightToLeft);
    const width = Math.min(WIDEST, (this.node.width - GAP * (tabs.length - 1)) / tabs.length);
    const length = tabs.length * (width + GAP) - GAP;
    const left = isRightToLeft ? this.node.width / 2 - length : -this.node.width / 2;
    tabs.forEach((tab, k) => {
      this.resize(tab, width);
      tab.node.x = left + width / 2 + k * (width + GAP);
    });
  }
}
