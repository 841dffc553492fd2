// The pop-ups of offers.
import type { Button, Part } from '../../engine';
import { discountTo } from '../../foundation/amounts';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { playerdata } from '../../main/player/playerdata';
import { EVENT } from '../../rules/events';
import { TASK } from '../../rules/tasks';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import { activitymamanager } from '../activitymamanager';
import { bannertip } from '../pieces/bannertip';
import type { giftsheet } from '../pieces/giftsheet';
import { priceWords } from '../pieces/rows';
import { clockWords, onceGifts, type StandingOffer, timedGifts } from './standing';

/** The distance that a swipe needs to turn to another offer. */
const SWIPE = 20;

/** Base of the offers' pop-ups: a tab for each offer, and the chosen one's goods, price and time. Closes when no offer is left. */
abstract class offertip extends bannertip {
  tabs!: Part<c_uitablist>;
  sheet!: Part<giftsheet>;

  protected index = 0;
  private chosen = 0;
  protected abstract offers(): StandingOffer[];

  override onLoad(): void {
    super.onLoad();
    this.tabs.setTabClickFunc(index => {
      const offer = this.offers()[index];
      if (!offer) return;
      [this.index, this.chosen] = [index, offer.id];
      this.showOffer(offer);
    });
    // at once, so that the last offer's pop-up closes before the reward covers it
    this.addEvt([NET_EVT.ACTIVITY_LIMIT_GIFT_REFRESH, NET_EVT.ACTIVITY_LIMIT_ONCE_GIFT_REFRESH], this.onOffers);
  }
  protected onOffers(): void {
    this.redraw();
  }

  protected showBody(): void {
    const offers = this.offers();
    if (!offers.length) {
      this.close();
      return;
    }
    this.tabs.setTabTitleList(offers.map(({ name }) => name));
    const index = offers.findIndex(({ id }) => id === this.chosen);
    this.tabs.gotoTab(index < 0 ? Math.min(this.index, offers.length - 1) : index, true);
  }

  protected showOffer({ id, goods, num, price, topupID, ends, row }: StandingOffer): void {
    this.sheet.show({
      words: row.freeNum > 0 ? discountTo(10 * row.freeNum) : text('whatYouGet'),
      goods,
      note: text('offersLeft', num),
      state: TASK.OPEN,
      wayWords: priceWords(price),
      way: () => playerdata.instance.queryOrderID({ topupID, actID: this.event.id, packageID: id }),
    });
    if (row.icon) this.img_top.path = `ui/${row.icon}`;
    this.img_time.node.active = this.time.node.active = true;
    this.time.until(
      ends,
      left => text('offerTimeLeft') + clockWords(left),
      () => this.redraw(),
    );
  }
}

/** The timed gifts. Arrows and swipes turn from one to the next. */
export class limitgift extends offertip {
  btn_left!: Part<Button>;
  btn_right!: Part<Button>;

  protected readonly tp = EVENT.THE_PEDLAR;
  protected readonly about = 'pedlarIsPassing';
  protected readonly offers = timedGifts;

  override onLoad(): void {
    super.onLoad();
    this.btn_left.onClick(() => this.tabs.gotoTab(this.index - 1));
    this.btn_right.onClick(() => this.tabs.gotoTab(this.index + 1));
    this.sheet.node.on('touchend', ({ x, startX }) => {
      if (Math.abs(x - startX) > SWIPE) this.tabs.gotoTab(Math.min(this.index + Math.sign(startX - x), this.offers().length - 1));
    });
  }

  override start(): void {
    super.start();
    activitymamanager.instance.limitedTip = 0;
  }
  /** The player sees at once what comes now, so it needn't open the pop-up again. */
  protected override onOffers(): void {
    super.onOffers();
    activitymamanager.instance.limitedTip = 0;
  }

  protected override showOffer(offer: StandingOffer): void {
    super.showOffer(offer);
    this.btn_left.node.active = this.index > 0;
    this.btn_right.node.active = this.index < this.offers().length - 1;
  }
}

/** One-Off, the one-time gifts. */
export class activitytip34 extends offertip {
  protected readonly tp = EVENT.ONE_OFF;
  protected readonly about = 'onceInALifetime';
  protected readonly offers = onceGifts;

  override onLoad(): void {
    super.onLoad();
    activitymamanager.instance.limitedOneTip = 0;
  }
}
