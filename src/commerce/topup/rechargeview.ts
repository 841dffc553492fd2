/*
 * Shows one of three pages under a row of tabs. An index comes in through receive or from a tab,
 * showListByType remembers it, and updateView then draws the tabs and the page's layout. The index
 * counts from 0 throughout, except where red points are asked for.
 */
import type { Node, Part, Sprite } from '../../engine';
import { basetip } from '../../foundation/basetip';
import type { basetopview } from '../../foundation/basetopview';
import type { baseview } from '../../foundation/baseview';
import { text } from '../../foundation/clientdb';
import { UI_EVT } from '../../foundation/eventdef';
import { systemmanager } from '../../main/system/systemmanager';
import { sdkmanager } from '../../net/sdkmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { hvlistview } from '../../widgets/lists/hvlistview';
import { pages } from '../../widgets/pages';
import { endBelowList } from '../../widgets/popups/fittolist';
import { showTabs } from '../shops/shopitem';

/** The top-up view's pages, by index. The daily packs have no tab: their event opens them. */
const PAGES = [
  { layout: 'layer_recharge', words: 'topUpTab', hasTab: () => true },
  { layout: 'layer_vip', words: 'prestige', hasTab: () => !sdkmanager.instance.getIsIosCheck() },
  { layout: 'layer_daygift', words: 'dailyPacksTab', hasTab: () => false },
] as const;

/** Top-up and prestige. A pop-up that fills the screen, so that whoever was short of Ingots is back where he was when he closes it. */
export class rechargeview extends basetip {
  node_top!: Part<basetopview>;
  lv_tabs!: Part<hvlistview>;
  panel!: Part<Sprite>;
  node_content!: Part<Node>;

  override isWholeScreen = true;
  protected override _isAnim = false;
  protected override _isCanTouchMask = false;

  private pages!: pages<baseview & { updateView(): void }>;
  /**
   * No page has index -1, so the first call of showListByType gets past its check for an unchanged
   * index.
   */
  private index = -1;

  override onLoad(): void {
    super.onLoad();
    // The page is updated first, so that its list is filled before endBelowList is given it. The
    // children are looked up by name, and a page without lv_cell passes undefined.
    this.pages = new pages(this, this.node_content, page => {
      page.updateView();
      endBelowList(page.node.child('lv_cell')?.get(hvlistview), this.panel.node, page.node.child('text_note'));
    });
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.RECHARGE);
    this.node_top.setReturnClick(() => this.close());
    this.addEvt(UI_EVT.CHANGE_VIEW_UPDATE, this.receive);
  }

  override receive(params?: { index?: number }): void {
    const index = params?.index ?? 0;
    // An index outside PAGES, such as 3 or -1, falls back to the first page; updateView relies on
    // this when it reads the layout.
    this.showListByType(index in PAGES ? index : 0);
  }

  showListByType(index: number): void {
    // Choosing the page already shown does nothing, so it doesn't draw that page again.
    if (index === this.index) return;
    this.index = index;
    this.keepDrawn(this.updateView);
  }

  updateView(): void {
    // Each tab carries its page's index as shopType, so leaving out a page doesn't shift the
    // others. With the daily packs open, no tab has the current index.
    const tabs = PAGES.flatMap(({ words, hasTab }, index) => (hasTab() ? { shopType: index, name: text(words) } : []));
    // Red points count pages from 1: index 1, prestige, is asked for as page 2.
    const isWaiting = (index: number) => systemmanager.instance.isRedPoint(SYS_VIEW_ENUM.RECHARGE, { page: index + 1 });
    showTabs(this.lv_tabs, tabs, this.index, index => this.showListByType(index), isWaiting);
    this.pages.show(this.index, `prefab/recharge/${PAGES[this.index].layout}`);
  }
}
