import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import type { Button, Label, Node, Part, ScrollView, Sprite } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { clientdb } from '../../foundation/clientdb';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import { hvlistview } from '../../widgets/lists/hvlistview';
import { endList, footOf, shorten } from '../../widgets/popups/fittolist';
import { activitymamanager } from '../activitymamanager';
import type { countdown } from '../pieces/countdown';
import { rankboard } from '../pieces/rankboard';
import { activityType } from '../types';
import { type GroupParams, grouppages } from './grouppages';

/** The width of a tab plus its gap. */
const TAB_STEP = 186;
const SCROLL_SECONDS = 0.5;
/** The frame's width around a page. */
const RIM = 10;

/** A group of events: a tab for each, and below it the chosen one's picture, time and page. An event that ends meanwhile keeps its tab and says so. */
export class activitygrouptip extends basetip {
  panel!: Part<Sprite>;
  text_title!: Part<Label>;
  img_title!: Part<Sprite>;
  btn_close!: Part<Button>;
  sv_tabs!: Part<ScrollView>;
  tabs!: Part<c_uitablist>;
  node_top!: Part<Node>;
  img_top!: Part<Sprite>;
  text_name!: Part<Label>;
  img_time!: Part<Sprite>;
  time!: Part<countdown>;
  img_frame!: Part<Sprite>;
  node_content!: Part<Node>;
  node_over!: Part<Node>;

  private records: readonly ActivityControl[] = [];
  private first = 0;
  private pages!: grouppages;
  /** The room that the chosen page leaves free at its foot. */
  private spare = (): number => 0;
  private foot = 0;

  override onLoad(): void {
    super.onLoad();
    this.foot = footOf(this.img_frame.node);
    this.closeWith(this.btn_close);
    this.pages = new grouppages(this, this.node_content, page => {
      const rows = page.node.child('lv_cell')?.get(hvlistview);
      const board = page.node.child('board')?.get(rankboard);
      // below some lists stand buttons: those pages need the whole frame
      if (rows && footOf(rows.node) < this.foot + RIM) this.spare = () => endList(rows);
      else this.spare = () => board?.spare ?? 0;
      this.showFrame();
    });
    this.tabs.setTabClickFunc(index => this.select(index));
  }

  override receive({ activityList = [], bianhao }: Partial<GroupParams>): void {
    this.records = activityList;
    this.first = Math.max(
      0,
      activityList.findIndex(record => record.bianhao === bianhao),
    );
  }

  /** A way may lead from one event to another; the first is still there afterwards. */
  override isReplacedBy({ bianhao }: Partial<GroupParams>): boolean {
    return bianhao === (this.pages.current ?? this.records[this.first])?.bianhao;
  }

  override start(): void {
    super.start();
    const { groupName, groupTitle } = this.records[0] ?? {};
    if (groupName) this.text_title.text = clientdb.instance.getConfigTextByID(groupName);
    if (groupTitle) this.img_title.path = `ui/${groupTitle}`;
    askServer(
      this,
      () => Server.ActivityDaily.queryDailyDB(),
      () => this.buildTabs(),
    );
  }

  private buildTabs(): void {
    const { node } = this.tabs;
    node.width = this.sv_tabs.content.width = TAB_STEP * this.records.length;
    node.x = node.width / 2;
    this.tabs.setTabTitleList(this.records.map(nameOf));
    this.tabs.gotoTab(this.first, true);
    this.keepDrawn(this.showAround);
  }

  private select(index: number): void {
    // scroll so that one and a half tabs show after the chosen one
    this.sv_tabs.scrollToOffset({ x: (index + 2.5) * TAB_STEP - this.sv_tabs.node.width }, SCROLL_SECONDS);
    this.pages.showEvent(this.records[index]);
    this.redraw();
  }

  /** Draws everything around the page. */
  private showAround(): void {
    const record = this.pages.current;
    if (!record) return;
    const { isHideTop, isHideFrame } = activityType(record.tp);
    // after a midnight the same event may have other times, or be gone
    const control = activitymamanager.instance.getActivityConfigByID(record.activity);
    this.node_top.active = !isHideTop;
    if (!isHideTop && record.picture_resources) this.img_top.path = `ui/${record.picture_resources}`;
    this.text_name.text = nameOf(record);
    this.img_time.node.active = this.time.showEvent(control);
    this.img_frame.node.active = !isHideFrame;
    this.node_content.active = !!control;
    this.node_over.active = !control;
    this.showFrame();
    this.showRedPoints();
  }

  /** The pop-up ends with the page's last row. */
  private showFrame(): void {
    shorten(this.node_over.active ? 0 : this.spare(), this.panel.node, this.img_frame.node);
  }

  private showRedPoints(): void {
    for (const [index, record] of this.records.entries()) this.tabs.showRedPoint(index, activitymamanager.instance.isPrizeIn([record]));
  }
}

const nameOf = ({ activity_name = '' }: ActivityControl): string => clientdb.instance.getConfigTextByID(activity_name);
