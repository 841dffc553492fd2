/*
 * Shows one kind of item for the beast and gives a single one at each tap. The page passes itself
 * in through setDelegate and the item through setData. The tap handler reads the gift only when it
 * runs, so it follows later calls of setData without being set again.
 */
import type { Button, Label, Part, Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb, countOf, text } from '../../foundation/clientdb';
import { uihelper } from '../../foundation/uihelper';
import { C } from '../../rules/colours';
import { tellShort } from '../../widgets/obtain/paying';
import type { DonationItem } from './donationevent';
import type { DonationCell, donationpage } from './donationpage';

/** An item for the beast: a tap gives one. */
export class activitycell117 extends basecomponent implements DonationCell {
  btn_give!: Part<Button>;
  text_name!: Part<Label>;
  img_icon!: Part<Sprite>;
  text_step!: Part<Label>;
  text_count!: Part<Label>;

  private gift!: DonationItem;

  setDelegate(page: donationpage): void {
    // The stock is counted again at the tap. With none owned the player is told so, and the page
    // is not asked to send.
    this.btn_give.onClick(() => (countOf(this.gift.item) ? page.useItem(this, this.gift, 1) : tellShort(this.gift.item)));
  }

  setData(gift: DonationItem): void {
    const owned = countOf(gift.item);
    this.gift = gift;
    this.text_name.text = clientdb.instance.getDataByID(gift.item)?.getBase().name ?? '';
    this.img_icon.path = uihelper.instance.getIconResByID(gift.item);
    this.text_step.text = text('progressForEach', gift.step);
    this.text_count.text = `${intToString(owned)}/1`;
    // With none owned the count is drawn in shortInk.
    this.text_count.color = owned ? C.gainInk : C.shortInk;
  }
}
