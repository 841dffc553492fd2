/*
 * Shows how the points stand and offers an item or an advert to bring the next one sooner. onLoad
 * fills in what stays the same, the item's icon and the time that each way saves. updateView draws
 * the points, the time, the item count and the button's state, and runs again each second. The
 * item is spent in a second tip that opens from here.
 */
import type { Button, Label, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { countOf, setting, text } from '../../../foundation/clientdb';
import { formatclock } from '../../../foundation/timewords';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { ADVERT } from '../../../rules/adverts';
import { offerOf } from '../../../widgets/advertbutton';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { checkPrice } from '../../../widgets/obtain/paying';
import { dantianmanager } from './dantianmanager';
import { nextPointText } from './nextpoint';

const savedText = (seconds: number): string => text('noted', text('timeSaved'), `-${formatclock(seconds, 3)}`);

/** The two ways to bring the next point of the Core sooner: items and an advert. */
export class dantianspeedtip extends basetip {
  btn_close!: Part<Button>;
  text_points!: Part<Label>;
  text_time!: Part<Label>;
  icon!: Part<c_icon>;
  text_item!: Part<Label>;
  btn_item!: Part<Button>;
  text_ad!: Part<Label>;

  override onLoad(): void {
    super.onLoad();
    const itemId = setting('dantian_acc_item');
    this.closeWith(this.btn_close);
    // Opens the item tip only if checkPrice accepts a need of one item.
    this.btn_item.onClick(() => checkPrice([{ itemId, need: 1 }]) && tipsmanager.instance.showTip('prefab/dantian/dantianspeeditemtip'));
    this.icon.setItemId(itemId);
    this.text_item.text = savedText(setting('dantian_acc_time'));
    // Without an offer for this advert, the saving is shown as 0 seconds.
    this.text_ad.text = savedText(offerOf(ADVERT.CORE_RUSH)?.row.parm1[0] ?? 0);
    this.keepDrawn(this.updateView);
    // The manager's countdown raises no event of its own, so the time would stand still without
    // this redraw.
    this.eachSecond(() => this.updateView());
  }

  updateView(): void {
    const { backpack, hasAllPoints, getMaxDanTianCount } = dantianmanager.instance;
    this.text_points.text = `${backpack.total}/${getMaxDanTianCount()}`;
    this.text_time.text = nextPointText();
    this.icon.setCount(countOf(setting('dantian_acc_item')));
    // With all points reached there is no next one to hurry, so the button is switched off.
    this.btn_item.interactable = !hasAllPoints;
  }
}
