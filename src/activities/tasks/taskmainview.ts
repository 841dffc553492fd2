/*
 * Switches between two task pages under one row of tabs. A tab's click function runs showPage,
 * which builds a page on its first visit, keeps it in an array by tab index and makes it the
 * active one. The red points ask activitymamanager with the same index.
 */
import { instantiate, type Node, type Part, type Prefab } from '../../engine';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { systemmanager } from '../../main/system/systemmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { c_uitablistNew } from '../../widgets/lists/c_uitablistNew';
import { activitymamanager } from '../activitymamanager';

/** The screen of daily tasks and achievements: two pages, each built when it is first shown. */
export class taskmainview extends baseview {
  node_top!: Part<basetopview>;
  node_tab!: Part<c_uitablistNew>;
  node_show!: Part<Node>;
  dailyTaskView!: Prefab;
  achieveTaskView!: Prefab;

  private readonly pages: (Node | undefined)[] = [];

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.TASK);
    this.node_tab.setTabTitleList(systemmanager.instance.getSystemFuncsNames(SYS_VIEW_ENUM.TASK) ?? {});
    this.node_tab.setTabClickFunc(page => this.showPage(page));
  }
  override start(): void {
    super.start();
    this.node_tab.gotoTab(0, true);
    this.keepDrawn(this.updateRedPoint);
  }

  private showPage(shown: number): void {
    // The order of the two prefabs has to match the tabs and the numbers that isDailyTaskPrize
    // takes. A page already built is reused, so it is merely hidden between visits.
    this.pages[shown] ??= this.node_show.addChild(instantiate([this.dailyTaskView, this.achieveTaskView][shown]!));
    this.pages.forEach((page, i) => {
      if (page) page.active = i === shown;
    });
  }

  override updateRedPoint(): void {
    for (const page of [0, 1]) this.node_tab.showRedPoint(page, activitymamanager.instance.isDailyTaskPrize(page));
  }
}
