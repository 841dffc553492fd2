/*
 * Turns a draw section into a page of its own by adding an advert and a switch for skipping the
 * result screens. The inherited code still sends the draws and receives the drops. The override of
 * showResults then picks the short reward tip or the full screens.
 */
import type { Drop } from '../../../content/records';
import type { Button, Part } from '../../engine';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import type { advertbutton } from '../../widgets/advertbutton';
import type { ItemDrawKind } from './draws';
import { itemdrawsection } from './itemdrawsection';

/** A draw on its own screen, where it has an advert, and where its result screens can be skipped. */
export class itemdrawpage extends itemdrawsection {
  btn_skip!: Part<Button>;
  ad!: Part<advertbutton>;

  override setDraw(draw: ItemDrawKind): void {
    super.setDraw(draw, draw.labels);
    // A draw without an activity, such as treasureDraw, passes undefined to the claim.
    this.ad.onClaim(claim => claim(draw.activity?.()));
    this.btn_skip.onClick(() => {
      localstoragemanager.instance.setItem(draw.skipKey, this._isSkip ? '0' : '1');
      this.updateSkip();
    });
    this.updateSkip();
  }

  protected override updateUI(): void {
    super.updateUI();
    // The inherited updateUI returns early for a locked draw, but this line runs either way, so
    // the advert disappears with the lock.
    this.ad.node.active = this.draw.isOpen();
  }

  /**
   * Read from storage each time, so the mark and showResults follow the same value. Anything but
   * '1', a missing entry included, means that the screens are shown.
   */
  private get _isSkip(): boolean {
    return localstoragemanager.instance.getItem(this.draw.skipKey) === '1';
  }
  private updateSkip(): void {
    this.btn_skip.node.child('mark')!.active = this._isSkip;
  }

  protected override showResults(drops: Drop[]): void {
    if (this._isSkip) tipsmanager.instance.showGetRewardTip(drops);
    else super.showResults(drops);
  }
}
