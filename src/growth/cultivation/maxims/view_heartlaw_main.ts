import type { Button, Node, Part } from '../../../engine';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { type TextName, text } from '../../../foundation/clientdb';
import { NET_EVT, UI_EVT } from '../../../foundation/eventdef';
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

export interface maximparams {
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

  private params: maximparams = {};
  private maxims = followed();
  /** The Maxims' owners when the strip was built. A copy, since the records change before the event comes. */
  private owners = this.maxims.map(({ owner }) => owner);
  private index = 0;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(S.HEARTLAW_MAIN_VIEW);
    this.btn_left.onClick(() => this.moveTo(this.index - 1));
    this.btn_right.onClick(() => this.moveTo(this.index + 1));
    this.addEvt(NET_EVT.HEARTLAW_INSIGT, this.showStrip);
    this.addEvt(NET_EVT.HEARTLAW_TAKE_ON, () => this.onChanged('maximEquipped'));
    this.addEvt(NET_EVT.HEARTLAW_TAKE_OFF, () => this.onChanged('maximRemoved'));
    this.addEvt(UI_EVT.DATA_RENEWED, this.rebuild);
  }

  override receive(params: maximparams = {}): void {
    this.params = params;
  }

  override start(): void {
    super.start();
    const { petData, curHeartLaw, index = 1, sysId = 0, pageIdx = 1 } = this.params;
    const found = this.maxims.findIndex(({ owner, svrID }) => (petData ? owner === petData.getID() : svrID === curHeartLaw?.svrID));
    this.tabs.setTabTitleList(Object.fromEntries(TABS.map(id => [id, systemmanager.instance.getSysByID(id)!.name])));
    this.tabs.gotoTab(TABS.includes(sysId) ? sysId : TABS[pageIdx]);
    this.tabs.setTabClickFunc(() => this.showPage());
    this.moveTo(found < 0 ? index - 1 : found);
  }

  private get chosen(): heartlawdata | undefined {
    return this.maxims[this.index];
  }

  private moveTo(index: number): void {
    this.select(index);
    this.strip.scrollToItem(Math.max(0, this.index - 1));
  }

  private select(index: number): void {
    this.index = clamp(index, 0, this.maxims.length - 1);
    this.showStrip();
    this.showPage();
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

  private onChanged(words: TextName): void {
    tipsmanager.instance.flyMsg(text(words));
    this.rebuild();
  }

  /** Rebuilds the strip. The same hero stays chosen if he still follows a Maxim; otherwise the same position does. */
  private rebuild(): void {
    const owner = this.owners[this.index];
    this.maxims = followed();
    this.owners = this.maxims.map(maxim => maxim.owner);
    const kept = this.owners.indexOf(owner);
    if (this.maxims.length) this.select(kept < 0 ? this.index : kept);
    else if (owner) this.node_top.onClickReturn();
  }
}
