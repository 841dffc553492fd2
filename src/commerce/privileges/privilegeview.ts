/*
 * Shows the privilege packs as tabs with one page below. Whether the choice comes from a tab, an
 * event or the opening parameter, it ends in select, which stores the pack, shows its page and
 * redraws the tabs. The pages draw themselves from the row they are handed, while this view keeps
 * only the chosen id and asks the server for fresh states once started.
 */
import type { Node, Part } from '../../engine';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { UI_EVT } from '../../foundation/eventdef';
import { player } from '../../foundation/ports';
import { scenemanager } from '../../foundation/scenemanager';
import { systemmanager } from '../../main/system/systemmanager';
import { Server } from '../../net/csdefmanager';
import { PRIVILEGE_PACK_ID } from '../../rules/constants';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { pages } from '../../widgets/pages';
import { showTabs } from '../shops/shopitem';
import type { packpage } from './packpage';
import { privilegemanager } from './privilegemanager';

/** The privilege packs that the player's level has opened, a tab and a page for each. If his level has opened none, he is shown the first. */
export class privilegeview extends baseview {
  node_top!: Part<basetopview>;
  lv_tabs!: Part<hvlistview>;
  node_content!: Part<Node>;

  private pages!: pages<packpage>;
  private packID: number = PRIVILEGE_PACK_ID.NORMAL;

  override onLoad(): void {
    super.onLoad();
    // The row is certain to exist here, because select returns before showing a page whose id has
    // no row.
    this.pages = new pages(this, this.node_content, (page, packID) => page.updatePage(rowOf(packID)!));
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.PRIVILEGE);
    // An index of 0 or none changes nothing; an id without a row is dropped by select.
    this.addEvt(UI_EVT.CHANGE_VIEW_UPDATE, (params: { index?: number }) => params.index && this.select(params.index));
  }

  /**
   * Only stores the id. start selects whatever is stored, so an index received before it decides
   * the first page, and an unknown one leaves the default in place.
   */
  override receive({ index }: { index?: number }): void {
    if (index && rowOf(index)) this.packID = index;
  }

  override start(): void {
    super.start();
    this.select(this.packID);
    this.keepDrawn(this.updateView);
    this.keepAsked(() => Server.Privilege.queryPrivilege());
  }

  updateView(): void {
    const packs = Object.values(privilegemanager.instance.getPrivilegePackCfg());
    // The chosen pack keeps its tab even above the player's level. At level 20, a pack that opens
    // at 35 is listed only while it is the chosen one.
    const tabs = packs.filter(({ id, unlockLevel }) => unlockLevel <= player.getLevel() || id === this.packID).map(({ id, name }) => ({ shopType: id, name }));
    const isWaiting = (page: number) => systemmanager.instance.isRedPoint(SYS_VIEW_ENUM.PRIVILEGE, { page });
    showTabs(this.lv_tabs, tabs, this.packID, id => this.select(id), isWaiting);
  }

  private select(packID: number): void {
    const row = rowOf(packID);
    if (!row) return;
    this.packID = packID;
    // Uses the same key, index, that receive reads.
    scenemanager.instance.setLeaveParam({ index: packID });
    // The row's pageModel picks the layout: 2 gives layer_privilege_model2.
    this.pages.show(packID, `prefab/privilege/layer_privilege_model${row.pageModel}`);
    this.redraw();
  }
}

const rowOf = (packID: number) => privilegemanager.instance.getPrivilegePackCfgByID(packID);
