// One hero close up, with a page for each way in which he grows: a hero of the team, or of a list to leaf through.
import { type Button, instantiate, type Label, type Node, type Part, type Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basetip } from '../../foundation/basetip';
import type { basetopview } from '../../foundation/basetopview';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { uihelper } from '../../foundation/uihelper';
import { systemmanager } from '../../main/system/systemmanager';
import { CAMP_NAMES } from '../../rules/colours';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import type { c_uitablistNew } from '../../widgets/lists/c_uitablistNew';
import { entries, type HeroEntryName, isEntryOpen, isEntryWaiting, pagedEntries } from '../entries';
import { showFigure } from '../figure';
import type { heroentry } from '../heroentry';
import { showName } from '../names';
import { petcalculatemanager } from '../petcalculatemanager';
import type { petdata } from '../petdata';
import { petmanager } from '../petmanager';
import type { teamslots } from '../team/teamslots';

/** A page: a component on the root of its layout, drawn on the whole screen, within the panel from y 794 on. */
export interface HeroGrowthPage {
  updateData(hero: petdata, isTeam?: boolean, index?: number): void;
  setFuncsView?(view: funcsview): void;
}
/** The hero entry whose page is on this tab; the entry's feature brings the page. */
const entryOf = (tab: number): HeroEntryName | undefined => pagedEntries().find(name => entries.get(name)!.page!.tab === tab);
function pageOf(tab: number): string | undefined {
  const entry = entryOf(tab);
  return tab === S.PET_UPGRADE ? 'prefab/team/layer_upgrade' : entry && entries.get(entry)!.page!.layout;
}

const FIGURE_SCALE = 1.35;

export interface GrowthParams {
  /** Place in the team less 1, or index in the list. */
  idex?: number;
  /** Tab to open on, from 1; those that the player hasn't reached count, too. */
  pageIdx?: number;
  /** Heroes to leaf through; without them, the team. */
  petList?: readonly petdata[];
}

export class funcsview extends basetip {
  topview!: Part<basetopview>;
  slots!: Part<teamslots>;
  img_ring!: Part<Sprite>;
  node_spine!: Part<Node>;
  btn_left!: Part<Button>;
  btn_right!: Part<Button>;
  btn_shenbing!: Part<heroentry>;
  btn_heartlaw!: Part<heroentry>;
  img_camp!: Part<Sprite>;
  label_name!: Part<Label>;
  label_power!: Part<Label>;
  tabs!: Part<c_uitablistNew>;
  node_content!: Part<Node>;

  override isWholeScreen = true;

  private list: readonly petdata[] = [];
  private index = 0;
  private hero?: petdata;
  private tabIDs: number[] = [];
  private page: { tab: number; shown: HeroGrowthPage } | null = null;
  /** The place in the team whose chooser was opened from here. */
  private chosenFor = 0;

  protected override _isAnim = false;
  protected override _isCanTouchMask = false;

  override onLoad(): void {
    super.onLoad();
    this.topview.setHelpCfg(S.PET_GENIUS);
    this.topview.setReturnClick(() => this.close());
    this.addEvt(NET_EVT.PET_JOIN_FORMATION, this.onJoin);
    this.btn_left.onClick(() => this.leaf(-1));
    this.btn_right.onClick(() => this.leaf(1));
    this.slots.setCallbacks(
      place => this.setIdex(place - 1),
      place => (this.chosenFor = place),
    );
  }

  override receive({ idex = 0, pageIdx = 1, petList = [] }: GrowthParams = {}): void {
    this.list = petList;
    this.index = idex;
    const titles = systemmanager.instance.getSystemFuncsNames(S.PET_GENIUS, true) ?? {};
    this.tabIDs = Object.keys(titles).map(Number);
    this.tabs.setTabTitleList(titles);
    this.tabs.setTabClickFunc(tab => this.showListByType(tab));
    const wanted = Number(Object.keys(systemmanager.instance.getSystemFuncs(S.PET_GENIUS)!.tab!)[pageIdx - 1]);
    this.tabs.gotoTab(this.tabIDs.includes(wanted) ? wanted : this.tabIDs[0]!, true);
    this.keepDrawn(this.updateView);
  }

  private get isTeam(): boolean {
    return !this.list.length;
  }

  // ---- the hero ----

  setIdex(index: number): void {
    if (index === this.index) return;
    this.index = index;
    this.redraw();
  }
  private leaf(step: number): void {
    this.setIdex((this.index + step + this.list.length) % this.list.length);
  }

  updateView(): void {
    const { isTeam, hero: before } = this;
    const hero = (this.hero = isTeam ? petmanager.instance.getTeamPetByPos(this.index + 1) : this.list[this.index]);
    showFigure(this.node_spine, hero, FIGURE_SCALE);
    if (!isTeam) hero?.updateAttInfo(); // the roster only keeps the team's up to date
    this.slots.node.active = isTeam;
    if (isTeam) this.slots.show(this.index + 1, one => pagedEntries().some(name => isEntryWaiting(name, one)));
    for (const arrow of [this.btn_left, this.btn_right]) arrow.node.active = this.list.length > 1;
    for (const entry of [this.btn_shenbing, this.btn_heartlaw]) entry.show(isTeam ? null : hero);
    this.showTabs();
    if (!hero) return;
    // the page sees to itself while it is the same hero's
    if (hero !== before && this.page) this.fillPage(this.page.shown);
    const { camp } = hero.getBase();
    showName(this.label_name, hero);
    replaceSpriteFrame(this.img_camp.node, uihelper.instance.getCampIconFgRes(camp));
    replaceSpriteFrame(this.img_ring.node, `ui/kit/ring_${CAMP_NAMES[camp - 1]}`);
    this.label_power.text = text('labelled', text('power'), intToString(hero.getPower()));
  }

  /** After a hero has joined the team, turns to the one who was chosen here. */
  private onJoin(): void {
    if (this.isTeam && this.chosenFor) this.index = this.chosenFor - 1;
    petcalculatemanager.instance.checkAttrTip();
  }

  // ---- the pages ----

  /** Shows only the tabs that this hero can use. */
  private showTabs(): void {
    for (const tab of this.tabIDs) {
      const entry = entryOf(tab);
      const isOpen = entry ? !!this.hero && isEntryOpen(entry, this.hero) : !!pageOf(tab);
      const button = this.tabs.getTabButton(tab);
      if (button) button.active = isOpen;
      if (!isOpen && this.tabs.getCurTabIdx() === tab) this.tabs.gotoTab(this.tabIDs[0]!);
    }
    this.updateRedPoint();
  }

  updateRedPoint(): void {
    for (const tab of this.tabIDs) {
      const entry = entryOf(tab);
      if (entry) this.tabs.showRedPoint(tab, !!this.hero && isEntryWaiting(entry, this.hero));
    }
  }

  showListByType(tab: number): void {
    if (this.page?.tab === tab) {
      this.fillPage(this.page.shown);
      return;
    }
    this.page = null;
    this.node_content.destroyAllChildren();
    this.loadLayout(this.node_content, pageOf(tab) ?? '', prefab => {
      const node = this.node_content.addChild(instantiate(prefab));
      const shown = node.components.find(component => 'updateData' in component) as unknown as HeroGrowthPage;
      this.page = { tab, shown };
      this.fillPage(shown);
    });
  }
  private fillPage(page: HeroGrowthPage): void {
    if (this.hero) page.updateData(this.hero, undefined, this.index);
    page.setFuncsView?.(this);
  }
}
