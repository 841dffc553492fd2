/*
 * Shows one hero of another player on a whole page, opened from his place in the profile with the
 * same ShownHero that the cell holds. showHero fills the figure, names and pictures, showWorn
 * fills the gear and Chi icons, and the attribute page gets totals in which the server's figures
 * take precedence. The page only displays; of its icons, those with something on them open its
 * details.
 */
import type { Label, Node, Part, Sprite } from '../../engine';
import type { iconrecord } from '../../foundation/basedata';
import { basetip } from '../../foundation/basetip';
import type { basetopview } from '../../foundation/basetopview';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { showFigure } from '../../heroes/figure';
import type { layer_upgrade } from '../../heroes/growth/layer_upgrade';
import { showName } from '../../heroes/names';
import type { petdata } from '../../heroes/petdata';
import { CHAIN } from '../../rules/chi';
import { CAMP_NAMES } from '../../rules/colours';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { c_icon } from '../../widgets/icons/c_icon';
import type { ShownHero } from './shownheroes';

const FIGURE_SCALE = 1.75;

/** One hero of another player: what he wears, and his attributes as the server has added them up. */
export class otherplayerheroinfo extends basetip {
  topview!: Part<basetopview>;
  img_ring!: Part<Sprite>;
  node_spine!: Part<Node>;
  img_quality!: Part<Sprite>;
  img_camp!: Part<Sprite>;
  img_deviation!: Part<Sprite>;
  label_name!: Part<Label>;
  label_stage!: Part<Label>;
  label_job!: Part<Label>;
  equip!: Part<c_icon[]>;
  holy!: Part<c_icon>;
  page!: Part<layer_upgrade>;

  override isWholeScreen = true;
  protected override _isAnim = false;

  override onLoad(): void {
    super.onLoad();
    this.topview.setHelpCfg(SYS_VIEW_ENUM.PET_GENIUS);
    // The title bar's return button is wired to close this tip.
    this.topview.setReturnClick(() => this.close());
  }

  override receive({ hero, equipList, holyList }: ShownHero): void {
    this.showHero(hero);
    // Gear is keyed by type from 1 while icons count from 0, so equip[0] shows type 1 and equip[3]
    // type 4.
    for (const [i, icon] of this.equip.entries()) showWorn(icon, equipList[i + 1]);
    // Of the Chi, only the type CHAIN has an icon here; one of another type leaves the lock.
    showWorn(this.holy, holyList[CHAIN]);
    // Without server data or its attributes, all five totals fall back to 0 instead of failing.
    const { sumHp = 0, sumAtk = 0, sumPhyDef = 0, sumSpeDef = 0, sumSpeed = 0 } = hero.getSvrData()?.attr ?? {};
    // Order matters in this object: the five server totals come after the spread and replace the
    // computed ones, while all other attributes stay as getSumAttr gives them. A total the server
    // left out therefore shows as 0, not as the computed value.
    this.page.show(hero, { ...hero.getSumAttr(), _hp: sumHp, _atk: sumAtk, _def1: sumPhyDef, _def2: sumSpeDef, _speed: sumSpeed });
  }

  private showHero(hero: petdata): void {
    const ui = uihelper.instance;
    const { camp, deviation, petJob } = hero.getBase();
    showName(this.label_name, hero);
    showFigure(this.node_spine, hero, FIGURE_SCALE);
    this.label_stage.text = ui.getPetStageName(hero.getGrade(), hero.getFloor());
    this.label_job.text = petJob;
    // Camps count from 1 and the names from 0, so camp 1 takes CAMP_NAMES[0].
    this.img_ring.path = `ui/kit/ring_${CAMP_NAMES[camp - 1]}`;
    this.img_quality.path = ui.getPetIconByQuality(hero.getQuality());
    this.img_camp.path = ui.getCampIconFgRes(camp);
    this.img_deviation.path = ui.getPetDeviationRes(deviation);
  }
}

/** Shows a worn thing on an icon, or a lock where the hero wears nothing. */
function showWorn(icon: c_icon, thing?: iconrecord): void {
  // Called even with nothing worn, so that the icon is set to empty before the lock is put on it.
  icon.setItem(thing);
  // The tap is bound to this very thing and is enabled only when there is one to describe.
  if (thing) icon.enableIconClick(() => tipsmanager.instance.showIconInfoTip(thing));
  else icon.showLock('');
}
