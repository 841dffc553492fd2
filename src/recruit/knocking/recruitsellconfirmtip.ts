/*
 * Asks whether a visitor is really to be sent away, and sells him through petboxmanager if the
 * player agrees. setData has to come before an answer, as it supplies the visitor; answer then
 * stores the tick, sells or not, and closes. The pop-up also closes by itself once the visitor is
 * gone from gate and guest rooms.
 */
import type { Button, Label, Part } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import type { petdata } from '../../heroes/petdata';
import { born } from '../../heroes/strength';
import { fightPoint } from '../../rules/power';
import type { c_icon } from '../../widgets/icons/c_icon';
import { petboxmanager } from '../petboxmanager';
import { isTicked, tickIt } from './kepttick';

/**
 * petcontrasttip reads the same key: at '1' it sells at once and doesn't open this pop-up.
 */
const SKIP = 'skiprecruitsellconfirm';

/** Asks before somebody is sent away who is better in everything, or whose things his successor can't use. */
export class recruitsellconfirmtip extends basetip {
  icon!: Part<c_icon>;
  text_question!: Part<Label>;
  btn_skip!: Part<Button>;
  btn_cancel!: Part<Button>;
  btn_ok!: Part<Button>;

  /**
   * Emptied by an answer, so that a second tap on btn_ok while the pop-up closes sells nobody.
   */
  private visitor?: petdata;

  override isHideOtherTip = false;

  override onLoad(): void {
    super.onLoad();
    tickIt(this.btn_skip, localstoragemanager.instance.getItem(SKIP) === '1');
    this.btn_skip.onClick(() => tickIt(this.btn_skip, !isTicked(this.btn_skip)));
    this.btn_cancel.onClick(() => this.answer(false));
    this.btn_ok.onClick(() => this.answer(true));
  }

  setData(visitor: petdata, host: petdata): void {
    this.visitor = visitor;
    this.icon.setItem(visitor);
    const power = fightPoint(born(visitor));
    // Being better in HP, attack and both defences comes first; the question about missed things
    // is left for a visitor who fails that comparison. Speed doesn't count.
    const question = petboxmanager.instance.isFoundPetUpAttr(visitor, host) ? 'askDeclineBetterHero' : 'askDeclineMissedHero';
    this.text_question.text = text(question, visitor.getBase().name, intToString(power));
    this.keepDrawn(() => petboxmanager.instance.isVisitor(visitor) || this.hide());
  }

  /**
   * The tick is stored with either answer, so cancelling with it set also stops later questions;
   * closing in another way stores nothing.
   */
  private answer(isSure: boolean): void {
    localstoragemanager.instance.setItem(SKIP, isTicked(this.btn_skip) ? '1' : '0');
    if (isSure && this.visitor) petboxmanager.instance.sell(this.visitor);
    this.visitor = undefined;
    this.hide();
  }
}
