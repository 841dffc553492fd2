import type { Node, Part } from '../../engine';
import type { basepagecontent } from '../../foundation/basepagecontent';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { UI_EVT } from '../../foundation/eventdef';
import { systemmanager } from '../../main/system/systemmanager';
import type { c_uitablistNew } from '../../widgets/lists/c_uitablistNew';
import { pages } from '../../widgets/pages';

/** A screen whose tabs are the pages that the system table names for it. */
export abstract class pagedview extends baseview {
  node_top!: Part<basetopview>;
  tabs!: Part<c_uitablistNew>;
  node_content!: Part<Node>;

  protected abstract readonly system: number;
  /** The pages' systems, from left to right. */
  protected pageSys: number[] = [];
  protected pages!: pages<basepagecontent>;

  override onLoad(): void {
    super.onLoad();
    const recordOf = (id: number) => systemmanager.instance.getSysByID(id)!;
    this.pageSys = Object.keys(recordOf(this.system).tab ?? {}).map(Number);
    this.pages = new pages(this, this.node_content, (page, id) => this.drawPage(page, id));
    this.node_top.setHelpCfg(this.system);
    this.tabs.setTabTitleList(this.pageSys.map(id => recordOf(id).name));
    this.tabs.setTabClickFunc(tab => this.showPage(this.pageSys[tab]));
    this.addEvt(UI_EVT.CHANGE_VIEW_UPDATE, this.receive);
  }

  /** Opens the page of this system or, if it has none, the tab at index `otherwise`. */
  protected openPage(sysId?: number, otherwise = 0): void {
    const tab = this.pageSys.indexOf(Number(sysId));
    this.tabs.gotoTab(tab < 0 ? otherwise : tab, true);
  }

  protected showPage(sysId: number): void {
    this.pages.show(sysId, systemmanager.instance.getSysByID(sysId)!.rootPrefab);
  }

  protected drawPage(page: basepagecontent, _system: number): void {
    page.updatePage();
  }
}
