import type { Node, Part } from '../../engine';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { c_uitablistNew } from '../../widgets/lists/c_uitablistNew';
import { pages } from '../../widgets/pages';
import { altarLayout, altarTabs } from './pages';

/** The Farewell Pavilion's frame: a tab for each page, which is made when it is first shown and then kept as it was left. */
export class altarview extends baseview {
  node_top!: Part<basetopview>;
  tabs!: Part<c_uitablistNew>;
  node_content!: Part<Node>;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.ALTAR);
    const shown = new pages(this, this.node_content, () => {});
    this.tabs.setTabClickFunc(tab => shown.show(tab, altarLayout(tab)!));
  }

  /** sysId: the tab that is asked for; else the one at selViewIndex, else the first. */
  override receive({ sysId = 0, selViewIndex = 0 }: { sysId?: number; selViewIndex?: number } = {}): void {
    const titles = altarTabs();
    const shown = Object.keys(titles).map(Number);
    this.tabs.setTabTitleList(titles);
    this.tabs.gotoTab(shown.includes(sysId) ? sysId : (shown[selViewIndex] ?? shown[0]), true);
  }
}
