/*
 * Shows the gift's item and how many are left today, and passes a claim on to adrewardmanager. The
 * item is drawn once on loading, while the count has a method of its own that can be drawn again.
 */
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { askForGoods } from '../../net/reports';
import { ADVERT } from '../../rules/adverts';
import { offerOf } from '../../widgets/advertbutton';
import type { c_icon } from '../../widgets/icons/c_icon';
import { adrewardmanager } from './adrewardmanager';

/** What lies in the gift that drifts over the yard. A Patron takes it; everybody else is shown how to become one. */
export class adrewardtip extends basetip {
  text_desc!: Part<Label>;
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_left!: Part<Label>;
  btn_close!: Part<Button>;
  btn_cancel!: Part<Button>;
  btn_claim!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close, this.btn_cancel);
    this.btn_claim.onClick(() => this.claim());
    const { row } = offerOf(ADVERT.SKY_GIFT)!;
    this.text_desc.text = row.desc;
    this.text_name.text = this.icon.setItemId(row.parm1[0])?.getBase().name ?? '';
    this.icon.setCount(row.parm2[0]);
    // The method is handed over unbound, and it relies on being called with this tip as its this.
    this.keepDrawn(this.showLeft);
  }
  private showLeft(): void {
    // The offer is asked for anew at each drawing, because the number left changes with use.
    const { row, left } = offerOf(ADVERT.SKY_GIFT)!;
    this.text_left.text = `${text('skyGiftsLeftToday')}${left}/${row.rewardNum}`;
  }

  private claim(): void {
    // Counted again at the tap. A missing offer and a count of 0 are both refused, and the pop-up
    // then stays open.
    if (!offerOf(ADVERT.SKY_GIFT)?.left) {
      tipsmanager.instance.refuse(text('noneLeftToday'));
      return;
    }
    // The tip closes before the goods are asked for, so the claim runs without waiting for an
    // answer here.
    this.close();
    askForGoods(this, () => adrewardmanager.instance.queryAdreward(ADVERT.SKY_GIFT));
  }
}
