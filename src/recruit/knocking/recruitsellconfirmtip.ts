import type { Button, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import type { petdata } from '../../heroes/petdata';
import { petboxmanager } from '../petboxmanager';
import { isTicked, tickIt } from './kepttick';

const SKIP = 'skiprecruitsellconfirm';

/** Asks before somebody is sent away who is better in everything. */
export class recruitsellconfirmtip extends basetip {
  btn_skip!: Part<Button>;
  btn_cancel!: Part<Button>;
  btn_ok!: Part<Button>;

  private visitor?: petdata;

  override isHideOtherTip = false;

  override onLoad(): void {
    super.onLoad();
    tickIt(this.btn_skip, localstoragemanager.instance.getItem(SKIP) === '1');
    this.btn_skip.onClick(() => tickIt(this.btn_skip, !isTicked(this.btn_skip)));
    this.btn_cancel.onClick(() => this.answer(false));
    this.btn_ok.onClick(() => this.answer(true));
  }

  setData(visitor: petdata): void {
    this.visitor = visitor;
    this.keepDrawn(() => petboxmanager.instance.isVisitor(visitor) || this.hide());
  }

  private answer(isSure: boolean): void {
    localstoragemanager.instance.setItem(SKIP, isTicked(this.btn_skip) ? '1' : '0');
    if (isSure && this.visitor) petboxmanager.instance.sell(this.visitor);
    this.visitor = undefined;
    this.hide();
  }
}
