/*
 * Shows the points of one level in pages and keeps them current while the pop-up is open. The
 * receive method picks the opening page; each redraw then rebuilds the tab titles from the
 * manager's points and goes to the current tab. The list itself is filled by showPage, which is
 * reached only through the tab function set in start.
 */
import type { Button, Label, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { server } from '../../../foundation/ports';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { queryServer } from '../../../net/waiting';
import { POINTS_A_PAGE } from '../../../rules/hunt';
import { HOUR } from '../../../rules/time';
import type { c_uitablist } from '../../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { tanbaomanager, type tanbaomapdata, type tanbaopointdata } from '../tanbaomanager';
import { cell_tanbao_pointinfo } from './cell_tanbao_pointinfo';
import { isHeld } from './holders';

/** The points of a treasure's level, page by page. */
export class tip_tanbao_infolist extends basetip {
  text_title!: Part<Label>;
  text_level!: Part<Label>;
  btn_log!: Part<Button>;
  btn_close!: Part<Button>;
  node_tab!: Part<c_uitablist>;
  lv_point!: Part<hvlistview>;

  private map!: tanbaomapdata;
  private level = 0;
  /** The page that is shown, from 0. */
  private page = 0;

  override receive({ mapData }: { mapData: tanbaomapdata }): void {
    const { name, param2 } = tanbaomanager.instance.getIssueCfgById(mapData.issueId)!;
    this.map = mapData;
    this.level = param2[0];
    this.text_title.text = name;
    this.text_level.text = text('levelSpots', this.level);
    // If the map has a slot, the page with that slot is wanted; otherwise the first page that
    // still has an unheld point.
    const isWanted = (point: tanbaopointdata) => (mapData.slotId ? point.slotId === mapData.slotId : !isHeld(point));
    // The search gives -1 when no page matches or no points have arrived yet, and that becomes
    // page 0.
    this.page = Math.max(
      0,
      this.pages().findIndex(points => points.some(isWanted)),
    );
  }

  override start(): void {
    super.start();
    this.closeWith(this.btn_close);
    this.btn_log.onClick(() => tipsmanager.instance.showTip('prefab/tanbao/tip_tanbao_log'));
    // Set before the first redraw, because updateView relies on this function to fill the list.
    this.node_tab.setTabClickFunc(page => this.showPage(page));
    this.addEvt(NET_EVT.TANBAO_MAP_REWARD, this.hide);
    this.addEvt(NET_EVT.TANBAO_BEBREAK, (mapId: number) => mapId === this.map.mapId && this.hide());
    this.keepDrawn(this.updateView);
    // the server tells only what changes on the spots, and nothing after a lost connection
    const ask = () => Server.TreasureHunt.queryMapData(this.map.mapId);
    this.keepAsked(ask);
    // the neighbours move on every hour; the server's may begin a second later
    const hour = () => Math.floor((server.getNowServerTime() - 2) / HOUR);
    // Counts hours with a lag of two seconds. With HOUR at 3600, a server time of 7201 still
    // belongs to hour 1 and 7202 to hour 2, so the points are asked for once per hour, just after
    // it turns.
    let shown = hour();
    this.eachSecond(() => {
      if (hour() === shown) return;
      shown = hour();
      queryServer(ask);
    });
  }

  /**
   * Cuts the points, sorted by slot, into pages; the last may be shorter. With 20 points and 9 to
   * a page there would be three pages of 9, 9 and 2. Without points there are no pages.
   */
  private pages(): tanbaopointdata[][] {
    const points = tanbaomanager.instance.getSlotMapDataByLv(this.level);
    return Array.from({ length: Math.ceil(points.length / POINTS_A_PAGE) }, (_, i) => points.slice(i * POINTS_A_PAGE, (i + 1) * POINTS_A_PAGE));
  }

  private updateView(): void {
    // a recall in the last period uses the clue up
    if (!this.map.issueId) {
      // The manager clears the map's record in place, so an issueId of 0 shows up here without a
      // new receive.
      this.hide();
      return;
    }
    const isFull = (points: tanbaopointdata[]) => points.filter(isHeld).length === POINTS_A_PAGE;
    this.node_tab.setTabTitleList(this.pages().map((points, i) => (isFull(points) ? `${i + 1} · ${text('spotsFull')}` : String(i + 1))));
    // Going back to the stored page keeps the player where he was when news redraws the tabs.
    this.node_tab.gotoTab(this.page, true);
  }

  private showPage(page: number): void {
    this.page = page;
    // Before the level's points arrive the page doesn't exist, and the list is drawn empty.
    this.lv_point.show(this.pages()[page] ?? [], cell_tanbao_pointinfo, (cell, point) => cell.setData(point, this.map));
  }
}
