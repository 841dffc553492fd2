import type { Label, Node, Part, Sprite } from '../../engine';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { tipsmanager } from '../../foundation/tipsmanager';
import { showFigure } from '../../heroes/figure';
import type { HeroGrowthPage } from '../../heroes/growth/funcsview';
import type { petdata } from '../../heroes/petdata';
import { petmanager } from '../../heroes/petmanager';
import { systemmanager } from '../../main/system/systemmanager';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { celebrate } from '../../widgets/celebrate';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import { pages } from '../../widgets/pages';
import type { c_specialequipicon } from './c_specialequipicon';
import { colourOf } from './pieces/c_specialequipicon2';
import { specialequipmanager } from './specialequipmanager';

interface KeepsakePage extends HeroGrowthPage {
  node: Node;
  specialequip_icon_1: c_specialequipicon;
}
const LAYOUTS = [
  'prefab/specialequip/layer_specialequipinfo',
  'prefab/specialequip/layer_specialequipupgrade',
  'prefab/specialequip/layer_specialequipstar',
  'prefab/specialequip/layer_specialequipsurmount',
];
/** The breakthrough page, which replaces the page of grades when a breakthrough is due. */
const SURMOUNT = 3;
const FIGURE_SCALE = 1.35;
/** The least height at which a field has room for its hills. */
const LONG = 330;

/** A hero's keepsake: a page of the growth screen, with three tabs of its own. */
export class specialequipview extends baseview implements HeroGrowthPage {
  node_alone!: Part<Node>;
  node_figure!: Part<Node>;
  node_top!: Part<basetopview>;
  tabs!: Part<c_uitablist>;
  panel_content!: Part<Node>;
  night!: Part<Sprite>;
  img_specialEquipTip!: Part<Label>;

  private hero?: petdata;
  private pages!: pages<KeepsakePage>;
  private shown?: KeepsakePage;

  override onLoad(): void {
    super.onLoad();
    this.pages = new pages(this, this.panel_content, page => (this.shown = page).updateData(this.hero!));
    this.tabs.setTabTitleList(systemmanager.instance.getSystemFuncsNames(S.SPECIAL_EQUIP) ?? {});
    this.tabs.setTabClickFunc(() => this.keepDrawn(this.updateView));
    this.addEvt(NET_EVT.SPECIAL_EQUIP_INTENSIFY, () => {
      if (this.shown) celebrate(this.shown.specialequip_icon_1.img_icon.node, { quality: colourOf(this.hero!.getSpecialEquip().quality) });
      tipsmanager.instance.flyMsg(text('keepsakeUpgraded'));
    });
    this.addEvt(NET_EVT.SPECIAL_EQUIP_BROKEN_MIRROR, () => this.tell('prefab/specialequip/specialequipsurmountsuccesstip'));
    this.addEvt(NET_EVT.SPECIAL_EQUIP_AWAKE, () => this.tell('prefab/specialequip/specialequipstarsuccesstip'));
  }

  /** Opened as a screen of its own; without a hero, for the first of the team who has a keepsake. */
  override receive({ petData }: { petData?: petdata } = {}): void {
    const team = [1, 2, 3, 4, 5, 6].flatMap(place => petmanager.instance.getTeamPetByPos(place) ?? []);
    this.node_alone.active = true;
    this.node_top.setHelpCfg(S.SPECIAL_EQUIP);
    this.updateData(petData ?? team.find(hero => specialequipmanager.instance.isUnlocked(hero)));
    showFigure(this.node_figure, this.hero, FIGURE_SCALE);
  }

  updateData(hero?: petdata): void {
    this.hero = hero && specialequipmanager.instance.isUnlocked(hero) ? hero : undefined;
    this.tabs.gotoTab(S.SPECIAL_EQUIP_INFO, true);
  }

  updateView(): void {
    const { hero } = this;
    const tab = this.tabs.getCurTabIdx();
    this.tabs.node.active = this.panel_content.active = !!hero;
    this.img_specialEquipTip.node.active = !!hero && tab !== S.SPECIAL_EQUIP_INFO;
    if (!hero) return;
    // an upgrade has few lines: below them, a tall phone would show an empty panel
    this.night.node.active = tab === S.SPECIAL_EQUIP_UPGRADE && this.night.node.height > LONG;
    const keepsakes = specialequipmanager.instance;
    const page = tab === S.SPECIAL_EQUIP_UPGRADE && keepsakes.isMaxLevelAndQuality(hero) ? SURMOUNT : tab - S.SPECIAL_EQUIP_INFO;
    this.pages.show(page, LAYOUTS[page]);
    this.tabs.showRedPoint(S.SPECIAL_EQUIP_UPGRADE, keepsakes.isCanGrade(hero) || keepsakes.isCanQuality(hero));
    this.tabs.showRedPoint(S.SPECIAL_EQUIP_STAR, keepsakes.isCanAwake(hero));
  }

  /** Opens the pop-up with what a step has brought. */
  private tell(result: string): void {
    if (this.hero) tipsmanager.instance.showTip(result, this.hero);
  }
}
