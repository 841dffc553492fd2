import type { Button, Node, Part } from '../../../engine';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import type { petdata } from '../../../heroes/petdata';
import { petmanager } from '../../../heroes/petmanager';
import { systemmanager } from '../../../main/system/systemmanager';
import { clamp } from '../../../rules/maths';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import type { c_uitablistNew } from '../../../widgets/lists/c_uitablistNew';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { thingcell } from '../../pieces/thingcell';
import type { heartlawdata } from './heartlawdata';
import { heartlawmanager } from './heartlawmanager';
import type { layer_heartlaw_info } from './layer_heartlaw_info';
import type { layer_heartlaw_insight } from './layer_heartlaw_insight';

export interface MaximParams {
  /** Which Maxim is chosen: this hero's, else the one given, else the one at an index from 1. */
  petData?: petdata;
  curHeartLaw?: heartlawdata;
  index?: number;
  /** Which page is shown: that of this system, else the one at an index from 0. */
  sysId?: number;
  pageIdx?: number;
}
const TABS: readonly number[] = [S.HEARTLAW_CONTENT_INFO, S.HEARTLAW_CONTENT_INSIGHT];

const OUTSIDE_THE_TEAM = 99;

/** The Maxims that heroes follow: the team's first, in the order of its places. */
function followed(): heartlawdata[] {
  const placeOf = ({ owner }: heartlawdata) => petmanager.instance.getPetByID(owner)?.getTeamPos() || OUTSIDE_THE_TEAM;
  return heartlawmanager.instance.getHeartLawEquippedList().sort((a, b) => placeOf(a) - placeOf(b));
}

/** The Maxims that heroes follow: a strip of them, and two pages for the chosen one. */
export class view_heartlaw_main extends baseview {
  node_top!: Part<basetopview>;
  strip!: Part<hvlistview>;
  btn_left!: Part<Button>;
  btn_right!: Part<Button>;
  tabs!: Part<c_uitablistNew>;
  info!: Part<layer_heartlaw_info>;
  insight!: Part<layer_heartlaw_insight>;
  node_none!: Part<Node>;

  private params: MaximParams = {};
  private maxims = followed();
  private index = 0;
  /** The hero whose Maxim is chosen. He stays chosen when he changes it. */
  private owner = 0;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(S.HEARTLAW_MAIN_VIEW);
    this.btn_left.onClick(() => this.moveTo(this.index - 1));
    this.btn_right.onClick(() => this.moveTo(this.index + 1));
    this.addEvt(NET_EVT.HEARTLAW_TAKE_ON, () => tipsmanager.instance.flyMsg(text('maximEquipped')));
    this.addEvt(NET_EVT.HEARTLAW_TAKE_OFF, () => tipsmanager.instance.flyMsg(text('maximRemoved')));
  }

  override receive(params: MaximParams = {}): void {
    this.params = params;
  }

  override start(): void {
    super.start();
    const { petData, curHeartLaw, index = 1, sysId = 0, pageIdx = 1 } = this.params;
    const found = this.maxims.findIndex(({ owner, svrID }) => (petData ? owner === petData.getID() : svrID === curHeartLaw?.svrID));
    this.tabs.setTabTitleList(Object.fromEntries(TABS.map(id => [id, systemmanager.instance.getSysByID(id)!.name])));
    this.tabs.gotoTab(TABS.includes(sysId) ? sysId : TABS[pageIdx]);
    this.tabs.setTabClickFunc(() => this.showPage());
    this.choose(found < 0 ? index - 1 : found);
    this.keepDrawn(this.updateView);
    this.scrollToChosen();
  }

  private get chosen(): heartlawdata | undefined {
    return this.maxims[this.index];
  }

  /** The way back leads to the one that is chosen, also when it has taken the place of another. */
  private choose(index: number): void {
    this.index = clamp(index, 0, this.maxims.length - 1);
    this.owner = this.chosen?.owner ?? 0;
    scenemanager.instance.setLeaveParam({ petData: petmanager.instance.getPetByID(this.owner) });
  }

  private moveTo(index: number): void {
    this.select(index);
    this.scrollToChosen();
  }
  private scrollToChosen(): void {
    this.strip.scrollToItem(Math.max(0, this.index - 1));
  }

  private select(index: number): void {
    this.choose(index);
    this.redraw();
  }

  /** Shows the chosen hero's Maxim or, if he follows none any more, the one in its place; without any it is left. */
  updateView(): void {
    const { owner } = this;
    this.maxims = followed();
    const kept = this.maxims.findIndex(maxim => maxim.owner === owner);
    this.choose(kept < 0 ? this.index : kept);
    if (owner && !this.chosen) this.node_top.onClickReturn();
    else {
      this.showStrip();
      this.showPage();
    }
  }

  private showStrip(): void {
    const { isRedPointByHeartLaw } = heartlawmanager.instance;
    this.strip.show(this.maxims, thingcell, (cell, maxim, i) => {
      cell.show(maxim, { isWaiting: isRedPointByHeartLaw(maxim) }, () => this.select(i));
      cell.icon.setAniChecked(i === this.index);
    });
    this.btn_left.node.active = this.index > 0;
    this.btn_right.node.active = this.index < this.maxims.length - 1;
    this.tabs.showRedPoint(S.HEARTLAW_CONTENT_INSIGHT, isRedPointByHeartLaw(this.chosen));
  }

  private showPage(): void {
    const { chosen } = this;
    this.node_none.active = !chosen;
    [this.info, this.insight].forEach((page, i) => {
      page.node.active = !!chosen && TABS[i] === this.tabs.getCurTabIdx();
      if (chosen && page.node.active) page.updatePage(chosen);
    });
  }
}
