// The hero list: those who are here on one page, the shards of those who may come on another.
import { instantiate, type Node, type Part, type Prefab } from '../../engine';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { text } from '../../foundation/clientdb';
import { systemmanager } from '../../main/system/systemmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { c_uitablistNew } from '../../widgets/lists/c_uitablistNew';

const SHARDS = 1;

export class petlist extends baseview {
  topview!: Part<basetopview>;
  node_tab!: Part<c_uitablistNew>;
  node_show!: Part<Node>;
  heroPage!: Prefab;
  shardPage!: Prefab;

  override onLoad(): void {
    super.onLoad();
    this.topview.setHelpCfg(SYS_VIEW_ENUM.PET_LIST);
    // The tab of shards opens together with the draws.
    const titles = systemmanager.instance.isOpenSys(SYS_VIEW_ENUM.SUMMON) ? (['heroesTab', 'heroShardsTab'] as const) : (['heroesTab'] as const);
    this.node_tab.setTabTitleList(titles.map(name => text(name)));
    this.node_tab.setTabClickFunc(page => this.showPage(page));
  }
  override start(): void {
    super.start();
    this.node_tab.gotoTab(0, true);
    this.keepDrawn(this.updateView);
  }

  /** Builds a page anew each time, since what is done on one page changes the other. */
  private showPage(page: number): void {
    this.node_show.destroyAllChildren();
    this.node_show.addChild(instantiate(page === SHARDS ? this.shardPage : this.heroPage));
  }

  updateView(): void {
    this.node_tab.showRedPoint(SHARDS, systemmanager.instance.isRedPoint(SYS_VIEW_ENUM.PET_LIST));
  }
}
