import type { Node } from '../../engine';
import { type TabTitles, tabbar } from './tabbar';

const GAP = 4;

/** Tabs of pop-ups: this.tabs.setTabTitleList(['Friends', 'Requests']); this.tabs.setTabClickFunc(page => …); this.tabs.gotoTab(0, true). They share the width. */
export class c_uitablist extends tabbar {
  /** The templates of tabs; a screen chooses one by number. */
  tab_cellList: Node[] = [];

  setTabTitleList(titles: TabTitles, template = 0): void {
    const tabs = this.showTitles(titles, this.tab_cellList[template]!);
    const width = (this.node.width - GAP * (tabs.length - 1)) / tabs.length;
    tabs.forEach((tab, k) => {
      this.resize(tab, width);
      tab.node.x = (k - (tabs.length - 1) / 2) * (width + GAP);
    });
  }
}
