/*
 * Joins the strip of Formations, the tabs and the three pages. The shared state is one index into
 * the rows: select and step change it, then updateView redraws the strip, the red points and the
 * tabs, and the tabs' callback showPage fills the visible page. The server's events don't redraw
 * here; they only celebrate on the page that is open.
 */
import type { Button, Part } from '../../../engine';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { type TextName, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { scenemanager } from '../../../foundation/scenemanager';
import { systemmanager } from '../../../main/system/systemmanager';
import { MAIN_SLOT } from '../../../rules/arrays';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import { celebrate } from '../../../widgets/celebrate';
import type { c_uitablistNew } from '../../../widgets/lists/c_uitablistNew';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { c_zhenfaicon } from './c_zhenfaicon';
import type { zhenfainfo } from './zhenfainfo';
import { zhenfamanager } from './zhenfamanager';
import type { zhenfaupgrade } from './zhenfaupgrade';
import type { zhenfaupstar } from './zhenfaupstar';

/** The Formations: a strip of all eight, and three pages for the chosen one. */
export class zhenfaview extends baseview {
  node_top!: Part<basetopview>;
  lv_icon!: Part<hvlistview>;
  btn_left!: Part<Button>;
  btn_right!: Part<Button>;
  btn_go!: Part<Button>;
  tabs!: Part<c_uitablistNew>;
  info!: Part<zhenfainfo>;
  upgrade!: Part<zhenfaupgrade>;
  upstar!: Part<zhenfaupstar>;

  /**
   * Read once, so that an index means the same Formation as long as the view lives.
   */
  private readonly rows = zhenfamanager.instance.getCfgList();
  private _curZhenFaIdx = 0;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(S.ZHENFA);
    this.btn_left.onClick(() => this.step(-1));
    this.btn_right.onClick(() => this.step(1));
    this.btn_go.onClick(() => scenemanager.instance.changeViewBySysID(S.TEAM, { isZhenfa: true }));
    this.addEvt(NET_EVT.ZHENFA_ACTIVE, () => this.onGrown('formationActivated'));
    this.addEvt(NET_EVT.ZHENFA_UPGRADE, () => this.onGrown('formationUpgraded'));
    this.addEvt(NET_EVT.ZHENFA_ONEKEY_UPGRADE, () => this.onGrown('formationUpgraded'));
    this.addEvt(NET_EVT.ZHENFA_STAR, () => this.onGrown('formationGainedStar'));
  }

  /** index: the Formation that was chosen when the player left. Without one it is the first. */
  override receive({ index = 0 }: { index?: number } = {}): void {
    this._curZhenFaIdx = index;
  }

  /**
   * The tabs need their titles and callback before the first drawing, because updateView goes to a
   * tab and the page is filled by that callback. Scrolling comes last, when the strip has its
   * rows.
   */
  override start(): void {
    super.start();
    this.tabs.setTabTitleList(Object.values(systemmanager.instance.getSystemFuncsNames(S.ZHENFA) ?? {}));
    this.tabs.setTabClickFunc(tab => this.showPage(tab));
    this.keepDrawn(this.updateView);
    this.scrollToChosen();
  }

  private get arrayID(): number {
    return this.rows[this._curZhenFaIdx].id;
  }
  /**
   * The order is that of the tabs, so a tab's number is also its page's index.
   */
  private get pages() {
    return [this.info, this.upgrade, this.upstar];
  }

  /**
   * Beyond either end there is no row, so the arrows stop there and don't wrap round.
   */
  private step(by: number): void {
    const index = this._curZhenFaIdx + by;
    if (!this.rows[index]) return;
    this.select(index);
    this.scrollToChosen();
  }
  /**
   * Keeps the neighbour before the chosen icon in reach: index 4 scrolls to 3, and index 0 stays
   * at 0.
   */
  private scrollToChosen(): void {
    this.lv_icon.scrollToItem(Math.max(0, this._curZhenFaIdx - 1));
  }

  /**
   * The index must change before the redraw, which reads the ID through it. The leave parameter
   * has the shape that receive takes, so the choice can be restored.
   */
  private select(index: number): void {
    this._curZhenFaIdx = index;
    scenemanager.instance.setLeaveParam({ index });
    this.redraw();
  }

  updateView(): void {
    const arrays = zhenfamanager.instance;
    const { arrayID, tabs, btn_go } = this;
    this.lv_icon.show(this.rows, c_zhenfaicon, (icon, row, index) => {
      icon.setCfgData(row);
      icon.setSvrData(arrays.getSvrDataByID(row.id));
      icon.setSelect(row.id === arrayID);
      // A tap on an icon selects without scrolling, unlike the arrows.
      icon.enableIconClick(() => this.select(index));
      icon.point.active = arrays.isRedPointByID(row.id);
    });

    const isActive = !!arrays.getSvrDataByID(arrayID);
    // The three checks stand in the order of the tabs.
    [arrays.isCanActive(arrayID), arrays.isCanUpgrade(arrayID), arrays.isCanUpStar(arrayID)].forEach((isWaiting, tab) => {
      // The first tab is left out, as it is where the Formation is activated.
      if (tab) tabs.setBtnTabShowGray(tab, !isActive, text('activateFormationFirst'));
      tabs.showRedPoint(tab, isWaiting);
    });
    // Before activation the first page is forced. Otherwise the present tab is kept, and a
    // negative index, when none is chosen yet, becomes 0. The pages are filled only in showPage,
    // so a redraw reaches them by way of this line.
    tabs.gotoTab(isActive ? Math.max(0, tabs.getCurTabIdx()) : 0, true);

    btn_go.node.active = isActive;
    // Only the main team's slot counts here; a Formation that just another team carries can still
    // be used.
    btn_go.interactable = arrays.getFormationByType(MAIN_SLOT)?.arrayID !== arrayID;
    btn_go.text = text(btn_go.interactable ? 'useFormation' : 'formationInUse');
  }

  /**
   * Only the page that is shown gets updated; the others wait until their tab is opened.
   */
  private showPage(tab: number): void {
    this.pages.forEach((page, i) => {
      page.node.active = i === tab;
    });
    this.pages[tab].updateUI(this.arrayID);
  }

  /**
   * Takes the star from the chosen Formation, not from the event. Quality rises with it: star 0
   * gives 3 and star 2 gives 5.
   */
  private onGrown(words: TextName): void {
    const star = zhenfamanager.instance.getSvrDataByID(this.arrayID)?.star ?? 0;
    celebrate(this.pages[this.tabs.getCurTabIdx()].centre, { quality: 3 + star, words: text(words) });
  }
}
