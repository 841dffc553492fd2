/*
 * Shows one of five hero pages under a row of tabs. The parameters are stored first, onLoad wires
 * the tabs, and start opens the wanted tab, so receive has to come before start to have a say.
 * When pages hands over a page, it is given the hero through updateData.
 */
import type { Node, Part } from '../../engine';
import type { basecomponent } from '../../foundation/basecomponent';
import { basetip } from '../../foundation/basetip';
import type { basetopview } from '../../foundation/basetopview';
import { text } from '../../foundation/clientdb';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import type { c_uitablistNew } from '../../widgets/lists/c_uitablistNew';
import { pages } from '../../widgets/pages';
import { altarLayout } from '../altar/pages';
import type { HeroGrowthPage } from '../growth/funcsview';
import type { petdata } from '../petdata';
import { petmanager } from '../petmanager';

/**
 * The order is the tabs' numbering, from 0, which params.tab uses too: 2 opens the bonds. The
 * layouts are functions, so the altar's are looked up when their tab is opened.
 */
const TABS = [
  { name: 'heroGrade', layout: () => 'prefab/team/layer_grade' },
  { name: 'awakenHero', layout: () => 'prefab/team/layer_geniusawake' },
  { name: 'heroBonds', layout: () => 'prefab/team/layer_destiny' },
  { name: 'dismissHeroes', layout: () => altarLayout(S.ALTAR_PET_REMOVE)! },
  { name: 'heroRebirth', layout: () => altarLayout(S.ALTAR_PET_REBIRTH)! },
] as const;

/** A frame for the heroes' pages that no screen opens, for tests and screenshots: npm run shot -- closedview --with '{"tab":1}'. */
export class closedview extends basetip {
  node_top!: Part<basetopview>;
  tabs!: Part<c_uitablistNew>;
  node_content!: Part<Node>;

  override isWholeScreen = true;
  protected override _isAnim = false;
  protected override _isCanTouchMask = false;

  /** petID: a hero's server id; without one, the first of the team. */
  private params: { tab?: number; petID?: number } = {};

  override onLoad(): void {
    super.onLoad();
    // A page without updateData is left as it is.
    const shown = new pages<basecomponent & Partial<HeroGrowthPage>>(this, this.node_content, page => page.updateData?.(this.hero));
    this.node_top.setHelpCfg(S.PET_GENIUS);
    this.node_top.setReturnClick(() => this.close());
    this.tabs.setTabTitleList(TABS.map(({ name }) => text(name)));
    this.tabs.setTabClickFunc(tab => shown.show(tab, TABS[tab].layout()));
  }

  override receive(params: closedview['params']): void {
    this.params = params;
  }

  override start(): void {
    super.start();
    this.tabs.gotoTab(this.params.tab ?? 0, true);
  }

  private get hero(): petdata {
    // Worked out at each use, so a page gets the hero as the manager has him then. If the lookup
    // finds nobody, the first of the team stands in.
    return petmanager.instance.getPetBySvrID(this.params.petID ?? 0) ?? petmanager.instance.getTeamPetList()[0];
  }
}
