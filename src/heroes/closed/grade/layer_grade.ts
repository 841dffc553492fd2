/*
 * Shows how far a hero's grade has come and sends the request for the next step. Almost everything
 * follows from nextStep: without one the page shows the highest realm, at the last point the
 * breakthrough, and otherwise the next point to light. The server's answer arrives as an event,
 * and onAdvanced tells from the new grade whether a point was lit or the realm broken through.
 * During a breakthrough isBreaking holds the buttons back until the lock has burst.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import { AudioConfig } from '../../../foundation/audioconfig';
import { audiomanager } from '../../../foundation/audiomanager';
import { basecomponent } from '../../../foundation/basecomponent';
import { clientdb, type RowOf, text } from '../../../foundation/clientdb';
import { NET_EVT, UI_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { attrText } from '../../../growth/pieces/attrlines';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { C } from '../../../rules/colours';
import { gradeGains, gradePrice, LAST_POINT } from '../../../rules/training';
import { c_costitem } from '../../../widgets/icons/c_costitem';
import { labelOf } from '../../../widgets/icons/iconparts';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { checkPrice } from '../../../widgets/obtain/paying';
import type { HeroGrowthPage } from '../../growth/funcsview';
import { petcalculatemanager } from '../../petcalculatemanager';
import type { petdata } from '../../petdata';
import { petmanager } from '../../petmanager';
import type { awakestars } from '../awakestars';
import { compareHeroes, type comparison } from '../comparison';
import { showGlow } from '../glow';
import { stepOf, withStep } from './steps';
import type { ui_unlock } from './ui_unlock';

/** Raises a hero's grade: eight points are lit one by one, and a ninth step breaks through. */
export class layer_grade extends basecomponent implements HeroGrowthPage {
  lock!: Part<ui_unlock>;
  point!: Part<Node[]>;
  node_break!: Part<Node>;
  text_cap!: Part<Label>;
  text_nextCap!: Part<Label>;
  node_need!: Part<Node>;
  text_level!: Part<Label>;
  stars!: Part<awakestars>;
  node_titles!: Part<Node>;
  attrs!: Part<comparison>;
  node_price!: Part<Node>;
  costs!: Part<hvlistview>;
  btn_light!: Part<Button>;
  btn_break!: Part<Button>;
  node_max!: Part<Node>;

  private hero!: petdata;
  /**
   * True from the answer to a breakthrough until its burst has ended.
   */
  private isBreaking = false;

  override onLoad(): void {
    super.onLoad();
    for (const button of [this.btn_light, this.btn_break]) button.onClick(() => this.onGrade(button));
    this.addEvt(NET_EVT.PET_ADVANCE_GRADE, this.onAdvanced);
  }

  updateData(hero: petdata): void {
    this.hero = hero;
    this.keepDrawn(this.updateView);
  }
  /**
   * Stays true for the whole burst, on top of the base class's own reasons.
   */
  override keepsStill(): boolean {
    return this.isBreaking || super.keepsStill();
  }

  /** The next grade step; none at the hero's highest big grade, nor when he came with a realm beyond the eight points. */
  private get nextStep(): RowOf<'petgrade'> | undefined {
    const { hero } = this;
    // Grade 3 leads to step 4, and grade 8 to step 9, the breakthrough. A hero without a known
    // maximum gets 0 and so no step.
    return hero.getBigGrade() < (clientdb.instance.getPetMaxStarlv(hero.getBaseID()) ?? 0) ? stepOf(hero, hero.getGrade() + 1) : undefined;
  }
  private get hasLevel(): boolean {
    return this.hero.getLevel() >= petmanager.instance.getGradeNeedLv(this.hero);
  }
  private get hasStars(): boolean {
    return this.hero.getAwake() >= petmanager.instance.getGradeNeedAwake(this.hero);
  }

