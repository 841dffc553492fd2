import { instantiate, type Node, type Part } from '../../engine';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { c_uitablistNew } from '../../widgets/lists/c_uitablistNew';
import { altarLayout, altarTabs } from './pages';

/** The Farewell Pavilion's frame: a tab for each page, which is made when it is first shown and then kept as it was left. */
export class altarview extends baseview {
  node_top!: Part<basetopview>;
  tabs!: Part<c_uitablistNew>;
  node_content!: Part<Node>;

  private readonly pages = new Map<number, Node>();

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.ALTAR);
    this.tabs.setTabClickFunc(tab => this.showPage(tab));
  }

  /** sysId: the tab that is asked for; else the one at selViewIndex, else the first. */
  override receive({ sysId = 0, selViewIndex = 0 }: { sysId?: number; selViewIndex?: number } = {}): void {
    const titles = altarTabs();
    const shown = Object.keys(titles).map(Number);
    this.tabs.setTabTitleList(titles);
    this.tabs.gotoTab(shown.includes(sysId) ? sysId : (shown[selViewIndex] ?? shown[0]), true);
  }

  private showPage(tab: number): void {
    for (const [id, page] of this.pages) page.active = id === tab;
    if (this.pages.has(tab)) return;
    this.loadLayout(this.node_content, altarLayout(tab)!, prefab => {
      if (this.tabs.getCurTabIdx() === tab && !this.pages.has(tab)) this.pages.set(tab, this.node_content.addChild(instantiate(prefab)));
    });
  }
}
