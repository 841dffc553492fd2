// A hero in short, to be compared with others: what he is born with, and what he brings along besides.
import type { Label, Part, Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { fightPoint } from '../../rules/power';
import type { c_icon } from '../../widgets/icons/c_icon';
import type { c_skillicon } from '../../widgets/icons/c_skillicon';
import type { heroentry } from '../heroentry';
import { showName } from '../names';
import { petcalculatemanager } from '../petcalculatemanager';
import type { petdata } from '../petdata';

/** Tabs of the growth screen. */
const PAGE = { hero: 1, artifact: 2 };

/**
 * Draws one hero on a card in one of two modes. show gives his attributes as petcalculatemanager
 * reckons them, with the gain from the rest and his entries; showBorn gives the base attributes
 * alone. Both store the hero and the tap callback first and then draw through updateView, which
 * reads them from the fields.
 */
export class herosummary extends basecomponent {
  icon!: Part<c_icon>;
  label_name!: Part<Label>;
  label_stage!: Part<Label>;
  label_job!: Part<Label>;
  img_deviation!: Part<Sprite>;
  label_power!: Part<Label>;
  label_gain!: Part<Label>;
  label_hp!: Part<Label>;
  label_atk!: Part<Label>;
  label_def!: Part<Label>;
  label_speed!: Part<Label>;
  skill1!: Part<c_skillicon>;
  skill2!: Part<c_skillicon>;
  btn_artifact!: Part<heroentry>;
  btn_shenbing!: Part<heroentry>;

  private hero!: petdata;
  /**
   * Nothing here sets this back to false: after showBorn a card stays in that mode, even for a
   * later show.
   */
  private isBornOnly = false;
  private open = (_page: number): void => {};

  /** Shows a hero. open is called on a tap, with the page of the growth screen to show. */
  show(hero: petdata, open: (page: number) => void): void {
    this.hero = hero;
    this.open = open;
    this.keepDrawn(this.updateView);
  }

  updateView(): void {
    const { hero, open } = this;
    const row = hero.getBase();
    this.icon.setItem(hero);
    this.icon.enableIconClick(() => open(PAGE.hero));
    showName(this.label_name, hero, 'paper');
    this.label_stage.text = uihelper.instance.getPetStageName(hero.getGrade(), hero.getFloor());
    this.label_job.text = text('heroRole') + row.petJob;
    replaceSpriteFrame(this.img_deviation.node, uihelper.instance.getPetDeviationRes(row.deviation));
    this.skill1.setData(hero, hero.getNorSkill().getBase() as never, 0);
    this.skill2.setData(hero, hero.getBigSkill().getBase() as never, 0);
    this.updateAttr();
  }

  /** Shows only a hero's base attributes, for fights in which nothing else counts. A tap opens his page in the handbook. */
  showBorn(hero: petdata): void {
    // Set before show, because the drawing that show starts reads it in updateAttr.
    this.isBornOnly = true;
    this.show(hero, () => tipsmanager.instance.showGeniusHandbookInfoTip(hero.getBaseID()));
  }

  private updateAttr(): void {
    const { hero } = this;
    const own = this.isBornOnly ? hero.getBaseAttr() : petcalculatemanager.instance.getPetBaseAttr(hero);
    const power = fightPoint(own);
    // The gain is a difference of two powers, not the power of a difference. With 12000 for his
    // own attributes and 15500 for the others, it is 3500; zero or less leaves the label empty.
    const gain = fightPoint(petcalculatemanager.instance.getPetOtherAttr(hero)) - power;
    this.label_power.text = intToString(power);
    this.label_gain.text = gain > 0 && !this.isBornOnly ? `+${intToString(gain)}` : '';
    // Needs the power text set first, since textWidth depends on it. With the label at x -148 and
    // a text 90 wide, the gain starts at -148 + 90 + 8 = -50.
    this.label_gain.node.x = this.label_power.node.x + this.label_power.textWidth + 8;
    this.label_hp.text = intToString(own._hp);
    this.label_atk.text = intToString(own._atk);
    // The card has room for one defence and takes the larger: 300 and 450 show as 450. The team
    // screen shows both.
    this.label_def.text = intToString(Math.max(own._def1, own._def2));
    this.label_speed.text = intToString(own._speed);
    if (this.isBornOnly) {
      // The entries stand for things that do not count in this mode, so they are hidden and the
      // method ends before they are given a hero.
      this.btn_artifact.node.active = this.btn_shenbing.node.active = false;
      return;
    }
    this.btn_artifact.show(hero);
    // open is read at the tap, so the callback of the latest show is the one that gets page 2.
    this.btn_artifact.icon.enableIconClick(() => this.open(PAGE.artifact));
    this.btn_shenbing.show(hero);
  }
}