  updateView(): void {
    const { hero, nextStep } = this;
    const roster = petmanager.instance;
    const isLast = !!nextStep && hero.getGrade() === LAST_POINT;
    this.showPoints(!nextStep);
    // Without a next step the second column stays empty and no arrow shows.
    this.attrs.show(compareHeroes(hero, nextStep && withStep(hero, nextStep), ['_atk', '_hp', '_def1', '_def2']));
    this.lock.showReady(isLast);
    this.node_break.active = isLast;
    this.node_max.active = !nextStep;
    for (const node of [this.node_need, this.node_titles, this.node_price]) node.active = !!nextStep;
    // What follows needs the step's row, and its nodes have just been hidden.
    if (!nextStep) return;

    this.text_level.text = `${hero.getLevel()}/${roster.getGradeNeedLv(hero)}`;
    this.text_level.color = this.hasLevel ? C.gain : C.short;
    this.stars.show(hero.getQuality(), roster.getGradeNeedAwake(hero));
    this.text_cap.text = `${text('heroLevelCap')} ${roster.getMaxLv(hero)}`;
    // The cap that the breakthrough would bring, one big grade up.
    this.text_nextCap.text = String(roster.getMaxLvByGradeLv(hero.getQuality(), hero.getBigGrade() + 1));
    this.costs.show(gradePrice(nextStep, hero.getQuality()), c_costitem, (cell, cost) => cell.setData(cost));
    this.btn_light.node.active = !isLast;
    this.btn_break.node.active = isLast;
    // The glow tells that level and stars suffice; the price isn't counted and is checked at the
    // press.
    showGlow(this.btn_break.node, isLast && this.hasLevel && this.hasStars);
  }

  private showPoints(isAtTop: boolean): void {
    const { hero, hasLevel } = this;
    this.point.forEach((point, i) => {
      // At grade 3 with enough level, points 0 to 2 are green and point 3, the next, is gold.
      // While the level falls short, no point is lit unless the hero is at the top.
      const isLit = isAtTop || (hasLevel && i < hero.getGrade());
      const plate = point.child('ground')!;
      const words = labelOf(point, 'words');
      // Shows the first gain of a step alone. At the top no row is read, so the missing ones do no
      // harm.
      words.text = isAtTop ? '' : attrText(gradeGains(stepOf(hero, i + 1)!, hero.getQuality())[0]);
      words.color = isLit ? C.gain : C.light;
      showGlow(plate, isLit, 'green');
      // Never on together with the green: that needs an index below the grade or the top, this one
      // an index equal to the grade and not the top.
      showGlow(plate, !isAtTop && hasLevel && i === hero.getGrade());
    });
  }

  private onGrade(button: Button): void {
    const { hero, nextStep } = this;
    // Presses during the burst or at the top are dropped without a message. After that the level
    // is checked, then the stars, and the price last, so a hero who isn't ready is told so before
    // any talk of materials.
    if (this.isBreaking || !nextStep) return;
    if (!this.hasLevel) tipsmanager.instance.refuse(text('heroLevelTooLow'));
    else if (!this.hasStars) tipsmanager.instance.refuse(text('notEnoughStarsAwakenFirst'));
    else if (checkPrice(gradePrice(nextStep, hero.getQuality()))) askServer(button, () => Server.Pet.advanceGrade(hero.getID()));
  }

  private onAdvanced(): void {
    audiomanager.instance.playEffect(AudioConfig.GRADE_SOUND);
    // The hero must already hold his new grade here. A breakthrough sets it back to 0, while a lit
    // point leaves at least 1.
    if (this.hero.getGrade() === 0) this.breakThrough();
    else petcalculatemanager.instance.checkAttrTip();
  }

  private breakThrough(): void {
    // Kept for the callback, so the pop-up is about the hero who broke through even if the page
    // has been given another one during the burst.
    const { hero } = this;
    this.setBreaking(true);
    this.node_break.active = false;
    // The attributes' tip waits for the end of the burst too, instead of coming at once as it does
    // for a point.
    this.lock.burst(() => {
      tipsmanager.instance.showGradeSuccessTip(hero);
      this.setBreaking(false);
      petcalculatemanager.instance.checkAttrTip();
    });
  }
  /**
   * Sets the flag and tells listeners in one go, so the two can't differ. Each true needs its
   * false, or the buttons stay dead.
   */
  private setBreaking(touch: boolean): void {
    this.isBreaking = touch;
    emit(UI_EVT.PET_FUNCSVIEW_CLICK, { touch });
  }
}
