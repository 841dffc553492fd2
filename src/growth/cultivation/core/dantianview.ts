/*
 * Runs the Core screen and shows one of its two pages at a time. receive keeps the place asked
 * for, start wires the tabs and opens the filling page, and each switch to that page hands it the
 * kept place. When the page reports another place, it is stored here, so coming back from the
 * merging tab shows the same Core.
 */
import type { Part } from '../../../engine';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { scenemanager } from '../../../foundation/scenemanager';
import { systemmanager } from '../../../main/system/systemmanager';
import { slotsOf } from '../../../rules/lineups';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import type { c_uitablistNew } from '../../../widgets/lists/c_uitablistNew';
import { dantianmanager } from './dantianmanager';
import type { layer_tiaoqi } from './layer_tiaoqi';
import type { layer_yungong } from './layer_yungong';

/** The Core: one page to fill it, one to merge Currents. */
export class dantianview extends baseview {
  node_top!: Part<basetopview>;
  tabs!: Part<c_uitablistNew>;
  yungong!: Part<layer_yungong>;
  tiaoqi!: Part<layer_tiaoqi>;

  /** The place of the team whose Core is shown. */
  private slotIdx = 1;

  override receive({ slotIdx }: { slotIdx?: number } = {}): void {
    // A missing place becomes 1, and so does 0.
    this.slotIdx = slotIdx || 1;
  }

  override start(): void {
    super.start();
    this.node_top.setHelpCfg(S.DANTIAN_GENIUS);
    this.yungong.setSlotCallFunc(slotIdx => {
      this.slotIdx = slotIdx;
      // Passes on the new place in the same shape that receive takes.
      scenemanager.instance.setLeaveParam({ slotIdx });
    });
    this.tabs.setTabTitleList(systemmanager.instance.getSystemFuncsNames(S.DANTIAN_GENIUS) ?? {});
    // Set before gotoTab, since both pages start inactive and showPage is what turns one on.
    this.tabs.setTabClickFunc(tab => this.showPage(tab === S.DANTIAN_TIAOQI));
    this.tabs.gotoTab(S.DANTIAN_YUNGONG, true);
    this.keepDrawn(this.showRedPoints);
    this.keepAsked(dantianmanager.instance.askForPoints);
  }

  private showPage(isMerging: boolean): void {
    this.yungong.node.active = !isMerging;
    this.tiaoqi.node.active = isMerging;
    if (isMerging) this.tiaoqi.setData();
    else this.yungong.setData({ slot: this.slotIdx });
  }

  private showRedPoints(): void {
    const core = dantianmanager.instance;
    // Marked if any of these places can be filled. isCanFill is an arrow field, so it keeps its
    // `this` when passed bare.
    this.tabs.showRedPoint(S.DANTIAN_YUNGONG, slotsOf(1).some(core.isCanFill));
    // Spare Currents belong to no place, so merging is checked once, over all elements.
    this.tabs.showRedPoint(S.DANTIAN_TIAOQI, core.isCanUpgrade());
  }
}
